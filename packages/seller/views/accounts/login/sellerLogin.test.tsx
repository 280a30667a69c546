/*
 * Runs the seller's login cards against a real store with the seller's slices and epics, and
 * checks where people end up. `start` builds the store and returns helpers that type, press and
 * wait as a user would. Navigation is recorded by two mocks, so a destination is read from calls,
 * not from a drawn screen. The last table tests the step rules directly, without rendering.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import type { UserState } from '@tavreno/common/frame/state/common/user';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerRootEpic } from '../../epics';
import { keepLink } from '../../shared/keptLink';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { getOwedStep, getStepAfterLogin } from './sellerCards';
import { SellerLoginCardScreen } from './SellerLoginCardScreen';

// The web view is replaced by an empty module, as the tests look just at the call that would open
// it.
jest.mock('react-native-webview', () => ({}));

/**
 * The first two numbers log in to existing accounts, while `NEW` leads into a sign-up.
 */
const OWNER = '9000000002';
const BROKER = '9000000003';
const NEW = '9876543210';

/**
 * `resetRoot` shows which screens the stack is rebuilt from, `navigate` what is opened on top of
 * them.
 */
const resetRoot = jest.fn();
const navigate = jest.fn();

const start = async () => {
  jest.useFakeTimers({ doNotFake: ['performance'] });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // The mocks are shared by the whole module, so calls left by an earlier test have to go before
  // the new one counts its own.
  jest.clearAllMocks();
  const store = await startStore({ slices: sellerSlices, epics: sellerRootEpic });
  // `loginEnds` and the cards reach the store through its holder, not through React, so the holder
  // needs the same store that is rendered.
  setStoreInstance(store);
  const navigator = { resetRoot, navigate, getRootState: () => undefined, getCurrentRoute: () => undefined };
  setNavigationRef('SELLER', { current: navigator } as never);
  store.dispatch(storeUserRecord({}));
  store.dispatch(netStatusChanged('online', true));
  const leave = { canGoBack: () => false, goBack: jest.fn() };
  // Finds the first six digits in a row in the latest message, or gives an empty text if there are
  // none.
  const lastCode = async (): Promise<string> =>
    /\d{6}/.exec((await store.ask<string[]>('phone-network/messages')).at(-1) ?? '')?.[0] ?? '';
  return {
    ...store,
    lastCode,
    open: async (params = {}): Promise<void> => {
      renderWith(store, <SellerLoginCardScreen navigation={leave} params={params} />);
      await settle();
    },
    // Takes the way of a typed number, since Truecaller isn't reported as present in these tests.
    logIn: async (phone: string): Promise<void> => {
      await write('loginPhoneField', phone);
      await press('loginPhoneButton');
      await write('loginOtpField', await lastCode());
      await press('loginOtpButton');
      // The tick.
      await act(() => jest.advanceTimersByTimeAsync(5000));
      await settle();
    },
    // Parses the body of each request whose address contains `path`. One without a body would
    // throw here, so this suits requests that send JSON.
    bodies: (path: string) =>
      store.sent
        .filter(({ url }) => url.includes(path))
        .map(({ body }) => JSON.parse(body ?? '') as Record<string, unknown>),
  };
};

/**
 * Waits after typing, so that what the change sets off is done before the next step. The field's
 * id is that of the box with `_input` added.
 */
const write = async (id: string, text: string): Promise<void> => {
  fireEvent.changeText(screen.getByTestId(`${id}_input`), text);
  await settle();
};
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

test('a new broker whose address somebody else has becomes a broker with a firm, and no owner', async () => {
  const { open, logIn, lastCode, bodies, getState } = await start();
  await open();
  await logIn(NEW);
  await press('role_Broker');
  fireEvent.press(screen.getByText('Pune'));
  await settle();
  await press('cityChosenButton');

  await write('profileName', 'Asha Verma');
  await write('profileEmail', 'arjun.mehta@example.com');
  await write('profileFirm', 'Verma Homes');
  // Confirming the calendar without picking a day takes the one it opens on, which is why the
  // current year is expected below.
  await press('profileSince');
  fireEvent.press(screen.getByText('OK'));
  await write('newPassword', 'Baner@412');
  await write('confirmPassword', 'Baner@412');
  await press('completeProfileButton');

  // The address belongs to somebody else, so a second code is asked for. The latest message has to
  // be read again here, as the first code is used up.
  await write('loginOtpField', await lastCode());
  await press('loginOtpButton');
  // Comparing the whole list also proves that the profile was sent just once.
  expect(bodies('edit-profile').map(({ user }) => user)).toEqual([
    expect.objectContaining({
      email: 'arjun.mehta@example.com',
      password: 'Baner@412',
      profiles_attributes: expect.objectContaining({ profile_type: 'Broker' }) as object,
    }),
  ]);
  const { userType, data } = getState().common.user;
  expect([userType, data.name, data.is_owner]).toEqual(['Broker', 'Asha Verma', false]);
  // The year is a number, as `firmDetails` makes it for brokers; a builder would have a full date.
  expect(data.profile?.profile_details).toMatchObject({
    firm_name: 'Verma Homes',
    in_business_since: new Date().getFullYear(),
  });
  // First they see what they can buy.
  const [packages, { goOn }] = navigate.mock.lastCall as [string, { goOn: () => void }];
  expect(packages).toBe('BROKER_ONBOARDING_PKG_SCREEN');
  // The end of the sign-up waits behind `goOn` on the page of packages. Calling it resets the
  // stack to the home and then opens the listing form, as `openAfterSignUp` does for brokers.
  act(goOn);
  expect(resetRoot.mock.lastCall?.[0].routes[0]).toMatchObject({ name: 'sellerHome' });
  expect(navigate).toHaveBeenCalledWith('SELLER_WEBVIEW_SCREEN', expect.anything());
});

// Both arrive with `fromPackagePage`, but just the owner gets the packages over the home. The
// pages are listed from the bottom of the stack to the top.
test.each([
  ['an owner', OWNER, ['sellerHome', 'OWNER_PACKAGE_INFO']],
  ['a broker', BROKER, ['sellerHome']],
])('%s who logs in on the page of an owner’s packages goes on at %j', async (_who, phone, pages) => {
  const { open, logIn } = await start();
  await open({ fromPackagePage: true });
  await logIn(phone);
  expect(resetRoot).toHaveBeenLastCalledWith(
    expect.objectContaining({ routes: pages.map((name) => expect.objectContaining({ name }) as object) }),
  );
});

test('a link that a guest has opened opens after the login, once', async () => {
  const { open, logIn, dispatch, getState } = await start();
  dispatch(keepLink('https://seller.tavreno.example/my-listings/7/edit/photos?service=rent'));
  await open();
  await logIn(OWNER);
  // An empty link in the store means that it has been taken and can't open a second time.
  expect(getState().common.service.deeplinkUrl).toBe('');
  // The full list of calls is compared, so opening the link twice would fail too.
  expect(navigate.mock.calls).toEqual([
    ['SELLER_WEBVIEW_SCREEN', expect.objectContaining({ url: expect.stringContaining('/photos') as string })],
  ]);
});

/**
 * `data` is spread after the name, so a case can replace 'Asha' with its own.
 */
const userWith = (data: UserState['data'], userType: string): UserState => ({
  isLoggedIn: true,
  userType,
  data: { name: 'Asha', ...data },
});
/**
 * One city in the profile is enough for the step rules to pass over the city card.
 */
const inPune = { profile_details: { operating_cities: [{ name: 'Pune' }] } };

// The last two columns are the step after a login and the step at the start of the app. They
// differ in the fourth case, where the login asks for the city first and the start for the
// password.
test.each<[string, UserState, string | undefined, string | undefined]>([
  ['an owner who has told all', userWith({ profile: inPune }, 'Owner'), undefined, undefined],
  ['an owner without a city', userWith({}, 'Owner'), 'CITY_SELECT_SELLER', 'CITY_SELECT_SELLER'],
  [
    'a broker without a firm',
    userWith({ profile: inPune }, 'Broker'),
    'COMPLETE_PROFILE',
    'COMPLETE_PROFILE',
  ],
  [
    'somebody with an old password, and without a city',
    userWith({ password_reset_required: true }, 'Owner'),
    'CITY_SELECT_SELLER',
    'RESET_PASSWORD_SELLER',
  ],
  [
    'somebody with a password that was made for them',
    userWith({ profile: inPune, password_reset_required: true, is_password_random: true }, 'Owner'),
    undefined,
    undefined,
  ],
])('%s still owes what is missing', (_who, user, afterLogin, atStart) => {
  expect([getStepAfterLogin(false, user), getOwedStep(user)]).toEqual([afterLogin, atStart]);
  // A new user gets the city card in each case, even the one whose record already has a city.
  expect(getStepAfterLogin(true, user)).toBe('CITY_SELECT_SELLER');
});
