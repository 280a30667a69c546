import { fireEvent, screen } from '@testing-library/react-native';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import { POCLoginActions } from '@tavreno/common/frame/state/common/POCLoginActions';
import { answerRequests, renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { POCActions } from '../payrent/state/POCActions';
import { veltoRootReducers } from '../slices';
import { LoginForm } from './LoginForm';
import { pocLoginEpics } from './pocLoginEpics';

interface Backend {
  request(url: string, options?: object): Promise<{ status: number; text(): Promise<string> }>;
}
const { createBackend } = require('../../../../../host/backend/createBackend') as {
  createBackend(): Backend;
};

const KNOWN = '9000000001';
const NEW = '9876543210';

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['performance'] });
  // A refused call has a line of its own.
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

const begin = (instead: (request: SentRequest) => Answer | undefined = () => undefined) => {
  const backend = createBackend();
  const sent = answerRequests(async (request) => {
    const other = instead(request);
    if (other) return other;
    const { method, url, headers, body } = request;
    const answer = await backend.request(url, { method, headers, body });
    return { status: answer.status, text: await answer.text() };
  });
  const store = createBundleStore({
    slices: veltoRootReducers,
    epics: [callbackEpics, ...pocLoginEpics],
  });
  return {
    ...store,
    user: () => store.getState().common.user,
    asked: (path: string) => sent.filter(({ url }) => url.includes(path)),
    lastCode: async (): Promise<string> => {
      const messages = await (await backend.request('/api/phone-network/messages')).text();
      return /\d{6}/.exec((JSON.parse(messages) as string[]).at(-1) ?? '')?.[0] ?? '';
    },
  };
};

const type = (id: string, text: string): void => {
  fireEvent.changeText(screen.getByTestId(`${id}_input`), text);
};
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

const openForm = async (store: ReturnType<typeof begin>, phone: string) => {
  const onLoggedIn = jest.fn(() => store.user().data.phone_number);
  renderWith(store, <LoginForm onLoggedIn={onLoggedIn} />);
  await settle();
  type('modal_phone_input', phone);
  await press('modal_cta');
  return onLoggedIn;
};

test.each([
  ['a known number', KNOWN, 'sign-in'],
  ['a new number', NEW, 'sign-up'],
])('%s logs in by code, and keeps what the guest typed', async (_case, phone, road) => {
  const store = begin();
  store.dispatch(POCActions.updateAccountNos('123456789'));
  const typed = store.getState().pocReducer;
  const onLoggedIn = await openForm(store, phone);

  type('modal_otp_input', '000000');
  await press('modal_cta');
  expect(screen.getByRole('alert')).toHaveTextContent(/code isn’t right/);
  expect(store.user().isLoggedIn).toBe(false);

  type('modal_otp_input', await store.lastCode());
  fireEvent.press(screen.getByTestId('modal_cta'));
  fireEvent.press(screen.getByTestId('modal_cta'));
  await settle();
  expect(onLoggedIn.mock.results).toEqual([{ type: 'return', value: phone }]);
  expect(store.asked(road)).toHaveLength(2);
  expect(store.getState().pocReducer).toBe(typed);
});

test('a known number logs in by password', async () => {
  const store = begin();
  const onLoggedIn = await openForm(store, KNOWN);
  fireEvent.press(screen.getByText('Login with password'));
  type('modal_password_input', 'wrong');
  await press('modal_cta');
  expect(screen.getByRole('alert')).toHaveTextContent(/password isn’t right/);
  type('modal_password_input', 'Baner@411');
  await press('modal_cta');
  expect(onLoggedIn).toHaveBeenCalledTimes(1);
});

test('a code that can’t be sent leaves the number to be sent again', async () => {
  let isAway = true;
  const store = begin(({ url }) => (isAway && url.includes('send-otp') ? { status: 500 } : undefined));
  await openForm(store, KNOWN);
  expect(screen.queryByTestId('modal_otp_input')).toBeNull();
  isAway = false;
  await press('modal_cta');
  expect(screen.getByTestId('modal_otp_input')).toBeOnTheScreen();
});

const LOGIN = { data: { message: 'Hello', login_auth_token: 'priya-nair.1' } };

test.each<[string, Record<string, Answer>, byHost?: boolean]>([
  ['the login has no token', { 'sign-in': { body: { data: null } } }],
  ['the profile can’t be had', { 'sign-in': { body: LOGIN }, 'user-details': { status: 500 } }],
  ['the profile is empty', { 'sign-in': { body: LOGIN }, 'user-details': { body: null } }],
  ['the host signs everybody out', { 'sign-in': { body: LOGIN } }, true],
])('%s: the attempt fails once, and nobody is logged in', async (_case, answers, byHost = false) => {
  const store = begin(({ url }) => {
    if (byHost && url.includes('user-details')) store.dispatch({ type: RESET_REDUCER });
    return Object.entries(answers).find(([path]) => url.includes(path))?.[1];
  });
  const onOTPVerificationDone = jest.fn();
  store.dispatch(POCLoginActions.initiateLogin({ userdata: { phone: KNOWN }, onOTPVerificationDone }));
  await settle();
  expect(onOTPVerificationDone.mock.calls).toEqual([[false, expect.stringMatching(/./)]]);
  if (!byHost) expect(store.user().isLoggedIn).toBe(false);
});
