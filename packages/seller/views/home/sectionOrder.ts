/** A place of the home. Where several may stand, the first that wants to is shown. */
type Place = string | readonly string[];

/** What follows on an owner’s listing: the same in both layouts. */
const AFTER_REPORTS = [
  'PS_CAROUSEL',
  'ADD_ONS_SECTION',
  'COMPARISON_BANNER',
  'TALK_TO_EXPERT',
  'CAROUSEL',
  'POC_HOOK_CARD',
  'COMMERCIAL_POST_PROPERTY',
  'OWNER_TESTIMONIALS',
  'HELP_CENTRE_CARD',
  'CUSTOMER_SUPPORT',
] as const;

const BUYERS = ['POTENTIAL_BUYERS_SECTION', 'MATCHING_BUYERS_SECTION'] as const;

/** An owner’s home: one card for the listing in front. */
export const OWNER_SECTIONS = [
  'OWNER_LISTING_CARD',
  ['LISTING_SCORE_CARD', 'VISIBILITY_SCORE_CARD'],
  BUYERS,
  'PROPERTY_REPORT',
  'AUDIENCE_MAXIMIZER',
  ...AFTER_REPORTS,
] as const satisfies readonly Place[];

/** The same with a row of listings to choose from. */
export const LCS_OWNER_SECTIONS = [
  'OWNER_LISTING_TAB_CAROUSEL',
  'LISTING_CARD',
  'OWNER_SCORE_CARD',
  BUYERS,
  'AUDIENCE_MAXIMIZER',
  'PROPERTY_REPORT',
  ...AFTER_REPORTS,
] as const satisfies readonly Place[];

/** A broker’s home. */
export const BROKER_SECTIONS = [
  'SWITCH_TO_HOME_SEARCH_SECTION',
  'HOME_SECTION_34',
  'HOME_SECTION_35',
  'NP_PINNING_SECTION',
  'TRAINING_VIDEO_SECTION',
  'HOME_SECTION_36',
  'HOME_SECTION_1',
  'HOME_SECTION_8',
  ['HOME_SECTION_10', 'HOME_SECTION_11', 'PACKAGE_RENEWAL_SECTION', 'MONETIZATION_SECTION'],
  'HOME_SECTION_13',
  'BOUGHT_PACKAGES_SECTION',
  'MORTGAGE_HOOK_SECTION',
  'HOME_SECTION_38',
  'VERIFICATION_SECTION',
  'HOME_SECTION_16',
  'ACTION_CARDS_SECTION',
  'ALLIANCE_SECTION',
  'LEADS_SUMMARY_SECTION',
  'COMMERCIAL_LEADS_SUMMARY_SECTION',
  'BUY_LISTINGS_SECTION',
  'RENT_LISTINGS_SECTION',
  'PG_LISTINGS_SECTION',
  'COMMERCIAL_BUY_LISTINGS_SECTION',
  'COMMERCIAL_RENT_LISTINGS_SECTION',
  'HOME_SECTION_29',
] as const satisfies readonly Place[];

const FOR_BROKERS: readonly Place[] = [
  'HOME_SECTION_34',
  'HOME_SECTION_35',
  'NP_PINNING_SECTION',
  'TRAINING_VIDEO_SECTION',
  'HOME_SECTION_36',
  'HOME_SECTION_1',
  'MORTGAGE_HOOK_SECTION',
  'HOME_SECTION_38',
  'VERIFICATION_SECTION',
  'ALLIANCE_SECTION',
];

export const BUILDER_SECTIONS = [
  'SWITCH_TO_HOME_SEARCH_SECTION',
  'HOME_SECTION_39',
  'HOME_SECTION_8',
  'HOME_SECTION_13',
  'BOUGHT_PACKAGES_SECTION',
  'BUILDER_STATS_SECTION',
  'MORTGAGE_HOOK_SECTION',
  'HOME_SECTION_29',
] as const satisfies readonly Place[];

/** Of a broker’s home, what isn’t for brokers alone. */
export const OTHER_SECTIONS = BROKER_SECTIONS.filter(
  (place) => typeof place !== 'string' || !FOR_BROKERS.includes(place),
);

type Names<Order extends readonly Place[]> = Order[number] extends infer One
  ? One extends readonly (infer Name)[]
    ? Name
    : One
  : never;

export type HomeSectionName =
  | Names<typeof OWNER_SECTIONS>
  | Names<typeof LCS_OWNER_SECTIONS>
  | Names<typeof BROKER_SECTIONS>
  | Names<typeof BUILDER_SECTIONS>;
