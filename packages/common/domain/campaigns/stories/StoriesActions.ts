import { createAction } from '@reduxjs/toolkit';

/** A picture story: the card that stands for it on its page, and what it shows on the whole screen. */
export interface Story {
  id?: string | number;
  title?: string;
  fullScreenUrl: string;
  contentUrl: string;
  /** The small round picture that is left of it while its page scrolls. */
  foldedImageUrl: string;
  redirectionUrl?: string;
}

export interface StoryRequest {
  pageType?: string;
  serviceType?: string;
  campaignType?: string;
  /** Stories are for people who are logged in, unless the page says otherwise. */
  showForLogoutUser?: boolean;
  /** Told when there are no stories: with two nulls, or with the error. */
  cb?: (error: unknown, stories?: null) => void;
}

export interface StoriesOfPage {
  pageType: string;
  service: string;
  storiesData: readonly Story[];
}

const PREFIX = 'STORY/';

export const StoriesActionTypes = {
  FETCH_STORY_DATA_REQ: `${PREFIX}FETCH_STORY_DATA_REQ`,
  FETCH_STORY_DATA_SUCCESS: `${PREFIX}FETCH_STORY_DATA_SUCCESS`,
  FETCH_STORY_DATA_FAILURE: `${PREFIX}FETCH_STORY_DATA_FAILURE`,
  SET_SHOW_STORY_ON_RENT: `${PREFIX}SET_SHOW_STORY_ON_RENT`,
  SET_LISTEN_TO_SCROLL: `${PREFIX}SET_LISTEN_TO_SCROLL`,
  SET_NO_CHANGE_IN_SEVICE_NAME: `${PREFIX}SET_NO_CHANGE_IN_SEVICE_NAME`,
  RESET_DATA: `${PREFIX}RESET_DATA`,
} as const;

const Types = StoriesActionTypes;

export const StoriesActions = {
  fetchStoryDataReq: createAction(
    Types.FETCH_STORY_DATA_REQ,
    (payload: StoryRequest, callback?: StoryRequest['cb']) => ({
      payload: callback ? { cb: callback, ...payload } : payload,
    }),
  ),
  fetchStoryDataSuccess: createAction<StoriesOfPage>(Types.FETCH_STORY_DATA_SUCCESS),
  fetchStoryDataFailure: createAction(Types.FETCH_STORY_DATA_FAILURE),
  setShowStoryOnRent: createAction<boolean>(Types.SET_SHOW_STORY_ON_RENT),
  setListenToScroll: createAction<boolean>(Types.SET_LISTEN_TO_SCROLL),
  setNoChangeInServiceName: createAction<boolean>(Types.SET_NO_CHANGE_IN_SEVICE_NAME),
  resetData: createAction(Types.RESET_DATA),
};
