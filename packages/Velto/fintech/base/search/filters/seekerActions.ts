import { createAction } from '@reduxjs/toolkit';

// What the seeker's screens tell the rest of the app. Their searches and places have actions of their own.

export const bulkDedicatedFetch = createAction<object>('FETCH_BULK_DEDICATED_DATA');
export const getUserDetails = createAction<object | undefined>('INIT_USER_DETAILS');
export const initFetchAdData = createAction<object | undefined>('INIT_FETCH_AD_DATA');
export const setFailingAnalyticsEvent = createAction<object>('ANALYTICS_FAILING_EVENTS');
export const setLastPage = createAction('SET_LAST_PAGE', (pageName: string) => ({ payload: { pageName } }));
export const fetchContactedProperties = createAction<object | undefined>('FETCH_CONTACTED_PROPERTIES');
export const setContactedProperty = createAction('SET_CONTACTED_PROP', ({ item }: { item: unknown }) => ({
  payload: { item },
}));
export const checkOptInStatus = createAction<object | undefined>('CHECK_OPTIN_STATUS');
export const pushAppOpen = createAction<object | undefined>('PUSH_APP_OPEN');
export const removeAppOpen = createAction<object | undefined>('REMOVE_APP_OPEN');
