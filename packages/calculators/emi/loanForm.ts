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

const feeOf = ({ feeType, fee }: LoanForm): number =>
  readNumber({ unit: feeType === 'Fixed' ? 'rupees' : 'percent', isOptional: true }, fee);

/** The loan that other amounts are measured by: the largest one while its own field is wrong. */
const measureOf = ({ loanAmount }: LoanKind, form: LoanForm): number =>
  messageOf(loanAmount, form.loanAmount) ? loanAmount.max : amountOf(form);

export const feeRule = (kind: LoanKind, form: LoanForm): NumberRule => ({
  label: 'Processing fee',
  min: 0,
  isOptional: true,
  ...(form.feeType === 'Fixed'
    ? { unit: 'rupees', max: Math.floor((measureOf(kind, form) * HIGHEST_FEE) / 100) }
    : { unit: 'percent', max: HIGHEST_FEE }),
});

export const prePaymentRule = (kind: LoanKind, form: LoanForm): NumberRule => ({
  label: 'Prepayment',
  unit: 'rupees',
  min: 1000,
  max: measureOf(kind, form),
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
    messageOf(feeRule(kind, form), form.fee),
    form.prePayment ? messageOf(prePaymentRule(kind, form), form.prePayment.amount) : '',
    dateMessage(form),
  ].find(Boolean) ?? '';

/** The same fee, said the other way. */
export const withFeeType = (form: LoanForm, feeType: FeeType): LoanForm => {
  const fee = feeOf(form);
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
  const fee = feeOf(form);
  return {
    loanAmount,
    tenure,
    interestRate,
    processingFeeValue: feeType === 'Fixed' ? fee : (fee * loanAmount) / 100,
    ...(prePayment && {
      prePaymentFrequency: prePayment.frequency,
      prePaymentAmount: readNumber({ unit: 'rupees' }, prePayment.amount),
      prePaymentStartDate: prePayment.startDate,
    }),
  };
};
