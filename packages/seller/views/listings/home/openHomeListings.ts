/*
 * Makes the thunks behind the numbers on the seller's home: one leads to the listings that a
 * number counts, the other to the posting page. Both are wrapped in online, which looks at the
 * connection when the thunk runs. If the phone is offline a toast is all that happens: no event is
 * tracked and nothing opens.
 */
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../../shared/analytics';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { openPostingPage } from '../actions/openPostingPage';
import { preSelectListingTab, type ListingsTabRequest } from '../listingActions';
import type { ListingService } from '../listingKeys';

const { INTERNET_ERROR_MESSAGE, SCREEN_NAME_SELLER_HOME } = SELLER_CONSTANTS;
const { DASHBOARD_LISTINGS } = Analytics.EVENT_CATEGORY;
const { ADD_LISTING, VIEWED_LISTINGS } = Analytics.EVENT_ACTION;

type Thunk = (dispatch: Dispatch<SellerState>, getState: () => SellerState) => void;

/** Without a connection there would be nothing to see. */
const online =
  (open: Thunk): Thunk =>
  (dispatch, getState) => {
    if (NetInfoSelectors.isOffline(getState())) dispatch(showNewToast(INTERNET_ERROR_MESSAGE));
    else open(dispatch, getState);
  };

/** From a number on the home to the listings that it counts. */
export const openHomeListings = (request: ListingsTabRequest): Thunk =>
  online((dispatch) => {
    // A request that names its services in filters, as the verification card can send, has neither
    // service nor listingType, so both are undefined in the event.
    trackEvent(DASHBOARD_LISTINGS, VIEWED_LISTINGS, {
      service_type: request.service,
      listing_type: request.listingType,
    });
    // showLoader stands after the spread, so it is true whatever the request says.
    dispatch(preSelectListingTab({ ...request, showLoader: true }));
  });

/** From the place of a number, where there is nothing to count yet. */
export const postFromHome = (service: ListingService, isCommercial: boolean): Thunk =>
  online(() => {
    trackEvent(DASHBOARD_LISTINGS, ADD_LISTING, { service_type: service });
    openPostingPage({ service, isCommercial, sourceScreen: SCREEN_NAME_SELLER_HOME });
  });
