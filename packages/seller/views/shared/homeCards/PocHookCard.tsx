/*
 * Shows the home's campaigns when the selector allows it and records that they were seen. The same
 * flag drives both, so the seen event is not sent for a hidden banner.
 */
import { useEffect } from 'react';
import { HOOKS_PAGES } from '@tavreno/common/shared/constants/campaigns';
import { trackEvent } from '../analytics';
import { EA, EC } from '../sellerEvents';
import { useSellerSelector } from '../state/useSellerSelector';
import { PageHooks } from './PageHooks';
import { PocHookSelectors } from './PocHookSelectors';

/** The campaigns of the home. */
export const PocHookCard = () => {
  const isVisible = useSellerSelector(PocHookSelectors.shouldPocHookVisible);
  // Runs after the first render and whenever the flag changes, so further renders of a visible
  // banner send no second event.
  useEffect(() => {
    if (isVisible) trackEvent(EC.SELLER_HOME_PAGE, EA.POC_BANNER_SEEN);
  }, [isVisible]);
  return (
    isVisible && (
      <PageHooks
        category={EC.SELLER_HOME_PAGE}
        containerStyle={{ marginHorizontal: 16 }}
        page={HOOKS_PAGES.SELLER_HOME_PAGE}
      />
    )
  );
};
