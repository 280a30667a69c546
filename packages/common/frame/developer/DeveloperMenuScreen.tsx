/*
 * Lays out the testers' menu: the user's ids first, then the bundle's entries in the order given,
 * and the version as a footer if asked for. The screen knows nothing of the entries and draws each
 * without props, so an entry gets what it needs from hooks or the store.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { deviceInfo } from '../../platform/deviceInfo';
import { Screen } from '../../ui/screens/Screen';
import { RoleText } from '../../ui/text/RoleText';
import { ROLES } from '../../ui/theme/roles';
import { DevMenuUserInfo, type DevMenuUserInfoProps } from './DevMenuUserInfo';

/**
 * The entries are keyed by their position, so the list should keep its order while the menu is
 * open.
 */
export interface DeveloperMenuProps<State> extends DevMenuUserInfoProps<State> {
  /** What the menu has below the user's ids. */
  entries: readonly ComponentType[];
  showsVersion?: boolean;
}

/** Where a tester begins. */
export const DeveloperMenuScreen = <State,>({
  entries,
  showsVersion = false,
  readUser,
}: DeveloperMenuProps<State>) => {
  // An empty text stands for both cases without a footer: the bundle didn't ask for the version,
  // or the device gave none.
  const version = showsVersion ? deviceInfo.readableVersion() : '';
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        version ? (
          <RoleText kind="note" style={styles.version} tone="quiet">
            {`Version: ${version}`}
          </RoleText>
        ) : undefined
      }
      style={styles.page}
      testID="developerMenu"
      title="Developer Menu"
    >
      <DevMenuUserInfo readUser={readUser} />
      {entries.map((Entry, index) => (
        <Entry key={index} />
      ))}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  content: { rowGap: 12, padding: 16 },
  version: { paddingVertical: 12, textAlign: 'center' },
});
