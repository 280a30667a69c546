/*
 * Draws its sign from plain views, so it needs no image and scales with size. Corner radius and
 * padding follow from it: 16 gives a radius of 8 and a padding of 4, and 18 gives 9 and 5, as the
 * padding is rounded up.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface AddOnPlusIconProps {
  size?: number;
  style?: StyleProp<ViewStyle>;
  color?: string;
  /** It can be dropped. */
  isActive?: boolean;
}

/** A plus, or a minus on a filled circle. */
export const AddOnPlusIcon = ({
  size = 16,
  style,
  color = COLORS.purple,
  isActive = false,
}: AddOnPlusIconProps) => (
  <View
    style={[
      styles.circle,
      { width: size, height: size, borderRadius: size / 2, borderColor: color, padding: Math.ceil(size / 4) },
      isActive && { backgroundColor: color },
      style,
    ]}
  >
    <View style={[styles.bar, styles.level, { backgroundColor: isActive ? COLORS.white : color }]} />
    {!isActive && <View style={[styles.bar, styles.upright, { backgroundColor: color }]} />}
  </View>
);

/**
 * The bars lie outside the flow, so both are centred on one spot and cross there.
 */
const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  bar: { position: 'absolute', borderRadius: 1 },
  level: { width: '56%', height: 2 },
  upright: { width: 2, height: '56%' },
});
