/*
 * Runs LeadDetailPage on a store with the seller's slices and the leads epics, while requests get
 * prepared answers. open() starts the store, renders the page and waits for the first answer; a
 * test then chooses homes, presses a button and calls settle() before it checks. What counts is
 * seen from outside: the links given to Linking, the requests sent, the toasts and the homes noted
 * as sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { filter, ignoreElements, tap } from 'rxjs';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { SellerState } from '../../shared/state/SellerState';
import { sellerSlices } from '../../slices';
import { leadsEpics } from '../leadsEpics';
import { LeadDetailPage } from './LeadDetailPage';

const LEAD = {
  id: 7,
  lead_demand_user_id: 70,
  name: 'Asha Rao',
  phone_number: '9876543210',
  email: 'asha@example.com',
  agg_furnish_type_ids: [1],
};
/**
 * One home already asked about and three that match, so the share button counts out of 3.
 */
const ANSWER = {
  data: {
    leads: [LEAD],
    blocked: false,
    interested_properties: [{ id: 10, title: 'Asked for' }],
    matching_properties: [11, 12, 13].map((id) => ({ id, title: `Home ${id}` })),
  },
};

/**
 * Shared by the tests in this file, hence emptied before each one.
 */
const toasts: unknown[] = [];
/**
 * Notes the toasts without passing them on. Without ignoreElements the epic would dispatch the
 * same action again, and endlessly.
 */
const noteToasts: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    filter(showNewToast.match),
    tap(({ payload }) => toasts.push(payload)),
    ignoreElements(),
  );

/**
 * A test may answer requests itself through instead; where that returns undefined, the usual
 * answer is used.
 */
const open = async (service = 'rent', instead?: (request: SentRequest) => Answer | undefined) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...leadsEpics, noteToasts],
    person: 'farah-siddiqui',
    instead: (request) =>
      instead?.(request) ?? {
        body: request.url.includes('share-text') ? { data: { text: 'Two homes & more' } } : ANSWER,
      },
  });
  // A link brings no more.
  const page = renderWith(store, LeadDetailPage, { service, leadDemandUserId: '70' });
  await settle();
  // A function, because the state must be read after later actions and not when the page opens.
  const shared = () => store.getState().sharedMatchingProperties;
  return { ...store, ...page, shared };
};

const choose = (...titles: readonly string[]): void =>
  titles.forEach((title) => fireEvent.press(screen.getByText(title)));

// The mocks get their results again here, so a canOpenURL that said false in one test doesn't
// carry over to the next.
beforeEach(() => {
  toasts.splice(0);
  jest.spyOn(Linking, 'canOpenURL').mockClear().mockResolvedValue(true);
  jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);
});

// The links appear in the order of the presses. The number is stored without a country code:
// 9876543210 becomes +919876543210 for a call and 919876543210 for WhatsApp.
test('a lead that a link opens can be called, written to and mailed, and is forgotten with a sign-out', async () => {
  const { dispatch, getState } = await open();
  for (const id of ['detailCall', 'detailWhatsApp', 'detailMail']) fireEvent.press(screen.getByTestId(id));
  await settle();
  expect(jest.mocked(Linking.openURL).mock.calls.flat()).toEqual([
    'tel:+919876543210',
    'whatsapp://send?phone=919876543210',
    'mailto:asha@example.com',
  ]);
  // Searches the whole state as text, so a slice that still held the name would fail the test.
  act(() => void dispatch({ type: RESET_REDUCER }));
  expect(JSON.stringify(getState())).not.toContain('Asha');
});

// The lead has a furnishing id in both rows; the service alone decides whether that block shows.
test.each([
  ['rent', 'Tenant Details', true],
  ['buy', 'Buyer Details', false],
])('the page of a lead for %s', async (service, title, hasFurnishing) => {
  await open(service);
  screen.getByText(title);
  expect(screen.queryByText('FURNISHING TYPE') !== null).toBe(hasFurnishing);
});

// The second press comes before settle(), while the first is still waiting for its text.
test('two quick presses ask for one text, and the homes count as sent once', async () => {
  const { sent, shared } = await open();
  choose('Home 11', 'Home 12');
  screen.getByText('SHARE 2/3 PROPERTIES VIA');
  fireEvent.press(screen.getByTestId('share_whatsapp'));
  fireEvent.press(screen.getByTestId('share_whatsapp'));
  await settle();
  const texts = sent.filter(({ url }) => url.includes('share-text'));
  expect(texts.map(({ url }) => new URLSearchParams(url.split('?')[1]).get('flat_ids'))).toEqual(['11,12']);
  expect(Linking.openURL).toHaveBeenCalledTimes(1);
  // The ampersand in the text must arrive as %26, or it would end the text parameter of the link.
  expect(Linking.openURL).toHaveBeenCalledWith(
    'whatsapp://send?phone=919876543210&text=Two%20homes%20%26%20more',
  );
  expect(shared().rent).toEqual({ 70: [11, 12] });
});

// Unmounting comes before settle(), so the text is still on its way when the page goes.
test('whoever goes back before the text has come is led to no other app', async () => {
  const { shared, unmount } = await open();
  choose('Home 11');
  fireEvent.press(screen.getByTestId('share_whatsapp'));
  unmount();
  await settle();
  expect(Linking.openURL).not.toHaveBeenCalled();
  expect(shared().rent).toEqual({});
});

// Two failures in turn: with no home chosen no text is even requested, and with Home 13 chosen the
// link can't be opened. Neither may count as sent.
test('what couldn’t be opened isn’t sent, and the seller hears of it', async () => {
  jest.mocked(Linking.canOpenURL).mockResolvedValue(false);
  const { sent, shared } = await open('pg');
  fireEvent.press(screen.getByTestId('share_sms'));
  await settle();
  expect(sent.some(({ url }) => url.includes('share-text'))).toBe(false);
  choose('Home 13');
  fireEvent.press(screen.getByTestId('share_sms'));
  await settle();
  expect(JSON.stringify(toasts)).toMatch(
    /Select atleast one matching property.*Unable to share the matching/,
  );
  // Both lists are checked, since a pg lead would be filed under buy.
  expect(shared()).toEqual({ rent: {}, buy: {} });
});

// Each row gives changes to the lead, changes to the answer around it, and the toasts expected.
// The pattern for [] means that no toast appeared: only the missing number is told.
test.each<[string, object, object, RegExp]>([
  ['without a number', { phone_number: null }, {}, /left no phone number/],
  ['who is blocked, as only their record says', { is_blocked: true }, { blocked: undefined }, /^\[\]$/],
  ['who has left', { user_deleted: true }, {}, /^\[\]$/],
])('no homes are sent to a lead %s', async (_who, fields, more, told) => {
  const data = { ...ANSWER.data, ...more, leads: [{ ...LEAD, ...fields }] };
  const { sent, shared } = await open('buy', () => ({ body: { data } }));
  choose('Home 11');
  fireEvent.press(screen.getByTestId('share_whatsapp'));
  await settle();
  expect(sent.some(({ url }) => url.includes('share-text'))).toBe(false);
  expect(JSON.stringify(toasts)).toMatch(told);
  expect(shared().buy).toEqual({});
});

// The answer has no matching_properties, an id written as text and a null among the rows. The page
// must still show the home with the id '10'.
test('a lead whom no other home suits has a page, too', async () => {
  const data = { leads: [LEAD], interested_properties: [{ id: '10', title: 'Asked for' }, null] };
  await open('buy', () => ({ body: { data } }));
  screen.getByText('Asha Rao');
  screen.getByText('Asked for');
  expect(screen.queryByTestId('share_sms')).toBeNull();
});

test('a page that fails can be tried again; a lead that has gone is told', async () => {
  let status = 400;
  // The status is read at the time of each request, so setting it to 200 before the press lets the
  // second try get the usual answer.
  await open('buy', () => (status === 200 ? undefined : { status }));
  status = 200;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.queryByText('Asha Rao')).not.toBeNull();
  screen.unmount();
  await open('buy', () => ({ status: 404 }));
  screen.getByText('This lead isn’t there any more');
});
