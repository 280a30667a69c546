/*
 * Fills the store for the package page and draws nothing. On mount it looks at the state once,
 * turns each gap into a fetch action and dispatches them all; on each focus it clears the selected
 * offer. The shown parts of the page read the results through selectors.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { fetchDashboardProperties } from '../../listings/listingActions';
import { HomeSelectors } from '../../shared/home';
import { getOwnerListingsRequest } from '../../shared/ownerListings';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { UserSelectors } from '../../shared/UserSelectors';
import { fetchOwnerDiscountAndVouchers, resetSelectedOffer } from '../offers/offerActions';
import { OwnerOrderReviewSelectors } from '../owner/ownerOrderReview';
import { fetchBenifitsByCities, fetchOwnerPackageCardData } from '../owner/ownerPackageActions';
import {
  getPackagePricesInfo,
  getPackagePricesInfoComm,
  getPackagePricesStatus,
} from '../owner/packagePrices';
import { fetchOwnerPackagePrices } from '../packageActions';

/** What an owner’s home asks for, too: here for who comes another way. */
const missingOfOwner = (state: SellerState) => [
  ...(isEmpty(OwnerOrderReviewSelectors.getBenefits(state)) ? [fetchBenifitsByCities()] : []),
  ...(isEmpty(HomeSelectors.getFlashDiscountData(state)) ? [fetchOwnerDiscountAndVouchers()] : []),
  ...(['init', 'error'].includes(getOwnerListingsRequest(state).status) ? [fetchDashboardProperties()] : []),
];

/**
 * Prices are asked for when either the homes' or the commercial ones are empty, unless a request
 * is already running. With both empty and the status 'pending', someone who is no owner causes
 * just the card request, which is made on every mount.
 */
const missingIn = (state: SellerState) => [
  ...((isEmpty(getPackagePricesInfo(state)) || isEmpty(getPackagePricesInfoComm(state))) &&
  getPackagePricesStatus(state) !== 'pending'
    ? [fetchOwnerPackagePrices()]
    : []),
  fetchOwnerPackageCardData(),
  ...(UserSelectors.getIsOwner(state) ? missingOfOwner(state) : []),
];

/** Asks for all that a page with an owner’s packages shows. Who comes back to it begins with no other order’s offer. */
export const OwnerPackageDataLoader = () => {
  const dispatch = useSellerDispatch();
  const { getState } = useStore<SellerState>();
  // The list is complete before the first dispatch, so what one action changes can't drop or add
  // another. Reading through getState subscribes to nothing.
  const ask = useEffectEvent(() => {
    for (const action of missingIn(getState())) dispatch(action);
  });
  useEffect(() => ask(), []);
  // useFocusEffect runs again for each new callback while the page has focus, so without
  // useCallback any render would drop the offer just selected. void keeps the result of dispatch
  // from being taken for a cleanup function.
  useFocusEffect(useCallback(() => void dispatch(resetSelectedOffer()), [dispatch]));
  return null;
};
