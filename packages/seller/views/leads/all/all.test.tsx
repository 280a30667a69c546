/*
 * Drives the screen of all leads, and the epics behind it, through a real store with answers put
 * in place of the back end. `start` gives a store without a screen, for tests that only dispatch;
 * `open` renders on top of it, and `press` taps and waits for things to settle. Toasts are
 * gathered by an extra epic into a shared array that is emptied before each test. The cases dwell
 * on late, failed, empty and odd answers, where a list or a half-written note could easily be
 * lost.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking, NativeModules } from 'react-native';
import { filter, ignoreElements, tap } from 'rxjs';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { registerModalBox } from '../../shared/modalBox';
import type { SellerState } from '../../shared/state/SellerState';
import { sellerSlices } from '../../slices';
import { saveSuggestedLeadsRevamp, updateLeadsRevampState } from '../leadActions';
import { leadsEpics } from '../leadsEpics';
import { LeadsSelector } from '../lists/LeadSelectors';
import { AllLeadsScreen } from './list/AllLeadsScreen';
import { submitFollowUpDate, updateLeadStatus, uploadCsvLeadDisposition } from './marks/leadMarkActions';

const HOUR = 3_600_000;
const ago = (hours: number): string => new Date(Date.now() - hours * HOUR).toISOString();

/**
 * A higher id means an older lead: lead 7 came seven hours ago. The person's id is ten times the
 * lead's, so the tests look for lead 1's marks under '10'.
 */
const leadOf = (id: number, more: object = {}) => ({
  id,
  lead_demand_user_id: id * 10,
  name: `Lead ${id}`,
  phone_number: '9876543210',
  service_type_group: 'rent',
  service_object_id: 42,
  created_at: ago(id),
  lead_seller_status_details: { status_id: 2 },
  property_config: {},
  ...more,
});
const pageOf = (leads: readonly object[]): Answer => ({
  body: { data: { leads, total_lead_count: leads.length, next_page_exist: false } },
});

let toasts: string[] = [];
/**
 * Only listens. Without ignoreElements the epic would send each toast action out again and so hear
 * it again, without end.
 */
const noteToasts: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    filter(showNewToast.match),
    tap(({ payload }) => toasts.push(payload.message ?? '')),
    ignoreElements(),
  );

const start = (instead?: (request: SentRequest) => Answer | Promise<Answer> | undefined) =>
  startStore({
    slices: sellerSlices,
    epics: [...leadsEpics, noteToasts],
    person: 'farah-siddiqui',
    // A test's own answer comes first, then the page of three leads; undefined leaves the request
    // to the test kit. A test that answers the list itself therefore replaces the default page.
    instead: (request) =>
      instead?.(request) ??
      (/seller\/leads\?/.test(request.url) ? pageOf([leadOf(1), leadOf(7), leadOf(9)]) : undefined),
  });

const open = async (instead?: Parameters<typeof start>[0], userType: string = USER_TYPE.BROKER_PC) => {
  const store = await start(instead);
  store.dispatch(setTypeOfUser({ userType }));
  // The modal box has to be mounted beside the screen and registered, as sheets are shown through
  // that ref.
  const page = renderWith(store, () => (
    <>
      <AllLeadsScreen />
      <ModalBox ref={registerModalBox} />
    </>
  ));
  await settle();
  return { ...store, ...page };
};

/**
 * Throws if nothing has this id, but taps nothing if only the place is out of range; the
 * expectations after it have to notice that.
 */
const press = async (id: string, place = 0): Promise<void> => {
  const thing = screen.getAllByTestId(id)[place];
  if (thing) fireEvent.press(thing);
  await settle();
};
/**
 * Fits only requests that carry a JSON body: one without a body would fail to parse.
 */
const bodies = (sent: readonly SentRequest[], url: string): unknown[] =>
  sent.filter((request) => request.url.includes(url)).map(({ body }) => JSON.parse(String(body)) as unknown);

// The spies outlast a single test, so calls are cleared here; otherwise a link opened earlier
// would count in the next test.
beforeEach(() => {
  toasts = [];
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);
});

test('a bonus lead stands beside the lead with its number, also when it comes late', async () => {
  const { send } = await open();
  await act(() =>
    send(
      saveSuggestedLeadsRevamp([
        {
          lead_id: 7,
          service_object_id: 42,
          service: 'Leads::Rent',
          buyer_name: 'Bonus',
          created_at: ago(5),
          isSuggestedLead: false,
        },
      ]),
    ),
  );
  // Reads the names in the order of the rendered tree, so the comparison also checks the order of
  // the rows.
  const names = () => screen.getAllByText(/^(Lead \d|Bonus)$/).map(({ props }) => String(props.children));
  expect(names()).toEqual(['Lead 1', 'Bonus', 'Lead 7', 'Lead 9']);
  // Those who look for a sale don’t want it.
  await act(() => send(updateLeadsRevampState({ sectorSelected: 'residential', serviceSelected: ['buy'] })));
  // The stubbed page is the same for any filter, so only the bonus lead, whose service is rent,
  // can drop out here.
  expect(names()).toEqual(['Lead 1', 'Lead 7', 'Lead 9']);
});

// Lead 2 shares person 10 with lead 1, and its date and notes have the wrong types. Pressing the
// second row must open lead 2 and not the other lead of that person, with a general title in place
// of the missing home.
test('somebody who asks twice is there twice, also where nobody knows any more which home it was', async () => {
  const again = { lead_demand_user_id: 10, property_config: null, follow_up_date: 'soon', notes: { a: 1 } };
  await open(({ url }) => (/seller\/leads\?/.test(url) ? pageOf([leadOf(1), leadOf(2, again)]) : undefined));
  await press('lead-item-container', 1);
  expect(screen.getAllByText('Lead 2')).toHaveLength(2);
  screen.getByText('Property Name');
});

test('no chip keeps the number of other leads', async () => {
  let hasFailed = false;
  const { send } = await open(({ url }) => {
    // The ampersand keeps per_page=10 from matching; only requests for a single lead, which serve
    // the numbers on the chips, are answered here.
    if (!url.includes('per_page=1&')) return undefined;
    return hasFailed ? { status: 500, body: {} } : { body: { data: { total_lead_count: 4 } } };
  });
  screen.getByText('Today (4)');
  hasFailed = true;
  await act(() => send(updateLeadsRevampState({ sectorSelected: 'residential', serviceSelected: ['buy'] })));
  await settle();
  // A string has to match the whole text, so this finds the chip only once "(4)" is gone.
  expect(screen.queryByText('Today')).not.toBeNull();
});

test('a row shows its new status at once, and the next call can be planned', async () => {
  const { sent } = await open((request) =>
    /leads\/status$|follow-up/.test(request.url) ? { body: { data: {} } } : undefined,
  );
  await press('lead-item-container');
  await press('changeStatus');
  fireEvent.press(screen.getByText('Interested'));
  await press('updateStatus');
  // 3 is the id of Interested in LEAD_STATUSES.
  expect(bodies(sent, 'leads/status')).toMatchObject([{ lead_demand_user_id: '10', status_id: 3 }]);
  expect(screen.getAllByText('Interested')).toHaveLength(2);
  await press('follow-up-details');
  // Takes whichever slot stands first, so that no date has to be written into the test.
  await press(screen.getAllByTestId(/^slot_/).map(({ props }) => String(props.testID))[0] ?? '');
  await press('saveFollowUp');
  screen.getByText(/^Next call: /);
});

// The request stays open until `answer` is called. Meanwhile the seller goes back and starts a
// note; the answer may then show its toast but must leave the field and its text alone.
test('a late answer to a status closes no note that is being written', async () => {
  let answer: (told: Answer) => void = () => {};
  await open(({ url }) =>
    url.endsWith('leads/status')
      ? new Promise<Answer>((resolve) => {
          answer = resolve;
        })
      : undefined,
  );
  await press('lead-item-container');
  await press('changeStatus');
  fireEvent.press(screen.getByText('Interested'));
  fireEvent.press(screen.getByTestId('updateStatus'));
  fireEvent.press(screen.getByTestId('backToLead'));
  fireEvent.press(screen.getByTestId('leadNotes'));
  fireEvent.changeText(screen.getByTestId('leadNote'), 'Has a dog');
  answer({ body: { data: 1 } });
  await settle();
  expect(toasts).toEqual(['Updated Successfully']);
  expect(screen.getByTestId('leadNote').props.value).toBe('Has a dog');
});

test('a note that isn’t saved stays in its field, and the seller hears of it', async () => {
  let status = 500;
  const { getState } = await open(({ url }) =>
    url.includes('leads/notes') ? { status, body: { data: {} } } : undefined,
  );
  await press('lead-item-container');
  await press('leadNotes');
  fireEvent.changeText(screen.getByTestId('leadNote'), 'Has a dog');
  await press('saveNote');
  expect(toasts).toHaveLength(1);
  expect(screen.getByTestId('leadNote').props.value).toBe('Has a dog');
  // The stub reads this variable at each request, so the second press on save succeeds.
  status = 200;
  await press('saveNote');
  screen.getByText('Has a dog');
  expect(LeadsSelector.getNotesData(getState())['10']).toEqual({ notes: 'Has a dog', isNotesApplied: true });
});

// The text is kept as a draft in the store under the person's id, not just in the field, and
// saving removes it.
test('a note outlives the way back to the lead', async () => {
  const { getState } = await open(({ url }) =>
    url.includes('leads/notes') ? { body: { data: {} } } : undefined,
  );
  await press('lead-item-container');
  await press('leadNotes');
  fireEvent.changeText(screen.getByTestId('leadNote'), 'Has a dog');
  await press('backToLead');
  await press('leadNotes');
  expect(screen.getByTestId('leadNote').props.value).toBe('Has a dog');
  await press('saveNote');
  expect(getState().leads.noteDrafts['10']).toBeUndefined();
});

test('a follow-up that is taken back goes out as null', async () => {
  const { send, sent, getState } = await start(({ url }) =>
    url.includes('follow-up') ? { body: { data: {} } } : undefined,
  );
  await send(submitFollowUpDate({ leadId: '10', date: 1_900_000_000 }));
  await send(submitFollowUpDate({ leadId: '10', date: null }));
  expect(bodies(sent, 'follow-up')).toMatchObject([
    { follow_up_date: 1_900_000_000 },
    { follow_up_date: null },
  ]);
  // The entry for the person may remain, but it no longer counts as a planned call.
  expect(LeadsSelector.getFollowUpDates(getState())['10']?.isFollowUpApplied).toBe(false);
});

// Each row gives the answer, the toasts expected and how often the callback runs. For 401 the text
// comes from `error` although `errors` is there too; for 400 it comes from `errors`. An empty body
// brings neither a toast nor a callback.
test.each<[string, Answer, string[], number]>([
  ['a refused login', { status: 401, body: { error: 'Log in', errors: ['No'] } }, ['Log in'], 0],
  ['a refusal', { status: 400, body: { errors: ['Not yours'] } }, ['Not yours'], 0],
  ['a failure', { status: 500, body: {} }, [expect.stringContaining('support') as unknown as string], 0],
  ['an empty answer', { body: {} }, [], 0],
  ['an answer', { body: { data: 1 } }, ['Updated Successfully'], 1],
])('%s to a new status', async (_what, answer, told, calls) => {
  const { send } = await start(({ url }) => (url.endsWith('leads/status') ? answer : undefined));
  const callback = jest.fn();
  const body = { lead_demand_user_id: '10', seller_profile_uuid: 's', status_id: 3 };
  await send(updateLeadStatus({ body, callback }));
  expect([toasts, callback.mock.calls.length]).toEqual([told, calls]);
});

test('a table of statuses that brings nothing has failed', async () => {
  const { send, getState } = await start(({ url }) =>
    url.includes('status/file') ? { body: null } : undefined,
  );
  const onUploadSuccess = jest.fn();
  const file = { name: 'a.csv', type: 'text/csv', size: 1, content: new Blob(['a']) };
  await send(uploadCsvLeadDisposition({ file, onUploadSuccess }));
  // The callback has to hear of the failure exactly once, and the loader must not stay up.
  expect(onUploadSuccess.mock.calls).toEqual([[false]]);
  expect(getState().common.loader.showing).toBe(false);
});

// After the reset the native function calls nothing back, which stands for a silent host. Two taps
// and three seconds later there must be one opening only, with 91 before the ten digits and no
// text.
test('a contact begins without its link when the host keeps silent', async () => {
  const { shareShortenedUrl } = NativeModules.NewBridgeModule as { shareShortenedUrl: jest.Mock };
  shareShortenedUrl.mockReset();
  await open();
  await press('whatsapp-cta');
  await press('whatsapp-cta');
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await settle();
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual([['whatsapp://send?phone=919876543210']]);
  // The fifth argument is the callback that receives the short link; it is called at once here, so
  // the second lead's message carries the link, URL-encoded.
  shareShortenedUrl.mockImplementation((...args: unknown[]) =>
    (args[4] as (url: string) => void)('https://s/1'),
  );
  await press('whatsapp-cta', 1);
  expect(Linking.openURL).toHaveBeenLastCalledWith(expect.stringContaining('https%3A%2F%2Fs%2F1'));
});

test('whoever goes on before the link has come is led to no other app', async () => {
  (NativeModules.NewBridgeModule as { shareShortenedUrl: jest.Mock }).shareShortenedUrl.mockReset();
  const { unmount } = await open();
  await press('whatsapp-cta');
  // Leaving the screen during the wait has to cancel the opening, even after the three seconds
  // have run out.
  unmount();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(Linking.openURL).not.toHaveBeenCalled();
});

// The row is still there to press, but it leads to the sales contact instead of the lead's card.
test('a blocked lead is neither called nor opened: the seller reads whom to ask', async () => {
  await open(({ url }) =>
    /seller\/leads\?/.test(url)
      ? pageOf([leadOf(1, { is_blocked: true, phone_number: '98XXX' })])
      : undefined,
  );
  expect(screen.queryByTestId('call-cta')).toBeNull();
  await press('lead-item-container');
  screen.getByTestId('contactSales');
  expect(screen.queryByTestId('leadCard')).toBeNull();
});
