import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { md5OfFile } from '@tavreno/common/platform/photoFiles';
import type { PickedPhoto } from '@tavreno/common/platform/photoPicker';
import { isIos } from '@tavreno/common/platform/platform';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../../shared/state/SellerState';
import { uploadErrorImage, type SVErrorImage } from '../selfVerificationActions';

interface Report {
  /** Of the listing. */
  id: string;
  token: string | null;
  /** The place of the first in the report. */
  firstIndex: number;
}

export const getPickedImagePath = ({ uri = '' }: Partial<PickedPhoto> = {}): string =>
  uri.replace(/^file:\/\//, '');

/** Sends pictures up, each by itself, and ends when none is on its way any more. Who fails is told by a toast. */
export const onErrorImagesPicked = async (
  photos: readonly PickedPhoto[],
  { id, token, firstIndex }: Report,
  dispatch: Dispatch<SellerState>,
): Promise<void> => {
  const send = async (photo: PickedPhoto, index: number): Promise<void> => {
    const path = getPickedImagePath(photo);
    let md5: string;
    try {
      md5 = await md5OfFile(path);
    } catch {
      dispatch(showNewToast(SELLER_CONSTANTS.ERROR_MESSAGE));
      return;
    }
    const imageURL = isIos() ? path : photo.uri;
    const body: SVErrorImage = { md5, imageURL, id, token, type: photo.type, index: firstIndex + index };
    await createPromiseDispatch(uploadErrorImage, dispatch, { body }).catch(() => {});
  };
  await Promise.all(photos.map(send));
};
