/*
 * Fits a single number to SliderTrack, which works with lists: name, value and text go in as one
 * knob, and the first item of each reported list comes out. The minimum stands in only if that
 * list were empty.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { SliderRange } from './sliderScale';
import { SliderTrack, type SliderKnob } from './SliderTrack';

interface ValueSliderProps extends SliderKnob {
  range: SliderRange;
  /**
   * Called on each change during a drag, and for a tap or a screen reader's step as well.
   */
  onChange: (value: number) => void;
  /** Once the finger has let go. */
  onFinish?: (value: number) => void;
  color?: string;
  knob?: ReactNode;
  testID?: string;
}

/** Chooses a number with the finger. `RangeSlider` chooses a span. */
export const ValueSlider = ({
  name,
  value,
  valueText,
  range,
  onChange,
  onFinish,
  ...look
}: ValueSliderProps) => (
  <View style={{ marginTop: -4 }}>
    <SliderTrack
      {...look}
      knobs={[{ name, value, valueText }]}
      onChange={([chosen = range.min]) => onChange(chosen)}
      onFinish={([chosen = range.min]) => onFinish?.(chosen)}
      range={range}
    />
  </View>
);
