/*
 * Checks what `listenToNetInfo` dispatches when the phone's connection changes and our services
 * answer or don't. The connection is mocked: `change` holds the listener registered last, so
 * `listen` has to run before a test calls it. Time is faked too, and requests go out only as a
 * test moves the clock on.
 */
import { answerRequests } from '../../../../tools/jest/network';
import type { FluxAction } from '../state/action';
import { listenToNetInfo } from './listenToNetInfo';

let change: (isConnected: boolean) => void;
const mockStop = jest.fn();
// Jest lifts this call above the imports. `mockStop` is read only when a listener registers, by
// which time it has been set.
jest.mock('../../platform/networkStatus', () => ({
  onConnectionChange: (listener: typeof change) => {
    change = listener;
    return mockStop;
  },
}));

beforeEach(() => jest.useFakeTimers());

const listen = () => {
  const told: FluxAction[] = [];
  const stop = listenToNetInfo({ dispatch: ((action: FluxAction) => told.push(action)) as never });
  return { stop, types: () => told.map(({ type }) => type), status: () => told.at(-1)?.payload };
};

// A connection alone isn't enough: with 503 or 0 as the answer, the phone still counts as offline.
test.each([
  [true, 200, 'online'],
  [true, 503, 'offline'],
  [true, 0, 'offline'],
  [false, 200, 'offline'],
])('connected %p and answered with %p, the phone is %s', async (isConnected, status, expected) => {
  answerRequests(() => ({ status }));
  const { types, status: last } = listen();
  change(isConnected);
  await jest.advanceTimersByTimeAsync(700);
  expect(last()).toEqual({ status: expected, fromInitActions: true });
  expect(types().includes('SHOW_NEW_TOAST')).toBe(expected === 'offline');
});

test('what is told later isn’t of the start any more', async () => {
  answerRequests(() => ({}));
  const { status } = listen();
  change(false);
  await jest.advanceTimersByTimeAsync(700);
  change(true);
  await jest.advanceTimersByTimeAsync(700);
  expect(status()).toEqual({ status: 'online' });
});

test('a phone that stays connected is online again once our services answer', async () => {
  let status = 503;
  const sent = answerRequests(() => ({ status }));
  const { types, status: last } = listen();
  change(true);
  await jest.advanceTimersByTimeAsync(6000);
  expect(sent).toHaveLength(2);
  // The second 503 changes nothing, so neither the toast nor the status is told twice.
  expect(types()).toEqual(['SHOW_NEW_TOAST', 'NET_STATUS_CHANGE']);
  status = 200;
  await jest.advanceTimersByTimeAsync(10_000);
  expect(last()).toEqual({ status: 'online' });
  // The third request got 200, and the asking stops there: another hundred seconds bring no
  // fourth.
  await jest.advanceTimersByTimeAsync(100_000);
  expect(sent).toHaveLength(3);
});

test('a burst of changes leads to one request, and none follows the end', async () => {
  const sent = answerRequests(() => ({}));
  const { stop, types } = listen();
  // The changes come 200 ms apart, too close for a request in between. Only the last state counts,
  // so no toast appears for the first one.
  for (const isConnected of [false, true, true]) {
    change(isConnected);
    await jest.advanceTimersByTimeAsync(200);
  }
  await jest.advanceTimersByTimeAsync(700);
  expect(sent).toHaveLength(1);
  expect(types()).toEqual(['NET_STATUS_CHANGE']);

  // This change is still waiting for its request when `stop` is called, which must cancel it.
  change(false);
  stop();
  await jest.advanceTimersByTimeAsync(2000);
  expect(sent).toHaveLength(1);
  expect(mockStop).toHaveBeenCalled();
});
