/*
 * Pairs extra products with the homes that can still take them, then keeps the pairs that have a
 * price. filterBoostListing walks the fixed list of add-ons and picks one home for each, without
 * looking at prices. getAddOnOffers runs it on the listings from the store and looks up the price
 * by the home's service and the add-on's key. The order of the list is the order of the result.
 */
import { createSelector } from '@reduxjs/toolkit';
import { hasAddOn, isListActive, isListUnderReview } from '../../packages/listingPackage';
import { getPackagePricesInfo, type PackagePriceInfo } from '../../packages/owner/packagePrices';
import { HOME_OFFER_TEXTS } from '../../packages/home/HOME_OFFER_TEXTS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { hookNames } from '../../shared/sellerEvents';
import { getListingsToChoose } from '../chosen/chosenListing';
import { isCommercial, type ListingToChoose } from '../chosen/ownerListingChoice';
import { packageServiceOf } from './listingPrices';

const { SERVICE_PG, packageTypes } = SELLER_CONSTANTS;
const {
  ADD_FOR_PRICE,
  AM_BANNER_TEXT,
  BOOST_YOUR_LISTING,
  GET_FOR_PRICE,
  GET_PROPERTY_INSIGHT_REPORT,
  MATCHING_BUYERS_TITLE,
  PROPERTY_PS,
} = HOME_OFFER_TEXTS;

interface AddOn {
  /** Of its package. */
  readonly key: string;
  /**
   * Some headers differ for rent and sale; those that don't are wrapped in a function that ignores
   * the flag, so callers can treat them alike.
   */
  readonly header: (isRent: boolean) => string;
  readonly buttonTitle: (price: string) => string;
  /** Among events. */
  readonly banner: string;
  /**
   * Differs from banner for matching buyers alone; the other add-ons use one name for both.
   */
  readonly hookName: string;
}

/** What can be bought for a home besides its package, in the order in which it is offered. */
const ADD_ONS: readonly AddOn[] = [
  {
    key: packageTypes.BOOST_LISTING,
    header: () => BOOST_YOUR_LISTING,
    buttonTitle: ADD_FOR_PRICE,
    banner: hookNames.boostBanner,
    hookName: hookNames.boostBanner,
  },
  {
    key: packageTypes.MATCHING_BUYER,
    header: MATCHING_BUYERS_TITLE,
    buttonTitle: ADD_FOR_PRICE,
    banner: hookNames.matchingBanner,
    hookName: hookNames.MB_ADD_ON_CAROUSEL,
  },
  {
    key: packageTypes.PHOTOSHOOT,
    header: () => PROPERTY_PS,
    buttonTitle: GET_FOR_PRICE,
    banner: hookNames.psBanner,
    hookName: hookNames.psBanner,
  },
  {
    key: packageTypes.AUDIENCE_MAXIMIZER,
    header: AM_BANNER_TEXT,
    buttonTitle: GET_FOR_PRICE,
    banner: hookNames.amBanner,
    hookName: hookNames.amBanner,
  },
  {
    key: packageTypes.PROPERTY_REPORT,
    header: () => GET_PROPERTY_INSIGHT_REPORT,
    buttonTitle: GET_FOR_PRICE,
    banner: hookNames.propertyBanner,
    hookName: hookNames.propertyBanner,
  },
];

export interface AddOnOffer extends AddOn {
  readonly listing: ListingToChoose;
}

/**
 * Commercial and PG listings are left out whatever their status; others must be active or under
 * review.
 */
const takesAddOns = (listing: ListingToChoose): boolean =>
  !isCommercial(listing) &&
  listing.serviceKey !== SERVICE_PG &&
  (isListActive(listing) || isListUnderReview(listing));

/** Each add-on with the first home that hasn’t got it. */
export const filterBoostListing = (listings: readonly ListingToChoose[]): readonly AddOnOffer[] =>
  ADD_ONS.flatMap((addOn) => {
    // If home 1 has the boost, home 2 has boost and matching buyers, and home 3 has nothing, the
    // boost goes to home 3 and matching buyers to home 1.
    const listing = listings.find((one) => takesAddOns(one) && !hasAddOn(one, addOn.key));
    return listing ? [{ ...addOn, listing }] : [];
  });

export type PricedAddOn = AddOnOffer & { readonly price: PackagePriceInfo };

/** Those that are sold for that home. */
export const getAddOnOffers = createSelector(
  [getListingsToChoose, getPackagePricesInfo],
  (listings, { results }): readonly PricedAddOn[] =>
    filterBoostListing(listings).flatMap((offer) => {
      // The home is already chosen here: without a price for its service the add-on is dropped,
      // not moved to another home. Prices are keyed in upper case, so 'rent' is looked up as
      // 'RENT'.
      const price = results?.[packageServiceOf(offer.listing).toUpperCase()]?.[offer.key];
      // A missing price and a discounted price of 0 both drop the offer.
      return price?.discountedPrice ? [{ ...offer, price }] : [];
    }),
);
