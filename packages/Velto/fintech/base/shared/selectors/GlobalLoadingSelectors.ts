/*
 * Reads the suite's loader flags; each selector gives undefined, not an error, while
 * `globalLoaders` is missing from the state.
 */
import type { GlobalLoadersState } from '../../payrent/state/globalLoaders';

interface State {
  readonly globalLoaders?: Partial<GlobalLoadersState>;
}

export const GlobalLoadingSelectors = {
  getisPOCFullScreenLoader: (state: State) => state.globalLoaders?.pocFullScreenLoader,
  getisPOCSmallLoader: (state: State) => state.globalLoaders?.pocSmallLoader,
  getisPOCFendlowLoader: (state: State) => state.globalLoaders?.fendlowLoader,
};
