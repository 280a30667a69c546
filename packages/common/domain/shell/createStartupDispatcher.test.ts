/*
 * Checks that requests sent before `initialize` aren't kept for later, and that a list goes out in
 * its own order.
 */
import { createStartupDispatcher } from './createStartupDispatcher';

test('a list sent before there is a store is lost, and sent again it goes out', () => {
  const dispatch = jest.fn();
  const dispatcher = createStartupDispatcher({
    high: [() => ({ type: 'PRICES' }), () => ({ type: 'ADVERTS' })],
    medium: [],
    low: [() => ({ type: 'HINTS' })],
  });
  dispatcher.sendHighPriorityDispatches();
  dispatcher.initialize(dispatch);
  expect(dispatch).not.toHaveBeenCalled();
  dispatcher.sendHighPriorityDispatches();
  // 'HINTS' is absent because only the high list was sent.
  expect(dispatch.mock.calls).toEqual([[{ type: 'PRICES' }], [{ type: 'ADVERTS' }]]);
});
