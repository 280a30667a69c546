/** What payers of rent say to newcomers. */
export const RENT_TESTIMONIALS = [
  {
    id: 1,
    name: 'Meera Joshi',
    picture: 'meera',
    text: 'My landlord gets his money on the first, and I pay the card when my salary is there.',
  },
  {
    id: 2,
    name: 'Karthik Menon',
    picture: 'karthik',
    text: 'A year of rent on the card paid for two flights home.',
  },
  {
    id: 3,
    name: 'Ananya Iyer',
    picture: 'ananya',
    text: 'The receipt for my tax papers was there before I had closed the app.',
  },
] as const;

/**
 * The answers are fixed texts and follow no change in the code. The one about the cost agrees with
 * feeOf, which adds a percentage for the card to that of the category, and the one about the app
 * agrees with PayeeAccount, which is a UPI id or a bank account. Whoever changes those has to
 * change the words here too.
 */
export const RENT_FAQS = [
  {
    id: 1,
    question: 'When does my landlord get the money?',
    answer: 'Within minutes on most days, and on the next working day at the latest.',
  },
  {
    id: 2,
    question: 'Does my landlord need the app?',
    answer: 'No. A bank account or a UPI id is enough.',
  },
  {
    id: 3,
    question: 'What does it cost?',
    answer: 'A small fee on the amount, by category and card. You see it before you pay.',
  },
  {
    id: 4,
    question: 'What happens when the money doesn’t arrive?',
    answer: 'You can give another account, or get everything back to your card, fee included.',
  },
] as const;

/** Answers to the rating of a payment. */
export const RATING_REASONS = [
  { id: 11, option_text: 'How quick it is', type: 'select' },
  { id: 12, option_text: 'What it costs', type: 'select' },
  { id: 13, option_text: 'My rewards', type: 'select' },
  { id: 14, option_text: 'Something else', type: 'text', description: 'Tell us in a few words' },
];

/**
 * These ids start at 1 like those of the questions above, so an id means something only together
 * with its list. Unlike the rating reasons, no entry has a type or asks for words of the payer's
 * own.
 */
export const EXIT_REASONS = [
  { id: 1, option_text: 'It costs too much' },
  { id: 2, option_text: 'I only wanted to look' },
  { id: 3, option_text: 'I miss something about the payee' },
  { id: 4, option_text: 'I’ll do it later' },
] as const;
