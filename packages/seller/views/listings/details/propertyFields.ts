/*
 * Turns a listing into the rows shown for a home: its features, the costs of renting it, and the
 * plot and price when it is for sale. Facts come partly from the listing itself and partly from
 * its first configuration. Small helpers word each fact and return an empty string when it is
 * unknown, which makes fieldRows leave the row out. That convention holds the code together: a
 * helper that returned a placeholder would put a row on the page.
 */
import { AVAILABLE_AREA_UNITS, getAreaUnit, SQ_FT } from '@tavreno/common/domain/listings/areaUnits';
import {
  firstConfigOf,
  isRent,
  isResaleProp,
  wordOf,
  type Listing,
} from '@tavreno/common/domain/listings/listingFields';
import { getPropertyArea } from '@tavreno/common/domain/listings/listingTexts';
import { PROPERTY_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import type { TimeValue } from '@tavreno/common/shared/dates/instant';
import { getParsedDate } from '@tavreno/common/shared/dates/relativeLabels';
import { addRupeeSymbol } from '@tavreno/common/shared/format/amountText';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { displayText, fieldRows, monthsText, numberText, priceText, type FieldRows } from './fieldRows';
import {
  DIMENSION_UNITS,
  LEASE_TYPE_LIST,
  PRICE_BREAKUP,
  PROPERTY_FIELDS as FIELDS,
} from './PROPERTY_FIELDS';

const { INCLUDED_IN_RENT, AS_COST, AS_PER_COST } = PRICE_BREAKUP;

/**
 * A flag that isn't set gives no row at all, not a "No".
 */
const yes = (flag: unknown): string => (flag ? 'Yes' : '');

const ageOf = (listing: Listing): string => {
  // Text that isn't a number counts as unknown. An age of 7 gives "7 yrs.", one of 15 gives "More
  // than 10 Years".
  const age = numberText(listing.age_of_property);
  if (!age) return '';
  return Number(age) < 10 ? `${age} yrs.` : 'More than 10 Years';
};

const floorOf = (listing: Listing): string => {
  // Both numbers are needed. fieldValueSuffix splits "3 of 10" at the spaces and reads the third
  // word to choose between Floor and Floors, so the wording here can't change alone.
  const [floor, floors] = [wordOf(listing.floor_number), wordOf(listing.floor_count)];
  return floor && floors && `${floor} of ${floors}`;
};

/** Homes for sale can be had from a day on only while they are built. */
const availableFrom = (listing: Listing): string => {
  // A rental passes whatever its state. A home for sale also needs is_uc_property, and all others
  // get no row.
  const isOfSale = isResaleProp(listing) || listing.type === PROPERTY_TYPE.PROJECT_LT;
  return isRent(listing) || (isOfSale && listing.is_uc_property) ? wordOf(listing.available_from) : '';
};

/**
 * A unit that isn't in the table, or none at all, falls back to square feet.
 */
const unitOf = (config: Listing): string => AVAILABLE_AREA_UNITS[wordOf(config.area_unit)] ?? SQ_FT;
/**
 * An empty size stays empty, so a unit never stands without its number.
 */
const measured = (size: string, unit: string): string => size && `${size} ${unit}`;

const rateOf = (config: Listing): string => {
  // The check on the rate comes first because the rupee symbol and the unit would make even a
  // blank rate look like a value.
  const rate = wordOf(config.formatted_per_sq_unit_area_rate);
  return rate && `${addRupeeSymbol(rate)} per ${unitOf(config)}`;
};

/**
 * The home's own count goes first unless it is zero or missing; then the total steps in. With 0 of
 * its own and a total of 3 the result is "3". If the total is blank, the own value is used as it
 * stands.
 */
const balconiesOf = ({ number_of_balconies: own, total_balcony_count: all }: Listing): string =>
  (numberOf(own) ? wordOf(own) : wordOf(all)) || wordOf(own);

/**
 * One open and two covered places read "1 Open, 2 Closed". A kind with none is left out, and with
 * neither the text is empty.
 */
const parkingOf = ({ open_parking_count: open, covered_parking_count: covered }: Listing): string =>
  [numberOf(open) > 0 && `${wordOf(open)} Open`, numberOf(covered) > 0 && `${wordOf(covered)} Closed`]
    .filter(Boolean)
    .join(', ');

/** What the home is like. */
export const propertyDetailFields = (listing: Listing): FieldRows => {
  const building = fieldsOf(listing.region_entity);
  const amenities = fieldsOf(listing.inventory_amenities);
  // Serves as the test for a known date; the raw value is what gets parsed.
  const added = wordOf(listing.date_added);
  // 'NO' for the servant room appears only when there are amenities to judge by; with none
  // recorded the row is dropped. The summary of fields compares with 'YES' exactly, so the
  // capitals matter.
  const own = fieldRows([
    [
      FIELDS.BUILDING_NAME,
      `${displayText(building.type) || 'Building'} Name`,
      Boolean(listing.show_building_name) && displayText(building.name),
    ],
    [FIELDS.ADDED_ON, 'Added On', added && getParsedDate(listing.date_added as TimeValue)],
    [FIELDS.PROPERTY_AGE, 'Age Of Property', ageOf(listing)],
    [FIELDS.FLOOR, 'Floor No.', floorOf(listing)],
    [FIELDS.AVAILABLE_FROM, 'Available From', availableFrom(listing)],
    [FIELDS.POWER_BACKUP, 'Power Backup', displayText(amenities.power_backup_type)],
    [FIELDS.SERVANT_ROOM, 'Servant Room', !isEmpty(amenities) && (amenities.has_servant_room ? 'YES' : 'NO')],
  ]);
  const config = firstConfigOf(listing);
  // Without a configuration the rows of the listing itself still stand.
  if (isEmpty(config)) return own;
  // The configuration's rows follow the listing's own, as the order of the keys is the order of
  // display.
  return {
    ...own,
    ...fieldRows([
      [FIELDS.RATE, 'Rate', rateOf(config)],
      [FIELDS.BALCONIES, 'Balconies', balconiesOf(config)],
      [FIELDS.BATHROOMS_COUNT, 'Bathrooms', wordOf(config.number_of_toilets)],
      [FIELDS.PARKING_COUNT, 'Parking', Boolean(config.parking_count) && wordOf(config.parking_count)],
      [FIELDS.FACING, 'Facing', displayText(config.facing)],
      [FIELDS.BROKERAGE, 'Brokerage Details', priceText(config.brokerage)],
      [
        FIELDS.BUILT_UP_AREA,
        'Built up Area',
        measured(numberText(getPropertyArea(listing, true)), getAreaUnit(listing)),
      ],
      [FIELDS.CARPET_AREA, 'Carpet Area', measured(numberText(config.carpet_area), unitOf(config))],
      [FIELDS.BEDROOMS_COUNT, 'Bedrooms', wordOf(config.number_of_bedrooms)],
      ['parkingInfo', 'Parking', parkingOf(config)],
    ]),
  };
};

/**
 * Ids count from 1 and the list from 0, so id 1 takes the first entry. An id outside the list adds
 * nothing, and anything but an array counts as no ids.
 */
const tenantsOf = ({ lease_type_ids: ids }: Listing): string =>
  (Array.isArray(ids) ? ids : []).flatMap((id) => LEASE_TYPE_LIST[Number(id) - 1] ?? []).join(' / ');

const parkingCharges = ({ is_parking_chargeable: isCharged, parking_charges: charges }: Listing): string => {
  // Only a real true or false is an answer. A missing flag must not be read as false, or parking
  // would be shown as included in the rent without anyone having said so.
  if (typeof isCharged !== 'boolean') return '';
  return isCharged ? priceText(charges) : INCLUDED_IN_RENT;
};

const paintingCharges = ({
  is_painting_chargeable: isCharged,
  painting_charges: charges,
}: Listing): string => {
  // A positive amount wins over the flag, even one that says painting isn't charged. Without an
  // amount, true or AS_COST gives the general wording, and any other flag drops the row.
  if (numberOf(charges) > 0) return priceText(charges);
  return isCharged === true || isCharged === AS_COST ? AS_PER_COST : '';
};

/** What it costs to live there. */
export const rentDetailFields = (listing: Listing): FieldRows => {
  // This period is the listing's own. The configuration has another, shown below under a separate
  // key, so both can appear.
  const own = fieldRows([
    [FIELDS.LOCK_IN_PERIOD, 'Lock in period', monthsText(listing.lock_in_period)],
    [FIELDS.LEASE_TYPE, 'Tenant Type', tenantsOf(listing)],
  ]);
  const config = firstConfigOf(listing);
  if (isEmpty(config)) return own;
  const { maintenance_charges_rent: maintenance, lock_in_period: lockIn } = config;
  // Maintenance differs from the other charges: an amount of zero is told as included in the rent
  // instead of being left out.
  return {
    ...own,
    ...fieldRows([
      [FIELDS.PRICE, 'Rent', priceText(config.price)],
      [FIELDS.SECURITY_DEPOSIT, 'Security Deposit', priceText(config.security_deposit)],
      [
        FIELDS.MAINTENANCE_CHARGE,
        'Maintenance',
        numberOf(maintenance) ? priceText(maintenance) : INCLUDED_IN_RENT,
      ],
      [FIELDS.PARKING_CHARGES, 'Parking charges', parkingCharges(config)],
      [FIELDS.PAINTING_CHARGES, 'Painting charges', paintingCharges(config)],
      [FIELDS.LOCK_IN_DURATION, 'Lock in Period', numberOf(lockIn) > 0 && monthsText(lockIn)],
    ]),
  };
};

const plotFields = (config: Listing): FieldRows => {
  // Lengths need a unit of length, so the area unit is translated here, with feet as the fallback.
  const unit = DIMENSION_UNITS[wordOf(config.area_unit)] ?? 'ft.';
  // Length and width pass through numberText before the unit is added, so text that isn't a number
  // drops the row instead of showing with a unit.
  return fieldRows([
    [FIELDS.CORNER_PLOT, 'Corner Plot', yes(config.is_corner_property)],
    [FIELDS.BOUNDARY_WALL, 'Boundary wall present', yes(config.boundary_wall_present)],
    [FIELDS.OPEN_SIDES, 'No. of open sides', numberText(config.open_side_count)],
    [FIELDS.LENGTH, 'Length', measured(numberText(config.plot_length), unit)],
    [FIELDS.WIDTH, 'Width', measured(numberText(config.plot_width), unit)],
    [FIELDS.CONSTRUCTION_STARTED, 'Construction started', yes(config.is_construction_started)],
    [FIELDS.FLOORS_ALLOWED, 'Floors allowed for construction', wordOf(config.allowed_floor_count)],
  ]);
};

/** What is for sale, and at what price. */
export const plotAndPriceFields = (listing: Listing): FieldRows => {
  // There is no early return for an empty configuration here, since the water supply comes from
  // the listing. The price and maintenance rows then drop out by themselves.
  const config = firstConfigOf(listing);
  const { water_supply_type: water } = fieldsOf(listing.inventory_amenities);
  const { maintenance_charges_buy: maintenance } = config;
  // For anything but a plot the condition is false, and spreading false adds no rows. Plot rows
  // come before the price. Maintenance of zero is left out here, whereas the rent rows call it
  // included.
  return {
    ...(config.property_type === PROPERTY_TYPE.PLOT_PC && plotFields(config)),
    ...fieldRows([
      [FIELDS.WATER_SUPPLY, 'Water Supply', displayText(water)],
      [FIELDS.PRICE, 'Price', priceText(config.price)],
      [FIELDS.MAINTENANCE_CHARGE, 'Maintenance', numberOf(maintenance) > 0 && priceText(maintenance)],
    ]),
  };
};
