/*
 * Switches between the bonus leads for buying and for renting, with a link to the questions above
 * the list. The chosen service is local state that the tabs change, and it feeds both the list and
 * the link, so the questions open for the service on show.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { PillTabs } from '../../shared/tabs/PillTabs';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { BonusLeadCards } from './BonusLeadCards';
import type { BonusLeadsRoutes } from './bonusLeadsRoutes';
import { SUGGESTED } from './SUGGESTED';

const { SERVICE_BUY, SERVICE_RENT, TITLE_BUY, TITLE_RENT } = SELLER_CONSTANTS;
/**
 * The order must match TABS, as a tab is known only by its index: 0 is buy, 1 is rent.
 */
const SERVICES = [SERVICE_BUY, SERVICE_RENT] as const;
const TABS = [TITLE_BUY, TITLE_RENT].map((title) => ({ title, key: title }));

/** Whom a seller’s homes may suit, though they haven’t asked. */
export const BonusLeadsScreen = ({
  route: { params },
}: {
  route: { params?: BonusLeadsRoutes['BONUS_LEADS_SCREEN'] };
}) => {
  const navigation = useSellerNavigation();
  // Either name is accepted, and service wins if both are given. BonusLeadSampleCard, for one,
  // sends serviceName.
  const wanted = params?.service ?? params?.serviceName;
  // The params count for the first render only; after that the tabs decide.
  const [service, setService] = useState<(typeof SERVICES)[number]>(
    wanted === SERVICE_RENT ? SERVICE_RENT : SERVICE_BUY,
  );
  // The key on BonusLeadCards mounts a new list for each service, so a switch starts with a new
  // fetch and keeps nothing from the other list.
  return (
    <Screen scroll={false} title={SUGGESTED.SCREEN}>
      <PillTabs
        initialIndex={SERVICES.indexOf(service)}
        onTabPress={(index) => setService(SERVICES[index] ?? SERVICE_BUY)}
        tabContents={TABS}
      />
      <PressArea
        accessibilityRole="link"
        onPress={() => navigation.navigate('BONUS_LEADS_FAQ', { service })}
        style={styles.help}
        testID="openBonusLeadsFaq"
      >
        <RoleText tone="accent">{SUGGESTED.FAQ}</RoleText>
      </PressArea>
      <View style={styles.page}>
        <BonusLeadCards key={service} service={service} />
      </View>
    </Screen>
  );
};

const styles = StyleSheet.create({
  help: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  page: { flex: 1, backgroundColor: ROLES.light.page },
});
