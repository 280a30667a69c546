import { createAction } from '@reduxjs/toolkit';
import { createWaitingAction } from './createWaitingAction';
import type { PayeeRequest } from './pocTypes';
import type { SelfTransfer, ValidateSelfTransferState } from './validateSelfTransfer';

const PREFIX = 'POC_VALIDATE_SELF_TRANSFER/';

export const ValidateSelfTransferActionTypes = {
  INIT_API_CALL: `${PREFIX}INIT_API_CALL`,
  SUCCESS: `${PREFIX}SUCCESS`,
  ERROR: `${PREFIX}ERROR`,
  RESET_DATA_ERROR: `${PREFIX}RESET_DATA_ERROR`,
  RESET: `${PREFIX}RESET`,
} as const;

const Types = ValidateSelfTransferActionTypes;

const reset = createAction(Types.RESET);

interface WithVerdict {
  readonly validateSelfTransfer: ValidateSelfTransferState;
}

/** Is the payee the payer's own account? */
export const ValidateTransfersActions = {
  initiateApiValidateSelfTransfer: createWaitingAction<PayeeRequest, boolean>(Types.INIT_API_CALL),
  success: createAction<SelfTransfer | null | undefined>(Types.SUCCESS),
  error: createAction<string>(Types.ERROR),
  /** Takes the outcome away from a check that may still run. */
  resetData: createAction(Types.RESET_DATA_ERROR),
  reset,
  /** For a payee that has changed: a verdict never outlives the one that it was given for. */
  debouncedResetData:
    () =>
    (dispatch: (action: ReturnType<typeof reset>) => unknown, getState: () => WithVerdict): void => {
      if (getState().validateSelfTransfer.data) dispatch(reset());
    },
};
