import { createAction } from '@reduxjs/toolkit';
import type { PickedDocument } from '@tavreno/common/platform/documentPicker';
import { createWaitingAction } from '../state/createWaitingAction';
import type { PayeeRequest } from '../state/pocTypes';

const PREFIX = 'UPLOAD_DOCUMENT_';

export const DocumentUploadActionTypes = {
  FETCH_DOCUMENT_EXISTS: `${PREFIX}FETCH_DOCUMENT_EXISTS`,
  UPLOAD_DOCUMENT_REQ: `${PREFIX}UPLOAD_DOCUMENT_REQ`,
  UPLOAD_DOCUMENT_SUCCESS: `${PREFIX}UPLOAD_DOCUMENT_SUCCESS`,
  UPLOAD_DOCUMENT_FAILURE: `${PREFIX}UPLOAD_DOCUMENT_FAILURE`,
  FOCUS_WHILE_NAVIGATING_BACK: `${PREFIX}FOCUS_WHILE_NAVIGATING_BACK`,
} as const;

const Types = DocumentUploadActionTypes;

export interface DocumentCheck {
  /** The payment waits for a document. */
  readonly uploadRequired: boolean;
  /** Who will take the payment: a code of `paymentGateway`. */
  readonly paymentGateway?: string;
}

export interface DocumentUpload extends PayeeRequest {
  readonly file: PickedDocument;
  /** What the form asked for, by the field's name. */
  readonly details: Readonly<Record<string, string>>;
}

export const DocumentUploadActions = {
  checkIfDocumentExists: createWaitingAction<PayeeRequest, DocumentCheck>(Types.FETCH_DOCUMENT_EXISTS),
  uploadDocument: createWaitingAction<DocumentUpload, unknown>(Types.UPLOAD_DOCUMENT_REQ),
  uploadDocumentSuccess: createAction<unknown>(Types.UPLOAD_DOCUMENT_SUCCESS),
  uploadDocumentFailure: createAction<unknown>(Types.UPLOAD_DOCUMENT_FAILURE),
  /** The amount gets the focus when the payer comes back to it. */
  documentUploadAmountFocus: createAction<boolean>(Types.FOCUS_WHILE_NAVIGATING_BACK),
};
