/*
 * Checks which actions the table offers for a given seller, listing and target, without running
 * any of them. Each case builds a small state by hand, asks every entry of the table whether it is
 * offered, and compares the answers with the names that should and shouldn't appear. A second set
 * of cases follows the verify action alone through the life of a listing.
 */
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import type { SellerState } from '../../shared/state/SellerState';
import type { ListingRecord } from '../ListingRecord';
import type { ListingActionName, ListingTarget } from './ListingAction';
import { listingActionTable } from './listingActionTable';

const { BROKER_PC: broker, OWNER_PC: owner } = USER_TYPE;

/**
 * The details land in the seller's profile, while rest is laid over the top level of the state for
 * cases that need further slices.
 */
interface Seller {
  userType: string;
  details?: object;
  rest?: object;
}

/**
 * Holds only the user branch and what the case adds, hence the cast. A selector that reads another
 * slice must cope with its absence. Since rest is spread last, a common key in it would replace
 * the user branch.
 */
const stateOf = ({ userType, details = {}, rest }: Seller): SellerState =>
  ({
    common: { user: { userType, data: { profile: { profile_details: details } } } },
    ...rest,
  }) as unknown as SellerState;

const BROKER: Seller = { userType: broker };
const OWNER: Seller = { userType: owner };
/**
 * One cap above zero is enough for highlights; the other is left out on purpose to show that
 * either will do.
 */
const MARKED: Seller = { ...BROKER, details: { certified_pro_listing_cap: 3 } };
/**
 * Has an ad product for buy and none for rent, so boost appears for the default service and
 * disappears once a case switches to rent.
 */
const WITH_ADS: Seller = { ...BROKER, rest: { adProducts: { buy: { 1: {} }, rent: {} } } };
/**
 * Of 2 credits 1 is used, so one remains. It makes boost available for rent even though this
 * seller has no ad products.
 */
const WITH_CREDITS: Seller = {
  ...BROKER,
  rest: { listingExtras: { promotionalCredits: { totalCredits: 2, usedCredits: 1 } } },
};
/**
 * The package is bought for SELL, which fits the service buy but not rent.
 */
const BUYER: Seller = { ...OWNER, rest: { ownerOrderReview: { boughtPackages: [{ service: 'SELL' }] } } };

/**
 * Starts from a live residential listing for sale with the id 7. A case's fields are spread
 * afterwards, so it states only what differs, such as another status or the seller's own page.
 */
const offersOf = (seller: Seller, listing: Partial<ListingRecord>, target: Partial<ListingTarget> = {}) =>
  (Object.keys(listingActionTable) as ListingActionName[]).filter((name) =>
    listingActionTable[name].isOffered(stateOf(seller), {
      listing: { id: 7, status: 'ACTIVE', ...listing },
      service: 'buy',
      isCommercial: false,
      ...target,
    }),
  );

const OWN_PAGE = { isCalledFromDetailPage: true };
/**
 * Plays two parts: for a marked broker it brings highlights and unboost, and for an owner it makes
 * the listing one that already has a package.
 */
const PRO = { extra_info: { boosted_as: 'TAVRENO_EXPERT_PRO' } };
/**
 * The same slot serves both video cases; only shorts_verification_status turns createShorts into
 * viewShorts.
 */
const SHORTS = { status: 'ACTIVE', extra_info: { products: [{ product_name: 'CREATE_SHORTS' }] } };

// The last two columns name actions that must be offered and actions that must not. An action in
// neither column isn't checked, so a new table entry needs its own mention here to be covered.
test.each<[string, Seller, Partial<ListingRecord>, Partial<ListingTarget>, string, string]>([
  [
    'a live listing',
    BROKER,
    {},
    {},
    'delete edit share verify copy enquiries',
    'repost reactivate boost archive',
  ],
  ['… that ends soon', BROKER, { expiring_soon: true }, {}, 'repost delete', 'reactivate'],
  ['… of an owner', OWNER, { expiring_soon: true }, {}, 'addDetails enquiries', 'repost'],
  ['… with all details', OWNER, { advance_details_present: true }, {}, 'edit', 'addDetails'],
  ['one under review', BROKER, { status: 'PENDING' }, {}, 'delete edit verify', 'share copy repost'],
  ['… on its own page', BROKER, { status: 'PENDING' }, OWN_PAGE, 'edit', 'delete'],
  [
    'one that is visited',
    BROKER,
    { verification_status: 'DC_VERIFICATION_IN_PROGRESS' },
    {},
    'delete',
    'edit verify',
  ],
  ['a broker’s expired one', BROKER, { status: 'INACTIVE' }, {}, 'repost archive', 'reactivate edit delete'],
  ['an owner’s expired one', OWNER, { status: 'INACTIVE' }, {}, 'reactivate', 'repost edit copy'],
  ['… on its own page', OWNER, { status: 'INACTIVE' }, OWN_PAGE, 'repost', 'reactivate'],
  ['a deleted one', BROKER, { status: 'DELETED' }, {}, 'reactivate archive', 'repost delete preview share'],
  [
    '… that is commercial',
    BROKER,
    { status: 'DELETED' },
    { isCommercial: true },
    '',
    'reactivate repost verify',
  ],
  ['a refused one', BROKER, { status: 'REJECTED' }, {}, 'archive', 'delete edit repost reactivate verify'],
  [
    'an archived one',
    BROKER,
    { is_archived: true },
    {},
    'unarchive',
    'archive delete edit share repost boost',
  ],
  ['what lifts it, with ads', WITH_ADS, {}, {}, 'boost', 'unboost'],
  ['… for rent', WITH_ADS, {}, { service: 'rent' }, '', 'boost'],
  ['… with a credit', WITH_CREDITS, {}, { service: 'rent' }, 'boost', ''],
  ['a listing with a mark', MARKED, { flat_slot_details: [PRO] }, {}, 'highlights unboost', ''],
  ['… without any', MARKED, {}, {}, '', 'highlights'],
  ['an owner’s video', OWNER, { flat_slot_details: [SHORTS] }, {}, 'createShorts', 'viewShorts'],
  [
    '… that is ready',
    OWNER,
    { flat_slot_details: [SHORTS], shorts_verification_status: 'VERIFIED' },
    {},
    'viewShorts',
    'createShorts',
  ],
  ['a package that fits', BUYER, {}, {}, 'assignPackage', ''],
  ['… another service', BUYER, {}, { service: 'rent' }, '', 'assignPackage'],
  ['… a listing that has one', BUYER, { flat_slot_details: [PRO] }, {}, '', 'assignPackage'],
  ['reports', OWNER, { report_count: 2 }, {}, 'reports', ''],
  ['… of a PG', OWNER, { report_count: 2 }, { service: 'pg' }, '', 'reports'],
])('%s', (_what, seller, listing, target, offered, hidden) => {
  const offers: readonly string[] = offersOf(seller, listing, target);
  // Keeps the order in which the row lists its names, so the order of entries in the table has no
  // influence on the result.
  const among = (names: string) => names.split(' ').filter((name) => offers.includes(name));
  // Compares both halves at once: a missing offer shortens the joined text, and an unwanted one
  // turns up by name in the second list, so a failure shows which action went wrong.
  expect([among(offered).join(' '), among(hidden)]).toEqual([offered, []]);
});

// All rows use a broker's live listing, a status that allows verifying, so the outcome hangs on
// the verification fields. A verified listing that ends soon can be verified again with a
// repost_count of 0, but not with 1.
test.each<[string, Partial<ListingRecord>, boolean]>([
  ['before the first time', {}, true],
  ['after it', { is_verified: true, repost_count: 0 }, false],
  [
    '… and about to end for the first time',
    { is_verified: true, repost_count: 0, expiring_soon: true },
    true,
  ],
  ['… before the second', { is_verified: true, repost_count: 1, expiring_soon: true }, false],
  ['… once it was refused', { is_verified: true, latest_self_verification_status: 'REJECTED' }, true],
  ['before it is built', { is_uc_property: true }, false],
])('verifying a listing %s', (_what, listing, canBeVerified) => {
  expect(offersOf(BROKER, listing).includes('verify')).toBe(canBeVerified);
});
