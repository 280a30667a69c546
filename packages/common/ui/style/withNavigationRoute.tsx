import { NavigationRouteContext } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { use } from 'react';

/** Tells a component the name of the route it is shown on; the empty text outside of any navigator. */
export const withNavigationRoute =
  <Props extends { currentRoute?: string }>(Component: ComponentType<Props>) =>
  (props: Omit<Props, 'currentRoute'> & { currentRoute?: string }) => {
    const route = use(NavigationRouteContext);
    return <Component {...({ currentRoute: route?.name ?? '', ...props } as Props)} />;
  };
