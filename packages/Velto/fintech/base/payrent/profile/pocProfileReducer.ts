/*
 * Keeps the payer's name and pictures next to the progress of a login. Fetching the pictures and
 * saving the profile each have a loader and an error: the request turns the loader on and drops
 * the old error, and the outcome turns the loader off. The login's defaults come in two nested
 * sets, so an action can clear just the secrets or the whole login. Only the step, number, country
 * code and validity are stored.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { PocProfileActions } from './PocProfileActions';

export interface PocProfileState {
  tenantName: string;
  selectedAvatarImage: string;
  allAvatarImages: readonly string[];
  /** Chosen, and not saved yet. */
  newAvatarImage: string | null;
  /** A picture of the payer's own. */
  imageData: unknown;
  /** The profile is being saved: nothing else can be pressed. */
  showPocLoader: boolean;
  loaders: { readonly allAvatarImagesLoader: boolean; readonly updateProfileLoader: boolean };
  errors: { readonly allAvatarImagesError: unknown; readonly updateProfileError: unknown };

  // The login
  pocLoginState: number;
  mobileNo: string;
  countryCode: string | null;
  isMobileNoValid: boolean;
  /**
   * Held in memory only: otp, password and usePassword aren't among the stored fields, so after a
   * restart they are back at their defaults.
   */
  otp: string;
  password: string;
  usePassword: boolean;
}

/**
 * Spread over a state, this also drops the choice of a password login. So
 * setLoginWithPassword(true) has to come after an action that clears the secrets, not before it.
 */
const NO_SECRETS = { otp: '', password: '', usePassword: false } satisfies Partial<PocProfileState>;

/**
 * Builds on NO_SECRETS, so a full reset covers the secrets too. START spreads this and must be
 * complete, so a required login field without a default fails to compile there.
 */
const NO_LOGIN = {
  ...NO_SECRETS,
  pocLoginState: 1,
  mobileNo: '',
  countryCode: null,
  isMobileNoValid: false,
} satisfies Partial<PocProfileState>;

const START: PocProfileState = {
  ...NO_LOGIN,
  tenantName: '',
  selectedAvatarImage: '',
  allAvatarImages: [],
  newAvatarImage: null,
  imageData: null,
  showPocLoader: false,
  loaders: { allAvatarImagesLoader: false, updateProfileLoader: false },
  errors: { allAvatarImagesError: null, updateProfileError: null },
};

/**
 * With error left out, a request or a success clears the last error. Only the pictures' own
 * entries change, so a save that is under way keeps its loader.
 */
const withAvatars = (state: PocProfileState, isLoading: boolean, error: unknown = null): PocProfileState => ({
  ...state,
  loaders: { ...state.loaders, allAvatarImagesLoader: isLoading },
  errors: { ...state.errors, allAvatarImagesError: error },
});

/**
 * Moves showPocLoader and updateProfileLoader together, so a failure frees the screen just as a
 * success does.
 */
const withUpdate = (state: PocProfileState, isLoading: boolean, error: unknown = null): PocProfileState => ({
  ...state,
  showPocLoader: isLoading,
  loaders: { ...state.loaders, updateProfileLoader: isLoading },
  errors: { ...state.errors, updateProfileError: error },
});

/** The payer's name and picture, and how far their login has come. */
export const pocProfileReducer: Slice<PocProfileState> = {
  reducer: createImmutableReducer<PocProfileState>(START, (on) => {
    on(PocProfileActions.fetchAllAvatarsReq, (state) => withAvatars(state, true));
    on(PocProfileActions.fetchAllAvatarsSuccess, (state, allAvatarImages) => ({
      ...withAvatars(state, false),
      allAvatarImages,
    }));
    // The list from an earlier fetch stays; only a success replaces it.
    on(PocProfileActions.fetchAllAvatarsFailure, (state, error) => withAvatars(state, false, error));
    on(PocProfileActions.setNewAvatar, (state, newAvatarImage) => ({ ...state, newAvatarImage }));
    on(PocProfileActions.updateProfile, (state) => withUpdate(state, true));
    // A field left out keeps its value: { name: 'A' } changes the name and leaves the picture. The
    // chosen picture is dropped only here, so after a failed save it is still there for another
    // try.
    on(PocProfileActions.updateProfileSuccess, (state, { name, avatar }) => ({
      ...withUpdate(state, false),
      tenantName: name ?? state.tenantName,
      selectedAvatarImage: avatar ?? state.selectedAvatarImage,
      newAvatarImage: null,
    }));
    on(PocProfileActions.updateProfileFailure, (state, error) => withUpdate(state, false, error));
    // Replaces both fields at once, and leaves the loaders and a picture not yet saved alone.
    on(PocProfileActions.setNameAndAvatar, (state, { name, avatar }) => ({
      ...state,
      tenantName: name,
      selectedAvatarImage: avatar,
    }));
    on(PocProfileActions.setImageData, (state, imageData) => ({ ...state, imageData }));

    on(PocProfileActions.updateStep, (state, pocLoginState) => ({ ...state, pocLoginState }));
    on(PocProfileActions.updateMobileNo, (state, mobileNo) => ({ ...state, mobileNo }));
    on(PocProfileActions.updateIsMobileNoValid, (state, isMobileNoValid) => ({ ...state, isMobileNoValid }));
    on(PocProfileActions.setCountryCode, (state, countryCode) => ({ ...state, countryCode }));
    on(PocProfileActions.updateOtp, (state, otp) => ({ ...state, otp }));
    on(PocProfileActions.setLoginWithPassword, (state, usePassword) => ({ ...state, usePassword }));
    on(PocProfileActions.updatePassword, (state, password) => ({ ...state, password }));
    // The number, its country code and its validity stay, so the payer can correct the number
    // instead of typing it again.
    on(PocProfileActions.onEditPressed, (state) => ({
      ...state,
      ...NO_SECRETS,
      pocLoginState: NO_LOGIN.pocLoginState,
    }));
    // The step doesn't change, and the payload of loginWithOptionPressed isn't read.
    on([PocProfileActions.loginWithOptionPressed, PocProfileActions.clearLoginData], (state) => ({
      ...state,
      ...NO_SECRETS,
    }));
    // Name and pictures stay, as NO_LOGIN holds login fields only.
    on(PocProfileActions.clearPOCAuthState, (state) => ({ ...state, ...NO_LOGIN }));
  }),
  stored: {
    key: 'pocProfileReducer',
    only: ['pocLoginState', 'mobileNo', 'countryCode', 'isMobileNoValid'],
  },
  onSignOut: 'clear',
};
