import { CommonActions } from '@react-navigation/native';
import { startTrace, stopTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { getNavigationRefV2 } from '../../shared/navigationRefs';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { dropOverlays } from './overlays';

const FRONT = 'VELTO_LANDING_SCREEN';

type Opened<Route extends keyof SuiteRoutes> = undefined extends SuiteRoutes[Route]
  ? [params?: SuiteRoutes[Route]]
  : [params: SuiteRoutes[Route]];

let count = 0;
/** With a key of its own, a page that was open already begins anew. */
const route = (name: string, params?: object) => {
  count += 1;
  return { key: `${name}-link-${count}`, name, params };
};

const showOverFront = (...pages: ReturnType<typeof route>[]): void => {
  const navigator = getNavigationRefV2().current;
  const front = navigator?.getRootState()?.routes.find(({ name }) => name === FRONT);
  dropOverlays();
  navigator?.resetRoot({
    index: pages.length,
    routes: [front ? { key: front.key, name: FRONT } : route(FRONT), ...pages],
  });
};

/** In place of all that was open, with the front page beneath. */
export const openOverFront = <Route extends keyof SuiteRoutes>(
  name: Route,
  ...[params]: Opened<Route>
): void => showOverFront(route(name, params));

/** What is open stays as it is. */
export const putFrontBeneath = (): void => {
  const navigator = getNavigationRefV2().current;
  const state = navigator?.getRootState();
  if (!state || state.routes[0]?.name === FRONT) return;
  const routes = [route(FRONT), ...state.routes] as typeof state.routes;
  navigator?.dispatch(CommonActions.reset({ ...state, routes, index: state.index + 1 }));
};

export const openFront = (): void => showOverFront();

/** The same, measured from the link or push that leads there. */
export const openFrontFrom = (source: string): void => {
  startTrace(TraceKeys.HOME_DEEPLINK_TRACE, { source });
  openFront();
  whenIdle(() => stopTrace(TraceKeys.HOME_DEEPLINK_TRACE));
};
