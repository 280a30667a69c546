/*
 * Runs the contact sheet against a real store, with the network replaced by an answering function.
 * `start` builds the store, renders the sheet and returns helpers; a test then opens the form
 * through `contactSeller`, types, presses and lets pending work settle before it looks. The cases
 * follow a guest, a person who is logged in, presses that come too soon or twice, answers that
 * come late, and the list of earlier contacts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { answerRequests, FINGER, renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { userAuthEpics } from '../../accounts/userAuthEpics';
import { abTesting } from '../../shared/suiteConfig';
import { filterSlices } from '../filters/filterSlices';
import { fetchContactedProperties } from '../filters/seekerActions';
import { contactEpics } from './contactEpics';
import { contactSeller } from './contactSeller';
import { ContactSheet } from './ContactSheet';
import { contactSlices } from './contactSlices';

jest.mock('@tavreno/common/platform/files', () => ({}));

const slices = { ...filterSlices, ...contactSlices, abTesting };
/**
 * The type of epics that the store expects for exactly these slices; `start` casts to it.
 */
type Epics = NonNullable<Parameters<typeof createBundleStore<typeof slices>>[0]['epics']>;

/**
 * The id is a number here, but the store's tables have it as the key "7".
 */
const home = { id: 7, type: 'resale', title: '2 BHK Apartment', sellers_info: [{ name: 'Asha' }] };
/**
 * The shape that the contact epic reads: sellers under `data`, with the number in `phone_number`.
 */
const told = { body: { data: { sellers: [{ name: 'Asha', phone_number: '+919812345678' }] } } };

const start = (answer: (request: SentRequest) => Answer | Promise<Answer>) => {
  const requests = answerRequests(answer);
  const store = createBundleStore({
    slices,
    epics: [...contactEpics, ...userAuthEpics] as readonly AppEpic<never>[] as Epics as [],
  });
  renderWith(store, <ContactSheet />);
  const open = async (asked = home) => {
    act(() => contactSeller({ home: asked, source: 'serp' }));
    await settle();
  };
  // A function, so that it counts what was sent up to the moment of the call. The method is
  // checked because the list of earlier contacts is read from the same address with GET.
  const contacts = () => requests.filter(({ method, url }) => method === 'POST' && url.includes('contacts'));
  return { ...store, requests, contacts, open };
};

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`${field}_input`), text);
const send = (finger?: object) => fireEvent.press(screen.getByTestId('sendContact'), finger);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('a guest’s failed request keeps what was typed; two quick presses send one, and log them in', async () => {
  let isDown = true;
  const { open, contacts, requests, getState } = start(({ url }) => {
    // The sign-up gets this 400 too; the test looks only at what was sent with it.
    if (!url.includes('contacts')) return { status: 400 };
    return isDown ? { status: 500 } : told;
  });
  await open();
  // A name of nothing but a space doesn't count as filled in, so the press below sends nothing.
  type('contactName', ' ');
  type('contactPhone', '9822012345');
  send();
  expect(contacts()).toEqual([]);
  type('contactName', 'Lata');
  send();
  await settle();
  screen.getByTestId('contactFailure');
  expect(screen.getByTestId('contactPhone_input').props.value).toBe('9822012345');

  isDown = false;
  // Two presses before anything settles. With the failed request before them that makes two
  // contacts in all, not three.
  send();
  send();
  await settle();
  screen.getByText('+919812345678');
  screen.getByTestId('fraudAlert');
  expect(contacts()).toHaveLength(2);
  // The fallback lets a missing sign-up fail in the comparison below, where the expected fields
  // are shown, and not in the parsing.
  const signUp = requests.find(({ url }) => url.includes('sign-up'))?.body ?? '{}';
  expect(JSON.parse(signUp)).toMatchObject({ name: 'Lata', phone: '9822012345', country_url_name: 'in' });
  expect(Object.keys(getState().contactedProperties.resale)).toEqual(['7']);
});

test('who is logged in only presses, and sees the number again without asking', async () => {
  const { open, contacts, dispatch, getState } = start(() => told);
  const priya = { login_auth_token: 't1', uuid: 'p', name: 'Priya', phone_number: '9000000001' };
  act(() => void dispatch(storeUserRecord(priya)));
  await open();
  // Nothing was typed: the stored record is enough to send.
  send();
  await settle();
  expect(contacts()[0]?.headers).toMatchObject({ login_auth_token: 't1' });
  // Opened for the second time, the form finds the saved seller, and the count of requests stays
  // at one.
  await open();
  screen.getByText('You have contacted this seller');
  expect(contacts()).toHaveLength(1);

  // A reset empties both contact slices, so the next person finds neither the numbers nor the
  // times of this one.
  act(() => void dispatch({ type: RESET_REDUCER }));
  expect(getState()).toMatchObject({ flatState: {}, contactedProperties: { resale: {} } });
});

test('a second press on what led there neither tells the seller nor hides the number', async () => {
  const { contacts, dispatch } = start(() => told);
  const priya = { login_auth_token: 't1', uuid: 'p', name: 'Priya', phone_number: '9000000001' };
  act(() => void dispatch(storeUserRecord(priya)));
  act(() => contactSeller({ home, source: 'serp' }));
  // Pressed before anything has settled, when the form has only just opened: this press must not
  // send.
  send(FINGER);
  await settle();
  expect(contacts()).toEqual([]);

  // By now the form has been open for a while, and the press counts. The one on the close button
  // follows as soon as that button is there, and must not take the number away.
  send(FINGER);
  fireEvent.press(await screen.findByTestId('contactClose'), FINGER);
  await settle();
  screen.getByText('+919812345678');
});

test('the answer about one home doesn’t reach the form of the next', async () => {
  // Replaced by the promise's resolver once the request goes out, so the test decides when the
  // answer arrives.
  let answer = (_answer: Answer): void => {};
  const { open } = start(({ url }) =>
    url.includes('contacts') ? new Promise((resolve) => (answer = resolve)) : { status: 400 },
  );
  await open();
  type('contactName', 'Lata');
  type('contactPhone', '9822012345');
  send();
  // Another home is asked about while the first request is still waiting, which mounts a new form.
  act(() => contactSeller({ home: { ...home, id: 8, title: 'Villa' }, source: 'serp' }));
  answer(told);
  await settle();
  screen.getByText('Villa');
  // The late answer must not make the second form look finished. The name is still there because
  // the sheet, not the form, keeps what was typed.
  expect(screen.queryByTestId('contactDone')).toBeNull();
  expect(screen.getByTestId('contactName_input').props.value).toBe('Lata');
});

test('a form that is opened again while its request is under way shows the answer', async () => {
  let answer = (_answer: Answer): void => {};
  const { open, contacts, dispatch } = start(() => new Promise((resolve) => (answer = resolve)));
  const priya = { login_auth_token: 't1', uuid: 'p', name: 'Priya', phone_number: '9000000001' };
  act(() => void dispatch(storeUserRecord(priya)));
  await open();
  send();
  act(() => contactSeller({ home, source: 'serp' }));
  // The same home has the same request key, "resale 7", so this press joins the request under way
  // and the count below stays at one.
  send();
  answer(told);
  await settle();
  screen.getByText('+919812345678');
  expect(contacts()).toHaveLength(1);
});

test('contacts come from the back end, with holes in its list', async () => {
  // The first entry is no record and the last has no id, so both are dropped. Home 9 stays,
  // although its sellers are null, with 5 as its time.
  const data = [null, { id: 9, type: 'rent', contacted_at: 5, sellers: null }, { type: 'rent' }];
  const { dispatch, getState } = start(() => ({ body: { data } }));
  act(() => {
    // The user record has to come first: without its token the fetch below would make no request.
    dispatch(storeUserRecord({ login_auth_token: 't1', uuid: 'p' }));
    dispatch(fetchContactedProperties({ apiFetch: true }));
  });
  await settle();
  expect(getState()).toMatchObject({ contactedProperties: { rent: { 9: 5 } } });
});
