import { addRupeeSymbol } from '../../shared/format/amountText';
import { SERVICE_TYPE } from '../../shared/constants/vocabulary';
import { PHRASES } from '../../shared/strings/PHRASES';
import { capitalizeFirstLetter } from '../../shared/utilities/textCases';
import { FLATMATE_FILTER_CONFIG, type FilterConstants, type FilterOption } from './filterDefinitions';
import type { FilterParams } from './FilterParams';
import { formatPriceShort } from './formatPriceShort';
import { getFilterConfig } from './getFilterConfig';
import { withoutHidden } from './serializeFilterParams';

type Options = readonly FilterOption[] | null | undefined;
type Part = (filters: FilterParams, constants: FilterConstants) => string;

export const toLabelMap = (options: Options): Readonly<Record<string, string>> =>
  Object.fromEntries((options ?? []).map(({ key, label }) => [String(key), label]));

/** Parts of a summary end alike, and the last end is cut. */
const END = ', ';
const part = (text: string): string => text && text + END;
const joined = (parts: readonly string[]): string => parts.join('').replace(/, $/, '');

/** The labels of what is chosen from a list. A choice that the list no longer has is left out. */
const labelsOf = (chosen: unknown, options: Options): string => {
  const labels = toLabelMap(options);
  const keys: readonly unknown[] = chosen == null ? [] : Array.isArray(chosen) ? chosen : [chosen];
  return keys.map((key) => part(labels[String(key)] ?? '')).join('');
};

const wordsOf = (name: string): string =>
  name
    .replace(/^(has|is)_/, '')
    .split('_')
    .map((word) => capitalizeFirstLetter(word))
    .join(' ');

/** Stored searches may have a filter under the back end's name. */
const anyOf = (filters: FilterParams, ...names: string[]): unknown =>
  names.map((name) => (filters as Readonly<Record<string, unknown>>)[name]).find((value) => value != null);

export const getBhkString = (
  filters: FilterParams,
  { apartment }: FilterConstants,
  withAny: boolean,
): string => {
  const labels = labelsOf(anyOf(filters, 'apartment_types', 'apartment', 'apartment_type_id'), apartment);
  return labels || (withAny && !filters.isCommercial ? part('Any BHK') : '');
};

export const getPropertyTypeString: Part = (filters, { commercialProperty, property }) =>
  labelsOf(
    anyOf(filters, 'property_type_id', 'property_types', 'property'),
    filters.isCommercial ? commercialProperty : property,
  );

const shortPrice = (price: number): string => formatPriceShort(price, 1, 1, 1);

export const getBudgetString = (
  { min_price: min, max_price: max }: FilterParams,
  { budget }: FilterConstants,
  withAny: boolean,
): string => {
  if (min && !max) return part(`Above Rs. ${shortPrice(min)}`);
  if (max && !min && max !== budget[1]) return part(`Below Rs. ${shortPrice(max)}`);
  if (min && max)
    return part(`${addRupeeSymbol(shortPrice(min), false)} - ${addRupeeSymbol(shortPrice(max), false)}`);
  return withAny ? part('Any price') : '';
};

const areaPart: Part = ({ min_area: min, max_area: max }) => {
  if (min && max) return part(`${PHRASES.AREA} ${min} - ${max} sqft`);
  if (min) return part(`${PHRASES.ABOVE_AREA} ${min} sqft`);
  return max ? part(`${PHRASES.BELOW_AREA} ${max} sqft`) : '';
};

const yearsOf = (years: number): string => `${years} ${years === 1 ? 'year' : PHRASES.YEARS}`;

const possessionPart: Part = (filters, { commercialPossession }) => {
  const { min_poss: min, max_poss: max, possession, isCommercial } = filters;
  // There the choices are no years.
  if (isCommercial) return labelsOf(max ?? possession, commercialPossession);
  if (min || possession === 4) return part(`${PHRASES.POSSESSION_BEYOND} ${yearsOf(min || 3)}`);
  const within = max ?? possession;
  if (within == null) return '';
  return part(within === 0 ? PHRASES.READY_TO_MOVE : `${PHRASES.POSSESSION_IN} ${yearsOf(within)}`);
};

const agePart: Part = ({ min_age: min, max_age: max }) => {
  if (min) return part(`${PHRASES.AGE_LESS_THEN} ${yearsOf(Math.abs(min))}`);
  return max ? part(`${PHRASES.AGE_MORE_THEN} ${yearsOf(Math.abs(max))}`) : '';
};

const availablePart: Part = ({ min_available_in: min, max_available_in: max }) => {
  if (min) return part(`${PHRASES.MIN_AVAILABLE_IN} ${min} ${PHRASES.DAYS}`);
  return max ? part(`${PHRASES.MAX_AVAILABLE_IN} ${max} ${PHRASES.DAYS}`) : '';
};

const withWord = (word: string, labels: string): string => labels && `${word} ${labels}`;

const roiPart: Part = ({ min_roi: min, max_roi: max }) =>
  min || max ? part(`${min ?? 0}${max ? ` - ${max}` : '+'} % p.a.`) : '';

const OTHER_PARTS: readonly Part[] = [
  agePart,
  ({ facing }, constants) => withWord(PHRASES.FACING, labelsOf(facing, constants.facing)),
  ({ furnish_type_id: type }, { furnishing }) => labelsOf(type, furnishing),
  ({ lease_type_ids: types }, constants) => labelsOf(types, constants.lease_type),
  availablePart,
  ({ power_backup_type_id: type }, constants) =>
    withWord(PHRASES.POWER_BACKUP, labelsOf(type, constants.power_backup)),
  ({ added_in: added }, constants) => withWord(PHRASES.ADDED_IN, labelsOf(added, constants.added_in)),
  ({ pre_leased: leased }, constants) => labelsOf(leased, constants.pre_leased),
  ({ property_details: details }, constants) => labelsOf(details, constants.property_details),
  roiPart,
];

const saleTypes: Part = ({ type }, constants) =>
  [type ?? []]
    .flat()
    .map((word) => part(constants.type?.find(({ keyName }) => keyName === word)?.label ?? ''))
    .join('');

const ownerTypes: Part = (filters, { property, prop_by }) => {
  const types = anyOf(filters, 'contact_person_id', 'owner_types', 'prop_by');
  return property && Array.isArray(types) ? labelsOf(types, prop_by) : '';
};

const flagParts = (filters: FilterParams): string =>
  Object.entries(filters)
    .filter(([name, value]) => /^(has|is)_/.test(name) && value === true)
    .map(([name]) => part(wordsOf(name)))
    .join('');

const peopleParts: readonly Part[] = [
  (filters, constants) => labelsOf(filters.room_type, constants.room_type),
  (filters, constants) => labelsOf(filters.gender_ids, constants.gender_ids),
];

const mealsPart: Part = ({ meals_available: meals = [] }) =>
  meals.length === 1 ? part(meals[0] ? 'Meals' : 'No meals') : '';

/** The filters of a search to buy, to rent or for a PG, in a line. */
export const getFilterSummary = (
  search: FilterParams,
  service: string = SERVICE_TYPE.BUY_LC,
  withAny = true,
  withType = true,
): string => {
  const { constants } = getFilterConfig(service);
  const filters: FilterParams = {
    ...withoutHidden(search),
    min_price: search.min_budget_price || search.min_price,
    max_price: search.max_budget_price || search.max_price,
  };
  const tell = (parts: readonly Part[]): string => parts.map((one) => one(filters, constants)).join('');
  if (!service || service === SERVICE_TYPE.PG_LC)
    return joined([tell([...peopleParts, mealsPart]), getBudgetString(filters, constants, withAny)]);
  const { bathrooms } = filters;
  const toilets = Array.isArray(bathrooms) ? bathrooms[0] : bathrooms;
  return joined([
    getBhkString(filters, constants, withAny),
    getPropertyTypeString(filters, constants),
    // A collection has a budget of its own.
    getBudgetString(filters, constants, withAny && !filters.collection_name),
    tell([areaPart, possessionPart, ownerTypes]),
    withType ? saleTypes(filters, constants) : '',
    tell(OTHER_PARTS),
    filters.rera ? part(PHRASES.RERA_COMPLIANT) : '',
    filters.pet_allowed ? part(PHRASES.PETS_ALLOWED) : '',
    toilets ? part(`${toilets}+ ${PHRASES.BATHROOMS}`) : '',
    flagParts(filters),
  ]);
};

/** The filters of a search for flatmates, in a line. */
export const getFilterStringFM = (filters: FilterParams): string => {
  const { constants } = FLATMATE_FILTER_CONFIG;
  const [rooms, gender] = peopleParts.map((one) => one(filters, constants));
  return joined([
    rooms ?? '',
    getBudgetString(filters, constants, true),
    gender ?? '',
    getBhkString(filters, constants, false),
    getPropertyTypeString(filters, constants),
    labelsOf(filters.amenities, constants.amenities),
  ]);
};

const headOf = (search: FilterParams, service: string): string => {
  const { base = [], collection_name: collection, isCommercial, isFlatmates } = search;
  const labels = base.map(({ label }) => label ?? '').filter(Boolean);
  if (collection) {
    const start = collection.includes('For ') ? 'Collection - ' : 'Collection for ';
    return `${start}${collection}, ${service}, ${labels.join(',')}`;
  }
  const places = labels.join(END);
  if (isCommercial) return `Commercial, ${service}, ${places}`;
  return isFlatmates ? `Flatmates, ${places}` : `${service}, ${places}`;
};

/** A stored search in a line: its service, its places and its filters. Empty when it has no place. */
export const getRecentSearchString = (search: FilterParams): string => {
  const { serviceName = SERVICE_TYPE.BUY_LC, isFlatmates, isCommercial, type, base } = search;
  if (!base?.length) return '';
  const service = serviceName === SERVICE_TYPE.PG_LC ? 'PG' : capitalizeFirstLetter(serviceName);
  const sale = { project: ', New Projects', resale: ', Resale' }[String(type)] ?? '';
  const summary = isFlatmates
    ? getFilterStringFM(search)
    : getFilterSummary(search, serviceName, true, false);
  return (headOf(search, service) + (isCommercial ? '' : sale) + (summary && END + summary))
    .replace(/, $/, '')
    .replace(/,$/, '');
};
