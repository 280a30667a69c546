import { StyleSheet, View } from 'react-native';
import { useDerivedValue, type SharedValue } from 'react-native-reanimated';
import { secondsToTimeFormat } from '@tavreno/common/domain/countdown/countdownTexts';
import { ReText } from '@tavreno/common/ui/text/ReText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';

/** Minutes and seconds, which run without anything being drawn anew. */
export const TimeLeftPill = ({ seconds }: { seconds: SharedValue<number> }) => {
  const text = useDerivedValue(() => secondsToTimeFormat(seconds.value));
  return (
    <View style={styles.pill} testID="tpV2TimeLeft">
      <ReText maxFontSizeMultiplier={1} style={styles.time} text={text} />
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    minWidth: 45,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: COLORS.green_36,
  },
  time: { ...Titles.t12_500, padding: 0, color: Generic.white100, textAlign: 'center' },
});
