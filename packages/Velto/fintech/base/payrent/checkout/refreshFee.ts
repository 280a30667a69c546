import type { Store } from 'redux';
import { CouponSelector } from '../../rewards/coupons/CouponSelector';
import type { SuiteState } from '../../shared/state/SuiteState';
import { getCurrentPayment } from '../payment/currentPayment';
import { updateLastOnGoingOrderDetails } from '../state/POCActions';
import type { ConvFeeRequest } from '../state/pocTypes';
import { CheckoutSelectors } from './CheckoutSelectors';
import { fetchConvFeeForCustomCheckoutV2 } from './fetchConvFeeForCustomCheckoutV2';
import { getOrderPayloadIfFromPayAgainCard } from './getOrderPayloadIfFromPayAgainCard';

type Coupons = Pick<ConvFeeRequest, 'isAutoApplyCoupons' | 'currCoupon' | 'isApply'>;

/** The payer's coupons were taken off, and none comes back by itself. */
export const WITHOUT_COUPONS: Coupons = { isAutoApplyCoupons: false };

/** An order takes its coupons along. When it wasn't paid after all, the next try gets one again. */
const hasLostCoupon = (state: SuiteState, payment: Parameters<typeof getCurrentPayment>[1]): boolean =>
  CouponSelector.getAppliedCoupons(state).length === 0 &&
  Boolean(getCurrentPayment(state, payment).fee?.appliedRUCouponCodes?.length);

/**
 * Asks what the payment costs with this card; without a card, what it costs with any. Whether it worked stands in the
 * state: nobody has to wait.
 */
export const refreshFee = async (
  { getState, dispatch }: Pick<Store<SuiteState>, 'getState' | 'dispatch'>,
  iinDetails: ConvFeeRequest['iinDetails'],
  coupons?: Coupons,
): Promise<void> => {
  const state = getState();
  // A subscription is ordered before its card page opens, and has its price.
  if (CheckoutSelectors.paymentRes(state).length > 0) return;
  const paymentFlow = CheckoutSelectors.paymentFlow(state);
  const order = CheckoutSelectors.paymentCardData(state) ?? null;
  const walletId = CheckoutSelectors.selectedWalletId(state);
  const request = {
    ...getOrderPayloadIfFromPayAgainCard(order, paymentFlow),
    fromCheckoutScreen: true,
    paymentFlow,
    iinDetails,
    ...(coupons ?? { isAutoApplyCoupons: hasLostCoupon(state, { paymentFlow, orderDetail: order }) }),
    isWalletSelected: walletId !== undefined,
    walletId,
  };
  try {
    const priced = await fetchConvFeeForCustomCheckoutV2(request, dispatch, paymentFlow, order);
    if (priced.order) dispatch(updateLastOnGoingOrderDetails(priced.order));
  } catch {
    // A newer question has taken this one's place, and answers for both.
  }
};
