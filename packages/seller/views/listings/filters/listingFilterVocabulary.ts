/*
 * Holds the words, ids and options that the listing filters are made of: quick filter chips,
 * sorting, section titles and what the sections offer. The ids are what gets chosen, the labels
 * are what gets shown, and a few entries also carry the word that the search uses. The text tables
 * come first, because the lists of options are built from them once, when the module loads. Two
 * lookups at the end turn a stored id back into its label.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getStatusToBeShown } from '../card/statusTexts';
import { mappings } from '../propertyMaps/mappings';
import {
  ALL_PROPERTY_ID_TYPE_MAPPING,
  ALL_PROPERTY_TYPES,
  PROPERTY_ID_TYPES,
} from '../propertyMaps/propertyTypes';

const {
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_INACTIVE,
  LISTING_TYPE_PENDING,
  LISTING_TYPE_REJECTED,
  LISTING_TYPE_DELETED,
  SHORTS_VERIFICATION_STATUS,
} = SELLER_CONSTANTS;

/** Listings that need something of their seller. The search knows all but the first two by these ids. */
export const QUICK_FILTERS_LISTINGS = {
  ALL: 'ALL',
  LOW_LQS: 'LOW_LQS',
  REPORTED: 'REPORTED',
  NO_IMAGES: 'NO_IMAGES',
  UNUTILISED_BOOSTS: 'UNUTILISED_BOOSTS',
  EXPIRING_SOON: 'EXPIRING_SOON',
  RECENTLY_EXPIRED: 'RECENTLY_EXPIRED',
  RECENTLY_REJECTED: 'RECENTLY_REJECTED',
} as const;

/**
 * The id is one of QUICK_FILTERS_LISTINGS, although the type allows any string.
 */
export interface QuickFilterChip {
  readonly id: string;
  readonly label: string;
  readonly giveRedTint?: boolean;
  /** Shown without a number. */
  readonly uncountable?: boolean;
  readonly leftIcon?: 'gauge';
}

const { ALL, LOW_LQS, REPORTED, NO_IMAGES, UNUTILISED_BOOSTS } = QUICK_FILTERS_LISTINGS;
const { EXPIRING_SOON, RECENTLY_EXPIRED, RECENTLY_REJECTED } = QUICK_FILTERS_LISTINGS;

/**
 * Low quality score is the one chip here that is marked as having no number.
 */
export const QUICK_FILTERS: readonly QuickFilterChip[] = [
  { id: ALL, label: 'All' },
  { id: LOW_LQS, label: 'Low quality score', uncountable: true, leftIcon: 'gauge' },
  { id: REPORTED, label: 'Reported', giveRedTint: true },
  { id: NO_IMAGES, label: 'Without photos' },
  { id: UNUTILISED_BOOSTS, label: 'Unused boosts' },
  { id: EXPIRING_SOON, label: 'Expiring soon', giveRedTint: true },
  { id: RECENTLY_EXPIRED, label: 'Recently expired' },
  { id: RECENTLY_REJECTED, label: 'Recently rejected' },
];

/**
 * Must stay equal to the key of the first choice in SORT_BY_KEYS, which is why that list refers to
 * it instead of repeating the text.
 */
export const SORT_DEFAULT_KEY = 'status_updated_at';
export const SORT_DEFAULT_ORDER = 'desc';
export const SORT_LQS_KEY = 'lqs_score';
/** The worst first: they gain most. */
export const SORT_LQS_ORDER = 'asc';

/**
 * Serves both lists below: the key is a field to sort by in one and a direction in the other.
 */
interface SortChoice {
  readonly key: string;
  readonly label: string;
}

export const SORT_BY_KEYS: readonly SortChoice[] = [
  { key: SORT_DEFAULT_KEY, label: 'Default' },
  { key: 'created_at', label: 'Date posted' },
  { key: 'expiry_date', label: 'Expiry date' },
  { key: 'price', label: 'Price' },
  { key: SORT_LQS_KEY, label: 'Quality score' },
];
/**
 * The directions are worded for numbers, but they also apply to the dates: 'desc' puts the latest
 * first.
 */
export const SORT_ORDER: readonly SortChoice[] = [
  { key: 'desc', label: 'High to low' },
  { key: SORT_LQS_ORDER, label: 'Low to high' },
];

/** The sections of the new screen’s filter. A choice is stored under the title of its section. */
export const LISTING_FILTERS_TITLE = {
  PROPERTY_ID: 'Property ID',
  BHK_TYPES: 'BHK type',
  PROPERTY_TYPE: 'Property type',
  LISTING_STATUS: 'Listing status',
  PROMOTED: 'Promoted as',
  BOOSTED: 'Promoted with credits',
  FURNISHING_STATUS: 'Furnishing',
  BREVILO: 'Brevilo',
  POSSESSION_STATUS: 'Possession',
  TRANSACTION_TYPE: 'Transaction type',
  SHORTS_STATUS: 'Short video',
  OCCUPANCY: 'Occupancy',
  GENDER: 'Available for',
  SHOW_ARCHIVED_LISTINGS: 'Show archived listings',
  BUDGET: 'Budget',
  LOCALITIES: 'Localities',
  SUB_BROKERS: 'Team members',
  PROJECTS: 'Projects',
} as const;

/**
 * The type of an id depends on its section: furnishing has numbers, promotion has booleans, and
 * possession has its label. Comparisons with === must use the same type.
 */
type OptionId = string | number | boolean;
/**
 * Keys are strings at run time, even where a table is written with numbers or booleans, so ids
 * made from them need converting back.
 */
type Texts = Readonly<Record<string, string>>;

export interface ListingFilterOption {
  readonly id: OptionId;
  readonly label: string;
  /** What the search calls it when it counts, if that isn’t its id or its label. */
  readonly key?: string;
}

/**
 * numbered turns these keys back into the numbers 1 to 3 for the options.
 */
export const FURNISHING_STATUS: Texts = { 1: 'Fully Furnished', 2: 'Semi Furnished', 3: 'Unfurnished' };
/**
 * The lower-cased label becomes the key of the option, so 'Boys' gives 'boys': rewording a label
 * changes that key too. The id 0 is a real choice and mustn't be treated as missing.
 */
export const PG_GENDER: Texts = { 0: 'Boys', 1: 'Girls', 2: 'Both' };
/**
 * Looked up with String(id), because the options themselves carry true and false.
 */
export const PROMOTED: Texts = { true: 'Promoted', false: 'Not promoted' };

/**
 * Taken by position, so the order in SHORTS_VERIFICATION_STATUS matters: if it changed there, the
 * labels below would move to other statuses.
 */
const [SHORTS_PENDING, SHORTS_REJECTED, SHORTS_VERIFIED, SHORTS_IN_PROGRESS] = SHORTS_VERIFICATION_STATUS;
/**
 * The options of the section are made from these entries, so their order here carries over to the
 * filter.
 */
export const SHORTS_STATUS: Texts = {
  [SHORTS_VERIFIED]: 'Ready',
  [SHORTS_IN_PROGRESS]: 'In progress',
  [SHORTS_PENDING]: 'Requested',
  [SHORTS_REJECTED]: 'Rejected',
};

/**
 * One list feeds both the mapping below and the options of the 'Status' section, so the two can't
 * come to differ in their statuses.
 */
const STATUSES = [
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_PENDING,
  LISTING_TYPE_INACTIVE,
  LISTING_TYPE_REJECTED,
  LISTING_TYPE_DELETED,
];
/**
 * The texts are worked out once, at load, and not again for each lookup.
 */
export const LISTING_STATUS_MAPPING: Readonly<Record<string, { readonly status: string }>> =
  Object.fromEntries(STATUSES.map((id) => [id, { status: getStatusToBeShown(id) }]));

/** What lifts a listing, with the word that the search has for it. */
export const BOOST_KINDS: readonly (ListingFilterOption & { readonly id: string; readonly sent: string })[] =
  [
    { id: 'TAVRENO_EXPERT_PRO', label: 'Tavreno Expert Pro', sent: 'tavreno_expert_pro' },
    { id: 'certified', label: 'Tavreno Expert', sent: 'certified' },
    { id: 'zireruzi', label: 'Dizarur Adavuziz', sent: 'zireruzi' },
    { id: 'rent_billboard_subscription', label: 'Featured billboard', sent: 'featured_billboard' },
    { id: 'un_boosted', label: 'Unpromoted', sent: 'un-boosted' },
  ];

/** How many share a room of a PG. */
export const OCCUPANCY_TYPES: readonly (ListingFilterOption & {
  readonly id: number;
  /**
   * One choice can stand for several sizes of room: id 4 covers 4 to 10 people, so the choices 1
   * and 4 together mean 1, 4, 5, 6, 7, 8, 9 and 10.
   */
  readonly number_of_peoples: readonly number[];
})[] = [
  { id: 1, label: 'Private Room', number_of_peoples: [1] },
  { id: 2, label: 'Double Sharing', number_of_peoples: [2] },
  { id: 3, label: 'Triple Sharing', number_of_peoples: [3] },
  { id: 4, label: 'Multi Sharing', number_of_peoples: [4, 5, 6, 7, 8, 9, 10] },
];

/**
 * These three texts serve as ids as well as labels, since named copies the label into the id.
 * Rewording one changes the value that is stored and compared.
 */
export const NEW_BOOKING = 'New Booking';
export const NO_BREVILO = 'No Brevilo';
export const UNDER_CONSTRUCTION = 'Under Construction';

/**
 * For options without an id of their own: 'Resale' becomes { id: 'Resale', label: 'Resale' }.
 */
const named = (...labels: string[]): ListingFilterOption[] => labels.map((label) => ({ id: label, label }));
/**
 * Needs keys that read as numbers: '1' becomes 1, while a word would become NaN. Such whole-number
 * keys are listed in ascending order, however the table is written.
 */
const numbered = (texts: Texts): ListingFilterOption[] =>
  Object.entries(texts).map(([id, label]) => ({ id: Number(id), label }));

/**
 * Some sections are labelled by LISTING_FILTERS_TITLE and others by a shorter text such as 'BHK'
 * or 'Status', so a label can't always be used as the title under which a choice is stored.
 */
interface ListingFilterSection {
  readonly label: string;
  readonly options: readonly ListingFilterOption[];
}

/** What the sections of homes and PGs offer. */
export const LISTING_FILTERS: readonly ListingFilterSection[] = [
  {
    label: 'BHK',
    options: mappings
      .filter(({ name }) => name !== 'Plot')
      .toSorted((one, other) => one.sorting_id - other.sorting_id)
      .map(({ id, name }) => ({ id, label: name })),
  },
  {
    label: LISTING_FILTERS_TITLE.PROPERTY_TYPE,
    options: ALL_PROPERTY_TYPES.filter(({ type }) => type === 'Residential').map(({ key, name }) => ({
      id: key,
      label: name,
    })),
  },
  { label: 'Status', options: STATUSES.map((id) => ({ id, label: getStatusToBeShown(id) })) },
  { label: 'Boosted', options: BOOST_KINDS.map(({ id, label }) => ({ id, label })) },
  { label: 'Furnishing', options: numbered(FURNISHING_STATUS) },
  {
    label: 'Promoted',
    options: [true, false].map((id) => ({ id, label: PROMOTED[String(id)] ?? '' })),
  },
  { label: LISTING_FILTERS_TITLE.BREVILO, options: named('Brevilo', NO_BREVILO) },
  { label: LISTING_FILTERS_TITLE.POSSESSION_STATUS, options: named('Ready to Move', UNDER_CONSTRUCTION) },
  { label: LISTING_FILTERS_TITLE.TRANSACTION_TYPE, options: named(NEW_BOOKING, 'Resale') },
  {
    label: LISTING_FILTERS_TITLE.SHORTS_STATUS,
    options: Object.entries(SHORTS_STATUS).map(([id, label]) => ({ id, label })),
  },
  {
    label: LISTING_FILTERS_TITLE.OCCUPANCY,
    options: OCCUPANCY_TYPES.map(({ id, label }) => ({ id, label })),
  },
  {
    label: LISTING_FILTERS_TITLE.GENDER,
    options: numbered(PG_GENDER).map((option) => ({ ...option, key: option.label.toLowerCase() })),
  },
];

/**
 * A kind without an entry in ALL_PROPERTY_ID_TYPE_MAPPING is shown by its own name.
 */
export const LISTING_FILTERS_COMMERCIAL: { readonly property_type_id: readonly ListingFilterOption[] } = {
  property_type_id: PROPERTY_ID_TYPES.map(({ key, name }) => ({
    id: key,
    label: ALL_PROPERTY_ID_TYPE_MAPPING[key] ?? name,
  })),
};

/** What the new screen says around its list, beside the words that all screens share. */
export const LISTINGS_SCREEN_TEXTS = {
  SORT_BY: 'Sort by',
  SHOWING: 'Showing',
  PROPERTIES: 'properties',
} as const;

/** What chips of applied filters say. */
export const getBoostAppliedName = (kind: string): string =>
  BOOST_KINDS.find(({ id }) => id === kind)?.label ?? '';
/**
 * Accepts the id as a number or as text: both 2 and '2' give 'Double Sharing'. An unknown id gives
 * an empty text instead of failing.
 */
export const getOccupanyLabel = (id: string | number): string =>
  OCCUPANCY_TYPES.find((type) => type.id === Number(id))?.label ?? '';
