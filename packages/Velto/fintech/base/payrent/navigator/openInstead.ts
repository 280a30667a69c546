import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';

type Opened<Route extends keyof SuiteRoutes> = undefined extends SuiteRoutes[Route]
  ? [params?: SuiteRoutes[Route]]
  : [params: SuiteRoutes[Route]];

/** Opens a page in place of all others, so that no way leads back to them. The suite's front page stays beneath it. */
export const openInstead = <Route extends keyof SuiteRoutes>(
  name: Route,
  ...[params]: Opened<Route>
): void => {
  const navigator = getSuiteNavigator();
  const open = navigator?.getRootState()?.routes ?? [];
  const beneath = open.filter((route) => route.name === 'VELTO_LANDING_SCREEN') as { name: string }[];
  navigator?.resetRoot({ index: beneath.length, routes: [...beneath, { name, params }] });
};

/** Back to where paying rent begins. */
export const resetActionOnHomePressed = (): void => openInstead('PAY_ON_CREDIT_V2');
