import { hideRootLoader, showRootLoader } from '@tavreno/common/frame/state/common/userActions';
import { createAction } from '@reduxjs/toolkit';

/** The loader that lies over all screens. */
export const showLoader = showRootLoader;
export const hideLoader = hideRootLoader;

export interface ShownError {
  /** What failed: the back end's answer may say why. */
  err?: unknown;
  /** Shown in place of what the back end says. */
  errorMessage?: string;
}

/** Tells the seller in a toast that something failed. */
export const showErrorMessage = createAction<ShownError>('SHOW_ERROR_MESSAGE');
