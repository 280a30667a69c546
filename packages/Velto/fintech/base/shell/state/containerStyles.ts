/*
 * Keeps the width and height that the suite has to draw in, beginning with those of the window. An
 * action brings either measure or both, the reducer stores a full pair, and a memoized selector
 * hands that pair to readers. A sign-out leaves it as it is.
 */
import { createAction, createSelector } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import type { PartialSuiteState } from '../../shared/state/SuiteState';

interface Size {
  width: number;
  height: number;
}

export const ContainerStylesActionTypes = {
  SET_CONTAINER_STYLE: 'CONTAINER_STYLE/SET_CONTAINER_STYLE',
} as const;

export const setContainerStyle = createAction(
  ContainerStylesActionTypes.SET_CONTAINER_STYLE,
  ({ width, height }: Partial<Size>) => ({ payload: { width, height } }),
);

/** The room that the host gives the suite; the whole window, unless it says otherwise. */
export const containerStyles: Slice<Size> = {
  reducer: createImmutableReducer<Size>({ height: WINDOW_HEIGHT, width: WINDOW_WIDTH }, (on) => {
    // The old pair is ignored: a measure that is undefined or 0 becomes the window's, not the one
    // set before. So { width: 0, height: 450 } stores the window's width and 450.
    on(setContainerStyle, (_state, { height, width }) => ({
      height: height || WINDOW_HEIGHT,
      width: width || WINDOW_WIDTH,
    }));
  }),
  onSignOut: 'keep',
};

export const getContainerStyleState = (state: PartialSuiteState): Partial<Size> =>
  state?.containerStyles ?? EMPTY_STATE.OBJECT;

export const getContainerStyles = createSelector([getContainerStyleState], ({ width, height }) => ({
  width,
  height,
}));
