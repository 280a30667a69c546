import { StoriesActionTypes } from '@tavreno/common/domain/campaigns/stories/StoriesActions';
import type { FluxAction } from '@tavreno/common/frame/state/action';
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
  hiddenLeft: boolean | null;
  storyState: StoryState;
  folderStoryActiveIndex: number;
  storyService?: string;
}

const Types = VideoStoryActionTypes;

/** Stores the payload as it is under one name. */
const put =
  <Name extends keyof VideoStoryState>(name: Name) =>
  (state: VideoStoryState, { payload }: FluxAction<VideoStoryState[Name]>): VideoStoryState => ({
    ...state,
    [name]: payload,
  });

/** The player of video stories: what it plays, where it floats and how far it has got. */
export const videoStoryConfig: Slice<VideoStoryState> = {
  reducer: createImmutableReducer<VideoStoryState>(
    {
      data: [],
      showPip: true,
      hiddenLeft: null,
      storyState: STORY_STATE.ACTIVE,
      folderStoryActiveIndex: 0,
    },
    {
      [Types.SET_STORY_CONFIG]: (
        state,
        { payload }: FluxAction<Partial<Pick<VideoStoryState, 'data' | 'storyState'>>>,
      ) => ({
        ...state,
        data: payload?.data ?? [],
        storyState: payload?.storyState ?? STORY_STATE.DISABLED,
        showPip: true,
        folderStoryActiveIndex: 0,
      }),
      [Types.SET_SHOW_STORY_PIP]: put('showPip'),
      [Types.SET_HIDDEN_LEFT]: put('hiddenLeft'),
      [Types.SET_IS_STORY_INACTIVE]: put('storyState'),
      [Types.SET_FOLDED_VIDEO_STORY_INDEX]: put('folderStoryActiveIndex'),
      [Types.SET_STORY_SERVICE]: (state, { payload }: FluxAction) => ({
        ...state,
        storyService: typeof payload === 'string' ? payload.toLowerCase() : undefined,
      }),
      // The stories of the rent page start from the first one.
      [StoriesActionTypes.SET_SHOW_STORY_ON_RENT]: (state, { payload }: FluxAction<boolean>) =>
        payload === true ? { ...state, folderStoryActiveIndex: 0 } : state,
    },
  ),
  onSignOut: 'clear',
};
