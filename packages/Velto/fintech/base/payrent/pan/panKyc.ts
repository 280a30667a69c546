/*
 * Holds what the PAN sheet and the payment gate remember: the open view, the typed PAN and, by
 * payee, the answers, sent PANs and attempts. Opening the sheet picks the payee and the first
 * view, an accepted PAN moves it to waiting, and a verdict or a retry moves it on from there.
 * Closing leaves everything stored by payee in place, while signing out clears the slice. The
 * loader is kept by a wrapper around the reducer, so the cases here don't touch it.
 */
import { keepLoaders } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import {
  PanKycActions,
  panKycViews,
  type PanDetails,
  type PanKycView,
  type PayeePanAnswer,
} from './PanKycActions';
import { panStatuses, type PanStatus } from './panStatus';

/** By the payee's key. */
type ByPayee<Value> = Readonly<Record<string, Value>>;

export interface PanKycState {
  /** As it was typed. */
  panNumber: string;
  dateOfBirth: string;
  isPanFormValid: boolean;
  /**
   * The view that the sheet shows; it counts nothing.
   */
  panKycComponentCounter: PanKycView;
  isPanKycVisible: boolean;
  /**
   * True while a verdict is awaited. A late answer may change the view only while this is set, so
   * closing, retrying and a new payment check all unset it.
   */
  isCheckingPanVerificationStatus: boolean;
  continuePanVerificationFlow: boolean;
  /** PANs that were sent. */
  panKycTrialCounter: ByPayee<number>;
  /** The payee whom the sheet is about. */
  currentCounterKey: string;
  /**
   * Only a stored VERIFIED spares the next payment a request.
   */
  panKycVerificationStatus: ByPayee<PayeePanAnswer>;
  panDetailsObj: ByPayee<PanDetails>;
  loaders: { readonly checkBeneficiaryPanVerified: boolean };
}

const START: PanKycState = {
  panNumber: '',
  dateOfBirth: '',
  isPanFormValid: false,
  panKycComponentCounter: panKycViews.form,
  isPanKycVisible: false,
  isCheckingPanVerificationStatus: false,
  continuePanVerificationFlow: false,
  panKycTrialCounter: {},
  currentCounterKey: '',
  panKycVerificationStatus: {},
  panDetailsObj: {},
  loaders: { checkBeneficiaryPanVerified: false },
};

/**
 * A status without an entry, such as REQUIRED, starts at the form.
 */
const FIRST_VIEWS: Partial<Record<PanStatus, PanKycView>> = {
  [panStatuses.PENDING]: panKycViews.waiting,
  [panStatuses.FAILED]: panKycViews.failure,
};

const answers = createImmutableReducer<PanKycState>(START, (on) => {
  on(PanKycActions.checkBeneficiaryPanVerifiedSuccess, (state, answer) => ({
    ...state,
    panKycVerificationStatus: { ...state.panKycVerificationStatus, [answer.key]: answer },
  }));
  // Counts once the back end has accepted a PAN for checking, whatever the verdict: a payee's
  // first gives 0 + 1 = 1. Details that the action leaves out stay as they were.
  on(PanKycActions.submitPanKycFormSuccess, (state, { key, panDetailsObj = state.panDetailsObj }) => ({
    ...state,
    panDetailsObj,
    currentCounterKey: key,
    panKycTrialCounter: { ...state.panKycTrialCounter, [key]: (state.panKycTrialCounter[key] ?? 0) + 1 },
    panKycComponentCounter: panKycViews.waiting,
    isCheckingPanVerificationStatus: true,
  }));

  // PENDING starts waiting at once, so looks may bring a verdict without a new submit. A payee who
  // has sent a PAN before gets it filled in again.
  on(PanKycActions.openPanKyc, (state, { key, status = panStatuses.REQUIRED }) => ({
    ...state,
    isPanKycVisible: true,
    currentCounterKey: key,
    panKycComponentCounter: FIRST_VIEWS[status] ?? panKycViews.form,
    isCheckingPanVerificationStatus: status === panStatuses.PENDING,
    // Never another payee's.
    panNumber: state.panDetailsObj[key]?.panNumber ?? '',
    isPanFormValid: false,
  }));
  on(PanKycActions.closePanKyc, (state) => ({
    ...state,
    isPanKycVisible: false,
    isCheckingPanVerificationStatus: false,
  }));
  // The typed PAN stays for correction, and the attempt it cost stays counted.
  on(PanKycActions.onRetryPressed, (state) => ({
    ...state,
    panKycComponentCounter: panKycViews.form,
    isCheckingPanVerificationStatus: false,
  }));

  on(PanKycActions.setPanNumber, (state, panNumber) => ({ ...state, panNumber }));
  on(PanKycActions.setIsPanFormValid, (state, isPanFormValid) => ({ ...state, isPanFormValid }));
  on(PanKycActions.setPanKycComponentCounter, (state, panKycComponentCounter) => ({
    ...state,
    panKycComponentCounter,
  }));
  on(PanKycActions.setIsCheckingPanVerificationStatus, (state, isCheckingPanVerificationStatus) => ({
    ...state,
    isCheckingPanVerificationStatus,
  }));
  on(PanKycActions.setContinuePanVerificationFlow, (state, continuePanVerificationFlow) => ({
    ...state,
    continuePanVerificationFlow,
  }));
});

/** Before money goes to somebody, their PAN is known and verified. */
export const panKyc: Slice<PanKycState> = {
  reducer: keepLoaders(answers, {
    checkBeneficiaryPanVerified: {
      asked: PanKycActions.checkBeneficiaryPanVerified,
      came: PanKycActions.checkBeneficiaryPanVerifiedSuccess,
      failed: PanKycActions.checkBeneficiaryPanVerifiedFailure,
    },
  }),
  onSignOut: 'clear',
};
