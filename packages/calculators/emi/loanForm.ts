import type { LoanParams } from '../CALCULATOR_ROUTES';
import { messageOf, readNumber, writeNumber, type NumberRule } from '../form/numberRules';
import type { PrePaymentFrequency } from '../sums/emi';

/** What lenders of one kind of loan agree to. */
export interface LoanKind {
  loanAmount: NumberRule;
  interestRate: NumberRule;
  tenure: NumberRule;
}

export const FEE_TYPES = ['Percent', 'Fixed'] as const;
export type FeeType = (typeof FEE_TYPES)[number];

export interface PrePaymentForm {
  amount: string;
  frequency: PrePaymentFrequency;
  startDate: Date;
}

/** The form as it was filled in. */
export interface LoanForm {
  loanAmount: string;
  interestRate: string;
  tenure: string;
  feeType: FeeType;
  fee: string;
  prePayment?: PrePaymentForm;
}

/** A lender takes no more than this for its work. */
const HIGHEST_FEE = 10;

/** Midnight of the first day of the next month. */
export const getNextMonthStart = (): Date => {
  const today = new Date();
  return new Date(today.getFullYear(), today.getMonth() + 1, 1);
};

const amountOf = ({ loanAmount }: LoanForm): number => readNumber({ unit: 'rupees' }, loanAmount);

export const feeRule = (form: LoanForm): NumberRule => ({
  label: 'Processing fee',
  min: 0,
  isOptional: true,
  ...(form.feeType === 'Fixed'
    ? { unit: 'rupees', max: Math.floor((amountOf(form) * HIGHEST_FEE) / 100) }
    : { unit: 'percent', max: HIGHEST_FEE }),
});

export const prePaymentRule = (form: LoanForm): NumberRule => ({
  label: 'Prepayment',
  unit: 'rupees',
  min: 1000,
  max: amountOf(form),
});

/** The last day on which something can be prepaid: the last instalment leaves nothing. */
export const lastPrePayment = ({ tenure }: LoanForm): Date => {
  const first = getNextMonthStart();
  return new Date(
    first.getFullYear() + (readNumber({ unit: 'years' }, tenure) || 1),
    first.getMonth() - 1,
    0,
  );
};

export const dateMessage = (form: LoanForm): string =>
  form.prePayment && form.prePayment.startDate > lastPrePayment(form)
    ? 'The loan ends before the first prepayment'
    : '';

/** The first thing that is wrong with the form; empty when it can be worked out. */
export const loanMessage = (kind: LoanKind, form: LoanForm): string =>
  [
    messageOf(kind.loanAmount, form.loanAmount),
    messageOf(kind.interestRate, form.interestRate),
    messageOf(kind.tenure, form.tenure),
    messageOf(feeRule(form), form.fee),
    form.prePayment ? messageOf(prePaymentRule(form), form.prePayment.amount) : '',
    dateMessage(form),
  ].find(Boolean) ?? '';

/** The same fee, said the other way. */
export const withFeeType = (form: LoanForm, feeType: FeeType): LoanForm => {
  const fee = readNumber(feeRule(form), form.fee);
  const amount = amountOf(form);
  if (feeType === form.feeType || !fee || !amount) return { ...form, feeType };
  const same =
    feeType === 'Fixed'
      ? writeNumber({ unit: 'rupees' }, Math.round((fee * amount) / 100))
      : String(Number(((fee / amount) * 100).toFixed(2)));
  return { ...form, feeType, fee: same };
};

export const loanParams = (form: LoanForm): LoanParams => {
  const { tenure, interestRate, feeType, prePayment } = form;
  const loanAmount = amountOf(form);
  const fee = readNumber(feeRule(form), form.fee);
  return {
    loanAmount,
    tenure,
    interestRate,
    processingFeeValue: feeType === 'Fixed' ? fee : (fee * loanAmount) / 100,
    ...(prePayment && {
      prePaymentFrequency: prePayment.frequency,
      prePaymentAmount: readNumber(prePaymentRule(form), prePayment.amount),
      prePaymentStartDate: prePayment.startDate,
    }),
  };
};
