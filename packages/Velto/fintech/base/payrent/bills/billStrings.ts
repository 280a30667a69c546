/**
 * Holds the texts for paying bills, typed literally so that none can be reassigned.
 */
export const billStrings = {
  title: 'Pay Bills',
  kinds: 'Electricity, gas, water, broadband and more',
  goOn: 'Choose a bill',
  orderFailed: 'This bill couldn’t be ordered, and nothing was paid. Please try again.',
  paid: 'Your bill is paid',
  notPaid: 'Your bill wasn’t paid',
} as const;
