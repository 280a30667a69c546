import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';

/** For a tab: what the home of paying rent was opened with. */
export const useHomeParams = (): NonNullable<SuiteRoutes['PAY_ON_CREDIT_V2']> => {
  const { routes } = useSuiteNavigation().getState();
  return (routes.findLast(({ name }) => name === 'PAY_ON_CREDIT_V2')?.params ?? {}) as NonNullable<
    SuiteRoutes['PAY_ON_CREDIT_V2']
  >;
};
