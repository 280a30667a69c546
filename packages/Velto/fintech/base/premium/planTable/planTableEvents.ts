/** What is done on the table of the plans, in the words of analytics. */
export const planTableEvents = {
  TAVRENO_PREMIUM_BUNDLING: 'tavreno_premium_bundling',
  INFO_CLICKED: 'info_clicked',
  SOCIAL_PROOFING: 'tp_social_proofing',
  TESTIMONIALS_CLICKED: 'testimonials_clicked',
  FEATURED_IN_CLICKED: 'featured_in_clicked',
} as const;
