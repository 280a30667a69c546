/*
 * Draws the button that adds or removes the add-on, in a small and a large form. It keeps no
 * state: isAddOnAdded decides the word, the sign and the background, and a press is just passed on
 * to the parent. The word and the sign are built first and then placed in the order that the form
 * asks for.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GradientView } from '@tavreno/common/ui/surfaces/GradientView';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { GRAD_COLORS, gradientCoords } from '@tavreno/common/ui/theme/tokens/GRAD_COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { STRINGS } from '../state/STRINGS';

interface TpAddonBtnProps {
  isAddOnAdded: boolean;
  onPress: () => void;
  /** Lower, with its sign in front. */
  isSmall?: boolean;
  /**
   * Comes after the button's own style and so wins over it: TpAddonsModal uses it to move the
   * button from the left to the right.
   */
  style?: StyleProp<ViewStyle>;
}

/** Takes what is sold with the plan, or leaves it. */
export const TpAddonBtn = ({ isAddOnAdded, onPress, isSmall = false, style }: TpAddonBtnProps) => {
  // The large form has no padding of its own, so the word brings a margin of 12; in the small form
  // the padding of 9 and the gap of 4 do that work.
  const title = (
    <BoxedText look={[styles.text, !isSmall && styles.spaced]}>
      {isAddOnAdded ? STRINGS.REMOVE : STRINGS.ADD}
    </BoxedText>
  );
  // Hidden from screen readers, with one prop for iOS and one for Android, because the word
  // already says what the button does.
  const sign = (
    <BoxedText accessibilityElementsHidden importantForAccessibility="no" look={styles.text}>
      {isAddOnAdded ? STRINGS.SUBTRACT_SIGN : STRINGS.PLUS_SIGN}
    </BoxedText>
  );
  // The background gradient is drawn while the add-on is not added, and stands first so that the
  // texts lie above it. In the large form the sign sits at the end, in a cap with a gradient of
  // its own.
  return (
    <PressArea hitSlop={10} onPress={onPress} style={[styles.button, style]} testID="tpV2AddOn">
      <GradientView
        gradientProps={{ colors: GRAD_COLORS.mediumImpactBorderGradient3 }}
        style={[styles.border, isSmall ? styles.small : styles.large]}
      >
        {!isAddOnAdded && (
          <Gradient
            {...gradientCoords.coord4}
            colors={GRAD_COLORS.mediumImpactBgGradient1}
            style={StyleSheet.absoluteFill}
          />
        )}
        {isSmall ? (
          <>
            {sign}
            {title}
          </>
        ) : (
          <>
            {title}
            <View style={styles.cap}>
              <Gradient colors={GRAD_COLORS.tpProductBorderGradient} style={StyleSheet.absoluteFill} />
              {sign}
            </View>
          </>
        )}
      </GradientView>
    </PressArea>
  );
};

/**
 * Clipping on the border style keeps both gradients within the rounded corners. The small form is
 * 24 high, and the hitSlop of 10 above and below asks for a touch height of 44.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  border: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
  },
  large: { height: 32 },
  small: { height: 24, gap: 4, paddingHorizontal: 9 },
  text: { ...Titles.t14_500, color: Generic.white100 },
  spaced: { marginHorizontal: 12 },
  cap: { width: 32, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
