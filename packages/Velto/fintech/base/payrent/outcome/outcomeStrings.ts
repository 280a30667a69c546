/**
 * Holds the English wording for the page after a payment and for the message about one that didn't
 * succeed. Fixed texts are plain strings, and a text that needs a value is a function returning
 * the finished line.
 */
export const outcomeStrings = {
  // The success page
  congratulations: 'Congratulations! You are now a',
  plus: ' Plus ',
  member: 'Member 🎉',
  SUBSCRIPTION_ACTIVATED: 'Your subscription is active',
  payNow: 'Pay Now',
  // An empty name leaves the amount alone: '₹500' with '' reads '₹500', without a dangling "to".
  paidTo: (amount: string, name: string): string => (name ? `${amount} to ${name}` : amount),

  // What was paid
  account: 'Account',
  category: 'For',
  totalPaid: 'Total with fee',
  transactionId: 'Transaction ID',
  utr: 'Bank reference (UTR)',

  paidAgainTitle: 'Your next payment costs less',
  paidAgainText: 'Pay again soon, and the fee shows your discount.',
  payAgain: 'Pay again',

  whatsAppQuestion: 'Shall we write to you on WhatsApp?',
  whatsAppReason: 'You get receipts and news of your payments there.',
  yes: 'Yes, please',
  no: 'No, thanks',

  // The message about a payment that didn't succeed
  transaction: (id: string): string => `Transaction ID: ${id}`,
  supportOffer: 'We can look into it with you.',
  contactSupport: 'Contact support',
  writeToSupport: 'Write to our support',
  about: 'About',
  phone: 'Phone',
  email: 'Email',
} as const;
