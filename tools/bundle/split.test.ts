/*
 * Tries splitBundles and secondInstances on small graphs written by hand; no file is read. `deal`
 * adds the same common modules to each graph, splits it and looks for second copies in the result.
 */
import { secondInstances, splitBundles, type ModuleGraph } from './split';

const COMMON = '/app/packages/common/entry.ts';
const KIT = '/app/packages/common/ui/kit.ts';
const NEWS = '/app/packages/news/entry.ts';
const CALCULATORS = '/app/packages/calculators/entry.ts';
const STORE = '/app/node_modules/store/index.js';

const deal = (needs: Record<string, string[]>) => {
  // `needs` comes last, so a test can replace what one of the standard modules requires.
  const graph: ModuleGraph = new Map(Object.entries({ [COMMON]: [], [KIT]: [STORE], [STORE]: [], ...needs }));
  const features = new Map([
    ['news', NEWS],
    ['calculators', CALCULATORS],
  ]);
  const split = splitBundles(graph, '/app', COMMON, features);
  return { ...split, doubled: secondInstances(graph, '/app', split) };
};

test('the common bundle holds what bundles share, and each keeps the rest', () => {
  const { common, features, doubled } = deal({
    [NEWS]: [KIT, '/app/node_modules/html/index.js', '/app/node_modules/dates/index.js'],
    [CALCULATORS]: ['/app/node_modules/dates/index.js'],
  });
  // KIT moves here with a single user because it lies in `packages/common`, and STORE follows as
  // its import. The dates library has two users, while html has one and stays with news.
  expect(common).toEqual(new Set([COMMON, KIT, STORE, '/app/node_modules/dates/index.js']));
  expect(features.get('news')).toEqual(new Set([NEWS, '/app/node_modules/html/index.js']));
  expect(doubled).toEqual([]);
});

test.each([
  [
    'a library installed for one bundle',
    '/app/packages/news/node_modules/store',
    'news would carry a second instance of store: packages/news/node_modules/store',
  ],
  [
    'common itself',
    '/app/packages/news/node_modules/@tavreno/common',
    'news would carry a second instance of @tavreno/common: packages/news/node_modules/@tavreno/common',
  ],
])('a second copy of %s is named', (_what, folder, told) => {
  // Two files of the same copy give one line, as the lines are gathered in a set. KIT is needed
  // here: its import of STORE settles which folder is the right one for `store`.
  expect(deal({ [NEWS]: [KIT, `${folder}/index.js`, `${folder}/more.js`] }).doubled).toEqual([told]);
});

test('a copy inside a library that two bundles share is named', () => {
  const inner = '/app/node_modules/twice/node_modules/store/index.js';
  const twice = '/app/node_modules/twice/index.js';
  // Both features reach `twice`, so it goes to common and takes its inner `store` along. That is
  // why the line names common and not a feature.
  expect(deal({ [NEWS]: [KIT, twice], [CALCULATORS]: [twice], [twice]: [inner] }).doubled).toEqual([
    'common would carry a second instance of store: node_modules/twice/node_modules/store',
  ]);
});
