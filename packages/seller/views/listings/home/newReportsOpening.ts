/*
 * Opens the report sheet for the first of the open reports when there are new ones, and marks them
 * as shown just before.
 */
import type { HomeOpening } from '../../home/HomeSection';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { newReportsShown } from '../reports/reportActions';
import { SellerReportsSelectors } from '../reports/sellerReports';

const { getOpenReports, hasNewReports } = SellerReportsSelectors;

/** What people have reported since: the listing with most reports first. */
export const newReportsOpening: HomeOpening = {
  key: 'newReports',
  isDue: (state) => hasNewReports(state) && getOpenReports(state).length > 0,
  after: 3000,
  open: () => (dispatch, getState) => {
    // Read anew, because the reports may have changed since isDue was asked. If none is left,
    // nothing is marked as shown.
    const listing = getOpenReports(getState())[0]?.listing;
    if (!listing) return;
    dispatch(newReportsShown());
    getSellerNavigator()?.navigate('LISTING_REPORT_SHEET', {
      listing,
      service: listing.type,
      isCommercial: false,
    });
  },
};
