/*
 * Builds an order and its price from the state and a wish, and changes neither. `getPlan` finds
 * the package with its add-ons, `getTerms` gathers discounts, offer, add-ons and tax for that
 * plan, and `priceOrder` makes the sums of both. The plan has to come first, because the
 * countdown's worth and the add-on prices depend on it. An offer that leaves nothing to pay is
 * dropped before the final pricing.
 */
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { getActiveFomoDiscountValue } from '../countdown/ownerFomoDiscounts';
import { getComboMapData, getPackagePricesInfo, getPackagePricesInfoComm } from '../owner/packagePrices';
import { hideDiscountBanners } from '../packageKinds';
import { getDiscountData } from '../pricing/listingDiscounts';
import type { OfferCoupon } from '../pricing/offers';
import {
  isPkgChangeable,
  priceOrder,
  type OrderTerms,
  type OwnerOrderPlan,
  type SelectedAddOn,
} from '../pricing/orderPrice';
import { calculateOwnerVoucherDis } from '../pricing/vouchers';
import { getComboMap, type AddOnCombo } from './addOns';
import type { OrderWish, OwnerOrder } from './OwnerOrder';

const { SERVICE_SELL } = SELLER_CONSTANTS;

/** The package that sells most. */
const BEST_SELLERS = { residential: 'ASSISTED', commercial: 'PREMIUM_PLUS' } as const;

/**
 * An empty service counts as selling, and so does the vocabulary's word for buying; others are
 * just put in lower case. `getPlan` puts the result in upper case again to find the prices.
 */
const serviceOf = ({ service = '' }: OrderWish): string => {
  const word = service.toLowerCase() || SERVICE_SELL;
  return word === SERVICE_TYPE.BUY_LC ? SERVICE_SELL : word;
};

/** The key of the package that is wished for. */
export const packageKeyOf = ({ isCommercial = false, packageType }: OrderWish): string =>
  (packageType || BEST_SELLERS[isCommercial ? 'commercial' : 'residential']).toUpperCase();

/** The same with its price. */
const getPlan = (state: SellerState, wish: OrderWish): OwnerOrderPlan => {
  const { isCommercial = false } = wish;
  const service = serviceOf(wish);
  const name = packageKeyOf(wish);
  // Residential and commercial prices are kept apart. When the service or the package isn't among
  // them, `data` stays undefined and the order is still built.
  const { results } = isCommercial ? getPackagePricesInfoComm(state) : getPackagePricesInfo(state);
  const plan: OwnerOrderPlan = {
    name,
    service,
    data: results?.[service.toUpperCase()]?.[name],
    blockedAllDiscount: hideDiscountBanners({ isCommercial, service, planName: name }),
  };
  // Add-ons are found by the package id in `plan.data`. When there are none, `addOnData` stays
  // absent instead of being an empty list, because `addOnsOf` tests for its presence and an empty
  // list would pass.
  const addOnData = getComboMap({ plan, comboMapData: getComboMapData(state) });
  return addOnData.length ? { ...plan, addOnData } : plan;
};

/** The chosen offer, unless it is for other listings. */
const getOfferFor = (state: SellerState, { item, selectedOffer }: OrderWish): OfferCoupon => {
  // The offer in the wish wins, so a purchase that was begun with one keeps it when the selection
  // in the store changes.
  const chosen = selectedOffer ?? HomeSelectors.getSelectedOffer(state);
  const code = chosen.coupons?.[0]?.code;
  const offer = HomeSelectors.getOwnerOffers(state).find(
    ({ couponCode }) => couponCode && couponCode === code,
  );
  // Only a filled list of listing ids limits an offer. With ['8'], item 7 gets an empty offer and
  // item 8 the chosen one; the ids are compared as text, so the number 8 matches.
  const isForOthers =
    !isEmpty(offer?.listingIds) && !offer?.listingIds?.some((id) => String(id) === wordOf(item?.id));
  return isForOthers ? {} : chosen;
};

/** What is chosen may have been chosen at another price. */
const atPricesNow = (
  chosen: readonly SelectedAddOn[],
  { addOnData = [] }: OwnerOrderPlan,
): readonly SelectedAddOn[] =>
  chosen.map((addOn) => {
    // The package id decides. An add-on that the plan no longer lists keeps the data it was chosen
    // with.
    const isSame = ({ pkg }: AddOnCombo): boolean => pkg.packageId === addOn.data?.pkg?.packageId;
    const data = (addOnData as readonly AddOnCombo[]).find(isSame);
    return data ? { ...addOn, data } : addOn;
  });

/**
 * The countdown is worked out on the package's own price, without add-ons. The tax is that of the
 * residential prices, and that of the commercial ones only where the first have no `taxDto`.
 */
const getTerms = (state: SellerState, wish: OrderWish, plan: OwnerOrderPlan): OrderTerms => {
  const { item, originalSource = '', optOutDiscount = 0 } = wish;
  const selectedOffer = getOfferFor(state, wish);
  const countdown = getActiveFomoDiscountValue(state).otherInfo;
  return {
    flashDiscountData: HomeSelectors.getFlashDiscountData(state),
    optOutDiscount,
    upsellInfo: getDiscountData(HomeSelectors.getOwnerUpsellData(state), item)?.upsellInfo,
    renewInfo: getDiscountData(HomeSelectors.getOwnerRenewData(state), item)?.renewInfo,
    couponCode: selectedOffer.coupons?.[0]?.code,
    isPkgChangeable: isPkgChangeable(originalSource),
    originalSource,
    selectedOffer,
    fomoDiscountedValue: calculateOwnerVoucherDis(plan.data?.discountedPrice ?? 0, countdown),
    selectedAddOns: atPricesNow(wish.selectedAddOns ?? HomeSelectors.getSelectedAddOn(state), plan),
    gst: (getPackagePricesInfo(state).taxDto ?? getPackagePricesInfoComm(state).taxDto)?.gst,
  };
};

/** With its offer the order would cost nothing, and nobody could pay it. */
const isFree = (plan: OwnerOrderPlan, terms: OrderTerms): boolean =>
  Boolean(terms.couponCode && plan.data) && priceOrder(plan, { ...terms, optOutDiscount: 0 }).total <= 0;

/** Whether an offer is worth the whole order: it can’t be used for that. */
export const isOfferTooLarge = (state: SellerState, wish: OrderWish): boolean => {
  // This asks with the offer still in the terms. The result of `getOwnerOrder` couldn't tell, as
  // such an offer is already gone from it.
  const plan = getPlan(state, wish);
  return isFree(plan, getTerms(state, wish, plan));
};

/** The order as it would be made now. Nothing else adds up what an owner pays. */
export const getOwnerOrder = (state: SellerState, wish: OrderWish): OwnerOrder => {
  const { isCommercial = false, originalSource = '' } = wish;
  const plan = getPlan(state, wish);
  const wished = getTerms(state, wish, plan);
  // `isFree` leaves out the opt-out discount, so the offer is judged without it. Both the code and
  // the offer have to go, since `getPaymentBody` reads from both; the other discounts stay.
  const terms = isFree(plan, wished) ? { ...wished, couponCode: undefined, selectedOffer: {} } : wished;
  return {
    ...wish,
    service: serviceOf(wish),
    isCommercial,
    originalSource,
    plan,
    terms,
    countdown: getActiveFomoDiscountValue(state).otherInfo,
    price: priceOrder(plan, terms),
  };
};
