/**
 * Holds the bar's fixed texts; gst builds its text around an already formatted price.
 */
export const flowStrings = {
  choosePlan: 'Choose a plan',
  gst: (price: string): string => `${price} with GST`,
  withAddOn: '+ add-on',
  offerEnds: 'Offer ends in',
  saleEnds: 'Flash sale ends in',
  payWith: 'Pay with',
  payNow: 'Pay now',
  terms: 'Terms and conditions',
} as const;
