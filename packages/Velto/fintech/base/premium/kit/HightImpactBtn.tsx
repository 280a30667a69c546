/*
 * Draws a button with a themed background and one or two lines of text. `ButtonSkeleton` takes the
 * press and offers two slots, one for the background and one for the content. The theme and the
 * variant affect the background alone, while the text keeps its own colours. The caller's styles
 * come last in each list, so they win over the ones here.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { ButtonSkeleton } from '@tavreno/common/ui/dark/ButtonSkeleton';
import { HightImpactBackground } from '@tavreno/common/ui/dark/HightImpactBackground';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Layouts } from '@tavreno/common/ui/theme/tokens/Layouts';
import { Size } from '@tavreno/common/ui/theme/tokens/Size';
import type { ThemeCode } from '@tavreno/common/ui/theme/tokens/THEME_CODE';
import { Buttons } from '@tavreno/common/ui/theme/tokens/typography';

interface HightImpactBtnProps {
  /**
   * Its text box is drawn even without a title, unlike that of the second line.
   */
  title?: string;
  /** Smaller, under the title. */
  secondaryTitle?: string;
  onPress?: () => void;
  theme?: ThemeCode;
  /** "default" for one colour in place of the theme's gradient. */
  variant?: ThemeCode;
  /** As wide as there is room. */
  long?: boolean;
  /**
   * Applied after `long`, so a width given here replaces the full width.
   */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * For the slot that holds the texts; it can override the vertical margins chosen by the number
   * of lines.
   */
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What a page of the plan is there for. */
export const HightImpactBtn = ({
  title,
  secondaryTitle,
  onPress,
  theme = 'midnightBlue',
  variant,
  long = false,
  style,
  titleStyle,
  contentStyle,
  testID,
}: HightImpactBtnProps) => (
  <ButtonSkeleton onPress={onPress} style={[styles.button, long && styles.long, style]} testID={testID}>
    <ButtonSkeleton.BgContent>
      <HightImpactBackground theme={theme} variant={variant} />
    </ButtonSkeleton.BgContent>
    <ButtonSkeleton.Content
      style={[Layouts.center, secondaryTitle ? styles.twoLines : styles.oneLine, contentStyle]}
    >
      <BoxedText look={[styles.title, titleStyle]} numberOfLines={1}>
        {title}
      </BoxedText>
      {secondaryTitle ? (
        <BoxedText look={styles.secondary} numberOfLines={1}>
          {secondaryTitle}
        </BoxedText>
      ) : null}
    </ButtonSkeleton.Content>
  </ButtonSkeleton>
);

/**
 * The height is the same with one line or two, so `twoLines` takes a smaller vertical margin to
 * make room for the second. `alignSelf` keeps the button from stretching across its parent, and
 * `long` sets the width explicitly instead.
 */
const styles = StyleSheet.create({
  button: { height: Size.size_48, minWidth: 85, alignSelf: 'flex-start' },
  long: { width: '100%' },
  oneLine: { marginVertical: Size.size_16 },
  twoLines: { marginVertical: Size.size_8 },
  title: { ...Buttons.b14_500, color: Generic.white100, marginHorizontal: Size.size_16 },
  secondary: { ...Buttons.b12_400, color: Generic.white60 },
});
