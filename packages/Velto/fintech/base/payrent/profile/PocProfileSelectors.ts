/*
 * Reads the payer's profile from the store, and copes with a state or slice that isn't there yet.
 * The name, the selected picture and the list of pictures then fall back to shared constants; the
 * other selectors give undefined, which their callers have to allow for.
 */
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PocProfileState } from './pocProfileReducer';

type State = { readonly pocProfileReducer?: Partial<PocProfileState> } | undefined;

/**
 * Makes a selector for one field, with the result typed by the field's name.
 */
const profile =
  <Name extends keyof PocProfileState>(name: Name) =>
  (state: State): PocProfileState[Name] | undefined =>
    state?.pocProfileReducer?.[name];

export const PocProfileSelectors = {
  getTenantName: (state: State): string => state?.pocProfileReducer?.tenantName ?? EMPTY_STATE.STRING,
  // One shared array, not a new [] on each call, so an unchanged state gives an equal reference
  // and doesn't redraw its readers.
  getAllAvatarImages: (state: State): readonly string[] =>
    state?.pocProfileReducer?.allAvatarImages ?? EMPTY_STATE.ARRAY,
  getSelectedAvatarImage: (state: State): string =>
    state?.pocProfileReducer?.selectedAvatarImage ?? EMPTY_STATE.STRING,
  getNewAvatarImage: profile('newAvatarImage'),
  getAllAvatarImagesLoader: (state: State) => state?.pocProfileReducer?.loaders?.allAvatarImagesLoader,
  getUpdateProfileLoader: (state: State) => state?.pocProfileReducer?.loaders?.updateProfileLoader,
  getAllAvatarImagesError: (state: State) => state?.pocProfileReducer?.errors?.allAvatarImagesError,
  getUpdateProfileError: (state: State) => state?.pocProfileReducer?.errors?.updateProfileError,
  getShowPocLoader: profile('showPocLoader'),
  getImageData: profile('imageData'),
};
