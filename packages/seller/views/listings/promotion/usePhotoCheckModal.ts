/*
 * Builds the dialog that tells a seller how many photos a listing still needs, and opens the photo
 * page when the seller confirms. The minimum depends on the kind of promotion, and the title, text
 * and button follow from it and from the count passed in. Events are tracked for Zireruzi listings
 * only; for others the dialog works the same without them.
 */
import { trackEvent } from '../../shared/analytics';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { ListingTarget } from '../actions/ListingAction';
import { useListingStore } from '../actions/useListingStore';
import { pageOfListing } from '../actions/verifyListing';
import { openPhotosWebview } from '../card/listingWebPages';

const { ZIRERUZI_MIN_PHOTOS_REQUIRED, EXPERT_MIN_PHOTOS_REQUIRED, CANCEL: cancelText } = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;
const from = SCREENS.LISTINGS_SCREEN;

const photos = (count: number): string => (count === 1 ? '1 photo' : `${count} photos`);

export const getCheckPhotosModalTitle = (missing: number): string => `Add ${photos(missing)} more`;
export const getCheckPhotosModalText = (minimum: number): string =>
  `A listing that stands out needs at least ${photos(minimum)}.`;
export const getCheckPhotosModalConfirmationText = (missing: number): string =>
  missing === 1 ? 'Add photo' : 'Add photos';

export const minimumOfPhotos = (isZireruzi: boolean): number =>
  isZireruzi ? ZIRERUZI_MIN_PHOTOS_REQUIRED : EXPERT_MIN_PHOTOS_REQUIRED;

/** Says how many photos a listing lacks, and leads to where they are added. */
export const usePhotoCheckModal = () => {
  const store = useListingStore();
  const { navigate } = useSellerNavigation();
  const showPhotoCheckModal = (count: number, target: ListingTarget, isZireruzi: boolean): void => {
    const track = (action: string, label?: Record<string, string>): void => {
      if (isZireruzi) trackEvent(EVENT_CATEGORY.PREMIER, action, label);
    };
    // Shared by the cancel button and a tap beside the dialog, so both are tracked as the same
    // event.
    const cancel = (): void => track(EVENT_ACTION.CANCEL);
    const addPhotos = (): void => {
      const page = pageOfListing(target, store);
      openPhotosWebview(page);
      // The photo page is opened either way, but the start of adding photos is tracked only if
      // `isConnected` holds.
      if (page.isConnected) track(EVENT_ACTION.IMAGES_INITIATED);
    };
    const minimum = minimumOfPhotos(isZireruzi);
    // Nothing holds this above zero, so the dialog is meant for a count below the minimum. If 1 is
    // missing, the title says "Add 1 photo more" and the button "Add photo"; if 2 are, both use
    // the plural.
    const missing = minimum - count;
    navigate('PHOTO_MODAL_SCREEN', {
      dialogTitle: getCheckPhotosModalTitle(missing),
      dialogText: getCheckPhotosModalText(minimum),
      confirmationText: getCheckPhotosModalConfirmationText(missing),
      cancelText,
      confirmButtonWidth: 90,
      onConfirm: addPhotos,
      onCancel: cancel,
      onBackdropPress: cancel,
    });
    track(EVENT_ACTION.IMAGE_MODAL_OPEN, { from, screen: from });
  };
  return { showPhotoCheckModal };
};
