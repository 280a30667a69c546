import { createAction } from '@reduxjs/toolkit';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';
import type {
  BankOffer,
  FormCard,
  ListChoices,
  LoanDetails,
  PersonalDetails,
  ProfessionalDetails,
} from './homeLoanTypes';

const typeOf = (name: string): string => `HOME_LOAN/${name}`;

type Fields<Card> = Partial<Omit<Card, 'isDataValid'>>;

type ListChoice = {
  [Card in FormCard]: { card: Card; field: ListChoices[Card]; value: string | null };
}[FormCard];

export interface OffersAnswer {
  /** The details that they were asked with. */
  askedWith: string;
  offers: readonly BankOffer[];
}

/** The road to a home loan: what a person tells, which banks answer, and the request that they get. */
export const HomeLoanActions = {
  fetchFAQ: createAction(typeOf('FETCH_FAQ')),
  saveFAQ: createAction<readonly FaqItem[]>(typeOf('SAVE_FAQ')),
  fetchCities: createAction(typeOf('FETCH_CITIES')),
  saveCities: createAction<readonly string[]>(typeOf('SAVE_CITIES')),

  saveHomeLoanStepOneData: createAction<Fields<LoanDetails>>(typeOf('SAVE_STEP_ONE')),
  saveHomeLoanStepTwoData: createAction<Fields<PersonalDetails>>(typeOf('SAVE_STEP_TWO')),
  saveHomeLoanStepThreeData: createAction<Fields<ProfessionalDetails>>(typeOf('SAVE_STEP_THREE')),
  toggleNri: createAction(typeOf('TOGGLE_NRI')),
  updateGridListValue: createAction<ListChoice>(typeOf('UPDATE_LIST_VALUE')),
  updateIsCardDataValid: createAction<{ card: FormCard; isDataValid: boolean }>(
    typeOf('UPDATE_IS_CARD_DATA_VALID'),
  ),

  /** Asks the banks, with the body of the request. */
  fetchBankOffers: createAction<string>(typeOf('FETCH_BANK_OFFERS')),
  saveBankOffers: createAction<OffersAnswer>(typeOf('SAVE_BANK_OFFERS')),
  bankOffersFailed: createAction(typeOf('BANK_OFFERS_FAILED')),
  /** Chooses a bank by its place in the list, or leaves it out again. */
  toggleBank: createAction<number>(typeOf('TOGGLE_BANK')),

  /** Sends the request to the chosen banks. */
  submitLead: createAction<{ trackingLabels: () => Label }>(typeOf('SUBMIT_LEAD')),
  submitLeadFailed: createAction(typeOf('SUBMIT_LEAD_FAILED')),

  /** The next visit begins anew. */
  resetHomeLoans: createAction(typeOf('RESET')),
};
