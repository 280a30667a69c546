/**
 * Fixed wording for home loans: a list of cities and the answers to common questions, both
 * read-only to the compiler and with literal types through as const.
 */
export const HOME_LOAN_CITIES = [
  'Mumbai',
  'Delhi',
  'Bengaluru',
  'Pune',
  'Hyderabad',
  'Chennai',
  'Kolkata',
  'Ahmedabad',
] as const;

/**
 * The 80 percent stands in the sentence itself and no constant feeds it, so another limit means
 * another text.
 */
export const HOME_LOAN_FAQS = [
  {
    question: 'What does it cost to ask for offers?',
    answer: 'Nothing. The banks pay us when a loan comes about.',
  },
  {
    question: 'How much of the price does a bank lend?',
    answer: 'Up to 80 percent. The rest, and the stamp duty, is yours to pay.',
  },
  {
    question: 'Can I ask several banks at once?',
    answer: 'Yes. Each bank that you choose calls you with its terms, and you decide then.',
  },
  {
    question: 'Which papers will I need?',
    answer: 'Your PAN card, a proof of address, three payslips and six months of bank statements.',
  },
] as const;
