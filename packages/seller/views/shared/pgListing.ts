import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { displayPrice } from './displayPrice';
import type { ListingRecord } from '../listings/ListingRecord';

export interface PgOffering {
  readonly occupancy_type_id?: number;
  readonly monthly_rent?: number | string;
}
type Offerings = readonly PgOffering[] | Readonly<Record<string, PgOffering>>;

const PRIVATE_ROOM = 4;
const ROOMS: Readonly<Record<number, string>> = {
  [PRIVATE_ROOM]: 'Private Room',
  5: 'Double Sharing',
  6: 'Triple Sharing',
};

export const getOccupancyType = (id?: number): string => ROOMS[Number(id)] ?? 'Multi Sharing';

export const sortedOfferings = (offerings: readonly PgOffering[]): PgOffering[] =>
  offerings.toSorted((one, other) => Number(one.occupancy_type_id) - Number(other.occupancy_type_id));

const valuesOf = <Value>(values: readonly Value[] | Readonly<Record<string, Value>> | null): Value[] =>
  Object.values(values ?? {}).filter((value) => value != null);

/** "Private Room : ₹9,000/room" */
export const formatOfferings = (offerings: Offerings | null = {}, withPrice = true): string[] =>
  sortedOfferings(valuesOf(offerings)).map(({ occupancy_type_id: id, monthly_rent: rent }) => {
    const room = getOccupancyType(id);
    if (!withPrice) return room;
    const price = displayPrice(Number(rent) || 0, false).replace(/^₹\s*/, '');
    return `${room} : ${SYMBOLS.RUPEE_SYMBOL}${price}/${Number(id) === PRIVATE_ROOM ? 'room' : 'bed'}`;
  });

const BOYS = 0;
const GIRLS = 1;
const GENDERS: Readonly<Record<number, string>> = { [BOYS]: 'Boys', [GIRLS]: 'Girls' };

export type GenderIcon = 'boy' | 'girl';

export const getGenderIcons = (codes: readonly number[] | Readonly<Record<string, number>> | null = []) =>
  valuesOf(codes)
    .toSorted((one, other) => one - other)
    .flatMap((code): GenderIcon[] => {
      if (code === GIRLS) return ['girl'];
      return code === BOYS ? ['boy'] : [];
    });

export const getGenderType = (codes: readonly number[]): string =>
  codes.flatMap((code) => GENDERS[code] ?? []).join(', ');

type Some = Partial<ListingRecord>;

export const getPgName = (listing: Some): string => textOf(fieldsOf(listing.flat_details).pg_name);

/** Nothing for a PG without rooms. */
export const getPgPriceRange = (
  offerings: readonly PgOffering[],
  isFormatted = false,
): { minPrice?: number | string; maxPrice?: number | string } => {
  if (isEmpty(offerings)) return {};
  const rents = valuesOf(offerings)
    .flatMap(({ monthly_rent: rent }) => numberIn(rent) ?? [])
    .toSorted((one, other) => one - other);
  const written = (rent?: number) => (isFormatted && rent !== undefined ? displayPrice(rent, false) : rent);
  return { minPrice: written(rents[0]), maxPrice: written(rents.at(-1)) };
};

const periodText = (value: unknown, unitOf: (count: number) => string): string => {
  const count = numberIn(value);
  return count === undefined ? 'None' : `${count} ${unitOf(count)}`;
};

export const getPgDetailItems = (listing: Some) => {
  const details = fieldsOf(listing.flat_details);
  const codes = Array.isArray(listing.available_for) ? (listing.available_for as number[]) : [];
  return [
    {
      key: 'lock_in_period',
      label: 'Lock in Period',
      value: periodText(details.lock_in_period, (count) => (count > 1 ? 'months' : 'month')),
    },
    {
      key: 'notice_period_in_days',
      label: 'Notice Period',
      value: periodText(details.notice_period_in_days, () => 'days'),
    },
    ...(codes.length ? [{ key: 'available_for', label: 'Gender', value: getGenderType(codes) }] : []),
  ];
};

export const getPgAddress = (listing: Some): string =>
  textOf(listing.street_info) ||
  [textOf(listing.locality_name), textOf(listing.city_name)].filter(Boolean).join(', ');
