/** Of the pages about the protections. */
export const rentProtectPageStrings = {
  Policies: 'My Policies',
  CtaTitle: 'RENT PROTECTION',
  CtaTitle1: 'BUY RENT PROTECTION',
  CtaSubTitle: 'Starting @ ₹199',
  startingAt: 'Starting @ ₹',
  /** Struck through, in any style. */
  CtaSubTitle1: '₹2\u03369\u03369\u0336',
  Title: 'Protect your Roof from \n Uncertainties',
  subTitle: 'Safeguard your Health & Preserve your \n Home with Zire Rizodev financial coverage',
  BuyNow: 'BUY NOW',
  ProductDetail: 'Product Detail',
  Benefits: 'Benefits',
  testimonial1: 'What people say about us',
  testimonial2: 'Trusted by 30K+\nCustomers',
  testimonial3: 'Trusted by 30K+ Customers',
} as const;
