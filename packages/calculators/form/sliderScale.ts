import type { NumberRule } from './numberRules';

export type SliderRange = Pick<NumberRule, 'unit' | 'min' | 'max'>;

const STEPS = { percent: 0.1, years: 1 } as const;

const within = (value: number, min: number, max: number): number => Math.min(max, Math.max(min, value));

/** Two digits are as fine as a finger gets: 52 lakh, 5.2 crore. */
const stepOf = (unit: SliderRange['unit'], value: number): number =>
  unit === 'rupees' ? 10 ** Math.max(0, Math.floor(Math.log10(value)) - 1) : STEPS[unit];

/** Where a value lies on the slider, from 0 to 1. Amounts spread out: a lakh matters less the more there are. */
export const shareOf = ({ unit, min, max }: SliderRange, value: number): number => {
  if (Number.isNaN(value)) return 0;
  const inside = within(value, min, max);
  return unit === 'rupees' ? Math.log(inside / min) / Math.log(max / min) : (inside - min) / (max - min);
};

export const valueAt = ({ unit, min, max }: SliderRange, share: number): number => {
  const exact = unit === 'rupees' ? min * (max / min) ** share : min + share * (max - min);
  const step = stepOf(unit, exact);
  return within(Number((Math.round(exact / step) * step).toFixed(1)), min, max);
};

/** The value one step further on, or back. */
export const nextValue = (range: SliderRange, value: number, direction: 1 | -1): number => {
  const step = stepOf(range.unit, value);
  return within(Number((value + direction * step).toFixed(1)), range.min, range.max);
};
