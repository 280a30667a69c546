/*
 * Paints the dashboard's backdrop, a gradient over the whole area with a curve image in the top
 * right corner. The screen renders it before the scroll view, so the sections lie over it.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';
import { GRAD_COLORS, GRAD_COORDS } from './dashboardGradients';

export const TpDashboardBackground = () => (
  <View style={styles.ground}>
    <Gradient
      colors={GRAD_COLORS.GRAD_3}
      end={GRAD_COORDS.COORD_4}
      start={GRAD_COORDS.COORD_3}
      style={StyleSheet.absoluteFill}
    />
    <KitImage source={PREMIUM_PLAN_IMAGES.curve} style={styles.curve} />
  </View>
);

/**
 * Before its slight turn, 145 of the curve's 300 points of height (300 - 155) and 140 of its width
 * (300 - 160) lie inside; overflow cuts off the rest.
 */
const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  curve: {
    position: 'absolute',
    top: -155,
    right: -160,
    width: 300,
    height: 300,
    transform: [{ rotate: '1deg' }],
  },
});
