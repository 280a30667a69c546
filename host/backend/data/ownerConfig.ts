/** Texts and pictures come for each class of device. */
const forAll = (value: string) => ({ mobile: value, desktop: value });

const part = (picture: string, header: string, subHeader: string) => ({
  imageUrl: forAll(picture),
  header: forAll(header),
  subHeader: forAll(subHeader),
});

/** What owners read before they post. `pictures` is the folder's address. */
export const landingPage = (pictures: string) => ({
  header: 'Sell or let your property, without brokerage',
  benefits: [
    'Free, and online within an hour',
    '12 lakh people look for a home here',
    'You alone choose whom to answer',
  ],
  fomoSection: {
    timer: 600,
    imageUrl: '',
    text: [{ text: 'Post now and get' }, { text: '10% off', bold: true }, { text: 'your first package' }],
    expiredText: [{ text: 'Post your property' }, { text: 'for free', bold: true }],
  },
  testimonials: [
    {
      name: 'Ananya Rao',
      city: 'Bengaluru',
      text: 'Six calls on the first day, and a tenant within the week. I never paid a broker.',
      rating: 5,
      imageUrl: `${pictures}/landing/person-ananya.webp`,
    },
    {
      name: 'Karthik Menon',
      city: 'Chennai',
      text: 'I sold my father’s flat from another city. The photos did most of the work.',
      rating: 4,
      imageUrl: `${pictures}/landing/person-karthik.webp`,
    },
  ],
  listBenefits: {
    topSection: part(
      `${pictures}/sellers/seen.webp`,
      'Seen by those who search',
      'Your home stands where people look for one in your locality.',
    ),
    bottomSection: [
      part(`${pictures}/sellers/free.webp`, 'No brokerage', 'What you agree on is what you get.'),
      part(`${pictures}/sellers/fast.webp`, 'Fast', 'Most owners have their first enquiry within a day.'),
      part(`${pictures}/sellers/safe.webp`, 'Safe', 'Everybody who writes to you has a verified number.'),
    ],
  },
  insightsPageImageUrl: `${pictures}/sellers/seen.webp`,
  insightsPageText1: 'What is your property worth?',
  insightsPageText2: 'See what homes cost around yours, and how many people look for one there.',
  downloadsInsight: 'Counted by the downloads of the app until March 2026.',
});
