/*
 * Checks the order that the load watch answers with, on small made-up module graphs. `open` builds
 * a tiny module system around the watch, and each case gives the needs of its modules, perhaps one
 * that reads, and the order expected.
 */
import { createLoadWatch } from './createLoadWatch';

type Load = (id: number) => unknown;

/** Runs module 1 of these, each of which needs others while it loads. Answers with what could have run earlier. */
const open = (needs: Record<number, number[]>, reader?: number): number[] => {
  const watch = createLoadWatch();
  const factories = new Map<number, (...args: unknown[]) => void>();
  const runtime = {
    __d: (factory: (...args: unknown[]) => void, id: number) => void factories.set(id, factory),
  };
  // `follow` puts an accessor in place of `__d`, so the plain function is kept here and assigned
  // again afterwards, which hands it to the watch.
  const define = runtime.__d;
  watch.follow(runtime);
  runtime.__d = define;
  for (const [id, needed] of Object.entries(needs))
    runtime.__d((_global, require) => {
      if (Number(id) === reader) watch.noteRead();
      needed.forEach(require as Load);
    }, Number(id));
  const load: Load = (id) => {
    const factory = factories.get(id);
    // Removed before it runs, so a module runs once and a circle ends here.
    factories.delete(id);
    factory?.({}, load, load, load);
  };
  load(1);
  return watch.couldRunEarlier(0);
};

test.each([
  ['each after what it needs', { 1: [2, 3], 2: [4], 3: [4], 4: [] }, undefined, [4, 2, 3, 1]],
  [
    'a circle by the one that was needed first',
    { 1: [2, 5], 2: [3], 3: [4, 2], 4: [], 5: [] },
    undefined,
    [4, 2, 5, 1],
  ],
  [
    'without one that reads, and all that need it',
    { 1: [2, 3, 5], 2: [], 3: [4], 4: [2], 5: [2] },
    4,
    [2, 5],
  ],
  ['also if they found it loaded', { 1: [2, 3, 4], 2: [], 3: [2], 4: [] }, 2, [4]],
])('%s', (_what, needs, reader, order) => {
  expect(open(needs, reader)).toEqual(order);
});
