import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { PillTabs } from '../../shared/tabs/PillTabs';
import { BonusLeadCards } from './BonusLeadCards';
import type { BonusLeadsRoutes } from './bonusLeadsRoutes';
import { SUGGESTED } from './SUGGESTED';

const { SERVICE_BUY, SERVICE_RENT, TITLE_BUY, TITLE_RENT } = SELLER_CONSTANTS;
const SERVICES = [SERVICE_BUY, SERVICE_RENT] as const;
const TABS = [TITLE_BUY, TITLE_RENT].map((title) => ({ title, key: title }));

/** Whom a seller’s homes may suit, though they haven’t asked. */
export const BonusLeadsScreen = ({
  route: { params },
}: {
  route: { params?: BonusLeadsRoutes['BONUS_LEADS_SCREEN'] };
}) => {
  const wanted = params?.service ?? params?.serviceName;
  const [service, setService] = useState<(typeof SERVICES)[number]>(
    wanted === SERVICE_RENT ? SERVICE_RENT : SERVICE_BUY,
  );
  return (
    <Screen scroll={false} title={SUGGESTED.SCREEN}>
      <PillTabs
        initialIndex={SERVICES.indexOf(service)}
        onTabPress={(index) => setService(SERVICES[index] ?? SERVICE_BUY)}
        tabContents={TABS}
      />
      <View style={styles.page}>
        <BonusLeadCards key={service} service={service} />
      </View>
    </Screen>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ROLES.light.page } });
