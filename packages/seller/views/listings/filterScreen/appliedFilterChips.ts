/*
 * Words the entries of one filter field as chips, and removes from a filter what a given chip
 * stands for. Two tables map a field to the function that words its entries, and chipOf looks it
 * up in them for both directions. takeBack finds the entries to drop by making their chips again
 * and comparing, so the wording of an entry must give the same result both times.
 */
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { convertToPascalCase } from '@tavreno/common/shared/utilities/textCases';
import { getDateRangeText } from '../../shared/sellerDates';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import {
  FURNISHING_STATUS,
  getBoostAppliedName,
  getOccupanyLabel,
  LISTING_STATUS_MAPPING,
  PG_GENDER,
  PROMOTED,
  SHORTS_STATUS,
} from '../filters/listingFilterVocabulary';
import type { DateSpan } from '../ListingFilters';
import { ALL_PROPERTY_ID_TYPE_MAPPING } from '../propertyMaps/propertyTypes';

/** Something that a filter narrows by. */
export interface AppliedFilterChip {
  /** The field that it comes from. */
  readonly key: string;
  readonly value: string;
  /** What is stored, where that isn’t what it says. */
  readonly id?: string | number | boolean;
}

type Id = string | number;
/**
 * With `never` as the parameter, functions for different kinds of entry fit into one table. The
 * compiler therefore can't check that an entry suits its function.
 */
type Write = (entry: never) => string | undefined;

const asIs = (entry: Id): string => String(entry);
const nameOf = ({ name }: { name?: string }): string | undefined => name;
const WITH_TEXT: Readonly<Record<string, Write>> = {
  bhk: asIs,
  verification: asIs,
  brevilo: asIs,
  isUcProperty: asIs,
  propertyId: asIs,
  transactions: asIs,
  subBrokers: nameOf,
  projects: nameOf,
  localities: ({ localityName }: { localityName?: string }) => localityName,
  propertyTypeId: (id: number) => ALL_PROPERTY_ID_TYPE_MAPPING[id],
  property: (name: string) => convertToPascalCase(name),
  boostedAs: getBoostAppliedName,
  occupancy: getOccupanyLabel,
  gender: (id: Id) => PG_GENDER[id],
};
/**
 * Chips of these fields also carry the stored entry: 'INACTIVE' becomes { value: 'Expired', id:
 * 'INACTIVE' }. Two entries with the same wording thus stay apart.
 */
const WITH_ID: Readonly<Record<string, Write>> = {
  status: (id: string) => LISTING_STATUS_MAPPING[id]?.status,
  furnishing: (id: Id) => FURNISHING_STATUS[id],
  shorts: (id: Id) => SHORTS_STATUS[id],
  promoted: (id: boolean) => PROMOTED[String(id)],
};

const chipOf = (key: string, entry: unknown): AppliedFilterChip | undefined => {
  const value = (WITH_TEXT[key] ?? WITH_ID[key])?.(entry as never);
  // The wording is tested, not the entry, so a stored `false` still gets its chip. Unknown fields
  // and entries without a wording get none.
  if (!value) return undefined;
  return key in WITH_ID ? { key, value, id: entry as Id } : { key, value };
};

/**
 * Only the first type counts. A custom one is worded from its two dates, others are shown as they
 * are.
 */
const dateChip = (key: string, { type: [type] = [], startDate, endDate }: DateSpan): AppliedFilterChip[] => {
  if (!type) return [];
  return [
    { key, value: type === SELLER_CONSTANTS.CUSTOM_DATE ? getDateRangeText({ startDate, endDate }) : type },
  ];
};

/** One field of a filter, as what it narrows by. */
export const toAppliedFilterChips = (key: string, value: unknown): AppliedFilterChip[] => {
  if (isEmpty(value)) return [];
  if (key === 'dateRange') return dateChip(key, value as DateSpan);
  // A single value such as a minimum price of 5 gives no chip.
  return Array.isArray(value) ? value.flatMap((entry: unknown) => chipOf(key, entry) ?? []) : [];
};

/** The filter without what a chip stands for. */
export const takeBack = <Filters extends object>(filters: Filters, chip: AppliedFilterChip): Filters => {
  const { key } = chip;
  const value = filters[key as keyof Filters];
  // What isn’t a list, such as a date range, is emptied as a whole.
  if (!Array.isArray(value)) return { ...filters, [key]: {} };
  const isMeant = (entry: unknown): boolean => {
    const own = chipOf(key, entry);
    return own?.value === chip.value && own.id === chip.id;
  };
  return { ...filters, [key]: value.filter((entry) => !isMeant(entry)) };
};
