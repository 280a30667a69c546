/*
 * Dresses the common time pill in the shop's colours. The shared value is handed on unread, so a
 * tick does not by itself render this component again.
 */
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { TimePill } from '@tavreno/common/domain/countdown/TimePill';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';

/** How long the shop's price still holds. */
export const TimeLeftPill = ({ seconds }: { seconds: SharedValue<number> }) => (
  <TimePill seconds={seconds} style={styles.pill} testID="tpV2TimeLeft" textStyle={styles.time} />
);

/**
 * The radius is half the height; the minimum width stops the pill from shrinking below 45 when the
 * time gets shorter.
 */
const styles = StyleSheet.create({
  pill: { minWidth: 45, height: 18, borderRadius: 9, backgroundColor: COLORS.darkGreen },
  time: { ...Titles.t12_500, color: Generic.white100 },
});
