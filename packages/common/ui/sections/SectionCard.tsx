/*
 * Puts a title, when there is one, and the children on a white card with a light shadow. Two
 * generations of title style live side by side, chosen by `hasNewStyle`. The numeric props become
 * one style object that sits between the card's base style and the caller's `style`, so `style`
 * has the last word.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../text/AppText';
import { COLORS } from '../theme/COLORS';
import { FONTS } from '../theme/FONTS';

interface SectionCardProps extends ViewProps {
  /**
   * Left out or empty, no title element is drawn, and its margins go with it.
   */
  title?: string;
  /**
   * Matters only for the old title style, where it picks font and colour. With `hasNewStyle` both
   * types look the same.
   */
  type?: 'generic' | 'dedicated';
  hasNewStyle?: boolean;
  paddingTop?: number;
  /**
   * Not used while `showButtomViewAll` is set: the bottom padding is then 0, so the closing row
   * meets the card's edge.
   */
  paddingBottom?: number;
  paddingVertical?: number;
  marginHorizontal?: number;
  borderRadius?: number;
  /** A "view all" row follows the children and closes the card. */
  showButtomViewAll?: boolean;
  numberOfLines?: number;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white card with an optional title over its content. */
export const SectionCard = ({
  title,
  type = 'generic',
  hasNewStyle = false,
  paddingTop = 15,
  paddingBottom = 15,
  paddingVertical = 15,
  marginHorizontal = 0,
  borderRadius = 2,
  showButtomViewAll = false,
  numberOfLines = 1,
  titleStyle,
  style,
  children,
  ...rest
}: SectionCardProps) => {
  const isDedicated = type === 'dedicated';
  // Applied after `titleStyle`, so in the old style it wins for whatever font properties it sets.
  // The new style leaves it out.
  const oldFont = FONTS.getFontStyle(isDedicated ? '100' : 'normal');
  const look = hasNewStyle
    ? { size: 16, lineHeight: 19, font: FONTS.appFontMedium, color: COLORS.black2 }
    : {
        size: 18,
        lineHeight: 21,
        font: FONTS.appFont,
        color: isDedicated ? COLORS.black54 : COLORS.black,
      };
  return (
    <View
      {...rest}
      style={[
        styles.card,
        {
          paddingTop,
          paddingBottom: showButtomViewAll ? 0 : paddingBottom,
          paddingVertical,
          marginHorizontal,
          borderRadius,
        },
        style,
      ]}
    >
      {title ? (
        <AppText
          {...look}
          ellipsizeMode="tail"
          numberOfLines={numberOfLines}
          style={[styles.title, titleStyle, !hasNewStyle && oldFont]}
        >
          {title}
        </AppText>
      ) : null}
      {children}
    </View>
  );
};

/**
 * iOS draws the shadow from the offset, radius and opacity, Android from `elevation`, so a change
 * of depth has to touch both.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    marginBottom: 8,
    backgroundColor: COLORS.white,
    shadowColor: COLORS.black54,
    shadowOffset: { width: 0, height: 0.3 },
    shadowRadius: 1,
    shadowOpacity: 0.4,
    elevation: 1,
  },
  title: { marginHorizontal: 15, marginTop: 5, marginBottom: 15 },
});
