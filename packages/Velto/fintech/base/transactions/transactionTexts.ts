import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { parseDateForDtMonYr } from '@tavreno/common/shared/dates/formatDate';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { insurancePlanIdMapper } from '../insurance/insuranceTypes';
import { creditTypes } from '../payrent/categories/rentTypes';
import type { TransactionId } from '../payrent/payouts/ZeroPayoutActions';
import { filtersData } from './filtersData';
import { MTPStrings } from './MTPStrings';
import { isProtection, type TransactionOrder, type TransactionRecord } from './transactionRecord';

const PRODUCTS: Readonly<Record<string, string | undefined>> = {
  [orderTypes.RENT_PROTECT]: MTPStrings.RENT_PROTECT,
  [orderTypes.CYBER_INSURANCE]: MTPStrings.CYBER_SAFE,
  [orderTypes.DEVICE_PROTECT]: MTPStrings.DEVICE_PROTECT,
  [orderTypes.CREDIT_PLUS_SUBSCRIPTION]: MTPStrings.CREDIT_PLUS,
  [orderTypes.BNPL]: MTPStrings.BNPL_TITLE,
  [orderTypes.TENANT_MONETIZATION]: 'Premium plan',
};

const YEARLY: readonly (number | undefined)[] = [
  insurancePlanIdMapper.RENT_PROTECT_365,
  insurancePlanIdMapper.DEVICE_PROTECT_365,
];

export const isYearly = (insurancePlanId: number | undefined): boolean => YEARLY.includes(insurancePlanId);

/** A category's name; some are known to the filter alone. */
const categoryOf = (rentTypeId: number): string =>
  creditTypes[rentTypeId] ??
  Object.values(filtersData[1]?.subFilters ?? {}).find(({ key }) => key === rentTypeId)?.name ??
  'Payment';

/** What was bought, or what the payment was for. */
export const getCardTitle = (orderType: string, rentTypeId = 1, insurancePlanId?: number): string => {
  const product = PRODUCTS[orderType];
  if (!product) return categoryOf(rentTypeId);
  return isProtection(orderType) && isYearly(insurancePlanId) ? `${product}, 1 year` : product;
};

/** What a protection costs, and what comes back when it is cancelled. */
export const getInsuranceAmountToShow = (amount = 0, totalPremiumAmount = 0): number =>
  totalPremiumAmount || amount;

/** What the payee gets, or what a product has cost. */
export const getDisplayAmount = (
  amount = 0,
  orderType = '',
  totalPremiumAmount = 0,
  transactionAmount = 0,
  totalAmount = 0,
): string => {
  const shown = isProtection(orderType)
    ? getInsuranceAmountToShow(amount, totalPremiumAmount)
    : amount || transactionAmount || totalAmount;
  return getFormattedPrice(shown, true, false);
};

const DATE_LABELS: Readonly<Record<string, string | undefined>> = {
  [orderTypes.CREDIT_PLUS_SUBSCRIPTION]: MTPStrings.SUBSCRIBED_ON,
  [orderTypes.RENT_PROTECT]: MTPStrings.PURCHASED_ON,
  [orderTypes.CYBER_INSURANCE]: MTPStrings.PURCHASED_ON,
  [orderTypes.DEVICE_PROTECT]: MTPStrings.PURCHASED_ON,
};

export const getPaymentDateStr = (createdAt: OptionalTime, orderType: string): string => {
  const date = parseDateForDtMonYr(createdAt);
  return date && [DATE_LABELS[orderType], date].filter(Boolean).join(' ');
};

/** Of a payment by card: "Credit Card:" and "•••• 1111". */
export const getPaymentTypeInfo = (card: AnswerFields): { cardTitle: string; cardNumber: string } => {
  const number = String(card.cardNumber ?? card.last4 ?? '').slice(-4);
  return {
    cardTitle: /debit/i.test(textOf(card.cardType)) ? MTPStrings.DEBIT_CARD : MTPStrings.CREDIT_CARD,
    cardNumber: [textOf(card.cardNetwork), number && `•••• ${number}`].filter(Boolean).join(' '),
  };
};

const idsOf = ({ transactionUuid, id, orderId }: TransactionOrder): string[] =>
  [transactionUuid, id, orderId].map(String);

export interface PennyDrop {
  /** The money came back from the payee's bank, and waits for another account. */
  readonly isPennyDrop: boolean;
  /** One was given, and is being tried. */
  readonly isVerifying: boolean;
  /** Under which the back end knows the failed payout. */
  readonly transactionUuid?: TransactionId;
}

/** Failed payouts are told by the payment's id on some services, and by the order's on others. */
export const getIsPayoutFailed = (
  { order }: TransactionRecord,
  failedTransactions: ReadonlySet<TransactionId>,
  verifyingData: Readonly<Record<TransactionId, boolean>> = {},
): PennyDrop => {
  const own = idsOf(order);
  const transactionUuid = [...failedTransactions].find((id) => own.includes(String(id)));
  if (transactionUuid === undefined) return { isPennyDrop: false, isVerifying: false };
  return { isPennyDrop: true, isVerifying: verifyingData[transactionUuid] === true, transactionUuid };
};
