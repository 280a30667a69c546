/*
 * Puts the card with the pinning usage on the home screen. It is shown once the number of slots is
 * known, and neither to sub-brokers nor while `noNpSlotActive` holds. Being seen is tracked as two
 * events.
 */
import type { HomeSections } from '../../home/HomeSection';
import { getNpPinningShares } from '../../shared/npPinningUsage';
import { Analytics } from '../../shared/sellerEvents';
import { UserSelectors } from '../../shared/UserSelectors';
import { PinningUsageCard } from './PinningUsageCard';

const { EVENT_ACTION, EVENT_CATEGORY } = Analytics;
/**
 * Spread into both events, so they get the same words in the same order.
 */
const SEEN_AT = ['viewed', 'dashboard'] as const;

export const pinningHomeSections: HomeSections = {
  NP_PINNING_SECTION: {
    isShown: (state) => {
      const { totalSlots, noNpSlotActive } = getNpPinningShares(state);
      // Until it is known, brokers without any would see a card that goes away again.
      return totalSlots !== undefined && !noNpSlotActive && !UserSelectors.isUserSubbroker(state);
    },
    getComponent: () => PinningUsageCard,
    seen: () => [
      [EVENT_CATEGORY.NP_PINNING_DIY, EVENT_ACTION.VIEW_PINNINGS(...SEEN_AT)],
      [EVENT_CATEGORY.NP_PINNING_DIY, EVENT_ACTION.NEW_PINNING(...SEEN_AT)],
    ],
  },
};
