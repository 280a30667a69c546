/*
 * Draws an adjustable control for a browser and turns the arrow keys into steps of 1 or -1. It
 * holds no value: the owner works out the new one in `onStep` and passes it back in.
 */
import type { KeyboardEvent } from 'react';
import Animated from 'react-native-reanimated';
import type { AdjustableProps } from './adjustableProps';

const STEPS: Readonly<Record<string, 1 | -1>> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

export const Adjustable = ({ name, min, max, value, valueText, onStep, ...rest }: AdjustableProps) => {
  const keys = {
    onKeyDown: (event: KeyboardEvent): void => {
      // Other keys find no step and keep their usual effect, such as Tab moving the focus.
      const step = STEPS[event.key];
      if (!step) return;
      // The page would scroll.
      event.preventDefault();
      onStep(step);
    },
  };
  return (
    <Animated.View
      {...rest}
      {...keys}
      accessibilityRole="adjustable"
      aria-label={`${name} slider`}
      aria-valuemax={max}
      aria-valuemin={min}
      aria-valuenow={Number.isNaN(value) ? undefined : value}
      aria-valuetext={valueText}
      tabIndex={0}
    />
  );
};
