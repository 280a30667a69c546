import {
  CommonActions,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { whenIdle } from '../../platform/whenIdle';
import { startTrace, stopTrace, TraceKeys } from '../analytics/traces';
import type { Overlays } from './createOverlays';
import { getNavigationRef, type ModuleKey } from './navigationRefs';

/** A route's parameters, as an argument that may be left out where the route can do without. */
type Opened<Params> = undefined extends Params ? [params?: Params] : [params: Params];

interface ResetOptions<Front> {
  module: ModuleKey;
  /** The page that stays beneath all others. */
  front: Front;
  overlays: Pick<Overlays, 'drop'>;
}

/** How links and pushes open a bundle's pages: with its front page beneath, and nothing else. */
export const createResets = <
  AllRoutes extends { [Name in keyof AllRoutes]: ParamListBase[string] },
  Front extends keyof AllRoutes & string,
>({
  module,
  front,
  overlays,
}: ResetOptions<Front>) => {
  const getNavigator = () => getNavigationRef(module).current;

  let count = 0;
  /** With a key of its own, a page that was open already begins anew. */
  const route = (name: string, params?: object) => {
    count += 1;
    return { key: `${name}-link-${count}`, name, params };
  };

  /** The front page stays as it is. Its tabs, if it has any, are told by its parameters which of them to open. */
  const showOverFront = (params: object | undefined, ...pages: ReturnType<typeof route>[]): void => {
    const navigator = getNavigator();
    const open = navigator?.getRootState()?.routes.find(({ name }) => name === front);
    overlays.drop();
    const routes = [open ? { ...open, params } : route(front, params), ...pages];
    navigator?.resetRoot({ index: pages.length, routes } as PartialState<NavigationState>);
  };

  const openFront = (): void => showOverFront(undefined);

  return {
    /** In place of all that was open, with the front page beneath. */
    openOverFront: <Name extends keyof AllRoutes & string>(
      name: Name,
      ...[params]: Opened<AllRoutes[Name]>
    ): void => showOverFront(undefined, route(name, params)),

    /** What is open stays as it is. */
    putFrontBeneath: (): void => {
      const navigator = getNavigator();
      const state = navigator?.getRootState();
      if (!state || state.routes[0]?.name === front) return;
      const routes = [route(front), ...state.routes] as typeof state.routes;
      navigator?.dispatch(CommonActions.reset({ ...state, routes, index: state.index + 1 }));
    },

    openFront,

    /** The front page with parameters: one of its tabs, say. */
    openFrontWith: (params: NonNullable<AllRoutes[Front]>): void => showOverFront(params),

    /** The front page, measured from the link or push that leads there. */
    openFrontFrom: (source: string): void => {
      startTrace(TraceKeys.HOME_DEEPLINK_TRACE, { source });
      openFront();
      whenIdle(() => stopTrace(TraceKeys.HOME_DEEPLINK_TRACE));
    },
  };
};
