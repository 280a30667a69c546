/*
 * Two home banners, one for renewing a package and one for a better one, select their own offer
 * from the store and render nothing when there is none. Both pass it to the same inner component,
 * which reports the banner as seen and, on a press, opens the order review for that listing and
 * package. The source and hook name chosen by the outer banner travel with the order, so the
 * discount and the events point back to the banner that was pressed.
 */
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { goToOrderReviewScreen } from '../../packages/goToOrderReviewScreen';
import { HOME_OFFER_IMAGES } from '../../packages/home/HOME_OFFER_IMAGES';
import { HOME_OFFER_TEXTS } from '../../packages/home/HOME_OFFER_TEXTS';
import { OfferBanner } from '../../packages/home/OfferBanner';
import { useBannerSeen } from '../../packages/home/useBannerSeen';
import { getPackagePricesInfo } from '../../packages/owner/packagePrices';
import { getDisInAptUnits } from '../../packages/pricing/vouchers';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EC, hookNames } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { setLocationProperty } from '../chosen/ownerListingChoice';
import { getRenewalOffer, getUpgradeOffer, type ListingDiscountOffer } from './listingDiscountOffers';

const { OWNER_RENEW_BANNER, OWNER_UPSELL_BANNER } = SELLER_CONSTANTS;
const { RENEW, RENEWAL_TEXT, RENEWAL_TITLE, UPGRADE, UPGRADE_TEXT, UPGRADE_TITLE } = HOME_OFFER_TEXTS;
const { OWNER_DASHBOARD: screen } = SCREENS;

interface DiscountBannerProps {
  offer: ListingDiscountOffer;
  title: string;
  text: string;
  action: string;
  /** Only who comes from there has the discount. */
  source: string;
  hookName: string;
}

/**
 * The outer banners return null before they mount this, so its hooks run just when there is an
 * offer. What is left in texts (title, text and action) goes to OfferBanner untouched.
 */
const DiscountBanner = ({ offer, source, hookName, ...texts }: DiscountBannerProps) => {
  const dispatch = useSellerDispatch();
  const packagePricesInfo = useSellerSelector(getPackagePricesInfo);
  const { listingInfo, packageType } = offer;
  useBannerSeen(EC.DISCOUNT_CAROUSEL, { bannerType: hookName, screen });
  // Category, screen and hook name are the same as in the seen event above, so both can be
  // matched. The id is made a string for the label alone; listingInfo goes on as it is.
  const order = (): void =>
    goToOrderReviewScreen({
      packagePricesInfo,
      listingInfo,
      packageType,
      source,
      dispatch,
      category: EC.DISCOUNT_CAROUSEL,
      screen,
      hookName,
      hookScreen: screen,
      label: { package_type: packageType, banner_type: hookName, listing_id: String(listingInfo.id) },
    });
  return <OfferBanner {...texts} onPress={order} picture={HOME_OFFER_IMAGES.discount} testID={hookName} />;
};

/** Less for who renews the package of a listing. */
export const RenewalBanner = () => {
  const offer = useSellerSelector(getRenewalOffer);
  if (!offer) return null;
  // Renewal names the last day of its discount, as day and month without a year; the upgrade text
  // takes no date.
  const end = writeTime(offer.discount.expiry_date, 'D MMM');
  return (
    <DiscountBanner
      action={RENEW}
      hookName={hookNames.renewBanner}
      offer={offer}
      source={OWNER_RENEW_BANNER}
      text={RENEWAL_TEXT(setLocationProperty(offer.listingInfo), end)}
      title={RENEWAL_TITLE(getDisInAptUnits(offer.discount))}
    />
  );
};

/** Less for who takes a better package for a listing. */
export const UpgradeBanner = () => {
  const offer = useSellerSelector(getUpgradeOffer);
  if (!offer) return null;
  return (
    <DiscountBanner
      action={UPGRADE}
      hookName={hookNames.upsellBanner}
      offer={offer}
      source={OWNER_UPSELL_BANNER}
      text={UPGRADE_TEXT(setLocationProperty(offer.listingInfo))}
      title={UPGRADE_TITLE(getDisInAptUnits(offer.discount), offer.packageName)}
    />
  );
};
