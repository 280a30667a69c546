/*
 * Tracks that a banner was seen and records it in the store, so that a later mount finds the key
 * and stays silent while the record lasts.
 */
import { useEffect, useEffectEvent } from 'react';
import { trackEvent } from '../../shared/analytics';
import { EA } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { OwnerOrderReviewSelectors } from '../owner/ownerOrderReview';
import { setCardsSeenInfo } from '../owner/ownerPackageActions';

/** Tells of a banner once, until the home starts anew. */
export const useBannerSeen = (category: string, label?: Readonly<Record<string, string>>): void => {
  const dispatch = useSellerDispatch();
  const key = `${label?.bannerType ?? category}_seen`;
  const isSeen = useSellerSelector((state) => key in OwnerOrderReviewSelectors.getCardSeenInfo(state));
  // An effect event reads the latest label without being a dependency, so a label built anew at
  // each render doesn't run the effect again.
  const tell = useEffectEvent(() => trackEvent(category, EA.SEEN, label));
  useEffect(() => {
    if (isSeen) return;
    tell();
    dispatch(setCardsSeenInfo({ [key]: true }));
  }, [dispatch, isSeen, key]);
};
