/*
 * Defines the actions by which the exit offer's state changes: whether its modal and timer show,
 * how often it was shown, when the discount began and whether it applies. The type strings are
 * kept apart from the creators, so that code can match on them without calling one.
 */
import { createAction } from '@reduxjs/toolkit';

/**
 * Keeps these types distinct from those of other reducers in the same store.
 */
const PREFIX = 'POC_EXIT_INTENT/';

export const ExitIntentActionTypes = {
  SET_MODAL_VISIBILITY: `${PREFIX}SET_MODAL_VISIBILITY`,
  SET_MODAL_CURRENT_SESSION: `${PREFIX}SET_MODAL_CURRENT_SESSION`,
  INCREMENT_SESSION_SHOWN: `${PREFIX}INCREMENT_SESSION_SHOWN`,
  SHOW_OFFER_TIMER: `${PREFIX}SHOW_OFFER_TIMER`,
  DISCOUNT_START_TIME: `${PREFIX}DISCOUNT_START_TIME`,
  SHOW_DISCOUNT: `${PREFIX}SHOW_DISCOUNT`,
  CLEAR_EXIT_INTENT_DATA: `${PREFIX}CLEAR_EXIT_INTENT_DATA`,
} as const;

const Types = ExitIntentActionTypes;

/**
 * Creators without a type argument carry no payload, so what they mean is left to the reducer.
 */
export const ExitIntentActions = {
  setExitIntentModalVisibility: createAction<boolean>(Types.SET_MODAL_VISIBILITY),
  /** It was shown in this run of the app. */
  setExitIntentCurrentSession: createAction(Types.SET_MODAL_CURRENT_SESSION),
  incrementSessionShown: createAction(Types.INCREMENT_SESSION_SHOWN),
  setOfferTimerVisibility: createAction<boolean>(Types.SHOW_OFFER_TIMER),
  setDiscountStartTime: createAction<number | string>(Types.DISCOUNT_START_TIME),
  setDiscountEligibility: createAction<boolean>(Types.SHOW_DISCOUNT),
  clearExitIntentData: createAction(Types.CLEAR_EXIT_INTENT_DATA),
};
