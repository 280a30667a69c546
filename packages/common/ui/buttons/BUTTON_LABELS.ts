/** Default captions. */
export const BUTTON_LABELS = {
  OKAY: 'Okay',
  SUBMIT: 'Submit',
  VIEW_MORE: 'View more',
  SEE_ALL: 'See all',
} as const;
