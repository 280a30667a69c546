import type { ChatHome } from '../chatActions';
import type { ChatRoutes } from '../chatRoutes';
import { HomeHoursPage } from './HomeHoursPage';
import { VisitHomesPage } from './VisitHomesPage';

interface VisitTimingsScreenProps {
  route: { key: string; params?: ChatRoutes['VISIT_TIMINGS_SCREEN'] };
}

const isHome = (home: Partial<ChatHome>): home is ChatHome =>
  Boolean(home.propertyId) && Boolean(home.propertyType);

/** When a seller’s home can be seen. Without one they first choose it. */
export const VisitTimingsScreen = ({ route: { key, params = {} } }: VisitTimingsScreenProps) =>
  isHome(params) ? <HomeHoursPage home={params} pageKey={key} /> : <VisitHomesPage />;
