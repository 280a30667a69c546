/*
 * Reads and rewrites the choices of a filter without changing the object passed in, so React state
 * can take the results as new values. A truthy value means chosen, for checkboxes and dates alike.
 */
import { getDDMMYYYYDate } from '@tavreno/common/shared/dates/formatDate';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { FILTER_TYPES, type SubFilter, type TransactionFilter } from '../filtersData';

/**
 * The dots come on top of this, so a shortened summary has 33 characters.
 */
const LONGEST = 30;
const END_DATE = 1;

const isDate = ({ type }: SubFilter): boolean => type === FILTER_TYPES.DATE;

/**
 * A full range reads "01.02.2024 - 05.02.2024", a start alone "01.02.2024 -" and an end alone "-
 * 05.02.2024". The end brings its own dash; the open one is added in `getFilterSummary`.
 */
const wordsOf = (choice: SubFilter): string => {
  if (!isDate(choice)) return choice.name;
  const date = getDDMMYYYYDate(choice.value as OptionalTime).replaceAll('/', '.');
  return choice.id === END_DATE ? `- ${date}` : date;
};

/** What is chosen in a filter, in short. Nothing when nothing is. */
export const getFilterSummary = ({ subFilters = {} }: Pick<TransactionFilter, 'subFilters'>): string => {
  const all = Object.values(subFilters);
  const chosen = all.filter(({ value }) => Boolean(value));
  if (!chosen.length) return '';
  const isRange = all.some(isDate);
  const isOpenEnded = isRange && !subFilters[END_DATE]?.value;
  const words = [...chosen.map(wordsOf), ...(isOpenEnded ? ['-'] : [])].join(isRange ? ' ' : ', ');
  return words.length > LONGEST ? `${words.slice(0, LONGEST)}...` : words;
};

/** The same filter with nothing chosen. */
export const clearFilter = (filter: TransactionFilter): TransactionFilter => ({
  ...filter,
  subFilters: Object.fromEntries(
    Object.entries(filter.subFilters ?? {}).map(([id, choice]) => [
      id,
      { ...choice, value: isDate(choice) ? null : false },
    ]),
  ),
});

/**
 * The entry is rebuilt from the `choice` passed in, not from the one in the filter; other entries
 * are carried over as they are.
 */
export const withChoice = (
  filter: TransactionFilter,
  choice: SubFilter,
  value: SubFilter['value'],
): TransactionFilter => ({
  ...filter,
  subFilters: { ...filter.subFilters, [choice.id]: { ...choice, value } },
});
