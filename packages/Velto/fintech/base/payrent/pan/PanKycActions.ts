import { createAction } from '@reduxjs/toolkit';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { createWaitingAction } from '../state/createWaitingAction';
import type { PocPaymentFlow } from '../state/pocPaymentFlows';
import type { PanAnswer, PanStatus } from './panStatus';

const PREFIX = 'PAN_KYC/';

export const PanKycActionTypes = {
  CHECK_BENEFICIARY_PAN_VERIFIED_REQ: `${PREFIX}CHECK_BENEFICIARY_PAN_VERIFIED_REQ`,
  SUBMIT_PAN_KYC_FORM_REQ: `${PREFIX}SUBMIT_PAN_KYC_FORM_REQ`,
} as const;

const Types = PanKycActionTypes;

/** What the sheet shows. */
export const panKycViews = { form: 0, waiting: 1, success: 2, failure: 3 } as const;
export type PanKycView = (typeof panKycViews)[keyof typeof panKycViews];

/** What was found about a payee, filed under the payee's key. */
export type PayeePanAnswer = PanAnswer & { readonly key: string };

export interface PanDetails {
  readonly panNumber: string;
}

export interface PanCheckRequest {
  /** Without one, the flow that the checkout was opened for. */
  paymentFlow?: PocPaymentFlow;
  cb?: (error: unknown, answer: PanAnswer | null, dispatch: Dispatch) => void;
}

/** The PAN of whom the money goes to. */
export const PanKycActions = {
  checkBeneficiaryPanVerified: createWaitingAction<PanCheckRequest, { data: PanAnswer }>(
    Types.CHECK_BENEFICIARY_PAN_VERIFIED_REQ,
  ),
  checkBeneficiaryPanVerifiedSuccess: createAction<PayeePanAnswer>(
    `${PREFIX}CHECK_BENEFICIARY_PAN_VERIFIED_SUCCESS`,
  ),
  checkBeneficiaryPanVerifiedFailure: createAction<unknown>(
    `${PREFIX}CHECK_BENEFICIARY_PAN_VERIFIED_FAILURE`,
  ),
  submitPanKycForm: createAction(Types.SUBMIT_PAN_KYC_FORM_REQ),
  /** The back end looks into the PAN: the sheet waits, and asks how far it is. */
  submitPanKycFormSuccess: createAction<{
    key: string;
    panDetailsObj?: Readonly<Record<string, PanDetails>>;
  }>(`${PREFIX}SUBMIT_PAN_KYC_FORM_SUCCESS`),
  submitPanKycFormFailure: createAction(`${PREFIX}SUBMIT_PAN_KYC_FORM_FAILURE`),

  /** Opens the sheet for a payee, at what is known of their PAN. */
  openPanKyc: createAction<{ key: string; status?: PanStatus }>(`${PREFIX}OPEN_PAN_KYC`),
  closePanKyc: createAction(`${PREFIX}CLOSE_PAN_KYC`),
  setPanNumber: createAction<string>(`${PREFIX}SET_PAN_NUMBER`),
  setIsPanFormValid: createAction<boolean>(`${PREFIX}SET_IS_PAN_FORM_VALID`),
  setPanKycComponentCounter: createAction<PanKycView>(`${PREFIX}SET_PAN_KYC_COMPONENT_COUNTER`),
  setIsCheckingPanVerificationStatus: createAction<boolean>(
    `${PREFIX}SET_IS_CHECKING_PAN_VERIFICATION_STATUS`,
  ),
  /** A payment stands stopped until the PAN is verified. */
  setContinuePanVerificationFlow: createAction<boolean>(`${PREFIX}SET_CONTINUE_PAN_VERIFICATION_FLOW`),
  /** Another PAN for the same payee. */
  onRetryPressed: createAction(`${PREFIX}ON_RETRY_PRESSED`),
};
