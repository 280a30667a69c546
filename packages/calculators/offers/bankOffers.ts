import type { FluxAction } from '@tavreno/common/frame/state/action';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { CALCULATOR_CONSTANTS } from '../CALCULATOR_CONSTANTS';

const { BANK_EMI_REQUEST, BANK_EMI_DATA } = CALCULATOR_CONSTANTS;

/** A bank and its yearly rates in percent, in the bank's own order. */
export interface BankOffer {
  bank: string;
  bank_logo: string;
  interest_rates: readonly { interest_rate: number }[];
}

/** Whoever wants to know how it went waits for the answer. */
export const bankEmiRequestSubmit = (waiting?: Waiting): FluxAction =>
  waiting ? { type: BANK_EMI_REQUEST, payload: waiting } : { type: BANK_EMI_REQUEST };

export const bankEmiData = (
  loanOffer: readonly BankOffer[],
): FluxAction<{ loanOffer: readonly BankOffer[] }> => ({ type: BANK_EMI_DATA, payload: { loanOffer } });

export interface BankOffersState {
  bankList: readonly BankOffer[];
}

export const calculatorReducer = createImmutableReducer<BankOffersState>(
  { bankList: [] },
  {
    [BANK_EMI_DATA]: (_state, { payload }: ReturnType<typeof bankEmiData>) => ({
      bankList: payload?.loanOffer ?? [],
    }),
  },
);
