/*
 * Draws one figure with its caption and icon on a gradient that runs from left to right. Whether
 * it leads anywhere depends on onPress alone: without it there is no chevron, and the wrapper is
 * handed no action.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { MaybePressArea } from '@tavreno/common/ui/buttons/MaybePressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { StatCardItem } from './useDashboardStatsCards';

/** One number, and the way to what is behind it. */
export const DashboardStatCard = ({ title, subtitle, icon: Icon, gradientColors, onPress }: StatCardItem) => (
  <MaybePressArea onPress={onPress}>
    <Gradient colors={gradientColors} end={{ x: 1, y: 0 }} start={{ x: 0, y: 0 }} style={styles.card}>
      <Icon />
      <View style={styles.texts}>
        <RoleText kind="title">{title}</RoleText>
        <RoleText kind="note" tone="quiet">
          {subtitle}
        </RoleText>
      </View>
      {onPress && (
        <View style={styles.more}>
          <ChevronRight color={ROLES.light.text} size={16} />
        </View>
      )}
    </Gradient>
  </MaybePressArea>
);

/**
 * The texts take all the width that is left, which pushes the chevron to the right edge. Its box
 * is a circle, as the radius of 12 is half of 24.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', columnGap: 16, padding: 16, borderRadius: 12 },
  texts: { flex: 1 },
  more: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: ROLES.light.card,
  },
});
