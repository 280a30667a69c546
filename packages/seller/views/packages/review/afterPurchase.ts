/*
 * Decides where the owner goes after a purchase, and whether a success sheet or a repost follows.
 * The front is opened first, the sheet is shown over it, and a repost comes last.
 */
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { openOwnerRepost } from '../../listings/listingActions';
import type { ListingRecord } from '../../listings/ListingRecord';
import { openFrontWith } from '../../shared/resets';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { hasAddOnsIncludeBoost } from '../order/addOns';
import type { SelectedAddOn } from '../pricing/orderPrice';
import { listingServiceOf } from './listingServiceOf';
import { showPurchaseSuccess } from './PurchaseSuccessSheet';
import type { ReviewedOrder } from './reviewRoutes';

const source = SCREENS.ORDER_REVIEW_SCREEN;

export const showEnquiries = (): void => openFrontWith({ screen: 'leadsTab' });

/** The owner has said who helped them: back to the start. */
export const goHome = ({ leadBlockerFLow }: ReviewedOrder, addOns: readonly SelectedAddOn[]): void => {
  // Who came from the enquiries goes back to them, without a sheet for a boost.
  if (leadBlockerFLow) return showEnquiries();
  openFrontWith({ source });
  if (hasAddOnsIncludeBoost({ addOns })) showPurchaseSuccess();
};

/** Leads to the listing that has the package now, and to what can be done with it next. */
export const showListing = (
  { leadBlockerFLow, isPaidFlow, item, service = '' }: ReviewedOrder,
  addOns: readonly SelectedAddOn[],
  dispatch: Dispatch<SellerState>,
): void => {
  // Without a listing id there is nothing to repost, so the call does nothing.
  const repost = (): void => {
    if (item?.id) dispatch(openOwnerRepost({ item: item as ListingRecord, service, isPaidFlow }));
  };
  const next = isPaidFlow ? repost : undefined;
  if (leadBlockerFLow) showEnquiries();
  else {
    // Lower case comes first, as `listingServiceOf` compares exactly. An empty service counts as
    // rent.
    const shown = listingServiceOf(service.toLowerCase() || SELLER_CONSTANTS.SERVICE_RENT);
    openFrontWith({ screen: 'listingsTab', params: { service: shown, source } });
    // The repost waits for the sheet to close. Returning here keeps it from also running at once
    // below.
    if (hasAddOnsIncludeBoost({ addOns })) return showPurchaseSuccess(undefined, next);
  }
  next?.();
};
