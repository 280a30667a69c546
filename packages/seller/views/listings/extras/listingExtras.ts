/*
 * Holds the state around listings: credits, promotions, insights, views, the visibility meter,
 * packages and limits. The epics' answers arrive as actions, the reducer files them, and
 * ListingExtraSelectors reads them back, with the initial values standing in for whatever is
 * absent. What concerns a single listing lies in records by key; promotions use promotedKey on
 * both sides, so writing and reading must go on sharing it. Only the promotion times are named for
 * storage, and signing out clears the slice.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { getTimePeriod } from '../../shared/sellerDates';
import {
  fetchListingImpression,
  resetPropertInsightData,
  setPromotionCreditsExhausted,
  setPromotionStatus,
} from '../listingActions';
import {
  saveUnpaidListingsActivationInfo,
  type ListingActivations,
} from '../verification/verificationActions';
import {
  listingPromoted,
  promotedKey,
  setDetailPropertInsightData,
  setImpressionLoadingState,
  setListingImpression,
  setMayBePromoted,
  setMHUAdditionalListingsDetails,
  setPaidPackageList,
  setPerformanceInsightData,
  setPromotionCredits,
  setPropertInsightData,
  setVisibilityMeterData,
  type AdditionalListings,
  type CreditSummary,
  type PromotionalCredits,
  type VisibilityMeter,
} from './extraActions';

type ById<Value> = Readonly<Record<string, Value>>;
type Id = number | string;

interface ListingExtras {
  /**
   * The plain counts are held apart from creditSummary, and a change to one doesn't alter the
   * other.
   */
  promotionalCredits: PromotionalCredits;
  creditSummary: CreditSummary;
  /** A moment ago. */
  hasPromoted: boolean;
  /** When each listing was promoted last from this app, in milliseconds. */
  promotedAt: ById<number>;
  /**
   * A listing without an entry counts as not to be promoted.
   */
  mayBePromoted: ById<boolean>;
  propertyInsightData: ById<unknown>;
  propertyDetailedInsightData: ById<unknown>;
  performanceInsights: ById<unknown>;
  /** The daily views of each listing. */
  impressions: ById<readonly unknown[]>;
  isImpressionLoading: boolean;
  visibilityMeter: VisibilityMeter;
  paidPackages: readonly unknown[];
  mhuAdditionalListingsDetails: AdditionalListings;
  listingActivationsCap: ListingActivations;
}

/**
 * Serves both as the initial meter and as the answer of findVisibilityMeter when no listing lacks
 * a package.
 */
export const NO_VISIBILITY_METER: VisibilityMeter = {
  showVisibilityMeter: false,
  propertyInfoData: { apartmentType: '', locality: '', city: '' },
  property: {},
  percentage: SELLER_CONSTANTS.LOW_VISIBILITY_PERCENTAGE[0],
  service: '',
  expiryDate: '',
  showRecommendedBanner: false,
};

/**
 * Also the fallback for the selectors, so a field added here needs a value that screens can show
 * before anything is loaded.
 */
const start: ListingExtras = {
  promotionalCredits: { usedCredits: 0, totalCredits: 0 },
  creditSummary: {
    earned_by_self_verification: 0,
    added_by_package_activation: 0,
    used_for_listing_promotions: 0,
    total_credits: 0,
    balance_credits: 0,
  },
  hasPromoted: false,
  promotedAt: {},
  mayBePromoted: {},
  propertyInsightData: {},
  propertyDetailedInsightData: {},
  performanceInsights: {},
  impressions: {},
  isImpressionLoading: false,
  visibilityMeter: NO_VISIBILITY_METER,
  paidPackages: [],
  mhuAdditionalListingsDetails: {
    product_active: false,
    package_verification_threshold_benefit: 15,
    verified_flats_count: 0,
    tepro_event_special_cap_provided: false,
  },
  listingActivationsCap: {},
};

/** What belongs to listings beside the listings themselves: credits, views, packages and limits. */
export const listingExtras: Slice<ListingExtras> = {
  reducer: createImmutableReducer<ListingExtras>(start, (on) => {
    // The default takes the summary already in the state, so an action with the counts alone
    // doesn't wipe it.
    on(setPromotionCredits, (state, { summary = state.creditSummary, usedCredits, totalCredits }) => ({
      ...state,
      promotionalCredits: { usedCredits, totalCredits },
      creditSummary: summary,
    }));
    // Whatever was known of them: there are none left.
    on(setPromotionCreditsExhausted, (state) => {
      // With a total of 5, used becomes 5 whatever it was, which leaves 0. The summary isn't
      // touched.
      const { totalCredits } = state.promotionalCredits;
      return { ...state, promotionalCredits: { totalCredits, usedCredits: totalCredits } };
    });
    on(setPromotionStatus, (state, hasPromoted) => ({ ...state, hasPromoted }));
    // Once time is taken out, the rest is just what promotedKey needs. A later promotion of the
    // same listing overwrites its time.
    on(listingPromoted, (state, { time, ...promoted }) => ({
      ...state,
      promotedAt: { ...state.promotedAt, [promotedKey(promoted)]: time },
    }));
    // A refusal is stored as false, which the selector gives back just like a missing entry.
    on(setMayBePromoted, (state, { isAllowed, ...promoted }) => ({
      ...state,
      mayBePromoted: { ...state.mayBePromoted, [promotedKey(promoted)]: isAllowed },
    }));
    // Each card asks for its own listing.
    on(setPropertInsightData, (state, { response }) => ({
      ...state,
      propertyInsightData: { ...state.propertyInsightData, ...response },
    }));
    // The reducer above only ever adds entries, so this is what empties them while the seller
    // stays signed in.
    on(resetPropertInsightData, (state) => ({ ...state, propertyInsightData: {} }));
    // Replaced as a whole: only the listings of the latest answer have details.
    on(setDetailPropertInsightData, (state, { response }) => ({
      ...state,
      propertyDetailedInsightData: response,
    }));
    on(setPerformanceInsightData, (state, performanceInsights) => ({ ...state, performanceInsights }));
    // Raised by the asking action itself, so the loading state is there before any answer.
    // setImpressionLoadingState(false) from the epic ends it.
    on(fetchListingImpression, (state) => ({ ...state, isImpressionLoading: true }));
    on(setImpressionLoadingState, (state, isImpressionLoading) => ({ ...state, isImpressionLoading }));
    // Merged by listing id: new views replace those of the same listing and leave the others.
    on(setListingImpression, (state, views) => ({
      ...state,
      impressions: { ...state.impressions, ...views },
    }));
    on(setVisibilityMeterData, (state, visibilityMeter) => ({ ...state, visibilityMeter }));
    on(setPaidPackageList, (state, { data }) => ({ ...state, paidPackages: data }));
    // Laid over the initial values and not over the current ones, so nothing of an earlier answer
    // lingers. With only verified_flats_count: 4 given, the threshold is 15 again.
    on(setMHUAdditionalListingsDetails, (state, details) => ({
      ...state,
      mhuAdditionalListingsDetails: { ...start.mhuAdditionalListingsDetails, ...details },
    }));
    on(saveUnpaidListingsActivationInfo, (state, listingActivationsCap) => ({
      ...state,
      listingActivationsCap,
    }));
  }),
  stored: { key: 'listingExtras', only: ['promotedAt'] },
  onSignOut: 'clear',
};

/**
 * A state without this slice gives an empty object, which lets each field fall back on its own.
 */
const getExtras = (state: State): Partial<ListingExtras> => state?.listingExtras ?? EMPTY_STATE.OBJECT;

/**
 * Makes a selector for one field. Because of ??, a stored 0, false or empty text is kept, and only
 * null or undefined gives way to the initial value. The fallback is the same object each time, so
 * it doesn't look like a change to whoever compares by reference.
 */
const extra =
  <Name extends keyof ListingExtras>(name: Name) =>
  (state: State): ListingExtras[Name] =>
    getExtras(state)[name] ?? start[name];

export const ListingExtraSelectors = {
  getTotalPromotionCredits: (state: State): number => extra('promotionalCredits')(state).totalCredits,
  getUsedPromotionCredits: (state: State): number => extra('promotionalCredits')(state).usedCredits,
  getCreditSummaryData: extra('creditSummary'),
  getCreditsPromotionSuccess: extra('hasPromoted'),
  /** Since when it is promoted, in words. Empty if it wasn't. */
  getLastPromotionTimestamp: (state: State, flatId: Id, isCommercial?: boolean): string => {
    // The kind must be passed for a commercial listing, or the time of the home with the same
    // number is looked up.
    const time = extra('promotedAt')(state)[promotedKey({ flatId, isCommercial })];
    return time ? getTimePeriod(time) : '';
  },
  // False until setMayBePromoted has allowed this very listing, so the button isn't offered before
  // the answer is known.
  getShowPromoteCTA: (state: State, flatId: Id, isCommercial?: boolean): boolean =>
    extra('mayBePromoted')(state)[promotedKey({ flatId, isCommercial })] ?? false,
  getPropertyInsight: extra('propertyInsightData'),
  getDetailedPropertyInsight: extra('propertyDetailedInsightData'),
  getPerformanceInsights: extra('performanceInsights'),
  // Undefined means that no views have come for this listing, which is different from an empty
  // list.
  getListingImpression: (state: State, id: Id): readonly unknown[] | undefined =>
    extra('impressions')(state)[id],
  getImpressionLoadingState: extra('isImpressionLoading'),
  getVisibilityMeter: extra('visibilityMeter'),
  getPaidPackages: extra('paidPackages'),
  getMHUAdditionalListingsDetails: extra('mhuAdditionalListingsDetails'),
  getListingActivationsCap: extra('listingActivationsCap'),
};
