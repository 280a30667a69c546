/** What stands around the question how an owner likes the app. */
export const SURVEY_CONSTANTS = {
  LEAST_LIKELY: 'Least likely',
  MOST_LIKELY: 'Most likely',
  NPS_HINT: (count: number): string => `Tap on a number from 1 - ${count} to rate us`,
  NPS_OTHER_TEXT: 'Tell us more, if you like',
  NPS_PLACEHOLDER: 'What do you like, and what is missing?',
  NPS_SUBMIT_TEXT: 'Submit',
  NPS_THANKS: 'Thank you. Your answer helps us get better.',
} as const;
