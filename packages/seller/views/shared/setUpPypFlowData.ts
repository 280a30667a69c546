/*
 * Fills the property form by dispatching what the caller knows, one action for each part, in a
 * fixed order. Nothing is skipped: a part that isn't known is dispatched as undefined, and without
 * a city its details are still requested, with an undefined `uuid`.
 */
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { BasicDetailsActions, fetchSearchCityInfo } from '../UploadProperty/state/uploadPropertyActions';

interface Known {
  propertyType?: string;
  lookingTo?: string;
  city?: AnswerFields & { uuid?: string };
  phone?: string;
}

/** The form begins with what is known of the property already. */
export const setUpPypFlowData =
  ({ propertyType, lookingTo, city, phone }: Known = {}) =>
  (dispatch: Dispatch): void => {
    dispatch(BasicDetailsActions.setPropertyCategory(propertyType));
    dispatch(BasicDetailsActions.setLookingTo(lookingTo));
    dispatch(fetchSearchCityInfo({ uuid: city?.uuid }));
    dispatch(BasicDetailsActions.setSearchedCity(city));
    dispatch(BasicDetailsActions.setUserPhoneNumber(phone));
  };
