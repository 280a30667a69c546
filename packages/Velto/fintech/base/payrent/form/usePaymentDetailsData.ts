import { shallowEqual } from 'react-redux';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { removeComaFromAmount } from '@tavreno/common/shared/format/amountText';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { getOfferedProtection, getProtectionPrice, type Protection } from '../../insurance/protection';
import { protectionNames } from '../../insurance/protectionTexts';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { INVITE_CODE_DISCOUNT, MAX_INTEGER } from '../offers/discountIds';
import { getCurrentPayment, getProtectionOf } from '../payment/currentPayment';
import { fendlowPaymentSectionsData } from '../payment/feeBreakup';
import { getDearerOrder } from '../payment/paymentRun';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { AppliedDiscount } from '../state/pocTypes';
import { getIsSubscriptionOffered, getSubscriptionPrice } from '../subscription/subscriptionOffer';
import type { PayableAmounts } from './TotalPayButton';

/** A line of what the total is made of. */
export interface PaymentDetailsRow {
  readonly id: string | number;
  readonly title: string;
  /** Rupees; discounts too are above zero. */
  readonly amount: number;
  readonly isDiscount?: boolean;
  /** Of an add-on, which can be taken and left here: whether it is part of the total. */
  readonly isApplied?: boolean;
}

export interface PaymentDetails {
  readonly flow: PocPaymentFlow;
  /** All zero until the fee is known: nobody pays a total that may still grow. */
  readonly convenienceData: Required<Omit<PayableAmounts, 'subscription'>> &
    Pick<PayableAmounts, 'subscription'>;
  readonly rows: readonly PaymentDetailsRow[];
}

/** Rounded once, at the end. */
const sum = (amounts: readonly number[]): number =>
  Math.round(amounts.reduce((total, amount) => total + amount, 0) * 100) / 100;

/** The fee's answer tells what the protection of this rent costs. */
const premiumOf = (state: SuiteState, protection: Protection): number => {
  const quoted = protection === 'RENT_PROTECT' ? POCSelectors.getRentProtectFee(state)?.amount : 0;
  return numberOf(quoted) || numberOf(getProtectionPrice(state, protection));
};

/** What the payment at hand costs, part by part. */
const partsOf = (state: SuiteState, paymentFlow: PocPaymentFlow) => {
  const payment = getCurrentPayment(state, { paymentFlow });
  const taken = getProtectionOf(payment);
  const protection = taken ?? getOfferedProtection(state, paymentFlow === pocPaymentFlows.PAY_AGAIN_CARD);
  return {
    category: POCSelectors.getFendlowSectionsData(state)[payment.rentTypeId ?? 0]?.rentType,
    amount: Number(removeComaFromAmount(String(payment.amount))) || 0,
    fee: payment.fee?.chargeInRupees,
    discounts: payment.fee?.discounts?.appliedDiscounts ?? (EMPTY_STATE.ARRAY as readonly AppliedDiscount[]),
    protection,
    isProtected: taken !== undefined,
    premium: protection ? premiumOf(state, protection) : 0,
    subscription:
      payment.isDuruvoZivoApplied || getIsSubscriptionOffered(state) ? getSubscriptionPrice(state) : 0,
    isSubscribing: payment.isDuruvoZivoApplied,
    /** What its order wants, when that came back dearer. */
    ordered: getDearerOrder(state, payment)?.total,
  };
};

const TITLES = Object.fromEntries(
  fendlowPaymentSectionsData.flatMap(({ data }) => data.map(({ id, text }) => [id, text])),
);

const PROTECTION_ROWS: Readonly<Record<Protection, string>> = {
  RENT_PROTECT: 'rentProtect',
  CYBER_INSURANCE: 'cyberInsurance',
};

const discountTitle = ({ id, displayName }: AppliedDiscount): string => {
  if (id === MAX_INTEGER) return TITLES.wallet ?? '';
  return displayName || (id === INVITE_CODE_DISCOUNT && TITLES.inviteCodeDiscount) || 'Discount';
};

const describe = (flow: PocPaymentFlow, parts: ReturnType<typeof partsOf>): PaymentDetails => {
  const { category = 'Payment', amount, fee, discounts, subscription, isSubscribing } = parts;
  const { protection, isProtected, premium, ordered } = parts;
  if (fee === undefined)
    return {
      flow,
      convenienceData: {
        totalPayableAmount: 0,
        convFee: 0,
        premium: 0,
        totalSavings: 0,
      },
      rows: [],
    };
  const saved = sum(discounts.map((discount) => discount.amount));
  const paidPremium = isProtected ? premium : 0;
  const usual = sum([amount, fee, isSubscribing ? subscription : 0, paidPremium]);
  const total = ordered ?? usual;
  return {
    flow,
    convenienceData: {
      totalPayableAmount: total,
      convFee: fee,
      premium: paidPremium,
      subscription: isSubscribing ? subscription : undefined,
      totalSavings: saved,
    },
    rows: [
      { id: 'amount', title: category, amount },
      // What the payer would have paid without the discounts beneath it.
      { id: 'convFees', title: TITLES.convFees ?? '', amount: sum([fee, saved]) },
      ...(protection
        ? [
            {
              id: PROTECTION_ROWS[protection],
              title: protectionNames[protection],
              amount: premium,
              isApplied: isProtected,
            },
          ]
        : []),
      ...(subscription > 0
        ? [
            {
              id: 'subscription',
              title: TITLES.subscription ?? '',
              amount: subscription,
              isApplied: isSubscribing,
            },
          ]
        : []),
      ...discounts
        .filter((discount) => discount.amount > 0)
        .map((one) => ({ id: one.id, title: discountTitle(one), amount: one.amount, isDiscount: true })),
      ...(total > usual ? [{ id: 'dearer', title: 'New price', amount: sum([total, -usual]) }] : []),
    ],
  };
};

/** Rupees that the pay button of this payment says. 0 while that isn't known. */
export const getPayableTotal = (state: SuiteState, flow: PocPaymentFlow): number =>
  describe(flow, partsOf(state, flow)).convenienceData.totalPayableAmount;

/** What a pay button and its break-up show: of the payment at hand, as it will be ordered. */
export const usePaymentDetailsData = ({ flow }: { flow: PocPaymentFlow }): PaymentDetails =>
  describe(
    flow,
    useSuiteSelector((state) => partsOf(state, flow), shallowEqual),
  );
