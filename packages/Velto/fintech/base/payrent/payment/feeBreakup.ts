import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

/** The rows of the fee's break-up. */
export const paymentSectionKeys = {
  convFees: 'convFees',
  rentProtect: 'rentProtect',
  subscription: 'subscription',
  cyberInsurance: 'cyberInsurance',
  subscriptionDiscount: 'subscriptionDiscount',
  wallet: 'wallet',
  inviteCodeDiscount: 'inviteCodeDiscount',
} as const;

type RowId = keyof typeof paymentSectionKeys;
type Amount = number | string | null;

export interface FeeBreakupRow {
  readonly id: RowId;
  readonly text: string;
  /** The sign and the currency in front of the amount. */
  readonly amountPrefix: string;
  /** The payer may take it off, and add it again. */
  readonly editable: boolean;
  /** Whether it is counted in now. Null for what always is. */
  readonly isAmountAdded: boolean | null;
  readonly leftTextColor: string;
  readonly rightTextColor: string;
  readonly amount: Amount;
}

export interface FeeBreakupSection {
  readonly title: string;
  readonly label: string;
  readonly data: readonly FeeBreakupRow[];
}

/** What is added to the payment, then what is taken off. */
export type FeeBreakupSections = readonly [charges: FeeBreakupSection, discounts: FeeBreakupSection];

const row =
  (sign: '+' | '-', rightTextColor: string) =>
  (id: RowId, text: string, editable = true): FeeBreakupRow => ({
    id,
    text,
    amountPrefix: `${sign} ${SYMBOLS.RUPEE_SYMBOL}`,
    editable,
    isAmountAdded: editable || null,
    leftTextColor: VELTO_COLORS.white60,
    rightTextColor,
    amount: null,
  });

const charge = row('+', VELTO_COLORS.white60);
const discount = row('-', VELTO_COLORS.seafoamBlue);

const section = (title: string, ...data: FeeBreakupRow[]): FeeBreakupSection => ({
  title,
  label: title,
  data,
});

/** The break-up before any amount is known. */
export const fendlowPaymentSectionsData: FeeBreakupSections = [
  section(
    'Charges',
    charge('convFees', 'Convenience fees', false),
    charge('rentProtect', 'Zire Rizodev'),
    charge('subscription', 'Duruvo Zivo Subscription'),
    charge('cyberInsurance', 'ZuduzErud'),
  ),
  section(
    'Discounts',
    discount('subscriptionDiscount', 'Duruvo Zivo discount', false),
    discount('wallet', 'Wallet balance'),
    discount('inviteCodeDiscount', 'Invite Code discount'),
  ),
];

export const paymentDetailsData = (): FeeBreakupSections => fendlowPaymentSectionsData;

/** What isn't given leaves its row alone. Null empties the row, save those of the fee and the subscription's discount. */
export interface FeeBreakupAmounts {
  convFeeAmt?: Amount;
  rentProtectAmt?: Amount;
  isRPFeeAdded?: boolean | null;
  duruvoZivoAmt?: Amount;
  isduruvoZivoFeeAdded?: boolean | null;
  cyberInsuranceAmt?: Amount;
  isCyberInsuranceAdded?: boolean;
  walletBalAmt?: Amount;
  subscriptionDiscountAmt?: Amount;
  referralDiscountAmt?: Amount;
}

type Change = Partial<Pick<FeeBreakupRow, 'amount' | 'isAmountAdded'>>;

const set = (amount: Amount | undefined, isAmountAdded?: boolean | null): Change =>
  amount === null || !isEmpty(amount)
    ? { amount: amount as Amount, ...(isAmountAdded != null && { isAmountAdded }) }
    : {};

/** Fills the break-up with amounts. */
export const updatePaymentsBottomSheetAll = (
  [charges, discounts]: FeeBreakupSections,
  amounts: FeeBreakupAmounts,
): FeeBreakupSections => {
  const changes: Record<RowId, Change> = {
    convFees: set(amounts.convFeeAmt ?? undefined),
    rentProtect: set(amounts.rentProtectAmt, amounts.isRPFeeAdded),
    subscription: set(amounts.duruvoZivoAmt, amounts.isduruvoZivoFeeAdded),
    cyberInsurance: set(amounts.cyberInsuranceAmt, amounts.isCyberInsuranceAdded ?? false),
    wallet: set(amounts.walletBalAmt),
    subscriptionDiscount: set(amounts.subscriptionDiscountAmt ?? undefined),
    inviteCodeDiscount: set(amounts.referralDiscountAmt),
  };
  const filled = (part: FeeBreakupSection): FeeBreakupSection => ({
    ...part,
    data: part.data.map((line) => ({ ...line, ...changes[line.id] })),
  });
  return [filled(charges), filled(discounts)];
};
