/*
 * Turns the actions of `commonActions` and those of the root loader into new state, one small
 * reducer per slice, and gathers them with `auth` and `user` into the map that `commonSlice`
 * combines. A slice added to that map becomes part of `CommonState`, whose exchanged record leaves
 * out `auth` and `loader`. `truecaller` stands outside the map and so is no part of the `common`
 * state.
 */
import { createImmutableReducer } from '../createImmutableReducer';
import { auth } from './auth';
import {
  clearRecentSearchParams,
  clearSelectedCity,
  disableOnboardingAuth,
  disableOnboardingProfiling,
  setBasicAuthData,
  setDeeplinkUrl,
  setRecentSearchParams,
  setSelectedCityData,
  setServiceType,
  setSkipPressed,
  setTruecallerDetails,
  setTruecallerOnDeviceStatus,
  setTruecallerStatus,
} from './commonActions';
import { user } from './user';
import { hideRootLoader, showRootLoader } from './userActions';

type Fields = Record<string, unknown>;

export interface CityState {
  uuid?: string;
  city?: string;
  city_uuid?: string;
  [field: string]: unknown;
}

export interface OnboardingState {
  phoneNumber: string;
  isNewUser: boolean;
  showAuth: boolean;
  showProfiling: boolean;
}

export interface ServiceState {
  name: string | undefined;
  isPlotSelected: boolean;
  isFlatmates: boolean;
  isCommercial: boolean;
  deeplinkUrl: string;
}

export interface TruecallerState {
  isTrueCallerVerified: boolean;
  skipPressed: boolean;
  truecallerDetails: { name: string; email: string; phone: string };
  isTrueCallerPresentOnDevice: boolean;
}

// The callback of HIDE_LOADER runs after the reducers: see callbackAfterLoader.
export const loader = createImmutableReducer({ showing: false }, (on) => {
  on(showRootLoader, (state) => ({ ...state, showing: true }));
  on(hideRootLoader, (state) => ({ ...state, showing: false }));
});

export const onboarding = createImmutableReducer<OnboardingState>(
  { phoneNumber: '', isNewUser: true, showAuth: true, showProfiling: true },
  (on) => {
    on(setBasicAuthData, (state, told) => ({ ...state, ...told }));
    on(disableOnboardingAuth, (state) => ({ ...state, showAuth: false }));
    // Auth goes with profiling: both end up false, whereas disabling auth alone leaves
    // `showProfiling` as it was.
    on(disableOnboardingProfiling, (state) => ({ ...state, showProfiling: false, showAuth: false }));
  },
);

export const city = createImmutableReducer<CityState>({}, (on) => {
  // Nothing of the old state is spread in, or else a `city_uuid` of the earlier city could linger
  // beside the name of the new one.
  on(setSelectedCityData, (_state, chosen) => chosen);
  on(clearSelectedCity, () => ({}));
});

export const service = createImmutableReducer<ServiceState>(
  { name: undefined, isPlotSelected: false, isFlatmates: false, isCommercial: false, deeplinkUrl: '' },
  (on) => {
    // Flags that aren't sent keep their value: `{ isFlatmates: true }` leaves an earlier
    // `isCommercial: true` standing unless the sender turns it off too.
    on(setServiceType, (state, chosen) => ({ ...state, ...chosen }));
    // A payload without `url` clears the link.
    on(setDeeplinkUrl, (state, { url = '' }) => ({ ...state, deeplinkUrl: url }));
  },
);

export const filterParams = createImmutableReducer<{ payload?: Fields }>({}, (on) => {
  // The search sits whole under one key and replaces the one before: `{ a: 1 }` and then `{ b: 2
  // }` leave `{ payload: { b: 2 } }`.
  on(setRecentSearchParams, (state, payload) => ({ ...state, payload }));
  on(clearRecentSearchParams, () => ({}));
});

export const truecaller = createImmutableReducer<TruecallerState>(
  {
    isTrueCallerVerified: false,
    skipPressed: false,
    truecallerDetails: { name: '', email: '', phone: '' },
    isTrueCallerPresentOnDevice: false,
  },
  (on) => {
    // `status` has another name in the state, so this payload can't simply be spread like those of
    // the last handler.
    on(setTruecallerStatus, (state, { status }) => ({ ...state, isTrueCallerVerified: status }));
    on(setSkipPressed, (state, { value }) => ({ ...state, skipPressed: value }));
    // The merge is shallow: `truecallerDetails` is swapped as a whole, so a new one must carry all
    // three texts.
    on([setTruecallerDetails, setTruecallerOnDeviceStatus], (state, told: Partial<TruecallerState>) => ({
      ...state,
      ...told,
    }));
  },
);

/** Who the user is, and what was chosen last: the same in every bundle, exchanged through the device's storage. */
export const commonReducers = { auth, user, loader, onboarding, city, service, filterParams };
