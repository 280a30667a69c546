/*
 * Drives the seller's packages end to end: each test starts a store with the real slices and
 * epics, sends actions through it, and reads the outcome by selectors or from the requests that
 * went out. The fake service answers unless a test passes a function that answers in its place;
 * where that function gives undefined, the usual answer stands. Several tests change a variable
 * between two sends, so that the same request is answered differently the second time.
 */
import { startStore, type Answer, type SentRequest } from 'test-kit';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { profileEditEpics } from '../accounts/profile/profileEditEpics';
import { fetchAdProductsCounts, fetchListingsCounts } from '../listings/listingActions';
import { listingsEpics } from '../listings/listingsEpics';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import { UserSelectors } from '../shared/UserSelectors';
import { sellerSlices } from '../slices';
import { getAdProducts, getPremierSlotId, getSlotId } from './broker/adProducts';
import { BrokerPackagesSelectors } from './broker/brokerPackages';
import { getBrokerShop } from './brokerShop/brokerShop';
import {
  createOpportunityBroker,
  fetchBrokerCitiesList,
  fetchBrokerPackagesList,
  getBrokerProductInfo,
  getLocalitiesList,
  renewBrokerPackage,
  setShowBrokerOnboardingPkgs,
  updateOpportunityBroker,
} from './brokerShop/brokerShopActions';
import { OwnerOrderReviewSelectors } from './owner/ownerOrderReview';
import { getPackagePricesInfo, getPackagePricesInfoComm } from './owner/packagePrices';
import {
  fetchActivePackageCount,
  fetchBoughtPackages,
  fetchBrokerPackagesData,
  fetchBrokerVisibilityIds,
  fetchOwnerPackagePrices,
  fetchSlotDetails,
  fetchSubscriptionDetails,
} from './packageActions';
import { packagesEpics } from './packagesEpics';

const { PREMIER_ID } = SELLER_CONSTANTS;

/**
 * Giving undefined hands the request back to the usual service, so a test needs to cover just the
 * addresses it cares about.
 */
type Instead = (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;

/**
 * The listing and profile epics run beside those of the packages, because some tests begin with
 * the listing counts or look at the paid mark of the profile. The person also decides the type of
 * user: arjun-mehta is an owner, and whoever else is named is a broker.
 */
const start = async (person: string, instead?: Instead) => {
  const epics = [...packagesEpics, ...listingsEpics, ...profileEditEpics];
  const store = await startStore({ slices: sellerSlices, epics, person, instead });
  // The type is set before the store is handed over, so no test can send an action without it.
  store.dispatch(
    setTypeOfUser({ userType: person === 'arjun-mehta' ? USER_TYPE.OWNER_PC : USER_TYPE.BROKER_PC }),
  );
  return {
    ...store,
    // Gives the parsed bodies in the order of sending. A request without a body counts as null,
    // since JSON.parse gets the text 'null' instead of undefined.
    bodies: (part: string): unknown[] =>
      store.sent
        .filter(({ url }) => url.includes(part))
        .map(({ body }) => JSON.parse(body ?? 'null') as unknown),
  };
};
const broker = 'farah-siddiqui';

/**
 * Fills the lists that a test leaves out. It is spread first, so what the test names wins, even a
 * null.
 */
const nothing = { live: [], upcoming: [], expired: [] };
/** The packages are these, in place of those of the service. */
const having =
  (packages: object): Instead =>
  ({ url }) =>
    url.includes('/seller-packages') ? { body: { data: { ...nothing, ...packages } } } : undefined;
/**
 * The fields in more are spread last, so they can add to the package or replace its name and slot.
 */
const entry = (slot_id: number, more: object = {}) => ({ package_name: 'Tavreno Value', slot_id, ...more });

test('a broker’s packages come with the number of their listings, and tell what is in use', async () => {
  const { send, getState } = await start(broker);
  // Only the counts are asked for, and yet the packages are expected in the state afterwards.
  await send(fetchListingsCounts());
  const { active, upcoming, expired } = BrokerPackagesSelectors.getPackagesData(getState());
  const [expert, pro, zireruzi, showcase] = active;
  expect([expert, pro, zireruzi].map((one) => one?.slotId)).toEqual([501, 501, 501]);
  expect(expert?.details.map(({ key }) => key)).toEqual(['live', 'cap', 'live_total']);
  expect(expert?.details[0]?.value).toBeGreaterThan(0);
  expect(showcase?.details).toEqual([{ value: showcase?.localities, name: 'Localities', key: 'locality' }]);
  expect(upcoming[0]?.details[0]?.value).toBeGreaterThan(0);
  expect(expired).toHaveLength(1);
  expect(BrokerPackagesSelectors.getShowBrevilo(getState())).toBe(true);
  // Three products share the slot, and its credits.
  expect(BrokerPackagesSelectors.getBreviloCapCount(getState())).toBe(4);
});

test('videos that were asked for are gone from the credits at once', async () => {
  // The fake reads this at each request, so raising it later changes the next answer without a new
  // store.
  let pending = 1;
  const { send, getState } = await start(broker, (request) => {
    if (!request.url.includes('/flat-count'))
      return having({ live: [entry(9, { dc_video_cap: 5, image_video_cap: 3 })] })(request);
    // The counts are keyed by slot, and 9 is the slot_id given to the package above.
    const counts = {
      dc_video_shorts_completed_count_slot_wise: { 9: 2 },
      dc_video_shorts_pending_count_slot_wise: { 9: pending },
    };
    return { body: { data: counts } };
  });
  await send(fetchBrokerPackagesData(), fetchAdProductsCounts());
  // Of 5 videos, 2 are done and 1 is pending: 5 - 2 - 1 = 2.
  expect(BrokerPackagesSelectors.getDCVideoCapCount(getState())).toBe(2);
  pending = 4;
  await send(fetchAdProductsCounts());
  // Now 5 - 2 - 4 = -1. The package keeps the negative number, while the count that is shown stops
  // at 0. The image videos have a cap of their own and stay at 3.
  expect(BrokerPackagesSelectors.getActivePackages(getState())[0]?.dcVideoListingCapAvailable).toBe(-1);
  expect(BrokerPackagesSelectors.getDCVideoCapCount(getState())).toBe(0);
  expect(BrokerPackagesSelectors.getImageVideoCapCount(getState())).toBe(3);
});

test('whoever has bought a package has paid, before it begins', async () => {
  const { send, getState } = await start(broker, having({ upcoming: [entry(9)] }));
  const user = UserSelectors.getUserData(getState());
  // The profile is first made unpaid, so the true expected below has to come from fetching the
  // packages. The only package there is upcoming and the live list is empty, yet hasLiveAds must
  // hold too.
  await send(storeUserRecord({ ...user, profile: { profile_details: { is_paid_profile: false } } }));
  await send(fetchBrokerPackagesData());
  expect(UserSelectors.getIsPaidProfile(getState())).toBe(true);
  expect(BrokerPackagesSelectors.hasLiveAds(getState())).toBe(true);
});

test('an answer that lacks a list changes nothing', async () => {
  let packages: object = { live: [entry(9)] };
  // The lists are read anew at each request. Passing having(packages) itself would hold on to the
  // first object, and the second answer would be the same as the first.
  const { send, getState } = await start(broker, (request) => having(packages)(request));
  await send(fetchBrokerPackagesData());
  // This answer has an empty live list as well as the null. That one active package remains shows
  // that the whole answer was dropped, not just its broken list.
  packages = { expired: null };
  await send(fetchBrokerPackagesData());
  expect(BrokerPackagesSelectors.getActivePackages(getState())).toHaveLength(1);
});

test('orders of new projects are told by where they stand, all or none', async () => {
  // Once set, only the request for expired orders fails; the other statuses are still answered.
  let isFailing = false;
  const { send, getState } = await start(broker, ({ url }) =>
    isFailing && url.includes('status=expired') ? { status: 500 } : undefined,
  );
  await send(fetchBrokerVisibilityIds());
  const { live, upcoming, expired } = BrokerPackagesSelectors.getBrokerVisibilityPackage(getState());
  expect(live).toMatchObject([{ total_pinnings_consumed: 4, totalCap: 10, status: 'live' }]);
  // One order can stand in two lists: the first expired one has the same id as the live one.
  expect([upcoming.length, expired[0]?.id]).toEqual([0, live[0]?.id]);
  expect(BrokerPackagesSelectors.hasNpPinningActivePackages(getState())).toBe(true);
  await send(fetchSlotDetails({ data: { id: live[0]?.id ?? 0 } }));
  expect(BrokerPackagesSelectors.getSlotDetails(getState())).toMatchObject([
    { status: 'Active', totalSlots: 4 },
  ]);

  isFailing = true;
  await send(fetchBrokerVisibilityIds());
  // One failed status neither empties the lists nor breaks the selector: the live order from
  // before is still there.
  expect(BrokerPackagesSelectors.getBrokerVisibilityPackage(getState()).live).toHaveLength(1);
});

test('a product in two slots has the places of both', async () => {
  const product = { name: 'Showcase', productId: 57, service: ['buy'] };
  // Product 57 comes twice, in slots 1 and 2, and is merged under one key with both localities,
  // each keeping its own slot. Product 999 and the last entry, which has no slotId, don't appear
  // under buy. The entry for rent gives its service as a plain text instead of a list, and has to
  // be understood as well.
  const body = [
    { ...product, slotId: 1, localities: [{ name: 'Baner', uuid: 'b' }] },
    { ...product, slotId: 2, localities: [{ name: 'Aundh', uuid: 'a' }] },
    { ...product, productId: 999, slotId: 3 },
    { ...product, productId: PREMIER_ID, slotId: 4, service: 'rent' },
    { ...product, productId: PREMIER_ID },
  ];
  const { send, getState } = await start(broker, ({ url }) =>
    url.includes('/ad-products') ? { body } : undefined,
  );
  await send(fetchSubscriptionDetails());
  const { buy, rent } = getAdProducts(getState());
  expect(Object.keys(buy ?? {})).toEqual(['57']);
  expect(buy?.[57]?.locality.map(({ slotId }) => slotId)).toEqual([1, 2]);
  // The premier slot is found under rent although buy is given too. With nothing but product 57 to
  // look through, getSlotId falls back to slot 0.
  expect([getPremierSlotId({ buy, rent }), getSlotId({ buy })]).toEqual([4, { slotId: 0, isTEPro: false }]);
});

test('an owner knows what packages cost, and which are theirs', async () => {
  const { send, getState, urls } = await start('arjun-mehta');
  await send(fetchOwnerPackagePrices(), fetchBoughtPackages(), fetchActivePackageCount());
  const { results, taxDto } = getPackagePricesInfo(getState());
  expect([results?.SELL?.PREMIUM_PLUS?.discountedPrice, taxDto?.gst]).toEqual([2999, 18]);
  expect(getPackagePricesInfoComm(getState()).results?.RENT?.BASIC?.discountedPrice).toBeGreaterThan(0);
  expect(OwnerOrderReviewSelectors.getBoughtPackages(getState())).toHaveLength(2);
  expect(OwnerOrderReviewSelectors.getActivePackageCount(getState())).toBe(1);
  await send(fetchOwnerPackagePrices({ listingCityUUID: 'elsewhere' }));
  // Prices were already fetched once above, so the last such request is the one to look at. The
  // "&" after the city proves that the value ends there.
  expect(urls().findLast((url) => url.includes('/prices'))).toContain('cities=elsewhere&');
});

test('a slow answer to an earlier text doesn’t replace the newer one', async () => {
  // Waits half a second and then gives undefined, so the usual answer comes, only late.
  const late = () => new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), 500));
  // The text 'b &' must arrive encoded as b%20%26; a bare "&" would end the parameter early.
  const { send, getState, urls } = await start(broker, ({ url }) =>
    url.includes('typeahead=b%20%26') ? late() : undefined,
  );
  await send(fetchBrokerCitiesList());
  const { allowedPackagesCitiesList: cities = [] } = getBrokerShop(getState());
  const cityUUID = cities.find(({ name }) => name === 'Pune')?.uuid ?? '';
  const type = (typeahead: string) => getLocalitiesList({ cityUUID, typeahead });
  // Both requests do go out, as the count of 2 shows; what matters is that the list belongs to
  // 'ba', whose answer comes first.
  await send(type('b &'), type('ba'));
  expect(urls().filter((url) => url.includes('typeahead'))).toHaveLength(2);
  expect(getBrokerShop(getState()).localitiesList).toContainEqual(expect.objectContaining({ name: 'Baner' }));
});

test('a broker chooses a package, and orders it', async () => {
  const { send, getState, bodies } = await start(broker);
  const cityUUID = 'pune';
  await send(
    fetchBrokerPackagesList({ cityUUID, durationList: [90] }),
    createOpportunityBroker({ cityUUID }),
  );
  const { brokerPackagesList: [group] = [], brokerOpportunityId: id } = getBrokerShop(getState());
  expect(group?.packages[0]).toMatchObject({ packTitle: 'Select', packageValidity: 90 });
  const choice = { cityUUID, localityId: 1, durationList: [90], rentId: 911, resaleId: 912 };
  const prices: unknown[] = [];
  // The third round asks for 30 days while durationList holds only 90, so no price fits and it
  // goes back to 0. Three different prices also mean that the first two aren't 0, and that rent
  // and sale differ.
  for (const [saleType, packageValidity] of [
    ['Rent', 90],
    ['Sale', 90],
    ['Sale', 30],
  ] as const) {
    await send(getBrokerProductInfo({ ...choice, saleType, packageValidity }));
    prices.push(getBrokerShop(getState()).chosenPackagePrice);
  }
  expect([new Set(prices).size, prices[2]]).toEqual([3, 0]);

  const onSuccess = jest.fn();
  // Two updates are sent and one success is expected: the id that came from creating the
  // opportunity is accepted, the id 1 is not.
  await send(updateOpportunityBroker({ body: { id, opportunityData: {} }, onSuccess }));
  await send(updateOpportunityBroker({ body: { id: 1 }, onSuccess }));
  expect(onSuccess).toHaveBeenCalledTimes(1);
  await send(
    renewBrokerPackage({ slotId: 5, opportunityId: 6 }),
    renewBrokerPackage({ slotId: 5, opportunityId: '' }),
  );
  // Each body carries one id and never both: the first keeps the opportunityId and drops the
  // slotId, the second has the slotId alone.
  expect(bodies('/renew')).toEqual([{ opportunityId: 6 }, { slotId: 5 }]);
  // With this stageName the new id must not overwrite brokerOpportunityId, which the updates above
  // depend on.
  await send(createOpportunityBroker({ cityUUID, stageName: 'BUY' }));
  expect(getBrokerShop(getState())).toMatchObject({ brokerOpportunityId: id });
  expect(getBrokerShop(getState()).brokerPropertyOpportunityId).not.toBe(id);
});

// A refusal, an answer without data and an error must all end alike: the broker is taken on
// exactly once, neither stuck nor sent twice.
test.each([
  ['has no offer', { body: { data: false } }],
  ['says nothing', { body: {} }],
  ['fails', { status: 500 }],
])('a new broker gets on to their first listing when the service %s', async (_what, answer) => {
  const { send } = await start(broker, ({ url }) => (url.includes('/offer') ? answer : undefined));
  const navigateToUploadListing = jest.fn();
  await send(setShowBrokerOnboardingPkgs({ navigateToUploadListing }));
  expect(navigateToUploadListing).toHaveBeenCalledTimes(1);
});
