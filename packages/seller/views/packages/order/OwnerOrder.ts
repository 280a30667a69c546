import type { ListingRecord } from '../../listings/ListingRecord';
import type { OfferCoupon } from '../pricing/offers';
import type { OrderTerms, OwnerOrderPlan, PricedOrder, SelectedAddOn } from '../pricing/orderPrice';
import type { Voucher } from '../pricing/vouchers';

/** What an owner wants to buy, as the page that leads there tells it. */
export interface OrderWish {
  readonly service?: string;
  /** The key of the package: by default the one that is sold most. */
  readonly packageType?: string;
  readonly item?: Partial<ListingRecord>;
  readonly isCommercial?: boolean;
  /** Where they come from: an upgrade or a renewal has a discount of its own, and no others. */
  readonly originalSource?: string;
  /** In rupees, above 0 once the offer for those about to leave was taken. */
  readonly optOutDiscount?: number;
  /** The offer that it was begun with. By default the one that is chosen now. */
  readonly selectedOffer?: OfferCoupon;
  /** The add-ons that it was begun with. By default those that are chosen now. */
  readonly selectedAddOns?: readonly SelectedAddOn[];
  readonly hook_name?: string;
  readonly hook_screen?: string;
}

/** An order with its one price: whoever shows or sends a part of it takes it from here. */
export interface OwnerOrder extends OrderWish {
  readonly service: string;
  readonly isCommercial: boolean;
  readonly originalSource: string;
  readonly plan: OwnerOrderPlan;
  readonly terms: OrderTerms;
  /** The stage of the discount that shrinks, as it was when the order was priced. */
  readonly countdown?: Voucher;
  readonly price: PricedOrder;
}

/** How a purchase ended. "unconfirmed": the money may be on its way. "left": nothing was paid, and nothing went wrong. */
export type OrderEnd = 'paid' | 'failed' | 'left' | 'unconfirmed';
