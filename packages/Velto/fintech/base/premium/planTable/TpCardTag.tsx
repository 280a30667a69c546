/*
 * Draws a small rounded label with a gradient behind its text. The `isPopular` flag alone picks
 * between two looks: one gradient with a heavier title, or another gradient with a thin line near
 * the top and bottom edges. It keeps no state. The caller's styles come last in both style lists,
 * so they win over the ones set here.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Captions } from '@tavreno/common/ui/theme/tokens/typography';
import { GRADIENT_COLORS, GRADIENT_CONST } from '../kit/planGradients';

const { XY_00, XY_10 } = GRADIENT_CONST;

/**
 * A hairline across the width of the tag. The caller's `style` has to bring `top` or `bottom`,
 * since `styles.line` fixes only the sides and the height.
 */
const Line = ({ style }: { style: ViewStyle }) => (
  <Gradient colors={GRADIENT_COLORS.COLOR_3} end={XY_10} start={XY_00} style={[styles.line, style]} />
);

interface TpCardTagProps {
  title: string;
  isPopular?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** What is special about a plan. */
export const TpCardTag = ({ title, isPopular = false, style, titleStyle }: TpCardTagProps) => (
  <View style={[styles.tag, style]}>
    <Gradient
      colors={isPopular ? GRADIENT_COLORS.COLOR_1 : GRADIENT_COLORS.COLOR_2}
      end={XY_10}
      start={XY_00}
      style={StyleSheet.absoluteFill}
    />
    {!isPopular && (
      <>
        <Line style={styles.topLine} />
        <Line style={styles.bottomLine} />
      </>
    )}
    <BoxedText look={[styles.title, isPopular && styles.popular, titleStyle]}>{title}</BoxedText>
  </View>
);

/**
 * `overflow` clips the gradient, which fills the tag, to the rounded corners. In `title` the token
 * is spread first, so the size 8 and line height 10 below it hold whatever the token says.
 */
const styles = StyleSheet.create({
  tag: { alignSelf: 'center', overflow: 'hidden', borderRadius: 3 },
  line: { position: 'absolute', left: 0, right: 0, height: 0.5 },
  topLine: { top: 1.5 },
  bottomLine: { bottom: 1.5 },
  title: {
    ...Captions.c10_500,
    marginVertical: 3.3,
    marginHorizontal: 5,
    fontSize: 8,
    lineHeight: 10,
    color: COLORS.white,
    textAlign: 'center',
  },
  popular: { fontWeight: '600' },
});
