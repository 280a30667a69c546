import type { ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';

export interface PressSurfaceProps extends Omit<PressableProps, 'children' | 'style'> {
  ref?: Ref<View>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  opacity: number;
  /** How long a new opacity takes, in milliseconds. */
  fade: number;
}
