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

/** What may follow a posted listing. */
export const MODALS_POST_UPLOAD_LISTING = { EKYC_MODAL: 'ekyc_modal', FRAUD_MODAL: 'fraud_modal' } as const;
export const setModalToShowPostUploadListing = createAction<
  (typeof MODALS_POST_UPLOAD_LISTING)[keyof typeof MODALS_POST_UPLOAD_LISTING]
>('SET_MODAL_TO_SHOW_POST_UPLOAD_LISTING');
