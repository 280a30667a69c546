/*
 * Draws each entry of `genericComponents` in a row of its own, with the entry's key as its
 * caption. A part added to that record appears here without a change to the screen. Each one is
 * rendered without props, so it has to be able to stand by itself.
 */
import { StyleSheet, View } from 'react-native';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { genericComponents } from './genericComponents';

/** The small parts that dark screens share, as they look by themselves. */
export const GenericComponentsScreen = () => (
  <Screen dark testID="genericComponents" title="Generic Components">
    {Object.entries(genericComponents).map(([name, Component]) => (
      <View key={name} style={styles.row}>
        <RoleText>{name}</RoleText>
        <View style={styles.sample}>
          <Component />
        </View>
      </View>
    ))}
  </Screen>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 64,
    paddingHorizontal: 24,
    borderBottomWidth: 1,
    borderBottomColor: ROLES.dark.line,
  },
  // Some are light, and some dark.
  sample: { padding: 12, borderRadius: 8, backgroundColor: COLORS.grey3 },
});
