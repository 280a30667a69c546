/*
 * Draws two plan icons side by side with a pair of curved arrows between them. The arrows are
 * inline SVG paths chosen by number, while the icons come from the caller and sit in round
 * gradient cells.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

/**
 * Type 1 has its tip at x = 0 and points left; type 2 has its tip at x = 10 and points right. Both
 * are drawn for a 10 by 9 box, the same as the `viewBox`, so they aren't scaled.
 */
const ARROWS = {
  1: 'M9.4 8.6C9 4.9 6.6 2.7 3.4 2.5V.2L0 3.3l3.4 3V4.1c2.2.2 4 1.7 4.6 4.6z',
  2: 'M.6.4C1 4.1 3.4 6.3 6.6 6.5v2.3L10 5.700 6.600 2.700v2.200C4.400 4.700 2.600 3.200 2 .3z',
} as const;

/** From one plan to the other, and back. */
const TpCurvedArrow = ({ type }: { type: keyof typeof ARROWS }) => (
  <Svg height={9} viewBox="0 0 10 9" width={10}>
    <Path d={ARROWS[type]} fill={COLORS.white} />
  </Svg>
);

const CELL = [COLORS.white40, COLORS.white10];

interface TpRenewIconProps {
  /**
   * Stands on the left, where the upper arrow starts; `icon2` stands on the right.
   */
  icon1: KitImageSource;
  icon2: KitImageSource;
  style?: StyleProp<ViewStyle>;
}

/** The plan that somebody has, and the one they could have. */
export const TpRenewIcon = ({ icon1, icon2, style }: TpRenewIconProps) => (
  <View style={[styles.icons, style]}>
    <Gradient colors={CELL} style={styles.cell}>
      <KitImage resizeMode="contain" source={icon1} style={styles.icon} testID="img1" />
    </Gradient>
    <View style={styles.arrows}>
      <TpCurvedArrow type={2} />
      <TpCurvedArrow type={1} />
    </View>
    <Gradient colors={CELL} style={styles.cell}>
      <KitImage resizeMode="contain" source={icon2} style={styles.icon} testID="img2" />
    </Gradient>
  </View>
);

/**
 * A cell of 28 with a radius of 14 is a full circle, and an icon of 20 leaves 4 on each side; keep
 * the radius at half the size.
 */
const styles = StyleSheet.create({
  icons: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  arrows: { gap: 4 },
  cell: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 14 },
  icon: { width: 20, height: 20 },
});
