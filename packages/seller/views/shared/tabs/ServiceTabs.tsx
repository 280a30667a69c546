import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BundleTabs, type TabRow } from '@tavreno/common/domain/shell/BundleTabs';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { SellerTopTabBar } from './SellerTopTabBar';

const { TITLE_BUY, TITLE_RENT, TITLE_LEASE, TITLE_PG, SERVICE_BUY, SERVICE_RENT, SERVICE_PG } =
  SELLER_CONSTANTS;

const TITLES: Readonly<Record<string, string>> = {
  [SERVICE_BUY]: TITLE_BUY,
  [SERVICE_RENT]: TITLE_RENT,
  [SERVICE_PG]: TITLE_PG,
};

/** "Rent (12)"; of commercial ones "Lease (12)". A count that hasn’t come isn’t told. */
export const serviceTitle = (service: string, count: number | undefined, isCommercial = false): string => {
  const title = isCommercial && service === SERVICE_RENT ? TITLE_LEASE : (TITLES[service] ?? service);
  return count === undefined || count < 0 ? title : `${title} (${count})`;
};

interface ServiceTabsProps {
  /** One for each service, by its name or by a route of its own. */
  rows: readonly TabRow[];
  getTitle: (route: string) => string;
  /** Stands above the titles. It may depend on the open tab. */
  header?: ReactNode | ((route: string) => ReactNode);
  initialRoute?: string;
  onTabClick?: (route: string) => void;
}

/** What a seller has to sell, to let and for paying guests, side by side. Back leaves all of them. */
export const ServiceTabs = ({ rows, getTitle, header, initialRoute, onTabClick }: ServiceTabsProps) => (
  <BundleTabs
    barOnTop
    initialRoute={initialRoute}
    leavesFromAll
    renderBar={(bar) => (
      <SellerTopTabBar
        {...bar}
        activeIndicatorStyle={styles.indicator}
        activeTitleColor={ROLES.light.accent}
        containerStyle={styles.bar}
        getTitle={getTitle}
        onTabClick={onTabClick}
        titleColor={ROLES.light.quiet}
      />
    )}
    renderHeader={({ route }) => (typeof header === 'function' ? header(route) : header)}
    rows={rows}
  />
);

const styles = StyleSheet.create({
  bar: { backgroundColor: ROLES.light.card },
  indicator: { alignSelf: 'stretch', height: 2, backgroundColor: ROLES.light.accent },
});
