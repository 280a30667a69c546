/*
 * Draws a wide pressable bar: a gradient fills it, and a title with an optional second line lies
 * on top. The caller decides what a press does and when the button is disabled. The second line is
 * left out for `undefined` alone, so an empty string still takes up its place.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { GRADIENT_COLORS, GRADIENT_CONST } from './planGradients';

interface BuyButtonProps {
  title: string;
  /** What it costs. */
  text?: string;
  onPress: () => void;
  /**
   * Stops the presses, tells screen readers about it and fades the button to an opacity of 0.4.
   */
  disabled?: boolean;
  testID?: string;
}

/** Buys a plan. */
export const BuyButton = ({ title, text, onPress, disabled = false, testID }: BuyButtonProps) => (
  <PressArea
    accessibilityState={{ disabled }}
    activeOpacity={0.8}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.disabled]}
    testID={testID}
  >
    <Gradient
      colors={GRADIENT_COLORS.COLOR_1}
      end={GRADIENT_CONST.XY_10}
      start={GRADIENT_CONST.XY_00}
      style={StyleSheet.absoluteFill}
    />
    <BoxedText look={styles.title} numberOfLines={1}>
      {title}
    </BoxedText>
    {text !== undefined && (
      <BoxedText look={styles.text} numberOfLines={1}>
        {text}
      </BoxedText>
    )}
  </PressArea>
);

/**
 * The hidden overflow cuts the gradient, which fills the whole box, to the rounded corners. The
 * height is fixed at 52, so both texts are held to one line to fit.
 */
const styles = StyleSheet.create({
  button: {
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: 12,
    borderRadius: 10,
  },
  disabled: { opacity: 0.4 },
  title: { ...Titles.t14_500, color: COLORS.white },
  text: { ...SubTitles.s12_400, marginTop: 4, color: COLORS.white },
});
