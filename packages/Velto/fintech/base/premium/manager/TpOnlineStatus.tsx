/*
 * Shows a manager’s availability as one line of text, after a coloured dot if a colour is given.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';

interface TpOnlineStatusProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
  /** Of the dot. There is none without it. */
  statusColor?: string;
}

export const TpOnlineStatus = ({ title = '', style, statusColor = '' }: TpOnlineStatusProps) => (
  <View style={[styles.row, style]}>
    {statusColor !== '' && (
      <View style={[styles.dot, { backgroundColor: statusColor }]} testID="rmStatusDot" />
    )}
    <BaseText look={styles.title} numberOfLines={1}>
      {title}
    </BaseText>
  </View>
);

/**
 * A radius of 4 on an 8 by 8 box makes the dot round. The title may shrink, so together with its
 * limit of one line a long one is cut off within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  title: { ...SubTitles.s12_400, flexShrink: 1, color: Generic.white80 },
});
