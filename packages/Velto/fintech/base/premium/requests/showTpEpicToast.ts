import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewAdvancedToast, type ToastPayload } from '@tavreno/common/ui/toasts/toastActions';

/** What the back end says when it says something, and else that it went wrong. */
export const showTpEpicToast = (message?: unknown, more: ToastPayload = {}) =>
  showNewAdvancedToast({
    message: textOf(message).trim() || otherServicesStrings.somethingWentWrongError,
    ...more,
  });
