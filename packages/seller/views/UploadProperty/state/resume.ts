import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { UserSelectors } from '../../shared/UserSelectors';
import type { SellerState } from '../../shared/state/SellerState';
import type { ResumeState } from './UploadForm';
import { UPLOAD_PROPERTY_SEQUENCE, type UploadScreen } from './UPLOAD_PROPERTY_SCREENS';
import { sliceOf } from './uploadSlice';

const { COMMERCIAL_LC, SERVICE_PG } = SELLER_CONSTANTS;

/** Commercial properties and PGs go on in the web form. */
export const isForWebForm = (state: State): boolean => {
  const { property_category: category, looking_to: service } = sliceOf(state).finalPayload.BASIC_DETAILS;
  return category === COMMERCIAL_LC || service === SERVICE_PG;
};

const isFirstStepRight = (state: State): boolean => {
  const { errors, finalPayload } = sliceOf(state);
  return errors.BASIC_DETAILS.validated && Boolean(finalPayload.BASIC_DETAILS.search_city);
};

export const isBasicDetailsDone = (state: State): boolean => isForWebForm(state) || isFirstStepRight(state);

/** The step with which an owner goes on. */
export const getLastScreenName = (state: State): UploadScreen => {
  // The way to the web form begins on the first.
  if (isForWebForm(state) || !isFirstStepRight(state)) return 'BASIC_DETAILS';
  const { errors } = sliceOf(state);
  return UPLOAD_PROPERTY_SEQUENCE.find((screen) => !errors[screen].validated) ?? 'PRICE_DETAILS';
};

/** Says what is left of an earlier try. A single answer is none yet: the first step has to be right. */
export const checkUploadPropertyStoreIsEmpty = (state: State) => {
  const { score, errors, formTypes } = sliceOf(state);
  const hasScore = Object.values(score).some((points) => points > 0);
  return {
    lastScreenName: getLastScreenName(state),
    isDataPresent: hasScore && isFirstStepRight(state),
    errorState: {
      BASIC_DETAILS: { validated: isBasicDetailsDone(state) },
      PROPERTY_DETAILS: { validated: errors.PROPERTY_DETAILS.validated },
      PRICE_DETAILS: { validated: errors.PRICE_DETAILS.validated },
    },
    formTypes: { ...formTypes },
  };
};

export const getResumeState = (state: SellerState): ResumeState => {
  const { isDataPresent, ...rest } = checkUploadPropertyStoreIsEmpty(state);
  return { ...rest, leftOffScreen: isDataPresent, isLoggedIn: Boolean(UserSelectors.getIsLoggedIn(state)) };
};
