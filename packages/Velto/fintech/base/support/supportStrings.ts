/** The words of the support pages that are nobody else's. */
export const supportStrings = {
  chatHint: 'About one of your payments',
  callUs: 'Call us',
  emailUs: 'Email us',
  // A function because the address stands inside the sentence, so a translation can move it
  // without a change in the callers.
  writeTo: (address: string) => `Write to ${address}`,
  clearSearch: 'Clear the search',
  noQuestions: 'The questions didn’t load',

  paymentsFailed: 'Your payments didn’t load',
  noPayments: 'No payments yet',
  noPaymentsText: 'Once you have paid here, you can ask about each payment.',

  chatFailed: 'The chat didn’t start',
  answerFailed: 'That didn’t get through. Please choose again.',
  person: 'Talk to a person',
  personFailed: 'The chat with our people can’t be opened now. Please try again later.',

  supportForm: 'Write to our support',
  supportFormText: 'Tell us what went wrong with this payment. We answer by email.',
  // `subject(7)` gives "Transaction 7". It takes a number or a string, as the `orderId` of the
  // `supportForm` route may be either.
  subject: (orderId: number | string) => `Transaction ${orderId}`,

  maintenance: 'Payments are under maintenance',
  maintenanceText: 'You can’t pay here for a while. Please come back a little later.',
} as const;
