/*
 * Turns a released slider into new filters and chips, and turns stored filters back into knob
 * positions, texts and chips. The ranges share one path: handlerCombinedFilterState works out the
 * filters, chipsOf the chip, and onApply receives both. The radius goes its own way, as it is a
 * single value and is also tracked. An open end is stored as null and read back by pairOf as the
 * service's limit, so writing and reading depend on the same constants.
 */
import { EA, EC } from '../../../frame/analytics/suiteEvents';
import type { Tracker } from '../../../frame/analytics/createTracker';
import { addRupeeSymbol } from '../../../shared/format/amountText';
import { formatNumber } from '../../../shared/format/shortNumbers';
import { displayAppliedMaxAreaValue, displayAppliedMaxRoiValue } from '../../places/rangeLabels';
import { displayBudgetValue } from '../displayBudgetValue';
import type { FilterConstants } from '../filterDefinitions';
import type { FilterParams } from '../FilterParams';
import {
  handlerCombinedFilterState,
  type AppliedFilter,
  type AppliedFilters,
} from '../handlerCombinedFilterState';

/** The ends of a released slider. */
export type SliderPair = readonly [low: number, high: number];

/** Takes the new filters, and the chips of what is applied. */
export type OnApply = (filters: FilterParams, chips: AppliedFilters) => void;

type Limits = readonly [lowest: number, highest: number];

interface RangeRule {
  /** In the chips, and in the limits of a service. */
  name: 'budget' | 'area' | 'roi';
  /** Of the change on its widget. */
  change: string;
  /**
   * Copied into the chip. Area and roi both have 2, so a chip is told apart by its name, not by
   * this key alone.
   */
  key: number;
  label: (pair: SliderPair, limits: Limits) => string;
}

/**
 * Each change must name a rule of handlerCombinedFilterState. Area shows why it is separate: its
 * rule is built_up_area, while its limits and chips are kept under area.
 */
const RANGES = {
  budget: {
    name: 'budget',
    change: 'budget',
    key: 1,
    label: (pair, [lowest, highest]) =>
      pair.map((price) => displayBudgetValue(price, false, lowest, highest, true)).join(' - '),
  },
  area: {
    name: 'area',
    change: 'built_up_area',
    key: 2,
    label: ([low, high], [, highest]) => `${low} sqft - ${displayAppliedMaxAreaValue(high, highest)}`,
  },
  roi: {
    name: 'roi',
    change: 'roi',
    key: 2,
    label: ([low, high], [, highest]) => `${low} % p.a. - ${displayAppliedMaxRoiValue(high, highest)}`,
  },
} as const satisfies Record<string, RangeRule>;

export type RangeName = keyof typeof RANGES;

/** What a range is set to, as a chip; none while it reaches from end to end. */
const chipsOf = (range: RangeName, pair: SliderPair, limits?: Limits): readonly AppliedFilter[] => {
  // With limits of 0 and 100, the pair [0, 100] gives no chip and [0, 60] gives one. A service
  // without limits for the range gets none either.
  if (!limits || (pair[0] === limits[0] && pair[1] === limits[1])) return [];
  const { change, key, label } = RANGES[range];
  return [{ label: label(pair, limits), key, name: change }];
};

const applyRange =
  (range: RangeName) =>
  (
    pair: SliderPair,
    filters: FilterParams,
    constants: FilterConstants,
    chips: AppliedFilters,
    onApply: OnApply,
  ): void => {
    const change = { name: RANGES[range].change, value: pair };
    // Only the filters are used from the result. For a budget with limits of 0 and 100, the pair
    // [0, 60] gives min_price null and max_price 60; area and roi would keep their lowest value as
    // a minimum.
    const { filterConfig } = handlerCombinedFilterState(change, filters, chips, constants);
    // The range's entry is replaced even by an empty list, which is how its chip goes away once
    // the slider is back at full width.
    onApply(filterConfig, { ...chips, [range]: chipsOf(range, pair, constants[range]) });
  };

export const applyBudgetRange = applyRange('budget');
export const applyAreaRange = applyRange('area');
export const applyRoiRange = applyRange('roi');

const radiusChips = (radius: number, { radius: steps }: FilterConstants): readonly AppliedFilter[] => {
  // Needs an exact match, so a radius between the listed steps is applied without a chip.
  const step = steps?.find(({ key }) => key === radius);
  return step ? [{ label: step.label, key: 1, name: 'radius' }] : [];
};

export const applyRadiusValue = (
  [, radius]: SliderPair,
  filters: FilterParams,
  constants: FilterConstants,
  chips: AppliedFilters,
  onApply: OnApply,
  trackEvent?: Tracker['trackEvent'],
): void => {
  trackEvent?.(EC.RADIUS_FILTERS, EA.APPLIED_FILTERS, { radius });
  // A radius of 0 spreads nothing, so the radius already in the filters stays.
  onApply({ ...filters, ...(radius && { radius }) }, { ...chips, radius: radiusChips(radius, constants) });
};

/** ₹50 L, ₹7.5 K */
export const displayPrice = (price: number): string =>
  addRupeeSymbol(price ? formatNumber(price).replace('.0', '') : '0', false);

const FIELDS = {
  budget: ['min_price', 'max_price'],
  area: ['min_area', 'max_area'],
  roi: ['min_roi', 'max_roi'],
} as const;

const TEXTS: Readonly<Record<RangeName, { write: (value: number) => string; unit?: string }>> = {
  budget: { write: displayPrice },
  area: { write: String, unit: ' sqft' },
  roi: { write: String, unit: ' % p.a.' },
};

/** Where the knobs of a range stand. */
export const pairOf = (range: RangeName, filters: FilterParams, limits: Limits): SliderPair => {
  const [min, max] = FIELDS[range];
  // Uses ?? so that a stored 0 remains a real end, while null or undefined falls back to the
  // limit.
  return [filters[min] ?? limits[0], filters[max] ?? limits[1]];
};

/** What a range is set to, for a title or a chip to press; empty while it reaches from end to end. */
export const rangeText = (range: RangeName, filters: FilterParams, constants: FilterConstants): string => {
  const limits = constants[range];
  if (!limits) return '';
  const [low, high] = pairOf(range, filters, limits);
  // An end counts only strictly inside its limit. With area limits of 0 and 5000, a minimum of 500
  // alone gives "From 500 sqft", and 500 with 2000 gives "500 - 2000 sqft".
  const [hasLow, hasHigh] = [low > limits[0], high < limits[1]];
  const { write, unit = '' } = TEXTS[range];
  if (hasLow && hasHigh) return `${write(low)} - ${write(high)}${unit}`;
  if (hasLow) return `From ${write(low)}${unit}`;
  return hasHigh ? `Up to ${write(high)}${unit}` : '';
};

/** The chips of filters that somebody else has set, such as a saved requirement. */
export const getAppliedFiltersList = (filters: FilterParams, constants: FilterConstants): AppliedFilters => {
  // Uses the same chipsOf as a released slider, so filters set elsewhere get the same chips as
  // dragged ones.
  const ranges = (Object.keys(RANGES) as RangeName[]).map((range) => {
    const limits = constants[range];
    return [range, limits ? chipsOf(range, pairOf(range, filters, limits), limits) : []] as const;
  });
  // Each call starts from no chips and so returns just its own switch's entry, an empty list when
  // off. The entries can then be merged without overwriting one another.
  const switches = (['image', 'rera'] as const).map((name) => {
    const change = { name, value: filters[name] ?? false };
    return handlerCombinedFilterState(change, filters, {}, constants).appliedFiltersConfig;
  });
  return Object.assign(Object.fromEntries(ranges), ...switches) as AppliedFilters;
};
