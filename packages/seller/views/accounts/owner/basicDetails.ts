import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';
import { BasicDetailsActions } from '../../UploadProperty/state/uploadPropertyActions';
import { setPreloginUpload, type SelfUploadData } from '../preLoginActions';
import { propertyCategoryInfo, propertyTypeInfo, propertyTypesOptions } from './preLoginTables';

const { COMMERCIAL_LC } = SELLER_CONSTANTS;

interface Told {
  /** Nothing while it isn’t right: that depends on its country. */
  phone: string | undefined;
  name: string;
  home: SelfUploadData;
}

/** Whether there is enough to go on with. `isShort`: only the number is asked for, and of an office its kind. */
export const isFormComplete = ({ phone, name, home }: Told, isShort: boolean): boolean => {
  const { service, category, city, screenData } = home;
  const hasPlace = Boolean(service && category && fieldsOf(city).name);
  return (
    Boolean(phone) &&
    (isShort || (name.trim() !== '' && hasPlace)) &&
    (category !== COMMERCIAL_LC || !isEmpty(screenData))
  );
};

/** With this the web site begins its form for a commercial property. */
export const commercialStart = (property_type_id: number): AnswerFields => ({
  verify: { photos: {} },
  photos: { coverImage: false, photos: {} },
  basicInformation: { property_type_id, valid: true, isSubmitted: true, score: 100 },
  propertyDetails: { score: 0 },
});

/** The kind of commercial property that was chosen. */
export const commercialTypeOf = ({ screenData }: SelfUploadData): unknown =>
  fieldsOf(fieldsOf(screenData).basicInformation).property_type_id;

// Each answer goes at once to where the form for the property will look for it.

export const propertyCatSet =
  (index: number) =>
  (dispatch: Dispatch): void => {
    const category = propertyCategoryInfo[index]?.id ?? '';
    // What can be done with it, and its kind, are others then.
    dispatch(setPreloginUpload({ category, service: '', screenData: null }));
    dispatch(BasicDetailsActions.setPropertyCategory(category));
    trackEvent(EC.LISTING_UPLOAD_NEW, EA.PROPERTY_TYPE, { category });
  };

export const propTypeSet =
  (index: number) =>
  (dispatch: Dispatch): void => {
    const service = propertyTypeInfo[index]?.id ?? '';
    dispatch(setPreloginUpload({ service }));
    dispatch(BasicDetailsActions.setLookingTo(service));
    trackEvent(EC.LISTING_UPLOAD_NEW, EA.LOOKING_TO, { service });
  };

export const commPropTypeSet = (index: number) => {
  const type = propertyTypesOptions[index];
  return setPreloginUpload({ screenData: type ? commercialStart(type.id) : null });
};
