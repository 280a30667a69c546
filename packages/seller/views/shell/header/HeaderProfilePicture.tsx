/*
 * Draws the seller's thumbnail at size 16 and follows its changes in the store.
 */
import { ProfilePicture } from '../../shared/ProfilePicture';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getThumbnail } from '../../shared/getThumbnail';

export const HeaderProfilePicture = () => (
  <ProfilePicture picUrl={useSellerSelector(getThumbnail)} size={16} />
);
