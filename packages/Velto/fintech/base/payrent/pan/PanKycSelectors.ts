/*
 * Reads the PAN check's part of the store for the views, the epics and the payment gate. Plain
 * fields go through one curried helper, while the configuration and the current payee's trial
 * count are worked out with memoized selectors. Lookups by payee fall back to null, 0 or an empty
 * object, so a payee needs no entry before the first check.
 */
import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import type { ConfigDataState } from '../../shell/state/configData';
import type { PanDetails, PayeePanAnswer } from './PanKycActions';
import type { PanKycState } from './panKyc';

interface State {
  readonly panKyc: PanKycState;
}

/** For readers that may come before the store has this slice. */
type PartialState = { readonly panKyc?: Partial<PanKycState> } | undefined;

/**
 * The field name is bound first and the state comes later, so the selector's return type follows
 * the field.
 */
const pan =
  <Name extends keyof PanKycState>(name: Name) =>
  ({ panKyc }: State): PanKycState[Name] =>
    panKyc[name];

const getPanKycTrialCounter = pan('panKycTrialCounter');
const getCurrentCounterKey = pan('currentCounterKey');

/** Seconds that a payer waits for a verdict. */
const USUAL_WAIT = 20;

export const PanKycSelectors = {
  getPanKycConfigs: createSelector(
    [
      ({ configData }: { readonly configData: ConfigDataState }) =>
        configData.configGroupData?.PanVerificationConfig,
    ],
    (config) => {
      // A timer of 0 is falsy and becomes 20, while 5 stays 5. The discount has no such fallback.
      const { ModalCountDownTimer, DiscountValue } = fieldsOf(config);
      return { seconds: numberOf(ModalCountDownTimer) || USUAL_WAIT, discount: numberOf(DiscountValue) };
    },
  ),
  getPanKycComponentCounter: pan('panKycComponentCounter'),
  getPanKycTrialCounter,
  getCurrentCounterKey,
  getPanKycTrialCounterForCurrentCounterKey: createSelector(
    [getPanKycTrialCounter, getCurrentCounterKey],
    (counter, key): number => counter[key] ?? 0,
  ),
  getDOB: pan('dateOfBirth'),
  getPanNumber: pan('panNumber'),
  getIsCheckingPanVerificationStatus: pan('isCheckingPanVerificationStatus'),
  getContinuePanVerificationFlow: pan('continuePanVerificationFlow'),
  // Null stands for a payee without a stored answer.
  getPanKycVerificationStatus: ({ panKyc }: State, key: string): PayeePanAnswer | null =>
    panKyc.panKycVerificationStatus[key] ?? null,
  getIsPanFormValid: pan('isPanFormValid'),
  getIsPanKycVisible: pan('isPanKycVisible'),
  // The shared empty object keeps the result's reference stable while nothing is stored.
  getPanDetailsObj: (state: PartialState): Readonly<Record<string, PanDetails>> =>
    state?.panKyc?.panDetailsObj ?? EMPTY_STATE.OBJECT,
  isPanStatusLoading: (state: PartialState): boolean | undefined =>
    state?.panKyc?.loaders?.checkBeneficiaryPanVerified,
};
