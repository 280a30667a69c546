import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { amountWithRupee, duruvoZivoStrings } from './duruvoZivoStrings';
import { useSubscription } from './useSubscription';

const LARGEST = 26;
/** Of a digit, for each point of its height. */
const DIGIT_WIDTH = 0.58;

/** What the subscription has brought so far. A large sum is written smaller, to fit into `room`. */
export const TotalSavings = ({ room }: { room: number }) => {
  const amount = amountWithRupee(useSubscription().totalSavings);
  const fontSize = Math.min(LARGEST, Math.floor(scale(room) / (amount.length * DIGIT_WIDTH)));
  return (
    <View style={styles.savings}>
      <BaseText look={styles.label}>{duruvoZivoStrings.totalSaved}</BaseText>
      <BaseText adjustsFontSizeToFit look={[styles.amount, { fontSize }]} numberOfLines={1}>
        {amount}
      </BaseText>
    </View>
  );
};

const styles = StyleSheet.create({
  savings: { flexShrink: 1 },
  label: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 14, color: COLORS.white40 },
  amount: { fontFamily: FONTS.appFontMedium, lineHeight: 30, color: COLORS.white },
});
