/*
 * Gives the insight route its screen, through a function that is called when the component is
 * wanted.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { PropertyInsightScreen } from './PropertyInsightScreen';
import type { PropertyInsightRoutes } from './propertyInsightRoutes';

export const propertyInsightScreens: ScreenRows<PropertyInsightRoutes> = {
  PROPERTY_INSIGHT: { getComponent: () => PropertyInsightScreen },
};
