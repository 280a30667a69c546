/** What holders of a policy say. */
export const INSURANCE_TESTIMONIALS = [
  {
    id: 1,
    name: 'Meera Joshi',
    city: 'Pune',
    picture: 'meera',
    ratings: 5,
    reviews: 'I lost my job in March, and my landlord never noticed. Two months of rent were paid.',
    plan_name: 'Rent Protect',
    icon: 'home',
    purchasedAt: '3 months ago',
  },
  {
    id: 2,
    name: 'Karthik Menon',
    city: 'Bengaluru',
    picture: 'karthik',
    ratings: '4',
    reviews: 'Somebody shopped with my card at night. The money was back within a week.',
    plan_name: 'Cyber Safe',
    icon: 'card',
    purchasedAt: '5 months ago',
  },
  {
    id: 3,
    name: 'Ananya Iyer',
    city: 'Mumbai',
    picture: 'ananya',
    ratings: 5,
    reviews: 'A new screen on the same day.',
    plan_name: 'Device Protect',
    icon: 'phone',
    purchasedAt: 'a year ago',
  },
] as const;

/**
 * In milliseconds, to match Date.now.
 */
const DAY = 24 * 60 * 60 * 1000;

/**
 * The map runs once, when the module loads, so featuredOn is fixed from then on and doesn't move
 * along while the process runs. An article with a daysAgo of 40 gets the time of loading less
 * 3,456,000,000 ms. daysAgo itself is taken out by the destructuring and doesn't reach the result,
 * while paper stays in and also forms the end of the link, so it has to be fit for a URL.
 */
export const INSURANCE_PRESS = [
  {
    id: 1,
    paper: 'ledger',
    daysAgo: 40,
    headline: 'Tenants insure their rent: a small cover with a big effect',
  },
  { id: 2, paper: 'morning', daysAgo: 95, headline: 'What to do when money is stolen from your phone' },
  { id: 3, paper: 'homeline', daysAgo: 160, headline: 'Five covers that every tenant should know' },
].map(({ daysAgo, ...article }) => ({
  ...article,
  featuredOn: Date.now() - daysAgo * DAY,
  link: `https://example.com/press/${article.paper}`,
}));

/** By the number of the service that they are about. */
export const INSURANCE_FAQS = {
  51: [
    {
      question: 'Who is insured?',
      answer: 'The person whose name stands on the policy. You can change it there.',
    },
    { question: 'When does my cover begin?', answer: 'With the certificate, minutes after your payment.' },
    {
      question: 'How do I make a claim?',
      answer: 'Open your policy and follow the steps under “Raise a claim”.',
    },
    {
      question: 'Does a policy renew itself?',
      answer: 'Only if you choose so. You can end that at any time.',
    },
    { question: 'Can I have several policies?', answer: 'Yes, one of each kind at a time.' },
  ],
};
