/*
 * Holds what the video story player shows: its stories, the index it is at, its floating player
 * and the service it belongs to. A new config replaces the stories and starts over at index 0,
 * while the slice's other actions change one field each. An action from the shared stories domain
 * can also send the index back to 0. A sign-out clears all of it.
 */
import { createAction } from '@reduxjs/toolkit';
import { StoriesActions } from '@tavreno/common/domain/campaigns/stories/StoriesActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';

const PREFIX = 'VIDEOSTORY/';

export const VideoStoryActionTypes = {
  SET_STORY_CONFIG: `${PREFIX}SET_STORY_CONFIG`,
  SET_SHOW_STORY_PIP: `${PREFIX}SET_SHOW_STORY_PIP`,
  SET_HIDDEN_LEFT: `${PREFIX}SET_HIDDEN_LEFT`,
  SET_IS_STORY_INACTIVE: `${PREFIX}SET_IS_STORY_INACTIVE`,
  SET_FOLDED_VIDEO_STORY_INDEX: `${PREFIX}SET_FOLDED_VIDEO_STORY_INDEX`,
  SET_STORY_SERVICE: `${PREFIX}SET_STORY_SERVICE`,
} as const;

export const STORY_STATE = { ACTIVE: 'ACTIVE', DISABLED: 'DISABLED' } as const;
export type StoryState = (typeof STORY_STATE)[keyof typeof STORY_STATE];

export interface VideoStoryState {
  data: readonly unknown[];
  /** The small player that floats over a page. */
  showPip: boolean;
  /**
   * Null until an action sets it, and an action may set it back to null.
   */
  hiddenLeft: boolean | null;
  storyState: StoryState;
  folderStoryActiveIndex: number;
  storyService?: string;
}

const Types = VideoStoryActionTypes;

const START: VideoStoryState = {
  data: [],
  showPip: true,
  hiddenLeft: null,
  storyState: STORY_STATE.ACTIVE,
  folderStoryActiveIndex: 0,
};

export const VideoStoryActions = {
  setStoryConfig: createAction<Partial<Pick<VideoStoryState, 'data' | 'storyState'>>>(Types.SET_STORY_CONFIG),
  setShowStoryPip: createAction<boolean>(Types.SET_SHOW_STORY_PIP),
  setHiddenLeft: createAction<boolean | null>(Types.SET_HIDDEN_LEFT),
  setIsStoryInactive: createAction<StoryState>(Types.SET_IS_STORY_INACTIVE),
  setFoldedVideoStoryIndex: createAction<number>(Types.SET_FOLDED_VIDEO_STORY_INDEX),
  setStoryService: createAction<unknown>(Types.SET_STORY_SERVICE),
};

const Actions = VideoStoryActions;

/** The player of video stories: what it plays, where it floats and how far it has got. */
export const videoStoryConfig: Slice<VideoStoryState> = {
  reducer: createImmutableReducer(START, (on) => {
    // A config that brings stories but no storyState is DISABLED too, so the sender has to name
    // ACTIVE. The floating player comes back even if it was hidden before, but hiddenLeft and
    // storyService keep their values.
    on(Actions.setStoryConfig, (state, { data = [], storyState = STORY_STATE.DISABLED }) => ({
      ...state,
      data,
      storyState,
      showPip: true,
      folderStoryActiveIndex: 0,
    }));
    on(Actions.setShowStoryPip, (state, showPip) => ({ ...state, showPip }));
    on(Actions.setHiddenLeft, (state, hiddenLeft) => ({ ...state, hiddenLeft }));
    // The payload is the state itself and not a flag: sending ACTIVE turns the player on again.
    on(Actions.setIsStoryInactive, (state, storyState) => ({ ...state, storyState }));
    on(Actions.setFoldedVideoStoryIndex, (state, index) => ({ ...state, folderStoryActiveIndex: index }));
    // Stored in lower case, so "Rent" and "RENT" both become "rent". A payload that isn't a string
    // removes the service set before.
    on(Actions.setStoryService, (state, service) => ({
      ...state,
      storyService: typeof service === 'string' ? service.toLowerCase() : undefined,
    }));
    // The stories of the rent page start from the first one.
    on(StoriesActions.setShowStoryOnRent, (state, isShown) =>
      isShown ? { ...state, folderStoryActiveIndex: 0 } : state,
    );
  }),
  onSignOut: 'clear',
};
