import { createAction } from '@reduxjs/toolkit';
import type { BulkIds } from '@tavreno/common/domain/listings/bulkHomes';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';

// What the seeker's screens tell the rest of the app. Their searches and places have actions of their own.

/** Homes by their ids. It answers with them; from a link it leads to their page, too. */
export const bulkDedicatedFetch = createAction<
  BulkIds & {
    pageType?: string;
    serviceName?: string;
    fromDeepLink?: boolean;
    redirectAfterFetch?: boolean;
  } & Partial<Answering<readonly ListingHit[]>>
>('FETCH_BULK_DEDICATED_DATA');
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
