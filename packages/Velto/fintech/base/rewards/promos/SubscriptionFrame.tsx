/*
 * Frames the active and expired subscription cards with two nested gradients: the outer one shows
 * as a border, the inner one as the background. `look` picks the colours of both from one table,
 * while the shape is shared.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { setAlpha } from '@tavreno/common/ui/theme/setAlpha';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

const borderGradientColor = [setAlpha(COLORS.lightGrey41, 45), setAlpha(COLORS.lightGreen5, 50)];

/**
 * Locations say where each colour stands along its gradient. The expired border has none, so its
 * two colours are spread evenly.
 */
const LOOKS = {
  active: {
    border: { colors: borderGradientColor, end: { x: 0, y: 1 }, locations: [0, 0.5] },
    container: { colors: [COLORS.black_green_32, COLORS.black2d], locations: [0, 0.3] },
  },
  expired: {
    border: { colors: borderGradientColor, end: { x: 0.035, y: 1 } },
    container: { colors: [COLORS.black2d, COLORS.black0], locations: [0.1, 1] },
  },
} as const;

interface SubscriptionFrameProps {
  /**
   * Taken from the table's keys, so a new entry there is at once a valid look.
   */
  look: keyof typeof LOOKS;
  /**
   * Goes to the inner gradient, after its own style; the margins and the border can't be changed
   * from outside.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card with a border that shines. */
export const SubscriptionFrame = ({ look, style, children }: SubscriptionFrameProps) => (
  <Gradient {...LOOKS[look].border} start={{ x: 0.29, y: 0.29 }} style={styles.border}>
    <Gradient
      {...LOOKS[look].container}
      end={{ x: 0, y: 1 }}
      start={{ x: 0.5, y: 0 }}
      style={[styles.container, style]}
    >
      {children}
    </Gradient>
  </Gradient>
);

const styles = StyleSheet.create({
  border: { marginHorizontal: scale(24), marginBottom: 16, padding: 1, borderRadius: 10 },
  container: { flexDirection: 'row', borderRadius: 10 },
});
