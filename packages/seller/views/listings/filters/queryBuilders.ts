/*
 * Turns the filters a seller has chosen into what the listing searches take. The searches for
 * homes, for PGs and for the new screen get nested bodies, put together by spreading fragments in
 * which a field is simply absent when nothing was chosen. The commercial search gets text for an
 * address instead, made from pairs of name and value that lose their empty entries before they are
 * joined. Both ways start from the same tags of the chosen service, which become statuses on the
 * way. The last functions tell whether a filter narrows anything and make filters to start from.
 * No function changes the filter it is given.
 */
import { COMMERCIAL_LEASE_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { ONE_DAY } from '@tavreno/common/shared/dates/timeSpans';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingFilters, ListingFiltersRevamp, SubBrokerChoice } from '../ListingFilters';
import { getMappedIdsFromName } from '../propertyMaps/mappings';
import { getPropertyIdsByNames } from '../propertyMaps/propertyTypes';
import { LISTING_STATUS_IDS } from '../STATUS_ID_MAPPER';
import {
  BUY_PRICE_RANGE,
  defaultListingsFilterBuy,
  defaultListingsFilterOf,
  isListingService,
  PG_PRICE_RANGE,
  priceRangeOf,
  RENT_PRICE_RANGE,
  type PriceRange,
} from './defaultFilters';
import {
  BOOST_KINDS,
  NEW_BOOKING,
  NO_BREVILO,
  OCCUPANCY_TYPES,
  QUICK_FILTERS_LISTINGS,
  UNDER_CONSTRUCTION,
} from './listingFilterVocabulary';

const {
  BOOSTED_AS_TE_PRO,
  COMMERCIAL_LC,
  LISTING_FILTER_ACTIVE,
  LISTING_FILTER_ALL,
  LISTING_FILTER_DELETED,
  LISTING_FILTER_EXPIRED,
  LISTING_FILTER_EXPIRING_SOON,
  LISTING_FILTER_INACTIVE,
  LISTING_FILTER_REJECTED,
  LISTING_FILTER_REPORTED,
  LISTING_FILTER_UNDERREVIEW,
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_DELETED,
  LISTING_TYPE_INACTIVE,
  LISTING_TYPE_PENDING,
  LISTING_TYPE_REJECTED,
  LISTING_TYPES,
  LISTINGS_TYPE_REPORTED,
  SERVICE_BUY,
  SERVICE_PG,
  SERVICE_RENT,
  VERIFICATION_STATUS,
  VERIFICATION_STATUS_FILTERS,
} = SELLER_CONSTANTS;

/** A part of a search's body. Fields that nothing is asked for aren't there. */
type Fragment = Readonly<Record<string, unknown>>;
/**
 * Fields may be missing in both of these, so every builder has to read undefined as "not asked
 * for".
 */
type Legacy = Partial<ListingFilters>;
type Revamp = Partial<ListingFiltersRevamp>;

/** The fields, if the choice that they stand for was made. */
const when = (choice: unknown, fields: () => Fragment): Fragment => (isEmpty(choice) ? {} : fields());

/**
 * Several tags may share a status: expired listings are searched as inactive ones, and those
 * expiring soon as active ones. For the latter the builders add `expiring_soon`, without which the
 * search would be the same as for the active tag. Where tags share a status, `getTagOfStatus`
 * gives the one that comes first in `LISTING_TYPES`.
 */
const STATUS_OF_TAG: Readonly<Record<string, string>> = {
  [LISTING_FILTER_ACTIVE]: LISTING_TYPE_ACTIVE,
  [LISTING_FILTER_INACTIVE]: LISTING_TYPE_INACTIVE,
  [LISTING_FILTER_REJECTED]: LISTING_TYPE_REJECTED,
  [LISTING_FILTER_DELETED]: LISTING_TYPE_DELETED,
  [LISTING_FILTER_UNDERREVIEW]: LISTING_TYPE_PENDING,
  [LISTING_FILTER_EXPIRED]: LISTING_TYPE_INACTIVE,
  [LISTING_FILTER_EXPIRING_SOON]: LISTING_TYPE_ACTIVE,
  [LISTING_FILTER_REPORTED]: LISTINGS_TYPE_REPORTED,
};

/** The tag over a list that stands for a status. */
export const getTagOfStatus = (status: string): string | undefined =>
  LISTING_TYPES.find((tag) => STATUS_OF_TAG[tag] === status);

/**
 * Each service keeps its tags in a field of its own, so a change of service leaves the tags of the
 * others as they were.
 */
const TAGS = { [SERVICE_BUY]: 'buyTags', [SERVICE_RENT]: 'rentTags', [SERVICE_PG]: 'pgTags' } as const;

/**
 * A missing or unknown service has no tags, and so leads to no statuses further on.
 */
const tagsOf = (filters: Legacy): readonly string[] =>
  (isListingService(filters.service) && filters[TAGS[filters.service]]) || [];

/** The statuses that a filter asks for. None: all. */
export const getListingsStatusTypeQuery = (filters: Legacy): string[] => {
  // The tag for all wins over any other beside it. A tag without a status adds nothing, and
  // repeats stay: the active tag together with the one for expiring soon gives the active status
  // twice.
  const tags = tagsOf(filters);
  return tags.includes(LISTING_FILTER_ALL) ? [] : tags.flatMap((tag) => STATUS_OF_TAG[tag] ?? []);
};

/**
 * Taken by position, with the third and fourth entries passed over. A new order in
 * `VERIFICATION_STATUS` would therefore change what each choice searches for, without any error.
 */
const [VERIFIED, NOT_VERIFIED, , , SELF_VERIFIED, BY_THEMSELVES, BY_VISIT] = VERIFICATION_STATUS;
const [IS_VERIFIED, IS_RUNNING, IS_UNVERIFIED] = VERIFICATION_STATUS_FILTERS;
/**
 * One choice on the screen can stand for two statuses of the search: asking for verified listings
 * also brings the self-verified ones.
 */
const VERIFICATIONS: Readonly<Record<string, readonly string[]>> = {
  [IS_VERIFIED]: [VERIFIED, SELF_VERIFIED],
  [IS_RUNNING]: [BY_THEMSELVES, BY_VISIT],
  [IS_UNVERIFIED]: [NOT_VERIFIED],
};

/**
 * Entries that the table doesn't know are dropped. The result is flat, so two choices with two
 * statuses each give one list of four.
 */
export const getVerificationQuery = ({ verification = [] }: Legacy | Revamp): string[] =>
  verification.flatMap((entry) => VERIFICATIONS[entry] ?? []);

/**
 * Entries without a uuid, or with an empty one, fall out, so the result can be shorter than the
 * choice.
 */
const uuidsOf = (chosen: readonly { readonly profile_uuid?: string }[] = []): string[] =>
  chosen.flatMap(({ profile_uuid: uuid }) => uuid || []);

/** Beside `user_flats.profile_uuid`, which narrows the listings themselves. */
const teamOf = (subBrokers: readonly SubBrokerChoice[] | undefined): Fragment =>
  when(subBrokers, () => ({ subBroker: uuidsOf(subBrokers) }));
/**
 * The same uuids as in `teamOf`, but under the name that belongs inside `user_flats`. The builders
 * for bodies spread both, each at its own level.
 */
const ownersOf = (subBrokers: readonly SubBrokerChoice[] | undefined): Fragment =>
  when(subBrokers, () => ({ profile_uuid: uuidsOf(subBrokers) }));

/**
 * A mark that is off is left out rather than sent as false, so it doesn't ask for listings without
 * the mark.
 */
const marksOf = ({ zireruzi, certified, TEPro, unboosted, images }: Legacy | Revamp): Fragment => ({
  ...(zireruzi && { is_zireruzi: true }),
  ...(certified && { is_certified: true }),
  ...(TEPro && { boosted_as: BOOSTED_AS_TE_PRO }),
  ...(unboosted && { is_unboosted: true }),
  ...when(images, () => ({ listings_with_images: images })),
});

/**
 * -1 stands for a price that wasn't set. With a range from 0 to 500, a maximum of 500 is no limit
 * and 400 is one. As a type guard it also lets callers use the price as a number.
 */
const isLimit = (price: number | undefined, end: number): price is number =>
  price !== undefined && price !== -1 && price !== end;

/** Prices under the search's own names. An end of the range is no limit. */
const pricesOf = (
  { minPrice, maxPrice }: Legacy,
  { min, max }: PriceRange,
  [least, most]: readonly [string, string],
): Fragment => ({
  ...(isLimit(minPrice, min) && { [least]: minPrice }),
  ...(isLimit(maxPrice, max) && { [most]: maxPrice }),
});

/**
 * The names of the fields differ by service. PGs get nothing here, because their prices go into
 * `flat_offerings` in `getPgFilterParams`.
 */
const homePricesOf = (filters: Legacy): Fragment => {
  if (filters.service === SERVICE_BUY) return pricesOf(filters, BUY_PRICE_RANGE, ['min_price', 'max_price']);
  return filters.service === SERVICE_RENT
    ? pricesOf(filters, RENT_PRICE_RANGE, ['min_rent', 'max_rent'])
    : {};
};

/** For the search for homes to buy or to rent. */
export const getListingFilterParams = (filters: Legacy = {}): Fragment => {
  // Even without a filter the body has its `user_flats`.
  if (isEmpty(filters)) return { user_flats: {} };
  const { service, bhk = [], localities, promoted, shorts, subBrokers } = filters;
  const statuses = getListingsStatusTypeQuery(filters);
  // Asking for statuses first matters when the tag for all is chosen too: the statuses are then
  // empty, and the flag must not narrow a search for everything.
  const expiresSoon = statuses.length > 0 && tagsOf(filters).includes(LISTING_FILTER_EXPIRING_SOON);
  // Criteria of the listing record go into `user_flats`, the others beside it. Of `shorts` only
  // the first entry is sent.
  return {
    user_flats: {
      ...(service === SERVICE_BUY && { is_buy: true }),
      ...(service === SERVICE_RENT && { is_rent: true }),
      ...homePricesOf(filters),
      ...when(statuses, () => ({ final_status: statuses })),
      ...ownersOf(subBrokers),
    },
    ...when(bhk, () => ({ apartment_type_id: getMappedIdsFromName(bhk) })),
    ...when(filters.verification, () => ({ verification_status: getVerificationQuery(filters) })),
    ...when(localities, () => ({ region_locality_uuid: localities })),
    ...(expiresSoon && { expiring_soon: true }),
    ...marksOf(filters),
    ...when(promoted, () => ({ is_promoted_with_credits: promoted })),
    ...when(shorts, () => ({ shorts_status: shorts?.[0] })),
    ...teamOf(subBrokers),
  };
};

/** For the search for PGs. */
export const getPgFilterParams = (filters: Legacy = {}): Fragment => {
  // The service isn't checked for the prices, which are measured against the PG range, but
  // `tagsOf` still needs it to find the tags.
  const { gender, occupancy = [], localities, subBrokers } = filters;
  const statuses = getListingsStatusTypeQuery(filters);
  // Both sides are compared as text, so a chosen 2 and a chosen "2" find the same occupancy type.
  const chosen = occupancy.map(String);
  // Built ahead of the body so that `flat_offerings` can be left out when neither a price nor an
  // occupancy limits it. The counts come in the order of `OCCUPANCY_TYPES`, not in the order of
  // choosing.
  const offerings = {
    ...pricesOf(filters, PG_PRICE_RANGE, ['min_rent', 'max_rent']),
    ...when(occupancy, () => ({
      number_of_peoples: OCCUPANCY_TYPES.filter(({ id }) => chosen.includes(String(id))).flatMap(
        ({ number_of_peoples: counts }) => counts,
      ),
    })),
  };
  return {
    user_flats: { ...when(statuses, () => ({ final_status: statuses })), ...ownersOf(subBrokers) },
    ...when(gender, () => ({ gender_ids: gender })),
    ...when(localities, () => ({ region_locality_uuid: localities })),
    ...teamOf(subBrokers),
    ...when(offerings, () => ({ flat_offerings: offerings })),
  };
};

/** A low quality score is no criterion of the search: the order and the statuses that go with it are. */
const UNSENT_QUICK_FILTERS: readonly (string | undefined)[] = [
  QUICK_FILTERS_LISTINGS.ALL,
  QUICK_FILTERS_LISTINGS.LOW_LQS,
  undefined,
];

/** What only the filter of the new screen has. */
const detailsOf = (filters: Revamp): Fragment => {
  // These fields are spread last in `getListingFilterParamsV2`, so a name used both here and there
  // would take its value from here.
  const { property = [], propertyTypeId, propertyId, transactions, brevilo, isUcProperty } = filters;
  const { boostedAs = [], furnishing, gender, shorts, promoted } = filters;
  // Behind a comma the next one has yet to be typed.
  const ids = propertyId?.filter(Boolean);
  // Both kinds of property choice write `property_type_ids`; if both are made, `propertyTypeId`
  // wins because it is spread later. Transactions, `brevilo` and `isUcProperty` are lists on the
  // screen but become one boolean each, and are left out as long as nothing is chosen.
  return {
    ...when(property, () => ({ property_type_ids: getPropertyIdsByNames(property) })),
    ...when(propertyTypeId, () => ({ property_type_ids: propertyTypeId })),
    ...when(ids, () => ({ id: ids })),
    ...when(transactions, () => ({ is_first_sale: transactions?.includes(NEW_BOOKING) })),
    ...when(brevilo, () => ({ is_virtual_tour_available: !brevilo?.includes(NO_BREVILO) })),
    ...when(isUcProperty, () => ({ is_uc_property: isUcProperty?.includes(UNDER_CONSTRUCTION) })),
    ...when(boostedAs, () => ({
      boost_types: boostedAs.flatMap((kind) => BOOST_KINDS.find(({ id }) => id === kind)?.sent ?? []),
    })),
    ...when(furnishing, () => ({ furnish_type_id: furnishing })),
    ...when(gender, () => ({ gender_ids: gender })),
    ...(filters.archivedListing && { show_archived: true }),
    ...when(shorts, () => ({ shorts_status: shorts?.[0] })),
    ...when(promoted, () => ({ is_promoted_with_credits: promoted?.[0] })),
  };
};

/** For the searches of the new screen. */
export const getListingFilterParamsV2 = (filters: Revamp = {}): Fragment => {
  // Unlike the body for PGs, this one has `flat_offerings` even when it is empty.
  if (isEmpty(filters)) return { flat_offerings: {}, user_flats: {} };
  const { sector, sort, quickFilter, serviceTypes, bhk = [], localities = [], projects } = filters;
  // -1 marks an open end. Once either price is above 0 both are sent, so a minimum of 5000 alone
  // gives `minimum_price` 5000 and `maximum_price` -1.
  const { occupancy, subBrokers, minPrice = -1, maxPrice = -1 } = filters;
  // "ALL" is a choice of the screen and no status. Chosen alone it leaves an empty list, and then
  // no status field is sent.
  const statuses = (filters.status ?? []).filter((status) => status !== 'ALL');
  // Decides where the statuses go: to `status_ids` at the top for commercial property, otherwise
  // to `final_status` inside `user_flats`. One of the two lists below is always empty, so they are
  // never sent in both places.
  const isCommercial = sector === COMMERCIAL_LC;
  return {
    flat_offerings: when(occupancy, () => ({ number_of_people: occupancy })),
    user_flats: {
      ...when(isCommercial ? [] : statuses, () => ({ final_status: statuses })),
      ...ownersOf(subBrokers),
      ...((minPrice > 0 || maxPrice > 0) && { minimum_price: minPrice, maximum_price: maxPrice }),
    },
    ...when(isCommercial ? statuses : [], () => ({ status_ids: statuses })),
    ...(sort?.by && sort.order && { sort: { [sort.by]: { order: sort.order } } }),
    ...(!UNSENT_QUICK_FILTERS.includes(quickFilter) && { quick_filter: quickFilter }),
    ...when(serviceTypes, () => ({ service_types: serviceTypes })),
    ...when(bhk, () => ({ apartment_type_id: getMappedIdsFromName(bhk) })),
    ...when(filters.verification, () => ({ verification_status: getVerificationQuery(filters) })),
    ...when(localities, () => ({ region_locality_uuid: localities.map(({ locality }) => locality) })),
    ...when(projects, () => ({ project_ids: uuidsOf(projects) })),
    ...marksOf(filters),
    ...teamOf(subBrokers),
    ...detailsOf(filters),
  };
};

// The commercial search takes its criteria in the address.

/** The numbers that the services have among each other. */
export const SERVICE_TO_ID_MAP: Readonly<Record<string, number>> = {
  [SERVICE_RENT]: 1,
  [SERVICE_BUY]: 2,
  [SERVICE_PG]: 3,
};

type Keys = readonly (string | number)[];

/** The listings' own filter, and what a search for commercial property has besides. */
export interface CommercialFilters extends Omit<Legacy, 'property'> {
  /**
   * Declared anew because these keys go into the address as they are, while the inherited field is
   * left out of the type.
   */
  readonly property?: Keys;
  /**
   * The place in the results to go on from. Both values are passed on unchanged.
   */
  readonly secondaryKeys?: { readonly p?: number | string; readonly cursor?: string };
  /**
   * Null, 0 and an empty text all leave the possession status out.
   */
  readonly max_poss?: number | string | null;
  /**
   * The number 4 is sent as "Broker", anything else as "User". The comparison is strict, so the
   * text "4" counts as a user.
   */
  readonly prop_by?: Keys;
  /**
   * Only the uuids are sent, under the name `poly`.
   */
  readonly base?: readonly { readonly uuid: string }[];
  /**
   * Sent as `price.min` when buying and as `expected_rent.min` otherwise. As with the other bounds
   * below, 0 and null set no limit.
   */
  readonly min_price?: number | null;
  readonly max_price?: number | null;
  readonly min_area?: number | null;
  readonly max_area?: number | null;
  readonly min_roi?: number | null;
  readonly max_roi?: number | null;
  /** In days. */
  readonly min_available_in?: number | null;
  /**
   * Has an effect only as 30, 15 or 7.
   */
  readonly max_available_in?: number | null;
  /**
   * Understood are `price`, `per_sqft_rate` and `date_added`. Any other key leaves both sort
   * parameters out.
   */
  readonly sort_key?: string | null;
  readonly sort_order?: string | null;
  /**
   * One number or a list of them; `isLeased` reads both.
   */
  readonly pre_leased?: number | Keys | null;
}

export const getCommercialFilterParams = (
  filters: Legacy = {},
): { status: string; expiring_soon?: boolean } => {
  // A status can have several ids, and different tags can lead to the same status, as inactive and
  // expired do. The set below keeps each id once. With no tags `status` is an empty text, not
  // absent.
  const ids = getListingsStatusTypeQuery(filters).flatMap((status) => LISTING_STATUS_IDS[status] ?? []);
  return {
    status: [...new Set(ids)].join(','),
    ...(ids.length > 0 && tagsOf(filters).includes(LISTING_FILTER_EXPIRING_SOON) && { expiring_soon: true }),
  };
};

type Parameter = readonly [name: string, value: unknown];

/**
 * Each item is encoded by itself and the commas are added afterwards, so a comma within an item
 * can't be taken for a separator: "a b" and "c,d" become `a%20b,c%2Cd`.
 */
const written = (value: unknown): string =>
  (Array.isArray(value) ? value : [value]).map((item) => encodeURIComponent(String(item))).join(',');

/** Those that have a value, each with what stands before it. */
const queryOf = (parameters: readonly Parameter[]): string[] =>
  parameters.flatMap(([name, value]) => (isEmpty(value) ? [] : `${name}=${written(value)}`));

/** Null, 0 and an empty text say nothing. */
const set = <Value>(value: Value): Value | undefined => value || undefined;

const limitsOf = (
  { minPrice, maxPrice }: CommercialFilters,
  service: string | undefined,
): readonly Parameter[] => {
  // Without a service to buy or rent there is no range to compare with, so no limit is given.
  if (service !== SERVICE_BUY && service !== SERVICE_RENT) return [];
  const { min, max } = priceRangeOf(service);
  return [
    ['price.min', isLimit(minPrice, min) ? minPrice : undefined],
    ['price.max', isLimit(maxPrice, max) ? maxPrice : undefined],
  ];
};

const AGENT = 4;
/**
 * The longest waits, in days, that the search can be asked for.
 */
const WAITS = [30, 15, 7];

/** From when on a property can be had, in milliseconds. */
const availabilityOf = ({
  min_available_in: least,
  max_available_in: most,
}: CommercialFilters): readonly Parameter[] => {
  // The clock is read once, so start and end are exactly the chosen number of days apart: with 7,
  // the end is `now + 7 * ONE_DAY`. A minimum of 30 days gives a start that far ahead and no end
  // of its own.
  const now = Date.now();
  const start: readonly Parameter[] = least === 30 ? [['available_from.startTime', now + 30 * ONE_DAY]] : [];
  if (!most || !WAITS.includes(most)) return start;
  return [...start, ['available_from.startTime', now], ['available_from.endTime', now + most * ONE_DAY]];
};

/** The search for homes knows areas by the key of rates. */
const sortOf = (
  { sort_key: key, sort_order: order }: CommercialFilters,
  service: string | undefined,
): readonly Parameter[] => {
  // The key for price depends on the service, as the bounds of the price do. A missing key is
  // looked up as an empty text and finds nothing.
  const sortKey = {
    price: service === SERVICE_BUY ? 'price' : 'expected_rent',
    per_sqft_rate: 'area',
    date_added: 'date_added',
  }[key ?? ''];
  if (!sortKey) return [];
  return [
    ['sortKey', sortKey],
    ['sortOrder', order || (sortKey === 'date_added' ? 'desc' : 'asc')],
  ];
};

/**
 * Undefined means that nobody asked, which has to stay apart from false, the answer when the
 * choice lacks the pre-leased type.
 */
const isLeased = (choice: CommercialFilters['pre_leased']): boolean | undefined =>
  isEmpty(choice) ? undefined : [choice].flat().includes(COMMERCIAL_LEASE_TYPES.PRE_LEASED);

/** Without a leading "&". */
export const parseFiltersToString = (filters: CommercialFilters, service?: string): string => {
  const { subBrokers, secondaryKeys, prop_by: sellers } = filters;
  // Any service other than buying, or none, is searched by expected rent.
  const price = service === SERVICE_BUY ? 'price' : 'expected_rent';
  // The order here is the order in the address. Without chosen sub-brokers the search includes
  // child listings; with them it names their uuids instead. `service_id` is absent when no service
  // is given.
  return queryOf([
    ['property_type_advanced_filter', filters.property],
    ['locality_uuid', filters.localities],
    ['hasImage', filters.images],
    ['propertyTypeId', filters.propertyType],
    isEmpty(subBrokers) ? ['include_child_listings', true] : ['seller_profile_uuids', uuidsOf(subBrokers)],
    ...limitsOf(filters, service).map(([name, value]): Parameter => [name, set(value)]),
    ['p', secondaryKeys?.p],
    ['cursor', secondaryKeys?.cursor],
    ['service_id', service && (service === SERVICE_BUY ? 2 : 1)],
    ['possession_status_id', set(filters.max_poss)],
    ['listed_by', sellers?.map((seller) => (seller === AGENT ? 'Broker' : 'User'))],
    ['poly', filters.base?.map(({ uuid }) => uuid)],
    [`${price}.min`, set(filters.min_price)],
    [`${price}.max`, set(filters.max_price)],
    ['area.min', set(filters.min_area)],
    ['area.max', set(filters.max_area)],
    ['roi.min', set(filters.min_roi)],
    ['roi.max', set(filters.max_roi)],
    ...availabilityOf(filters),
    ...sortOf(filters, service),
    ['pre_leased', isLeased(filters.pre_leased)],
  ]).join('&');
};

/** For the question where the commercial listings are. Each part has its "&". */
export const parseFiltersToLoacality = (filters: CommercialFilters, service?: string): string =>
  queryOf([
    ['hasImage', filters.images],
    ['propertyTypeId', filters.propertyType],
    ...limitsOf(filters, service),
  ])
    .map((part) => `&${part}`)
    .join('');

// Whether anything is filtered, and filters to begin with.

const hasAny = (choices: readonly unknown[]): boolean => choices.some((choice) => !isEmpty(choice));

/**
 * The top of any of the three ranges counts as no limit, because `isAnyFilterApplied` doesn't look
 * at which service the price belongs to.
 */
const TOP_PRICES: readonly number[] = [BUY_PRICE_RANGE.max, RENT_PRICE_RANGE.max, PG_PRICE_RANGE.max];

export const isAnyFilterApplied = (filters: Legacy = {}): boolean => {
  // A price that is missing, 0 or -1 doesn't count as a filter.
  const { minPrice = 0, maxPrice = 0 } = filters;
  return (
    hasAny([
      filters.bhk,
      filters.verification,
      filters.subBrokers,
      filters.gender,
      filters.occupancy,
      filters.localities,
      filters.buyTags,
      filters.rentTags,
      filters.pgTags,
      filters.promoted,
      filters.shorts,
    ]) ||
    Boolean(filters.zireruzi || filters.certified || filters.TEPro) ||
    minPrice > 0 ||
    (maxPrice > 0 && !TOP_PRICES.includes(maxPrice))
  );
};

/**
 * Here -1 alone means unset, so a price of 0 counts as a filter, unlike in `isAnyFilterApplied`.
 * Sort order, sector, service types and quick filter don't count.
 */
export const isAnyListingFilterAppliedRevamp = (filters: Revamp = {}): boolean =>
  hasAny([
    filters.bhk,
    filters.propertyId,
    filters.listingIds,
    filters.localities,
    filters.property,
    filters.subBrokers,
    filters.projects,
    filters.propertyTypeId,
    filters.status,
    filters.verification,
    filters.transactions,
    filters.brevilo,
    filters.isUcProperty,
    filters.boostedAs,
    filters.furnishing,
    filters.gender,
    filters.occupancy,
    filters.shorts,
  ]) || [filters.minPrice, filters.maxPrice].some((price = -1) => price !== -1);

/** All of a service's listings, in every status. */
export const defaultFilterOnSwitch = (service: string = SERVICE_BUY): ListingFilters => {
  // The tag goes into the field for the service that the default filter itself names, so the two
  // can't disagree.
  const filters = defaultListingsFilterOf(service);
  return { ...filters, [TAGS[filters.service]]: [LISTING_FILTER_ALL] };
};

/** The filter for a service's listings with that tag, at any price. */
export const updateStatusTags = (
  service: string = SERVICE_BUY,
  filters: ListingFilters = defaultListingsFilterBuy,
  tag: string = LISTING_FILTER_ALL,
): ListingFilters => {
  // An unknown service has neither a tag field nor a price range, so the filter comes back as it
  // was.
  if (!isListingService(service)) return filters;
  const { min, max } = priceRangeOf(service);
  // The prices go back to the ends of the new service's range, which `isLimit` reads as no limit;
  // those of another service could lie outside it. Tags kept for other services stay.
  return { ...filters, service, [TAGS[service]]: [tag], minPrice: min, maxPrice: max };
};
