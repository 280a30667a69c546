import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { JoinedRoutes } from '@tavreno/common/frame/navigation/ScreenRows';
import type { SuiteRoutes } from '../../../shared/SuiteRoutes';
import type { PageV2Routes } from '../pageV2Routes';

type ReachableRoutes = JoinedRoutes<PageV2Routes & SuiteRoutes>;
type PageV2Navigation = StackNavigationProp<ReachableRoutes>;

/** Leads to the shop's own pages and sheets, and out to the suite's. */
export const usePageV2Navigation = () => useNavigation<PageV2Navigation>();
