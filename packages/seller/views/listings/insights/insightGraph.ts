import { months } from '@tavreno/common/shared/dates/dateNames';
import { fieldsOf, numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

export interface GraphPoint {
  /** The day. */
  readonly x: string;
  readonly y: number;
  /** It tells how a listing with a package does. */
  readonly isPaid: boolean;
}

export const parseDataSet = (views: readonly unknown[] = []): GraphPoint[] =>
  views.map((day) => {
    const { date, total_views: total } = fieldsOf(day);
    return { x: textOf(date), y: numberOf(total), isPaid: false };
  });

/** What the same days bring a listing with a package. */
export const parseFreeGraphData = (
  points: readonly GraphPoint[] = [],
  reference: readonly number[] = [],
): GraphPoint[] => points.map(({ x }, index) => ({ x, y: reference[index] ?? 0, isPaid: true }));

/** How many of the days are named. */
export const getLabelFactor = (points = 0): number => {
  if (points <= 15) return 7;
  if (points <= 20) return 6;
  return points <= 30 ? 4 : 1;
};

const STEPS = [5, 15, 30, 45] as const;

/** Where the axis of the views ends. */
export const getHighestView = (
  first: readonly GraphPoint[] = [],
  second: readonly GraphPoint[] = [],
  isFirstOnly = false,
): number => {
  const highest = Math.max(0, ...[...first, ...(isFirstOnly ? [] : second)].map(({ y }) => y || 0));
  return STEPS.find((step) => highest <= step) ?? Math.ceil(highest / 100) * 100;
};

/** The parts of a day that can be read: the back end counts its days in UTC. */
export const partsOfDay = (day: string) => {
  const date = new Date(day);
  const written = (part: number): string => (Number.isNaN(part) ? '' : String(part));
  return {
    day: written(date.getUTCDate()),
    month: months[date.getUTCMonth()] ?? '',
    year: written(date.getUTCFullYear()),
  };
};

/** The places of the days that are named, the first and the last among them. */
export const namedDays = (points: number, most = getLabelFactor(points)): number[] => {
  const count = Math.min(points, Math.max(2, most));
  if (count < 2) return points ? [0] : [];
  return Array.from({ length: count }, (_, index) => Math.round((index * (points - 1)) / (count - 1)));
};
