/*
 * Connects a listing to the figures of its campaign: getOwnerAmSlotInfo finds the slot,
 * campaignKeyOf makes a key from project and slot, and the hook dispatches a fetch when that key
 * changes.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import type { ListingRecord } from '../ListingRecord';
import { campaignKey, fetchHomeAMChartsData } from './campaignActions';
import { getOwnerAmSlotInfo } from './getOwnerAmSlotInfo';

/** Empty, where a listing isn’t advertised. */
export const campaignKeyOf = (listing: ListingRecord | undefined): string => {
  const { visible, projectId, slotId } = getOwnerAmSlotInfo({ listingData: listing });
  return visible && projectId && slotId ? campaignKey(projectId, slotId) : '';
};

/** Asks how the advertisements for a listing fare. Without a listing it asks nothing. */
export const useListingCampaign = (listing: ListingRecord | undefined): void => {
  const dispatch = useSellerDispatch();
  // Reads the listing of the latest render, so that the effect can depend on the key alone. A new
  // listing object with the same project and slot doesn't ask again.
  const ask = useEffectEvent((): void => {
    const { projectId, startDate, endDate, slotId } = getOwnerAmSlotInfo({ listingData: listing });
    if (projectId && slotId)
      dispatch(fetchHomeAMChartsData(projectId, startDate ?? '', endDate ?? '', slotId));
  });
  const key = campaignKeyOf(listing);
  useEffect(() => {
    if (key) ask();
  }, [key]);
};
