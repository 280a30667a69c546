import { createAction } from '@reduxjs/toolkit';

export interface DigioRequest {
  /** The page on which the seller proves who they are. */
  url: string;
  requestId: string;
}

export interface DigioUrlRequest {
  userUUid: string;
  profileUUid: string;
  /** Where that page leads at its end. */
  redirectionURL: string;
  /** Called once: with what went wrong, or with nothing once the page can be opened. */
  callback: (error: unknown, request?: DigioRequest) => void;
}

export interface DoneCheck {
  /** What the page said. The back end looks for itself. */
  status: string;
  source?: string;
  /** Of a verification that the web site began, for a new listing. */
  requestIdWeb?: string;
}

export const fetchDigioUrl = createAction<DigioUrlRequest>('FETCH_DIGIO_URL_SELLER_E_KYC');
export const fetchKycUrlSuccess = createAction<DigioRequest>('FETCH_KYC_URL_SUCCESS');
export const fetchKycDoneStatus = createAction<DoneCheck>('FETCH_KYC_DONE_STATUS');
export const fetchSellerKycSuccess = createAction<boolean>('FETCH_SELLER_KYC_SUCCESS');
export const fetchSellerKycFailure = createAction('FETCH_SELLER_KYC_FAILURE');
/** Is this seller verified, and do they have to be? */
export const fetchKycStatus = createAction(
  'FETCH_KYC_STATUS',
  /** With `fromWebview` a listing has just been posted, and something follows it. */
  (payload: { fromWebview?: boolean } = {}) => ({ payload }),
);
export const saveKycStatus = createAction<{ showKyc?: boolean; error?: unknown }>('SAVE_KYC_STATUS');
export const saveKycWarningShown = createAction('UPDATE_KYC_WARNING_SHOWN');
export const savehomecard = createAction<{ homeCard: boolean }>('SAVE_HOME_CARD_STATUS');
