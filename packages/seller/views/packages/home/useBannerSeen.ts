import { useEffect, useEffectEvent } from 'react';
import { trackEvent } from '../../shared/analytics';
import { EA } from '../../shared/sellerEvents';

/** Tells once that a banner has come. */
export const useBannerSeen = (category: string, label?: Readonly<Record<string, unknown>>): void => {
  const tell = useEffectEvent(() => trackEvent(category, EA.SEEN, label));
  useEffect(() => tell(), []);
};
