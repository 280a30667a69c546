import { createAction } from '@reduxjs/toolkit';

export const CHECK_INTRO_BOX_VISIBILITY = 'CHECK_INTRO_BOX_VISIBILITY';
export const SET_INTRO_BOX_STATUS = 'SET_INTRO_BOX_STATUS';

/** Asks whether a coach mark may be shown: `resolve` says yes. */
export interface IntroBoxQuestion {
  boxName: string;
  resolve: () => void;
  reject: () => void;
}

export interface IntroBoxStatus {
  boxName?: string;
  /** The login token of the user who sees it. */
  id?: string;
  /** Starts the list anew, for another login. */
  isOveride?: boolean;
}

export const checkIntroBoxVisibility = createAction<IntroBoxQuestion>(CHECK_INTRO_BOX_VISIBILITY);
export const setIntroBoxStatus = createAction<IntroBoxStatus>(SET_INTRO_BOX_STATUS);
