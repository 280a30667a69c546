import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { showPlayStoreRatingModal } from './playStoreRating';

/** Where sellers may be asked to rate the app, as the host and reports know it. */
export const TRIGGER_POINTS = {
  TRIGGER_5: 'trigger 5',
  TRIGGER_10: 'trigger 10',
  TRIGGER_12: 'trigger 12',
  TRIGGER_13: 'trigger 13',
  TRIGGER_14: 'trigger 14',
  TRIGGER_15: 'trigger 15',
} as const;

const NUMBER_OF_MILLISECONDS_IN_TWO_WEEK = 1_209_600_000;
const MOST = 2;
/** The seller first sees what they have come for. */
const DELAY = 3000;

/** Asks a seller for a rating: twice at most, two weeks apart, and never again who doesn’t want it. */
export const shouldShowRatingModal = () => (dispatch: Dispatch) =>
  NewBridgeModule.getPlayStoreRatingsData(({ neverShowRatingModal, modalShownCount, lastShownAt }) => {
    if (neverShowRatingModal || modalShownCount >= MOST) return;
    const isTime = Date.now() - lastShownAt > NUMBER_OF_MILLISECONDS_IN_TWO_WEEK;
    if (!isTime && modalShownCount) return;
    NewBridgeModule.updateRatingDataOnPopupShown();
    setTimeout(() => dispatch(showPlayStoreRatingModal()), DELAY);
  });
