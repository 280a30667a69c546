/*
 * Runs the owner's enquiries page on a store with the leads epics, and checks what it shows, what
 * it sends and which links or screens it opens. The page tests start a store with `start`, give
 * their own answers through `instead` and render with `open`; `openWith` does all of this and then
 * lets the listings come. Small builders make the records and answers, and `asks` tells requests
 * apart by path and query. Steps end in `settle`, so that pending answers land before anything is
 * checked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import { listingsEpics } from '../../listings/listingsEpics';
import type { ListingRecord } from '../../listings/ListingRecord';
import { ownerListingsCame } from '../../shared/ownerListings';
import { registerModalBox, showModal } from '../../shared/modalBox';
import { sellerSlices } from '../../slices';
import { fetchSelectListingData } from '../leadActions';
import { leadsEpics } from '../leadsEpics';
import { getMatchingBuyerCredits } from './matchingBuyerUtils';
import { OwnerEnquiriesPage } from './OwnerEnquiriesPage';
import { OwnerLeadSelectors } from './ownerListingLeads';

/**
 * Answers a request in place of the test kit. Undefined leaves it to the kit's own answer, and a
 * promise holds the answer back until the test releases it.
 */
type Instead = (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;

const start = async (instead?: Instead, epics = leadsEpics) => {
  const store = await startStore({ slices: sellerSlices, epics, person: 'arjun-mehta', instead });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  return store;
};
type Store = Awaited<ReturnType<typeof start>>;

const open = async (store: Store) => {
  const page = renderWith(
    store,
    <>
      <OwnerEnquiriesPage />
      <ModalBox ref={registerModalBox} />
    </>,
  );
  // The page's navigation exists only after rendering, so the ref can't be filled sooner. Screens
  // opened from outside the components are reached through it.
  setNavigationRef('SELLER', { current: page.navigation } as never);
  await settle();
  return page;
};

/** An owner who offers just these. */
const openWith = async (listings: readonly ListingRecord[], instead: Instead) => {
  const store = await start(instead);
  const page = await open(store);
  // The listings come after the page is up, so these tests also cover a page that was first drawn
  // without them.
  act(() => void store.dispatch(ownerListingsCame(listings)));
  await settle();
  return { ...store, ...page };
};

const press = async (id: string): Promise<void> => {
  // Several cards can carry the same test id, so the first one is pressed. With none on the page
  // this throws.
  fireEvent.press(screen.getAllByTestId(id)[0] as never);
  await settle();
};

/**
 * Its `slot_id` of 5 is what `credits(5, …)` has to name for a count to belong to this slot.
 */
const slot = { slot_id: 5, status: 'ACTIVE', extra_info: { subscription_type: 'premium' } };
/**
 * The cast lets a test pass the id as a string, as one does with '42'. Fields in `more` replace
 * the defaults whole, so giving `user_flats` can turn the rented home into one for sale.
 */
const flat = (id: number | string, more: Partial<ListingRecord> = {}): ListingRecord => ({
  id: id as number,
  status: 'ACTIVE',
  property_category_id: 1,
  user_flats: [{ is_rent: true }],
  ...more,
});
const json = (body: object, status = 200): Answer => ({ status, body });
const lead = (id: number, more: object = {}) => ({ id, lead_id: id, name: `Lead ${id}`, ...more });
const leads = (...found: readonly object[]): Answer =>
  json({ data: { leads: found, count: found.length, hasNextPage: false } });
/**
 * The count hangs under the profile's uuid and then under the slot, so callers pass on the uuid
 * that the request itself asked with.
 */
const credits = (slotId: number, count: number, uuid = ''): Answer =>
  json({
    data: {
      [uuid]: {
        slots_details: [
          {
            slot_id: slotId,
            product_wise_info: [
              { promotion_type: 'TAVRENO_CREDITS', product_details: { credit_count: count } },
            ],
          },
        ],
      },
    },
  });
/**
 * Splits a url into what the tests branch on: `/v1/leads/contact?id=42` gives the path
 * `leads/contact` and the id '42'. Query values are strings, so ids are compared as strings or
 * converted.
 */
const asks = ({ url }: SentRequest) => ({
  ...(Object.fromEntries(new URLSearchParams(url.split('?')[1])) as { id?: string; filter?: string }),
  profileUuid: new URLSearchParams(url.split('?')[1]).get('profileUuid') ?? '',
  path: url.replace(/^.*\/v\d\/|\?.*$/g, ''),
});

beforeEach(() => {
  // The spies outlive a single test, so earlier calls are cleared; otherwise a link opened by one
  // test would count in the next.
  jest.spyOn(Linking, 'canOpenURL').mockClear().mockResolvedValue(true);
  jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);
});
afterEach(() => setNavigationRef('SELLER', { current: null }));

test('a card that was pressed before anything has come leads to its own listing', async () => {
  const store = await start(undefined, [...listingsEpics, ...leadsEpics]);
  await store.send(fetchSelectListingData());
  // This first store only serves to learn which listings the kit answers with. The last is taken,
  // as the first might be chosen without any press.
  const last = OwnerLeadSelectors.getListingsToChoose(store.getState()).at(-1);
  const fresh = await start(undefined, [...listingsEpics, ...leadsEpics]);
  // The id goes in as a string, before the fresh store has a listing to match it with, yet the
  // listing's own id must come out.
  fresh.dispatch(fetchSelectListingData({ listingId: String(last?.id) }));
  await open(fresh);
  expect(OwnerLeadSelectors.getSelectListing(fresh.getState()).selectedListingId).toBe(last?.id);
});

test('what comes late for one listing isn’t shown under another', async () => {
  let release = (): void => undefined;
  const isLate = new Promise<void>((resolve) => (release = resolve));
  let isFirst = true;
  const store = await start(async (request) => {
    const { path, id, filter, profileUuid } = asks(request);
    if (path === 'promotional-details') {
      // Only the first credits request is held, and it will answer 9 for slot 5. Later ones answer
      // 3 for slot 6 at once.
      const held = isFirst;
      isFirst = false;
      if (held) await isLate;
      return held ? credits(5, 9, profileUuid) : credits(6, 3, profileUuid);
    }
    if (path !== 'leads') return undefined;
    if (id === '42') await isLate;
    return leads(...(filter === 'all' ? [lead(Number(id))] : []));
  });
  store.dispatch(fetchSelectListingData());
  store.dispatch(
    ownerListingsCame([
      flat(42, { flat_slot_details: [slot] }),
      flat(43, { flat_slot_details: [{ ...slot, slot_id: 6 }] }),
    ]),
  );
  store.dispatch(fetchSelectListingData({ listingId: 43 }));
  // Gives the answers for 43 time to land while those for 42 are held, so that releasing them
  // makes the outdated answers the last to come.
  await act(() => jest.advanceTimersByTimeAsync(100));
  release();
  await open(store);
  screen.getByText('Lead 43');
  expect(screen.queryByText('Lead 42')).toBeNull();
  await press('pill-Matching');
  screen.getByLabelText('3 credits left');
});

test('a page that opens again shows who has asked meanwhile', async () => {
  let count = 1;
  const { unmount, ...store } = await openWith([flat(42)], (request) =>
    asks(request).path === 'leads'
      ? leads(...Array.from({ length: count }, (_, index) => lead(index + 1)))
      : undefined,
  );
  // The page is gone before the second person asks, so `Lead 2` can only come from a request made
  // on opening again.
  unmount();
  count = 2;
  await open(store as unknown as Store);
  expect(screen.getByText('Lead 2')).toBeTruthy();
});

test('a flat’s number alone doesn’t turn from its rent to its sale', async () => {
  const { dispatch, getState } = await openWith(
    [flat(42, { user_flats: [{ is_rent: false }] }), flat(42)],
    () => leads(),
  );
  // The sale stands first among the two listings numbered 42. The first round chooses the rent by
  // type; the second names only the number and must stay with the rent instead of taking the first
  // match.
  for (const type of ['rent', undefined]) {
    act(() => void dispatch(fetchSelectListingData({ listingId: 42, type })));
    expect(OwnerLeadSelectors.getSelectListing(getState()).selectedListingType).toBe('rent');
  }
});

test('a number costs one credit, also when its answer was lost or the button was pressed twice', async () => {
  let isLost = true;
  // Plays the server's ledger of bought leads. Buying lead 7 again adds nothing to the set, so the
  // credits stay at 1 - 1 = 0.
  const bought = new Set<number>();
  const { sent } = await openWith([flat('42', { flat_slot_details: [slot] })], (request) => {
    const { path, filter, profileUuid } = asks(request);
    if (path === 'promotional-details') return credits(5, 1 - bought.size, profileUuid);
    if (path === 'leads')
      return leads(...(filter === 'matching_buyers' ? [lead(7, { viewed: false }), lead(8)] : []));
    if (path !== 'leads/contact') return undefined;
    bought.add(JSON.parse(request.body ?? '').lead_id as number);
    // The purchase is already booked here, so the credit is spent while the app gets no answer.
    if (isLost) return { status: 0 };
    return json({ credit_count: 1 - bought.size, lead_details: { phone: '9876543210' } });
  });
  await press('pill-Matching');
  const button = screen.getAllByTestId('buyContact')[0] as never;
  // Both presses come before the first request can end, and only one request may go out.
  fireEvent.press(button);
  fireEvent.press(button);
  await settle();
  expect(sent.filter((request) => asks(request).path === 'leads/contact')).toHaveLength(1);
  isLost = false;
  // Pressing again after the lost answer sends a second request for the same lead, which brings
  // the number without a second charge.
  await press('buyContact');
  screen.getByText('9876543210');
  screen.getByTestId('matchingOffer');
  expect(bought.size).toBe(1);
});

test('a number whose answer was lost stands among the bought ones once its credit is missing', async () => {
  const listings = [flat(42, { flat_slot_details: [slot] })];
  let isBought = false;
  const { dispatch } = await openWith(listings, (request) => {
    const { path, filter, profileUuid } = asks(request);
    if (path === 'promotional-details') return credits(5, isBought ? 0 : 1, profileUuid);
    if (path === 'leads/contact') {
      isBought = true;
      return { status: 0 };
    }
    if (path !== 'leads') return undefined;
    if (filter === 'viewed')
      return leads(...(isBought ? [lead(7, { viewed: true, phone: '9876543210' })] : []));
    return leads(...(filter === 'matching_buyers' ? [lead(7, { viewed: isBought })] : []));
  });
  await press('pill-Matching');
  await press('buyContact');
  expect(screen.queryByTestId('leadCall')).toBeNull();
  // The same listings come again and nothing is pressed in between, so the number has to turn up
  // through the credits, now 0, and the viewed list.
  act(() => void dispatch(ownerListingsCame(listings)));
  await settle();
  screen.getByTestId('leadCall');
});

test('who is blocked is called, or written to, as soon as they are unblocked', async () => {
  await openWith([flat(42)], (request) => {
    const { path, filter } = asks(request);
    // The ampersand must arrive inside the message; unescaped, it would cut the `text` parameter
    // short after "Bed".
    const place = { locality_name: 'Bed & Brick' };
    if (path === 'leads/viewed') return json({ data: { phone: '9876543210' } });
    return path === 'leads'
      ? leads(
          ...(filter === 'all'
            ? [lead(7, { is_blocked: true, phone_number: '98XXXXXXXX', polygon_uuid: place })]
            : []),
        )
      : undefined;
  });
  await press('leadWhatsApp');
  const [[link = ''] = []] = jest.mocked(Linking.openURL).mock.calls;
  const message = new URLSearchParams(link.split('?')[1]);
  expect([message.get('phone'), message.get('text')]).toEqual([
    '919876543210',
    expect.stringMatching(/Bed & Brick .*\?$/),
  ]);
  expect(screen.queryByLabelText('Blocked')).toBeNull();
  await press('leadCall');
  expect(Linking.openURL).toHaveBeenLastCalledWith('tel:+919876543210');
});

test.each<[string, Partial<ListingRecord>, string]>([
  ['a home', {}, 'LEAD_BLOCKER_SCREEN'],
  ['a shop', { is_commercial: true, property_category_id: 2 }, 'OWNER_PACKAGE_INFO'],
])('who can’t unblock any more leads of %s is led to the packages', async (_what, facts, page) => {
  const { opened } = await openWith([flat(42, facts)], (request) => {
    const { path, filter } = asks(request);
    if (path === 'leads/viewed')
      return json(
        { apiErrors: { displayPhrase: 'LEAD_CAP_REACHED', details: 'You have unblocked 2 leads' } },
        400,
      );
    return path === 'leads'
      ? leads(...(filter === 'all' ? [lead(7, { is_blocked: true, phone_number: '98XXXXXXXX' })] : []))
      : undefined;
  });
  // An unrelated modal is open when the cap is reached, and it must be gone before the owner is
  // led on.
  act(() => showModal({ renderedComponent: () => <Text>Something else</Text> }));
  await settle();
  await press('leadWhatsApp');
  expect(screen.queryByText('Something else')).toBeNull();
  // For a shop the cap modal comes first, with the server's own words, and the packages open from
  // its button. A home has already reached its screen.
  if (facts.is_commercial) {
    screen.getByText('You have unblocked 2 leads');
    await press('leadCapUpgrade');
  }
  expect(opened.at(-1)).toMatchObject({ name: page, params: { service: 'rent' } });
  expect(Linking.openURL).not.toHaveBeenCalled();
  screen.getByLabelText('Blocked');
});

test('more people are looked for once, and then an owner waits', async () => {
  const products = [
    { product_name: 'MATCHING_LEADS_ON_DEMAND', product_details: { credits: 2, initial_credits: 2 } },
  ];
  const paid = { ...slot, extra_info: { ...slot.extra_info, products } };
  await openWith([flat(42, { flat_slot_details: [paid] })], (request) => {
    const { path } = asks(request);
    // No time is named in this answer, so the wait falls back to 24 hours, the 86,400,000 ms that
    // pass below.
    if (path === 'matching-buyers/more') return json({ data: {} });
    return path === 'leads' ? leads() : undefined;
  });
  await press('pill-Matching');
  await press('askForBuyers');
  expect(screen.queryByTestId('askForBuyers')).toBeNull();
  act(() => jest.advanceTimersByTime(86_400_000));
  await settle();
  screen.getByTestId('askForBuyers');
});

// A count above zero is taken as it is, though 10 - 1 would give 9. Zero, a negative or a missing
// count falls back to initial minus consumed, 10 - 4 = 6, and 3 - 5 is raised to 0.
test.each([
  [{ credits: 3, initial_credits: 10, credits_consumed: 1 }, 3],
  [{ credits: -1, initial_credits: 10, credits_consumed: 4 }, 6],
  [{ credits: 0, initial_credits: 10, credits_consumed: 4 }, 6],
  [{ initial_credits: 3, credits_consumed: 5 }, 0],
])('%j lets an owner ask %d times', (details, times) => {
  const products = [{ product_name: 'MATCHING_LEADS_ON_DEMAND', product_details: details }];
  const listing = flat(42, { flat_slot_details: [{ status: 'ACTIVE', extra_info: { products } }] });
  expect(getMatchingBuyerCredits(listing)).toBe(times);
  expect(getMatchingBuyerCredits({ ...listing, status: 'INACTIVE' })).toBe(0);
});
