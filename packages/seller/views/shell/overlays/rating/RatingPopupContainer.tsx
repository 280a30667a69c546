/*
 * Waits for the store's flag that a rating is due, then shows the dialog through the shared modal
 * box, and renders nothing itself. While another modal is up, it listens for changes of the owner
 * modals' state and tries again after one closes. Opening logs an impression. Closing dismisses
 * the rating in the store, and a close by the user also logs a skip.
 */
import { useEffect, useEffectEvent } from 'react';
import { trackEvent } from '../../../shared/analytics';
import { isModalVisible, showModal } from '../../../shared/modalBox';
import { OwnerModalsHandler, SELLER_SUPPLY_MODALS } from '../../../shared/OwnerModalsHandler';
import { dismissPlayStoreRatingModal } from '../../../shared/playStoreRating';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { RATING_ACTION, RATING_CATEGORY, RATING_LABEL } from './RATING';
import { RatingDialog } from './RatingDialog';

const log = (action: string): void => trackEvent(RATING_CATEGORY.DUMMY_POPUP, action, RATING_LABEL);

/** Opens the question for a rating in the one bottom panel, as soon as that is free. */
export const RatingPopupContainer = () => {
  const dispatch = useSellerDispatch();
  const isDue = useSellerSelector(({ playStoreRating }) => playStoreRating.showRatingModal);
  const open = useEffectEvent(() => {
    showModal({
      renderedComponent: () => <RatingDialog />,
      onModalClose: (byUser) => {
        dispatch(dismissPlayStoreRatingModal());
        if (byUser) log(RATING_ACTION.SKIPPED);
      },
    });
    log(RATING_ACTION.IMPRESSION);
  });

  useEffect(() => {
    if (!isDue) return undefined;
    if (!isModalVisible()) {
      open();
      return undefined;
    }
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = OwnerModalsHandler.on(SELLER_SUPPLY_MODALS.OWNER_MODAL_STATE, (state) => {
      // Each new state cancels the waiting try, so a modal that opens right after another has
      // closed keeps the rating back.
      clearTimeout(timer);
      // Something else may follow at once.
      if (!state.open) timer = setTimeout(() => !isModalVisible() && open());
    });
    // Runs when the flag changes or the component unmounts, so that a late timer can't open the
    // dialog after that.
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [isDue]);
  return null;
};
