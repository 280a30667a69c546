/*
 * Fetches the stories of a page, checks them, loads their pictures and puts them into the store.
 * The answer passes through a reader first, so what follows works on a list of usable stories.
 * Each way out, be it stories, none, an error or a skip, dispatches an action that switches the
 * loader off.
 */
import { from, map, mergeMap, timeout } from 'rxjs';
import { Image } from 'react-native';
import { requestEpic } from '../../../frame/network/requestEpic';
import { defaultHeaders } from '../../../frame/network/requestOptions';
import type { CommonState } from '../../../frame/state/common/commonSlice';
import { isEmpty } from '../../../shared/utilities/isEmpty';
import { getStoriesContentV3 } from '../campaignUrls';
import { readStories } from '../readCampaigns';
import type { Story, StoryRequest } from './StoriesActions';
import { StoriesActions } from './StoriesActions';

interface State {
  common: Pick<CommonState, 'user'>;
}

const isWanted = (payload: StoryRequest, state: State): boolean =>
  Boolean(payload.showForLogoutUser || (!isEmpty(payload) && state.common.user.isLoggedIn));

/** In milliseconds: a phone may wait for a picture for ever. */
const PATIENCE = 30_000;

/** A story starts without waiting for its pictures, so all of them are on the phone before it is offered. */
const loadPictures = (stories: readonly Story[]): Promise<unknown> =>
  Promise.all(
    stories.flatMap(({ fullScreenUrl, contentUrl, foldedImageUrl }) =>
      [fullScreenUrl, contentUrl, foldedImageUrl].map((url) => Image.prefetch(url)),
    ),
  );

/**
 * The state's type is given in a call of its own, so that the types of the payload and the answer
 * can still be inferred from the options.
 */
const fetchStories = requestEpic.withTypes<State>()({
  on: StoriesActions.fetchStoryDataReq,
  public: true,
  request: ({ payload }, state, { ajax }) => {
    // Returning nothing sends no request and leads to the skipped branch.
    if (!isWanted(payload, state)) return undefined;
    const { pageType = '', serviceType, campaignType } = payload;
    return ajax
      .get<{
        /**
         * Left unknown on purpose of the types: the reader has to judge it. A null entry or one
         * with a number for a picture is dropped, while a text in place of the list makes the
         * request fail.
         */
        data?: unknown;
      } | null>(getStoriesContentV3(pageType.toUpperCase(), serviceType, campaignType), defaultHeaders)
      .pipe(
        map(({ response }) => readStories(response?.data)),
        mergeMap((stories) =>
          from(loadPictures(stories)).pipe(
            timeout(PATIENCE),
            map(() => ({ response: stories })),
          ),
        ),
      );
  },
  // Gets the list that the request wrapped as its response, already read and with its pictures
  // loaded. The service is stored in small letters, RENT as rent, which is how the selector looks
  // it up.
  done: (storiesData, { payload: { pageType = '', serviceType = '', cb } }) => {
    if (storiesData.length)
      return StoriesActions.fetchStoryDataSuccess({
        pageType,
        service: serviceType.toLowerCase(),
        storiesData,
      });
    // Also reached when the reader dropped all entries of a list, not just when the list came
    // empty.
    cb?.(null, null);
    return StoriesActions.fetchStoryDataFailure();
  },
  // Takes errors of the network, the reader and the pictures alike, since they share one stream.
  failed: (error, { payload }) => {
    payload.cb?.(error);
    return StoriesActions.fetchStoryDataFailure();
  },
  // The request action has already set the loader, so a skip has to clear it.
  skipped: () => StoriesActions.fetchStoryDataFailure(),
});

/**
 * A list, because the store takes its epics as one.
 */
export const storiesEpics = [fetchStories];
