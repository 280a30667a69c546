import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { ROLES } from '../theme/roles';

interface StubBlockProps {
  width: DimensionValue;
  height: number;
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** A grey place for something that is still loading, to be seen on a page and on a card. */
export const StubBlock = ({ width, height, radius = 8, style }: StubBlockProps) => (
  <View style={[{ width, height, borderRadius: radius, backgroundColor: ROLES.light.inset }, style]} />
);
