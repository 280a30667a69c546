import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** The orders that pay somebody else. The others are add-ons. */
export const tavrenoRentTypes: readonly string[] = [orderTypes.TAVRENO_RENT];

/** What was paid for, as the verified payment tells it. A part that wasn't is absent. */
export interface PaymentSignatureSplit {
  rentData?: AnswerFields;
  rentProtectData?: AnswerFields;
  pocSubscriptionData?: AnswerFields;
  cyberInsuranceData?: AnswerFields;
}

const PARTS: Record<keyof PaymentSignatureSplit, readonly string[]> = {
  rentData: tavrenoRentTypes,
  rentProtectData: [orderTypes.RENT_PROTECT],
  pocSubscriptionData: [orderTypes.CREDIT_PLUS_SUBSCRIPTION],
  cyberInsuranceData: [orderTypes.CYBER_INSURANCE],
};

export const parsePaymentSignatureData = (entries: unknown): PaymentSignatureSplit => {
  const orders = Array.isArray(entries) ? entries.map(fieldsOf) : [];
  const found = Object.entries(PARTS).map(
    ([part, types]) => [part, orders.find(({ entityType }) => types.includes(textOf(entityType)))] as const,
  );
  return Object.fromEntries(found.filter(([, order]) => order));
};

export interface ReceiptInfo {
  amount?: unknown;
  rentTypeId?: unknown;
  transactionDate?: unknown;
  landlordName?: unknown;
  tenantName?: unknown;
  upi?: unknown;
  accountNumber?: unknown;
  utr?: unknown;
  status?: unknown;
  transientDiscount?: unknown;
}

/** What the receipt on the success page shows of an order. */
export const getReceiptInfoFromOrder = (order: unknown): ReceiptInfo => {
  const { amount, rentTypeId, paymentDate, landlordName, tenantName, utr, status, ...rest } = fieldsOf(order);
  const { upi, accountNumber } = fieldsOf(rest.landLordbankAccounts);
  return {
    amount,
    rentTypeId,
    transactionDate: paymentDate,
    landlordName,
    tenantName,
    upi,
    accountNumber,
    utr,
    status,
    transientDiscount: rest.transientDiscountAmount,
  };
};
