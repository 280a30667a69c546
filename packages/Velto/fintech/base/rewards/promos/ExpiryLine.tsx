/*
 * Renders a small icon with the expiry text, and nothing at all when there is no readable end
 * date. It reads the date from `useSubscription`, so callers pass only looks.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { getExpiryText } from './duruvoZivoStrings';
import { PROMO_IMAGES } from './PROMO_IMAGES';
import { useSubscription } from './useSubscription';

interface ExpiryLineProps {
  icon?: number;
  /**
   * Applied after the line's own style, so a caller can override it; `textStyle` does the same for
   * the text.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: TextStyle;
}

/** Until when the subscription holds. */
export const ExpiryLine = ({ icon = PROMO_IMAGES.expiryIcon, style, textStyle }: ExpiryLineProps) => {
  // An empty text stands for no date, and the icon then goes too.
  const text = getExpiryText(useSubscription().endDate);
  return text ? (
    <View style={[styles.line, style]}>
      <KitImage source={icon} style={styles.icon} />
      <BaseText look={[styles.text, textStyle]}>{text}</BaseText>
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 10, height: 10, marginRight: 2.5 },
  text: { fontFamily: FONTS.appFont, fontSize: 10, lineHeight: 11, color: COLORS.white, opacity: 0.7 },
});
