import { createAction } from '@reduxjs/toolkit';
import type { Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { ListingDiscount, ListingDiscountRecord } from '../pricing/listingDiscounts';
import type { OfferCoupon, OwnerOffer } from '../pricing/offers';
import type { SelectedAddOn } from '../pricing/orderPrice';
import type { SegmentedOffers } from '../pricing/parseSegmentedOffersData';
import type { FlashDiscountData, OwnerVoucher } from '../pricing/vouchers';

// What makes an owner’s packages cheaper.

/** The vouchers of an owner, and the offers for everybody. */
export const fetchOwnerDiscountAndVouchers = createAction('FETCH_OWNER_DISCOUNTS_VOUCHER');
export const flashDiscountFetchedSuccess = createAction<FlashDiscountData>('FLASH_DISCOUNT_FETCHED_SUCCESS');
export const fetchOwnerFestiveDisountSuccess = createAction<{ offers: readonly OwnerOffer[] }>(
  'FETCH_OWNER_FESTIVE_DISCOUNT_SUCCESS',
);
/** The stages of a discount that runs out are among the vouchers. */
export const readFomoDiscountData = createAction<{ combinedData: readonly OwnerVoucher[] }>(
  'READ_FOMO_DISCOUNT_DATA',
);

/** Offers for owners like this one. */
export const fetchOwnerDiscountAndVouchersSegmented = createAction('FETCH_OWNER_OFFERS_SEGMENTED');
export const setSegementedOffers = createAction<SegmentedOffers>('SET_SEGMENTED_OFFERS');

export const getPromoBanners = createAction('GET_PROMO_BANNERS');
export const setPromoBanners = createAction<readonly AnswerFields[]>('SET_PROMO_BANNERS');

/** Discounts for whoever renews, or upgrades, the package of one listing. */
export const fetchRenewDiscount = createAction('FETCH_OWNER_RENEW_DISCOUNT');
export const fetchUpsellDiscount = createAction('FETCH_OWNER_UPSELL_DISCOUNT');
/** Looks for the listings that they are for. */
export const fetchDiscountListingInfo = createAction<{ data: readonly ListingDiscount[]; source: string }>(
  'DISCOUNT_LISTING_INFO',
);
export const setRenewDiscount = createAction<readonly ListingDiscountRecord[]>('SET_RENEW_DISCOUNT');
export const setUpsellDiscount = createAction<readonly ListingDiscountRecord[]>('SET_UPSELL_DISCOUNT');

/** An offer for this owner alone. A promise in it learns when it is there, or won’t come. */
export const fetchUserGenericDiscount = createAction<Waiting | undefined>('FETCH_USER_GENERIC_DISCOUNT');
export const setGenericDiscount = createAction<{ genericDiscount: readonly OfferCoupon[] }>(
  'SET_GENERIC_DISCOUNT',
);

/** What an owner has chosen for an order that isn’t made yet. */
export const setSelectedOffer = createAction<OfferCoupon>('SET_SELECTED_OFFER');
export const resetSelectedOffer = createAction('RESET_SELECTED_OFFER');
export const setSelectedAddOn = createAction<readonly SelectedAddOn[]>('SET_SELECTED_ADD_ON');
export const resetSelectedAddOn = createAction('RESET_SELECTED_ADD_ON');
