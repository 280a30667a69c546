/** Texts of the card pages. */
export const checkoutStrings = {
  selectMode: 'Select payment mode',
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

  // What is paid, and to whom
  pay: (amount: string): string => `Pay ${amount}`,
  payText: 'Paying',
  payingTo: 'to',
  on: 'on',
  undertaking: 'What you undertake by paying',

  poweredBy: 'Powered by',
  trustedPartners: 'Trusted Partners',

  // An empty total drops the middle part, because && then yields the empty string itself. '₹500'
  // gives 'We couldn’t check the total, which was ₹500. Nothing has been paid.', and '' gives 'We
  // couldn’t check the total. Nothing has been paid.'
  feeUnknown: (total: string): string =>
    `We couldn’t check the total${total && `, which was ${total}`}. Nothing has been paid.`,
  askAgain: 'Check again',
} as const;
