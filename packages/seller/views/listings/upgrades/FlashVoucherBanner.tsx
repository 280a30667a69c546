/*
 * Shows the flash voucher on the dashboard, with a countdown when its end is known, and leads to
 * the packages. `hasFlashVoucher` tells whether it should be there, and the banner doesn't ask
 * again. Voucher and flag come from the same part of the home state. A press passes the shown
 * listing along only if discounts aren't hidden for it.
 */
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FlashDiscountTimer } from '../../packages/countdown/FlashDiscountTimer';
import { goToPackageInfoScreenWithPackages } from '../../packages/home/goToPackageInfoScreen';
import { HOME_OFFER_IMAGES } from '../../packages/home/HOME_OFFER_IMAGES';
import { HOME_OFFER_TEXTS } from '../../packages/home/HOME_OFFER_TEXTS';
import { OfferBanner } from '../../packages/home/OfferBanner';
import { useBannerSeen } from '../../packages/home/useBannerSeen';
import { hideDiscountBanners } from '../../packages/packageKinds';
import { getDisInAptUnits, getFlashDis } from '../../packages/pricing/vouchers';
import { trackEvent } from '../../shared/analytics';
import { HomeSelectors } from '../../shared/home';
import { SCREENS } from '../../shared/SCREENS';
import { EA, EC, hookNames } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getShownListing } from '../chosen/shownListing';
import { isCommercial } from '../chosen/ownerListingChoice';
import { packageServiceOf } from './listingPrices';

const { flashVoucherBanner } = hookNames;
const { SEE_PACKAGES, VOUCHER_TITLE } = HOME_OFFER_TEXTS;
/**
 * Sent both when the banner is seen and when it is pressed, so the two events can be matched.
 */
const label = { bannerType: flashVoucherBanner, screen: SCREENS.OWNER_DASHBOARD };

/**
 * Strictly `true`, so a flag that hasn't arrived yet keeps the banner away.
 */
export const hasFlashVoucher = (state: SellerState): boolean =>
  HomeSelectors.getFlashDiscountData(state).shouldShowVoucher === true;

/** All packages cost less for a few hours. */
export const FlashVoucherBanner = () => {
  const { voucherData } = useSellerSelector(HomeSelectors.getFlashDiscountData);
  const listing = useSellerSelector(getShownListing);
  useBannerSeen(EC.DISCOUNT_CAROUSEL, label);
  const voucher = getFlashDis(voucherData);
  const end = numberOf(voucher.expiryDate);
  const open = (): void => {
    trackEvent(EC.DISCOUNT_CAROUSEL, EA.CLICK, label);
    // Without a listing this stays undefined.
    const service = listing && packageServiceOf(listing);
    // It isn’t for all of them.
    const item =
      listing && !hideDiscountBanners({ isCommercial: isCommercial(listing), service }) ? listing : undefined;
    // The packages open in either case. A listing that the discount isn't for is left out together
    // with its service, so the page never gets one without the other.
    goToPackageInfoScreenWithPackages({
      from: flashVoucherBanner,
      hookName: flashVoucherBanner,
      ...(item && { item, serviceType: service }),
    });
  };
  // `end > 0` gives false, not 0, when there is no end; a bare 0 would be drawn as text outside a
  // text element, which React Native rejects.
  return (
    <OfferBanner
      action={SEE_PACKAGES}
      onPress={open}
      picture={HOME_OFFER_IMAGES.voucher}
      testID={flashVoucherBanner}
      title={VOUCHER_TITLE(getDisInAptUnits(voucher))}
    >
      {end > 0 && <FlashDiscountTimer bgColor={COLORS.purple8} expiryDate={end} />}
    </OfferBanner>
  );
};
