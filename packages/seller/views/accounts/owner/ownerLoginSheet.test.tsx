import { act, fireEvent, screen } from '@testing-library/react-native';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerRootEpic } from '../../epics';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { OwnerLoginScreen } from './OwnerLoginScreen';

jest.mock('react-native-webview', () => ({}));
jest.mock('@tavreno/common/platform/FBSdk', () => ({ FBSdk: { logEvent: jest.fn() } }));

// He has told neither his name nor where he lets.
const NEW_OWNER = { phoneNumber: '9000000087', password: 'Baner@411' };

const logIn = async (params: object) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const store = await startStore({ slices: sellerSlices, epics: sellerRootEpic });
  setStoreInstance(store);
  setNavigationRef('SELLER', { current: { getCurrentRoute: () => undefined } } as never);
  store.dispatch(storeUserRecord({}));
  store.dispatch(netStatusChanged('online', true));
  const { phoneNumber, password } = NEW_OWNER;
  const { navigation } = renderWith(store, OwnerLoginScreen, { phoneNumber, ...params });
  await settle();
  const press = async (id: string): Promise<void> => {
    fireEvent.press(screen.getByTestId(id));
    await settle();
  };
  await press('loginPhoneButton');
  fireEvent.press(screen.getByText('Login with password'));
  await settle();
  fireEvent.changeText(screen.getByTestId('loginPasswordField_input'), password);
  await press('loginPasswordButton');
  // The tick.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await settle();
  return { route: () => navigation.getCurrentRoute()?.name };
};

test('whoever wants an owner gets one once the sheet is gone, and asks for the rest', async () => {
  const callback = jest.fn();
  const { route } = await logIn({ onLoginSuccessCallback: callback });
  expect(route()).toBe('before');
  expect(callback.mock.calls).toEqual([
    [true, expect.objectContaining({ userType: 'Owner', login_auth_token: expect.any(String) as string })],
  ]);
});

test('without a caller they are asked for what is missing', async () => {
  const { route } = await logIn({});
  expect(route()).toBe('shown');
  expect(screen.getByTestId('citySelect')).toBeOnTheScreen();
});
