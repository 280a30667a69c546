/*
 * Draws a text that can be pressed, in one of seven type styles and one of three theme colours.
 * The props that the component doesn't name itself are gathered in `look` and go to `titleStyle`,
 * so a new prop has to be named there or it ends up among them.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { PressArea } from '../buttons/PressArea';
import { BaseText } from '../text/BaseText';
import { Generic, PayRentColors, TpPremiumColors } from '../theme/tokens/Generic';
import type { ThemeCode } from '../theme/tokens/THEME_CODE';
import { Buttons, SubTitles } from '../theme/tokens/typography';

interface TitleLook {
  small?: boolean;
  lightFontWeight?: boolean;
  /** Only a small or a light title can be underlined. */
  underline?: boolean;
}

interface LowImpactBtnProps extends TitleLook {
  title: string;
  onPress?: () => void;
  theme?: ThemeCode;
  style?: StyleProp<ViewStyle>;
}

const COLORS_BY_THEME: Readonly<Record<ThemeCode, string>> = {
  midnightBlue: PayRentColors.active,
  fuchsia: TpPremiumColors.active,
  default: Generic.white80,
};

/**
 * The narrowest case comes first: `small` with `lightFontWeight` has to be tested before either
 * alone. With `small` and `underline` the second line gives `b12_500_u`; with `underline` alone
 * the last line gives `b14_500`, without a line.
 */
const titleStyle = ({ small, lightFontWeight, underline }: TitleLook): TextStyle => {
  if (small && lightFontWeight) return underline ? Buttons.b12_400_u : Buttons.b12_400;
  if (small) return underline ? Buttons.b12_500_u : Buttons.b12_500;
  if (lightFontWeight) return underline ? Buttons.b14_400_u : SubTitles.s14_400;
  return Buttons.b14_500;
};

/** A button that is only a text. */
export const LowImpactBtn = ({ title, onPress, theme = 'default', style, ...look }: LowImpactBtnProps) => (
  <PressArea hitSlop={16} onPress={onPress} style={style}>
    <BaseText look={[titleStyle(look), { color: COLORS_BY_THEME[theme] }]}>{title}</BaseText>
  </PressArea>
);
