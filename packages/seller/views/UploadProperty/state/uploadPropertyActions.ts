import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

const PREFIX = 'UPLOAD_PROPERTY/';

/** What kind of home it is, where, and whose. */
export const BasicDetailsActions = {
  setPropertyCategory: createAction<string | undefined>(`${PREFIX}SET_PROPERTY_CATEGORY`),
  setLookingTo: createAction<string | undefined>(`${PREFIX}SET_LOOKING_TO`),
  setSearchedCity: createAction<AnswerFields | undefined>(`${PREFIX}SET_SEARCHED_CITY`),
  setUserPhoneNumber: createAction<string | undefined>(`${PREFIX}SET_USER_PHONE_NUMBER`),
};

export const fetchSearchCityInfo = createAction<{ uuid?: string }>('FETCH_SEARCH_CITY_INFO');
export const saveSearchLandmark = createAction<string>(`${PREFIX}SAVE_SEARCH_LANDMARK`);

/** A place near the home, by which others find it. */
export interface Landmark extends AnswerFields {
  isError?: boolean;
}

export const ALL_ACTIONS = {
  saveSelectedLandmark: createAction<Landmark>(`${PREFIX}SAVE_SELECTED_LANDMARK`),
  saveLandmarkData: createAction<{ data: readonly AnswerFields[]; error: string }>(
    `${PREFIX}SAVE_LANDMARK_DATA`,
  ),
};
