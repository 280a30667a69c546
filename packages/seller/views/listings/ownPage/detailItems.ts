/*
 * Turns listings and projects into labelled rows of text. For listings, tables pair each field
 * with a label and a writer, and their order is the order on the page. A row whose text comes out
 * empty is dropped, so writers return an empty text to say that there is nothing to tell. Homes
 * look for a field in three records, commercial listings only in the listing, and PGs are left to
 * a shared helper. Projects build their values directly and drop empty ones in the same way.
 */
import { AVAILABLE_AREA_UNITS, SQ_FT } from '@tavreno/common/domain/listings/areaUnits';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { displayPrice } from '../../shared/displayPrice';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { isPlot } from '../card/listingFacts';
import { getFormattedDate } from '../card/listingNames';
import { getPgDetailItems } from '../../shared/pgListing';
import { displayText } from '../details/fieldRows';
import { LEASE_TYPE_LIST } from '../details/PROPERTY_FIELDS';
import type { ListingRecord } from '../ListingRecord';

/** A fact about a listing, with the field that it comes from. */
export interface DetailItem {
  readonly key: string;
  readonly label: string;
  readonly value: string;
}

/**
 * Gets the whole listing too, since some texts need a second field, such as the unit of an area or
 * the number of floors.
 */
type Write = (value: unknown, listing: ListingRecord) => string;
type Row = readonly [key: string, label: string, write: Write];

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;

/**
 * Adds an s unless the value is exactly 1: "1 car", "2 cars", "0 years".
 */
const counted =
  (unit: string): Write =>
  (value) =>
    `${wordOf(value)} ${unit}${Number(value) === 1 ? '' : 's'}`;
/**
 * An amount of 0 gives an empty text, so a deposit or charge of nothing has no row.
 */
const price: Write = (value) => (numberOf(value) ? displayPrice(numberOf(value)) : '');
/**
 * An id that is not in the table gives an empty text, and with it no row.
 */
const named =
  (names: Readonly<Record<number, string>>): Write =>
  (value) =>
    names[Number(value)] ?? '';
/**
 * An id is a place in LEASE_TYPE_LIST counted from 1. Going through the names and not the ids
 * keeps the order of the list and ignores repeated ids; 3, 1 gives "Family, Bachelor". Ids that
 * come as texts match too, and anything but an array matches none.
 */
const tenants: Write = (ids) =>
  LEASE_TYPE_LIST.filter((_name, index) => Array.isArray(ids) && ids.map(Number).includes(index + 1)).join(
    ', ',
  );
/** A building with ten floors: "3 of 10". */
const floor: Write = (value, listing) => {
  // The count of the listing goes before that of the flat. If neither is known, the floor is told
  // alone, as "3".
  const all = wordOf(listing.floor_count) || wordOf(fieldsOf(listing.flat_details).total_floor_count);
  return [wordOf(value), all].filter(Boolean).join(' of ');
};
/**
 * No unit means square feet, but a unit that the table lacks gives an empty text, not a guess.
 */
const areaUnitOf = (unit: unknown): string => AVAILABLE_AREA_UNITS[wordOf(unit) || SQ_FT] ?? '';

/** All that sellers tell of a home, in the order in which it is shown. */
const HOME_ROWS: readonly Row[] = [
  ['carpet_area', 'Carpet area', (value) => `${wordOf(value)} sqft`],
  ['available_from', 'Available from', wordOf],
  ['lease_type_ids', 'Preferred tenants', tenants],
  ['security_deposit', 'Security deposit', price],
  ['maintenance_charges_rent', 'Maintenance', price],
  ['maintenance_charges_buy', 'Maintenance', price],
  ['rent_brokerage', 'Brokerage', price],
  ['buy_brokerage', 'Brokerage', (value) => (wordOf(value) ? `₹ ${wordOf(value)}` : '')],
  ['lock_in_period', 'Lock-in period', counted('month')],
  ['floor_number', 'Floor', floor],
  ['age_of_property', 'Age of property', counted('year')],
  ['main_entrance_facing', 'Facing', displayText],
  ['parking_count', 'Parking', counted('car')],
  [
    'parking_type_id',
    'Parking for',
    named({ 1: 'Two Wheeler', 2: 'Four Wheeler', 3: 'Two and Four Wheeler' }),
  ],
  [
    'power_backup_type_id',
    'Power backup',
    named({ 1: 'No power backup', 2: 'Partial power backup', 3: 'Full power backup' }),
  ],
  [
    'water_supply_type_id',
    'Water supply',
    named({
      1: 'Bore water supply',
      34: 'Government water supply',
      35: 'Both - Government and Bore water supply',
    }),
  ],
  ['lift_type_id', 'Lift', named({ 1: 'Automatic', 2: 'Manual' })],
  [
    'flooring_type_id',
    'Flooring',
    named({ 1: 'Marble', 2: 'Mosaic', 3: 'Tiles', 4: 'Cemented', 5: 'Carpet', 6: 'Wooden' }),
  ],
];

/**
 * Fields tied to one service. A field that is not named here is told for any service, so a new row
 * that belongs to one of them must be added here as well.
 */
const ONLY_FOR: Readonly<Record<string, string>> = {
  lease_type_ids: SERVICE_RENT,
  security_deposit: SERVICE_RENT,
  maintenance_charges_rent: SERVICE_RENT,
  rent_brokerage: SERVICE_RENT,
  lock_in_period: SERVICE_RENT,
  maintenance_charges_buy: SERVICE_BUY,
  buy_brokerage: SERVICE_BUY,
};

/**
 * Returns a list of one or none, so that flatMap can leave out rows without text. An empty value
 * never reaches its writer, which matters because some writers would still put out a bare unit.
 */
const itemOf = ([key, label, write]: Row, value: unknown, listing: ListingRecord): DetailItem[] => {
  const text = isEmpty(value) ? '' : write(value, listing);
  return text ? [{ key, label, value: text }] : [];
};

/** What is told of a home to sell or to let: by the listing itself, by its seller, or about the flat. */
export const getAvailableDetailItems = (listing: ListingRecord, service: string): DetailItem[] => {
  const own = fieldsOf(listing.user_flats?.[0]?.user_flat_details);
  // The order is the precedence: the first record that has the field wins.
  const sources = [listing, own, fieldsOf(listing.flat_details)];
  return HOME_ROWS.filter(([key]) => (ONLY_FOR[key] ?? service) === service).flatMap((row) => {
    // Only null, undefined and an empty text send the search on to the next record. A 0 or false
    // counts as found and hides what a later record says.
    const source = sources.find((fields) => fields[row[0]] != null && fields[row[0]] !== '');
    return source ? itemOf(row, source[row[0]], listing) : [];
  });
};

/**
 * The trim removes the space that is left when the unit is not known.
 */
const measured: Write = (value, { area_unit: unit }) => `${wordOf(value)} ${areaUnitOf(unit)}`.trim();
/**
 * A missing count is told as 0: a map with only Private 2 gives "0 Public, 2 Private".
 */
const washrooms: Write = (counts) => {
  const { Public: shared, Private: own } = fieldsOf(counts);
  return `${numberOf(shared)} Public, ${numberOf(own)} Private`;
};

/**
 * The label says plot, but the value is read from super_built_up_area.
 */
const PLOT_ROW: Row = ['super_built_up_area', 'Plot Area', measured];
const CARPET_ROW: Row = ['carpet_area', 'Carpet Area', measured];
/**
 * Rows for any commercial listing, after the one for its area. The writer of date_added ignores
 * the value it is given and reads the listing, yet the field must still be filled, or itemOf drops
 * the row first.
 */
const COMMERCIAL_ROWS: readonly Row[] = [
  ['property_type', 'Property Type', wordOf],
  ['ownership_type', 'Ownership Type', wordOf],
  ['zone_type', 'Zone', wordOf],
  ['location_hub_type', 'Location Hub', wordOf],
  ['date_added', 'Posted on', (_value, listing) => getFormattedDate(listing, false, 'date_added')],
  ['formatted_price_per_sq_ft', 'Price per sq ft.', wordOf],
  ['washroom_type_map', 'Washrooms', washrooms],
  ['age_of_property_in_years', 'Age of Property (yrs)', wordOf],
];

const COMMERCIAL_PLOT = 47;
/**
 * Type 47 is tested here besides isPlot, and a type given as text matches as well. The result
 * picks Plot Area over Carpet Area, so just one of the two is shown.
 */
const isPlotPropertyTypeId = (type: unknown): boolean => isPlot(type) || Number(type) === COMMERCIAL_PLOT;

/** What is told of an office, a shop or a plot for business. */
export const getCommercialPropertyDetailItems = (listing: ListingRecord): DetailItem[] =>
  [isPlotPropertyTypeId(listing.property_type_id) ? PLOT_ROW : CARPET_ROW, ...COMMERCIAL_ROWS].flatMap(
    (row) => itemOf(row, listing[row[0]], listing),
  );

export const getListingDetailItems = (listing: ListingRecord, service: string): readonly DetailItem[] => {
  // Comes before the service is looked at, so a commercial listing to let gets the commercial
  // rows.
  if (listing.is_commercial) return getCommercialPropertyDetailItems(listing);
  return service === SERVICE_PG ? getPgDetailItems(listing) : getAvailableDetailItems(listing, service);
};

const areasOf = ({ min_selected_area: least, max_selected_area: most }: ListingRecord): string => {
  // Equal ends merge and unknown ones drop out: 900 and 1200 give "900 - 1200 sq.ft.", while 900
  // twice, or 900 alone, gives "900 sq.ft.".
  const ends = [...new Set([least, most].map(wordOf).filter(Boolean))];
  return ends.length ? `${ends.join(' - ')} sq.ft.` : '';
};

/** Some dates come as texts. */
const dateOf = (time: unknown, unit = 1): string =>
  typeof time === 'number' ? writeTime(time * unit, 'D MMM YYYY') : wordOf(time);
/**
 * The launch date comes in seconds and is multiplied by this to get milliseconds. The possession
 * date goes in with the unit 1, so a number there is taken as milliseconds already.
 */
const SECOND = 1000;

/** What is told of a builder’s project. */
export const getProjectDetailItem = (project: ListingRecord, type: string): DetailItem[] => {
  const { NEW_PROJECT, COMMERCIAL_NEW_PROJECTS } = SELLER_CONSTANTS;
  // Any other type yields no rows at all.
  if (type !== NEW_PROJECT && type !== COMMERCIAL_NEW_PROJECTS) return [];
  const { number_of_buildings: buildings, number_of_flats: flats } = project;
  // Told only for a NEW_PROJECT with both counts known: 3 and 120 give "3 Building - 120 Units".
  // With one of them missing, the row is left out.
  const size =
    type === NEW_PROJECT && wordOf(buildings) && wordOf(flats)
      ? `${wordOf(buildings)} Building - ${wordOf(flats)} Units`
      : '';
  // Listed in the order of the page. The key names one field even where the value draws on two, as
  // with the size and the area.
  const rows: readonly (readonly [key: string, label: string, value: string])[] = [
    ['number_of_buildings', SELLER_CONSTANTS.PROJECT_SIZE_TEXT, size],
    ['formatted_size', SELLER_CONSTANTS.PROJECT_AREA_TEXT, wordOf(project.formatted_size)],
    ['min_selected_area', SELLER_CONSTANTS.BUILD_UP_AREA_TEXT, areasOf(project)],
    [
      'pre_launch_date_seconds',
      SELLER_CONSTANTS.LAUNCH_DATE_TEXT,
      dateOf(project.pre_launch_date_seconds, SECOND),
    ],
    ['reg_rera_id', SELLER_CONSTANTS.RERA_TEXT, wordOf(project.reg_rera_id)],
    ['possession_date', SELLER_CONSTANTS.POSSESSION_DATE_TEXT, dateOf(project.possession_date)],
    ['current_status', SELLER_CONSTANTS.POSSESION_STATUS, wordOf(project.current_status)],
    ['description', SELLER_CONSTANTS.PROJECT_DESCRIPTION_TEXT, wordOf(project.description)],
  ];
  return rows.flatMap(([key, label, value]) => (value ? [{ key, label, value }] : []));
};
