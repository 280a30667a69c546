/*
 * Draws a slider with one knob or two, with optional labels over its ends, and reports a pair of
 * ends either way. While a knob moves, `show` tells the optional `onValueChange` and writes the
 * new texts into the labels through a ref, so a drag with two knobs sets no state here. When the
 * finger lets go, the pair goes to `onValueChangeFinish`. The chosen values live with the caller,
 * who has to pass them back as `min` and `max`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RangeSlider, type Span } from '../../../ui/choices/RangeSlider';
import { KNOB } from '../../../ui/choices/SliderTrack';
import { ValueSlider } from '../../../ui/choices/ValueSlider';
import { Gradient } from '../../../ui/surfaces/Gradient';
import { COLORS } from '../../../ui/theme/COLORS';
import type { SliderPair } from './rangeHandlers';
import { SliderValueLabels, type SliderValueLabelsHandle } from './SliderValueLabels';

interface FilterSliderProps {
  /** What it chooses, for a screen reader. */
  name: string;
  /**
   * `min` and `max` are the chosen ends; the two `ServiceConstants` props below are the bounds of
   * the track.
   */
  min: number;
  max: number;
  minServiceConstants: number;
  maxServiceConstants: number;
  /** Told both ends when the finger lets go. */
  onValueChangeFinish: (pair: SliderPair) => void;
  /** While it still moves. */
  onValueChange?: (pair: SliderPair) => void;
  displayValue: (value: number) => string;
  /** What stands over the ends, if it says less. */
  displayLabel?: (value: number) => string;
  /** Without it the steps grow with the value. */
  customStepValue?: number;
  /** The low end then stays where the slider begins. */
  isSingleMarkerSlider?: boolean;
  showSliderLabel?: boolean;
  isDark?: boolean;
  testID?: string;
}

const DarkKnob = () => (
  <Gradient colors={[COLORS.white, COLORS.whiteGrey]} style={styles.knob}>
    <Gradient colors={[COLORS.reef, COLORS.darkPurple]} style={styles.dot} />
  </Gradient>
);

export const FilterSlider = ({
  name,
  min,
  max,
  minServiceConstants: lowest,
  maxServiceConstants: highest,
  onValueChangeFinish,
  onValueChange,
  displayValue,
  displayLabel = displayValue,
  customStepValue,
  isSingleMarkerSlider = false,
  showSliderLabel = true,
  isDark = false,
  testID,
}: FilterSliderProps) => {
  const labels = useRef<SliderValueLabelsHandle>(null);
  // Where the single knob stands during a drag. It is undefined at all other times, and `max` then
  // decides.
  const [moved, setMoved] = useState<number>();
  const range = { min: lowest, max: highest, step: customStepValue };
  const look = isDark ? { color: COLORS.reef, knob: <DarkKnob /> } : {};
  // Without labels the ref is null, and the optional calls skip them while the caller is still
  // told.
  const show = ([low, high]: Span): void => {
    onValueChange?.([low, high]);
    labels.current?.setLeft(displayLabel(low));
    labels.current?.setRight(displayLabel(high));
  };
  // `??` lets a knob dragged to 0 count as moved: with `max` at 50 and `moved` at 0 this gives 0,
  // where `||` would give 50.
  const single = moved ?? max;
  return (
    <View>
      {showSliderLabel && (
        <SliderValueLabels
          // Back to what is chosen, whoever has changed it.
          key={`${min} ${max}`}
          ref={labels}
          isDark={isDark}
          left={displayLabel(min)}
          right={displayLabel(max)}
        />
      )}
      {isSingleMarkerSlider ? (
        <ValueSlider
          {...look}
          name={name}
          onChange={(value) => {
            setMoved(value);
            show([lowest, value]);
          }}
          onFinish={(value) => {
            // Gives the knob back to `max`. If the caller keeps `max` at 50 after a finish at 70,
            // the knob returns to 50.
            setMoved(undefined);
            onValueChangeFinish([lowest, value]);
          }}
          range={range}
          testID={testID}
          value={single}
          valueText={displayValue(single)}
        />
      ) : (
        <RangeSlider
          {...look}
          display={displayValue}
          name={name}
          onChange={onValueChangeFinish}
          onMove={show}
          range={range}
          testID={testID}
          value={[min, max]}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  knob: {
    width: KNOB,
    height: KNOB,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: KNOB / 2,
    boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.25)',
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
