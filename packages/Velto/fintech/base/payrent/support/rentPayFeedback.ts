/*
 * Keeps how the sending of the in-app feedback form stands. `submitNativeFeedback` raises the
 * loader, and the success or failure action that the epic sends afterwards lowers it and records
 * the outcome. Signing out clears the slice, so the next person doesn't meet the last one's
 * outcome.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import {
  submitNativeFeedback,
  submitNativeFeedbackFailed,
  submitNativeFeedbackSuccess,
} from './supportActions';

export const nativeFeedbackStatus = { SUCCESS: 'SUCCESS', ERROR: 'ERROR' } as const;

export interface RentPayFeedbackState {
  nativeFeedbackQuestions: readonly unknown[] | null;
  loaders: { readonly nativeFeedbackSubmit: boolean };
  /** Of the last form that was sent. */
  nativeFeedbackStatus: keyof typeof nativeFeedbackStatus | null;
}

/** The feedback form inside the app. */
export const rentPayFeedback: Slice<RentPayFeedbackState> = {
  reducer: createImmutableReducer<RentPayFeedbackState>(
    { nativeFeedbackQuestions: null, loaders: { nativeFeedbackSubmit: false }, nativeFeedbackStatus: null },
    (on) => {
      // Leaves `nativeFeedbackStatus` alone, so while a second form is on its way the outcome of
      // the first is still there. Whoever reads the status should look at the loader too.
      on(submitNativeFeedback, (state) => ({ ...state, loaders: { nativeFeedbackSubmit: true } }));
      on(submitNativeFeedbackSuccess, (state) => ({
        ...state,
        loaders: { nativeFeedbackSubmit: false },
        nativeFeedbackStatus: nativeFeedbackStatus.SUCCESS,
      }));
      on(submitNativeFeedbackFailed, (state) => ({
        ...state,
        loaders: { nativeFeedbackSubmit: false },
        nativeFeedbackStatus: nativeFeedbackStatus.ERROR,
      }));
    },
  ),
  onSignOut: 'clear',
};
