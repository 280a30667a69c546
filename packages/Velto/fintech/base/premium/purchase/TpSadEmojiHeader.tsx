/*
 * Draws a round badge with a sad face, and a title and a line of text centred beneath it. It keeps
 * no state: the words and an extra style come from the caller. The badge is made of layers in the
 * order they are written, two gradients that fill the circle and then the face, which has to come
 * last to lie above them.
 */
import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import type { GradientDirection, GradientPair } from '@tavreno/common/ui/theme/gradient';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';

/** Two lights that fall on the face. */
const GRAD_COLORS = {
  GRAD_COLOR_10: ['rgba(255, 255, 255, 0.25)', 'rgba(255, 255, 255, 0.02)'],
  GRAD_COLOR_11: ['rgba(251, 171, 96, 0)', 'rgba(251, 171, 96, 0.35)'],
} as const satisfies Record<string, GradientPair>;

/**
 * Points are fractions of the box: the first runs from the top left corner to the bottom right,
 * the second straight down the middle.
 */
const GRAD_CONSTANTS = {
  GRAD_3: { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } },
  GRAD_4: { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 } },
} as const satisfies Record<string, GradientDirection>;

/**
 * Both texts may be missing. They become empty strings, and their elements are still drawn with
 * their margins.
 */
interface TpSadEmojiHeaderProps extends Pick<ViewProps, 'style'> {
  title?: string;
  desc?: string;
}

/**
 * The caller's style stands after the header's own, so it wins where both set the same property.
 */
export const TpSadEmojiHeader = ({ title = '', desc = '', style }: TpSadEmojiHeaderProps) => (
  <View style={[styles.header, style]}>
    <View style={styles.circle}>
      <Gradient
        colors={GRAD_COLORS.GRAD_COLOR_10}
        {...GRAD_CONSTANTS.GRAD_3}
        style={StyleSheet.absoluteFill}
      />
      <Gradient
        colors={GRAD_COLORS.GRAD_COLOR_11}
        {...GRAD_CONSTANTS.GRAD_4}
        style={StyleSheet.absoluteFill}
      />
      <KitImage source={PREMIUM_PLAN_IMAGES.sadFace} style={styles.face} />
    </View>
    <BaseText accessibilityRole="header" look={styles.title}>
      {title}
    </BaseText>
    <BaseText look={styles.text}>{desc}</BaseText>
  </View>
);

/**
 * Half of 55 as the radius makes the square a circle, and `overflow` cuts the gradients to it. The
 * face takes three quarters of the space inside, about 40 points.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  circle: {
    width: 55,
    height: 55,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 55 / 2,
    borderColor: COLORS.white02,
  },
  face: { width: '75%', height: '75%' },
  title: {
    marginTop: 15,
    fontFamily: FONTS.appFontMedium,
    fontSize: 18,
    color: COLORS.white,
    textAlign: 'center',
  },
  text: {
    marginTop: 10,
    fontFamily: FONTS.appFont,
    fontSize: 12,
    color: Generic.white80,
    textAlign: 'center',
  },
});
