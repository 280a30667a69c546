import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { Refused } from '../../shared/Refused';
import type {
  AppliedDiscount,
  ConvFee,
  ConvFeeAnswer,
  InitiatePaymentResponse,
  InitiatePaymentResult,
} from '../state/pocTypes';
import { tavrenoRentTypes } from './paymentOutcome';

// What the back end says of a fee and of an order, once its seal is open.

const listOf = (value: unknown): AnswerFields[] => (Array.isArray(value) ? value.map(fieldsOf) : []);

/** Amounts come as numbers or as text. NaN when there is none. */
const rupeesOf = (value: unknown): number =>
  typeof value === 'number' || (typeof value === 'string' && value.trim()) ? Number(value) : NaN;

const idOf = (value: unknown): number | string | undefined =>
  typeof value === 'number' || typeof value === 'string' ? value : undefined;

const isRent = (type: unknown): boolean => tavrenoRentTypes.includes(textOf(type));

const readDiscount = (discount: AnswerFields): AppliedDiscount => ({
  ...discount,
  id: Number(discount.id),
  amount: rupeesOf(discount.amount) || 0,
  displayName: textOf(discount.displayName),
});

const readRentFee = (rent: AnswerFields): ConvFee => {
  const total = rupeesOf(rent.totalConvFees);
  if (Number.isNaN(total)) throw new Refused();
  const discounts = fieldsOf(rent.discounts);
  return {
    ...rent,
    chargeInRupees: total,
    totalConvFees: total,
    convChargeId: idOf(rent.convChargeId),
    discounts: { ...discounts, appliedDiscounts: listOf(discounts.appliedDiscounts).map(readDiscount) },
    appliedRUCouponCodes: Array.isArray(rent.appliedRUCouponCodes)
      ? rent.appliedRUCouponCodes.filter((code) => typeof code === 'string')
      : [],
    rentTypeId: rupeesOf(rent.rentTypeId) || undefined,
    orderType: textOf(rent.orderType),
    amount: idOf(rent.amount),
  };
};

/** Throws when nothing says what the payment costs. */
export const readConvFee = ({ charges }: AnswerFields): ConvFeeAnswer => {
  const all = listOf(charges);
  return {
    pocFee: readRentFee(all.find(({ orderType }) => isRent(orderType)) ?? {}),
    rpFee: all.find(({ orderType }) => orderType === orderTypes.RENT_PROTECT),
  };
};

const readInitiated = (value: unknown): InitiatePaymentResponse | undefined => {
  const response = fieldsOf(value);
  const amount = rupeesOf(response.amount);
  if (Number.isNaN(amount)) return undefined;
  const { phone, email } = fieldsOf(response.payerDetail);
  return {
    ...response,
    amount,
    apiKeyId: textOf(response.apiKeyId),
    orderId: textOf(response.orderId),
    sessionId: textOf(response.sessionId),
    payerDetail: { phone: textOf(phone), email: textOf(email) },
  };
};

/** Nothing when there is no order that a gateway could take: then nobody may be charged. */
export const readOrder = (
  answer: AnswerFields,
): Omit<InitiatePaymentResult, 'isCashfreePayment' | 'pg'> | undefined => {
  const responseDtos = listOf(answer.responseDtos).map((part) => ({
    ...part,
    initiatePaymentResponse: readInitiated(part.initiatePaymentResponse),
  }));
  if (!responseDtos.length || responseDtos.some((part) => !part.initiatePaymentResponse)) return undefined;
  return {
    transientData: {
      isEligibleForTransientDiscount: answer.isEligibleForTransientDiscount === true,
      variant: textOf(answer.variationName),
    },
    entityId: idOf(listOf(answer.responseDtos).find(({ entityType }) => isRent(entityType))?.entityId),
    responseDtos,
    customerId: textOf(answer.customerId),
    tokens: answer.tokens,
  };
};
