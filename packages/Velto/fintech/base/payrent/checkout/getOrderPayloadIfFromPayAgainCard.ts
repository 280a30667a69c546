import { orderPayload } from '../payment/payAgainCards';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import type { ConvFeeRequest, PocOrderDetail } from '../state/pocTypes';

/** A payment that is repeated asks for the fee of its own payee and amount. Spread into each request of the checkout. */
export const getOrderPayloadIfFromPayAgainCard = (
  order: PocOrderDetail | null | undefined,
  flow: PocPaymentFlow | undefined,
): ConvFeeRequest | undefined =>
  order && flow === pocPaymentFlows.PAY_AGAIN_CARD ? orderPayload(order) : undefined;
