/*
 * Picks a home of the owner that could do with more help and offers one of two packages for it.
 * `decideCohortCondition` chooses the home and the kind of banner, and the kind selects a look
 * with its package, words and picture. `hasCohortOffer` adds the check that this package has a
 * price for the home, while the banner itself looks only for a home. Both read the same memoized
 * selector, so they agree on the choice.
 */
import { createSelector } from '@reduxjs/toolkit';
import { goToPackageInfoScreenWithPackages } from '../../packages/home/goToPackageInfoScreen';
import { HOME_OFFER_IMAGES } from '../../packages/home/HOME_OFFER_IMAGES';
import { HOME_OFFER_TEXTS } from '../../packages/home/HOME_OFFER_TEXTS';
import { OfferBanner } from '../../packages/home/OfferBanner';
import { useBannerSeen } from '../../packages/home/useBannerSeen';
import { hasLivePackage, isListActive, types } from '../../packages/listingPackage';
import { trackEvent } from '../../shared/analytics';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC, hookNames } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getListingsToChoose } from '../chosen/chosenListing';
import { isCommercial, type ListingToChoose } from '../chosen/ownerListingChoice';
import { decideCohortCondition } from '../decideCohortCondition';
import { getListingPrices, packageServiceOf } from './listingPrices';

const { COHORT_PKG_TYPES, TITLE_HOME } = SELLER_CONSTANTS;
/**
 * The first of the cohort types is the one that `bannerType` is compared with below.
 */
const [ASSIST_PLUS] = COHORT_PKG_TYPES;
const {
  ASSIST_PLUS_TEXT,
  GAURANTEED_TEXT,
  STRUGGLING_SHOW,
  STRUGGLING_SHOW_GAURANTEED,
  SUCCESS_OR_MONEY,
  TNC_APPLY_TEXT,
  UNLOCK_ASSIST_PLUS,
  UPGARDE_TO_PCKG,
} = HOME_OFFER_TEXTS;

/**
 * `packageName` has two uses: it is looked up among the listing's prices and it is the package
 * that a press opens. `as const` keeps `picture` narrow enough to index the images.
 */
const LOOKS = {
  assistPlus: {
    packageName: types.field_assisted,
    hookName: hookNames.assistPlusBanner,
    picture: 'assistPlus',
    title: STRUGGLING_SHOW,
    text: UNLOCK_ASSIST_PLUS,
    cta: UPGARDE_TO_PCKG(ASSIST_PLUS_TEXT),
  },
  guaranteed: {
    packageName: types.assisted_moneyback,
    hookName: hookNames.gauranteedBanner,
    picture: 'guaranteed',
    title: STRUGGLING_SHOW_GAURANTEED,
    text: `${SUCCESS_OR_MONEY} ${TNC_APPLY_TEXT}`,
    cta: UPGARDE_TO_PCKG(GAURANTEED_TEXT),
  },
} as const;

/** The home that has been waiting for answers for some days, and the package that would help. */
export const getOwnerCohortData = createSelector([getListingsToChoose], (listings) => {
  // Goes by active homes that aren't commercial and have no live package. A home that already has
  // a package is never put forward.
  const { showCohort, bannerType, listingData } = decideCohortCondition({
    activeResListings: listings.filter(
      (one) => isListActive(one) && !isCommercial(one) && !hasLivePackage(one),
    ),
  });
  const listing = showCohort ? (listingData as ListingToChoose) : undefined;
  // A look is returned even when there is no listing, so callers can unpack it without a check. A
  // type other than the first cohort one gives 'guaranteed'.
  return { listing, look: LOOKS[bannerType === ASSIST_PLUS ? 'assistPlus' : 'guaranteed'] };
});

/** It is sold for that home. */
export const hasCohortOffer = (state: SellerState): boolean => {
  const { listing, look } = getOwnerCohortData(state);
  // The price is looked up for this one home, so a package sold for the owner's other homes
  // doesn't count.
  return listing !== undefined && getListingPrices(state, listing)[look.packageName] !== undefined;
};

/** Offers a package with an expert’s help to an owner who still waits for answers. */
export const CohortBanner = () => {
  const { listing, look } = useSellerSelector(getOwnerCohortData);
  const { packageName, hookName, picture, cta, title, text } = look;
  // Has to stay above the early return: hooks must run in the same order on every render, and the
  // listing can come or go between two of them.
  useBannerSeen(EC.DISCOUNT_CAROUSEL, { bannerType: hookName, screen: SCREENS.OWNER_DASHBOARD });
  if (!listing) return null;
  const open = (): void => {
    // Reported before leaving, with the look's own package and words, so clicks on the two banners
    // can be told apart.
    trackEvent(EC.DISCOUNT_CAROUSEL, EA.CLICK, {
      package_type: packageName,
      cta,
      banner_type: hookName,
      hookName,
      hookScreen: TITLE_HOME,
    });
    goToPackageInfoScreenWithPackages({
      packageType: packageName,
      from: hookNames.assistPlusBanner,
      hookName: hookNames.fieldAssistBanner,
      serviceType: packageServiceOf(listing),
      item: listing,
    });
  };
  return (
    <OfferBanner
      action={cta}
      onPress={open}
      picture={HOME_OFFER_IMAGES[picture]}
      testID={hookName}
      text={text}
      title={title}
    />
  );
};
