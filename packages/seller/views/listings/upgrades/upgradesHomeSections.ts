/*
 * Maps section keys of the home screen to when a section is shown, what renders it and, for some,
 * which events tell that it was seen. Checks and events are functions of the seller state, so they
 * follow the store and hold nothing of their own.
 */
import type { HomeSections } from '../../home/HomeSection';
import { PromoCarousel } from '../../packages/home/PromoCarousel';
import { TalkToExpertRow } from '../../packages/home/TalkToExpertRow';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC, hookNames } from '../../shared/sellerEvents';
import { showListingScore } from '../chosen/shownListing';
import { getAddOnOffers } from './addOnOffers';
import { AddOnsSection } from './AddOnsSection';
import { ComparisonBanner, getComparedPackage } from './ComparisonBanner';

const { OWNER_DASHBOARD: screen } = SCREENS;

/** Beside the others’ label, of the report alone. */
const REPORT = {
  hook_name: hookNames.PR_DASHBOARD_ADDON_CAROUSEL,
  hook_screen: SELLER_CONSTANTS.DASHBOARD,
};

/** What would bring an owner’s listing more buyers. */
export const upgradesHomeSections: HomeSections = {
  ADD_ONS_SECTION: {
    // Counts priced offers, so add-ons that have no price for their home don't keep an empty
    // section open.
    isShown: (state) => getAddOnOffers(state).length > 0,
    getComponent: () => AddOnsSection,
    // One event for each offer, as category, action and label. For the property report REPORT is
    // spread into the label; for other banners the condition is false, and spreading false adds
    // nothing.
    seen: (state) =>
      getAddOnOffers(state).map(({ banner, listing }) => [
        EC.OWNER_DASH_ADD_CAROUSEL,
        EA.SEEN,
        {
          listing_id: String(listing.id),
          bannerType: banner,
          screen,
          ...(banner === hookNames.propertyBanner && REPORT),
        },
      ]),
  },
  COMPARISON_BANNER: {
    // Gives way to the listing score, as the expert row does, and also needs a package to compare
    // with.
    isShown: (state) => !showListingScore(state) && getComparedPackage(state) !== undefined,
    getComponent: () => ComparisonBanner,
    seen: () => [[EC.COMPARISON_BANNER, EA.SEEN, { screen }]],
  },
  TALK_TO_EXPERT: { isShown: (state) => !showListingScore(state), getComponent: () => TalkToExpertRow },
  CAROUSEL: {
    isShown: () => true,
    getComponent: () => PromoCarousel,
    seen: () => [[EC.PROMO_CAROUSEL, EA.SEEN, { screen }]],
  },
};
