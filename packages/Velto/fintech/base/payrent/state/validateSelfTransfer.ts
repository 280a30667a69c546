/*
 * Holds the progress and outcome of the check whether the payee is the payer's own account. Each
 * action rebuilds the state from START, so an answer and an error are never held together, and a
 * new check drops the previous outcome.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { ValidateTransfersActions } from './ValidateTransfersActions';

export interface SelfTransfer {
  /** The payee is the payer's own account, and may not be paid. */
  readonly selfTransferDisabled?: boolean;
  readonly [field: string]: unknown;
}

export interface ValidateSelfTransferState {
  loading: boolean;
  data: SelfTransfer | null;
  error: string | null;
}

const START: ValidateSelfTransferState = { loading: false, data: null, error: null };

export const validateSelfTransfer: Slice<ValidateSelfTransferState> = {
  reducer: createImmutableReducer<ValidateSelfTransferState>(START, (on) => {
    on(ValidateTransfersActions.initiateApiValidateSelfTransfer, () => ({ ...START, loading: true }));
    // An absent answer is stored as null, the same as before any check.
    on(ValidateTransfersActions.success, (_state, data) => ({ ...START, data: data ?? null }));
    on(ValidateTransfersActions.error, (_state, error) => ({ ...START, error }));
    // Drops the outcome but lets a running check go on showing as loading, whereas `reset` ends
    // that too.
    on(ValidateTransfersActions.resetData, ({ loading }) => ({ ...START, loading }));
    on(ValidateTransfersActions.reset, () => START);
  }),
  onSignOut: 'clear',
};
