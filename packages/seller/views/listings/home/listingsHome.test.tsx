/*
 * Tests what the seller's home shows and opens: counts by service, the rent agreement offer, the
 * verified share, the card about it and the order of reported listings. Most tests begin with
 * start, which sets up a store with the listings epics and a user of type BROKER_PC. They then
 * send actions and look at what is rendered or at what a selector returns. A test can pass a
 * function that replaces the answer to a request.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { setTypeOfUser, storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { AnalyticsEventBuffer } from '../../shared/analytics';
import { getListingsMetaInStore } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { sellerSlices } from '../../slices';
import { getVerifiedCountsInStore } from '../counts/listingCounts';
import { fetchListingsCounts } from '../listingActions';
import { listingsEpics } from '../listingsEpics';
import { saveReportedListingsHP, saveSellerBulkReportsDetails } from '../reports/reportActions';
import { SellerReportsSelectors } from '../reports/sellerReports';
import { BuyListingsSummary } from './ListingsSummary';
import { RentAgreementHook } from './RentAgreementHook';
import { VerificationCard } from './VerificationCard';
import { getVerifiedFraction, hasUnverifiedHomes } from './verifiedFraction';

const { VIEWED_LISTINGS } = Analytics.EVENT_ACTION;

/**
 * Where instead returns undefined, the request gets its usual answer from the kit, so a test has
 * to deal only with the requests it wants to change.
 */
const start = async (instead?: (request: SentRequest) => Answer | undefined) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: listingsEpics,
    person: 'farah-siddiqui',
    instead,
  });
  await store.send(setTypeOfUser({ userType: USER_TYPE.BROKER_PC }));
  return store;
};

test('a service is counted by status, and one without listings invites to post', async () => {
  const store = await start();
  renderWith(store, <BuyListingsSummary />);
  // Checked before any counts are sent: the summary must not invite to post just because it knows
  // of no listings yet.
  expect(screen.queryByTestId('listingCount-ADD_LISTINGS')).toBeNull();
  await act(() => store.send(getListingsMetaInStore({ listingsMeta: { listingsBuyActiveCount: 3 } })));
  // Statuses that the meta doesn't mention get no entry, so the active count stands alone.
  expect(screen.getAllByTestId(/^listingCount-/)).toHaveLength(1);
  expect(screen.getByTestId('listingCount-ACTIVE')).toHaveTextContent('3Active');
  // This meta takes the place of the one before, so the 3 homes for sale are gone. The 3 for rent
  // don't count in the summary for buy, which now invites to post.
  await act(() => store.send(getListingsMetaInStore({ listingsMeta: { listingsRentActiveCount: 3 } })));
  expect(screen.getByTestId('listingCount-ADD_LISTINGS')).toHaveTextContent(SELLER_CONSTANTS.ADD_LISTINGS);
});

test('a count leads to its list unless the phone is known to be offline', async () => {
  const store = await start();
  renderWith(store, <BuyListingsSummary />);
  await act(() => store.send(getListingsMetaInStore({ listingsMeta: { listingsBuyActiveCount: 3 } })));
  // Returns the number of such events so far, not those of this press alone. A number that stays
  // the same means that the press was stopped before its event.
  const press = async (): Promise<number> => {
    fireEvent.press(screen.getByTestId('listingCount-ACTIVE'));
    await settle();
    return AnalyticsEventBuffer.events.filter(({ action }) => action === VIEWED_LISTINGS).length;
  };
  expect(await press()).toBe(1);
  // The connection is looked up at each press, so a change after rendering is enough.
  await store.send(netStatusChanged('offline'));
  expect(await press()).toBe(1);
});

test('counts that didn’t come are asked for again', async () => {
  // Switched off later, so that the same store first gets a failure and then the usual answer.
  let isOff = true;
  const store = await start(({ url }) =>
    isOff && url.includes('listings/count') ? { status: 500, text: '{}' } : undefined,
  );
  renderWith(store, <BuyListingsSummary />);
  await act(() => store.send(fetchListingsCounts({ isLoaderVisible: false })));
  isOff = false;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.getByTestId('listingCount-ACTIVE')).toBeTruthy();
});

// Variant and service have to fit together: 2 gives the offer under rent, but not under buy or pg,
// and 0 and 4 give none under rent.
test.each([
  ['rent', 2, 1],
  ['buy', 2, 0],
  ['pg', 2, 0],
  ['rent', 0, 0],
  ['rent', 4, 0],
] as const)(
  'under what is for %s, variant %i offers a rent agreement %i times',
  (service, variant, times) => {
    renderWith(undefined, <RentAgreementHook sellerListingPageHook={variant} service={service} />);
    expect(screen.queryAllByTestId(`rentAgreementHook${variant}`)).toHaveLength(times);
  },
);

// The fraction is verified by active homes: 1 of 4 is 0.25 and leaves something to verify, 4 of 4
// is 1 and leaves nothing. Without active homes it is undefined rather than 0, which would look
// like none verified.
test.each([
  ['without active homes', 0, 0, undefined, false],
  ['with none verified', 4, 0, 0, true],
  ['with some verified', 4, 1, 0.25, true],
  ['with all verified', 4, 4, 1, false],
])('%s a broker is asked to verify only what there is', async (_case, all, verified, fraction, isAsked) => {
  const { send, getState } = await start();
  // Active and verified homes are stored by separate actions, and the fraction needs both.
  await send(
    getListingsMetaInStore({ listingsMeta: { listingsBuyActiveCount: all } }),
    getVerifiedCountsInStore({ buy: { active: verified }, rent: { active: 0 } }),
  );
  expect(getVerifiedFraction(getState())).toBe(fraction);
  expect(hasUnverifiedHomes(getState())).toBe(isAsked);
});

test('a listing whose reports are answered leaves the row', async () => {
  const { send, getState } = await start();
  // Sets the reports of both listings at once: one is for listing 1, other for listing 2.
  const count = (one: number, other: number) =>
    send(
      saveSellerBulkReportsDetails({
        reportsDetailedCount: { 1: { sold_out: one }, 2: { wrong_price: other } },
      }),
    );
  const reported = () => SellerReportsSelectors.getOpenReports(getState()).map(({ listing }) => listing.id);
  await send(saveReportedListingsHP({ 1: { id: 1, type: 'buy' }, 2: { id: 2, type: 'rent' } }));
  await count(1, 3);
  // Listing 2 has 3 reports and listing 1 has 1, so 2 comes first although it was saved second.
  expect(reported()).toEqual([2, 1]);
  await count(1, 0);
  // With 0 reports listing 2 drops out, though no action has asked to remove its record.
  expect(reported()).toEqual([1]);
});

// Each premium row has just one sign of the tier, which shows that one is enough.
test.each([
  ['basic', {}],
  ['premium', { zireruzi_pg_listings_cap: 1 }],
  ['premium', { is_certified: true }],
])('the %s card about verification is for brokers with %j', async (tier, profile_details) => {
  const store = await start();
  await store.send(storeUserRecord({ ...store.getState().common.user.data, profile: { profile_details } }));
  // 0.999 would round to 100%, so the expected 99% proves that the card rounds down.
  renderWith(store, <VerificationCard verifiedPercent={0.999} />);
  expect(screen.getByTestId(`verificationCard-${tier}`)).toHaveTextContent(/^99% /);
});
