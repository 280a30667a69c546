/*
 * Wraps saveDownload in state for a component: whether a download is running, and the last
 * problem. Either outcome ends in a toast, and startDownload catches a failed save itself, so
 * callers need not handle a rejection.
 */
import { useState } from 'react';
import { saveDownload } from '@tavreno/common/platform/files';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';

const { DOWNLOAD_FAILED, DOWNLOAD_SUCCESSFULLY } = TOAST_MESSAGES;

/** Saves a file where the person finds it, and says whether it has come. */
export const useFileDownload = (url: string, fileName: string) => {
  const dispatch = useSellerDispatch();
  const [error, setError] = useState<unknown>(null);
  const [isDownloading, setDownloading] = useState(false);

  const startDownload = async (): Promise<void> => {
    if (isDownloading) return;
    setDownloading(true);
    setError(null);
    try {
      // A save that answers false is turned into an error, so that it takes the same way as one
      // that rejects: kept in state, and told by one toast.
      if (!(await saveDownload(url, fileName))) throw new Error(DOWNLOAD_FAILED);
      dispatch(showNewToast(DOWNLOAD_SUCCESSFULLY));
    } catch (problem) {
      setError(problem);
      dispatch(showNewToast(DOWNLOAD_FAILED));
    }
    setDownloading(false);
  };

  return { error, isDownloading, startDownload };
};
