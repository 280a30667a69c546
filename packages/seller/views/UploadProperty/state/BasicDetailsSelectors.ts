/*
 * Reads the answers and errors of the form's first step from the upload slice. The answers come
 * from finalPayload.BASIC_DETAILS through one helper, and the errors through errorOf with the name
 * of the step and field. Nothing is computed or cached.
 */
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import type { BasicDetails } from './UploadForm';
import { errorOf, sliceOf } from './uploadSlice';

const answersIn = (state: State): BasicDetails => sliceOf(state).finalPayload.BASIC_DETAILS;

/** The first step. */
export const BasicDetailsSelectors = {
  getPropertyCategoryBD: (state: State): string => answersIn(state).property_category,
  getLookingToBD: (state: State): string => answersIn(state).looking_to,
  getSearchCityBD: (state: State): CityRecord | undefined => answersIn(state).search_city,
  // An empty string stands for no city, where getSearchCityBD gives undefined.
  getSelectedCityUUidPD: (state: State): string => answersIn(state).search_city?.uuid ?? '',
  getCommPropertyTypeBD: (state: State): number | undefined => answersIn(state).property_type,
  getPropertyCategoryErrorBD: errorOf('BASIC_DETAILS', 'property_category'),
  getLookingToErrorBD: errorOf('BASIC_DETAILS', 'looking_to'),
  getSearchCityErrorBD: errorOf('BASIC_DETAILS', 'search_city'),
  getCommPropertyTypeErrorBD: errorOf('BASIC_DETAILS', 'property_type'),
};
