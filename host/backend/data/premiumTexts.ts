/** Whatever a plan can bring, in the order in which it is listed. */
export const PREMIUM_BENEFITS = [
  {
    key: 'property',
    text: 'Phone numbers of owners',
    mobileText: 'Owner contacts',
    info: 'You call as many owners as your plan says. Who doesn’t answer isn’t counted.',
  },
  { key: 'noBrokerage', text: 'No brokerage, whatever you rent or buy', mobileText: 'No brokerage' },
  {
    key: 'earlyAccess',
    text: 'See new homes a day before everybody else',
    mobileText: 'New homes first',
    label: 'Popular',
  },
  { key: 'verified', text: 'Homes that our people have visited', mobileText: 'Verified homes' },
  {
    key: 'manager',
    text: 'A relationship manager of your own',
    mobileText: 'Relationship manager',
    info: 'Your manager picks homes, calls their owners and negotiates for you.',
  },
  { key: 'visits', text: 'Visits that are arranged for you', mobileText: 'Arranged visits' },
] as const;

/** What some plans bring beside their benefits. */
export const PREMIUM_EXTRAS = [
  { benefit: 'Free rent agreement', names: ['Premium', 'Assisted'] },
  { benefit: 'Help with your move', names: ['Assisted'] },
];

/** The two halves of the switch over the plans, and the one that is pointed at. */
export const PREMIUM_VALIDITIES = {
  categoryList: [
    { key: 'lowerValidity', title: '45 days' },
    { key: 'higherValidity', title: '90 days' },
  ],
  guideKey: 'higherValidity',
  pointerTexts: ['Save', 'more'],
};

/**
 * The entries don't share one shape. Some are objects with a header and a subheader, while the two
 * static ones and the trial one are plain strings, so a reader has to know which kind its key
 * holds. Only the blocker has benefits and only the telesales one has highlights. A highlight
 * repeats words of its own header, "for you" in "Plans for you", so the two have to change
 * together. The week in the trial text agrees with the validity of 7 days that both TRIAL plans
 * have in premiumPlans.ts.
 */
export const PREMIUM_HEROES = {
  lp_hero: {
    header: 'Find your home without brokerage',
    subheader: 'Talk to owners, and save a month’s rent',
  },
  blocker_hero: {
    header: 'You have seen today’s free contacts',
    subheader: 'With a plan you go on at once',
    benefits: ['No brokerage', 'Verified owners', 'Ready in a minute'],
  },
  static_hero_rent: 'Talk to owners directly, and pay no brokerage for your new home.',
  static_hero_buy: 'Meet owners and builders directly, and buy without brokerage.',
  telesales_hero_copy: {
    header: 'Plans for you',
    subheader: 'Compare them, and take the one that fits',
    highlights: ['for you'],
  },
  trial_hero_copy: 'Try it for a week, for less than a dinner out',
};

/** Take turns above the plans for buyers. */
export const PREMIUM_SLIDES = [
  { header: 'Buy without brokerage', subheader: 'Talk to owners and builders directly' },
  { header: 'Visits that are arranged for you', subheader: 'Your manager calls the owners' },
  { header: 'Papers that are in order', subheader: 'Our people have visited every verified home' },
];

/** Of a discount that shrinks. The first one runs first; times are in seconds. */
export const PREMIUM_STAGES = [
  { value: 30, time: 300, text: 'Hurry! <offer>% off all plans, only for' },
  { value: 20, time: 600, text: 'Still <offer>% off all plans for' },
  { value: 10, time: 900, text: 'Last chance: <offer>% off all plans for' },
].map((stage, index) => ({ id: index + 1, ...stage, value_metric: 'PERCENT' }));

/** `terms` is the address of a page. */
export const premiumFaqs = (terms: string) => ({
  tenant: [
    {
      question: 'When does my plan begin?',
      answer: 'Right after your payment. You can call owners at once.',
    },
    {
      question: 'What if I find a home before it ends?',
      answer: 'Congratulations! Your contacts stay yours until the plan’s last day.',
    },
    {
      question: 'Does the plan renew itself?',
      answer: 'No. It ends after the days that you have paid for.',
    },
    {
      question: 'Do I pay brokerage later?',
      answer: 'Never. You speak with the owners themselves.',
    },
    { question: 'Where can I read the terms?', answer: `All of them are here: ${terms}` },
  ],
});

/**
 * In milliseconds, 86,400,000 of them, because Date.now() counts in these; the times in
 * PREMIUM_STAGES are in seconds and don't mix with it. It has to stand above the testimonials and
 * the press articles: both lists are worked out while the module loads, and reading a const before
 * its declaration has run throws a ReferenceError.
 */
const DAY = 24 * 60 * 60 * 1000;

/**
 * Ages are written as days before the start and turned into times once, when the module loads. 21
 * days become a createdAt 1,814,400,000 milliseconds before that moment. The time then stands
 * still: in a process that has run for five days, the same review is 26 days old. The map takes
 * daysAgo out, so readers get only createdAt. Nothing sorts the list. It runs from the newest to
 * the oldest because it is written that way, and a new entry has to be put in its place by hand.
 */
export const PREMIUM_TESTIMONIALS = [
  {
    id: 1,
    name: 'Ananya Iyer',
    city: 'Mumbai',
    picture: 'ananya',
    ratings: 5,
    reviews: 'Eleven calls, three visits, one home. And no broker.',
    daysAgo: 21,
  },
  {
    id: 2,
    name: 'Karthik Menon',
    city: 'Bengaluru',
    picture: 'karthik',
    ratings: 4,
    reviews: 'My manager had done the calls before I was back from work.',
    daysAgo: 64,
  },
  {
    id: 3,
    name: 'Meera Joshi',
    city: 'Pune',
    picture: 'meera',
    ratings: 5,
    reviews: 'The plan cost less than a tenth of what a broker wanted.',
    daysAgo: 110,
  },
].map(({ daysAgo, ...person }) => ({ ...person, createdAt: Date.now() - daysAgo * DAY }));

/**
 * Dated like the testimonials, from the moment of loading, with daysAgo taken out again.
 * featuredOn and createdAt each ask for the time themselves, so they can lie a millisecond apart
 * and shouldn't be compared for equality. The paper stays in the article and is also the last part
 * of its link: "ledger" ends the first one. Two articles with the same paper would therefore share
 * an address, and since the word is put in without encoding, it has to be one that fits into a
 * path.
 */
export const PREMIUM_PRESS = [
  { id: 1, paper: 'ledger', daysAgo: 33, headline: 'Why tenants stop paying brokers' },
  { id: 2, paper: 'morning', daysAgo: 71, headline: 'A home in ten days: how owners and tenants meet now' },
  { id: 3, paper: 'homeline', daysAgo: 140, headline: 'Five questions to ask every owner' },
].map(({ daysAgo, ...article }) => ({
  ...article,
  featuredOn: Date.now() - daysAgo * DAY,
  createdAt: Date.now() - daysAgo * DAY,
  link: `https://example.com/press/${article.paper}`,
}));

/** Put to who leaves without paying and gets no offer. */
export const PREMIUM_SURVEY = {
  question: 'What keeps you from taking a plan?',
  options: [
    { id: 1, text: 'It is too expensive', type: 'select' },
    { id: 2, text: 'I had a technical problem', type: 'select' },
    { id: 3, text: 'I only wanted to look', type: 'select' },
    { id: 4, text: 'Something else', type: 'text' },
  ],
};

/** Groups of answers to a rating, from the best to the worst. */
export const PREMIUM_RATING_OPTIONS = [
  ['Good homes', 'Friendly owners', 'A helpful manager', 'A fair price'],
  ['Too few homes', 'Owners don’t answer', 'No help from my manager', 'Too expensive'],
].map((texts, group) => ({
  id: group + 1,
  title: group === 0 ? 'What did you like?' : 'What can we do better?',
  options: texts.map((option_text, index) => ({ id: group * 10 + index + 1, type: 'select', option_text })),
}));

/** What the rating on a buyer’s dashboard asks. */
export const PREMIUM_SUGGESTION = {
  id: 31,
  option_text: 'What would make your plan better?',
  description: 'Tell us in a few words',
};

/** For who leaves the page of a single package. */
export const PREMIUM_PACKAGE_EXIT = {
  title: 'Not the right plan?',
  subTitle: 'Look at all our plans, and take 10% off the one you choose.',
  ctaText1: 'See all plans',
  ctaText2: 'Leave',
  coupon: 'WELCOME10',
};
