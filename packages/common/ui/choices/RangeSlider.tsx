import { useState, type ReactNode } from 'react';
import type { SliderRange } from './sliderScale';
import { SliderTrack } from './SliderTrack';

export type Span = readonly [low: number, high: number];

interface RangeSliderProps {
  name: string;
  range: SliderRange;
  value: Span;
  /** As a person reads a number. */
  display: (value: number) => string;
  /** While a finger moves one of the knobs. */
  onMove?: (value: Span) => void;
  /** Once it has let go. */
  onChange: (value: Span) => void;
  color?: string;
  knob?: ReactNode;
  testID?: string;
}

/** Chooses from one number to another. To a screen reader the knobs are two sliders. */
export const RangeSlider = ({ name, range, value, display, onMove, onChange, ...look }: RangeSliderProps) => {
  const [moved, setMoved] = useState<Span>();
  const [low, high] = moved ?? value;
  const spanOf = ([from = low, to = high]: readonly number[]): Span => [from, to];
  return (
    <SliderTrack
      {...look}
      knobs={[
        { name: `Lowest ${name}`, value: low, valueText: display(low) },
        { name: `Highest ${name}`, value: high, valueText: display(high) },
      ]}
      onChange={(values) => {
        setMoved(spanOf(values));
        onMove?.(spanOf(values));
      }}
      onFinish={(values) => {
        setMoved(undefined);
        onChange(spanOf(values));
      }}
      range={range}
    />
  );
};
