/** The words of the report of a fraud. */
export const fraudReportStrings = {
  title: 'Report a card fraud',
  intro: 'Was your card used here without your consent? Tell us, and we’ll look into it.',
  close: 'Close',
  submit: 'Submit',
  done: 'Done',
  detailsHint: 'What happened, and when did you notice?',
  privacy: 'We use these details only to look into your report.',
  submitted: 'Your report has arrived',
  // The success view shows this text, and the test looks there for the ticket, so the number has
  // to stay in it unchanged.
  ticket: (referenceId: string) =>
    `Its number is ${referenceId}. We’ll call you within 24 hours. Please have your bank block the card.`,
} as const;
