/*
 * Answers a touch on a listing, either with a toast for a deleted commercial one or with its page.
 * On the second way a trace is begun, the navigator is sent off and analytics get the view, in
 * that order.
 */
import { startTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { ListingStore, ListingTarget } from '../actions/ListingAction';
import { getListingDataForGALabel } from '../card/listingEvents';

const { COMM_DELETED_PROPERTY_VIEW_MESSAGE, LISTING_TYPE_DELETED } = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = Analytics;
const { LISTINGS_TAB } = SCREENS;

/** The listing's own page. Of a deleted commercial one nothing is left to see. */
export const openListingPage = (
  { listing, service, isCommercial }: ListingTarget,
  { dispatch }: Pick<ListingStore, 'dispatch'>,
): void => {
  // Leaves before the trace and the event, so that a refused opening counts as no view.
  if (isCommercial && listing.status === LISTING_TYPE_DELETED)
    return void dispatch(showNewToast(COMM_DELETED_PROPERTY_VIEW_MESSAGE));
  startTrace(TraceKeys.LISTING_DETAIL);
  getSellerNavigator()?.navigate('propDetails', {
    id: listing.id,
    type: service,
    isCommercial,
  });
  // Later spreads win: the listing's own fields go over the fixed label, and the tab's name goes
  // over both.
  trackEvent(EVENT_CATEGORY.LISTINGS, EVENT_ACTION.VIEWED_DEDICATED_LISTING, {
    ...EVENT_LABEL.dedicatedListingLabel,
    ...getListingDataForGALabel(listing, service),
    from: LISTINGS_TAB,
    screen: LISTINGS_TAB,
  });
};
