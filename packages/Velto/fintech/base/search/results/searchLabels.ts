/*
 * Builds the labels that analytics events carry, and the owner search for a rent notification.
 * Listing labels share the helpers for price, service type and paid state; search labels go
 * through constructLabel, which adds the output of buildFilterAnalytics when the flag asks for it.
 * Nothing is sent from here: callers get plain objects or strings. In the labels spread order
 * matters, since a later key replaces an earlier one.
 */
import { getSellerProfileUUIDs } from '@tavreno/common/domain/listings/card/sellerLabels';
import { firstConfigOf, recordsIn, type Listing } from '@tavreno/common/domain/listings/listingFields';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { getFilterConfig } from '@tavreno/common/domain/search/getFilterConfig';
import { getSearchAddress } from '@tavreno/common/domain/search/getSearchAddress';
import { RENT_SEARCH_URLS } from '@tavreno/common/domain/search/searchUrls';
import { serializeFilterParams } from '@tavreno/common/domain/search/serializeFilterParams';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { PROPERTY_TYPE, SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { commonStrings } from '@tavreno/common/shared/strings/commonStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { newestSerp, type FilterParamsState } from '../filters/filterParams';

// What the events of searches and of homes tell. Reports are built on these names, so none of them changes.

/** On events that tell the filters of the search. */
export const FLAG_SEARCH_INFO = 'FLAG_SEARCH_INFO';

/**
 * Replaces prop_by in the search that getOwnerPropertyNotifData builds.
 */
const OWNERS = [2];
const ONBOARDING_SCREENS: readonly string[] = ['New_Onboarding_SU', 'New_Onboarding'];

/**
 * Leaves out the fields that isEmpty calls empty, so their keys are missing from the event instead
 * of being sent without a value.
 */
const said = (fields: Label): Label =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => !isEmpty(value)));

export const getServiceTypeLabel = (type: unknown): unknown =>
  type === PROPERTY_TYPE.PROJECT_LC ? 'projects' : type;

/**
 * The price field depends on the listing type: starting_price for PG_LC, the first room's rent for
 * FM_LC, the first configuration's price for the rest. An FM_LC listing without a rent falls
 * through to the configuration too.
 */
export const getPriceForAnalytics = (listing: Listing = {}): number | null => {
  // Emptiness is tested before the conversion because Number(null) and Number('') are both 0,
  // which would report a missing price as a free home.
  const priceOf = (told: unknown): number | null => (isEmpty(told) ? null : Number(told));
  if (listing.type === SERVICE_TYPE.PG_LC) return priceOf(listing.starting_price);
  const [room] = recordsIn(listing.room_offerings);
  const rent = fieldsOf(room?.price_details).rent;
  if (listing.type === SERVICE_TYPE.FM_LC && !isEmpty(rent)) return priceOf(rent);
  return priceOf(firstConfigOf(listing).price);
};

/**
 * Only a literal true counts as paid; a 1 or the text 'true' gives 'unpaid'.
 */
const paidLabel = ({ paid }: Listing): string => (paid === true ? 'paid' : 'unpaid');

/** Of a contact. */
export const getCrfAnalyticsLabel = (listing: Listing, extra: Label = {}): Label => {
  // The number of sellers decides two fields: none gives 'pyr' and multi_seller false, one gives
  // 'normal' and false, two give 'normal' and true. As extra is spread last, it can override these
  // and any other field.
  const sellers = recordsIn(listing.sellers_info);
  return {
    id: listing.id,
    service_type: getServiceTypeLabel(listing.type),
    multi_seller: sellers.length > 1,
    listing_type: paidLabel(listing),
    ...said({ promoted_project_type: listing.promoted_project_type }),
    screen_name: 'crf',
    price: getPriceForAnalytics(listing),
    crf_type: sellers.length ? 'normal' : 'pyr',
    agent_id: getSellerProfileUUIDs(listing),
    ...extra,
  };
};

/** Of a home that was opened. */
export const buildDetailsEventLabel = (listing: Listing, listingTag?: string, extra: Label = {}): Label => {
  // One answer fills both tour fields below. Anything but a literal true, a missing value
  // included, is told as 'no'.
  const hasTour = listing.is_virtual_tour_available === true ? 'yes' : 'no';
  // Decides the from field: the offers tab is told as 'dealstab', otherwise originalSourceCrf goes
  // before source.
  const isFromOffers = extra.source === commonStrings.OFFERS_TAB;
  return {
    id: listing.id,
    brevilo_present: hasTour,
    quorvan_present: hasTour,
    ...said({ listing_tag: listingTag, crf_type: extra.crf_type }),
    listing_type: paidLabel(listing),
    from: isFromOffers ? 'dealstab' : extra.originalSourceCrf || extra.source,
    ...said({ originalSource: extra.originalSource, listing_index: extra.listing_index }),
    is_brochure_active: listing.has_brochure ?? false,
    ...said({ promoted_project_type: listing.promoted_project_type }),
    service_type: getServiceTypeLabel(listing.type),
    price: getPriceForAnalytics(listing),
    ...said({ date_added: listing.date_added }),
    ...(!isEmpty(extra) && { search_type: extra.search_type }),
    ...said({
      placement: extra.placement,
      search_string: extra.search_string,
      locality_id: fieldsOf(listing.polygon_data).primary_polygon_uuid,
      from_section: extra.from_section,
      category: extra.category,
    }),
  };
};

export const getPlacement = (data?: Listing | null): string => {
  // A placement of the listing's own wins. Without one, an originalSource such as 'home_deals' is
  // returned whole because it contains 'deal', while 'serp' gives the default.
  const { placement, analyticsData } = fieldsOf(data);
  const source = textOf(fieldsOf(analyticsData).originalSource);
  return textOf(placement) || (source.includes('deal') ? source : 'Details_similar_properties');
};

/** "serp_whatsapp" */
export const getFromLabel = (prefix = '', viewPhone = false, whatsapp = false, chat = false): string => {
  // The order of the checks is the priority: with viewPhone and whatsapp both true, 'serp' gives
  // 'serp_view_phone'. With no flag set it gives 'serp_contact'.
  if (viewPhone) return `${prefix}_view_phone`;
  if (whatsapp) return `${prefix}_whatsapp`;
  return prefix + (chat ? '_tavreno_chat' : '_contact');
};

/** What the opener of a page knows of the way to it. */
export const getAnalyticsData = (route?: { params?: object }): Label => {
  // Both levels may be missing. An empty search_type also becomes 'manual', since || replaces
  // every falsy value.
  const data = fieldsOf(fieldsOf(route?.params).analyticsData);
  return { ...data, search_type: data.search_type || 'manual' };
};

/**
 * slice(2, 5) takes the entries at indexes 2, 3 and 4, so this list depends on the order of
 * FLTCNT_PROJECTS.
 */
const WITH_ALL_DEVELOPERS: readonly string[] = [
  APP_CONSTANTS.NEW_PROPERTIES_BUY,
  ...APP_CONSTANTS.FLTCNT_PROJECTS.slice(2, 5),
];

/**
 * Returns developer names, not a yes or no. For developers A and B, a placement in
 * WITH_ALL_DEVELOPERS gives 'A, B', another one in FLTCNT_PROJECTS gives 'A', and an unknown one
 * gives an empty string.
 */
export const isMultipleDeveloper = (placement = '', developers: readonly Listing[] = []): string => {
  const names = developers.map(({ name }) => textOf(name));
  if (WITH_ALL_DEVELOPERS.includes(placement)) return names.join(', ');
  const isKnown = (APP_CONSTANTS.FLTCNT_PROJECTS as readonly string[]).includes(placement);
  return (isKnown && names[0]) || '';
};

/** The filters of the page of results on top. */
export const getFilterParams = (state: FilterParamsState): FilterParams | null =>
  isEmpty(state) ? null : (state[newestSerp(state)] ?? null);

/**
 * Keys are the names in the reports, values the filter fields they are read from. They differ for
 * has_refrigerator, which reads has_fridge; satisfies makes the compiler reject a value that is no
 * filter field.
 */
const FACILITIES = {
  society_facilities: {
    has_gas_pipeline: 'has_gas_pipeline',
    has_gym: 'has_gym',
    has_swimming_pool: 'has_swimming_pool',
    has_lift: 'has_lift',
    is_gated_community: 'is_gated_community',
  },
  flat_facilities: {
    has_washing_machine: 'has_washing_machine',
    has_servant_room: 'has_servant_room',
    has_refrigerator: 'has_fridge',
    has_stove: 'has_stove',
    pet_allowed: 'pet_allowed',
  },
} as const satisfies Record<string, Readonly<Record<string, keyof FilterParams>>>;

/**
 * A facility that is set is told as 1, one that is not set is left out: has_lift true and has_gym
 * false give { has_lift: 1 }.
 */
const facilitiesOf = (filters: FilterParams, names: Readonly<Record<string, keyof FilterParams>>): Label =>
  Object.fromEntries(Object.entries(names).flatMap(([name, field]) => (filters[field] ? [[name, 1]] : [])));

/** The filters of a search, under the names of the reports. */
export const buildFilterAnalytics = (
  filters?: FilterParams | null,
  service: string = SERVICE_TYPE.BUY_LC,
): Label => {
  if (!filters || isEmpty(filters)) return {};
  // For a service without area limits, both bounds are empty strings. They are no numbers, so the
  // comparisons below fail and the area filter is not told.
  const { budget, area = ['', ''], type: types = [] } = getFilterConfig(service).constants;
  const {
    base = [],
    min_price: minPrice,
    max_price: maxPrice,
    min_area: minArea,
    max_area: maxArea,
  } = filters;
  const [lowest, highest] = area;
  // Zero is a real value here, hence the check against null instead of truthiness. A limit that is
  // no number gives false, and the caller then reports the limit itself.
  const isAbove = (value: number | null | undefined, limit: unknown): boolean =>
    value != null && typeof limit === 'number' && value > limit;
  const isBelow = (value: number | null | undefined, limit: unknown): boolean =>
    value != null && typeof limit === 'number' && value < limit;
  // Gathered first, so that available_in can drop out as a whole when neither bound is set.
  const available = said({
    min_available_in: filters.min_available_in,
    max_available_in: filters.max_available_in,
  });
  // Ranges are always told, narrowed only by values strictly inside the service's limits. With a
  // budget limit of 100, a max_price of 80 is told as 80, while 120 or none gives 100; a missing
  // min_price gives 0.
  return {
    ...(base.length > 0 && {
      entity: {
        id: base.map(({ uuid }) => uuid),
        name: base.map(({ label }) => label),
        type: base.map(({ type }) => type),
      },
    }),
    ...said({
      society_facilities: facilitiesOf(filters, FACILITIES.society_facilities),
      flat_facilities: facilitiesOf(filters, FACILITIES.flat_facilities),
      bathroom_count: filters.bathrooms,
    }),
    price_range: {
      min_price: isAbove(minPrice, 0) ? minPrice : 0,
      max_price: isBelow(maxPrice, budget[1]) ? maxPrice : budget[1],
    },
    area_range: {
      min_area: isAbove(minArea, lowest) ? minArea : lowest,
      max_area: isBelow(maxArea, highest) ? maxArea : highest,
    },
    ...said({
      property_types: filters.type && types.find(({ keyName }) => keyName === filters.type)?.key,
      apartment_types: filters.apartment,
      owner_types: filters.prop_by,
      possession: filters.max_poss,
      min_age: filters.min_age,
      max_age: filters.max_age,
      lease_types: filters.lease_type_ids,
      furnish_types: filters.furnish_type_id,
      power_backup: filters.power_backup,
      added_in: filters.added_in,
      available_in: available,
      power_backup_type_id: filters.power_backup_type_id,
      facing: filters.facing,
    }),
    rera: filters.rera,
    // Spelled so in the reports.
    ...said({ accomodation_types: filters.property, collectionName: filters.filterCollectionName }),
  };
};

/** The label of a search's event: what is told last counts. */
export const constructLabel = (
  filters: FilterParams | null | undefined,
  label: Label | null | undefined,
  service: string,
  selectedCity?: unknown,
  flag?: string,
  base: Label = {},
): Label => {
  // The current route names the screen only when base has no screen_name. A screen_name in label
  // alone is overwritten, which is why trackDetailsEvent copies it into base first.
  const route: string | undefined = getSuiteNavigator()?.getCurrentRoute()?.name;
  return {
    ...base,
    ...label,
    screen_name: base.screen_name || (route === 'postLoginScreen' ? 'onboarding' : route),
    service,
    ...(!isEmpty(selectedCity) && { selectedCity }),
    ...(flag === FLAG_SEARCH_INFO && { filters: buildFilterAnalytics(filters, service) }),
  };
};

/**
 * Both fields are optional; the owner search takes in a whole city only when uuid is there.
 */
export interface NotifiedCity {
  uuid?: string;
  name?: string;
}

/** For a notification to somebody who looks for a flat to rent: the same search among owners. */
export const getOwnerPropertyNotifData = (
  screenName: string,
  label: Label,
  filters?: FilterParams | null,
  city?: NotifiedCity | null,
): { ownerFilterParams?: string; ownerPropertiesUrl?: string } => {
  // Other services get an empty object, so callers can spread or test the result without a null
  // check.
  if (label.service !== SERVICE_TYPE.RENT_LC) return {};
  const hasPlaces = Boolean(filters?.base?.length);
  // Chooses the search to repeat. Outside onboarding it needs places and a label from the 'search'
  // screen. In onboarding, chosen places suffice, and without them the whole city stands in; with
  // no city either, there is no search.
  const searchOf = (): FilterParams | undefined => {
    if (!ONBOARDING_SCREENS.includes(screenName))
      return label.screen_name === 'search' && hasPlaces ? { ...filters } : undefined;
    if (hasPlaces) return { ...filters };
    if (!city?.uuid) return undefined;
    // The city is passed as a single place of type POLY, in the same base list that chosen places
    // use.
    const whole = { type: 'POLY', uuid: city.uuid, label: city.name, addedByDefault: true };
    return { ...filters, city_uuid: city.uuid, base: [whole] };
  };
  const search = searchOf();
  if (!search) return {};
  // prop_by comes last and so replaces any owner filter already chosen. The spread makes a new
  // object, which leaves the caller's filters as they were.
  const amongOwners: FilterParams = { ...search, prop_by: OWNERS };
  // The same search in two forms: the filters as JSON, and an address built from their serialized
  // form.
  return {
    ownerFilterParams: JSON.stringify(amongOwners),
    ownerPropertiesUrl: getSearchAddress(
      serializeFilterParams(amongOwners),
      RENT_SEARCH_URLS,
      SERVICE_TYPE.RENT_LC,
    ),
  };
};
