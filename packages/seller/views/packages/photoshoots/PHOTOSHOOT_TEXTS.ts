/** What an owner reads of the photographer’s visit. */
export const PHOTOSHOOT_TEXTS = {
  SCHEDULED: 'Your photoshoot is booked',
  COMPLETED: 'Your photoshoot is done',
  COMPLETED_TEXT: 'The photos are on your listing as soon as we have looked through them.',
  CANCELLED: 'Your photoshoot was cancelled',
  RESCHEDULE: 'Reschedule',
  CANCEL: 'Cancel',
  CANCEL_PS_HEADER: 'Cancel the photoshoot?',
  CANCEL_PS_SUB_HEADER: 'Listings with good photos get more enquiries',
  CANCEL_PS_DENIAL: 'Keep it',
  CANCEL_PS_CONFIRM: 'Cancel photoshoot',
  CANCEL_PS_FAILED: 'We couldn’t cancel it. Please try again.',
  MOVE_PS_FAILED: 'We couldn’t move it. Please try again.',
  RESHEDULE_PS: 'Move your photoshoot',
  SELECT_PREFERRED_DATE: 'On which day should we come?',
  SELECT_PREFERRED_TIME: 'At what time?',
  MOVE_PS: 'Move photoshoot',
  NO_SLOTS: 'No photographer is free on this day',
  NO_SLOTS_TEXT: 'Please choose another one.',
  SLOTS_FAILED: 'The free times didn’t load',
  SLOTS_FAILED_TEXT: 'Check your connection and try again.',
  RESCHEDULED_SUCCESS: 'Your photoshoot is moved',
  RESCHEDULED_SUCCESS_HEADER:
    'The photographer comes at the new time. Open the curtains and clear the rooms before.',
  GO_TO_DASHBOARD_PS: 'Go to dashboard',
  UNAVAILABLE:
    'Our photographers don’t come to this locality yet. Your package works without the photoshoot.',
} as const;
