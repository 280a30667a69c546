import { createAction } from '@reduxjs/toolkit';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { CALCULATOR_CONSTANTS } from '../CALCULATOR_CONSTANTS';

/** A bank and its yearly rates in percent, in the bank's own order. */
export interface BankOffer {
  bank: string;
  bank_logo: string;
  interest_rates: readonly { interest_rate: number }[];
}

/** Whoever wants to know how it went waits for the answer. */
export const bankEmiRequestSubmit = createAction<Waiting | undefined>(CALCULATOR_CONSTANTS.BANK_EMI_REQUEST);
export const bankEmiData = createAction<{ loanOffer: readonly BankOffer[] }>(
  CALCULATOR_CONSTANTS.BANK_EMI_DATA,
);

export interface BankOffersState {
  bankList: readonly BankOffer[];
}

export const calculatorReducer = createImmutableReducer<BankOffersState>({ bankList: [] }, (on) => {
  on(bankEmiData, (_state, { loanOffer }) => ({ bankList: loanOffer }));
});
