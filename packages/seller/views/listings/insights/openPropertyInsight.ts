/*
 * Opens the insight screen for a listing: asks for its data first, then navigates, then records
 * the click. Without a navigator the screen stays shut, but the request and the event still go
 * out.
 */
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { getDetailPropertInsiteData } from '../listingActions';
import type { ListingRecord } from '../ListingRecord';

const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;

/** Shows how many people see a listing. */
export const openPropertyInsight = (
  listing: ListingRecord,
  service: string,
  dispatch: Dispatch<SellerState>,
): void => {
  // A listing without an id causes no request, no navigation and no event.
  if (!listing.id) return;
  dispatch(getDetailPropertInsiteData({ listingId: listing.id }));
  getSellerNavigator()?.navigate('PROPERTY_INSIGHT', { listing, service });
  trackEvent(EVENT_CATEGORY.OWNER_PAYMENT, EVENT_ACTION.PROP_INSIGHTS_CLICK);
};
