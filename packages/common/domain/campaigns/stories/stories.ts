import type { FluxAction } from '../../../frame/state/action';
import type { Slice } from '../../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../../frame/state/createImmutableReducer';
import { EMPTY_STATE } from '../../../shared/constants/EMPTY_STATE';
import type { StoriesOfPage, Story } from './StoriesActions';
import { StoriesActionTypes as Types } from './StoriesActions';

export interface StoriesState {
  /** By page as it was asked for, then by service in small letters. */
  storiesData: { readonly [pageType: string]: { readonly [service: string]: readonly Story[] } };
  showStoryOnRent: boolean;
  listenToScroll: boolean;
  noChangeInServiceName: boolean;
  loader: boolean;
}

const START: StoriesState = {
  storiesData: {},
  showStoryOnRent: true,
  listenToScroll: false,
  noChangeInServiceName: false,
  loader: false,
};

const flag =
  (name: 'showStoryOnRent' | 'listenToScroll' | 'noChangeInServiceName') =>
  (state: StoriesState, { payload = false }: FluxAction<boolean>): StoriesState => ({
    ...state,
    [name]: payload,
  });

const addStories = (state: StoriesState, { payload }: FluxAction<StoriesOfPage>): StoriesState => {
  if (!payload) return { ...state, loader: false };
  const { pageType, service, storiesData } = payload;
  const page = { ...state.storiesData[pageType], [service]: storiesData };
  return { ...state, storiesData: { ...state.storiesData, [pageType]: page }, loader: false };
};

/** The stories of the pages that asked for them. */
export const stories: Slice<StoriesState> = {
  reducer: createImmutableReducer(START, {
    [Types.FETCH_STORY_DATA_REQ]: (state) => ({ ...state, loader: true }),
    [Types.FETCH_STORY_DATA_SUCCESS]: addStories,
    [Types.FETCH_STORY_DATA_FAILURE]: (state) => ({ ...state, loader: false }),
    [Types.SET_SHOW_STORY_ON_RENT]: flag('showStoryOnRent'),
    [Types.SET_LISTEN_TO_SCROLL]: flag('listenToScroll'),
    [Types.SET_NO_CHANGE_IN_SEVICE_NAME]: flag('noChangeInServiceName'),
    [Types.RESET_DATA]: (state) => ({ ...state, storiesData: {} }),
  }),
  onSignOut: 'clear',
};

export const getStories =
  (pageType: string, service: string) =>
  (state: { readonly stories?: StoriesState }): readonly Story[] =>
    state.stories?.storiesData[pageType]?.[service] ?? EMPTY_STATE.ARRAY;
