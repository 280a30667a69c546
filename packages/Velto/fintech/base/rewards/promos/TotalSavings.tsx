import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { amountWithRupee, duruvoZivoStrings } from './duruvoZivoStrings';
import { useSubscription } from './useSubscription';

/** What the subscription has brought so far. */
export const TotalSavings = () => (
  <View style={styles.savings}>
    <BaseText look={styles.label}>{duruvoZivoStrings.totalSaved}</BaseText>
    <BaseText adjustsFontSizeToFit look={styles.amount} numberOfLines={1}>
      {amountWithRupee(useSubscription().totalSavings)}
    </BaseText>
  </View>
);

const styles = StyleSheet.create({
  savings: { flexShrink: 1 },
  label: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 14, color: COLORS.white40 },
  amount: { fontFamily: FONTS.appFontMedium, fontSize: 26, lineHeight: 30, color: COLORS.white },
});
