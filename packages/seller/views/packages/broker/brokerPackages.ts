/*
 * Keeps what a broker has bought as the back end told it, and works out the records for the
 * screens only when they are read. Actions pass through reducePackages first and then through the
 * reducer of the pinning details, which live inside this state. On the way out, getSorted joins
 * the raw packages with the listing counts and the profile's caps, and the selectors for active,
 * upcoming and expired packages and for what is left build on it. A new listing count therefore
 * changes the records without the packages being fetched again.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getProfileDetails } from '@tavreno/common/domain/accounts/UserSelectors';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { brokerCallRequested, setBrokerDigitizationKey } from '../brokerShop/brokerShopActions';
import {
  brokerPackagesFailed,
  brokerVisibilityDataFailed,
  fetchBrokerPackagesData,
  fetchBrokerVisibilityData,
  saveDCVerifiedListingCount,
  saveLiveListingCounts,
  savePackages,
  setBrokerVisibilityData,
  setSlotDetails,
} from '../packageActions';
import type { BoughtPackages, BrokerPackageRecord } from './BrokerPackageRecord';
import {
  NO_PINNING_DETAILS,
  NPPinningSelector,
  reduceNpPinningDetails,
  type NpPinningDetails,
} from './npPinningDetails';
import { breviloPackages } from './packagesMap';
import { parsePackagesData } from './parsePackagesData';
import { NO_VISIBILITY_PACKAGES, type SlotDetails, type VisibilityPackages } from './pinningPackages';

const { NP_PINNING_ID, PACKAGE_STATUS_LIVE, PACKAGE_STATUS_UPCOMING, PACKAGE_STATUS_EXPIRED } =
  SELLER_CONSTANTS;

interface BrokerPackagesState {
  /** As they were told: what is in use of them changes with the listings. */
  bought: BoughtPackages;
  /**
   * Active and pending listings together, as liveCountsEpic adds them up.
   */
  totalLiveListings: number;
  /**
   * One number, not one for each slot: a new count replaces the last.
   */
  dcVerificationCompletedCount: number;
  brokerVisibilityPackage: VisibilityPackages;
  slotDetails: SlotDetails;
  npPinningDetails: NpPinningDetails;
  /** A broker who can buy a package in the app. */
  showBrokerDigitizationCard: boolean;
  /** 1 for those, 2 for all others. */
  brokerCategory?: 1 | 2;
  /** The slots and orders about which somebody will call. */
  callsRequested: readonly (number | string)[];
  requests: { packages: Asked; pinnings: Asked };
}

/**
 * Also the fallback of `field` below, so a value given here is what selectors return while the
 * slice has none.
 */
const start: BrokerPackagesState = {
  bought: { live: [], upcoming: [], expired: [] },
  totalLiveListings: 0,
  dcVerificationCompletedCount: 0,
  brokerVisibilityPackage: NO_VISIBILITY_PACKAGES,
  slotDetails: [],
  npPinningDetails: NO_PINNING_DETAILS,
  showBrokerDigitizationCard: false,
  callsRequested: [],
  requests: { packages: NOT_ASKED, pinnings: NOT_ASKED },
};

const reducePackages = keepRequests(
  createImmutableReducer<BrokerPackagesState>(start, (on) => {
    // The three lists are replaced together, never merged with the earlier ones.
    on(savePackages, (state, bought) => ({ ...state, bought }));
    on(saveLiveListingCounts, (state, { totalLiveListings }) => ({ ...state, totalLiveListings }));
    on(saveDCVerifiedListingCount, (state, { dcVerificationCompletedCount }) => ({
      ...state,
      dcVerificationCompletedCount,
    }));
    on(setBrokerVisibilityData, (state, { packageData }) => ({
      ...state,
      brokerVisibilityPackage: packageData,
    }));
    on(setSlotDetails, (state, { data }) => ({ ...state, slotDetails: data }));
    // The offer is spread as it is, so its keys must be names of fields in this state.
    on(setBrokerDigitizationKey, (state, offer) => ({ ...state, ...offer }));
    // Ids are added without a look for duplicates: asking twice about slot 7 leaves 7 in the list
    // twice.
    on(brokerCallRequested, (state, { id }) => ({
      ...state,
      callsRequested: [...state.callsRequested, id],
    }));
  }),
  {
    packages: { asked: fetchBrokerPackagesData, came: savePackages, failed: brokerPackagesFailed },
    pinnings: {
      asked: fetchBrokerVisibilityData,
      came: setBrokerVisibilityData,
      failed: brokerVisibilityDataFailed,
    },
  },
);

/** What a broker has bought. */
export const brokerPackages: Slice<BrokerPackagesState> = {
  reducer: (state, action) => {
    const next = reducePackages(state, action);
    // The nested reducer sees the same action, but gets the state that reducePackages has already
    // worked on.
    const npPinningDetails = reduceNpPinningDetails(next.npPinningDetails, action);
    // Compared by identity: if the pinning details are the same object, `next` is returned as it
    // is. A new object after every action would look like a change to everything that compares
    // references.
    return npPinningDetails === next.npPinningDetails ? next : { ...next, npPinningDetails };
  },
  onSignOut: 'clear',
};

const getBrokerPackages = (state: State): Partial<BrokerPackagesState> =>
  state?.brokerPackages ?? EMPTY_STATE.OBJECT;
/**
 * Makes a selector for one field. The `??` falls back only on null or undefined, so a stored 0,
 * false or empty text is kept.
 */
const field =
  <Name extends keyof BrokerPackagesState>(name: Name) =>
  (state: State): BrokerPackagesState[Name] =>
    getBrokerPackages(state)[name] ?? start[name];

type Records = readonly BrokerPackageRecord[];

/** By where they stand. */
export const getPackages = (records: Records) => {
  // The status is the one that parsePackagesData gave the record, not a comparison of its dates
  // with today.
  const having = (status: string): Records => records.filter((record) => record.status === status);
  return {
    activePackages: having(PACKAGE_STATUS_LIVE),
    upcomingPackages: having(PACKAGE_STATUS_UPCOMING),
    expiredPackages: having(PACKAGE_STATUS_EXPIRED),
  };
};

/**
 * The inputs are handed over by position, so their order must match the parameters below. The
 * parsing runs again only when one of the five is a new reference; otherwise the same arrays come
 * back. The default for `caps` covers an undefined profile, not null.
 */
const getSorted = createSelector(
  [
    field('bought'),
    field('totalLiveListings'),
    (state: State) => state?.listingCounts?.adProductListingCounts,
    (state: State) => state?.listingCounts?.totalCertifiedListing,
    getProfileDetails,
  ],
  (bought, totalLiveListings, homes, commercial, caps = {}) =>
    getPackages(parsePackagesData(bought, { homes, commercial, totalLiveListings, caps })),
);

const getActivePackages = (state: State): Records => getSorted(state).activePackages;
const getUpcomingPackages = (state: State): Records => getSorted(state).upcomingPackages;
const getExpiredBrokerPackages = (state: State): Records => getSorted(state).expiredPackages;

/** What is left of something in all active packages. The products of one slot share it. */
const leftOf =
  (read: (record: BrokerPackageRecord) => number) =>
  (state: State): number => {
    // Records of one slot carry the same caps, so the map keeps one number for each slot instead
    // of adding it once per product. Two products of slot 7 with 3 left and one of slot 8 with -1
    // give 7 → 3 and 8 → 0, so 3 in all. The lower bound of 0 keeps an overused slot from eating
    // into what another has left.
    const bySlot = new Map(
      getActivePackages(state).map((record) => [record.slotId, Math.max(0, read(record))]),
    );
    return [...bySlot.values()].reduce((total, left) => total + left, 0);
  };

/**
 * The selectors made with `field` return what is stored, while those built on the active and
 * upcoming packages go through getSorted and so depend on the listing counts and the profile too.
 */
export const BrokerPackagesSelectors = {
  getBrokerPackages,
  getActivePackages,
  getUpcomingPackages,
  getExpiredBrokerPackages,
  getPackagesData: createSelector([getSorted], (sorted) => ({
    active: sorted.activePackages,
    upcoming: sorted.upcomingPackages,
    expired: sorted.expiredPackages,
  })),
  /** One is running, or will be. */
  hasLiveAds: (state: State): boolean =>
    getActivePackages(state).length > 0 || getUpcomingPackages(state).length > 0,
  /** A package with tours of listings is running. */
  getShowBrevilo: (state: State): boolean =>
    getActivePackages(state).some(({ productId }) => breviloPackages.includes(productId)),
  getBreviloCapCount: leftOf(({ breviloListingCap }) => breviloListingCap),
  /** How many videos can still be asked for: by a visit, and made of photos. */
  getDCVideoCapCount: leftOf(({ dcVideoListingCapAvailable }) => dcVideoListingCapAvailable),
  getImageVideoCapCount: leftOf(({ imageVideoListingCapAvailable }) => imageVideoListingCapAvailable),
  getDCVerifiedListingCapCount: leftOf(({ dcVerifiedListingCap }) => dcVerifiedListingCap),
  getDCVerificationCompletedCount: field('dcVerificationCompletedCount'),
  getShowDigitizationCard: field('showBrokerDigitizationCard'),
  getBrokerVisibilityPackage: field('brokerVisibilityPackage'),
  /** A new project stands first right now. */
  hasNpPinningActivePackages: (state: State): boolean =>
    field('brokerVisibilityPackage')(state).live.some(({ productId }) => productId === NP_PINNING_ID),
  getSlotDetails: field('slotDetails'),
  getCurrentOpportunityId: NPPinningSelector.getCurrentOpportunityId,
  getCallsRequested: field('callsRequested'),
  getRequests: field('requests'),
};
