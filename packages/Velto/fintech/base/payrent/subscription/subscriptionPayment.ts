import { createPaymentKind } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import type { NewPayment } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { boughtThings } from '../../shared/boughtThings';
import { getPaiseOf, type PaymentInput } from '../payment/getPaymentOptions';

/** Of a subscription that is bought alone, in the record of open payments. */
export const subscriptionPayments = createPaymentKind('SUBSCRIPTION');

export interface SubscriptionFacts {
  /** Of the subscription that its payer had before. */
  readonly endDate?: OptionalTime;
}

export const openSubscriptionOf = (
  responseDtos: PaymentInput['responseDtos'],
  facts: SubscriptionFacts,
): NewPayment => ({
  id: responseDtos[0]?.initiatePaymentResponse?.orderId ?? '',
  kind: subscriptionPayments.kind,
  things: [boughtThings.subscription],
  orders: responseDtos.map(({ entityId, entityType }) => ({ entityId, entityType })),
  total: getPaiseOf(responseDtos) / 100,
  what: 'for your subscription',
  facts,
});
