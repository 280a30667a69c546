/*
 * Runs the real linter over a small made-up workspace and compares what it says with what is
 * expected, file by file. The tables below hold the files' paths and code; `lint` writes them to a
 * temporary folder beside the project's configuration and rules, but with an order of its own. The
 * comparison is exact: a forbidden import that passes fails the test, and so does an allowed one
 * that is reported.
 */
import { spawnSync } from 'node:child_process';
import { copyFileSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

/**
 * The workspace, two folders above tools/lint. The configuration, the rules and the linter itself
 * are taken from here.
 */
const ROOT = path.resolve(__dirname, '../..');
const SUITE = 'packages/Velto/fintech/base';

/**
 * The suite's epics.ts names './pay/payEpics', which names './plan/planEpics', so both count as
 * mounted, the second by way of the first. No table names the three row files in rent, so each is
 * reported. The files in cycle import each other's values, those in typeCycle only types, and just
 * the former are expected to be told of a cycle.
 */
const FILES: Record<string, string> = {
  [`${SUITE}/epics.ts`]: `import { payEpics } from './pay/payEpics';\nexport const all = [...payEpics];`,
  [`${SUITE}/pay/payEpics.ts`]: `import { planEpics } from './plan/planEpics';\nexport const payEpics = [...planEpics];`,
  [`${SUITE}/pay/plan/planEpics.ts`]: 'export const planEpics = [];',
  [`${SUITE}/rent/rentEpics.ts`]: 'export const rentEpics = [];',
  [`${SUITE}/rent/rentScreens.ts`]: 'export const rentScreens = {};',
  [`${SUITE}/rent/rentOpeners.ts`]: 'export const rentOpeners = [];',
  [`${SUITE}/cycle/a.ts`]: `import { b } from './b';\nexport const a = () => b;`,
  [`${SUITE}/cycle/b.ts`]: `import { a } from './a';\nexport const b = () => a;`,
  [`${SUITE}/typeCycle/a.ts`]: `import type { B } from './b';\nexport type A = B[];`,
  [`${SUITE}/typeCycle/b.ts`]: `import type { A } from './a';\nexport interface B { a: A }`,
};

/** An order for the files here, with exceptions: one that is used, and two that should go. */
const ORDER = `
export const FOLDER_ORDER = {
  'packages/news': ['home'],
  '${SUITE}': ['cycle', 'typeCycle', 'rent', 'pay'],
};
export const EXCEPTIONS = { '${SUITE}': { 'rent/asks': { 'pay/price': 'the fee is known there' } } };
export const FROM_BEFORE = { '${SUITE}': { 'rent/mended': ['pay/price'], 'rent/gone': ['pay/price'] } };
`;

/**
 * Each row draws exactly one message, which contains the third entry. Targets such as pay/price
 * needn't exist, as the layer rules judge by the path alone. In the order above rent has index 2
 * and pay 3, so rent/up.ts imports from above. In rent/mended.ts the import is of a type only:
 * that is no fault, but it doesn't use the exception either, so the row is reported as not needed.
 */
const FORBIDDEN: [file: string, code: string, told: string][] = [
  ['packages/news/byName.ts', `import '@tavreno/calculators/calcStore';`, 'Bundles never import'],
  ['packages/news/byPath.ts', `import '../calculators/calcStore';`, 'Bundles never import'],
  [`${SUITE}/pay/plan/deep.ts`, `import '../../../../../news/newsStore';`, 'Bundles never import'],
  ['packages/news/type.ts', `export type A = import('../seller/a').A;`, 'Bundles never import'],
  ['packages/news/host.ts', `import '../../host/app/roots';`, 'Nothing that is shipped'],
  ['packages/news/kit.ts', `import 'test-kit';`, 'Only tests'],
  ['packages/common/ui/bundle.ts', `import type { A } from '@tavreno/velto/a';`, 'common is loaded before'],
  [
    'packages/common/ui/deep.ts',
    `export * from '../../Velto/fintech/base/epics';`,
    'common is loaded before',
  ],
  ['packages/common/shared/up.ts', `import '../frame/state/action';`, 'Imports point down'],
  ['packages/common/platform/up.ts', `require('../shared/dates/a');`, 'Imports point down'],
  ['packages/common/ui/domain.ts', `void import('../domain/cities/a');`, 'Imports point down'],
  ['packages/common/ui/device.ts', `import { Platform, View } from 'react-native';`, 'Only common/platform'],
  ['packages/news/device.ts', `import * as RN from 'react-native';`, 'Only common/platform'],
  ['packages/news/library.ts', `import 'react-native-mmkv';`, 'Only common/platform'],
  [`${SUITE}/rent/epics.ts`, `import '../pay/plan/planEpics';`, 'Another folder’s'],
  [`${SUITE}/rent/a/b/screen.ts`, `import '../../../pay/PayScreen';`, 'Another folder’s'],
  [`${SUITE}/rent/up.ts`, `import { price } from '../pay/price';`, 'Imports point down, in the order'],
  [
    `${SUITE}/rent/mended.ts`,
    `import type { Price } from '../pay/price';`,
    'This file doesn’t import pay/price',
  ],
  [`${SUITE}/new/first.ts`, 'export {};', 'This folder needs a place'],
  ['packages/news/home/Home.web.tsx', `export {};`, 'What differs in a browser'],
  ['packages/news/home/ask.ts', `import type { AppEpic } from '@tavreno/common/a';`, 'Epics lie in files'],
  [
    'packages/news/home/describe.ts',
    'export const a = ask({ on: 1, request: 2, done: 3 });',
    'Epics lie in files',
  ],
];

/**
 * None of these may draw a message. They stand close to the forbidden ones: navigator.tsx lies
 * above pay and may mount its screen, rent/asks.ts has its exception, rent/types.ts takes a type
 * and a file of actions from above, and a test may import the kit and another folder's screen.
 */
const ALLOWED: [file: string, code: string][] = [
  [
    `${SUITE}/navigator.tsx`,
    `import './pay/PayScreen';\nimport '@tavreno/common/domain/pay/CheckoutScreen';`,
  ],
  [`${SUITE}/pay/PayScreen.tsx`, `import { View } from 'react-native';\nimport '../rent/rentActions';`],
  [`${SUITE}/rent/asks.ts`, `import { price } from '../pay/price';`],
  [
    `${SUITE}/rent/types.ts`,
    `import { type Price } from '../pay/price';\nimport { pay } from '../pay/payActions';\nexport type B = Price;`,
  ],
  ['packages/common/domain/a.ts', `import '../ui/screens/Screen';\nimport '../frame/state/epics';`],
  ['packages/common/platform/device.ts', `import { NativeModules } from 'react-native';`],
  [`${SUITE}/rent/rent.test.ts`, `import 'test-kit';\nimport '../pay/PayScreen';`],
];

interface Diagnostic {
  filename: string;
  code: string;
  message: string;
}

/** What the linter says of each file's imports, in the project's own configuration. */
const lint = (files: Record<string, string>): Map<string, string[]> => {
  // A new folder for each call, so neither the project's own files nor those of an earlier run are
  // linted.
  const folder = mkdtempSync(path.join(tmpdir(), 'tavreno-lint-'));
  try {
    copyFileSync(path.join(ROOT, '.oxlintrc.json'), path.join(folder, '.oxlintrc.json'));
    mkdirSync(path.join(folder, 'tools/lint'), { recursive: true });
    // The rules import folderOrder.mjs from beside themselves, so the copy picks up the order
    // written next, not the project's.
    copyFileSync(path.join(ROOT, 'tools/lint/layers.mjs'), path.join(folder, 'tools/lint/layers.mjs'));
    writeFileSync(path.join(folder, 'tools/lint/folderOrder.mjs'), ORDER);
    for (const [file, code] of Object.entries(files)) {
      mkdirSync(path.dirname(path.join(folder, file)), { recursive: true });
      writeFileSync(path.join(folder, file), code);
    }
    const oxlint = path.join(ROOT, 'node_modules/.bin/oxlint');
    // The rules take paths relative to the working folder, so it must be the temporary one for
    // 'packages/…' to match. 'tools' is linted too, because rows of files that have gone are
    // reported only on folderOrder.mjs. An exit code that tells of findings doesn't make
    // `spawnSync` throw.
    const { stdout } = spawnSync(oxlint, ['--format=json', 'packages', 'tools'], {
      cwd: folder,
      encoding: 'utf8',
    });
    const { diagnostics } = JSON.parse(stdout) as { diagnostics: Diagnostic[] };
    const said = new Map<string, string[]>();
    // Other rules of the configuration may complain about such tiny files, so only the project's
    // own and the one on cycles count. Messages for the same file are gathered in one list.
    for (const { filename, code, message } of diagnostics)
      if (/^tavreno|no-cycle/.test(code)) said.set(filename, [...(said.get(filename) ?? []), message]);
    return said;
  } finally {
    // Runs after a failure too, such as output that isn't JSON, so no folder stays behind.
    rmSync(folder, { recursive: true });
  }
};

test('the linter holds the layers', () => {
  // `Object.fromEntries` takes the first two entries of a row, path and code, and ignores the
  // third. Paths must differ between the tables: of two rows with the same path only the later
  // would be written.
  const said = lint({ ...FILES, ...Object.fromEntries([...FORBIDDEN, ...ALLOWED]) });
  const expected: [file: string, told: string][] = [
    ...FORBIDDEN.map(([file, , told]): [string, string] => [file, told]),
    [`${SUITE}/rent/rentEpics.ts`, 'No table of the bundle'],
    [`${SUITE}/rent/rentScreens.ts`, 'No table of the bundle'],
    [`${SUITE}/rent/rentOpeners.ts`, 'No table of the bundle'],
    [`${SUITE}/cycle/a.ts`, 'Dependency cycle'],
    [`${SUITE}/cycle/b.ts`, 'Dependency cycle'],
    ['tools/lint/folderOrder.mjs', `There is no ${SUITE}/rent/gone`],
  ];
  // A list of one: a second message for the same file fails the test as well. Compared as objects,
  // the order in which the linter reports files doesn't matter.
  const told = expected.map(([file, start]) => [file, [expect.stringContaining(start)]]);
  expect(Object.fromEntries(said)).toEqual(Object.fromEntries(told));
});
