/*
 * Turns loose answers of the back end into typed policies and payment options. readPolicies sends
 * each record through readPolicy, which drops those without an order id and gives the rest fields
 * of known types; readInsuranceOrder returns what the checkout needs or undefined. Further fields
 * of a policy, its order and its steps are kept, since the original is spread first and the read
 * values are laid over it.
 */
import type { GatewayOptions } from '@tavreno/common/domain/checkout/gatewayContract';
import {
  fieldsOf,
  numberIn,
  numberOf,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import type { OrderId, Policy, PolicyStep } from '../insuranceTypes';

/**
 * 0 is an id, an empty string isn't.
 */
const idOf = (value: unknown): OrderId | undefined =>
  typeof value === 'number' || (typeof value === 'string' && value !== '') ? value : undefined;

const dateOf = (value: unknown): number | string | undefined =>
  typeof value === 'number' || typeof value === 'string' ? value : undefined;

/**
 * A step without a stateId becomes null instead of being left out, so the others keep their places
 * in orderStatus.
 */
const readStep = (entry: unknown): PolicyStep | null => {
  const step = fieldsOf(entry);
  const stateId = numberIn(step.stateId);
  if (stateId === undefined) return null;
  return { ...step, stateId, statusId: numberOf(step.statusId), date: dateOf(step.date) };
};

/**
 * Gives a list of one or none, which flatMap joins. The order's `id` serves where orderId is
 * missing.
 */
const readPolicy = (policy: AnswerFields): Policy[] => {
  const order = fieldsOf(policy.order);
  const orderId = idOf(order.orderId) ?? idOf(order.id);
  if (orderId === undefined) return [];
  return [
    {
      ...policy,
      order: {
        ...order,
        orderId,
        orderType: textOf(order.orderType),
        status: textOf(order.status),
        insurancePlanId: numberIn(order.insurancePlanId),
        policyNumber: textOf(order.policyNumber),
        productName: textOf(order.productName),
        productCode: textOf(order.productCode),
        planCode: textOf(order.planCode),
        policyStartDate: dateOf(order.policyStartDate),
        policyEndDate: dateOf(order.policyEndDate),
        paymentModeId: numberIn(order.paymentModeId),
        autoRenew: order.autoRenew === true,
        userName: textOf(order.userName),
        userDto: fieldsOf(order.userDto),
        docUrl: textOf(order.docUrl),
      },
      orderStatus: Array.isArray(policy.orderStatus) ? policy.orderStatus.map(readStep) : [],
    },
  ];
};

/** One for each order. Throws when there is no list. */
export const readPolicies = (answer: unknown): readonly Policy[] => {
  const policies = recordsOf(fieldsOf(answer).data).flatMap(readPolicy);
  // Keyed by text, so 7 and '7' are one order. Of duplicates the last one wins, in the place of
  // the first.
  return [...new Map(policies.map((policy) => [String(policy.order.orderId), policy])).values()];
};

/**
 * Holds two ids that must not be swapped: entityId comes from the answer's data, order_id in the
 * options from its payment part.
 */
export interface PayableOrder {
  readonly entityId: OrderId;
  readonly options: GatewayOptions;
}

/** Nothing, when the answer doesn't tell what is to be paid, or for which order. */
export const readInsuranceOrder = (answer: unknown, orderType = ''): PayableOrder | undefined => {
  const { initiatePaymentResponse, entityId } = fieldsOf(fieldsOf(answer).data);
  const { apiKeyId, amount, orderId, payerDetail, subscriptionId } = fieldsOf(initiatePaymentResponse);
  const id = idOf(entityId);
  const rupees = Number(amount);
  // Written as !(rupees > 0) so that NaN is turned away too: a missing amount or 'abc' fails just
  // as 0 does.
  if (id === undefined || !textOf(orderId) || !(rupees > 0)) return undefined;
  const { email, phone } = fieldsOf(payerDetail);
  return {
    entityId: id,
    options: {
      description: '',
      currency: 'INR',
      key_id: textOf(apiKeyId),
      amount: rupees,
      order_id: textOf(orderId),
      email: textOf(email),
      contact: textOf(phone),
      orderType,
      subscription_id: textOf(subscriptionId) || undefined,
    },
  };
};
