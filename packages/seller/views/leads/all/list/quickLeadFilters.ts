/*
 * Keeps the quick filter a single choice, though it lives in two fields, and works out the time
 * spans by which leads are counted. The filter for new leads is held as a span in
 * isNewFilterSelected, the others as a type with its dates in quickFilter. Pressing one therefore
 * has to empty the other field.
 */
import { instant } from '@tavreno/common/shared/dates/instant';
import type { LeadFiltersRevamp } from '../../../listings/ListingFilters';
import { getDateRangeForQuickFilter, getStartAndEndTimeStamp } from '../../leadDates';
import { LEADS } from '../../LEADS';

type Choice = Pick<LeadFiltersRevamp, 'quickFilter' | 'isNewFilterSelected'>;

const [NEW] = LEADS.QUICK_FILTERS;
export const NO_QUICK_FILTER: Choice = { quickFilter: {}, isNewFilterSelected: [] };

/**
 * The span is looked at first: [since, end] gives NEW whatever quickFilter holds.
 */
export const getChosenQuickFilter = ({ quickFilter, isNewFilterSelected }: Choice): string | undefined =>
  isNewFilterSelected.length ? NEW : quickFilter.type?.[0];

/** Those of today are among them, also when they come later. */
const newOnes = (since: number): readonly [start: number, end: number] => [
  since,
  instant().endOf('day').valueOf(),
];

/** One at a time: pressed again it gives way. */
export const pressQuickFilter = (choice: Choice, pressed: string, newSince: number): Choice => {
  if (pressed === getChosenQuickFilter(choice)) return NO_QUICK_FILTER;
  return pressed === NEW
    ? { quickFilter: {}, isNewFilterSelected: newOnes(newSince) }
    : {
        quickFilter: { type: [pressed], ...getDateRangeForQuickFilter([pressed]) },
        isNewFilterSelected: [],
      };
};

/**
 * The order matters: labels are paired by position, with 'today' taking QUICK_FILTERS[1] because
 * NEW comes first.
 */
const PERIODS = ['today', 'presentMonth', 'lastMonth'];

/** Under which key each is counted, and of which time, in seconds. */
export const countedQuickFilters = (newSince: number) => {
  // Milliseconds become whole seconds, rounded down: 5999 gives 5.
  const [startTime, endTime] = newOnes(newSince).map((time) => Math.floor(time / 1000));
  const periods = PERIODS.map((key) => ({ key, ...getStartAndEndTimeStamp(key) }));
  return [{ key: LEADS.NEW as string, startTime, endTime }, ...periods].map((counted, index) => ({
    label: LEADS.QUICK_FILTERS[index] ?? '',
    key: counted.key,
    startTime: counted.startTime ?? 0,
    endTime: counted.endTime ?? 0,
  }));
};
