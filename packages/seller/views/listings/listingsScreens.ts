import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { highlightsScreens } from './highlights/highlightsScreens';
import { propertyInsightScreens } from './insights/propertyInsightScreens';
import type { ListingsRoutes } from './listingsRoutes';
import { reasonsScreens } from './reasons/reasonsScreens';
import { sheetsScreens } from './sheets/sheetsScreens';
import { shortsScreens } from './shorts/shortsScreens';

export const listingsScreens: ScreenRows<ListingsRoutes> = {
  ...highlightsScreens,
  ...propertyInsightScreens,
  ...shortsScreens,
  ...reasonsScreens,
  ...sheetsScreens,
};
