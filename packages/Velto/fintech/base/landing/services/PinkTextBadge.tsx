/*
 * A small pink pill holding one line of text, used by the service tiles and cards for their tags;
 * longer text is cut off, not wrapped.
 */
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

export const PinkTextBadge = ({ text }: { text: string }) => (
  <View style={styles.badge}>
    <BaseText look={styles.text} numberOfLines={1}>
      {text}
    </BaseText>
  </View>
);

/**
 * No lineHeight is set, so the pill's height follows the scaled font.
 */
const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderWidth: 1,
    borderColor: VELTO_COLORS.pink_c2,
    borderRadius: 10,
    backgroundColor: VELTO_COLORS.redPink2,
  },
  text: { ...FONTS.getFontStyle('500'), fontSize: scale(10), color: VELTO_COLORS.white },
});
