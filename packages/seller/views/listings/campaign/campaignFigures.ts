/*
 * Works out what the chart, its legend and the choosers show from the days and slots of a
 * campaign. The highest counts give the ends of the axes, which `getAxesData` takes to build the
 * three axes. Tick texts and legend totals go through the same `formatCountToKandM`, so they are
 * written alike. The functions keep no state and leave their input as it is.
 */
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { AM_CONSTANTS } from './AM_CONSTANTS';
import type { CampaignDay, CampaignProject, CampaignSlot, CampaignSlots } from './campaignActions';

const { CLICKS_COUNT, IMPRESSIONS_COUNT, LEADS_COUNT } = AM_CONSTANTS;
type Series = typeof CLICKS_COUNT | typeof IMPRESSIONS_COUNT | typeof LEADS_COUNT;

/** The end of an axis: the next full hundred, and never less than ten. */
const highestOf =
  (series: Series) =>
  (days: readonly CampaignDay[] = []): number => {
    // The 0 is for an empty list, where `Math.max` would otherwise give minus infinity.
    const highest = Math.max(0, ...days.map((day) => day[series]));
    // 11 becomes 100, 250 becomes 300, and 300 stays 300.
    return highest <= 10 ? 10 : Math.ceil(highest / 100) * 100;
  };
export const getMaxImpressionCount = highestOf(IMPRESSIONS_COUNT);
export const getMaxClickCount = highestOf(CLICKS_COUNT);
export const getMaxLeadCount = highestOf(LEADS_COUNT);

/**
 * The first match wins, so the larger unit must come first. Thousands are shortened only from
 * 10,000 on, which leaves 9999 in full.
 */
const UNITS = [
  { from: 1_000_000, unit: 1_000_000, letter: 'M' },
  { from: 10_000, unit: 1000, letter: 'K' },
] as const;

/** 12500 becomes 12.50K. */
export const formatCountToKandM = (count: number): string => {
  const found = UNITS.find(({ from }) => count >= from);
  if (!found) return String(count);
  const { unit, letter } = found;
  // Full multiples go without decimals, so 20,000 is "20K" and 2,250,000 is "2.25M".
  return `${count % unit === 0 ? count / unit : (count / unit).toFixed(2)}${letter}`;
};

export interface CampaignAxis {
  key: Series;
  side: 'left' | 'right';
  /** From that side. */
  offset: number;
  color: string;
  hasGrid: boolean;
  /** Where it ends. */
  max: number;
  /** Writes a part of it, from 0 to 1. */
  tickFormat: (part: number) => string;
}

/**
 * Only the axis on the left draws a grid, so the chart has one set of grid lines although it has
 * three scales.
 */
const axis = (key: Series, max: number, look: Pick<CampaignAxis, 'side' | 'offset' | 'color'>) => ({
  key,
  max,
  ...look,
  hasGrid: look.side === 'left',
  // Rounded because counts are whole: with an end of 10, a part of 0.25 is 2.5 and reads "3".
  tickFormat: (part: number): string => formatCountToKandM(Math.round(part * max)),
});

/**
 * The arguments are the ends of the axes, not totals. The two axes on the right have offsets 40
 * apart, so that they don't cover each other.
 */
export const getAxesData = (impressions: number, clicks: number, leads: number): readonly CampaignAxis[] => [
  axis(IMPRESSIONS_COUNT, impressions, { side: 'left', offset: 40, color: COLORS.purple19 }),
  axis(CLICKS_COUNT, clicks, { side: 'right', offset: 135, color: COLORS.green5 }),
  axis(LEADS_COUNT, leads, { side: 'right', offset: 95, color: COLORS.pink6 }),
];

export interface CampaignTotals {
  impressionCount?: number;
  clickCount?: number;
  leadCount?: number;
}

export const getLegendTotalCount = (days: readonly CampaignDay[] = []): Required<CampaignTotals> => {
  // Starts from 0, so a campaign without days has totals of 0.
  const totalOf = (series: Series): number => days.reduce((sum, day) => sum + day[series], 0);
  return {
    impressionCount: totalOf(IMPRESSIONS_COUNT),
    clickCount: totalOf(CLICKS_COUNT),
    leadCount: totalOf(LEADS_COUNT),
  };
};

/**
 * One booked slot in any project is enough. The status must match "Booked" exactly, and without
 * slots the answer is false.
 */
export const isAMCampaignActive = (slots: CampaignSlots = {}): boolean =>
  Object.values(slots).some((ofProject) => ofProject.some(({ status }) => status === 'Booked'));

/** A project without a name can still be chosen. */
export const getFormattedProjectNames = (projects: readonly CampaignProject[]): readonly CampaignProject[] =>
  projects.map(({ id, name }) => ({ id, name: name || `Project ${id}` }));

/** The days of each campaign. `id` is its place in the list. */
export const getCampaignDateList = (
  slots: readonly CampaignSlot[],
): readonly { id: number; name: string }[] =>
  slots.map(({ start_date: start, end_date: end }, id) => ({
    id,
    name: [start, end].map((date) => writeTime(date.split(/[ T]/, 1)[0], 'D MMM YYYY')).join(' – '),
  }));
