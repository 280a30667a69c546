export interface SliderRange {
  min: number;
  max: number;
  /**
   * From one value to the next. Without it the values are amounts, which spread out: a lakh matters less the more there
   * are.
   */
  step?: number;
}

const within = ({ min, max }: SliderRange, value: number): number => Math.min(max, Math.max(min, value));

/** Two digits of an amount are as fine as a finger gets: 52 lakh, 5.2 crore. */
const stepAt = ({ min, max, step }: SliderRange, value: number): number =>
  step ?? 10 ** Math.max(0, Math.floor(Math.log10(Math.max(value, min || max / 50))) - 1);

/** Tenths add up to more digits than they have. */
const tidy = (value: number): number => Number(value.toFixed(6));

/** Where a value lies on the slider, from 0 to 1. */
export const shareOf = (range: SliderRange, value: number): number => {
  const { min, max, step } = range;
  if (Number.isNaN(value) || max <= min) return 0;
  const inside = within(range, value);
  if (step) return (inside - min) / (max - min);
  // 0 has no logarithm. A root spreads the small amounts too.
  return min ? Math.log(inside / min) / Math.log(max / min) : Math.sqrt(inside / max);
};

export const valueAt = (range: SliderRange, share: number): number => {
  const { min, max, step } = range;
  const amount = min ? min * (max / min) ** share : max * Math.max(0, share) ** 2;
  const exact = step ? min + share * (max - min) : amount;
  const unit = stepAt(range, exact);
  return within(range, tidy(Math.round(exact / unit) * unit));
};

/** The value one step further on, or back. */
export const nextValue = (range: SliderRange, value: number, direction: 1 | -1): number =>
  within(range, tidy(value + direction * stepAt(range, value)));
