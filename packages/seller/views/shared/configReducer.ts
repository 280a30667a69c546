/*
 * Keeps the back end's settings for the owners' pages in one slice, together with the progress of
 * the offer's countdown. `saveOwnerSupplyConfigData` spreads an answer over the state, while the
 * other setters replace one field each. The selectors read the slice by the back end's own names
 * and fall back to empty values, so they also work before the slice is there. The countdown's
 * progress, its end and the owner's eligibility are stored and outlast a sign-out.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { fieldsOf, numberOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { PartialSellerState as State } from './state/SellerState';

interface ConfigState extends AnswerFields {
  /** What the landing page says, its offer among it. */
  landingPageConfig: AnswerFields;
  /** How much is left of the offer's countdown, from 1 to 0. 0 as long as it hasn't begun, too. */
  timerState: number;
  fomoTimerFinished: boolean;
  /**
   * Not among the stored fields, so a restarted app begins unpaused.
   */
  isFomoTimerPaused: boolean;
  /** The owner may still see the countdown. */
  isFomoTimerEligible: boolean;
  isInsightPageOpened: boolean;
}

/**
 * The reducer below has no case for it: asking changes nothing in this slice.
 */
export const fetchOwnerSupplyConfigData = createAction('FETCH_CONFIG_OWNER_SUPPLY_DATA');
export const saveOwnerSupplyConfigData = createAction(
  'SAVE_OWNER_SUPPLY_CONFIG_DATA',
  (payload: AnswerFields = {}) => ({ payload }),
);
export const setFomoTimerState = createAction<number>('SAVE_TIMER_STATE');
export const setFomoTimerFinished = createAction<boolean>('SET_FOMO_TIMER_FINISHED');
export const setFomoTimerPauseState = createAction<boolean>('SET_FOMO_TIMER_PAUSE_STATE');
/**
 * Called without an argument, it ends the eligibility that `start` grants.
 */
export const setFomoTimerEligibility = createAction('SET_FOMO_TIMER_ELIGIBILITY', (payload = false) => ({
  payload,
}));
export const setInsightPageOpenedState = createAction('SET_INSIGHT_PAGE_OPENED_STATE', (payload = false) => ({
  payload,
}));

const start: ConfigState = {
  landingPageConfig: {},
  timerState: 0,
  fomoTimerFinished: false,
  isFomoTimerPaused: false,
  isFomoTimerEligible: true,
  isInsightPageOpened: false,
};

/** What the back end says of the owners' pages, under its own names, and where the countdown of their offer stands. */
export const configReducer: Slice<ConfigState> = {
  reducer: createImmutableReducer<ConfigState>(start, (on) => {
    // The merge is shallow: a new `landingPageConfig` replaces the old one whole, and keys that
    // the answer lacks stay. An answer with a key such as `timerState` would overwrite the
    // countdown too.
    on(saveOwnerSupplyConfigData, (state, config) => ({ ...state, ...config }));
    on(setFomoTimerState, (state, timerState) => ({ ...state, timerState }));
    on(setFomoTimerFinished, (state, fomoTimerFinished) => ({ ...state, fomoTimerFinished }));
    on(setFomoTimerPauseState, (state, isFomoTimerPaused) => ({ ...state, isFomoTimerPaused }));
    on(setFomoTimerEligibility, (state, isFomoTimerEligible) => ({ ...state, isFomoTimerEligible }));
    on(setInsightPageOpenedState, (state, isInsightPageOpened) => ({ ...state, isInsightPageOpened }));
  }),
  // Who closes the app doesn't get the offer anew.
  stored: { key: 'configReducer', only: ['timerState', 'fomoTimerFinished', 'isFomoTimerEligible'] },
  onSignOut: 'keep',
};

/**
 * Makes a selector for one named entry of the slice. A missing or otherwise falsy entry gives the
 * shared empty object rather than a fresh one, so its readers don't see a change on each call.
 */
const record =
  (name: string) =>
  (state: State): AnswerFields => {
    const value = state?.configReducer?.[name];
    return value ? fieldsOf(value) : EMPTY_STATE.OBJECT;
  };

const getLandingPageConfig = record('landingPageConfig');
/**
 * The offer's settings lie inside the landing page's, so they come and go with them.
 */
const getFomoSectionConfig = (state: State): AnswerFields =>
  fieldsOf(getLandingPageConfig(state).fomoSection ?? EMPTY_STATE.OBJECT);

export const ConfigSelectors = {
  getLandingPageConfig,
  getFomoSectionConfig,
  getFomoTimerState: (state: State): number => state?.configReducer?.timerState ?? 0,
  getFomoTimerFinished: (state: State): boolean => state?.configReducer?.fomoTimerFinished ?? false,
  /** In seconds. */
  getFomoTimerDuration: (state: State): number => numberOf(getFomoSectionConfig(state).timer),
  // False while the slice is missing, although `start` says true: no countdown is offered before
  // the state is known.
  getFomoTimerEligibility: (state: State): boolean => state?.configReducer?.isFomoTimerEligible ?? false,
  getInsightPageOpenedState: (state: State): boolean => state?.configReducer?.isInsightPageOpened ?? false,
  // Anything but an array counts as an empty list, so callers can loop over it unchecked.
  getBackendDrivenBhks: (state: State): readonly unknown[] => {
    const list = state?.configReducer?.bhkPropertyTypeValidationMap;
    return Array.isArray(list) ? list : EMPTY_STATE.ARRAY;
  },
  getBackendDrivenBhkValidationConfig: record('bhkPropertyTypeAreaRelation'),
  getOwnerWalkThroughConfig: record('ownerWalkthroughConfig'),
  /** What an owner reads who may recommend the app. */
  getOwnerReferralData: record('ownerReferralConfig'),
};
