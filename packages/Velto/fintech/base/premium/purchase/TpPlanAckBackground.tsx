/*
 * Paints a backdrop in three layers: a gradient over the whole area, a pink arch at the top, and
 * confetti over both. It takes no props and reads no state.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { COLUMN_GRADIENT, GRADIENT_CONST } from '../kit/planGradients';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';

export const TpPlanAckBackground = () => (
  <Gradient
    colors={COLUMN_GRADIENT.MODAL_COLORS}
    end={GRADIENT_CONST.XY_15}
    start={GRADIENT_CONST.XY_05}
    style={styles.fills}
  >
    <View style={styles.arch} testID="top-background-image">
      <Gradient colors={['rgba(244, 49, 147, 0.6)', 'rgba(244, 49, 147, 0.05)']} style={styles.fills} />
    </View>
    <KitImage
      resizeMode="cover"
      source={PREMIUM_PLAN_IMAGES.confetti}
      style={styles.confetti}
      testID="confetti-image"
    />
  </Gradient>
);

/**
 * The arch begins 150 above the top and is 260 high, so its lower 110 reach into view. `overflow:
 * 'hidden'` cuts its gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  fills: { flex: 1 },
  arch: {
    position: 'absolute',
    top: -150,
    left: '-20%',
    width: '140%',
    height: 260,
    borderBottomLeftRadius: 999,
    borderBottomRightRadius: 999,
    overflow: 'hidden',
  },
  confetti: { width: '100%', height: 180 },
});
