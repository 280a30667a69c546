/*
 * Draws a large page title on a card-coloured bar and marks it as a header for screen readers.
 * Styles that the caller passes come last in each style array.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';

interface NavigationTitleProps {
  title: string;
  /**
   * Applied after the bar's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Does the same for the text, for example a smaller fontSize replaces 28.
   */
  textStyle?: StyleProp<TextStyle>;
}

/** Heads the first page of a tab. */
export const NavigationTitle = ({ title, style, textStyle }: NavigationTitleProps) => (
  <View style={[styles.bar, style]} testID={SELLER_TEST_IDS.MY_PACKAGES_NAVIGATION_CONTAINER}>
    <BaseText
      accessibilityRole="header"
      look={[styles.title, textStyle]}
      testID={SELLER_TEST_IDS.MY_PACKAGES_NAVIGATION_TITLE}
    >
      {title}
    </BaseText>
  </View>
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: ROLES.light.card },
  title: { fontFamily: FONTS.appFontMedium, fontSize: 28, lineHeight: 32, color: '#222222' },
});
