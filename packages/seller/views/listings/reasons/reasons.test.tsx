/*
 * Runs the reasons screen and the owner's picker against a store with the real listing epics, and
 * judges them by the requests sent and the routes opened. `start` prepares a deletion of an active
 * listing, `open` renders the screen for it, and `press` and `confirm` act as the seller. Timers
 * are faked, so `confirm` has to move the clock itself before results can be read.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import { fetchSellerListings, singleListingFlatStatusUpdateSuccess } from '../listingActions';
import { listingKey } from '../listingKeys';
import { listingsEpics } from '../listingsEpics';
import { getListingList } from '../lists/listingLists';
import { ListingReasonsPicker } from './ListingReasonsPicker';
import type { StatusChange } from './StatusChange';
import { StatusChangeReasonsScreen } from './StatusChangeReasonsScreen';

const { SERVICE_BUY } = SELLER_CONSTANTS;
const WRITE = '/status/bulk';

/**
 * `instead` may answer a request in place of the usual answers; where it returns undefined the
 * usual answer stands.
 */
const start = async (person: string, instead?: (request: SentRequest) => Answer | undefined) => {
  const store = await startStore({ slices: sellerSlices, epics: listingsEpics, person, instead });
  await store.send(fetchSellerListings(1, SERVICE_BUY, defaultListingsFilterOf(SERVICE_BUY)));
  // Without an active listing the change falls back to id 0, so that `item` is never undefined.
  const [item = { id: 0 }] = getListingList(store.getState(), listingKey(SERVICE_BUY)).items.filter(
    ({ status }) => status === 'ACTIVE',
  );
  const change: StatusChange = {
    id: item.id,
    item,
    title: 'Delete',
    currentStatus: 'ACTIVE',
    statusToChange: 'DELETED',
    service: SERVICE_BUY,
    isCommercial: false,
    isCalledFromDetailPage: false,
    gaEventData: { action: '' },
    isDeleteListingWarningVisible: false,
    resolveReports: false,
  };
  return { ...store, change };
};

const open = async (instead?: (request: SentRequest) => Answer | undefined) => {
  const { change, ...store } = await start('farah-siddiqui', instead);
  const page = renderWith(store, StatusChangeReasonsScreen, change);
  await settle();
  return { ...store, ...page, id: change.id };
};

/**
 * Settling after the press lets the work it started finish before the test looks at the screen.
 */
const press = async (testID: string) => {
  fireEvent.press(screen.getByTestId(testID));
  await settle();
};

/** The searches know of a change a moment after it was made. */
const confirm = async () => {
  await press('confirmStatusChange');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await settle();
};

/**
 * Gives the first buy entry of each bulk write, which is enough because the screen puts just one
 * there.
 */
const reasonsSent = (sent: readonly SentRequest[]) =>
  sent
    .filter(({ url }) => url.includes(WRITE))
    .map(({ body }) => (JSON.parse(String(body)) as { user_flats: { buy: object[] } }).user_flats.buy[0]);

test('one’s own words go with the reason that asks for them alone', async () => {
  const { sent, opened, navigation, id } = await open();
  // 94 is `REASON_IDS.HIDDEN`, which the hook filters out of the list.
  expect(screen.queryByTestId('reason-94')).toBeNull();
  await press('reason-31');
  await confirm();
  // Reason 31 asks for words and none are typed yet, so confirming sends nothing.
  expect(reasonsSent(sent)).toEqual([]);
  fireEvent.changeText(screen.getByTestId('reasonText'), 'Moved');
  await press('reason-128');
  await confirm();
  // Choosing 128 cleared "Moved", hence the empty text in the entry.
  expect(reasonsSent(sent)).toEqual([{ flat_id: id, status: 'DELETED', reason: '', reason_id: 128 }]);
  expect(navigation.getCurrentRoute()?.name).toBe('before');
  expect(opened).toEqual([
    { name: 'LISTING_STATUS_CHANGED', params: { service: SERVICE_BUY, confirmationDialogStatus: 'deleted' } },
  ]);
});

test.each<[string, Answer]>([
  ['refused', { status: 200, text: '{"successfully_updated_flats":{"buy":[],"rent":[]}}' }],
  ['lost on its way', { status: 0, text: '' }],
])('a deletion that is %s after another went through keeps the reasons', async (_what, answer) => {
  // While this is true, writes get the bad answer. Turning it off later lets the same screen try
  // again.
  let isOff = true;
  const { sent, opened, send } = await open(({ url }) => (isOff && url.includes(WRITE) ? answer : undefined));
  // Puts a success in the store before the screen's own attempt, which must not take it for its
  // own outcome.
  await send(singleListingFlatStatusUpdateSuccess());
  await press('reason-127');
  await confirm();
  expect(reasonsSent(sent)).toHaveLength(1);
  expect(opened).toEqual([]);
  isOff = false;
  await confirm();
  // The second confirm needs no new choice, because the failed one left the reason in place.
  expect(reasonsSent(sent)).toHaveLength(2);
  expect(opened).toHaveLength(1);
});

test('reasons that didn’t come are asked for again', async () => {
  let isOff = true;
  await open(({ url }) =>
    isOff && url.includes('status-reasons') ? { status: 500, text: '{}' } : undefined,
  );
  expect(screen.queryAllByRole('radio')).toEqual([]);
  isOff = false;
  // The button calls the hook's `load`, the same request that was made when the screen opened.
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.queryAllByRole('radio')).toHaveLength(4);
});

test('an owner’s picker writes the one listing, with its reason', async () => {
  const { change, sent, ...store } = await start('arjun-mehta');
  renderWith({ ...store }, <ListingReasonsPicker change={change} />);
  await settle();
  await press('reason-128');
  await confirm();
  // The picker's write goes to `/status?` and not to `/status/bulk`, so the pattern finds just the
  // single write.
  const [write] = sent.filter(({ url }) => /\/status\?/.test(url));
  expect(JSON.parse(String(write?.body))).toMatchObject({
    flat_id: change.id,
    service: SERVICE_BUY,
    reason_id: 128,
    user_flat_status: 'DELETED',
  });
});
