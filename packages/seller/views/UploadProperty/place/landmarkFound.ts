/*
 * Builds a thunk that stores a landmark found by name: first its name as the search text, then the
 * place itself as the selected landmark.
 */
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { FoundPlace } from '../../shared/places/placesRoutes';
import type { SellerState } from '../../shared/state/SellerState';
import { ALL_ACTIONS, saveSearchLandmark } from '../state/uploadPropertyActions';

/** A landmark that was chosen by its name. */
export const landmarkFound =
  (place: FoundPlace) =>
  (dispatch: Dispatch<SellerState>): void => {
    dispatch(saveSearchLandmark(textOf(place.name)));
    // `isError` comes after the spread, so it wins over one in `place`.
    dispatch(ALL_ACTIONS.saveSelectedLandmark({ ...place, isError: false }));
  };
