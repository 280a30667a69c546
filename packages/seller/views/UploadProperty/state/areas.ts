/*
 * Converts areas between units and decides whether a home or a plot has a possible size. Limits
 * for homes are kept in square feet, looked up by property type and rooms, then turned into the
 * unit of the answer, so the typed area itself is compared unconverted. Plots have fixed limits
 * for each unit and a second check against their sides. The validators return a verdict with the
 * range or message to show; only the conversion of a value with an unknown unit throws.
 */
import { fieldsOf, numberOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { BhkOption } from './UploadForm';
import { SQUARE_FEET, SQUARE_METRES, SQUARE_YARDS } from './uploadPropertyOptions';

const SQUARE_YARD = 9;
const SQUARE_FOOT_IN_METRES = 0.092903;

const toSquareFeet = (value: number, unitCode: number): number => {
  if (unitCode === SQUARE_FEET) return value;
  if (unitCode === SQUARE_YARDS) return value * SQUARE_YARD;
  if (unitCode === SQUARE_METRES) return value / SQUARE_FOOT_IN_METRES;
  throw new Error(`Unsupported unit code: ${unitCode}`);
};

/** An area in all units. */
export class AreaConverter {
  readonly unitCodeMap = { 2: 'sqft', 3: 'sqyd', 4: 'sqm' } as const;
  readonly squareFeet: number;

  constructor(value: number, unitCode: number) {
    this.squareFeet = toSquareFeet(value, unitCode);
  }
  convertToSquareFeet(value: number, unitCode: number): number {
    return toSquareFeet(value, unitCode);
  }
  toSquareFeet(): number {
    return this.squareFeet;
  }
  toSquareYards(): number {
    return this.squareFeet / SQUARE_YARD;
  }
  toSquareMeters(): number {
    return this.squareFeet * SQUARE_FOOT_IN_METRES;
  }
}

export type AreaRange = readonly [min: number, max: number];

/** Limits in square feet, in whole numbers of a unit. */
export const getBhkAreaRange = (
  [min = 0, max = 0]: readonly number[] = [],
  unitCode = SQUARE_FEET,
): AreaRange => {
  // Limits are rounded to whole numbers, so 450 square feet become 50 square yards or 42 square
  // metres. A unit other than yards or metres is taken as feet here and does not throw.
  const convert = (limit: number): number => {
    const area = new AreaConverter(limit, SQUARE_FEET);
    if (unitCode === SQUARE_YARDS) return Math.round(area.toSquareYards());
    return Math.round(unitCode === SQUARE_METRES ? area.toSquareMeters() : area.toSquareFeet());
  };
  return [convert(min), convert(max)];
};

const FARM_HOUSE = 54;
const FARM_HOUSE_LIMITS: AreaRange = [150, 1_000_000];
/** Its limits hold for all kinds of property that have none. */
const APARTMENT = 1;

const limitsOf = (
  bhkKey: number,
  propertyTypeId: number | undefined,
  bhks: readonly BhkOption[],
  config: AnswerFields,
): AreaRange => {
  // A farm house skips both the room lookup and the configured limits.
  if (propertyTypeId === FARM_HOUSE) return FARM_HOUSE_LIMITS;
  const { validationKey = '' } = bhks.find(({ key }) => key === bhkKey) ?? {};
  // The fallback works on the whole type: a type with its own entry that lacks this validation key
  // gets no limits, and does not borrow those of flats.
  const { MIN, MAX } = fieldsOf(
    fieldsOf(config[propertyTypeId ?? APARTMENT] ?? config[APARTMENT])[validationKey],
  );
  return [numberOf(MIN), numberOf(MAX)];
};

/** Whether a home of so many rooms can be so large. Where nobody knows the limits, any size is right. */
export const validateBuiltUpArea = (
  area: number,
  bhkKey: number | undefined,
  unitCode: number = SQUARE_FEET,
  propertyTypeId?: number,
  bhks: readonly BhkOption[] = [],
  bhkValidationConfig: AnswerFields = {},
): { isValid: boolean; areaRange: readonly number[] } => {
  // The empty range tells the caller that the rooms are missing, as opposed to an area out of
  // range.
  if (!bhkKey) return { isValid: false, areaRange: [] };
  const areaRange = getBhkAreaRange(limitsOf(bhkKey, propertyTypeId, bhks, bhkValidationConfig), unitCode);
  const [min, max] = areaRange;
  // A maximum of 0 means no upper limit, while the area must be above 0 in any case.
  return { isValid: area > 0 && area >= min && (!max || area <= max), areaRange };
};

/**
 * The maxima are the same land in three units: 484,000 square yards times 9 are 4,356,000 square
 * feet.
 */
const PLOT_LIMITS: Readonly<Record<number, { min: number; max: number }>> = {
  [SQUARE_FEET]: { min: 45, max: 4_356_000 },
  [SQUARE_YARDS]: { min: 5, max: 484_000 },
  [SQUARE_METRES]: { min: 5, max: 404_686 },
};

export type PlotErrorText = (min: number, max: number) => { errorType1: string; errorType2: string };

/** Whether a plot can be so large: by itself, and by its sides where both are told. */
export const validatePlotArea = (
  plotArea: number,
  length: number,
  breadth: number,
  unitCode: number,
  skipMaximum: boolean,
  getError: PlotErrorText,
): { isValid: boolean; error: string } => {
  const { min = 0, max = 0 } = PLOT_LIMITS[unitCode || SQUARE_YARDS] ?? {};
  const isTooLarge = !skipMaximum && plotArea > max;
  // The negated comparison also catches NaN, for which `plotArea < min` would be false and let
  // unreadable input pass.
  if (isTooLarge || !(plotArea >= min)) {
    const { errorType1, errorType2 } = getError(min, max);
    return { isValid: false, error: skipMaximum ? errorType2 : errorType1 };
  }
  const product = length * breadth;
  if (!product) return { isValid: true, error: '' };
  // The area may differ from length times breadth by 40 percent either way: 30 by 40 allows 720 to
  // 1680. Rounding inwards makes the whole numbers in the message the very limits that are
  // checked. skipMaximum does not lift this check.
  const [least, most] = [Math.max(min, Math.ceil(0.6 * product)), Math.floor(1.4 * product)];
  const isValid = plotArea >= least && plotArea <= most;
  return { isValid, error: isValid ? '' : getError(least, most).errorType1 };
};
