/*
 * Runs the owner's login screen against a real store with the seller's slices and epics, while the
 * native OTPless module is mocked. The tests play OTPless themselves: open renders the screen,
 * press and logInByPassword act as the user, and hear hands a result to the callback that the
 * screen's code has registered. They cover a number that is proved, one that OTPless fails on, one
 * from abroad, and a login that no caller waits for.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { OtplessHeadlessModule } from '@tavreno/common/platform/OtplessHeadlessModule';
import type { HeadlessResult } from '@tavreno/common/platform/otplessTypes';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerRootEpic } from '../../epics';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { setpreLoginInfo } from '../preLoginActions';
import { OwnerLoginScreen } from './OwnerLoginScreen';

// Jest hoists these mocks above the imports, so the screen never loads the native modules behind
// them.
jest.mock('react-native-webview', () => ({}));
jest.mock('@tavreno/common/platform/FBSdk', () => ({ FBSdk: { logEvent: jest.fn() } }));
jest.mock('@tavreno/common/platform/OtplessHeadlessModule', () => ({
  OtplessHeadlessModule: {
    initHeadless: jest.fn(),
    enableDebugLogging: jest.fn(),
    clearListener: jest.fn(),
    setHeadlessCallback: jest.fn(),
    startHeadless: jest.fn(),
  },
}));

// He has told neither his name nor where he lets.
const NEW_OWNER = { phoneNumber: '9000000087', password: 'Baner@411' };

/**
 * The same mock functions as above, typed as mocks, so that their calls can be read.
 */
const { setHeadlessCallback, startHeadless } = jest.mocked(OtplessHeadlessModule);

const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

/**
 * The params go over the default phone number, so a test can replace it or add a callback.
 */
const open = async (params: object, told: readonly FluxAction[] = []) => {
  // Comes first, so that the timers which the store and the screen set later are fake ones and can
  // be moved on by hand.
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const store = await startStore({ slices: sellerSlices, epics: sellerRootEpic });
  setStoreInstance(store);
  setNavigationRef('SELLER', { current: { getCurrentRoute: () => undefined } } as never);
  store.dispatch(storeUserRecord({}));
  store.dispatch(netStatusChanged('online', true));
  // After the defaults, so that a test's own actions have the last word, and before the rendering,
  // so that the first render sees them.
  told.forEach((action) => store.dispatch(action));
  const { navigation } = renderWith(store, OwnerLoginScreen, {
    phoneNumber: NEW_OWNER.phoneNumber,
    ...params,
  });
  await settle();
  return { route: () => navigation.getCurrentRoute()?.name };
};

const logInByPassword = async (): Promise<void> => {
  fireEvent.press(screen.getByText('Login with password'));
  await settle();
  fireEvent.changeText(screen.getByTestId('loginPasswordField_input'), NEW_OWNER.password);
  await press('loginPasswordButton');
  // The tick.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await settle();
};

/** What OTPless says to the last request. */
const hear = async (result: HeadlessResult): Promise<void> => {
  // The callback registered last is the one that listens. If none is registered, nothing happens.
  act(() => setHeadlessCallback.mock.lastCall?.[0](result));
  await settle();
};

/**
 * The owner may carry more fields than these. Compared as the whole list of calls, it also proves
 * that the callback ran exactly once.
 */
const LOGGED_IN = [
  true,
  expect.objectContaining({ userType: 'Owner', login_auth_token: expect.any(String) as string }),
];

test('whoever wants an owner gets one whose number OTPless has proved, once the sheet is gone', async () => {
  const callback = jest.fn();
  const { route } = await open({ onLoginSuccessCallback: callback });
  // Nine digits, one short of a valid number.
  fireEvent.changeText(screen.getByTestId('verifyPhone_input'), '900000008');
  expect(screen.getByTestId('verifyPhoneButton')).toBeDisabled();
  // The keyboard's submit passes by the disabled button, and submit then enables the button again.
  // So the press that follows gets through as well, and it is submit's own check that keeps
  // OTPless from being called.
  fireEvent(screen.getByTestId('verifyPhone_input'), 'submitEditing');
  await press('verifyPhoneButton');
  expect(startHeadless).not.toHaveBeenCalled();

  fireEvent.changeText(screen.getByTestId('verifyPhone_input'), NEW_OWNER.phoneNumber);
  await press('verifyPhoneButton');
  expect(startHeadless).toHaveBeenCalledWith({ phone: NEW_OWNER.phoneNumber, countryCode: '91' });
  await hear({
    statusCode: 200,
    responseType: 'ONETAP',
    response: { token: `phone:${NEW_OWNER.phoneNumber}` },
  });
  // The login screen has been left for the route below it. While it is still open the route is
  // "shown", as in the last test.
  expect(route()).toBe('before');
  expect(callback.mock.calls).toEqual([LOGGED_IN]);
});

test('where OTPless fails, the login goes on with a code of its own', async () => {
  const callback = jest.fn();
  const { route } = await open({ onLoginSuccessCallback: callback });
  await press('verifyPhoneButton');
  // There is no token in this, so ProveNumber gives up through onFail and hands the number on.
  await hear({ statusCode: 500, responseType: 'ONETAP' });
  expect(screen.getByTestId('loginOtp')).toBeOnTheScreen();
  await logInByPassword();
  expect(route()).toBe('before');
  expect(callback.mock.calls).toEqual([LOGGED_IN]);
});

test('a number from abroad gets its code from the login, with its country', async () => {
  const phone = { value: '501234567', countryData: { country_code: '+971' } };
  // The country comes from the state and not from the params, so it has to be stored before the
  // screen opens.
  await open({ phoneNumber: phone.value, onLoginSuccessCallback: jest.fn() }, [setpreLoginInfo({ phone })]);
  expect(screen.getByText('+971')).toBeOnTheScreen();
  // The OTPless sheet is left out here, as ProveNumber asks with the Indian country code alone.
  expect(screen.queryByTestId('verifyNumber')).toBeNull();
});

test('without a caller they are asked for what is missing', async () => {
  const { route } = await open({});
  // Without a callback the login begins with its own phone card, hence another button than in the
  // tests above.
  await press('loginPhoneButton');
  await logInByPassword();
  // The screen stays open after the login, because this owner has yet to name a city.
  expect(route()).toBe('shown');
  expect(screen.getByTestId('citySelect')).toBeOnTheScreen();
});
