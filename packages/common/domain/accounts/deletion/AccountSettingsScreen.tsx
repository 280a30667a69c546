/*
 * Shows the settings of the account: a row that leads to its deletion, with the terms and the
 * app's version and build number in the footer. It keeps no state and dispatches nothing, so what
 * a press on the row does is up to `onDelete`.
 */
import UserRoundX from 'lucide-react-native/icons/user-round-x';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { deviceInfo } from '../../../platform/deviceInfo';
import { SECTIONS_HEADER } from '../../../shared/strings/SECTIONS_HEADER';
import { Screen } from '../../../ui/screens/Screen';
import { RoleText } from '../../../ui/text/RoleText';
import { ROLES } from '../../../ui/theme/roles';
import { PressRow } from './PressRow';

interface AccountSettingsScreenProps {
  /**
   * Left out, it counts as light. It colours the row's icon as well as the screen.
   */
  dark?: boolean;
  onDelete: () => void;
  /** Leads to the terms. */
  terms: ReactNode;
}

/**
 * Read once when the module loads. The subtitle goes to the row as its `text`, which turns the
 * title into a heading and leaves out the arrow.
 */
const { title, subtitle } = SECTIONS_HEADER.ACCOUNT_SETTINGS.DELETE_ACCOUNT;

/** What a person can do with their account as a whole. */
export const AccountSettingsScreen = ({ dark = false, onDelete, terms }: AccountSettingsScreenProps) => (
  <Screen
    contentStyle={styles.content}
    dark={dark}
    footer={
      <View style={styles.footer}>
        {terms}
        <RoleText kind="note" tone="quiet">
          {`${deviceInfo.version()} - (${deviceInfo.buildNumber()})`}
        </RoleText>
      </View>
    }
    testID="accountSettings"
  >
    <RoleText kind="title" style={styles.title}>
      Account Setting
    </RoleText>
    <PressRow
      icon={<UserRoundX color={ROLES[dark ? 'dark' : 'light'].danger} size={20} />}
      onPress={onDelete}
      testID="deleteAccount"
      text={subtitle}
      title={title}
    />
  </Screen>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  title: { marginTop: 8, marginBottom: 8 },
  footer: { alignItems: 'center', rowGap: 8, padding: 16 },
});
