import { createAction } from '@reduxjs/toolkit';
import { hideRootLoader, showRootLoader } from '@tavreno/common/frame/state/common/userActions';

/** The loader that lies over all screens. */
export const showLoader = showRootLoader;
export const hideLoader = hideRootLoader;

export interface ShownError {
  /** What failed: the back end's answer may say why. */
  err?: unknown;
  /** Shown in place of what the back end says. */
  errorMessage?: string;
}

/** Tells the seller that something failed. */
export const showErrorMessage = createAction<ShownError>('SHOW_ERROR_MESSAGE');

/** Asks anew for what the seller home shows. */
export const initFetchHpData = createAction('INIT_FETCH_HP_DATA');

type Source = { source?: string } | undefined;

/** After somebody's details have come: all that is theirs is asked for anew. */
export const updateLastVersionAndSyncAppData = createAction<Source>('UPDATE_LAST_VERSION_AND_SYNC_APP_DATA');
export const syncAppData = createAction<Source>('SYNC_APP_DATA');
export const syncListings = createAction('SYNC_LISTINGS');
export const syncLeads = createAction<Source>('SYNC_LEADS');
export const syncNewProjects = createAction<Source>('SYNC_NEW_PROJECTS');
export const syncUserData = createAction<Source>('SYNC_USER_DATA');
