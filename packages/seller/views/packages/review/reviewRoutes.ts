import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import type { OwnerStatusChange } from '../../listings/listingActions';
import type { ListingRecord } from '../../listings/ListingRecord';
import type { OfferWish } from '../offers/getOwnerOffers';
import type { OrderWish } from '../order/OwnerOrder';
import type { OfferCoupon } from '../pricing/offers';

/** What an owner is about to buy, and how they have come to it. */
export interface ReviewedOrder extends OfferWish, Omit<OrderWish, 'optOutDiscount' | 'selectedAddOns'> {
  /** The offer that the page before has reckoned with. */
  autoSelectBestOffer?: boolean;
  bestPreSelectOffer?: OfferCoupon | null;
  /** Where they come from, for events. */
  from?: string;
  screen?: string;
  /** The listing goes live before it is paid for. */
  statusChangeRequest?: OwnerStatusChange;
  /** Enquiries wait for the package: they are shown next. */
  leadBlockerFLow?: boolean;
  /** A paid listing can be posted anew next. */
  isPaidFlow?: boolean;
}

/** The same, while the listing is still open. */
export interface ListingSelection extends Omit<ReviewedOrder, 'item'> {
  listings: readonly ListingRecord[];
  gaLabel?: Label;
}

export interface ReviewRoutes {
  ORDER_REVIEW: ReviewedOrder | undefined;
  ORDER_REVIEW_SCREEN: ReviewedOrder | undefined;
  PROERTY_SELECTION_SCREEN: ListingSelection;
  PROPERTY_SELECTION: ListingSelection;
}
