/*
 * Records the click on a listing's upgrade button and then opens the screen with packages for that
 * listing.
 */
import type { ListingTarget } from '../../listings/actions/ListingAction';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';

/**
 * Two different constants share the name OWNER_DASHBOARD, hence the new names.
 */
const { OWNER_DASHBOARD: source, SERVICE_BUY, SERVICE_SELL } = SELLER_CONSTANTS;
const { OWNER_DASHBOARD: screen } = SCREENS;

/** What an owner can buy for a listing, from their home. */
export const openPackagesForListing = ({ listing: { id }, service, isCommercial }: ListingTarget): void => {
  trackEvent(EC.LISTING_CARD, EA.CLICK, { btn: 'upgrade', listing_id: String(id), screen });
  // A home with SERVICE_BUY goes out as SERVICE_SELL, while a commercial listing keeps its
  // service. Without a navigator nothing opens, though the click is already recorded.
  getSellerNavigator()?.navigate('OWNER_PACKAGE_INFO_SCREEN', {
    serviceType: !isCommercial && service === SERVICE_BUY ? SERVICE_SELL : service,
    originalSource: source,
    from: screen,
    isCommercial,
    blockedToggle: true,
    screen,
    hook_name: source,
    hook_screen: screen,
  });
};
