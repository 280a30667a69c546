/** What is said about the notes on leads. */
export const MARKS = {
  STATUS_UPDATED: 'Updated Successfully',
  FOLLOW_UP_SCHEDULED: 'Your next call is planned',
  FOLLOW_UP_DELETE: 'The planned call is taken back',
  FOLLOW_UP_FAILED: 'Your call couldn’t be planned. Please try again.',
  NOTE_FAILED: 'Your note couldn’t be saved. Please try again.',
  SUPPORT_MSG: 'Something went wrong. Please try again, or contact our support.',
} as const;
