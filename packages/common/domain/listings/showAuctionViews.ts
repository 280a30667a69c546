import { isResaleProp } from './listingFields';

/** A bank sells it to whoever offers most: that is said in place of "Verified". */
export const showAuctionViews = (isAuctionFlat: unknown, type: unknown): boolean =>
  isAuctionFlat === true && isResaleProp({ type });
