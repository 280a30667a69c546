/** What the review of an owner’s order says. */
export const REVIEW_TEXTS = {
  ORDER_REVIEW_PAGE: 'order_review_page',
  ORDER_REVIEW_TITLE: 'Review your order',
  // `total` has to come in formatted, with its currency sign, as nothing is added here: '₹3,009'
  // gives 'Confirm and pay ₹3,009'.
  CONFIRM_PAY_TXT: (total: string): string => `Confirm and pay ${total}`,
  PRICE_DETAILS: 'Price details',
  PACKAGE_NOT_SOLD: 'This package isn’t sold now',
  PACKAGE_NOT_SOLD_TEXT: 'Please choose another one.',

  // What is bought, and for what
  PS_BENEFIT: 'A photographer comes to your home',
  PROMOTE_ON_META_GOOGLE: 'Your listing is advertised on other sites',
  PROPERTY_REPORT_INSIGHTS: 'A report on what your property is worth',
  GET_FIRST_RANK: 'Your listing stands above others',
  MATCHING_BUYERS: 'contacts of people who look for a home like yours',
  CHANGE_PACKAGE: 'Change',
  CHOOSE_PACKAGE: 'Choose a package',
  FOR_LISTING: 'For your listing',
  FOR_LATER: 'You choose the listing for it after you have paid.',
  POST_FIRST: 'Post a property',
  CHOOSE_LISTING: 'For which listing?',
  NO_LISTING_TO_CHOOSE: 'You have no listing for this package',
  CONTINUE: 'Continue',

  // What goes with it
  ADD_ONS_TO_ATTRACT_BUYERS: 'Add more to attract buyers',
  // Takes hours, not days. `getAddOnBenefits` multiplies the promoted days by 24 first, so 2 days
  // read 'Stands above others for 48 hours'. Zero isn't left out: it reads 'for 0 hours'.
  HIGHT_LIGHT_BOOST_HOUR: (hours: number): string => `Stands above others for ${hours} hours`,
  ENJOY_ADDON_BENEFITS: 'More people see your listing',

  // What makes it cheaper
  OFFERS_FOR_YOU: 'Offers for you',
  DISCOUNT_AUTO_APPLIED: 'Your discount is applied',
  OFFER_TOO_LARGE: 'Covers the whole order, so it can’t be used',
  VOUCHER: 'voucher',
  fomo: 'fomo',

  // Where the bill goes to
  BILLING: 'Your bill',
  BILLING_CITY: 'Billing city',
  BILLING_CITY_MISSING: 'Choose a city for your bill',

  // `kind` counts only while `isPg` is false: 'rent' then gives 'This package is only for rent
  // listings.' With `isPg` true the text speaks of PGs, whatever `kind` holds.
  PLANS_NOT_APPLICABLE_TEXT: (kind: string, isPg: boolean): string =>
    `This package is only for ${isPg ? 'PGs' : `${kind} listings`}.`,

  // For who is about to leave, or whose payment has failed
  DROP_OFF_HEADLINE: (discount: string): string => `${discount} OFF`,
  // `amount` is what is saved, not what is left to pay, and comes in formatted. For an order
  // lowered from ₹3,538 to ₹3,361 the saving is ₹177.
  DROP_OFF_TEXT: (amount: string): string => `Pay now and save ${amount} more`,
  DROP_OFF_VALIDITY: 'Only now',
  // `name` goes in without the word 'package', which the text adds itself: 'Premium' gives 'On
  // your Premium package, taxes included'.
  DROP_OFF_PACKAGE: (name: string): string => `On your ${name} package, taxes included`,
  DROP_OFF_FAILED: 'Your payment didn’t go through. Try again for less:',
  PAY_WORD: 'Pay',

  // How the payment has ended
  RETRY_TITLE: 'Ohh Snap!',
  RETRY_TEXT: 'Unsuccessful payment, You can try again now',
  UNCONFIRMED_TITLE: 'Your payment isn’t confirmed yet',
  UNCONFIRMED_TEXT:
    'Your bank may have taken the money. Please don’t pay again until we know: you find this payment here and on your home.',
  NOTHING_NEW: 'We have just asked. There is nothing new yet.',
  CHECK_AGAIN: 'Check again',
  EXECUTIVE_QUESTION: 'Has somebody of our team helped you?',
  EXECUTIVE_NAME: 'Their name',
  EXECUTIVE_SUBMIT: 'Send',
  EXECUTIVE_MISSING: 'Please enter executive name',
} as const;
