/*
 * Answers a story request by asking the back end for the content, loading its pictures and then
 * handing the stories to the store. A request that isn't wanted is skipped before anything is
 * sent. Success, an empty answer, an error and a skip each end in an action that turns the loader
 * off.
 */
import { from, map, mergeMap, timeout } from 'rxjs';
import { Image } from 'react-native';
import { requestEpic } from '../../../frame/network/requestEpic';
import { defaultHeaders } from '../../../frame/network/requestOptions';
import type { CommonState } from '../../../frame/state/common/commonSlice';
import { isEmpty } from '../../../shared/utilities/isEmpty';
import { getStoriesContentV3 } from '../campaignUrls';
import type { Story, StoryRequest } from './StoriesActions';
import { StoriesActions, StoriesActionTypes } from './StoriesActions';

interface State {
  common: Pick<CommonState, 'user'>;
}

/**
 * Both the body and its list may be null, and either counts as no stories.
 */
type Answer = { data?: readonly Story[] | null } | null;

/**
 * A guest gets stories only where the request has showForLogoutUser set.
 */
const isWanted = (payload: StoryRequest | undefined, state: State): boolean =>
  Boolean(payload?.showForLogoutUser || (!isEmpty(payload) && state.common.user.isLoggedIn));

/** In milliseconds: a phone may wait for a picture for ever. */
const PATIENCE = 30_000;

/** A story starts without waiting for its pictures, so all of them are on the phone before it is offered. */
const loadPictures = (stories: readonly Story[]): Promise<unknown> =>
  Promise.all(
    stories.flatMap(({ fullScreenUrl, contentUrl, foldedImageUrl }) =>
      [fullScreenUrl, contentUrl, foldedImageUrl].map((url) => Image.prefetch(url)),
    ),
  );

export const storiesEpic = requestEpic<StoryRequest, Answer, State>({
  on: StoriesActionTypes.FETCH_STORY_DATA_REQ,
  request: ({ payload }, state, { ajax }) => {
    if (!isWanted(payload, state)) return undefined;
    const { pageType = '', serviceType, campaignType } = payload;
    // The page goes out in capitals, "Home" as HOME, while the store keeps it as it was asked. The
    // time limit covers the pictures alone, since it sits inside the inner stream. An empty list
    // has no pictures to wait for and passes straight through.
    return ajax
      .get<Answer>(getStoriesContentV3(pageType.toUpperCase(), serviceType, campaignType), defaultHeaders)
      .pipe(
        mergeMap((answer) =>
          from(loadPictures(answer.response?.data ?? [])).pipe(
            timeout(PATIENCE),
            map(() => answer),
          ),
        ),
      );
  },
  // The callback hears nothing of a success. No stories is told with two nulls, which sets it
  // apart from an error, though the store gets the same failure action.
  done: (answer, { payload: { pageType = '', serviceType = '', cb } }) => {
    const storiesData = answer?.data;
    if (storiesData && !isEmpty(storiesData))
      return StoriesActions.fetchStoryDataSuccess({
        pageType,
        service: serviceType.toLowerCase(),
        storiesData,
      });
    cb?.(null, null);
    return StoriesActions.fetchStoryDataFailure();
  },
  // A picture that is lost or takes too long ends here too, because its wait is part of the
  // request's stream.
  failed: (error, { payload }) => {
    payload.cb?.(error);
    return StoriesActions.fetchStoryDataFailure();
  },
  // Without this action the loader, which the request turned on, would stay on. The callback isn't
  // called.
  skipped: () => StoriesActions.fetchStoryDataFailure(),
});
