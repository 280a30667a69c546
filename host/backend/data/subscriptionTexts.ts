/** With names in braces for what the app knows of the plan. */
export const SUBSCRIPTION_FAQS = [
  {
    id: 1,
    question: 'What does the plan do?',
    answer:
      'It takes {DuruvoZivoDiscount}% off the convenience fee of your payments by card. With your coins that can be {TotalDiscount}% in all.',
  },
  {
    id: 2,
    question: 'How long does it hold?',
    answer: 'For {ValidityInMonths} months: bought today, {CurrentDate}, it holds until {EndDate}.',
  },
  {
    id: 3,
    question: 'For how many payments?',
    answer: 'For up to {MaxQuotaTimes} payments while it holds.',
  },
  { id: 4, question: 'Does it renew by itself?', answer: 'No. You pay once, and decide again when it ends.' },
  {
    id: 5,
    question: 'Can I use coupons with it?',
    answer: 'Yes. Coupons and coins are taken off after the plan.',
  },
] as const;

/**
 * The braces share names with the FAQ except for the discount: it is {Discount} here and
 * {DuruvoZivoDiscount} there, so whoever fills in both texts has to supply both names. {Price} and
 * {PriceInWords} stand side by side and must come from the same sum. In tnCsDesc, text is a list
 * of paragraphs in the first entry and a single string in the second, so a reader has to handle
 * both shapes.
 */
export const SUBSCRIPTION_TERMS = {
  title: 'Terms of the plan',
  header: 'The plan costs ₹{Price} ({PriceInWords}) for {ValidityInMonths} months.',
  footer: 'These terms hold from the day on which you buy the plan.',
  button: 'Close the terms',
  tnCsDesc: [
    {
      header: 'The discount',
      text: [
        'The plan takes {Discount}% off the convenience fee of payments by card.',
        'It counts for at most {MaxQuotaTimes} payments.',
      ],
    },
    { header: 'Refunds', text: 'A plan that has made a payment cheaper can’t be given back.' },
  ],
} as const;
