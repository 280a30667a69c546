import type { FluxAction } from '../action';
import { createImmutableReducer } from '../createImmutableReducer';
import { auth } from './auth';
import { user } from './user';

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

const merge = <State extends object>(state: State, { payload }: FluxAction<Partial<State>>): State => ({
  ...state,
  ...payload,
});

// The callback of HIDE_LOADER runs after the reducers: see callbackAfterLoader.
export const loader = createImmutableReducer(
  { showing: false },
  {
    SHOW_LOADER: (state) => ({ ...state, showing: true }),
    HIDE_LOADER: (state) => ({ ...state, showing: false }),
  },
);

export const onboarding = createImmutableReducer<OnboardingState>(
  { phoneNumber: '', isNewUser: true, showAuth: true, showProfiling: true },
  {
    SET_BASIC_AUTH_DATA: merge,
    DISABLE_ONBOARDING_AUTH: (state) => ({ ...state, showAuth: false }),
    DISABLE_ONBOARDING_PROFILING: (state) => ({ ...state, showProfiling: false, showAuth: false }),
  },
);

export const city = createImmutableReducer<CityState>(
  {},
  {
    SET_SELECTED_CITY_DATA: (_state, { payload }: FluxAction<CityState>) => payload ?? {},
    CLEAR_SELECTED_CITY: () => ({}),
  },
);

export const service = createImmutableReducer<ServiceState>(
  { name: undefined, isPlotSelected: false, isFlatmates: false, isCommercial: false, deeplinkUrl: '' },
  {
    SET_SERVICE_TYPE: merge,
    SET_DEEPLINK_URL: (state, { payload }: FluxAction<{ url?: string }>) => ({
      ...state,
      deeplinkUrl: payload?.url ?? '',
    }),
  },
);

export const filterParams = createImmutableReducer<{ payload?: Fields }>(
  {},
  {
    SET_RECENT_SERACH_PARAMS: (state, { payload }: FluxAction<Fields>) => ({ ...state, payload }),
    CLEAR_RECENT_SERACH_PARAMS: () => ({}),
  },
);

export const truecaller = createImmutableReducer<TruecallerState>(
  {
    isTrueCallerVerified: false,
    skipPressed: false,
    truecallerDetails: { name: '', email: '', phone: '' },
    isTrueCallerPresentOnDevice: false,
  },
  {
    SET_TRUECALLER_STATUS: (state, { payload }: FluxAction<{ status: boolean }>) => ({
      ...state,
      isTrueCallerVerified: payload?.status ?? false,
    }),
    SET_SKIP_PRESSED: (state, { payload }: FluxAction<{ value: boolean }>) => ({
      ...state,
      skipPressed: payload?.value ?? false,
    }),
    SET_TRUECALLER_DETAILS: merge,
    SET_TRUECALLER_ON_DEVICE_STATUS: merge,
  },
);

/** Who the user is, and what was chosen last: the same in every bundle, exchanged through the device's storage. */
export const commonReducers = { auth, user, loader, onboarding, city, service, filterParams };
