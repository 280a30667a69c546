/*
 * Maps names of home sections to a condition on the state and a getter for the component. The
 * alliance section also names the analytics event for having been seen.
 */
import type { HomeSections } from '../home/HomeSection';
import { ListingExtraSelectors } from '../listings/extras/listingExtras';
import { Analytics } from '../shared/sellerEvents';
import type { SellerState } from '../shared/state/SellerState';
import { UserSelectors } from '../shared/UserSelectors';
import { AllianceCard } from './alliance/AllianceCard';
import { BrokerSelectors } from './alliance/brokerHome';
import { EarnCreditsCard } from './credits/EarnCreditsCard';
import { UsedCreditsCard } from './credits/UsedCreditsCard';

/**
 * Shared by both credit cards: with 0 credits neither shows.
 */
const hasCredits = (state: SellerState): boolean => ListingExtraSelectors.getTotalPromotionCredits(state) > 0;

/** What only brokers have on their home. */
export const brokerHomeSections: HomeSections = {
  HOME_SECTION_36: { isShown: hasCredits, getComponent: () => EarnCreditsCard },
  HOME_SECTION_38: {
    // Narrower than the condition above: a paid profile with credits meets both, one that isn't
    // paid gets `EarnCreditsCard` alone.
    isShown: (state) => UserSelectors.getIsPaidProfile(state) && hasCredits(state),
    getComponent: () => UsedCreditsCard,
  },
  ALLIANCE_SECTION: {
    isShown: BrokerSelectors.shouldShowAlianceSlot,
    getComponent: () => AllianceCard,
    seen: () => [[Analytics.EVENT_CATEGORY.DASHBOARD_ALLIANCE_CARD, Analytics.EVENT_ACTION.CARD_SEEN]],
  },
};
