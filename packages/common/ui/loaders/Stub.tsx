import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

/** Holds grey blocks: they react to nothing, and a screen reader hears that something loads. */
export const Stub = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View
    accessible
    accessibilityLabel="Loading"
    accessibilityRole="progressbar"
    pointerEvents="none"
    style={style}
  >
    {children}
  </View>
);
