/** Texts and pictures come for each class of device. */
const forAll = (value: string) => ({ mobile: value, desktop: value });

/**
 * Builds one block of the landing page's `listBenefits`, used for the top section and for each of
 * the bottom ones. The picture, the header and the line below it are each wrapped for both classes
 * of device, so callers pass plain strings and both classes get the same value; a block that
 * should differ between them can't be made with this helper. The picture must be a full address,
 * as nothing is put in front of it here. All three arguments are strings, so swapping two of them
 * still compiles.
 */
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

/** What a first-time owner reads of the tabs. */
export const walkThrough = (tour: string) => ({
  walkThroughEnabled: tour !== '',
  homePage: {
    startingPoint: 'home',
    nextCta: 'Next',
    gotItCta: 'Got it',
    skipCta: 'Skip',
    steps: {
      home: {
        title: 'Your listing at a glance',
        subTitle: 'How complete it is, how many people see it, and what brings more of them.',
        next: 'enquiries',
      },
      enquiries: {
        title: 'Everybody who asks',
        subTitle: 'Call them, write to them, and note how it went.',
        next: 'listings',
      },
      listings: {
        title: 'All that you offer',
        subTitle: 'Edit a listing, add photos, or take it off once it is let or sold.',
        next: 'package',
      },
      package: {
        title: 'Reach more people',
        subTitle: 'A package puts your listing in front of others.',
        ...(tour === 'circle' && { next: 'home' }),
      },
    },
  },
});

/** For who recommends the app to a friend. */
export const referral = (pictures: string) => ({
  bannerContent: {
    imageUrl: `${pictures}/sellers/free.webp`,
    title: 'Recommend us, and get',
    highlightedTitle: '₹500 off',
    subTitle: 'your next package, for each friend who posts.',
    cta: 'Name a friend',
  },
  successScreen: {
    imageUrl: `${pictures}/sellers/free.webp`,
    title: 'Thank you for your recommendation!',
    subTitle: 'We call your friend. You get a message once their home is online.',
    cta: 'Ok, got it',
    tncUrl: 'https://www.tavreno.example/terms-of-use',
  },
});
