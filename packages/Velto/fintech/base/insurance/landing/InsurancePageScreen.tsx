import type { RouteProp } from '@react-navigation/native';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { InsuranceLanding } from './InsuranceLanding';

interface InsurancePageProps {
  route: RouteProp<SuiteRoutes, 'InsuranceLandingPage'>;
}

/** The protections as a page of their own. */
export const InsurancePageScreen = ({ route }: InsurancePageProps) => <InsuranceLanding {...route.params} />;
