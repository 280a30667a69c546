/** What an owner reads of the photographer’s visit. */
export const PHOTOSHOOT_TEXTS = {
  SCHEDULED: 'Your photoshoot is booked',
  COMPLETED: 'Your photoshoot is done',
  COMPLETED_TEXT: 'The photos are on your listing as soon as we have looked through them.',
  CANCELLED: 'Your photoshoot was cancelled',
  CANCEL: 'Cancel',
  CANCEL_PS_HEADER: 'Cancel the photoshoot?',
  CANCEL_PS_SUB_HEADER: 'Listings with good photos get more enquiries',
  CANCEL_PS_DENIAL: 'Keep it',
  CANCEL_PS_CONFIRM: 'Cancel photoshoot',
  CANCEL_PS_FAILED: 'We couldn’t cancel it. Please try again.',
  MOVE_PS_FAILED: 'We couldn’t move it. Please try again.',
  UNAVAILABLE:
    'Our photographers don’t come to this locality yet. Your package works without the photoshoot.',
} as const;
