import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';

export const showRatingModal = createAction('SHOW_RATING_MODAL');
export const ratingModalDismissed = createAction('MODAL_DISMISSED');

interface RatingState {
  showRatingModal: boolean;
}

/** Whether the question for a rating in the store is open. */
export const playStoreRating: Slice<RatingState> = {
  reducer: createImmutableReducer<RatingState>({ showRatingModal: false }, (on) => {
    on(showRatingModal, () => ({ showRatingModal: true }));
    on(ratingModalDismissed, () => ({ showRatingModal: false }));
  }),
  onSignOut: 'clear',
};
