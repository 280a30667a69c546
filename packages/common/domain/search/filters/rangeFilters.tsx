/*
 * Draws the sliders for budget, area, return on investment and search radius, and hands a finished
 * drag on as new filters with their chips. Knob positions are worked out from the filters prop on
 * each render, with gaps filled from the service's limits or the default radius. A release goes
 * through an apply function of rangeHandlers to onApply, and the result has to come back as props
 * before the positions given to the slider change. Only the radius keeps state, for the distance
 * shown during a drag.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Tracker } from '../../../frame/analytics/createTracker';
import { PHRASES } from '../../../shared/strings/PHRASES';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import { displayRadiusValue } from '../../places/rangeLabels';
import type { FilterConstants } from '../filterDefinitions';
import type { FilterParams } from '../FilterParams';
import type { AppliedFilters } from '../handlerCombinedFilterState';
import { FilterBlock } from './FilterBlock';
import { filterLook } from './filterLook';
import { customStepRadiusValue, defaultRadiusValue } from './filterRows';
import { FilterSlider } from './FilterSlider';
import { NewTag } from './NewTag';
import {
  applyAreaRange,
  applyBudgetRange,
  applyRadiusValue,
  applyRoiRange,
  displayPrice,
  pairOf,
  type OnApply,
  type RangeName,
} from './rangeHandlers';
import { SliderValueLabels } from './SliderValueLabels';

interface RangeFilterProps {
  constants: FilterConstants;
  filters: FilterParams;
  chips: AppliedFilters;
  onApply: OnApply;
  isDark?: boolean;
}

/**
 * The highest end means no upper limit, as it is applied as a null maximum. With a highest area of
 * 5000, the knob reads "5000 sqft+" there and "4950 sqft" one step below.
 */
const withPlus = (text: string, value: number, highest: number): string =>
  value >= highest ? `${text}+` : text;

/**
 * Keyed by RangeName, so a range added to rangeHandlers fails to compile until it has an entry
 * here. Budget names no step and leaves that to FilterSlider.
 */
const RANGES: Readonly<
  Record<
    RangeName,
    { title: string; apply: typeof applyBudgetRange; display: (value: number) => string; step?: number }
  >
> = {
  budget: { title: 'Budget', apply: applyBudgetRange, display: displayPrice },
  area: { title: 'Built-up area', apply: applyAreaRange, display: (area) => `${area} sqft`, step: 50 },
  roi: { title: 'Return on investment', apply: applyRoiRange, display: (roi) => `${roi} %`, step: 0.5 },
};

/** A range of money, of room or of returns. Nothing for a service that has no such range. */
export const RangeFilter = ({
  range,
  constants,
  filters,
  chips,
  onApply,
  isDark,
}: RangeFilterProps & { range: RangeName }) => {
  const limits = constants[range];
  if (!limits) return null;
  const { title, apply, display, step } = RANGES[range];
  const [lowest, highest] = limits;
  // An end that the filters leave open stands at its limit, so an unset range spans the whole
  // slider.
  const [min, max] = pairOf(range, filters, limits);
  return (
    <FilterBlock isDark={isDark} title={title}>
      <FilterSlider
        customStepValue={step}
        displayValue={(value) => withPlus(display(value), value, highest)}
        isDark={isDark}
        max={max}
        maxServiceConstants={highest}
        min={min}
        minServiceConstants={lowest}
        name={title.toLowerCase()}
        onValueChangeFinish={(pair) => apply(pair, filters, constants, chips, onApply)}
        testID={`${range}Slider`}
      />
    </FilterBlock>
  );
};

interface RadiusFilterProps extends RangeFilterProps {
  trackEvent?: Tracker['trackEvent'];
}

/** How far around a place somebody looks. */
export const RadiusFilter = ({
  constants,
  filters,
  chips,
  onApply,
  isDark,
  trackEvent,
}: RadiusFilterProps) => {
  // Set only while the knob is being dragged. The hook stands before the early return because
  // React needs the same hooks to run on every render.
  const [moved, setMoved] = useState<number>();
  if (!constants.distance) return null;
  const [nearest, furthest] = constants.distance;
  // Only a missing radius gets the default, which places the knob without being written to the
  // filters.
  const radius = filters.radius ?? defaultRadiusValue;
  return (
    <FilterBlock
      extra={<NewTag style={isDark && { backgroundColor: COLORS.reef }} />}
      isDark={isDark}
      title={PHRASES.SHOW_NEARBY_PROPERTIES}
    >
      <SliderValueLabels
        isDark={isDark}
        left={displayRadiusValue(nearest)}
        right={displayRadiusValue(furthest)}
      />
      <FilterSlider
        customStepValue={customStepRadiusValue}
        displayValue={displayRadiusValue}
        isDark={isDark}
        isSingleMarkerSlider
        max={radius}
        maxServiceConstants={furthest}
        min={nearest}
        minServiceConstants={nearest}
        name="distance"
        onValueChange={([, value]) => setMoved(value)}
        onValueChangeFinish={(pair) => {
          // Lets the text follow the filters again. If moved stayed set, it would hide a radius
          // that is later changed from outside.
          setMoved(undefined);
          applyRadiusValue(pair, filters, constants, chips, onApply, trackEvent);
        }}
        showSliderLabel={false}
        testID="radiusSlider"
      />
      <View style={styles.now}>
        <BaseText look={[styles.text, { color: filterLook(isDark).text }]}>
          Within {displayRadiusValue(moved ?? radius)}
        </BaseText>
      </View>
    </FilterBlock>
  );
};

const styles = StyleSheet.create({
  now: { alignItems: 'center', marginTop: 4 },
  text: { fontFamily: FONTS.appFontMedium, fontSize: 14, lineHeight: 18 },
});
