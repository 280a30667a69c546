/*
 * Draws a compact gradient button from up to three parts in a row: a picture, a title and an
 * arrow. Each part is left out under a condition of its own, so the same component can serve as a
 * mere icon or as a full call to action. Presses go directly to `onPress`, which does nothing by
 * default.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { GRADIENT_CONST } from '../../kit/planGradients';

interface TpThemeCtaProps {
  /**
   * An empty title renders no text at all, so it takes up no `gap` in the row either.
   */
  title?: string;
  onPress?: () => void;
  /**
   * Left out for `undefined` alone; an empty string would still mount a `KitImage`. The picture is
   * tinted white in either case.
   */
  leftIcon?: KitImageSource;
  /** `null` leaves the arrow out. */
  rightIcon?: null;
  /**
   * Applied after the default button style, so it can change the padding or the corners.
   */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  leftIconStyle?: StyleProp<ImageStyle>;
  testID?: string;
}

/**
 * Kept outside the component so that the gradient gets the same array on each render.
 */
const C1 = [COLORS.neon_Carrot, COLORS.pink93];

/** A small button on a card. */
export const TpThemeCta = ({
  title = '',
  onPress = EMPTY_STATE.METHOD,
  leftIcon,
  rightIcon,
  style,
  titleStyle,
  leftIconStyle,
  testID,
}: TpThemeCtaProps) => (
  <PressArea activeOpacity={0.8} hitSlop={8} onPress={onPress} style={[styles.button, style]} testID={testID}>
    <Gradient
      colors={C1}
      end={GRADIENT_CONST.XY_11}
      start={GRADIENT_CONST.XY_00}
      style={StyleSheet.absoluteFill}
    />
    {leftIcon !== undefined && (
      <KitImage
        resizeMode="contain"
        source={leftIcon}
        style={[styles.icon, leftIconStyle]}
        tintColor={COLORS.white}
      />
    )}
    {title !== '' && (
      <BoxedText look={[styles.title, titleStyle]} numberOfLines={1}>
        {title}
      </BoxedText>
    )}
    {rightIcon !== null && (
      // In a view of its own it isn’t hidden by the colours.
      <View>
        <ChevronRight color={COLORS.white} size={12} />
      </View>
    )}
  </PressArea>
);

/**
 * The padding makes for a small target, which the `hitSlop` of 8 widens on each side without
 * changing the layout.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    overflow: 'hidden',
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 8,
  },
  icon: { width: 14, height: 14 },
  title: { ...Titles.t12_500, color: Generic.white100 },
});
