/*
 * Tells which sector the listings tab shows and switches between homes and commercial listings. A
 * switch clears the filters of the service, stores the new sector and fetches the first page
 * there, in that order.
 */
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { fetchOwnerPackagePrices } from '../../packages/packageActions';
import { getPackagePricesInfo, getPackagePricesInfoComm } from '../../packages/owner/packagePrices';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { defaultFilterOnSwitch } from '../filters/queryBuilders';
import {
  fetchCommercialSellerListing,
  fetchSellerListings,
  resetFiltersListings,
  resetPropertInsightData,
  updateListingPropertyCategoryTypeId,
} from '../listingActions';
import type { ListingService } from '../listingKeys';
import { ListingSelectors } from '../lists/ListingSelectors';

const { COMMERCIAL } = PROPERTY_CATEGORY_TYPES;
const { SERVICE_BUY, SERVICE_PG } = SELLER_CONSTANTS;

/** Whether the tab shows commercial listings. */
export const isCommercialShown = (state: SellerState): boolean =>
  ListingSelectors.getPropertyCategoryTypeId(state) === COMMERCIAL.id;

type Thunk = (dispatch: Dispatch<SellerState>, getState: () => SellerState) => void;

/** Nothing narrows the service any more. */
const resetFilters =
  (service: ListingService): Thunk =>
  (dispatch, getState) => {
    // Taken before anything is dispatched, so the checks below see the sector that is being left.
    const state = getState();
    dispatch(resetFiltersListings({ service }));
    if (!UserSelectors.getIsOwner(state)) return;
    // One missing set of prices, for homes or commercial, is enough to fetch.
    if (isEmpty(getPackagePricesInfo(state)) || isEmpty(getPackagePricesInfoComm(state)))
      dispatch(fetchOwnerPackagePrices());
    if (!isCommercialShown(state)) dispatch(resetPropertInsightData());
  };

/** Homes, or commercial listings: of these there are no PGs. The other sector shows all that the seller has there. */
export const switchCategory =
  (service: ListingService, propertyCategoryTypeId: string): Thunk =>
  (dispatch, getState) => {
    const isCommercial = propertyCategoryTypeId === COMMERCIAL.id;
    // Pills also tell of a choice that somebody else has made.
    if (isCommercial === isCommercialShown(getState())) return;
    // A switch to commercial from the PG tab goes on with buy, so the reset and the fetch concern
    // buy; rent stays rent.
    const next = isCommercial && service === SERVICE_PG ? SERVICE_BUY : service;
    // Has to come before the sector is stored, since resetFilters reads the old one: leaving
    // homes, an owner’s insight data is reset; leaving commercial, it is not.
    dispatch(resetFilters(next));
    dispatch(updateListingPropertyCategoryTypeId({ propertyCategoryTypeId }));
    const fetch = isCommercial ? fetchCommercialSellerListing : fetchSellerListings;
    dispatch(fetch(1, next, defaultFilterOnSwitch(next), true));
  };
