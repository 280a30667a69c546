/*
 * Draws a round thumbs-up badge as nested layers: an absolutely placed box, a gradient ring, and a
 * gradient disc holding the image. It keeps no state and handles no press.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GradientView } from '@tavreno/common/ui/surfaces/GradientView';
import { GRAD_COLORS, gradientCoords } from '@tavreno/common/ui/theme/tokens/GRAD_COLORS';
import { PREMIUM_PLAN_IMAGES } from '../../kit/PREMIUM_PLAN_IMAGES';

interface TpThumbEmojiBadgeProps {
  /**
   * Laid over the badge's own placement, so its values win. The badge sets no left or right
   * itself, which leaves the horizontal position to the caller or the parent's alignment.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Stands half over the upper border of its card. */
export const TpThumbEmojiBadge = ({ style, testID }: TpThumbEmojiBadgeProps) => (
  <View style={[styles.place, style]} testID={testID}>
    <GradientView
      gradientProps={{ colors: GRAD_COLORS.tpThumbBorderGradient, ...gradientCoords.coord8 }}
      style={styles.ring}
    >
      <Gradient
        colors={GRAD_COLORS.tpThumbBgGradient}
        end={{ x: 1, y: 0 }}
        start={{ x: 0, y: 0 }}
        style={styles.disc}
      >
        <KitImage source={PREMIUM_PLAN_IMAGES.thumbsUp} style={styles.thumb} />
      </Gradient>
    </GradientView>
  </View>
);

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * Each radius is half its side, 28 of 56 and 27 of 54, so a new size needs a new radius too. With
 * top at -27, 27 of the 56 points stand above the parent.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: -27, width: 56, height: 56, borderRadius: 28 },
  ring: { width: 56, height: 56, borderWidth: 2, borderRadius: 28, ...centred },
  disc: { width: 54, height: 54, borderRadius: 27, ...centred },
  thumb: { width: 32, height: 32 },
});
