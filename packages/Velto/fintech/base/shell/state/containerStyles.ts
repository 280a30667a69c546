import { createSelector } from '@reduxjs/toolkit';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';

interface Size {
  width: number;
  height: number;
}

export const ContainerStylesActionTypes = {
  SET_CONTAINER_STYLE: 'CONTAINER_STYLE/SET_CONTAINER_STYLE',
} as const;

export const setContainerStyle = ({ width, height }: Partial<Size>) => ({
  type: ContainerStylesActionTypes.SET_CONTAINER_STYLE,
  payload: { width, height },
});

/** The room that the host gives the suite; the whole window, unless it says otherwise. */
export const containerStyles: Slice<Size> = {
  reducer: createImmutableReducer<Size>(
    { height: WINDOW_HEIGHT, width: WINDOW_WIDTH },
    {
      [ContainerStylesActionTypes.SET_CONTAINER_STYLE]: (_state, { payload }: FluxAction<Partial<Size>>) => ({
        height: payload?.height || WINDOW_HEIGHT,
        width: payload?.width || WINDOW_WIDTH,
      }),
    },
  ),
  onSignOut: 'keep',
};

type State = { readonly containerStyles?: Size } | undefined;

export const getContainerStyleState = (state: State): Partial<Size> =>
  state?.containerStyles ?? EMPTY_STATE.OBJECT;

export const getContainerStyles = createSelector([getContainerStyleState], ({ width, height }) => ({
  width,
  height,
}));
