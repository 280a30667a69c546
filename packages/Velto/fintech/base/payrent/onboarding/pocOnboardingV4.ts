/*
 * Keeps whether the full category list is open. The reducer stores the wanted value as it comes;
 * the flip is worked out earlier, in `onChangeCategory`. Resetting the category modal also closes
 * the list.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { resetCategoryModal } from '../state/POCActions';
import { setShowAllCategories } from './PocOnboardingV4Actions';

export interface PocOnboardingV4State {
  /** The list of all categories is open under the header. */
  showAllCategories: boolean;
}

/**
 * Also the state that a reset returns to.
 */
const START: PocOnboardingV4State = { showAllCategories: false };

export const pocOnboardingV4Reducer: Slice<PocOnboardingV4State> = {
  reducer: createImmutableReducer<PocOnboardingV4State>(START, (on) => {
    on(setShowAllCategories, (_state, showAllCategories) => ({ showAllCategories }));
    on(resetCategoryModal, () => START);
  }),
  onSignOut: 'clear',
};
