import { BUNDLES, shippedBundleNames, type BundleName } from '../bundle/bundles';
import type { TargetPlatform } from '../bundle/metroConfig';
import { createBrowserRuntime } from './browserRuntime';
import { createLoadWatch } from './createLoadWatch';
import { createNativeRuntime } from './nativeRuntime';
import { openRoot } from './openRoot';

type Codes = ReadonlyMap<BundleName, string>;

/** The modules that a bundle's first screen adds to those of the common bundle, as far as they could run before it. */
const modulesOf = async (platform: TargetPlatform, codes: Codes, name: BundleName): Promise<number[]> => {
  const watch = createLoadWatch();
  const runtime =
    platform === 'web' ? createBrowserRuntime(watch.noteRead) : createNativeRuntime(platform, watch.noteRead);
  watch.follow(runtime.context);
  runtime.load(codes.get('common') ?? '', 'common');
  const start = watch.ran.length;
  try {
    runtime.load(codes.get(name) ?? '', name);
    const { roots = [], first } = BUNDLES[name] ?? {};
    for (const root of roots) {
      const shown = await openRoot(runtime, root, first?.text);
      if (!shown.includes(first?.text ?? '')) throw new Error(`${root} shows "${shown}"`);
    }
  } catch (error) {
    console.warn(`${platform}: less runs early, for ${name} doesn’t open:`, error, ...runtime.faults);
  }
  return watch.couldRunEarlier(start);
};

/**
 * What every bundle runs before its first screen stands, in an order in which it can run one by one. It is found by
 * opening each of them.
 */
const findEarlyModules = async (platform: TargetPlatform, codes: Codes): Promise<number[]> => {
  const found: Set<number>[] = [];
  for (const name of shippedBundleNames)
    if (name !== 'common') found.push(new Set(await modulesOf(platform, codes, name)));
  const [first = [], ...others] = found;
  return [...first].filter((id) => others.every((ids) => ids.has(id)));
};

/** The common bundle's last line, which names what it runs early. */
export const earlyModulesLine = async (platform: TargetPlatform, codes: Codes): Promise<string> =>
  `\nglobalThis.tavrenoEarlyModules=${JSON.stringify(await findEarlyModules(platform, codes))};\n`;
