/*
 * Ties the route of a home's page to its component, handed over by a function.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { PropertyScreen } from './PropertyScreen';
import type { PropertyRoutes } from './propertyRoutes';

export const propertyScreens: ScreenRows<PropertyRoutes> = {
  dedicated: { getComponent: () => PropertyScreen },
};
