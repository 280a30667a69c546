/*
 * Keeps the fetched stories by page and service, together with a few display flags and a loading
 * flag. A request turns the loader on, and either a success, which also stores the stories, or a
 * failure turns it off again. Screens read the stories back through the selector at the end, which
 * must be given the same page and service keys.
 */
import type { Slice } from '../../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../../frame/state/createImmutableReducer';
import { EMPTY_STATE } from '../../../shared/constants/EMPTY_STATE';
import type { Story } from './StoriesActions';
import { StoriesActions } from './StoriesActions';

export interface StoriesState {
  /** By page as it was asked for, then by service in small letters. */
  storiesData: { readonly [pageType: string]: { readonly [service: string]: readonly Story[] } };
  showStoryOnRent: boolean;
  listenToScroll: boolean;
  noChangeInServiceName: boolean;
  /**
   * One flag for all pages and services together, not one for each request.
   */
  loader: boolean;
}

const START: StoriesState = {
  storiesData: {},
  showStoryOnRent: true,
  listenToScroll: false,
  noChangeInServiceName: false,
  loader: false,
};

/** The stories of the pages that asked for them. */
export const stories: Slice<StoriesState> = {
  reducer: createImmutableReducer(START, (on) => {
    on(StoriesActions.fetchStoryDataReq, (state) => ({ ...state, loader: true }));
    on(StoriesActions.fetchStoryDataSuccess, (state, { pageType, service, storiesData }) => {
      // Copies the page's other services along, so an answer for one service replaces just that
      // service's list. A page without stories yet spreads undefined, which adds nothing.
      const page = { ...state.storiesData[pageType], [service]: storiesData };
      return { ...state, storiesData: { ...state.storiesData, [pageType]: page }, loader: false };
    });
    // Stories that were fetched earlier stay as they are.
    on(StoriesActions.fetchStoryDataFailure, (state) => ({ ...state, loader: false }));
    on(StoriesActions.setShowStoryOnRent, (state, showStoryOnRent) => ({ ...state, showStoryOnRent }));
    on(StoriesActions.setListenToScroll, (state, listenToScroll) => ({ ...state, listenToScroll }));
    on(StoriesActions.setNoChangeInServiceName, (state, noChangeInServiceName) => ({
      ...state,
      noChangeInServiceName,
    }));
    // Empties the stories of all pages, while the loader and the other flags keep their values.
    on(StoriesActions.resetData, (state) => ({ ...state, storiesData: {} }));
  }),
  onSignOut: 'clear',
};

/**
 * The service must come in small letters: "rent" finds what a request for "RENT" stored. Where the
 * slice, page or service is absent, the shared empty array is returned, so the result keeps its
 * identity and causes no needless render.
 */
export const getStories =
  (pageType: string, service: string) =>
  (state: { readonly stories?: StoriesState }): readonly Story[] =>
    state.stories?.storiesData[pageType]?.[service] ?? EMPTY_STATE.ARRAY;
