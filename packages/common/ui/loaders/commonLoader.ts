import type { CommonState } from '../../frame/state/common/commonSlice';

type LoaderHolder = { common?: Partial<Pick<CommonState, 'loader'>> };

/** The flag that `SHOW_LOADER` and `HIDE_LOADER` turn, for the loader over the whole app. */
export const getLoaderState = (state: LoaderHolder) => state.common?.loader;
export const getLoaderShowing = (state: LoaderHolder): boolean => getLoaderState(state)?.showing ?? false;
