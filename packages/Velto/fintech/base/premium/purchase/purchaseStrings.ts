export const purchaseStrings = {
  checkingPayment: 'We are checking whether your payment has arrived…',

  // An offer to who left without paying
  offerTitle: (percent: number): string => `Wait! Take ${percent}% off`,
  offerText: 'Your plan is still there for you, at a better price.',
  promiseOfferText: 'Your Promise plan is still there for you, at a better price.',
  offerEnds: 'This offer ends in',
  offerIsOver: 'The offer has ended. The plan is still there, at its usual price.',
  offerHasEnded: (price: string): string => `That offer has ended. You pay ${price} now.`,
  plan: 'Plan',
  extraDiscount: (percent: number): string => `Extra ${percent}% off`,
  addOns: 'Add-ons',
  gst: 'GST',
  toPay: 'To pay',
  pay: (price: string): string => `Pay ${price}`,
  noThanks: 'No, thanks',

  // A question, when there is no offer
  surveyTitle: 'Why didn’t you go on?',
  surveyText: 'Your answer helps us to get better.',
  nothingPaid: 'Nothing was paid.',
  yourWords: 'Tell us more',
  submit: 'Submit',
  tryAgain: 'Try to pay again',

  // Thanks
  shareRequirement: 'Share your requirement',
  goToPlan: 'Go to my plan',
} as const;
