/*
 * Effects that get an order review ready. One asks on opening for data the store lacks and, where
 * needed, creates an opportunity. Another keeps the selected offer valid and picks a first one,
 * and the third puts the recommended add-on on the order. They talk to the page only through the
 * store: what they dispatch comes back to it in the next order. Their bodies are effect events, so
 * they read the latest values while only the listed dependencies decide when they run.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { getPaymentsFor } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getOfferToSelect, getOwnerOffers, isSameOffer } from '../offers/getOwnerOffers';
import {
  fetchOwnerDiscountAndVouchers,
  fetchRenewDiscount,
  fetchUpsellDiscount,
  resetSelectedAddOn,
  resetSelectedOffer,
  setSelectedAddOn,
  setSelectedOffer,
} from '../offers/offerActions';
import type { AddOnCombo, ChosenAddOn } from '../order/addOns';
import { isOfferTooLarge } from '../order/getOwnerOrder';
import type { OwnerOrder } from '../order/OwnerOrder';
import { packageThing } from '../order/ownerPayment';
import { createOpportunityAction } from '../owner/opportunityActions';
import { fetchBenifitsByCities } from '../owner/ownerPackageActions';
import { getPackagePricesInfo } from '../owner/packagePrices';
import { fetchOwnerPackagePrices } from '../packageActions';
import { isPckgMatchingBuyers } from '../packageKinds';
import { getDiscountData } from '../pricing/listingDiscounts';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import type { ReviewedOrder } from './reviewRoutes';

const { OWNER_RENEW_BANNER, OWNER_UPSELL_BANNER, SERVICE_RENT } = SELLER_CONSTANTS;

const { getFlashDiscountData, getOwnerRenewData, getOwnerUpsellData } = HomeSelectors;

/** Who comes by a link finds nothing of what the home has asked for. */
const missingIn = (state: SellerState, { item, originalSource, plan }: OwnerOrder) => [
  ...(getPackagePricesInfo(state).results ? [] : [fetchOwnerPackagePrices()]),
  ...(isEmpty(getFlashDiscountData(state)) ? [fetchOwnerDiscountAndVouchers()] : []),
  ...(originalSource === OWNER_RENEW_BANNER && !getDiscountData(getOwnerRenewData(state), item)
    ? [fetchRenewDiscount()]
    : []),
  ...(originalSource === OWNER_UPSELL_BANNER && !getDiscountData(getOwnerUpsellData(state), item)
    ? [fetchUpsellDiscount()]
    : []),
  ...(isPckgMatchingBuyers({ planName: plan.name }) && isEmpty(state.ownerOrderReview.benefits)
    ? [fetchBenifitsByCities()]
    : []),
];

/** With an opportunity at hand the first press pays. None is made while the listing may be paid already. */
const opportunityFor = (state: SellerState, { item, service }: OwnerOrder, uuid?: string) =>
  HomeSelectors.getOpportunityId(state) !== null || getPaymentsFor(state, [packageThing({ item })]).length
    ? []
    : [
        createOpportunityAction({
          propertyData: { id: item?.id ?? '', isBuy: service !== SERVICE_RENT },
          uuid,
        }),
      ];

/** What a review asks for when it opens. */
export const useReviewStart = (order: OwnerOrder, cityUuid?: string): void => {
  const { dispatch, getState } = useStore<SellerState>();
  const begin = useEffectEvent(() => {
    // A single snapshot decides on all requests. The list is complete before the first dispatch,
    // so no action can change whether a later one is sent.
    const state = getState();
    for (const action of [...missingIn(state, order), ...opportunityFor(state, order, cityUuid)])
      dispatch(action);
  });
  // Runs on mount only. A city chosen or found later doesn't start the requests again, and the
  // opportunity is created with the city known at opening, if any.
  useEffect(() => begin(), []);
};

/** Chooses an offer for who hasn’t chosen one: once a visit, as soon as there are offers. */
export const useFirstOffer = (params: ReviewedOrder, takesOffers: boolean): void => {
  const { dispatch, getState } = useStore<SellerState>();
  const hasOffers = useSellerSelector((state) => takesOffers && getOwnerOffers(state, params).length > 0);
  // One that has run out, or was for another listing.
  const isChosenGone = useSellerSelector((state) => {
    // An empty choice isn't gone, it was never made, so there is nothing to reset. Where the order
    // takes no offers this stays false, and the choice is left alone.
    const chosen = HomeSelectors.getSelectedOffer(state);
    const isOffered = getOwnerOffers(state, params).some(({ coupon }) => isSameOffer(coupon, chosen));
    return takesOffers && !isEmpty(chosen) && !isOffered;
  });
  // Stands before the selecting effect on purpose: effects of one component run in their order. If
  // both are due after the same render, the old offer is cleared first and the new one chosen
  // after it. The other way round, the reset would wipe the fresh choice.
  useEffect(() => {
    if (isChosenGone) dispatch(resetSelectedOffer());
  }, [dispatch, isChosenGone]);

  const select = useEffectEvent(() => {
    // Reads the store as it is now, which includes a reset dispatched just before.
    const found = getOfferToSelect(getState(), params);
    if (!found) return;
    dispatch(setSelectedOffer(found.offer));
    // The found offer is passed in directly, so the check is about this offer. One that is too
    // large stays selected all the same, but the owner isn't told that a discount has been
    // applied.
    const isTooLarge = isOfferTooLarge(getState(), { ...params, selectedOffer: found.offer });
    if (found.isPromised && !isTooLarge) dispatch(showNewToast(REVIEW_TEXTS.DISCOUNT_AUTO_APPLIED));
  });
  // Depends on whether there are offers, not on how many. A list that grows from 2 to 5 leaves
  // hasOffers true, and the owner's own choice isn't overwritten.
  useEffect(() => {
    if (hasOffers) select();
  }, [hasOffers]);
};

/** What is recommended with a package is on its order until the owner takes it off. */
export const useRecommendedAddOn = ({ plan, terms }: OwnerOrder): void => {
  const { dispatch } = useStore<SellerState>();
  const combos = (plan.addOnData ?? []) as readonly AddOnCombo[];
  // A text key for the package and its add-ons: package 12 with add-ons 31 and 40 gives
  // '12,31,40'. The order is built anew time and again, so comparing its objects would run the
  // effect far too often. With neither a package id nor add-ons the key is empty.
  const offered = [plan.data?.packageId, ...combos.map(({ pkg }) => pkg.packageId)].join();
  const select = useEffectEvent(() => {
    const data = terms.isPkgChangeable ? undefined : combos.find(({ isRecommended }) => isRecommended);
    const index = data?.pkg.packageId;
    // Without a recommended add-on, or if it has no package id, the list is empty. It is
    // dispatched even so, which clears what was chosen for the package before.
    const addOns: readonly ChosenAddOn[] = data && index !== undefined ? [{ data, index }] : [];
    dispatch(setSelectedAddOn(addOns));
  });
  // Runs again when the key changes, as after a change of package. An add-on the owner takes off
  // leaves the key as it was, so it isn't put back.
  useEffect(() => {
    if (offered) select();
  }, [offered]);
  // Of this order nothing counts for the next one.
  useEffect(() => () => void dispatch(resetSelectedAddOn()), [dispatch]);
};
