import { isDevQAEnabled } from '../../platform/buildConfig';
import { Storage } from '../../platform/storage';
import { fieldsOf } from '../../shared/utilities/answerFields';
import type { BundleKey } from '../start/BundleInfo';

type Values = Readonly<Record<string, unknown>>;

/** What testers have put in the place of a bundle's remote configuration. It outlives the app. */
export const changedConfig = (bundleKey: BundleKey) => {
  const key = `DEV_CHANGED_CONFIG:${bundleKey}`;
  // A release build has none, whatever an earlier test build stored.
  const read = (): Values => {
    try {
      return isDevQAEnabled() ? fieldsOf(JSON.parse(Storage.getItemSync(key) ?? '{}')) : {};
    } catch {
      return {};
    }
  };
  const write = (values: Values): void => void Storage.setItem(key, JSON.stringify(values));
  return {
    read,
    change: (name: string, value: unknown): void => write({ ...read(), [name]: value }),
    takeBack: (name: string): void => {
      const { [name]: _gone, ...left } = read();
      write(left);
    },
    /** The values with what was changed of them. */
    over: <Config extends object>(config: Config): Config => {
      const changed = Object.entries(read()).filter(([name]) => name in config);
      return { ...config, ...Object.fromEntries(changed) };
    },
  };
};
