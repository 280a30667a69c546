/** The texts of how the payment of a package ended, and of what is left of its discount. */
export const paymentStatusConstant = {
  PAY_FAILED: 'Payment failed',
  IT_SEEMS_WRONG: 'It seems something went wrong.',
  TRY_DIFFERENT: 'Try Again use a different payment method.',
  RETRY_PAYMENT: 'Retry payment',
  THANKS_FOR_PAYMENT: 'Thank you for your payment!',
  GO_TO_MY_LISTING: 'Go to my listing',
  NOTHING_TO_PAY:
    'Your discounts are worth the whole price, and an order of ₹0 can’t be paid. Please choose another package.',
  LISTING_ALREADY_BOOSTED_MSG: 'Listing is already boosted Please Try again later',
  LISTING_ALREADY_HAVE_PRODUCT: 'Your Listing already have this product',
  NO_AVAIL_BOOST_PKG_FOUND: 'No available boosts package found',
  ADDITIONAL_DISCOUNT_EXPIRING_IN: 'Additional discount expiring in',
  // The text adds the word "Package" itself, so the name must come without it.
  PKG_BENEFITS_START_SOON: (name: string) => `Your ${name} Package benefits will be activated shortly.`,
  // May be called with nothing, which gives "Flat 0 Off +". With off 10 and showIcon true it reads
  // "Flat 10% Off +"; showIcon governs only the percent sign.
  FLAT_VALUE_OFF_WITH_SIGN: ({ off = 0, showIcon = false } = {}) => `Flat ${off}${showIcon ? '%' : ''} Off +`,
  // Ends openly, for the time left to follow. The number is written as given, so rounding is up to
  // the caller.
  FOMO_TEXT_OFF: (percent: number) => `Get Flat ${percent}% OFF choose within`,
} as const;
