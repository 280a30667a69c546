/*
 * Translates between an ordered protection and its entry in the record of open payments, in both
 * directions.
 */
import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { createPaymentKind } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import type { NewPayment } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { boughtThings } from '../../shared/boughtThings';
import type { InsuranceOrderBody } from '../InsuranceActions';
import { getHeadingBasedOnPlanId } from '../insuranceHeadings';
import type { OrderId } from '../insuranceTypes';

/** Of a protection that is bought alone, in the record of open payments. */
export const protectionPayments = createPaymentKind('PROTECTION');

/** An order with what it buys. */
export interface OrderedProtection extends Pick<
  InsuranceOrderBody,
  'orderType' | 'insurancePlanId' | 'productName'
> {
  readonly entityId: OrderId;
}

export const openProtectionOf = ({
  entityId,
  orderType,
  insurancePlanId,
  productName,
}: OrderedProtection): Omit<NewPayment, 'id' | 'total'> => {
  // The plan's heading comes first, then that of the order type, then the product's own name. Only
  // null and undefined pass on to the next; an empty heading ends the search and leads to "for
  // your protection".
  const name = getHeadingBasedOnPlanId(insurancePlanId) ?? getHeadingBasedOnPlanId(orderType) ?? productName;
  return {
    kind: protectionPayments.kind,
    things: [boughtThings.protection(orderType)],
    orders: [{ entityId, entityType: orderType }],
    what: name ? `for ${name}` : 'for your protection',
  };
};

/**
 * The way back reads the first order alone, which is the one written above. The plan and product
 * name aren't among its fields, so they can't be regained.
 */
export const orderedProtectionOf = ({
  orders,
}: OpenPayment): Pick<OrderedProtection, 'entityId' | 'orderType'> => {
  // The default keeps an empty list of orders from throwing here.
  const [{ entityId, entityType } = {}] = orders;
  return { entityId: entityId as OrderId, orderType: String(entityType) };
};
