// Opens each root of the built native bundles, all in one runtime, as a host app does:
//   npx tsx tools/native/firstScreens.ts
import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import vm from 'node:vm';
import { BUNDLES, shippedBundleNames, type BundleName } from '../bundle/bundles';
import { projectRoot } from '../bundle/metroConfig';
import { moduleIdFactory } from '../bundle/moduleIds';
import { createLoadWatch } from './createLoadWatch';
import { createNativeRuntime, type NativeRuntime } from './nativeRuntime';
import { openRoot, PATIENCE } from './openRoot';

type Os = 'android' | 'ios';

const features = shippedBundleNames.filter((name) => name !== 'common');
const fileOf = (os: Os, name: BundleName): string => path.join(projectRoot, 'build', os, `${name}.jsbundle`);

const loadFile = (runtime: NativeRuntime, os: Os, name: BundleName): void => {
  const file = fileOf(os, name);
  runtime.load(readFileSync(file, 'utf8'), file);
};

/**
 * `at` takes line and column as a stack trace counts them, from 1, while `findEntry` counts from
 * 0: 12:5 is looked up as 11 and 4.
 */
const mapOf = (file: string) => {
  const map = JSON.parse(readFileSync(`${file}.map`, 'utf8')) as ConstructorParameters<typeof SourceMap>[0];
  return {
    sources: map.sources,
    at: (line: number, column: number) => new SourceMap(map).findEntry(line - 1, column - 1),
  };
};

/** Names the screens of a bundle among the modules that ran. */
const screensIn = (sources: readonly string[], ran: readonly number[]): string[] => {
  // The ids are worked out anew from the source paths, so they match what ran only while the
  // bundles are built with the same id scheme.
  const idOf = moduleIdFactory(projectRoot)();
  const early = new Set(ran);
  const names = sources.filter((source) => early.has(idOf(path.join(projectRoot, source))));
  // Goes by the file's name alone: `HomeScreen.tsx` counts, `homeScreen.ts` and
  // `HomeScreen.test.tsx` don't.
  return names.map((source) => path.parse(source).name).filter((name) => /^[A-Z]\w*Screen$/.test(name));
};

/** Waits as long as an app does that nobody opens a bundle of. Answers whether common has run what all of them need. */
const settle = async (runtime: NativeRuntime): Promise<boolean> => {
  // This is the bundle's own array, not a copy. The loop below ends early only if the array is
  // emptied in place.
  const left = (runtime.context.tavrenoEarlyModules ?? []) as readonly number[];
  // Noted before the wait, because afterwards an empty list could mean that all of it ran or that
  // nothing was ever named. Only the first counts as settled.
  const isNamed = left.length > 0;
  const end = Date.now() + PATIENCE;
  while (left.length && Date.now() < end) await wait(20);
  return isNamed && !left.length;
};

const openAll = async (os: Os, runtime: NativeRuntime): Promise<string[]> => {
  const problems: string[] = [];
  const watch = createLoadWatch();
  // Has to come before common is loaded, so that the watch is there when `__d` gets assigned and
  // sees the modules from the first one on.
  watch.follow(runtime.context);
  loadFile(runtime, os, 'common');
  if (!(await settle(runtime))) problems.push('common doesn’t run what every bundle needs');
  for (const name of features) {
    loadFile(runtime, os, name);
    const { roots = [], first } = BUNDLES[name] ?? {};
    const text = first?.text ?? '';
    for (const root of roots) {
      const shown = await openRoot(runtime, root, text);
      // Every string includes the empty one, so a root without an expected text would pass with a
      // blank screen if `shown` weren't checked as well.
      if (!shown.includes(text) || !shown) problems.push(`${root} shows "${shown}", not "${text}"`);
    }
    // `watch.ran` keeps growing over all bundles of this runtime. The sources in this bundle's map
    // narrow it down to the bundle's own modules.
    const screens = screensIn(mapOf(fileOf(os, name)).sources, watch.ran);
    const unasked = screens.filter((screen) => !first?.screens.includes(screen));
    if (unasked.length) problems.push(`${name} runs screens that nobody opened: ${unasked.join(', ')}`);
  }
  return [...problems, ...runtime.faults];
};

/** Where the source map finds a crash at the start of a bundle. */
const findCrash = (os: Os, name: BundleName): string => {
  // A runtime of its own, because the registry is spoilt below and could open no root afterwards.
  const runtime = createNativeRuntime(os);
  loadFile(runtime, os, 'common');
  // The registry is looked up only after common has loaded, as it exists once a bundle has
  // registered it. The function is compiled inside the context, so its error belongs to the
  // bundle's realm.
  runtime.registry().registerComponent = vm.runInContext(
    `() => { throw new Error('crashed on purpose'); }`,
    runtime.context,
  );
  loadFile(runtime, os, name);
  const file = fileOf(os, name);
  const stack = runtime.faults.find((fault) => fault.includes('crashed on purpose')) ?? '';
  const [, line, column] = /\.jsbundle:(\d+):(\d+)/.exec(stack.slice(stack.indexOf(file))) ?? [];
  if (!line) return 'nowhere';
  const found = mapOf(file).at(Number(line), Number(column));
  // `findEntry` answers with an empty object where the map has nothing.
  return 'originalSource' in found ? found.originalSource : 'nowhere';
};

const openOrTell = async (os: Os): Promise<string[]> => {
  const runtime = createNativeRuntime(os);
  try {
    return await openAll(os, runtime);
  } catch (error) {
    // A throw ends the round for this system only. What the runtime had noted until then is told
    // first, as it may explain the throw.
    return [...runtime.faults, String((error as Error).stack)];
  }
};

const main = async (): Promise<void> => {
  const problems: string[] = [];
  for (const os of ['android', 'ios'] as const) {
    problems.push(...(await openOrTell(os)).map((problem) => `${os}: ${problem}`));
    for (const name of features) {
      const place = findCrash(os, name);
      const entry = BUNDLES[name]?.entry;
      if (place !== entry) problems.push(`${os}: a crash in ${entry} is found in ${place}`);
    }
  }
  console.log(problems.join('\n') || 'Every root shows its first screen');
  // Exits explicitly, since timers that the bundles started could otherwise keep the process
  // alive.
  process.exit(problems.length ? 1 : 0);
};

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
