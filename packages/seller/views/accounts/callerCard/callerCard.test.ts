/*
 * Tests the caller card's state against a real store with a mocked phone module. The helper plays
 * the home's start rows and lets a test answer the permission check whenever it likes, so late
 * answers can be tried out.
 */
import { Platform } from 'react-native';
import { setTypeOfUser, unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import { ChorvelrModule } from '@tavreno/common/platform/ChorvelrModule';
import { startStore } from 'test-kit';
import { sellerSlices } from '../../slices';
import { callerCardHomeStart, incrementChorvelrCount, isCallerCardDue } from './callerCard';

const check = jest.fn();
const setData = jest.fn();
const module = { checkCallerCardPermissions: check, setDataForChorvelCard: setData };

const start = async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // Written onto the shared module object, so that the code under test, which imports the same
  // object, calls the mocks.
  Object.assign(ChorvelrModule, module);
  // The mocks outlive a single test, so their calls are cleared before the next one counts them.
  check.mockReset();
  setData.mockReset();
  const store = await startStore({ slices: sellerSlices, epics: [], person: 'farah-siddiqui' });
  store.dispatch(setTypeOfUser({ userType: 'Broker' }));
  const look = (): void => {
    for (const row of callerCardHomeStart) {
      const sent = row(store.getState());
      if (sent) store.dispatch(sent as never);
    }
  };
  // Answers through the callback of the latest check; before any check it does nothing.
  const answer = (isGranted: boolean): void => check.mock.lastCall?.[0](isGranted);
  return { ...store, look, answer, isDue: () => isCallerCardDue(store.getState()) };
};

test('a phone is asked six times at most, and told of the broker once it may show the card', async () => {
  const { dispatch, look, answer, isDue } = await start();
  look();
  expect(isDue()).toBe(false);
  answer(false);
  for (let offered = 0; offered < 6; offered += 1) {
    expect(isDue()).toBe(true);
    dispatch(incrementChorvelrCount());
  }
  expect(isDue()).toBe(false);
  expect(setData).toHaveBeenLastCalledWith(false, '', '', '');
  // Used-up offers do not stop the check itself, so a permission granted later still reaches the
  // store.
  look();
  answer(true);
  expect(setData).toHaveBeenLastCalledWith(true, expect.any(String), expect.any(String), 'Farah Siddiqui');
});

test('an answer that comes after the broker has signed out is dropped', async () => {
  const { dispatch, look, answer, isDue } = await start();
  look();
  dispatch(unsetUserData());
  answer(true);
  expect(setData).not.toHaveBeenCalled();
  dispatch(setTypeOfUser({ userType: 'Owner' }));
  look();
  // The one call is from the broker's look; the owner's look adds none.
  expect(check).toHaveBeenCalledTimes(1);
  expect(isDue()).toBe(false);
});
