import { SERVICE_TYPE } from '../../shared/constants/vocabulary';
import { isEmpty } from '../../shared/utilities/isEmpty';
import type { FilterParams, LocationEntity } from './FilterParams';
import { isPlotSearch } from './filters/filterSets';

/** What a search asks, under the back end's names. */
export type SearchQuery = Readonly<Record<string, unknown>>;

/** The app's own notes. */
const NOT_SENT = new Set<string>([
  'beforeChange',
  'collection_name',
  'currentState',
  'filterCollectionName',
  'filterCount',
  'filterReflected',
  'isCommercial',
  'isFlatmates',
  'params',
  'secondaryKeys',
  'serviceName',
  'ver',
]);

/** What only a building has, beside its amenities. */
const OF_BUILDINGS = new Set<string>([
  'age',
  'amenities',
  'apartment',
  'apartment_types',
  'bathrooms',
  'max_age',
  'max_poss',
  'min_age',
  'min_poss',
  'possession',
]);

const MOST_PLACES = 6;

/**
 * Once only plots are looked for, nobody sees what was chosen for buildings before. It waits until they are looked for
 * again.
 */
export const withoutHidden = (filters: FilterParams): FilterParams => {
  const { serviceName = SERVICE_TYPE.BUY_LC, isCommercial, isFlatmates } = filters;
  if (serviceName !== SERVICE_TYPE.BUY_LC || isCommercial || isFlatmates || !isPlotSearch(filters))
    return filters;
  return Object.fromEntries(
    Object.entries(filters).filter(([name]) => !OF_BUILDINGS.has(name) && !name.startsWith('has_')),
  );
};

const isSaid = (value: unknown): boolean =>
  typeof value === 'number' ? !Number.isNaN(value) : typeof value === 'boolean' ? value : !isEmpty(value);

const pagingOf = ({ secondaryKeys }: FilterParams): [string, unknown][] =>
  Object.entries(secondaryKeys ?? {}).filter(([, value]) => value != null && value !== '');

const PLACE_KEYS: Readonly<Record<string, string>> = {
  POLY: 'poly',
  DEV: 'uuid',
  BUILDING: 'bldng',
  project: 'region_entity_id',
};

const placesOf = (base: unknown, cityUuid: unknown): SearchQuery => {
  const query: Record<string, unknown> = {};
  if (!Array.isArray(base)) return query;
  for (const { type = '', uuid, id } of base as readonly LocationEntity[]) {
    const place = uuid || id;
    const key = PLACE_KEYS[type];
    if (!place) continue;
    if (type === 'EST') query.est = [place];
    if (!key) continue;
    const known = (query[key] ?? []) as unknown[];
    if (known.length < MOST_PLACES) query[key] = [...known, place];
    if (type === 'DEV') query.city_select_uuid = cityUuid;
    if (type === 'project') query.region_entity_type = type;
  }
  return query;
};

type Write = (value: unknown, all: SearchQuery) => SearchQuery;

const as =
  (name: string): Write =>
  (value) => ({ [name]: value });

/** Filters that the back end knows by another name, or in another form. */
const WRITE: Readonly<Record<string, Write>> = {
  collection_ids: (ids) => {
    if (Array.isArray(ids)) return { collection_ids: ids.join(',') };
    return typeof ids === 'number' ? { collection_ids: String(ids) } : {};
  },
  base: (base, { city_uuid: city }) => placesOf(base, city),
  // Searches that were stored with a choice in place of its bounds.
  age: (age) => (age === 11 ? { min_age: 0, max_age: -10 } : { min_age: -Number(age), max_age: 0 }),
  possession: (years) => (years === 4 ? { min_poss: 3, max_poss: 0 } : { min_poss: 0, max_poss: years }),
  apartment: as('apartment_type_id'),
  apartment_types: as('apartment_type_id'),
  prop_by: as('contact_person_id'),
  property: as('property_type_id'),
  bathrooms: as('min_number_of_toilets'),
  builder_id: as('uuid'),
  rera: as('is_rera_verified'),
  image: as('has_cover_image'),
  property_details: (details) =>
    Object.fromEntries((Array.isArray(details) ? details : []).map((detail) => [String(detail), true])),
  // Amenities that have a flag travel as that flag; the others have ids.
  amenities: (amenities) => {
    const ids = (Array.isArray(amenities) ? amenities : []).filter((id) => typeof id === 'number');
    return ids.length ? { amenities: ids } : {};
  },
};

const queryOf = (filters: FilterParams): SearchQuery => {
  const all: SearchQuery = Object.fromEntries([
    ...Object.entries(withoutHidden(filters)).filter(([key, value]) => !NOT_SENT.has(key) && isSaid(value)),
    ...pagingOf(filters),
  ]);
  const query: Record<string, unknown> = { show_aggregations: false };
  for (const [key, value] of Object.entries(all))
    Object.assign(query, Object.hasOwn(WRITE, key) ? WRITE[key]?.(value, all) : { [key]: value });
  return query;
};

/** The filters of a search as the back end wants to hear them, or the same as JSON. */
export function serializeFilterParams(filters: FilterParams, asJson?: false): SearchQuery;
export function serializeFilterParams(filters: FilterParams, asJson: true): string;
export function serializeFilterParams(filters: FilterParams, asJson = false): SearchQuery | string {
  const query = queryOf(filters);
  return asJson ? JSON.stringify(query) : query;
}

/** Only what would end the value or change it: the network layer does the rest. */
const escapeValue = (text: string): string => text.replace(/[%&#+]/g, encodeURIComponent);

const textOf = (value: unknown): string | undefined => {
  if (value == null) return undefined;
  if (Array.isArray(value)) return value.length ? value.join(',') : undefined;
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
};

/** A query as the end of an address. Around a point, the places don't count. */
export const getSerialized = (query: SearchQuery, withoutQuestionMark = false): string => {
  const pairs = Object.entries(query).flatMap(([key, value]) => {
    const text = query.lat && (key === 'poly' || key === 'est') ? undefined : textOf(value);
    return text === undefined ? [] : [`${key}=${escapeValue(text)}`];
  });
  return (withoutQuestionMark ? '' : '?') + pairs.join('&');
};
