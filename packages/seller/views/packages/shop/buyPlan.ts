/*
 * Takes a chosen package to the next step towards its payment. The checks in buyPlan run in a
 * fixed order: first the login, then whether the listings are known, then which listing is meant,
 * and last whether the order is reviewed or paid at once. Nothing is returned; the outcome is a
 * navigation or a dispatch.
 */
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { fetchDashboardProperties } from '../../listings/listingActions';
import type { ListingRecord } from '../../listings/ListingRecord';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { HomeSelectors } from '../../shared/home';
import { getOwnerListings, getOwnerListingsRequest } from '../../shared/ownerListings';
import { getSkipORScreenValue } from '../../shared/remoteSwitches';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics, EC, hookNames } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { getOfferToSelect } from '../offers/getOwnerOffers';
import { setSelectedOffer } from '../offers/offerActions';
import type { SellerStore } from '../order/makeOwnerOrder';
import { openRazorPayModalAction } from '../order/orderActions';
import { hideDiscountBanners } from '../packageKinds';
import { getBestOffer } from '../plans/getBestOffer';
import type { ReviewedOrder } from '../review/reviewRoutes';
import { getListingsForPlan, getWaitingListing } from './listingsForPlan';
import { keepPlanForLogin, type PlanChoice } from './ownerShop';
import type { ShopWay } from './shopRoutes';

const { OWNER_PACKAGE_INFO, OWNER_PACKAGE_INFO_SCREEN } = SCREENS;

/**
 * What the review and the choice of a listing get in common. Gaps in the way are filled with the
 * names of the packages page; the || lets an empty text count as a gap, too.
 */
const orderOf = (state: SellerState, way: ShopWay, choice: PlanChoice): ReviewedOrder => {
  const { hasDeepLinkCoupon: hasDeeplinkDiscount = false, couponCode: deepLinkCouponCode = '' } = way;
  const best = getBestOffer(state);
  return {
    service: choice.service.toLowerCase(),
    packageType: choice.packageType,
    isCommercial: choice.isCommercial,
    originalSource: way.originalSource || OWNER_PACKAGE_INFO_SCREEN,
    from: OWNER_PACKAGE_INFO_SCREEN,
    hook_name: way.hook_name || hookNames.packageTab,
    hook_screen: way.hook_screen || OWNER_PACKAGE_INFO,
    leadBlockerFLow: way.leadBlockerFLow,
    isPaidFlow: way.isPaidFlow,
    hasDeeplinkDiscount,
    deepLinkCouponCode,
    autoSelectBestOffer: best !== null,
    bestPreSelectOffer: best,
  };
};

/** Without the review nobody chooses the offer that the price was shown with. */
const checkOut = (order: ReviewedOrder, { dispatch, getState }: SellerStore): void => {
  const {
    packageType: planName,
    isCommercial,
    service,
    item,
    originalSource,
    hook_name,
    hook_screen,
  } = order;
  // Some packages take no discount, and then no offer is looked for.
  const found = hideDiscountBanners({ planName, isCommercial, service })
    ? undefined
    : getOfferToSelect(getState(), order);
  // Must come before the payment opens: the params below don’t carry the offer, so the order finds
  // it in the state.
  if (found) dispatch(setSelectedOffer(found.offer));
  const params = {
    packageType: planName,
    isCommercial,
    service,
    item,
    originalSource,
    hook_name,
    hook_screen,
  };
  dispatch(openRazorPayModalAction({ params }));
};

/** A package may be for a listing: before they have come, nobody knows for which. */
export const areListingsMissing = (state: SellerState): boolean =>
  !getOwnerListings(state).length && getOwnerListingsRequest(state).status !== 'success';

/**
 * A screen named by the way goes first. Otherwise the name depends on whether there is a listing
 * at all, not on whether there are several.
 */
const tellOfChoice = (state: SellerState, way: ShopWay, choice: PlanChoice, hasListing: boolean): void =>
  trackEvent(EC.OWNER_PAYMENT, Analytics.EVENT_ACTION.PACKAGE_SELECTION_DONE, {
    packageType: choice.packageType,
    opportunity_id: HomeSelectors.getOpportunityId(state),
    from: OWNER_PACKAGE_INFO_SCREEN,
    screen_name: way.screen || (hasListing ? 'PROPERTY_SELECTION_SCREEN' : SCREENS.ORDER_REVIEW_SCREEN),
  });

interface Wanted extends PlanChoice {
  /** Where its owner has said already for which one it is. */
  readonly listing?: ListingRecord;
}

/**
 * Leads from a chosen package to its order: over the choice of a listing where there are several, and for a guest over the
 * login.
 */
export const buyPlan = ({ listing, ...choice }: Wanted, way: ShopWay, store: SellerStore): void => {
  const { dispatch, getState } = store;
  // One snapshot serves the whole run; the dispatches below don’t change it.
  const state = getState();
  const navigator = getSellerNavigator();
  if (!UserSelectors.getLoginAuthToken(state)) {
    // Only the choice is kept, without the listing, which was split off in the parameters.
    dispatch(keepPlanForLogin(choice));
    navigator?.navigate('OWNER_LOGIN_SCREEN');
    return;
  }
  // Nothing resumes by itself when the listings arrive: the owner presses again. An owner without
  // listings passes once the request has succeeded.
  if (areListingsMissing(state)) {
    dispatch(fetchDashboardProperties());
    dispatch(showNewToast(SELLER_CONSTANTS.ERROR_MESSAGE));
    return;
  }

  const found = getWaitingListing(state, way, choice);
  // A listing picked in the trial sheet may differ from the one that waits. With 1 picked and 2
  // waiting, this is undefined, so the order for 1 doesn’t carry the status change of 2. Ids are
  // compared as texts, so 2 and '2' are the same.
  const waiting = listing && String(listing.id) !== String(found?.id) ? undefined : found;
  const known = listing ?? waiting;
  const listings = known ? [known] : getListingsForPlan(state, way, choice);
  if (!way.isRecommendedFlow) tellOfChoice(state, way, choice, listings.length > 0);

  const order = orderOf(state, way, choice);
  // Here the order still lacks its item, and the next screen gets the listings to choose from.
  if (listings.length > 1) {
    navigator?.navigate('PROERTY_SELECTION_SCREEN', { ...order, listings });
    return;
  }
  // With no listing that fits, item is undefined and the package is bought without one.
  const wanted = { ...order, item: listings[0], statusChangeRequest: waiting && way.statusUpdateData?.body };
  // An order with a waiting listing is reviewed even where the switch skips that step, since
  // checkOut doesn’t pass statusChangeRequest on.
  if (getSkipORScreenValue(state) && !waiting) checkOut(wanted, store);
  else navigator?.navigate('ORDER_REVIEW_SCREEN', wanted);
};
