import type { BankOffer, FormCards } from './homeLoanTypes';
import { amountOf } from './homeLoanRules';

/** What the banks judge. Nothing, while a card is incomplete. */
const offersBody = ({ homeLoanStep1, homeLoanStep2, homeLoanStep3 }: FormCards) => {
  if (![homeLoanStep1, homeLoanStep2, homeLoanStep3].every(({ isDataValid }) => isDataValid))
    return undefined;
  const { loanAmount, city } = homeLoanStep1;
  const { age, isNri } = homeLoanStep2;
  const { professionType, monthlyIncome, existingEmi = '' } = homeLoanStep3;
  return {
    loanAmount,
    city,
    age: Number(age),
    isNri,
    professionType,
    monthlyIncome: amountOf(monthlyIncome),
    existingEmi: amountOf(existingEmi) ?? 0,
  };
};

/** The body of the request, by which its answer is known again. Empty, while a card is incomplete. */
export const offersQuestion = (cards: FormCards): string => JSON.stringify(offersBody(cards)) ?? '';

/** Chooses the banks that the back end proposes. */
export const parseBankOffersData = (offers?: BankOffer[]): BankOffer[] =>
  (offers ?? []).map((offer) => {
    if (offer?.is_default_bank) offer.isSelected = true;
    return offer;
  });
