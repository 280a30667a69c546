import { createAction } from '@reduxjs/toolkit';
import type { PickedDocument } from '@tavreno/common/platform/documentPicker';

/** A broker's registration with the authority of their state, under the back end's names. */
export interface ReraCertificate {
  /** Where the document lies. */
  absolute_url: string;
  rera_number: string;
  state: string;
  start_date?: string;
  end_date: string;
  /** Whose it is. Only one that was saved here has it. */
  profile_uuid?: string;
}

export const uploadReraCertificate = createAction<{ file: PickedDocument; onUploadSuccess: () => void }>(
  'UPLOAD_RERA_CERTIFICATE',
);
export const updateBrokersReraDetail = createAction<{
  reraCertificate: ReraCertificate;
  onUploadSuccess: () => void;
}>('UPDATE_BROKER_RERA_DETAIL');
export const setReraCertificateData = createAction<ReraCertificate>('SET_RERA_CERTIFICATE_DATA');
export const setReraUploadFailedMessage = createAction(
  'SET_RERA_UPLOAD_FAILED_MESSAGE',
  (message: string = '') => ({ payload: message }),
);
export const setReraUploadSuccess = createAction('SET_RERA_UPLOAD_SUCCESS', (isDone: boolean = false) => ({
  payload: isDone,
}));
/** Is this a broker who has a certificate, or who is to add one? */
export const getCheckReraTabVisibility = createAction('CHECK_RERA_TAB_VISIBILITY');
export const showReraCertificateCard = createAction(
  'SHOW_RERA_CERTIFICATE_CARD',
  (isShown: boolean = false) => ({ payload: isShown }),
);
