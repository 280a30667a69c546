import type { Dispatch } from 'redux';
import { pickDocument, type PickedDocument } from '@tavreno/common/platform/documentPicker';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';

/** As Android calls them; the last two are iOS's names for pictures and PDF files. */
const TYPES = ['image/jpeg', 'image/png', 'application/pdf', 'public.image', 'com.adobe.pdf'];

const MIB = 1024 * 1024;

/** A file that our back end takes, or nothing. Some phones let people choose what they weren't asked for. */
export const handleFilePick = async (
  dispatch: Dispatch,
  maxBytes = 2 * MIB,
): Promise<PickedDocument | undefined> => {
  const file = await pickDocument(TYPES).catch(() => undefined);
  if (!file) return undefined;
  if (!TYPES.includes(file.type)) {
    dispatch(showNewToast(otherServicesStrings.fileTypeError));
    return undefined;
  }
  if (file.size > maxBytes) {
    dispatch(showNewToast(otherServicesStrings.fileSizeError(Math.floor(maxBytes / MIB))));
    return undefined;
  }
  return file;
};
