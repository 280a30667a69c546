import Animated from 'react-native-reanimated';
import type { AdjustableProps } from './adjustableProps';

/** What a screen reader moves up and down. In a browser the arrow keys do so too. */
export const Adjustable = ({ name, min, max, value, valueText, onStep, ...rest }: AdjustableProps) => (
  <Animated.View
    {...rest}
    accessible
    accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
    accessibilityRole="adjustable"
    aria-label={`${name} slider`}
    aria-valuemax={max}
    aria-valuemin={min}
    aria-valuenow={Number.isNaN(value) ? undefined : value}
    aria-valuetext={valueText}
    collapsable={false}
    onAccessibilityAction={({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
  />
);
