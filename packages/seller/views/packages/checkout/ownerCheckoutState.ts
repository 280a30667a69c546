import type { CheckoutState } from '@tavreno/common/domain/checkout/variant/checkoutState';
import type { PartialSellerState } from '../../shared/state/SellerState';
import type { OwnerOrder } from '../order/OwnerOrder';

/** What the checkout of packages keeps beside the rest. */
export interface OwnerCheckoutFields {
  /** What is paid. */
  readonly orderDetailInfo: OwnerOrder | null;
  readonly isHeaderPayDetailVisible: boolean;
}

export type OwnerCheckoutState = CheckoutState & OwnerCheckoutFields;

export const NO_OWNER_CHECKOUT: OwnerCheckoutFields = {
  orderDetailInfo: null,
  isHeaderPayDetailVisible: false,
};

export const getOrderDetailInfo = (state: PartialSellerState): OwnerOrder | null =>
  state?.customNonPocCheckout?.orderDetailInfo ?? null;
/** A package is being paid, or the back end is asked whether it was. */
export const getIsBuying = (state: PartialSellerState): boolean =>
  getOrderDetailInfo(state) !== null || state?.ownerPayment?.isVerifying === true;
export const getIsHeaderPayDetailVisible = (state: PartialSellerState): boolean =>
  state?.customNonPocCheckout?.isHeaderPayDetailVisible ?? false;

/** Rupees: what the owner has been shown, and from the moment the order is made, what that costs. */
export const getPackagePayableAmount = (state: PartialSellerState): number | undefined => {
  const { razorPayConfig, orderDetailInfo } = state?.customNonPocCheckout ?? {};
  return razorPayConfig?.order_id ? razorPayConfig.amount : orderDetailInfo?.price.total;
};
