/*
 * Names the changes to onboarding, city, service, last search and Truecaller state;
 * `commonReducers` gives them their effect. Payload types are borrowed from the state shapes
 * there, and that import is type-only, so the two modules form no cycle at run time.
 */
import { createAction } from '@reduxjs/toolkit';
import type { CityState, OnboardingState, ServiceState, TruecallerState } from './commonReducers';

export const setBasicAuthData = createAction<Partial<OnboardingState>>('SET_BASIC_AUTH_DATA');
export const disableOnboardingAuth = createAction('DISABLE_ONBOARDING_AUTH');
/**
 * Switches `showAuth` off as well.
 */
export const disableOnboardingProfiling = createAction('DISABLE_ONBOARDING_PROFILING');

/**
 * The city is replaced whole, not merged, so send every field that is to stay.
 */
export const setSelectedCityData = createAction<CityState>('SET_SELECTED_CITY_DATA');
export const clearSelectedCity = createAction('CLEAR_SELECTED_CITY');

export const setServiceType = createAction<Partial<ServiceState>>('SET_SERVICE_TYPE');
export const setDeeplinkUrl = createAction<{ url?: string }>('SET_DEEPLINK_URL');

// Spelled so in what other code sends.
export const setRecentSearchParams = createAction<Record<string, unknown>>('SET_RECENT_SERACH_PARAMS');
export const clearRecentSearchParams = createAction('CLEAR_RECENT_SERACH_PARAMS');

/**
 * Not the same action as `POC_LOGIN/SET_TRUECALLER_STATUS`; the `truecaller` reducer listens to
 * this one.
 */
export const setTruecallerStatus = createAction<{ status: boolean }>('SET_TRUECALLER_STATUS');
export const setSkipPressed = createAction<{ value: boolean }>('SET_SKIP_PRESSED');
export const setTruecallerDetails =
  createAction<Pick<TruecallerState, 'truecallerDetails'>>('SET_TRUECALLER_DETAILS');
export const setTruecallerOnDeviceStatus = createAction<Pick<TruecallerState, 'isTrueCallerPresentOnDevice'>>(
  'SET_TRUECALLER_ON_DEVICE_STATUS',
);
