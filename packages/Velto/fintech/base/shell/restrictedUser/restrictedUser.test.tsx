/*
 * Tests the restricted-user check from dispatched action to stored state, and the screen that
 * stands in for a feature. Network answers are faked through answerRequests. Most tests share the
 * app's one store, so what a test leaves in it is there for the next.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { Provider } from 'react-redux';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { answerRequests, type Answer } from '../../../../../../tools/jest/network';
import { settle } from '../../../../../../tools/jest/settle';
import { veltoRootReducers } from '../../slices';
import { store } from '../../store';
import { FeatureNotAvailableScreen } from './FeatureNotAvailableScreen';
import { restrictedUserEpics } from './restrictedUserEpics';
import { VeltoCommonActions } from './VeltoCommonActions';

// The screen is rendered without a navigator, so it gets an empty navigation object and always
// counts as focused.
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}), useIsFocused: () => true }));

const show = (onHardwareClick?: () => void) =>
  render(
    <Provider store={store.redux}>
      <FeatureNotAvailableScreen onHardwareClick={onHardwareClick}>
        <Text>Pay rent</Text>
      </FeatureNotAvailableScreen>
    </Provider>,
  );

/**
 * Dispatches the request the given number of times, waits for the answer, and checks that the
 * loader is off however it ended. Returns the restriction and the number of calls sent.
 */
const ask = async (answer: Answer, times = 1) => {
  const sent = answerRequests(() => answer);
  for (let i = 0; i < times; i += 1) store.dispatch(VeltoCommonActions.fetchRestrictedUserReq());
  await new Promise((resolve) => setTimeout(resolve));
  const { isRestrictedUser, loaders } = store.getState().veltoCommonReducer;
  expect(loaders.isRestrictedUser).toBe(false);
  return { isRestrictedUser, calls: sent.length };
};

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation(() => {}));

// The order matters: the first two answers must leave the question open, or the third would send
// no call.
test('only an answer restricts the user, and the first one holds', async () => {
  expect(await ask({ status: 500 })).toEqual({ isRestrictedUser: false, calls: 1 });
  expect(await ask({ body: { data: null } })).toEqual({ isRestrictedUser: false, calls: 1 });
  // Two dispatches at once make one call, and data of false means restricted.
  expect(await ask({ body: { data: false } }, 2)).toEqual({ isRestrictedUser: true, calls: 1 });
  // The earlier answer is stored, so no call goes out and the opposite answer changes nothing.
  expect(await ask({ body: { data: true } })).toEqual({ isRestrictedUser: true, calls: 0 });
});

// Needs a store of its own, since the shared one already holds an answer and would not ask again.
test('who opened the suite offline is asked again when the connection returns', async () => {
  const { dispatch, getState } = createBundleStore({ slices: veltoRootReducers, epics: restrictedUserEpics });
  let answer: Answer = { status: 0 };
  answerRequests(() => answer);
  dispatch(VeltoCommonActions.fetchRestrictedUserReq());
  await settle();
  expect(getState().veltoCommonReducer.isRestrictedUser).toBe(false);
  answer = { body: { data: false } };
  // Nothing dispatches the fetch a second time; the change to online alone must repeat it.
  dispatch(netStatusChanged('online'));
  await settle();
  expect(getState().veltoCommonReducer.isRestrictedUser).toBe(true);
});

// Without a restriction the screen listens only if it was given onHardwareClick. With one it
// listens in any case, falling back to going back one screen.
test.each([
  [false, false, false],
  [false, true, true],
  [true, false, true],
])('restricted %p, with a way out %p, the back button is taken from the feature: %p', (...cases) => {
  const [isRestrictedUser, hasWayOut, isTaken] = cases;
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  store.dispatch(VeltoCommonActions.setRestrictedCountry({ isRestrictedUser }));
  show(hasWayOut ? jest.fn() : undefined);
  expect(listen).toHaveBeenCalledTimes(isTaken ? 1 : 0);
  listen.mockRestore();
});

test.each([false, true])('restricted %p, the feature or its stand-in is shown', (isRestrictedUser) => {
  store.dispatch(VeltoCommonActions.setRestrictedCountry({ isRestrictedUser }));
  const leave = jest.fn();
  show(leave);
  expect(screen.queryByText('Pay rent') === null).toBe(isRestrictedUser);
  if (!isRestrictedUser) return;
  fireEvent.press(screen.getByText('Return'));
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  // Once from the notice's button and once from the header's.
  expect(leave).toHaveBeenCalledTimes(2);
});
