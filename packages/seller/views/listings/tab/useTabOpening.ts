/*
 * Does what the tab needs apart from its lists, in two thunks: one runs when the tab is mounted,
 * the other each time it gains focus. They work on the store directly, so the component doesn't
 * render again for what they read. A listing left in the state for its reports is picked up on
 * focus, and its sheet is opened.
 */
import { useCallback, useEffect } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isAndroid } from '@tavreno/common/platform/platform';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { openSellerEKyc } from '../../accounts/kyc/openSellerEKyc';
import { KycSellerSelectors } from '../../accounts/kyc/sellerEKyc';
import { OwnerOrderReviewSelectors } from '../../packages/owner/ownerOrderReview';
import { fetchBoughtPackages } from '../../packages/packageActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { setInAppAndShow } from '../../shared/inAppMessages';
import { TRIGGER_POINTS } from '../../shared/shouldShowRatingModal';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { UserSelectors } from '../../shared/UserSelectors';
import { serviceOfListing } from '../card/listingFacts';
import {
  fetchLanguages,
  getUnpaidListingsActivationInfo,
  updateListingItemForReportModal,
} from '../listingActions';
import type { ListingRecord } from '../ListingRecord';
import { ListingSelectors } from '../lists/ListingSelectors';
import { fetchSellerBulkReportAction, fetchSellerReportsCount } from '../reports/reportActions';

/**
 * Returns nothing on purpose: the effects below pass on what dispatch gives back, and React would
 * take a function for a cleanup.
 */
type Thunk = (dispatch: Dispatch<SellerState>, getState: () => SellerState) => void;

/** What the tab needs beside its lists, once. */
const prepare: Thunk = (dispatch, getState) => {
  const state = getState();
  if (UserSelectors.getIsOwner(state)) setInAppAndShow('LISTING_PAGE');
  dispatch(fetchSellerBulkReportAction());
  dispatch(getUnpaidListingsActivationInfo());
  // Asked for only while none are known, so coming back to a newly mounted tab doesn't load them
  // again.
  if (!OwnerOrderReviewSelectors.getBoughtPackages(state).length) dispatch(fetchBoughtPackages());
};

/** Somebody was led here to answer what is reported of a listing. */
const openReports =
  (listing: ListingRecord): Thunk =>
  (dispatch) => {
    // Emptied before the sheet opens, as otherwise the next focus would find the same listing and
    // open it once more. The listing itself is held by the closure and is not lost.
    dispatch(updateListingItemForReportModal({}));
    // Only a true value counts as commercial; a missing field means residential.
    const isCommercial = listing.is_commercial === true;
    const service = serviceOfListing(listing);
    getSellerNavigator()?.navigate('LISTING_REPORT_SHEET', { listing, service, isCommercial });
  };

/** Whenever the tab comes into sight. */
const come: Thunk = (dispatch, getState) => {
  const state = getState();
  const isOwner = UserSelectors.getIsOwner(state);
  const navigator = getSellerNavigator();
  // Without a navigator the check is passed over, and the rest still runs.
  if (navigator && KycSellerSelectors.getShowKyc(state)) openSellerEKyc(navigator);
  dispatch(fetchSellerReportsCount());
  if (isOwner || isBroker(UserSelectors.getUserType(state))) dispatch(fetchLanguages());
  // The optional call lets a native module without this method pass quietly.
  if (isOwner && isAndroid()) NewBridgeModule.processInAppReview?.(TRIGGER_POINTS.TRIGGER_14);
  const reported = ListingSelectors.getListingForReportModal(state);
  // The emptied state is an object without an id, so the key tells whether somebody is waiting for
  // the sheet.
  if ('id' in reported) dispatch(openReports(reported as ListingRecord));
};

/** What either look of the tab asks for and opens by itself. */
export const useTabOpening = (): void => {
  const dispatch = useSellerDispatch();
  useEffect(() => dispatch(prepare), [dispatch]);
  // The callback must keep its identity, because the focus effect runs again whenever it gets a
  // new one, even while the tab stays in sight.
  useFocusEffect(useCallback(() => dispatch(come), [dispatch]));
};
