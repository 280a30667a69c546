import { getFormattedPrice, removeComaFromAmount } from '@tavreno/common/shared/format/amountText';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import type { SliderRange } from '@tavreno/common/ui/choices/sliderScale';

/** What a field of a calculator takes. */
export interface NumberRule {
  label: string;
  unit: 'rupees' | 'percent' | 'years';
  min: number;
  max: number;
  /** An empty field counts as 0. */
  isOptional?: boolean;
}

/** What was typed, as a number; NaN when it is none. Only amounts have commas: in a rate one could mean a point. */
export const readNumber = (
  { unit, isOptional }: Pick<NumberRule, 'unit' | 'isOptional'>,
  text: string,
): number => {
  const typed = text.trim();
  const digits = unit === 'rupees' ? removeComaFromAmount(typed) : typed;
  if (digits === '') return isOptional ? 0 : Number.NaN;
  return /^\d*\.?\d*$/.test(digits) ? Number.parseFloat(digits) : Number.NaN;
};

export const writeNumber = ({ unit }: Pick<NumberRule, 'unit'>, value: number): string =>
  unit === 'rupees' ? numberWithCommas(value) : String(value);

const STEPS = { rupees: undefined, percent: 0.1, years: 1 } as const;

export const sliderRangeOf = ({ unit, min, max }: NumberRule): SliderRange => ({
  min,
  max,
  step: STEPS[unit],
});

const RANGES: Record<NumberRule['unit'], (min: number, max: number) => string> = {
  rupees: (min, max) => `${getFormattedPrice(min)} to ${getFormattedPrice(max)}`,
  percent: (min, max) => `${min}% to ${max}%`,
  years: (min, max) => `${min} to ${max} years`,
};

/** What a person has to do about a text; empty when it is right. */
export const adviceFor = (rule: NumberRule, text: string): string => {
  const { unit, min, max } = rule;
  const value = readNumber(rule, text);
  if (Number.isNaN(value)) return 'enter a number';
  if (value < min || value > max) return `enter ${RANGES[unit](min, max)}`;
  return unit === 'percent' || Number.isInteger(value) ? '' : 'enter a whole number';
};

/** The same away from the field, where it needs the field's name. */
export const messageOf = (rule: NumberRule, text: string): string => {
  const advice = adviceFor(rule, text);
  return advice && `${rule.label}: ${advice}`;
};
