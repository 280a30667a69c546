import { createSelector } from '@reduxjs/toolkit';
import type { PayrentState } from '../state/PayrentState';
import { POCSelectors } from '../state/POCSelectors';
import type { PocOrderDetail } from '../state/pocTypes';
import type { Payee } from './EditFlowActions';
import { EditFlowSelector } from './EditFlowSelector';

/** The same account is the same payee, whatever they are called. */
export const getPayeeKey = ({ upi, accountNumber, ifscCode }: Payee): string =>
  upi ? upi.toLowerCase() : `${accountNumber ?? ''} ${ifscCode ?? ''}`;

export const payeeOf = ({ landlordName, landLordbankAccounts }: PocOrderDetail): Payee => {
  const { upi = '', accountNumber = '', ifscCode = '' } = landLordbankAccounts;
  return { landlordName, upi, accountNumber, ifscCode };
};

/** Whom the payer has paid, and whom they have added meanwhile: each once. */
export const getSavedPayees = createSelector(
  [
    EditFlowSelector.getSavedBeneficiaryData,
    (state: PayrentState) => state.pocReducer.lastOngoingOrder,
    POCSelectors.getPayAgainCards,
  ],
  (added, edited, cards): readonly Payee[] => {
    const payees = [...added, ...[...(edited ? [edited] : []), ...cards].map(payeeOf)];
    const keys = payees.map((payee) => getPayeeKey(payee).trim());
    // A payment that is begun anew names nobody yet.
    return payees.filter((_payee, index) => keys[index] && keys.indexOf(keys[index]) === index);
  },
);

/** Who stands in the form now. */
export const getFormPayee = createSelector(
  [
    POCSelectors.getLandlordName,
    POCSelectors.getIsUpiValid,
    POCSelectors.getUpiInputValue,
    POCSelectors.getAcctNumber,
    POCSelectors.getIfscData,
  ],
  (landlordName, isUpi, upi, accountNumber, { code }): Payee =>
    isUpi
      ? { landlordName, upi, accountNumber: '', ifscCode: '' }
      : { landlordName, upi: '', accountNumber, ifscCode: code },
);
