/*
 * Holds the texts, the scale and the analytics names of the rating question.
 */
import { TRIGGER_POINTS } from '../../../shared/shouldShowRatingModal';

export const DUMMY_POPUP = {
  HEADING: 'Love this app? Express it',
  SUBHEADING: 'Share the joy by rating us 5 stars',
} as const;

/**
 * The dialog draws a cell for each value and rounds the corners at 1 and at its own BEST, so the
 * two must change together.
 */
export const dummyRatings = [1, 2, 3, 4, 5] as const;

/** Thanks somebody who has said how likely they are to recommend the app. */
export const NPS_SUCCESS_TEXT = {
  TEXT1: 'Thanks for your feedback!',
  TEXT2:
    'We appreciate your feedback and assure you that we will keep on improving to deliver the best experience.',
  CTA_TEXT: 'Continue Search',
  CTA_TEXT2: 'Continue',
} as const;

// In analytics.
export const RATING_CATEGORY = {
  DUMMY_POPUP: 'dummy_popup',
  NPS_USER: 'nps_user',
  PLAY_STORE_RATING: 'store_rating',
} as const;
/**
 * Sent as they stand: renaming one starts a new action in the analytics.
 */
export const RATING_ACTION = {
  SUBMITTED: 'submitted',
  NPS_SATISFIED_USER: 'nps_satisfied_user',
  DO_IT_LATER: 'do_it_later',
  SKIPPED: 'skipped',
  IMPRESSION: 'impression',
} as const;
/**
 * Spread into a larger label when a rating is sent, which adds the number to it.
 */
export const RATING_LABEL = { trigger_condition: TRIGGER_POINTS.TRIGGER_5 } as const;
