/*
 * Declares the Redux actions that carry credits, promotions, insights, packages and highlights to
 * the reducers, with the shapes of their payloads. An action about one promotion names its listing
 * by number and kind, and promotedKey turns that pair into the key under which the listingExtras
 * slice both writes and reads.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ListingRecord } from '../ListingRecord';

export interface PromotionalCredits {
  readonly usedCredits: number;
  readonly totalCredits: number;
}

/** Where a seller's credits come from, and where they went. */
export interface CreditSummary {
  readonly earned_by_self_verification: number;
  readonly added_by_package_activation: number;
  readonly used_for_listing_promotions: number;
  readonly total_credits: number;
  readonly balance_credits: number;
}

/** A listing that few people see, and how many do. */
export interface VisibilityMeter {
  readonly showVisibilityMeter: boolean;
  readonly propertyInfoData: {
    readonly apartmentType: string;
    readonly locality: string;
    readonly city: string;
  };
  readonly property: Partial<ListingRecord>;
  readonly percentage: number;
  readonly service: string;
  readonly expiryDate: string | number;
  readonly showRecommendedBanner: boolean;
}

/** What a broker's special package adds to the listings that they may have. */
export interface AdditionalListings {
  readonly product_active: boolean;
  readonly package_verification_threshold_benefit: number;
  readonly verified_flats_count: number;
  readonly tepro_event_special_cap_provided: boolean;
}

type ById<Value> = Readonly<Record<string, Value>>;

/**
 * Without a summary the listingExtras reducer keeps the one it has, so the two counts can be
 * renewed alone.
 */
export const setPromotionCredits = createAction<PromotionalCredits & { summary?: CreditSummary }>(
  'SET_PROMOTION_CREDITS',
);

/**
 * Number 7 gives the key "7" for a home and "commercial/7" for a commercial listing; a missing
 * isCommercial counts as a home.
 */
interface Promoted {
  flatId: number | string;
  isCommercial?: boolean;
}
/** A home and a commercial listing may have one number. */
export const promotedKey = ({ flatId, isCommercial = false }: Promoted): string =>
  isCommercial ? `commercial/${flatId}` : String(flatId);
/**
 * The time is taken while the action is made, which keeps the reducer free of the clock.
 */
export const listingPromoted = createAction('LISTING_PROMOTED', (promoted: Promoted) => ({
  payload: { ...promoted, time: Date.now() },
}));
/** Whether a listing may be promoted now. */
export const setMayBePromoted = createAction<Promoted & { isAllowed: boolean }>('SET_MAY_BE_PROMOTED');
/**
 * Keyed by listing id; the reducer adds these entries to those of other listings.
 */
export const setPropertInsightData = createAction<{ response: ById<unknown> }>('SET_PROPERTY_INSIGHT_DATA');
/**
 * Unlike the action above, this one replaces whatever details were held before.
 */
export const setDetailPropertInsightData = createAction<{ response: ById<unknown> }>(
  'SET_DETAIL_PROPERTY_INSIGHT_DATA',
);
export const setPerformanceInsightData = createAction<ById<unknown>>('SET_PERFORMANCE_INSIGHTS');
export const setListingImpression = createAction<ById<readonly unknown[]>>('SET_LISTING_IMPRESSION');
export const setImpressionLoadingState = createAction<boolean>('SET_IMPRESSION_LOADING_STATE');
export const setVisibilityMeterData = createAction<VisibilityMeter>('SET_VISIBILITY_METER_DATA');
export const setPaidPackageList = createAction<{ data: readonly unknown[] }>('SET_PAID_PACKAGES_LIST');
/**
 * Fields that are left out fall back to the initial values, not to those of an earlier answer.
 */
export const setMHUAdditionalListingsDetails = createAction<Partial<AdditionalListings>>(
  'SET_MHU_ADDITIONAL_LISTINGS_DETAILS',
);

export const fetchHighlights = createAction<{ response: unknown; serpId: number }>('FETCH_HIGHLIGHTS');
export const highlightsFailed = createAction('HIGHLIGHTS_FAILED');
export const setNpHighlight = createAction<readonly unknown[]>('SET_NP_HIGHLIGHT');
