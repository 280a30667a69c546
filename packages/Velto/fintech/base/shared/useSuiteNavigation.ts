import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { SuiteRoutes } from './SuiteRoutes';

/** Leads to the suite's screens, with the parameters that each wants. Outside of them, `getSuiteNavigator` does. */
export const useSuiteNavigation = () => useNavigation<StackNavigationProp<SuiteRoutes>>();
