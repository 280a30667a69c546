import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { COLORS } from '../theme/COLORS';

interface StubBlockProps {
  width: DimensionValue;
  height: number;
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** A grey place for something that is still loading. */
export const StubBlock = ({ width, height, radius = 8, style }: StubBlockProps) => (
  <View style={[{ width, height, borderRadius: radius, backgroundColor: COLORS.paleGrey }, style]} />
);
