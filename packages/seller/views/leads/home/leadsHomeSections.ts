/*
 * Tells the home which leads sections there are, when each is shown, what draws it and which
 * events mark it as seen. Conditions are worked out from the seller's state alone, so they can be
 * asked without rendering. They don't exclude one another: a live, unpaid home with five matching
 * buyers meets both buyer conditions.
 */
import type { HomeSections, SeenEvent } from '../../home/HomeSection';
import { SCREENS } from '../../shared/SCREENS';
import { Analytics, EA, EC } from '../../shared/sellerEvents';
import { LeadCountSelectors } from '../counts/leadCounts';
import { BuilderStatsCard } from './BuilderStatsCard';
import { hasPotentialBuyers, shouldShowLeadsSummaryCard, showsMatchingBuyers } from './homeConditions';
import { CommercialLeadsCard, HomesLeadsCard } from './LeadsSummaryCard';
import { MatchingBuyersSection } from './MatchingBuyersSection';
import { PotentialBuyersCarousel } from './PotentialBuyersCarousel';

const LABEL = { screen: SCREENS.OWNER_DASHBOARD };
const { EVENT_ACTION, EVENT_CATEGORY } = Analytics;

/**
 * Both summary cards send the same event, told apart only by the commercial flag.
 */
const summarySeen = (isCommercial: boolean): readonly SeenEvent[] => [
  [EVENT_CATEGORY.DASHBOARD, EVENT_ACTION.SEEN, { card_name: 'leads_summary', is_commercial: isCommercial }],
];

/** What the home shows of the leads. */
export const leadsHomeSections: HomeSections = {
  POTENTIAL_BUYERS_SECTION: {
    isShown: hasPotentialBuyers,
    getComponent: () => PotentialBuyersCarousel,
    seen: () => [[EC.LEADS_CAROUSEL, EA.SEEN, LABEL]],
  },
  MATCHING_BUYERS_SECTION: {
    isShown: showsMatchingBuyers,
    getComponent: () => MatchingBuyersSection,
    seen: () => [[EC.MATCHING_BUYERS_DASHBOARD, EA.SEEN, LABEL]],
  },
  BUILDER_STATS_SECTION: { isShown: () => true, getComponent: () => BuilderStatsCard },
  LEADS_SUMMARY_SECTION: {
    // One count above zero is enough: 0 and 3 show the card, while only zeros or no counts at all
    // hide it.
    isShown: (state) => shouldShowLeadsSummaryCard(LeadCountSelectors.getResidentialLeadsCount(state)),
    getComponent: () => HomesLeadsCard,
    seen: () => summarySeen(false),
  },
  COMMERCIAL_LEADS_SUMMARY_SECTION: {
    // Counted apart from homes, so either summary can show without the other.
    isShown: (state) => shouldShowLeadsSummaryCard(LeadCountSelectors.getCommercialLeadsCount(state)),
    getComponent: () => CommercialLeadsCard,
    seen: () => summarySeen(true),
  },
};
