/*
 * Ties the listing cards of the seller home to their section names. Each row pairs a test,
 * isShown, with a function that gives the component, and the summaries also carry the event to
 * report once seen. Cards about scores, reports, verification or activations leave the test to a
 * function from their own area, while the five summaries share one builder and are shown without a
 * test.
 */
import type { HomeSection, HomeSections } from '../home/HomeSection';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import { Analytics } from '../shared/sellerEvents';
import { showListingScore } from './chosen/shownListing';
import { ActivationsCard, hasLimitedActivations } from './home/ActivationsCard';
import {
  BuyListingsSummary,
  CommercialBuyListingsSummary,
  CommercialRentListingsSummary,
  PgListingsSummary,
  RentListingsSummary,
} from './home/ListingsSummary';
import { PropertyReportCard } from './home/PropertyReportCard';
import { hasQualityScore, QualityCard } from './home/QualityCard';
import { ReportedListings } from './home/ReportedListings';
import { HomeVerificationCard } from './home/VerificationCard';
import { hasUnverifiedHomes } from './home/verifiedFraction';
import type { ListingService } from './listingKeys';
import { SellerReportsSelectors } from './reports/sellerReports';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;
const { DASHBOARD_LISTINGS } = Analytics.EVENT_CATEGORY;
const { CARD_SEEN } = Analytics.EVENT_ACTION;

/**
 * Takes the component as a function, like the rows written out by hand, so it is read only when
 * asked for. The service goes into the event alone and doesn't choose the component: both must be
 * matched where summary is called.
 */
const summary = (service: ListingService, getComponent: HomeSection['getComponent']): HomeSection => ({
  // Doesn't look at the state, so a seller without listings passes too.
  isShown: () => true,
  getComponent,
  // A list of events, here with one entry: category, action, then details. A commercial summary
  // gives the same service_type as its residential twin.
  seen: () => [[DASHBOARD_LISTINGS, CARD_SEEN, { service_type: service, card_name: 'listings_summary' }]],
});

/** What the home tells of a seller’s listings. */
export const listingsHomeSections: HomeSections = {
  HOME_SECTION_35: { isShown: hasLimitedActivations, getComponent: () => ActivationsCard },
  HOME_SECTION_1: { isShown: hasQualityScore, getComponent: () => QualityCard },
  VERIFICATION_SECTION: { isShown: hasUnverifiedHomes, getComponent: () => HomeVerificationCard },
  HOME_SECTION_16: {
    isShown: SellerReportsSelectors.getShouldShowSellerReportsCarousel,
    getComponent: () => ReportedListings,
  },
  BUY_LISTINGS_SECTION: summary(SERVICE_BUY, () => BuyListingsSummary),
  RENT_LISTINGS_SECTION: summary(SERVICE_RENT, () => RentListingsSummary),
  PG_LISTINGS_SECTION: summary(SERVICE_PG, () => PgListingsSummary),
  COMMERCIAL_BUY_LISTINGS_SECTION: summary(SERVICE_BUY, () => CommercialBuyListingsSummary),
  COMMERCIAL_RENT_LISTINGS_SECTION: summary(SERVICE_RENT, () => CommercialRentListingsSummary),
  PROPERTY_REPORT: { isShown: showListingScore, getComponent: () => PropertyReportCard },
};
