/*
 * Fetches a listing's photos, counts the public ones and either goes on or opens the photo dialog.
 * The verdict is passed along with the fetch as a callback, wrapped by `useWhileInFront` so that a
 * late answer does nothing once the seller has left.
 */
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import type { ListingTarget } from '../actions/ListingAction';
import { initFetchPropertyImages } from '../listingActions';
import { minimumOfPhotos, usePhotoCheckModal } from './usePhotoCheckModal';
import { useWhileInFront } from './useWhileInFront';

/** Goes on with a listing that has photos enough to stand out. Private ones don't count. */
export const useCanBoostListing = (target: ListingTarget) => {
  const dispatch = useSellerDispatch();
  const whileInFront = useWhileInFront();
  const { showPhotoCheckModal } = usePhotoCheckModal();
  return (goOn: () => void, isZireruzi = false): void => {
    const { listing, service: type, isCommercial } = target;
    const judge = whileInFront((images: readonly object[]) => {
      // Of three photos with one private, 2 count; reaching the minimum exactly is enough.
      const count = images.filter((image) => !fieldsOf(image).is_private).length;
      if (count >= minimumOfPhotos(isZireruzi)) goOn();
      else showPhotoCheckModal(count, target, isZireruzi);
    });
    dispatch(initFetchPropertyImages({ id: listing.id, type, isCommercial, callbackToListingsPage: judge }));
  };
};
