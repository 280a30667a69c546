/*
 * Takes an owner from a listing's card to buying: either to the packages on offer, or straight to
 * the order review for a renewal. Both name the place they came from through the same hook fields,
 * in tracking and in navigation, so the two must be changed together.
 */
import { getPackagePricesInfo } from '../../packages/owner/packagePrices';
import { goToOrderReviewScreen } from '../../packages/goToOrderReviewScreen';
import { getPackageDetails } from '../../packages/listingPackage';
import { getPkgNameExpDate, type ListingDiscountRecord } from '../../packages/pricing/listingDiscounts';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC, hookNames } from '../../shared/sellerEvents';
import type { ListingStore, ListingTarget } from '../actions/ListingAction';

const { SERVICE_BUY, SERVICE_PG, SERVICE_SELL, LISTINGS, LISTING_SCREEN_CARD, OWNER_RENEW_BANNER } =
  SELLER_CONSTANTS;
const { LISTINGS_SCREEN } = SCREENS;
const here = { from: LISTINGS_SCREEN, screen: LISTINGS_SCREEN };

/** The packages that an owner can buy for the listing. */
export const openOwnerPackages = ({ listing, service, isCommercial }: ListingTarget): void => {
  const isHome = !isCommercial && service !== SERVICE_PG;
  // Only a home is asked for its trial, as PG and commercial listings are sent with a different
  // source.
  const isTrial = isHome && getPackageDetails(listing).isFreemiumActive;
  const hook = {
    hook_name: isTrial ? hookNames.ribbonBannerUpgrade : hookNames.ribbonBanner,
    hook_screen: LISTINGS,
  };
  // Just the trial's upgrade is tracked here, before the screen changes.
  if (isTrial)
    trackEvent(EC.LISTING_CARD, EA.CLICK, {
      banner_type: 'freemium_ribbon',
      btn: 'upgrade',
      ...here,
      ...hook,
    });
  // Without a navigator nothing opens. A home for sale goes out as the sell service, while a
  // commercial one keeps buy.
  getSellerNavigator()?.navigate('OWNER_PACKAGE_INFO_SCREEN', {
    serviceType: !isCommercial && service === SERVICE_BUY ? SERVICE_SELL : service,
    originalSource: isHome ? LISTING_SCREEN_CARD : 'listing_upgrade_cta',
    from: isHome ? 'listing_ribbon' : LISTINGS_SCREEN,
    isCommercial,
    blockedToggle: true,
    screen: LISTINGS,
    ...hook,
  });
};

/** The order of the listing’s package once more, with the discount for it. */
export const renewPackage = (
  { renewInfo, listingInfo }: ListingDiscountRecord,
  { dispatch, getState }: ListingStore,
): void => {
  const hook = { hook_name: hookNames.ribbonRenewBanner, hook_screen: LISTINGS };
  trackEvent(EC.OWNER_PAYMENT, EA.RENEW_BANNER_CLICKED, { source: LISTING_SCREEN_CARD, ...here, ...hook });
  // Prices are read from the state at the moment of the press, and a package without a type is
  // passed as an empty text.
  goToOrderReviewScreen({
    packagePricesInfo: getPackagePricesInfo(getState()),
    listingInfo,
    packageType: getPkgNameExpDate(renewInfo).packageType ?? '',
    source: OWNER_RENEW_BANNER,
    dispatch,
    screen: LISTINGS,
    hookName: hookNames.ribbonRenewBanner,
    hookScreen: LISTINGS,
  });
};
