import type { Store } from 'redux';
import type { SuiteState } from '../shared/state/SuiteState';
import { updateLastOnGoingOrderDetails } from '../payrent/state/POCActions';
import type { ConvFeeRequest } from '../payrent/state/pocTypes';
import { CheckoutSelectors } from './CheckoutSelectors';
import { fetchConvFeeForCustomCheckoutV2 } from './fetchConvFeeForCustomCheckoutV2';
import { getOrderPayloadIfFromPayAgainCard } from './getOrderPayloadIfFromPayAgainCard';

/**
 * Asks what the payment costs with this card; without a card, what it costs with any. Whether it worked stands in the
 * state: nobody has to wait.
 */
export const refreshFee = async (
  { getState, dispatch }: Pick<Store<SuiteState>, 'getState' | 'dispatch'>,
  iinDetails: ConvFeeRequest['iinDetails'],
  coupons: Pick<ConvFeeRequest, 'isAutoApplyCoupons' | 'currCoupon' | 'isApply'> = {},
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
    ...coupons,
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
