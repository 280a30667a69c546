import { pickDocument, type PickedDocument } from '@tavreno/common/platform/documentPicker';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getStoreDispatch } from '../../shared/storeHolder';

/** As Android calls PDF files, and as iOS does. */
const TYPES = ['application/pdf', 'com.adobe.pdf'];

/** Nothing, when none was chosen. Some phones let people choose what they weren't asked for. */
export const pickCertificate = async (): Promise<PickedDocument | undefined> => {
  const file = await pickDocument(TYPES).catch(() => undefined);
  if (!file || TYPES.includes(file.type)) return file;
  getStoreDispatch()(showNewToast(SELLER_CONSTANTS.CERTIFICATE_IS_NO_PDF));
  return undefined;
};
