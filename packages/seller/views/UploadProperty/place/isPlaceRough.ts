import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { getLandmarkAsLocalityExp } from '../../shared/remoteSwitches';
import type { SellerState } from '../../shared/state/SellerState';
import { isLandmarkValid } from '../state/landmarks';
import { PropertyDetailsSelectors } from '../state/PropertyDetailsSelectors';
import { getSelectedLandmark } from '../state/uploadPropertySelectors';

/** Nothing but the locality says where the property is, and a landmark would. */
export const isPlaceRough = (state: SellerState): boolean => {
  const { uuid } = PropertyDetailsSelectors.getLocality(state) ?? {};
  return (
    !isLandmarkValid(getSelectedLandmark(state)) &&
    isEmpty(PropertyDetailsSelectors.getBuildingLatLongPD(state)) &&
    isEmpty(PropertyDetailsSelectors.getSublocalityPD(state)) &&
    // Of a locality that nobody knows, a landmark may not be told.
    (Boolean(uuid) || getLandmarkAsLocalityExp(state))
  );
};
