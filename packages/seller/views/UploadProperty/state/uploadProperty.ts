import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { ALL_ACTIONS, type Landmark } from './uploadPropertyActions';

interface UploadProperty {
  selectedLandmark: Landmark;
}

/** The property that is being posted. */
export const uploadProperty: Slice<UploadProperty> = {
  reducer: createImmutableReducer<UploadProperty>({ selectedLandmark: {} }, (on) => {
    on(ALL_ACTIONS.saveSelectedLandmark, (state, selectedLandmark) => ({ ...state, selectedLandmark }));
  }),
  onSignOut: 'clear',
};

export const getSelectedLandmark = (state: State): Landmark | undefined =>
  state?.uploadProperty?.selectedLandmark;
