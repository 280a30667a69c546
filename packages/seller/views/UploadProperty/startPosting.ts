import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../shared/state/SellerState';
import { ALL_ACTIONS, saveSearchLandmark } from './state/uploadPropertyActions';
import { isLandmarkValid } from './state/landmarks';
import { getSelectedLandmark } from './state/uploadPropertySelectors';

type Thunk = (dispatch: Dispatch<SellerState>, getState: () => SellerState) => void;

/** A landmark that was only typed is none, and goes. One that was found has its place and more. */
export const checkLandmarkIsValidOrNot = (): Thunk => (dispatch, getState) => {
  if (isLandmarkValid(getSelectedLandmark(getState()))) return;
  dispatch(saveSearchLandmark(''));
  dispatch(ALL_ACTIONS.saveSelectedLandmark({}));
  dispatch(ALL_ACTIONS.saveLandmarkData({ data: [], error: '' }));
};
