/** Texts of the card pages. */
export const checkoutStrings = {
  selectMode: 'How to pay',
  chooseCard: 'Choose a card',
  cardDetails: 'Card details',
  wallet: 'Wallets',
  close: 'Close',

  // The form of a new card
  addNewCard: 'Add new card',
  cardNum: 'Card number',
  Expiry: 'Expiry',
  mm_yy: 'MM/YY',
  cardHolder: 'Name on card',
  cvv: 'CVV',
  enterValidNum: 'Please enter a valid card number',
  enterValidExp: 'Please enter a valid expiry',
  enterValidName: 'Please enter the name on the card',
  enterValidCvv: 'Please enter a valid CVV',
  saveCard: 'Save this card for next time',

  // Saved cards and wallets
  savedCards: 'Saved cards',
  // The bank's name opens the sentence, so it shouldn't be empty.
  cardName: (bank: string, last4: string): string => `${bank} card ending in ${last4}`,
  noCvv: 'Pays without a CVV',
  payWithNewCard: 'Pay with a new card',
  cardsFailed: 'Your saved cards didn’t load',
  nothingSaved: 'You have no saved cards',
  // A saved card may lack last4, while this text requires it: the caller has to settle that first.
  deleteCard: (last4: string): string => `Delete the card ending in ${last4}?`,
  deleteCardNote: 'You can save it again with your next payment.',
  delete: 'Delete',
  keepCard: 'Keep the card',
  // The four stars are fixed text, so only the last digits are to be passed: 1234 gives "Card
  // ****1234 deleted".
  cardDeleted: (last4: string): string => `Card ****${last4} deleted`,

  // Coupons
  applied: (codes: string): string => `${codes} applied`,
  remove: 'Remove',

  // Instalments
  emiPlans: 'Pay in instalments',
  choosePlan: 'Choose how long you want to pay. Your bank turns the payment into instalments.',
  noPlans: 'No instalments',
  noPlansNote: 'Your bank offers none for this payment.',
  continueInFull: 'Continue without instalments',
  continueWithPlan: (months: number): string => `Continue with ${months} instalments`,
  // Fits what the reducer does when new plans hold none of the chosen duration: it sets the chosen
  // plan to null. The months must therefore be taken from the old plan before the new ones are
  // stored.
  planGone: (months: number): string =>
    `Your bank no longer offers ${months} instalments for this payment. You now pay all at once.`,
  chosenPlan: (months: number): string => `You pay in ${months} instalments`,

  // What is paid, and to whom
  pay: (amount: string): string => `Pay ${amount}`,
  payText: 'Paying',
  payingTo: 'to',
  on: 'on',
  undertaking: 'What you undertake by paying',

  poweredBy: 'Powered by',
  trustedPartners: 'Trusted Partners',

  // An empty total leaves out the middle part and gives "We couldn’t check the total." With ₹500
  // it ends in "the total, which was ₹500."
  feeUnknown: (total: string): string => `We couldn’t check the total${total && `, which was ${total}`}.`,
  askAgain: 'Check again',
  // Both prices are ready-made texts, so a swap would go unnoticed: the one the payer has seen
  // comes first, the new one second.
  dearer: (shown: string, total: string): string =>
    `The price has changed from ${shown} to ${total}. Please go on only if you agree.`,
} as const;
