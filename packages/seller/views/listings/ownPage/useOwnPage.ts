/*
 * Gives a page its stored listing and starts the loads that fill it: details at the start and when
 * they go stale, photos after each new record, enquiries once the sector is known. Answers come
 * back through the store, so they show on a later render.
 */
import { useEffect, useEffectEvent } from 'react';
import { stopTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { useTryOnline } from '@tavreno/common/frame/network/useTryOnline';
import { readPropertyLeads } from '../../leads/leadActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { initFetchPropertyDetails, initFetchPropertyImages } from '../listingActions';
import type { PagePlace } from './ownPageActions';
import { PropDetailsSelectors } from './propDetails';

/** A listing as its page shows it: at once, if it was seen before, and anew after each of its changes. */
export const useOwnPage = ({ id, type, isCommercial: told }: PagePlace) => {
  const dispatch = useSellerDispatch();
  const { propertyData, images, error, isGone, isStale } = useSellerSelector((state) =>
    PropDetailsSelectors.getPropertyObject(state, { id, type, isCommercial: told }),
  );
  // A link doesn't tell it, the details do.
  const isCommercial = told ?? propertyData?.is_commercial;
  // Carries the sector once it is learnt, so later loads ask for the right one.
  const place = { id, type, isCommercial };
  const isPlaced = isCommercial !== undefined;

  const load = (): void =>
    void dispatch(
      initFetchPropertyDetails({ ...place, source: SELLER_CONSTANTS.SCREEN_NAME_PROPERTY_DETAILS }),
    );
  // The effect event sees the latest place without being a dependency, so learning the sector
  // doesn't load the details again.
  const loadAtStart = useEffectEvent(load);
  useEffect(() => loadAtStart(), []);
  useEffect(() => {
    // The request itself sets isStale to false in the store, so the next change can set this off
    // again.
    if (isStale) loadAtStart();
  }, [isStale]);

  const loadPhotos = (): void => void dispatch(initFetchPropertyImages(place));
  const photosFollow = useEffectEvent(loadPhotos);
  useEffect(() => {
    if (!propertyData) return;
    stopTrace(TraceKeys.LISTING_DETAIL);
    photosFollow();
  }, [propertyData]);
  useTryOnline(propertyData !== undefined && images === undefined, loadPhotos);
  const loadEnquiries = useEffectEvent(() => void dispatch(readPropertyLeads({ ...place, page: 1 })));
  useEffect(() => {
    // For a link this turns true when the details come.
    if (isPlaced) loadEnquiries();
  }, [isPlaced]);

  return { listing: propertyData, images, hasFailed: error === true, isGone, place, load };
};
