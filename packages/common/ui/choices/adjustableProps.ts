import type { ComponentProps } from 'react';
import type Animated from 'react-native-reanimated';

export interface AdjustableProps extends ComponentProps<typeof Animated.View> {
  name: string;
  min: number;
  max: number;
  /** Not a number while there is none. */
  value: number;
  valueText: string;
  onStep: (direction: 1 | -1) => void;
}
