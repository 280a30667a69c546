import type { PartialSellerState as State } from './state/SellerState';
import { UserSelectors } from './UserSelectors';

/** The seller's own picture, in the size that a small circle wants. */
export const getThumbnail = (state: State): string =>
  (UserSelectors.getUserImageUrl(state) ?? '').replace('version', 'thumb_large');
