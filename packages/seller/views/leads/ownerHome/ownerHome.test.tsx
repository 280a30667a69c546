/*
 * Checks the card's texts and the next step as plain functions first, then the rendered card with
 * a store, the leads epics and a modal box. For the latter, open builds the page and brings in the
 * listings, while each test answers the requests it cares about itself. Tests about late answers
 * hold one back with a promise and release it at a chosen moment. The pager needs a layout event
 * before it can be swiped.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import type { ListingToChoose } from '../../listings/chosen/ownerListingChoice';
import type { ListingRecord } from '../../listings/ListingRecord';
import { ownerListingsCame } from '../../shared/ownerListings';
import { registerModalBox, showModal } from '../../shared/modalBox';
import { sellerSlices } from '../../slices';
import { leadsEpics } from '../leadsEpics';
import { OwnerEnquiriesPage } from '../owner/OwnerEnquiriesPage';
import { setLanguagesData } from '../owner/ownerLeadActions';
import { addressLinesOf } from './ListingAddressCard';
import { ListingCoverImage } from './ListingCoverImage';
import { listingNextStep } from './listingNextStep';
import { areaLineOf, expiryLineOf, ownerCardFacts } from './ownerCardFacts';
import { OwnerListingCard } from './OwnerListingCard';

const DAY = 86_400_000;
/**
 * Counted from now, so that “in 3 Days” holds on whatever day the tests run.
 */
const inDays = (days: number): string => new Date(Date.now() + days * DAY).toISOString();

/**
 * An active home for rent that ends in three days. The fields in more replace whole values: a case
 * that passes user_flats without expiry_date thereby loses the end.
 */
const flat = (id: number, more: Partial<ListingRecord> = {}): ListingToChoose => ({
  id,
  serviceKey: 'rent',
  status: 'ACTIVE',
  property_category_id: 1,
  apartment_type: '2 BHK',
  property_type_id: 1,
  locality_name: 'Baner',
  city_name: 'Pune',
  user_flats: [{ is_rent: true, expiry_date: inDays(3) }],
  ...more,
});
/**
 * The date is fixed, so the cases below can spell out “9 Mar 2027”.
 */
const slot = {
  slot_id: 5,
  status: 'ACTIVE',
  extra_info: { subscription_type: 'premium', expiry_date: '2027-03-09' },
};
const paid = { flat_slot_details: [slot] };

// The second case pins the order in expiryLineOf, as the package wins over INACTIVE. The listing
// with PENDING still has its end in three days and yet gets no line.
test.each<[string, Partial<ListingRecord>, string | undefined]>([
  ['runs on a package', paid, ' Package ends on 9 Mar 2027'],
  ['has expired, but its package hasn’t', { ...paid, status: 'INACTIVE' }, ' Package ends on 9 Mar 2027'],
  ['expires soon', { expiring_soon: true }, ' Expiring in 3 Days'],
  ['isn’t live yet', { status: 'PENDING' }, undefined],
  ['has no end that anybody knows', { user_flats: [{ is_rent: true }] }, undefined],
])('the end of a listing that %s', (_kind, more, text) => {
  expect(expiryLineOf(ownerCardFacts(flat(1, more)))?.text).toBe(text);
});

test.each<[string, Partial<ListingRecord>, string]>([
  ['a home', { area: 950, area_unit: 'square_yard' }, '950 sq.yd. | ₹ 25,000'],
  ['one of unknown size', {}, '₹ 25,000'],
])('size and price of %s', (_kind, more, line) => {
  // Neither case passes user_flats, so the rent of 25,000 stays in both and only the area differs.
  const listing = flat(1, { user_flats: [{ user_flat_details: { rent: 25_000 } }], ...more });
  expect(areaLineOf(ownerCardFacts(listing), listing)).toBe(line);
});

test.each<[string, Partial<ListingRecord>, readonly string[]]>([
  ['a home', {}, ['2 BHK Apartment', 'Baner, Pune']],
  ['an office', { is_commercial: true, title: 'Office', address: ['Lane 4'] }, ['Office in', 'Lane 4, Pune']],
  ['an office without a title', { is_commercial: true }, ['', 'Baner, Pune']],
])('the tab of %s', (_kind, more, lines) => {
  expect(addressLinesOf(flat(1, more))).toEqual(lines);
});

// With ispkgRequired the name is gone for both kinds of plan. The last case shows that a review
// takes the place of the free plan's name.
test.each([
  [{ packageName: 'Premium' }, 'Premium'],
  [{ packageName: 'Premium', ispkgRequired: true }, undefined],
  [{ packageName: 'Free', isFreePlan: true }, 'Free'],
  [{ packageName: 'Free', isFreePlan: true, ispkgRequired: true }, undefined],
  [{ packageName: 'Free', isFreePlan: true, listing: { status: 'PENDING' } }, 'Under review'],
])('a cover with %j says %s', (props, text) => {
  render(<ListingCoverImage {...props} />);
  // The pattern matches any text that isn't empty, so a second label that shouldn't be there would
  // fail the test too.
  expect(screen.queryAllByText(/./).map((shown) => shown.props.children as string)).toEqual(
    text ? [text] : [],
  );
});

/**
 * Nothing applies and nobody has asked, which by itself leads to “upgrade”. Each case changes only
 * what it is about.
 */
const NEEDS = {
  isLoading: false,
  needsPackage: false,
  myLeadsCount: 0,
  showLeadsSummary: false,
  preferUpgrade: false,
  offerAddDetails: false,
};
// Cases with two entries fix which one goes first: needsPackage beats 7 enquiries, and 7 enquiries
// beat preferUpgrade.
test.each([
  ['assignPackage', { needsPackage: true, myLeadsCount: 7 }],
  ['leads', { myLeadsCount: 7, preferUpgrade: true }],
  ['leads', { showLeadsSummary: true }],
  ['preferUpgrade', { preferUpgrade: true, offerAddDetails: true }],
  ['addDetails', { offerAddDetails: true }],
  ['upgrade', {}],
  ['upgradeNow', { myLeadsCount: undefined, offerAddDetails: true }],
])('%s follows on %j', (step, needs) => {
  // An undefined count overwrites the 0 from NEEDS, so the function falls back on NaN. That is
  // neither above 0 nor equal to it, hence “upgradeNow”.
  expect(listingNextStep({ ...NEEDS, ...needs })).toBe(step);
});

/** Some answers may be kept back. */
const pause = () => act(() => jest.advanceTimersByTimeAsync(400));

/**
 * Undefined means that the test has no answer of its own for this request.
 */
type Instead = (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;

const open = async (listings: readonly ListingRecord[], instead: Instead) => {
  const store = await startStore({ slices: sellerSlices, epics: leadsEpics, person: 'arjun-mehta', instead });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  const page = renderWith(
    store,
    <>
      <OwnerListingCard />
      <ModalBox ref={registerModalBox} />
    </>,
  );
  // The navigation exists only once the page is rendered, so it can't be registered earlier.
  setNavigationRef('SELLER', { current: page.navigation } as never);
  // The listings come after the first render, so the card starts out with OwnerListingsState and
  // then changes over.
  act(() => void store.dispatch(ownerListingsCame(listings)));
  await pause();
  return store;
};
// The reference outlives a test, so it is emptied before the next one.
afterEach(() => setNavigationRef('SELLER', { current: null }));

const WIDTH = 300;
const swipeTo = async (page: number): Promise<void> => {
  // Finds the carousel by the list inside it, and throws unless there is exactly one.
  const list = screen.UNSAFE_getByType(FlatList);
  // Page 1 lies at an offset of 300, which works only if the layout event has given the same
  // width.
  fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: WIDTH * page, y: 0 } } });
  // Its 400 ms outlast the 200 for which a swipe has to rest.
  await pause();
};

test('a swipe brings the next listing to the front, and what comes late for the last one stays with it', async () => {
  let release = (): void => undefined;
  const isLate = new Promise<void>((resolve) => (release = resolve));
  const store = await open([flat(41), flat(42)], async ({ url }) => {
    const id = /service_object_id=(\d+)/.exec(url)?.[1];
    if (!id) return undefined;
    // The count for 41 waits until release is called, while 42 is answered at once with 3.
    if (id === '41') await isLate;
    return { status: 200, body: { data: { [id]: { total: id === '41' ? 9 : 3 } } } };
  });
  fireEvent(screen.getByTestId('listingPager'), 'layout', { nativeEvent: { layout: { width: WIDTH } } });
  await swipeTo(1);
  expect(store.getState().chosenListing.chosen?.selectedListingId).toBe(42);
  // getByLabelText throws if it finds nothing, so the call is a check in itself.
  screen.getByLabelText('3 enquiries');
  release();
  await pause();
  // The 9 for listing 41 has arrived by now, but 42 is in front and has to keep its 3.
  screen.getByLabelText('3 enquiries');
  await swipeTo(0);
  // The late answer wasn't lost either: it shows once its own listing is back.
  screen.getByLabelText('9 enquiries');
});

test('a count that can’t be had is no zero', async () => {
  await open([flat(41)], ({ url }) => {
    // Only the count of enquiries fails. The matching ones are answered below with 5.
    if (url.includes('service_object_id=')) return { status: 500 };
    const leads = [{ id: 1, lead_demand_user_id: 1 }];
    return url.includes('matching_buyers') ? { body: { data: { leads, count: 5 } } } : undefined;
  });
  fireEvent(screen.getByTestId('listingPager'), 'layout', { nativeEvent: { layout: { width: WIDTH } } });
  const counts = ['listingMatching', 'listingEnquiries'].map((id) => screen.getByTestId(id));
  // A failed count leaves the words alone. Had it been taken for zero, the label would start with
  // a 0.
  expect(counts.map(({ props }) => props.accessibilityLabel as string)).toEqual([
    '5 matching tenants',
    'enquiries',
  ]);
});

test('an owner chooses the language for calls', async () => {
  const store = await open([flat(41)], ({ url, method }) =>
    url.includes('languages') && method === 'POST' ? { status: 200, body: { status: 'ok' } } : undefined,
  );
  const languages = [
    { id: 1, name: 'English' },
    { id: 2, name: 'Marathi' },
  ];
  // An empty language means that none is chosen, so the row opens with “Select ”.
  act(() => void store.dispatch(setLanguagesData({ preferred_language: '', languages })));
  screen.getByText('Select ');
  fireEvent.press(screen.getByTestId('chooseLanguage'));
  await settle();
  fireEvent.press(screen.getByText('Marathi'));
  await settle();
  // Once the choice is kept, the picker is gone and the row names the language instead of asking
  // for one.
  expect(screen.queryByTestId('languagePicker')).toBeNull();
  expect(screen.queryByText('Select ')).toBeNull();
  screen.getByText('Marathi');
});

test('a language that is kept late closes nothing else', async () => {
  let release = (): void => undefined;
  const isLate = new Promise<void>((resolve) => (release = resolve));
  const store = await open([flat(41)], async ({ url, method }) => {
    if (!url.includes('languages') || method !== 'POST') return undefined;
    // Keeps the request open, so that another modal can take the picker's place in the meantime.
    await isLate;
    return { status: 200, body: { status: 'ok' } };
  });
  const languages = [{ id: 1, name: 'English' }];
  act(() => void store.dispatch(setLanguagesData({ preferred_language: '', languages })));
  fireEvent.press(screen.getByTestId('chooseLanguage'));
  await pause();
  fireEvent.press(screen.getByText('English'));
  await pause();
  // Opens while the answer is still on its way. When that comes, the language has to be kept
  // without closing this one.
  act(() => showModal({ renderedComponent: () => <Text>Something else</Text> }));
  release();
  await settle();
  expect(store.getState().ownerListingLeads.languageData.preferred_language).toBe('English');
  screen.getByText('Something else');
});

test.each([
  ['a home', 1, ['Matching']],
  // Nobody looks for its buyers: all who have asked are there at once.
  ['a PG', 3, []],
])('the way to those whom %s would suit', async (_kind, category, chosen) => {
  const store = await startStore({ slices: sellerSlices, epics: leadsEpics, person: 'arjun-mehta' });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  renderWith(store, OwnerEnquiriesPage, { filter: 'matching_buyers' });
  // The category decides between the two cases: 1 is a home and 3 a PG.
  act(() => void store.dispatch(ownerListingsCame([flat(41, { property_category_id: category })])));
  await settle();
  // The page is opened with the filter for matching buyers both times. The home has that pill
  // selected, while the PG has no selected tab at all.
  expect(screen.queryAllByRole('tab', { selected: true }).map((tab) => tab.props.testID as string)).toEqual(
    chosen.map((title) => `pill-${title}`),
  );
  // The list of enquiries is the other side of this: absent for the home, present for the PG.
  expect(screen.queryByTestId('ownerEnquiries') === null).toBe(chosen.length > 0);
});
