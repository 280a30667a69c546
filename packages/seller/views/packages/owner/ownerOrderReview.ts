/*
 * Keeps what an owner has bought, the cards and benefits of packages, and a payment left open in
 * one slice of the seller's store. Most actions replace a single field, while the listings with a
 * package and the cards seen are added to. `keepRequests` wraps the reducer and records how the
 * request for bought packages stands. The selectors fall back to the start values, and the slice
 * is cleared on sign-out.
 */
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { setPackageAssignedListingIDs } from '../assign/assignActions';
import {
  boughtPackagesFailed,
  fetchBoughtPackages,
  setActivePackageCount,
  setBoughtPackages,
} from '../packageActions';
import type { BoughtPackage } from './BoughtPackage';
import {
  resetCardsSeenInfo,
  resetPaymentDetails,
  setCardsSeenInfo,
  setBenifitsByCities,
  setOwnerPackageCardData,
  setOwnerPaidPackages,
  setOwnerPayExtraData,
  setPaymentDetails,
  type CityBenefits,
  type IncompletePayment,
  type PackageCard,
  type PaidPackage,
} from './ownerPackageActions';

type Id = number | string;

interface OwnerOrderReviewState {
  boughtPackages: readonly BoughtPackage[];
  /** Listings that have got a package since the app was opened. */
  packageAssignedListingIds: readonly Id[];
  /**
   * These come from the owner's orders and are set by their own action, apart from
   * `boughtPackages`.
   */
  myOrderPaidPackages: readonly PaidPackage[];
  activePackageCount: number;
  benefits: Partial<CityBenefits>;
  packageCards: readonly PackageCard[];
  /**
   * Null when no purchase is left open.
   */
  paymentDetails: IncompletePayment | null;
  paymentIntiateData: Label;
  cardsSeenInfo: Readonly<Record<string, true>>;
  /**
   * No handler below writes this. `keepRequests` does, under the name `bought` that it is given
   * along with the three actions to watch.
   */
  requests: { bought: Asked };
}

/**
 * Serves as the first state and also as what the selectors give when a field is missing, so its
 * empty lists and objects stay the same ones from read to read.
 */
const start: OwnerOrderReviewState = {
  boughtPackages: [],
  packageAssignedListingIds: [],
  myOrderPaidPackages: [],
  activePackageCount: 0,
  benefits: {},
  packageCards: [],
  paymentDetails: null,
  paymentIntiateData: {},
  cardsSeenInfo: {},
  requests: { bought: NOT_ASKED },
};

/** What an owner has bought, and is about to buy. */
export const ownerOrderReview: Slice<OwnerOrderReviewState> = {
  reducer: keepRequests(
    createImmutableReducer<OwnerOrderReviewState>(start, (on) => {
      on(setBoughtPackages, (state, { boughtPackages }) => ({ ...state, boughtPackages }));
      // Ids are added as they come and aren't compared with those already there. Listing 5
      // assigned twice gives [5, 5], so the length isn't a count of listings.
      on(setPackageAssignedListingIDs, (state, { listingId }) => ({
        ...state,
        packageAssignedListingIds: [...state.packageAssignedListingIds, listingId],
      }));
      on(setOwnerPaidPackages, (state, { myOrderPaidPackages }) => ({ ...state, myOrderPaidPackages }));
      on(setActivePackageCount, (state, { activePackageCount }) => ({ ...state, activePackageCount }));
      on(setBenifitsByCities, (state, { benefits }) => ({ ...state, benefits }));
      on(setOwnerPackageCardData, (state, { data }) => ({ ...state, packageCards: data }));
      on(setPaymentDetails, (state, { paymentDetails }) => ({ ...state, paymentDetails }));
      on(setOwnerPayExtraData, (state, { payInitData }) => ({ ...state, paymentIntiateData: payInitData }));
      // Merges instead of replacing: after { a: true } and then { b: true } both are seen. Nothing
      // is taken out one by one, only all at once by the reset.
      on(setCardsSeenInfo, (state, seen) => ({
        ...state,
        cardsSeenInfo: { ...state.cardsSeenInfo, ...seen },
      }));
      on(resetCardsSeenInfo, (state) => ({ ...state, cardsSeenInfo: start.cardsSeenInfo }));
      // `setPaymentDetails` always carries a payment, so forgetting it takes an action of its own.
      on(resetPaymentDetails, (state) => ({ ...state, paymentDetails: null }));
    }),
    { bought: { asked: fetchBoughtPackages, came: setBoughtPackages, failed: boughtPackagesFailed } },
  ),
  onSignOut: 'clear',
};

/**
 * Makes a selector for one field. It also works while the slice or the whole state is missing.
 * Since `??` replaces only null and undefined, a stored count of 0 or an empty list is given as it
 * is.
 */
const field =
  <Name extends keyof OwnerOrderReviewState>(name: Name) =>
  (state: State): OwnerOrderReviewState[Name] =>
    state?.ownerOrderReview?.[name] ?? start[name];

export const OwnerOrderReviewSelectors = {
  getBoughtPackages: field('boughtPackages'),
  getPackageAssignedListingIds: field('packageAssignedListingIds'),
  getMyOrderPaidPackages: field('myOrderPaidPackages'),
  getActivePackageCount: field('activePackageCount'),
  getBenefits: field('benefits'),
  getOwnerPackageCards: field('packageCards'),
  getPaymentDetails: field('paymentDetails'),
  getPayInitData: field('paymentIntiateData'),
  getCardSeenInfo: field('cardsSeenInfo'),
  // Goes through the same fallback, so before the slice is there the status is that of
  // `NOT_ASKED`.
  getBoughtPackagesStatus: (state: State): Asked['status'] => field('requests')(state).bought.status,
};
