import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ProfileDetailsForm } from '@tavreno/common/domain/accounts/details/ProfileDetailsForm';
import { OtpLoginScreen } from '@tavreno/common/domain/accounts/gateway/OtpLoginScreen';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import { storeUserRecord, unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { startPayRent } from '../payrent/testKit/startPayRent';
import { brokerAuthEpics } from './brokerAuthEpics';
import { deleteAccountEpics } from './deleteAccountEpics';
import { AccountDeleteVerification } from './DeletionScreens';
import { LoginGatewayScreen } from './LoginGatewayScreen';
import { profileEpics } from './profileEpics';
import { userAuthEpics } from './userAuthEpics';

const KNOWN = '9000000001';
const NEW = '9876543210';
const epics = [callbackEpics, ...profileEpics, ...userAuthEpics, ...brokerAuthEpics, ...deleteAccountEpics];

/** Longer than a slip, and than the tick takes on a phone that can't play it. */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const start = async (
  instead?: (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>,
  isLoggedIn = false,
) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const store = await startPayRent({ epics, instead });
  if (!isLoggedIn) store.dispatch(unsetUserData());
  return {
    ...store,
    user: () => store.getState().common.user,
    asked: (path: string) => store.sent.filter(({ url }) => url.includes(path)),
    lastCode: async (): Promise<string> =>
      /\d{6}/.exec((await store.ask<string[]>('phone-network/messages')).at(-1) ?? '')?.[0] ?? '',
  };
};

const type = (id: string, text: string): void => {
  fireEvent.changeText(screen.getByTestId(`${id}_input`), text);
};
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
  await pass(1000);
};

describe('the login by cards', () => {
  const open = async (store: Awaited<ReturnType<typeof start>>, params: object = {}) => {
    const drawn = renderWith(store, LoginGatewayScreen as ComponentType<never>, params);
    await settle();
    return { ...drawn, route: () => drawn.navigation.getCurrentRoute()?.name };
  };
  const enterPhone = async (phone: string): Promise<void> => {
    type('loginPhoneField', phone);
    await press('loginPhoneButton');
  };

  test('two presses on the code card make one login, which closes and tells who asked for it', async () => {
    const store = await start();
    const onLoginComplete = jest.fn(({ data }: { data: { phone_number?: string } }) => data.phone_number);
    const { route } = await open(store, { onLoginComplete });
    await enterPhone(KNOWN);
    type('loginOtpField', `Your code ${await store.lastCode()} is for Tavreno`);
    fireEvent.press(screen.getByTestId('loginOtpButton'));
    await pass(600);
    fireEvent.press(screen.getByTestId('loginOtpButton'));
    await settle();
    expect(store.asked('sign-in')).toHaveLength(1);
    expect(route()).toBe('shown');
    await pass(5000);
    expect(route()).toBe('before');
    expect(onLoginComplete.mock.results).toEqual([{ type: 'return', value: KNOWN }]);
  });

  test('a slow sign-up isn’t sent twice', async () => {
    let answer = (_answer?: Answer): void => {};
    const store = await start(({ url }) =>
      url.includes('sign-up') ? new Promise((resolve) => (answer = resolve)) : undefined,
    );
    await open(store);
    await enterPhone(NEW);
    type('loginOtpField', await store.lastCode());
    for (let presses = 0; presses < 3; presses += 1) {
      fireEvent.press(screen.getByTestId('loginOtpButton'));
      fireEvent(screen.getByTestId('loginOtpField_input'), 'submitEditing');
      await pass(1500);
    }
    answer();
    await settle();
    expect(store.asked('sign-up')).toHaveLength(1);
    expect(screen.getByTestId('successTick')).toBeOnTheScreen();
  });

  test('who is logged in already sees no card', async () => {
    const onLoginComplete = jest.fn();
    const hideLoader = jest.fn();
    const { route } = await open(await start(undefined, true), { onLoginComplete, hideLoader });
    expect(screen.queryByTestId('login')).toBeNull();
    expect(route()).toBe('before');
    expect([onLoginComplete.mock.calls.length, hideLoader.mock.calls.length]).toEqual([1, 1]);
  });

  test('an owner who is new gives name and address, and goes on to post a home', async () => {
    const store = await start();
    const { opened } = await open(store, { showSignUpDetails: true });
    await enterPhone(NEW);
    type('loginOtpField', await store.lastCode());
    await press('loginOtpButton');
    await pass(4000);
    type('loginName', 'Al');
    type('loginEmail', 'asha@home.example');
    await press('loginDetailsButton');
    expect(store.asked('edit-profile')).toEqual([]);

    type('loginName', 'Asha Verma');
    type('loginEmail', 'priya.nair@example.com');
    await press('loginDetailsButton');
    expect(screen.getByText(/priya\.nair@example\.com/)).toBeOnTheScreen();
    type('loginOtpField', await store.lastCode());
    await press('loginOtpButton');
    expect(opened).toEqual([
      { name: 'SELLER_WEBVIEW_SCREEN', params: { url: expect.stringMatching(/my-listings\/new\/basic$/) } },
    ]);
    expect(store.user().data).toMatchObject({ name: 'Asha Verma', is_owner: true });
  });

  test('offline nothing is sent, and the press counts all the same', async () => {
    const store = await start();
    await open(store);
    act(() => void store.dispatch(netStatusChanged('offline')));
    type('loginPhoneField', KNOWN);
    fireEvent.press(screen.getByTestId('loginPhoneButton'));
    act(() => void store.dispatch(netStatusChanged('online')));
    await pass(500);
    fireEvent.press(screen.getByTestId('loginPhoneButton'));
    await settle();
    expect(store.asked('check-value')).toEqual([]);
    await pass(500);
    await press('loginPhoneButton');
    expect(store.asked('check-value')).toHaveLength(1);
  });
});

test('with a known number one code is sent, and the caller goes on once', async () => {
  const store = await start();
  const onLoginComplete = jest.fn();
  renderWith(store, OtpLoginScreen as ComponentType<never>, { phoneNumber: KNOWN, onLoginComplete });
  await settle();
  expect(store.asked('send-otp')).toHaveLength(1);
  type('loginOtpField', '000000');
  await press('loginOtpButton');
  expect(screen.getByText(/code isn’t right/)).toBeOnTheScreen();
  type('loginOtpField', await store.lastCode());
  await press('loginOtpButton');
  await pass(5000);
  expect(onLoginComplete).toHaveBeenCalledTimes(1);
  expect(store.user().data.phone_number).toBe(KNOWN);
});

test('a link sends no code by itself, and one at the press', async () => {
  const store = await start();
  for (const phoneNumber of [KNOWN, NEW]) {
    renderWith(store, OtpLoginScreen as ComponentType<never>, { phoneNumber, fromDeepLinks: true });
    await settle();
  }
  expect(store.asked('send-otp')).toEqual([]);
  const button = screen.getByTestId('loginAskButton');
  fireEvent.press(button);
  fireEvent.press(button);
  await settle();
  expect(store.asked('send-otp').map(({ body }) => body)).toEqual([expect.stringContaining(NEW)]);
});

test('a code that couldn’t go out isn’t announced, and goes when the connection is back', async () => {
  let instead: Answer | undefined = { status: 0 };
  const store = await start(({ url }) => (url.includes('send-otp') ? instead : undefined));
  act(() => void store.dispatch(netStatusChanged('offline')));
  renderWith(store, OtpLoginScreen as ComponentType<never>, { phoneNumber: KNOWN });
  await settle();
  expect(screen.getByText(`We couldn’t send a code to ${KNOWN}`)).toBeOnTheScreen();
  instead = undefined;
  act(() => void store.dispatch(netStatusChanged('online')));
  await settle();
  expect(screen.getByText(`We sent a code to ${KNOWN}`)).toBeOnTheScreen();
  expect(store.asked('send-otp')).toHaveLength(2);
});

describe('the details form', () => {
  const open = async (isTpFlow: boolean, facts?: object) => {
    const store = await start(undefined, true);
    if (facts) store.dispatch(storeUserRecord({ ...store.user().data, ...facts }));
    const goBack = jest.fn();
    const postUpdateCallback = jest.fn();
    const form = () => (
      <ProfileDetailsForm
        goBack={goBack}
        isTpFlow={isTpFlow}
        postUpdateCallback={postUpdateCallback}
        user={store.user().data}
      />
    );
    const { rerender } = renderWith(store, form());
    await settle();
    return { ...store, goBack, postUpdateCallback, form, rerender };
  };

  test.each([
    ['takes a new address along in the premium plan’s flow', true, 0],
    ['stores it otherwise', false, 1],
  ])('%s', async (_case, isTpFlow, updates) => {
    const { asked, postUpdateCallback } = await open(isTpFlow);
    type('detailsEmail', 'priya@home.example');
    await press('saveDetails');
    expect(asked('edit-profile')).toHaveLength(updates);
    expect(postUpdateCallback.mock.calls).toEqual([
      [{ data: expect.objectContaining({ email: 'priya@home.example', phone_number: KNOWN }) }],
    ]);
  });

  test('who has no address can save a name', async () => {
    const { user } = await open(false, { email: '' });
    type('detailsName', 'Priya Menon');
    await press('saveDetails');
    expect(user().data.name).toBe('Priya Menon');
  });

  test('a new number is stored with its code, which another screen takes', async () => {
    const navigate = jest.fn();
    setNavigationRef('VELTO', { current: { navigate, getCurrentRoute: () => undefined } as never });
    const { asked, lastCode, user, goBack } = await open(false);
    type('detailsPhone', '+91 98765 43210');
    await press('saveDetails');
    expect(asked('edit-profile')).toEqual([]);
    expect(navigate).toHaveBeenCalledWith('profileOtp', expect.objectContaining({ phoneNumber: NEW }));
    const code = await lastCode();
    act(() => navigate.mock.calls[0]?.[1].markVerifySuccess(code));
    await settle();
    expect(user().data.phone_number).toBe(NEW);
    expect(goBack).toHaveBeenCalledTimes(1);
  });
});

test.each([
  ['Invalid Otp', /Incorrect OTP/],
  ['invalid otp', null],
])('a deletion that is refused with “%s”', async (message, shown) => {
  const store = await start(
    ({ url }) => (url.includes('delete-account') ? { status: 400, body: { message } } : undefined),
    true,
  );
  renderWith(store, AccountDeleteVerification);
  await settle();
  type('deleteOtpField', '123456');
  await press('deleteOtpButton');
  if (shown) expect(screen.getByText(shown)).toBeOnTheScreen();
  else expect(screen.queryByText(/Incorrect OTP/)).toBeNull();
  expect(store.user().isLoggedIn).toBe(true);
});
