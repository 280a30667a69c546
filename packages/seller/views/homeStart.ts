/*
 * Lists, in a fixed order, what the seller's home asks for or notes when it starts. Each row is a
 * function of the state that gives an action, a thunk, or undefined when there is nothing to send;
 * calling a row only answers that question, and the work begins when its result is dispatched.
 * Guards built with `only` put a role test before a row, while the bare rows near the end apply
 * whatever the user type. A row sees just the state it is handed, so it can't count on the answer
 * to an earlier row.
 */
import { fetchCityList } from '@tavreno/common/domain/cities/cityActions';
import { PocCardHookActions } from '@tavreno/common/domain/campaigns/PocCardHookActions';
import { isBroker, isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { setCurrentFlow, setLoginCurrentState } from '@tavreno/common/frame/state/common/auth';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { callerCardHomeStart } from './accounts/callerCard/callerCard';
import { fetchKycStatus } from './accounts/kyc/kycActions';
import { fetchSellerAllianceCardData } from './broker/alliance/allianceActions';
import { checkIsUserEligibileForMortgage } from './broker/mortgage/MortgageActions';
import { fetchBrokerSlotData, fetchTotalContactedCount } from './broker/brokerOwnerActions';
import { getNpPinningUsageCount } from './broker/pinning/pinningActions';
import type { HomeStartRow } from './home/HomeStartRow';
import { ownerHomeStart } from './home/tour/ownerIntroTour';
import { fetchActivePkgsEndDate } from './home/survey/brokerSurveyActions';
import { fetchLeadStatsData } from './leads/all/export/emailLeadsActions';
import { fetchLeadCounts, fetchLeadCountsForCommercial, noteFirstAppOpen } from './leads/leadActions';
import { fetchLanguagesList } from './leads/owner/ownerLeadActions';
import {
  fetchCommercialListingsCounts,
  fetchCreditsData,
  fetchDashboardProperties,
  fetchHighlightsList,
  fetchListingsCounts,
  fetchPaidPackageList,
  fetchReasonsForStatus,
  getPerformanceInsightsData,
  getUnpaidListingsActivationInfo,
} from './listings/listingActions';
import { fetchLQSSummary } from './listings/quality/lqsActions';
import { fetchReportedListingsHP, fetchSellerReportsCount } from './listings/reports/reportActions';
import { freeTrialHomeStart } from './listings/trial/freeTrialHome';
import { getDCAvailability } from './listings/verification/verificationActions';
import { showBrokerDigitizationPackages } from './packages/brokerShop/brokerShopActions';
import { checkFomoImprovedTimer } from './packages/countdown/ownerFomoDiscounts';
import {
  fetchOwnerDiscountAndVouchers,
  fetchRenewDiscount,
  fetchUpsellDiscount,
  getPromoBanners,
} from './packages/offers/offerActions';
import { fetchLatestListingsPackageInfo } from './packages/owner/opportunityActions';
import { fetchBenifitsByCities, getPaymentStatus } from './packages/owner/ownerPackageActions';
import { resetCardsSeenInfo } from './packages/owner/ownerPackageActions';
import {
  fetchBoughtPackages,
  fetchOwnerPackagePrices,
  fetchSubscriptionDetails,
} from './packages/packageActions';
import { fetchLRList } from './packages/photoshoots/photoshootActions';
import { trackEvent } from './shared/analytics';
import {
  fetchDashboardCards,
  fetchListingUploadTrainingVideo,
  fetchRegionalLanguageText,
} from './shared/home';
import { isLqsExpEnabled } from './shared/remoteSwitches';
import { SELLER_CONSTANTS } from './shared/SELLER_CONSTANTS';
import { Analytics } from './shared/sellerEvents';
import type { SellerState } from './shared/state/SellerState';
import { fetchNPSStatus } from './shared/survey/npsActions';
import { UserSelectors } from './shared/UserSelectors';

/**
 * SELLER_FLOW goes to the store and, in a row of its own, to the native module. That row and the
 * one that tracks the opening return a second function, so the native call and the event happen on
 * dispatch and not while rows are merely evaluated, as homeStart.test.ts does with all of them.
 */
const { LISTING_TYPE_ACTIVE, LISTING_TYPE_DELETED, LOGIN_STATE_LOGGED_IN, SELLER_FLOW } = SELLER_CONSTANTS;
const { getIsOwner, getIsPaidProfile, getUserData, getUserType } = UserSelectors;

type Test = (state: SellerState) => boolean;

/**
 * Takes the test first and the row second, so that one guard serves many rows. The test runs at
 * each call with the state of that moment, not when the list is built, so a changed user type
 * needs no new list. If it fails, the inner row isn't called and its action is never made. A
 * passed test doesn't promise an action either: a broker's row for fetchLQSSummary still gives
 * undefined while isLqsExpEnabled is false.
 */
const only =
  (test: Test) =>
  (row: HomeStartRow): HomeStartRow =>
  (state) =>
    test(state) ? row(state) : undefined;

/**
 * Stays a bare test because two guards need it: broker uses it alone, and lister joins it with
 * getIsOwner, which finished guards couldn't do.
 */
const isABroker: Test = (state) => isBroker(getUserType(state));

/**
 * Holds for owners whether they have paid or not; payingOwner is narrower. An owner without a paid
 * profile gets the rows under this guard but neither the renewal nor the upsell discount. The
 * timer check is handed over uncalled, since it is itself what gets dispatched.
 */
const owner = only(getIsOwner);
/** Who has paid once is offered to renew and to upgrade. */
const payingOwner = only((state) => getIsOwner(state) && getIsPaidProfile(state));
/**
 * A builder also passes agent, but not lister, so no dashboard cards or listing counts are asked
 * for.
 */
const builder = only((state) => isBuilder(getUserType(state)));
/**
 * A broker passes this guard, agent and lister. fetchActivePkgsEndDate stands under both builder
 * and broker, so it has to be changed in two places.
 */
const broker = only(isABroker);
/** Who sells for others is called about packages. */
const agent = only((state) => !getIsOwner(state));
/** Builders sell by projects. */
const lister = only((state) => getIsOwner(state) || isABroker(state));

/** Who has neither paid nor tried a package yet may try one. */
const isFreemiumEligible: Test = (state) =>
  !getIsPaidProfile(state) && !getUserData(state).latest_freemium_slot_end_date;

/**
 * What happens whenever the home's tabs open, when the home is pulled down, and when the connection has returned, in
 * this order.
 */
export const homeStart: readonly HomeStartRow[] = [
  ...ownerHomeStart,
  payingOwner(() => fetchRenewDiscount()),
  payingOwner(() => fetchUpsellDiscount()),
  owner(() => getPromoBanners()),
  owner(() => fetchOwnerPackagePrices()),
  owner(() => fetchBenifitsByCities()),
  owner(() => fetchBoughtPackages()),
  owner(() => checkFomoImprovedTimer),
  owner(() => getPaymentStatus()),
  owner(() => fetchNPSStatus()),
  owner((state) => fetchDashboardProperties({ isFreemiumEligible: isFreemiumEligible(state) })),
  owner(() => fetchOwnerDiscountAndVouchers()),
  owner(() => resetCardsSeenInfo()),
  ...freeTrialHomeStart,
  owner(() => fetchLanguagesList()),
  owner(() => fetchPaidPackageList()),
  owner(() => fetchLatestListingsPackageInfo()),
  owner(() => fetchLRList()),

  builder(() => fetchLeadStatsData()),
  builder(() => fetchActivePkgsEndDate()),

  broker(() => checkIsUserEligibileForMortgage()),
  broker(() => fetchSellerAllianceCardData()),
  broker(() => showBrokerDigitizationPackages()),
  broker(() => fetchActivePkgsEndDate()),
  broker(() => fetchCreditsData()),
  broker(() => fetchBrokerSlotData()),
  broker(() => fetchTotalContactedCount()),
  broker(() => fetchCityList()),
  broker(() => getNpPinningUsageCount()),
  broker(() => getPerformanceInsightsData()),
  broker(() => fetchListingUploadTrainingVideo()),
  broker((state) => (isLqsExpEnabled(state) ? fetchLQSSummary() : undefined)),
  broker((state) => (getIsPaidProfile(state) ? undefined : getUnpaidListingsActivationInfo())),

  agent(() => fetchRegionalLanguageText()),

  // A broker's packages come with the number of their listings.
  lister(() => fetchListingsCounts({ isLoaderVisible: false })),
  lister(() => fetchDashboardCards()),
  lister(() => fetchCommercialListingsCounts()),
  lister(() => fetchReasonsForStatus({ status: LISTING_TYPE_ACTIVE })),
  lister(() => fetchReasonsForStatus({ status: LISTING_TYPE_DELETED })),
  lister(() => fetchSubscriptionDetails()),
  lister(() => fetchHighlightsList()),
  lister(() => fetchKycStatus()),
  lister(() => getDCAvailability()),
  lister(() => fetchReportedListingsHP()),
  lister(() => fetchSellerReportsCount()),

  ({ leads }) => (leads.firstAppOpenTimeStamp ? undefined : noteFirstAppOpen(Date.now())),
  () => fetchLeadCounts(),
  () => fetchLeadCountsForCommercial(),
  ({ common }) =>
    common.auth.currentState === LOGIN_STATE_LOGGED_IN
      ? undefined
      : setLoginCurrentState({ currentState: LOGIN_STATE_LOGGED_IN }),
  () => setCurrentFlow({ currentFlow: SELLER_FLOW }),
  () => () => NewBridgeModule.setCurrentFlow(SELLER_FLOW),
  (state) => () =>
    trackEvent(Analytics.EVENT_CATEGORY.DASHBOARD, Analytics.EVENT_ACTION.OPEN, {
      user_type: getUserType(state),
    }),
  ...callerCardHomeStart,
  () => PocCardHookActions.fetchContentData(),
];
