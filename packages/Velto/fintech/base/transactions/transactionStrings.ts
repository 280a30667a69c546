/** The words of the history that `MTPStrings` doesn't have. */
export const transactionStrings = {
  noPaper: 'This paper isn’t ready yet. Please try again later.',
  policyCancelled: 'Your policy is cancelled. The money comes back within 5 to 7 working days.',
  policyNotCancelled: 'We couldn’t cancel your policy. Please try again.',
  policyMaybeCancelled: 'We got no answer. See here whether your policy is cancelled before you try again.',

  seeAll: 'See all transactions',

  details: 'Transaction Details',
  progress: 'Where the money is',
  fees: 'Fees and discounts',
  transactionId: 'Transaction ID:',

  // The rent receipt
  receiptTitle: 'Which address shall stand on the receipt?',
  propertyAddress: 'Enter Property Address',
  noAddress: 'Oops! You forgot entering the property address',
  getReceipt: 'Get receipt',

  // Another account for a payout that came back
  accountTitle: 'Where shall the money go?',
  accountReason: 'The payee’s bank sent it back. We try the new account with ₹1 before we pay.',
  tryAccount: 'Check and pay',
  accountRefused: 'The bank didn’t accept this account. Please give another one.',
  accountAccepted: 'The account is right. The money is on its way.',
} as const;
