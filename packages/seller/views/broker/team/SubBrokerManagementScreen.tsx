/*
 * Puts the team section on a screen for those whom canLeadTeam lets through, and a notice for the
 * rest. SubBrokerSection requests the lists when it mounts, so showing the notice instead sends no
 * such request. The selector hook sits in the condition itself and runs on each render, so the
 * order of hooks holds.
 */
import { StyleSheet } from 'react-native';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { SubBrokerSection } from './SubBrokerSection';

const { NO_TEAM_TEXT, NO_TEAM_TITLE, YOUR_TEAM } = SELLER_CONSTANTS;

/** A broker's people, on a page of their own. */
export const SubBrokerManagementScreen = () => (
  <Screen contentStyle={styles.content} style={styles.page} testID="subBrokerManagement" title={YOUR_TEAM}>
    {useSellerSelector(UserSelectors.canLeadTeam) ? (
      <SubBrokerSection />
    ) : (
      <Notice text={NO_TEAM_TEXT} title={NO_TEAM_TITLE} />
    )}
  </Screen>
);

const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  content: { padding: 16 },
});
