import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';

export const showPlayStoreRatingModal = createAction('SHOW_RATING_MODAL');
export const dismissPlayStoreRatingModal = createAction('MODAL_DISMISSED');

interface RatingState {
  showRatingModal: boolean;
}

/** Whether the question for a rating in the store is open. */
export const playStoreRating: Slice<RatingState> = {
  reducer: createImmutableReducer<RatingState>({ showRatingModal: false }, (on) => {
    on(showPlayStoreRatingModal, () => ({ showRatingModal: true }));
    on(dismissPlayStoreRatingModal, () => ({ showRatingModal: false }));
  }),
  onSignOut: 'clear',
};
