/*
 * Checks that `initialize` sends nothing by itself and doesn't make up for an earlier list, so it
 * has to come first.
 */
import { StartupDispatcher } from './StartupDispatcher';

test('a list sent before there is a store is lost, and sent again it goes out', () => {
  const dispatch = jest.fn();
  StartupDispatcher.sendHighPriorityDispatches();
  StartupDispatcher.initialize(dispatch);
  expect(dispatch).not.toHaveBeenCalled();
  StartupDispatcher.sendHighPriorityDispatches();
  expect(dispatch).toHaveBeenCalledWith({ type: 'VELTO_COMMON_ACTION/FETCH_IS_RESTRICTED_USER_REQ' });
});
