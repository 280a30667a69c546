/*
 * Lays out the tabs of a maintenance. The notice takes the place of the payments, with the profile
 * beside it, and support between the two in the stand-alone app.
 */
import type { RouteProp } from '@react-navigation/native';
import { isPocApp } from '@tavreno/common/platform/buildConfig';
import type { PocTabRow } from '../../payrent/home/PocTabRow';
import { PocTabs } from '../../payrent/home/PocTabs';
import { ProfileTab } from '../../payrent/profile/ProfileTab';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { supportTab } from '../supportTab';
import { PaymentsMaintenanceScreen } from './PaymentsMaintenanceScreen';

/**
 * Keeps the route name `paymentsTab`, so whatever asks for that tab by name lands on the notice.
 */
const PAYMENTS: PocTabRow = { route: 'paymentsTab', getComponent: () => PaymentsMaintenanceScreen };
const PROFILE: PocTabRow = { route: 'profileTab', getComponent: () => ProfileTab };

/** Paying rent during a maintenance: what isn't about a new payment stays at hand. */
export const PocTabNavigator = ({
  route,
}: {
  route: RouteProp<SuiteRoutes, 'PAYMENTS_MAINTENANCE_SCREEN'>;
}) => (
  <PocTabs
    beside={isPocApp() ? [supportTab, PROFILE] : [PROFILE]}
    first={PAYMENTS}
    tabName={route.params?.tabName}
  />
);
