/*
 * Finds the package in use and its balance of pinnings, and guards whatever would spend one.
 * Callers pass their next step to `ifAnyLeft`, which runs it at once or tracks the reached limit
 * and opens the limit sheet.
 */
import { BrokerPackagesSelectors } from '../../packages/broker/brokerPackages';
import { usePackageFinder } from '../../packages/myPackages/usePackageFinder';
import { usePinningLimitSheets } from '../../packages/renewal/usePinningLimitSheets';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerSelector } from '../../shared/state/useSellerSelector';

const { EVENT_ACTION, EVENT_CATEGORY } = Analytics;

/** The package that is being used. What wants a pinning asks it first: without any left, the broker is told so. */
export const usePinningPackage = () => {
  const opportunityId = useSellerSelector(BrokerPackagesSelectors.getCurrentOpportunityId);
  const found = usePackageFinder({ packageId: opportunityId });
  const { openLimitModal } = usePinningLimitSheets(String(opportunityId));
  // A package that isn't found counts as having 0 left, so `ifAnyLeft` opens the limit sheet then,
  // too.
  const slotsBalance = found?.slotsBalance ?? 0;
  const ifAnyLeft = (goOn: () => void): void => {
    if (slotsBalance > 0) return goOn();
    const action = EVENT_ACTION.NEW_PINNING('viewed', SELLER_CONSTANTS.PACKAGES_LIMIT_REACHED);
    trackEvent(EVENT_CATEGORY.NP_PINNING_DIY, action, { opportunityId });
    openLimitModal();
  };
  return { opportunityId, found, slotsBalance, ifAnyLeft };
};
