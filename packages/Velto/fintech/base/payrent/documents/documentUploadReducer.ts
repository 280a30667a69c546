/*
 * Keeps how the latest upload stands. A new upload wipes the outcome of the one before, and
 * success or failure ends it. The focus flag shares the slice but changes on its own.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { DocumentUploadActions } from './DocumentUploadActions';

export interface DocumentUploadState {
  /**
   * True from the request until success or failure; both have to clear it.
   */
  isDocumentUploading: boolean;
  /**
   * Falls back to false as soon as another upload begins.
   */
  isDocumentUploaded: boolean;
  /**
   * Null unless the latest upload failed; then it holds what the failure action carried.
   */
  error: unknown;
  isFocusInput: boolean;
}

/** A document that a payment waits for. */
export const documentUploadReducer: Slice<DocumentUploadState> = {
  reducer: createImmutableReducer<DocumentUploadState>(
    { isDocumentUploading: false, isDocumentUploaded: false, error: null, isFocusInput: false },
    (on) => {
      on(DocumentUploadActions.uploadDocument, (state) => ({
        ...state,
        isDocumentUploading: true,
        isDocumentUploaded: false,
        error: null,
      }));
      on(DocumentUploadActions.uploadDocumentSuccess, (state) => ({
        ...state,
        isDocumentUploading: false,
        isDocumentUploaded: true,
      }));
      on(DocumentUploadActions.uploadDocumentFailure, (state, error) => ({
        ...state,
        isDocumentUploading: false,
        error,
      }));
      on(DocumentUploadActions.documentUploadAmountFocus, (state, isFocusInput) => ({
        ...state,
        isFocusInput,
      }));
    },
  ),
  onSignOut: 'clear',
};
