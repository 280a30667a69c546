/*
 * Keeps what is known of an owner's free trial and works out which page of it is due. An offer
 * raises a flag, which the request for the trial's slots lowers again. Apart from that, the last
 * page shown is remembered by the trial's end date and step, and `getTrialPage` compares it with
 * today's step. Whoever shows a page must dispatch `freeTrialShown`, or the same page stays due.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { createFreemiumSlots } from '../listingActions';
import { TRIAL_OVER, trialStep } from './trialStep';

interface ShownTrial {
  /** Tells one trial from another. */
  endDate: string;
  /**
   * As `trialStep` counts it: 0 to 3 for the days, then `TRIAL_OVER`, which is 4.
   */
  step: number;
}

interface FreeTrialState {
  isOffered: boolean;
  shown: ShownTrial;
}

export const freeTrialOffered = createAction('FREE_TRIAL/OFFERED');
export const freeTrialShown = createAction<ShownTrial>('FREE_TRIAL/SHOWN');

/** What an owner was told of their free trial. */
export const freeTrial: Slice<FreeTrialState> = {
  reducer: createImmutableReducer<FreeTrialState>(
    { isOffered: false, shown: { endDate: '', step: 0 } },
    (on) => {
      on(freeTrialOffered, (state) => ({ ...state, isOffered: true }));
      // Lowered by the request itself, not by its answer, so a later list of homes doesn't ask for
      // the slots again.
      on(createFreemiumSlots, (state) => ({ ...state, isOffered: false }));
      on(freeTrialShown, (state, shown) => ({ ...state, shown }));
    },
  ),
  stored: { key: 'freeTrial', only: ['shown'] },
  // What this phone has shown once stays shown.
  onSignOut: (state) => ({ ...state, isOffered: false }),
};

export interface TrialPage extends ShownTrial {
  page: 'welcome' | 'day' | 'over';
}

/** What there is to say of the trial that hasn’t been said yet. */
export const getTrialPage = (state: SellerState): TrialPage | undefined => {
  if (!UserSelectors.getIsOwner(state)) return undefined;
  const endDate = wordOf(UserSelectors.getUserData(state).latest_freemium_slot_end_date);
  const step = trialStep(endDate);
  if (step === undefined) return undefined;
  const { shown } = state.freeTrial;
  const isKnown = shown.endDate === endDate;
  // With step 1 shown, step 1 gives nothing and step 2 gives a page. Days that were missed are
  // skipped, not caught up on.
  if (isKnown && step <= shown.step) return undefined;
  if (step === TRIAL_OVER) return { page: 'over', endDate, step };
  // An end date not seen before means a new trial, so it opens with the welcome even when its step
  // is already 2.
  return { page: isKnown ? 'day' : 'welcome', endDate, step };
};
