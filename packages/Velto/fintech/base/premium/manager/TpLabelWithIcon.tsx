/*
 * Puts a small white-tinted icon before a line of text, and leaves the icon out when its address
 * is missing or empty.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';

/** A short fact. `icon` is an address. */
export const TpLabelWithIcon = ({ title = '', icon }: { title?: string; icon?: string }) => (
  <View style={styles.row}>
    {icon ? <KitImage source={icon} style={styles.icon} tintColor={COLORS.white} /> : null}
    <BaseText look={styles.title}>{title}</BaseText>
  </View>
);

/**
 * `flexShrink` lets a long title wrap beside the icon, where it would otherwise run past the row’s
 * edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 16, height: 16 },
  title: { ...SubTitles.s12_400, flexShrink: 1, lineHeight: 16, color: Generic.white80 },
});
