/*
 * Runs the leads sections of the home against a real store with the seller's slices and epics,
 * while the back end's answers can be replaced for each test. The usual order is to start a store,
 * choose a listing and let the listings come, then render a section by its name and press
 * something. Results are read from the screen, from the recorded navigation or from the state. The
 * tests cover which section shows, where presses lead, and what happens when answers fail or come
 * late.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import type { HomeSectionName } from '../../home/sectionOrder';
import type { ListingRecord } from '../../listings/ListingRecord';
import { ownerListingsCame } from '../../shared/ownerListings';
import { sellerSlices } from '../../slices';
import { fetchLeadStatsData } from '../all/export/emailLeadsActions';
import { fetchLeadCounts, fetchSelectListingData } from '../leadActions';
import { leadsEpics } from '../leadsEpics';
import { leadsTabEpics } from '../leadsTabEpics';
import { leadsHomeSections } from './leadsHomeSections';

/**
 * Answers a request in place of the usual reply. Undefined means that it has none of its own for
 * that request.
 */
type Instead = (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;

const start = (person: string, instead?: Instead) =>
  startStore({ slices: sellerSlices, epics: [...leadsEpics, ...leadsTabEpics], person, instead });
type Store = Awaited<ReturnType<typeof start>>;

const buyer = (id: number) => ({ id, lead_id: id, name: `Buyer ${id}` });
const json = (body: object): Answer => ({ status: 200, body });
/** So many would like each listing of an owner. */
const having =
  (count: number): Instead =>
  ({ url }) => {
    // Only the lists asked for with a filter are replaced. Of these, matching buyers get the
    // wanted number and any other filter gets an empty list.
    if (!url.includes('filter=')) return undefined;
    const leads = url.includes('matching_buyers')
      ? Array.from({ length: count }, (_, place) => buyer(place + 1))
      : [];
    return json({ data: { leads, count: leads.length, hasNextPage: false } });
  };

/**
 * An active home for rent, unless the facts say otherwise. They are spread last, so they win over
 * the defaults.
 */
const home = (facts: object = {}): ListingRecord => ({
  id: 42,
  status: 'ACTIVE',
  property_category_id: 1,
  user_flats: [{ is_rent: true }],
  ...facts,
});
/**
 * An active slot whose products include matching buyers, which makes the listing count as paid
 * for.
 */
const withMb = [
  {
    slot_id: 5,
    status: 'ACTIVE',
    extra_info: { subscription_type: 'premium', products: [{ product_name: 'MATCHING_BUYER' }] },
  },
];

/**
 * The choice carries no listing, so none is named before the listings come.
 */
const show = async (store: Store, listings: readonly ListingRecord[]): Promise<void> => {
  store.dispatch(fetchSelectListingData());
  await store.send(ownerListingsCame(listings));
};

/**
 * Takes the section's component from the same table that the home uses, so a wrong entry there
 * fails here too.
 */
const open = async (store: Store, name: HomeSectionName) => {
  const Card = leadsHomeSections[name]?.getComponent();
  const page = renderWith(store, () => Card && <Card />);
  // Buyers are opened from outside the components, through the seller's navigator. It has to point
  // at this page before anything is pressed, or the optional call would do nothing.
  setNavigationRef('SELLER', { current: page.navigation } as never);
  await settle();
  return page;
};
const press = async (id: string): Promise<void> => {
  // Several cards can carry one id, so the first is pressed. If there is none, the query throws.
  fireEvent.press(screen.getAllByTestId(id)[0] as never);
  await settle();
};

// The ref outlives a test, so the next one would otherwise navigate on a page that is gone.
afterEach(() => setNavigationRef('SELLER', { current: null }));

const POTENTIAL = 'POTENTIAL_BUYERS_SECTION';
const MATCHING = 'MATCHING_BUYERS_SECTION';
const OFFICE = { is_commercial: true, property_category_id: 2 };

// The border is 5: four buyers leave the samples, five make a row of their own. Paid or pending
// listings skip that row however many buyers there are.
test.each<[string, object, number, HomeSectionName | undefined]>([
  ['a live home that few want', {}, 4, MATCHING],
  ['a live home that many want', {}, 5, POTENTIAL],
  ['a home whose buyers are paid for', { flat_slot_details: withMb }, 5, MATCHING],
  ['a home under review', { status: 'PENDING' }, 5, MATCHING],
  ['a home that is gone', { status: 'INACTIVE' }, 5, undefined],
  ['an office', OFFICE, 5, undefined],
  ['a PG', { property_category_id: 3 }, 5, undefined],
])('%s shows its buyers', async (_what, facts, count, section) => {
  const store = await start('arjun-mehta', having(count));
  await show(store, [home(facts)]);
  // Order matters here: a live, unpaid home with five buyers meets both conditions, and the first
  // name in the list is taken.
  const shown = ([POTENTIAL, MATCHING] as const).find((name) =>
    leadsHomeSections[name]?.isShown(store.getState()),
  );
  expect(shown).toBe(section);
});

test('who pays sees five of seven buyers, and gets to all of them', async () => {
  const store = await start('arjun-mehta', having(7));
  await show(store, [home()]);
  const { opened } = await open(store, POTENTIAL);
  // The title counts all seven, while the row draws only five cards.
  screen.getByText('7 people look for a home like yours');
  expect(screen.getAllByText(/^Buyer /)).toHaveLength(5);
  await press('view-all-button');
  expect(opened.at(-1)).toEqual({
    name: 'sellerHome',
    params: { screen: 'leadsTab', params: { listingCardViewAll: true, filter: 'matching_buyers' } },
  });
});

test('who doesn’t pay is led from a buyer to what brings the number', async () => {
  const store = await start('arjun-mehta', having(7));
  // The rest of the user's record is kept and only the profile replaced, before the section is
  // rendered.
  const { data } = store.getState().common.user;
  store.dispatch(storeUserRecord({ ...data, profile: { profile_details: { is_paid_profile: false } } }));
  await show(store, [home()]);
  const { opened } = await open(store, POTENTIAL);
  expect(screen.queryByTestId('view-all-button')).toBeNull();
  await press('buyContact');
  expect(opened.at(-1)?.name).toBe('LEAD_BLOCKER_SCREEN');
});

// The answer for listing 42 is held back until 43 is chosen, and the first one for 43 fails. So
// the late answer arrives just when the row has nothing of its own to show.
test('samples for one listing never stand under another, and are asked for again if they failed', async () => {
  let release = (): void => undefined;
  const isLate = new Promise<void>((resolve) => (release = resolve));
  let hasFailed = false;
  const store = await start('arjun-mehta', async (request) => {
    if (!request.url.includes('matching-buyers/sample')) return having(0)(request);
    // The sample buyer below gets the listing's id as its own, so "Buyer 42" on screen can only
    // come from the answer for listing 42.
    const { flat_id: id } = JSON.parse(request.body ?? '') as { flat_id: number };
    if (id === 42) await isLate;
    else if (!hasFailed) {
      // Set before the failure is returned, so that the second request for 43 succeeds.
      hasFailed = true;
      return { status: 500, body: {} };
    }
    return json({ matching_leads: [buyer(id)] });
  });
  store.dispatch(fetchSelectListingData());
  store.dispatch(ownerListingsCame([home(), home({ id: 43 })]));
  await act(() => jest.advanceTimersByTimeAsync(100));
  renderWith(store, leadsHomeSections[MATCHING]?.getComponent() as never);
  act(() => void store.dispatch(fetchSelectListingData({ listingId: 43 })));
  await act(() => jest.advanceTimersByTimeAsync(100));
  // Only now does the answer for 42 come in, with 43 already on show.
  release();
  await settle();
  expect(screen.queryByText('Buyer 42')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  screen.getByText('Buyer 43');
});

test('a broker gets from the number of a service’s leads to the leads', async () => {
  const store = await start('farah-siddiqui');
  const isShown = () => leadsHomeSections.LEADS_SUMMARY_SECTION?.isShown(store.getState());
  // Before the counts have come there is none above zero, so the card stays hidden.
  expect(isShown()).toBe(false);
  await store.send(fetchLeadCounts());
  expect(isShown()).toBe(true);
  await open(store, 'LEADS_SUMMARY_SECTION');
  await press('leadsOf_pg');
  expect(store.getState().allLeadsChoice.serviceSelected).toEqual(['pg']);
});

test('a builder sees how many leads the projects have brought, if need be at the second try', async () => {
  // Read anew at each request: once it is false, the next try gets the usual answer.
  let isDown = true;
  const store = await start('vikram-shetty', ({ url }) =>
    isDown && url.includes('leads/stats') ? { status: 500, body: {} } : undefined,
  );
  await store.send(fetchLeadStatsData());
  await open(store, 'BUILDER_STATS_SECTION');
  isDown = false;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  const { totalLeadsReceived, leadsStatsData } = store.getState().builderStats;
  // Without this, a total of 0 would pass the check of the text below as well.
  expect(totalLeadsReceived).toBeGreaterThan(0);
  screen.getByText(String(totalLeadsReceived));
  // The bar's label starts with the month and a colon, so this finds the last month's bar whatever
  // its numbers are.
  screen.getByLabelText(new RegExp(`^${leadsStatsData.at(-1)?.monthName}: `));
});
