/*
 * Turns the back end's loose answer into typed payments, so that the rest of the history need not
 * check fields again. readTransactions takes the list, skips records whose order has no usable id,
 * and passes the others through readOrder and readSteps. Absent numbers and times become
 * undefined, while texts are always strings. The helpers below decide what counts as an id, a time
 * or a discount.
 */
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import {
  fieldsOf,
  numberIn,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { readSteps, type OrderStep } from '../payrent/outcome/orderSteps';

type Id = number | string;
type Time = number | string;

/** What was bought or paid, under the back end's names. It tells more than is named here. */
export interface TransactionOrder extends AnswerFields {
  /** The order is known by it everywhere; `orderId` is what people read. */
  readonly id: Id;
  /**
   * Falls back to the id when the back end sends none, so there is always something to show.
   */
  readonly orderId: string;
  readonly orderType: string;
  readonly status: string;
  /** The payment under which a failed payout is told. */
  readonly transactionUuid?: Id;

  // Rupees
  readonly amount?: number;
  readonly totalAmount?: number;
  readonly transactionAmount?: number;
  readonly totalPremiumAmount?: number;
  readonly convenienceFees?: number;
  /**
   * Holds only discounts with an amount other than zero.
   */
  readonly discountList: readonly { readonly name: string; readonly amount: number }[];

  readonly rentTypeId?: number;
  readonly insurancePlanId?: number;
  readonly paymentModeId?: number;

  /**
   * Times stay as they were sent, a number or a text; nothing here parses them.
   */
  readonly createdAt?: Time;
  readonly updatedAt?: Time;
  readonly paymentDate?: Time;
  readonly payoutCreationTime?: Time;
  readonly policyStartDate?: Time;
  readonly policyEndDate?: Time;
  readonly subscriptionEndDate?: Time;
  readonly subscriptionExpectedEndDate?: Time;
  readonly subscriptionExpiryDate?: Time;

  readonly tenantName: string;
  readonly landlordName: string;
  /** Whom a policy protects. */
  readonly holderName: string;
  readonly payerPhone: string;
  readonly payee: { readonly upi: string; readonly accountNumber: string; readonly ifscCode: string };
  readonly utr: string;
  readonly walletName: string;
  readonly gatewayPaymentId: string;
  /** Empty unless a card has paid. */
  readonly card: AnswerFields;

  readonly policyNumber: string;
  readonly proposalNumber: string;
  readonly docUrl: string;
  readonly subscriptionReceiptUrl: string;

  /** Months. */
  readonly validity?: number;
  readonly usedDiscount?: number;
  readonly maxDiscount?: number;
  /** In percent. */
  readonly discount?: number;
}

/** A payment of the history, with the way that its money has taken so far. */
export interface TransactionRecord {
  readonly order: TransactionOrder;
  /** Oldest first. */
  readonly orderStatus: readonly OrderStep[];
  /** Rupees, of a premium plan. */
  readonly totalAmount?: number;
}

/**
 * Zero is a valid id, so a plain truth test would not do. Null, an empty text and objects are
 * refused.
 */
export const isId = (value: unknown): value is Id =>
  typeof value === 'number' || (typeof value === 'string' && value !== '');

/**
 * Account numbers, phones and references may come as numbers or as texts. 12345 becomes '12345',
 * and what is neither becomes ''.
 */
const idText = (value: unknown): string => (isId(value) ? String(value) : '');

/**
 * An empty text becomes undefined, not ''. Fallbacks with ?? depend on that: an empty paymentDate
 * gives way to createdAt on the receipt, and an empty subscriptionEndDate to the next name for the
 * end.
 */
const timeOf = (value: unknown): Time | undefined => (isId(value) ? value : undefined);

/**
 * Anything but an array counts as no discounts. Amounts of 50, 0 and none leave one entry, that of
 * 50.
 */
const readDiscounts = (discounts: unknown): TransactionOrder['discountList'] => {
  const { appliedDiscounts } = fieldsOf(discounts);
  return (Array.isArray(appliedDiscounts) ? appliedDiscounts : []).map(fieldsOf).flatMap((discount) => {
    const amount = numberIn(discount.amount);
    return amount ? [{ name: textOf(discount.displayName), amount }] : [];
  });
};

/**
 * The sent fields are spread first, so the checked ones replace them and the unnamed ones stay
 * readable as unknown. The id comes as an argument because the caller has already checked it. The
 * holder's name is taken from userDto, then from userName.
 */
const readOrder = (order: AnswerFields, id: Id): TransactionOrder => {
  // The name is plural and oddly spelled in the answer, yet it is read as one object. It must stay
  // as it is, or the payee comes out empty.
  const payee = fieldsOf(order.landLordbankAccounts);
  const payment = fieldsOf(order.paymentResponse);
  return {
    ...order,
    id,
    orderId: idText(order.orderId) || String(id),
    orderType: textOf(order.orderType),
    status: textOf(order.status),
    transactionUuid: timeOf(order.transactionUuid),
    amount: numberIn(order.amount),
    totalAmount: numberIn(order.totalAmount),
    transactionAmount: numberIn(order.transactionAmount),
    totalPremiumAmount: numberIn(order.totalPremiumAmount),
    convenienceFees: numberIn(order.convenienceFees),
    discountList: readDiscounts(order.discounts),
    rentTypeId: numberIn(order.rentTypeId),
    insurancePlanId: numberIn(order.insurancePlanId),
    paymentModeId: numberIn(order.paymentModeId),
    createdAt: timeOf(order.createdAt),
    updatedAt: timeOf(order.updatedAt),
    paymentDate: timeOf(order.paymentDate),
    payoutCreationTime: timeOf(order.payoutCreationTime),
    policyStartDate: timeOf(order.policyStartDate),
    policyEndDate: timeOf(order.policyEndDate),
    subscriptionEndDate: timeOf(order.subscriptionEndDate),
    subscriptionExpectedEndDate: timeOf(order.subscriptionExpectedEndDate),
    subscriptionExpiryDate: timeOf(order.subscriptionExpiryDate),
    tenantName: textOf(order.tenantName),
    landlordName: textOf(order.landlordName),
    holderName: textOf(fieldsOf(order.userDto).fullName) || textOf(order.userName),
    payerPhone: idText(fieldsOf(fieldsOf(order.paymentDto).payerDetail).phone),
    payee: {
      upi: textOf(payee.upi),
      accountNumber: idText(payee.accountNumber),
      ifscCode: textOf(payee.ifscCode),
    },
    utr: idText(order.utr),
    walletName: textOf(order.walletName),
    gatewayPaymentId: idText(payment.gatewayPaymentId),
    card: fieldsOf(payment.paymentCardDto),
    policyNumber: idText(order.policyNumber),
    proposalNumber: idText(order.proposalNumber),
    docUrl: textOf(order.docUrl),
    subscriptionReceiptUrl: textOf(order.subscriptionReceiptUrl),
    validity: numberIn(order.validity),
    usedDiscount: numberIn(order.usedDiscount),
    maxDiscount: numberIn(order.maxDiscount),
    discount: numberIn(order.discount),
  };
};

export interface TransactionsAnswer {
  readonly data: readonly TransactionRecord[];
  /** As many as the back end has sent, those without an order included. */
  readonly received: number;
  /**
   * Undefined when the answer has no usable count; the requests that need a total then reckon one
   * from start and received.
   */
  readonly totalCount: number | undefined;
}

/** Throws when there is no list. What has no order is nobody's payment. */
export const readTransactions = (answer: unknown): TransactionsAnswer => {
  const { data, totalCount } = fieldsOf(answer);
  const records = recordsOf(data);
  // An empty array from flatMap removes a record. Three records with the ids 7, '' and none give
  // one payment, while received stays 3, which keeps the paging in step with the back end.
  return {
    data: records.flatMap(({ order: sent, orderStatus, totalAmount }) => {
      // The steps may lie beside the order or inside it; those beside it win unless they are null
      // or absent.
      const order = fieldsOf(sent);
      return isId(order.id)
        ? [
            {
              order: readOrder(order, order.id),
              orderStatus: readSteps(orderStatus ?? order.orderStatus),
              totalAmount: numberIn(totalAmount),
            },
          ]
        : [];
    }),
    received: records.length,
    totalCount: numberIn(totalCount),
  };
};

/**
 * Not the same set as BY_ORDER in the status titles: a device protection is named as a policy, but
 * its status comes from the last step of its money.
 */
const PROTECTIONS: readonly string[] = [
  orderTypes.RENT_PROTECT,
  orderTypes.CYBER_INSURANCE,
  orderTypes.DEVICE_PROTECT,
];

/**
 * Any text may be asked about, also an empty or unknown type, which gives false.
 */
export const isProtection = (orderType: string): boolean => PROTECTIONS.includes(orderType);
