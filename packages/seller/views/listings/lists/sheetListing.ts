import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { SellerState } from '../../shared/state/SellerState';
import { serviceOfListing } from '../card/listingFacts';
import { setSingleListingData } from '../listingActions';
import { listingKey } from '../listingKeys';
import type { ListingRecord } from '../ListingRecord';

/** The listing that is open on a sheet, or was last. */
export const getSheetListing = ({
  listings: { singleListingData: shown },
}: SellerState): ListingRecord | undefined => (shown.id === undefined ? undefined : (shown as ListingRecord));

/** It follows its changes, though no list may have it. `keys`: of its lists. */
export const changeSheetListing = (
  state: SellerState,
  id: number,
  keys: readonly string[],
  changes: Partial<ListingRecord>,
): readonly FluxAction[] => {
  const shown = getSheetListing(state);
  if (shown?.id !== id) return [];
  const key = listingKey(serviceOfListing(shown), shown.is_commercial);
  return keys.includes(key) ? [setSingleListingData({ ...shown, ...changes })] : [];
};
