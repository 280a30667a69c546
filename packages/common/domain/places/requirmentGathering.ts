/*
 * Keeps what has been told of a wanted home, and whether the telling is still going on. Three of
 * the actions carry a payload and are handled by `reduce`; the languages travel beside the type,
 * so the slice's own reducer takes them out before it hands everything else on.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Action } from 'redux';
import type { Slice } from '../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../frame/state/createImmutableReducer';
import type { CityRecord } from '../cities/cityRecords';
import type { SearchedService } from './placeActions';

type Fields = Readonly<Record<string, unknown>>;

/** What a buyer tells of the home they look for. While they do, the place pickers read and write here. */
export interface RequirmentGatheringState {
  selectedCity: CityRecord;
  service: SearchedService | null;
  isGatheringActive: boolean;
  /**
   * Undefined when an `UPDATE_LANGUAGE` action brings no languages, since the field is copied as
   * it comes.
   */
  language: readonly unknown[] | undefined;
  /** They didn’t come. */
  hasLanguageFailed?: boolean;
  requirementData: Fields;
  connectRMData: Fields;
  /** The form waits until they have come. */
  requiredFiltersData: Fields | null;
  /** They didn't come. */
  hasFailed?: boolean;
  /**
   * `setRgLoader` raises it and `updateRgData` lowers it. After a failure it stays up unless
   * `setRequirmentGatheringInfo` is told `rgFetching: false`.
   */
  rgFetching: boolean;
}

const UPDATE_LANGUAGE = 'UPDATE_LANGUAGE';

export const RG_ACTIONS = {
  SET_REQUIRMENT_GATHERING_INFO: 'SET_REQUIRMENT_GATHERING_INFO',
  UPDATE_LANGUAGE,
  UPDATE_RG_DATA: 'UPDATE_RG_DATA',
  SET_RG_LOADER: 'SET_RG_LOADER',
} as const;

export const setRequirmentGatheringInfo = createAction<Partial<RequirmentGatheringState> | undefined>(
  RG_ACTIONS.SET_REQUIRMENT_GATHERING_INFO,
);
export const updateRgData = createAction<Fields>(RG_ACTIONS.UPDATE_RG_DATA);
export const setRgLoader = createAction(RG_ACTIONS.SET_RG_LOADER);
/** The languages travel beside the type. */
export const updateLanguage = (language: readonly unknown[]) => ({ type: UPDATE_LANGUAGE, language });

const initialState: RequirmentGatheringState = {
  selectedCity: {},
  service: null,
  isGatheringActive: false,
  language: [],
  requirementData: {},
  connectRMData: {},
  requiredFiltersData: null,
  rgFetching: false,
};

const reduce = createImmutableReducer<RequirmentGatheringState>(initialState, (on) => {
  // A shallow merge: `{ isGatheringActive: false }` keeps the city and service, while a given
  // object replaces the old one whole. Without a payload all values stay.
  on(setRequirmentGatheringInfo, (state, told) => ({ ...state, ...told }));
  // The new data replaces the old; fields that it lacks are lost.
  on(updateRgData, (state, requirementData) => ({ ...state, requirementData, rgFetching: false }));
  on(setRgLoader, (state) => ({ ...state, rgFetching: true }));
});

export const requirmentGathering: Slice<RequirmentGatheringState> = {
  reducer: (state = initialState, action: Action<string>) =>
    action.type === UPDATE_LANGUAGE
      ? { ...state, language: (action as Partial<ReturnType<typeof updateLanguage>>).language }
      : reduce(state, action),
  onSignOut: 'clear',
};
