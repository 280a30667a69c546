import { MULTI_VARIANT_EXP } from '@tavreno/common/shared/constants/experiments';
import type { Ajax } from '@tavreno/common/frame/network/ajax';
import { encryptRequestedBody } from '@tavreno/common/frame/network/sealing/sealedRequests';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { filterTheCreateOrderBody } from '../state/filterTheCreateOrderBody';
import type { Id, TpBuyingProduct, TpOrderRequest } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { getTpCreateOrderUrl } from './tpCheckoutUrls';

export const postPlanOrder = (body: TpOrderRequest, state: PremiumState, ajax: Ajax) =>
  ajax.post<unknown>(getTpCreateOrderUrl(), encryptRequestedBody(filterTheCreateOrderBody(body), state), {
    ...headersWithAuthToken(state),
    premium_max_cap_discount_exp: body.maxCapDiscountExp ?? MULTI_VARIANT_EXP.DEFAULT,
  });

interface PlanOrder {
  /** Of the gateway. */
  readonly order_id: string;
  /** In rupees. */
  readonly price: number;
  readonly ids: Pick<TpBuyingProduct, 'orderId' | 'userId' | 'entityId'>;
}

/** Nothing, when the order can't be paid. */
export const readPlanOrder = (answer: unknown): PlanOrder | undefined => {
  const { initiatePaymentResponse, orderId, userId, entityId } = fieldsOf(fieldsOf(answer).data);
  const payment = fieldsOf(initiatePaymentResponse);
  const [order_id, price] = [textOf(payment.orderId), Number(payment.amount)];
  if (!order_id || !(price > 0)) return undefined;
  return { order_id, price, ids: { orderId: orderId as Id, userId: userId as Id, entityId: entityId as Id } };
};
