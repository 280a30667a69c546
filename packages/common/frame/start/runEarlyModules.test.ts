/*
 * Fakes the timers and the clock, so that a module costs exactly 4 ms and the split into portions
 * can be worked out by hand.
 */
import { whenIdle } from '../../platform/whenIdle';
import { runEarlyModules } from './runEarlyModules';

let time = 0;
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(performance, 'now').mockImplementation(() => time);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  globalThis.tavrenoEarlyModules = undefined;
});

test('early modules run in their order, and leave room for what else waits', () => {
  const turns: unknown[] = [];
  globalThis.__r = (id) => {
    turns.push(id);
    time += 4;
  };
  runEarlyModules();
  // The bundle's last line runs after its entry.
  globalThis.tavrenoEarlyModules = [1, 2, 3, 4, 5];
  whenIdle(() => turns.push('a press'));
  jest.runAllTimers();
  // A portion ends after 6 ms: the clock stands at 4 after module 1 and at 8 after module 2, so
  // the press comes before 3.
  expect(turns).toEqual([1, 2, 'a press', 3, 4, 5]);
});
