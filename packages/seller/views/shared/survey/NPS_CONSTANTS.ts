/** The texts of the survey that brokers and builders answer. */
export const NPS_CONSTANTS = {
  HAPPY_WITH_SERVICES: 'Are you happy with our services?',
  IMPROVE_SERVICES: 'Your answers help us improve them.',
  TXT_OPTION_TITLE: 'Type your answer',
  THANKYOU_TITLE: 'Thank you!',
  THANKYOU_SUBTITLE_1: 'We’re glad to have you with us.',
  THANKYOU_SUBTITLE_2: 'We’ll work on what you have told us.',
  THANKYOU_SUBTITLE_3: 'We have your answers.',
  DONE: 'Done',
} as const;
