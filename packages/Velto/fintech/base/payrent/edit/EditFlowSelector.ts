/*
 * Reads the edit flow's part of the store for its screens.
 */
import { accountType } from '../state/accountType';
import type { PayrentState } from '../state/PayrentState';
import { POCSelectors } from '../state/POCSelectors';
import type { EditFlowState } from './editFlow';

/**
 * Asks for this one slice only, so a state that has it will do.
 */
interface State {
  readonly editFlowReducer: EditFlowState;
}

export const EditFlowSelector = {
  // An account type other than UPI, or none, gives false.
  getIsSelectedAccountTypeAsUpi: ({ editFlowReducer }: State): boolean =>
    editFlowReducer.selectedAccountType === accountType.upi,
  showErrorToast: ({ editFlowReducer }: State): boolean => editFlowReducer.showErrorToast,
  errorToastMsg: ({ editFlowReducer }: State): string => editFlowReducer.errorToastMessage,
  getSavedBeneficiaryData: ({ editFlowReducer }: State) => editFlowReducer.savedBeneficiaryData,
  // Passes on to the shared selectors, which is why it needs the wider state.
  amountPillsData: (state: PayrentState) => POCSelectors.getAmountPills(state),
};
