/*
 * Holds the state of the edit flow: the kind of account, an error toast, and the payees that are
 * being changed or were added. Each action replaces whole fields and merges nothing, and signing
 * out clears the slice.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { accountType, type AccountType } from '../state/accountType';
import { EditFlowActions, type Payee } from './EditFlowActions';

export interface EditFlowState {
  selectedAccountType: AccountType;
  showErrorToast: boolean;
  errorToastMessage: string;
  /** The payee as it was before the edit. */
  prevPayee: Payee | null;
  addBeneficiary: Payee | null;
  /**
   * Replaced as a whole by saveBeneficiaryList, so whoever adds a payee must pass the earlier ones
   * along. The order matters too, as it carries over to the tiles.
   */
  savedBeneficiaryData: readonly Payee[];
  /** A UPI id to come back to. Absent until one was kept. */
  currUPI?: string | null;
}

const START: EditFlowState = {
  selectedAccountType: accountType.bankTransfer,
  showErrorToast: false,
  errorToastMessage: '',
  prevPayee: null,
  addBeneficiary: null,
  savedBeneficiaryData: [],
};

/** What a returning payer changes about the payee of an earlier payment. */
export const editFlowReducer: Slice<EditFlowState> = {
  reducer: createImmutableReducer<EditFlowState>(START, (on) => {
    // START has no currUPI, so a kept UPI id goes as well.
    on(EditFlowActions.clearAllData, () => START);
    on(EditFlowActions.setSelectedAccountType, (state, selectedAccountType) => ({
      ...state,
      selectedAccountType,
    }));
    on(EditFlowActions.setPrevPayee, (state, prevPayee) => ({ ...state, prevPayee }));
    on(EditFlowActions.addBeneficiaryPayee, (state, addBeneficiary) => ({ ...state, addBeneficiary }));
    on(EditFlowActions.saveBeneficiaryList, (state, savedBeneficiaryData) => ({
      ...state,
      savedBeneficiaryData,
    }));
    // The message may be left out. The toast is then marked as shown with an empty text, and a
    // message from before doesn't linger.
    on(EditFlowActions.showErrorToast, (state, errorToastMessage = '') => ({
      ...state,
      showErrorToast: true,
      errorToastMessage,
    }));
    on(EditFlowActions.hideErrorToast, (state) => ({
      ...state,
      showErrorToast: false,
      errorToastMessage: '',
    }));
    on(EditFlowActions.setUPI, (state, currUPI) => ({ ...state, currUPI }));
  }),
  onSignOut: 'clear',
};
