import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { logError } from '../log/hostLog';
import type { BundleKey } from './BundleInfo';

/** An entry of a bundle's remote configuration: the host keeps every value as text. */
export type RemoteConfigValue = { value?: string | null } | null | undefined;
export type RemoteConfig = Record<string, RemoteConfigValue>;

const TRUE_WORDS = new Set(['1', 'true', 't', 'yes', 'y', 'on']);

const textOf = (entry: RemoteConfigValue): string | undefined => {
  const value: unknown = entry?.value;
  return value === undefined || value === null || value === '' ? undefined : String(value);
};

export const asBoolean = (entry: RemoteConfigValue, fallback = false): boolean => {
  const value = textOf(entry);
  return value === undefined ? fallback : TRUE_WORDS.has(value.toLowerCase());
};

export const asNumber = (entry: RemoteConfigValue, fallback = 0): number => {
  const number = Number(textOf(entry) ?? Number.NaN);
  return Number.isNaN(number) ? fallback : number;
};

export const asString = (entry: RemoteConfigValue, fallback = ''): string => textOf(entry) ?? fallback;

/** The JSON text itself: whoever reads it parses it. */
export const asObject = (entry: RemoteConfigValue, fallback = '{}'): string => textOf(entry) ?? fallback;

/**
 * Asks the host for a bundle's configuration and hands on what `read` takes from it.
 * Without an answer nothing is saved, so the defaults, or the values of an earlier run, stay.
 */
export const createRemoteConfig =
  <Values extends object>(bundleKey: BundleKey, read: (config: RemoteConfig) => Values) =>
  async ({ saveConfigValues }: { saveConfigValues(values: Values): void }): Promise<void> => {
    try {
      const text = await NewBridgeModule.fetchRemoteConfigData(bundleKey);
      const config = JSON.parse(text || '{}') as RemoteConfig;
      if (Object.keys(config).length) saveConfigValues(read(config));
    } catch (error) {
      logError((error instanceof Error && error.stack) || '');
    }
  };
