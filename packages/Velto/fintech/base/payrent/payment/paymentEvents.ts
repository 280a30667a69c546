/** What happens on the way from the pay button to the outcome, in the words of analytics: reports are built on them. */
export const paymentEvents = {
  POC_AMOUNT: 'poc_amount',
  POC_ORDER: 'poc_order',
  NEW_USER_CASHBACK: 'new_user_cashback',

  ENTERED: 'entered',
  CATEGORY_BOTTOM_SHEET: 'category_bottom_sheet',
  PAY_CLICKED: 'pay_clicked',
  CREATED: 'created',
  PAYMENT_FAILED: 'payment_failed',
  POP_UP_SEEN: 'pop_up_seen',

  DISCOUNT_PCT: 'discount_pct',
} as const;
