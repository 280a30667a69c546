/*
 * Draws placeholder blocks in the layout of a bonus lead card, with no props and no state.
 */
import { StyleSheet, View } from 'react-native';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { ROLES } from '@tavreno/common/ui/theme/roles';

/** The place of a bonus lead that is on its way. */
export const BonusLeadCardSkeleton = () => (
  <Stub style={styles.card}>
    <View style={styles.row}>
      <StubBlock height={44} radius={22} width={44} />
      <View style={styles.person}>
        <StubBlock height={16} width="50%" />
        <StubBlock height={12} width="90%" />
      </View>
      <StubBlock height={12} width={48} />
    </View>
    <StubBlock height={16} width="100%" />
    <View style={styles.row}>
      <StubBlock height={16} width={96} />
      <View style={styles.person} />
      <StubBlock height={40} width={92} />
    </View>
  </Stub>
);

/**
 * Padding, radius and colour equal those of BonusLeadCard, so the frame keeps its look when the
 * real card takes over. An empty view with the person style fills the last row and pushes the
 * button block to the right.
 */
const styles = StyleSheet.create({
  card: { rowGap: 12, padding: 12, borderRadius: 10, backgroundColor: ROLES.light.card },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  person: { flex: 1, rowGap: 6 },
});
