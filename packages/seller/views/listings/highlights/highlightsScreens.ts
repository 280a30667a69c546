/*
 * Ties the highlights route to its screen, which is handed over by a function when asked for.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { HighlightsRoutes } from './highlightsRoutes';
import { SpecialHighlightsScreen } from './SpecialHighlightsScreen';

export const highlightsScreens: ScreenRows<HighlightsRoutes> = {
  ADD_HIGHLIGHTS: { getComponent: () => SpecialHighlightsScreen },
};
