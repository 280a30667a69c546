import type { UnknownAction } from 'redux';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { updateCurrentPaymentData, updateLastTranPayload } from '../payment/payAgainCards';
import { fetchConvFee, updateLastTransactions } from '../state/POCActions';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import type { ConvFeeAnswer, ConvFeeRequest, PocOrderDetail } from '../state/pocTypes';
import { CheckoutActions } from './CheckoutActions';

type AddOns = Pick<
  PocOrderDetail,
  'isRentProtectApplied' | 'isCyberInsuranceApplied' | 'isDuruvoZivoApplied'
>;

interface PricedOrder {
  order: PocOrderDetail | null;
  /** Null when the fee couldn't be had. */
  response: ConvFeeAnswer | null;
}

/**
 * Asks for the fee anew: another card, coupon or add-on was chosen. A repeated payment gets it at once, with the add-ons
 * as they were just chosen, here and on its card.
 *
 * Rejects with `RequestDropped` only, when a newer question has taken this one's place: then show no error, and leave the
 * order to the newer one.
 */
export const fetchConvFeeForCustomCheckoutV2 = async (
  request: ConvFeeRequest,
  dispatch: (action: UnknownAction) => unknown,
  paymentFlow: PocPaymentFlow = pocPaymentFlows.PAYMENT_FORM,
  order: PocOrderDetail | null = null,
  chosenAddOns: AddOns = {},
): Promise<PricedOrder> => {
  try {
    const response = await createPromiseDispatch(fetchConvFee, dispatch, request);
    if (paymentFlow !== pocPaymentFlows.PAY_AGAIN_CARD || !order) return { order, response };

    const payload = updateLastTranPayload(response, { ...order, ...chosenAddOns });
    const priced = updateCurrentPaymentData(order, payload);
    dispatch(CheckoutActions.updateCurrentPaymentData(priced));
    dispatch(updateLastTransactions(payload));
    return { order: priced, response };
  } catch (error) {
    if (error instanceof RequestDropped) throw error;
    return { order, response: null };
  }
};
