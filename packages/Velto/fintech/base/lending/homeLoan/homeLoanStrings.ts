/** What the texts of all services don't have. */
export const homeLoanStrings = {
  loanDetails: 'Loan Details',
  bankOffers: 'Bank Offers',
  otherCity: 'Other',
  pinCode: 'Pincode (Optional)',
  save: 'Save changes',
  leaveTitle: 'Leave without asking the banks?',
  leaveText: 'What you have filled in will be gone.',
  sendingTitle: 'Your request is on its way',
  sendingText: 'The banks get it, also when you leave now.',
  missing: 'Some details are missing',
  missingText: 'The banks need them for their offers.',
  complete: 'Complete details',
  chooseBank: 'Choose a bank',
  rate: 'Interest',
  emi: 'EMI from',
  whatsApp: 'Keep me posted on WhatsApp',
} as const;

/**
 * With no bank chosen (0) the label asks to choose one instead. 1 gives "Send request to 1 bank"
 * and 3 gives "Send request to 3 banks", so the button's text tells by itself whether a request
 * can go out.
 */
export const sendTo = (banks: number): string =>
  banks ? `Send request to ${banks} ${banks === 1 ? 'bank' : 'banks'}` : homeLoanStrings.chooseBank;
