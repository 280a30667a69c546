/** What an owner reads on the way to the package that suits them. */
export const FINDER_TEXTS = {
  LISTING_SUBHEADING: 'Your listing',
  LISTING_HEADING: 'For which one do you look for a package?',
  NO_LISTINGS_FOUND: 'You have no listing without a package',
  NO_LISTING_MSG: 'Post your property first. Then we find the package that suits it.',
  POST_LISTING: 'Post property',
  BACK: 'Back',
  NEXT: 'Next',
  FIND: 'Find my package',
  OTHER: 'What else?',
  EXCLUSIVE: 'Exclusive',

  DISCOVERY_SCREEN: 'discovery_screen',
  LOADING_MESSAGE: 'We look for the package that suits you',
  NONE_FOUND: 'We found no package for your answers. Please change one, or look at all packages.',
  FAILED: 'We couldn’t find your package. Please try again.',

  RESULT_SUBHEADING: 'This suits you best',
  RESULT_FOR: 'For your listing',
} as const;
