/*
 * Lists the banners an owner may see on the home screen, in order of precedence. Each entry pairs
 * a check on the state with a function that gives the component, so whether a banner is due can be
 * decided without rendering it.
 */
import type { HomeBanner } from '../../home/HomeSection';
import { RecommendationBanner } from '../../packages/home/RecommendationBanner';
import { hasReferralBanner, OwnerReferralBanner } from '../../packages/home/referral/OwnerReferralBanner';
import { parseFreeListingsData } from '../../packages/parseFreeListingsData';
import { getOwnerListings, getOwnerListingsRequest } from '../../shared/ownerListings';
import { CohortBanner, hasCohortOffer } from './CohortBanner';
import { FlashVoucherBanner, hasFlashVoucher } from './FlashVoucherBanner';
import { RenewalBanner, UpgradeBanner } from './ListingDiscountBanners';
import { getRenewalOffer, getUpgradeOffer } from './listingDiscountOffers';

/** What makes packages cheaper comes first, then who helps to choose one. */
export const upgradesHomeBanners: readonly HomeBanner[] = [
  { key: 'flashVoucher', isShown: hasFlashVoucher, getComponent: () => FlashVoucherBanner },
  {
    key: 'renewal',
    // The same selector feeds RenewalBanner, so the entry is shown exactly when that component has
    // something to render. The upgrade entry below works alike.
    isShown: (state) => getRenewalOffer(state) !== undefined,
    getComponent: () => RenewalBanner,
  },
  {
    key: 'upgrade',
    isShown: (state) => getUpgradeOffer(state) !== undefined,
    getComponent: () => UpgradeBanner,
  },
  { key: 'cohort', isShown: hasCohortOffer, getComponent: () => CohortBanner },
  {
    key: 'recommendation',
    // The listings must have loaded first: until the request succeeds the second check isn't run,
    // so a list that is still missing can't bring up the recommendation.
    isShown: (state) =>
      getOwnerListingsRequest(state).status === 'success' &&
      parseFreeListingsData(getOwnerListings(state)).isFMPVisible,
    getComponent: () => RecommendationBanner,
  },
  { key: 'referral', isShown: hasReferralBanner, getComponent: () => OwnerReferralBanner },
];
