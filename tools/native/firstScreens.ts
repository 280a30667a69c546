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
import { createNativeRuntime, type NativeRuntime } from './nativeRuntime';

const PATIENCE = 15_000;

type Os = 'android' | 'ios';

interface FirstScreen {
  /** Something that it says without a back end. */
  text: string;
  /** The screens whose code may run for it: all others wait until they are opened. */
  screens: readonly string[];
}

const FIRST_SCREENS: Partial<Record<BundleName, FirstScreen>> = {
  calculators: { text: 'EMI Calculator', screens: ['EmiCalculatorScreen'] },
  news: { text: 'Home news', screens: ['NewsScreen'] },
  seller: { text: 'Welcome to Tavreno', screens: ['SellerLoginCardScreen'] },
  velto: { text: 'Home Loan Calculators', screens: ['FeatureNotAvailableScreen', 'VeltoLandingScreen'] },
};

const features = shippedBundleNames.filter((name) => name !== 'common');
const fileOf = (os: Os, name: BundleName): string => path.join(projectRoot, 'build', os, `${name}.jsbundle`);

const mapOf = (file: string) => {
  const map = JSON.parse(readFileSync(`${file}.map`, 'utf8')) as ConstructorParameters<typeof SourceMap>[0];
  return {
    sources: map.sources,
    at: (line: number, column: number) => new SourceMap(map).findEntry(line - 1, column - 1),
  };
};

/** The files that ran, by the names that their ids come from. */
const watchModules = ({ context }: NativeRuntime, sources: readonly string[]): Set<string> => {
  const idOf = moduleIdFactory(projectRoot)();
  const names = new Map(sources.map((source) => [idOf(path.join(projectRoot, source)), source]));
  const ran = new Set<string>();
  const define = context.__d as (factory: (...args: unknown[]) => void, id: number, needs: number[]) => void;
  context.__d = ((factory, id, needs) =>
    define(
      (...args) => {
        ran.add(names.get(id) ?? String(id));
        factory(...args);
      },
      id,
      needs,
    )) satisfies typeof define;
  return ran;
};

const openAll = async (os: Os, runtime: NativeRuntime): Promise<string[]> => {
  const problems: string[] = [];
  runtime.load(fileOf(os, 'common'));
  for (const name of features) {
    const file = fileOf(os, name);
    const ran = watchModules(runtime, mapOf(file).sources);
    runtime.load(file);
    const { text, screens } = FIRST_SCREENS[name] ?? { text: '', screens: [] };
    for (const root of BUNDLES[name]?.roots ?? []) {
      const look = runtime.open(root, {});
      const end = Date.now() + PATIENCE;
      while (!(look() && look().includes(text)) && Date.now() < end) await wait(20);
      if (!look().includes(text) || !look()) problems.push(`${root} shows "${look()}", not "${text}"`);
    }
    const early = [...ran].map((one) => path.parse(one).name).filter((one) => /^[A-Z]\w*Screen$/.test(one));
    const unasked = early.filter((screen) => !screens.includes(screen));
    if (unasked.length) problems.push(`${name} runs screens that nobody opened: ${unasked.join(', ')}`);
  }
  return [...problems, ...runtime.faults];
};

/** Where the source map finds a crash at the start of a bundle. */
const findCrash = (os: Os, name: BundleName): string => {
  const runtime = createNativeRuntime(os);
  runtime.load(fileOf(os, 'common'));
  runtime.registry().registerComponent = vm.runInContext(
    `() => { throw new Error('crashed on purpose'); }`,
    runtime.context,
  );
  const file = fileOf(os, name);
  runtime.load(file);
  const stack = runtime.faults.find((fault) => fault.includes('crashed on purpose')) ?? '';
  const [, line, column] = /\.jsbundle:(\d+):(\d+)/.exec(stack.slice(stack.indexOf(file))) ?? [];
  if (!line) return 'nowhere';
  const found = mapOf(file).at(Number(line), Number(column));
  return 'originalSource' in found ? found.originalSource : 'nowhere';
};

const openOrTell = async (os: Os): Promise<string[]> => {
  const runtime = createNativeRuntime(os);
  try {
    return await openAll(os, runtime);
  } catch (error) {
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
  process.exit(problems.length ? 1 : 0);
};

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
