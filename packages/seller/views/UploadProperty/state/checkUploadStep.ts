import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';
import { ALL_ACTIONS, hitOwnerSelfDraftApi } from './uploadPropertyActions';
import { getStepErrors } from './uploadPropertySelectors';
import type { UploadScreen } from './UPLOAD_PROPERTY_SCREENS';

/** Before one goes on: marks what is wrong or missing, and says whether all is right. The first step is kept as a draft. */
export const checkUploadStep =
  (screen: UploadScreen) =>
  (dispatch: Dispatch<SellerState>, getState: () => SellerState): boolean => {
    dispatch(ALL_ACTIONS.markErrors(screen));
    const { validated } = getStepErrors(getState())[screen];
    if (validated && screen === 'BASIC_DETAILS') dispatch(hitOwnerSelfDraftApi({ draftScreenName: screen }));
    return validated;
  };
