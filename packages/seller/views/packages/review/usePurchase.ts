/*
 * Carries a payment from the press of the button to its outcome. The hook hands the wish to
 * payOwnerOrder, notes the moment the checkout opens, and then treats the result according to
 * whether the page is still in focus. A failure is reported to the backend and to the page's
 * onFailed, while a purchase refreshes the owner's discounts. The opportunity's id is kept in a
 * ref across these steps, because later ones need it when the store may have dropped it. What the
 * page should show is held in end, until close or a new press clears it.
 */
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { FB_EVENT_NAMES, sendEventToFb } from '@tavreno/common/frame/analytics/adNetworkEvents';
import { startTrace, stopTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { HomeSelectors } from '../../shared/home';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { UserSelectors } from '../../shared/UserSelectors';
import { asBegun, statusOf } from '../checkout/checkOutDirectly';
import {
  fetchOwnerDiscountAndVouchersSegmented,
  fetchRenewDiscount,
  fetchUpsellDiscount,
} from '../offers/offerActions';
import { getOwnerOrder } from '../order/getOwnerOrder';
import type { SellerStore } from '../order/makeOwnerOrder';
import { getOpportunityBody, ORDER_STAGES } from '../order/orderBodies';
import type { OrderEnd, OrderWish } from '../order/OwnerOrder';
import { payOwnerOrder } from '../order/payOwnerOrder';
import { updateOpportunity } from '../owner/opportunityActions';
import { getPaymentStatus, setOwnerPayExtraData } from '../owner/ownerPackageActions';
import { isPckgBoost } from '../packageKinds';
import { showPurchaseSuccess } from './PurchaseSuccessSheet';
import { getExtraGAData, getReviewLabel, sendOrderTold } from './reviewEvents';
import type { ReviewedOrder } from './reviewRoutes';

const { INTERNET_ERROR_MESSAGE, OWNER_RENEW_BANNER, OWNER_UPSELL_BANNER } = SELLER_CONSTANTS;
const { getOpportunityId } = HomeSelectors;

/** The sales team may help whoever couldn’t pay. */
const tellFailure = (
  { dispatch, getState }: SellerStore,
  wish: OrderWish,
  opportunityId: ReturnType<typeof getOpportunityId>,
  cityUuid?: string,
): void => {
  // One snapshot serves the whole report. It is taken before the payment status is asked for, so
  // the order described is the one that failed.
  const state = getState();
  dispatch(getPaymentStatus());
  // Without an opportunity there is nothing to update, and the sales team is not told either. The
  // payment status has been asked for by then.
  if (opportunityId === null) return;
  const profileUuid = UserSelectors.getProfileUuid(state) ?? '';
  const stage = ORDER_STAGES.paymentFailed;
  const body = getOpportunityBody(getOwnerOrder(state, wish), {
    opportunityId,
    stage,
    profileUuid,
    cityUuid,
  });
  dispatch(updateOpportunity({ body }));
  sendOrderTold(wish);
};

/** Other discounts hold for who has just bought. */
const followPurchase = ({ dispatch, getState }: SellerStore, wish: OrderWish): void => {
  // The order is added up before the requests below go out, so the purchase event carries the
  // price that held before new discounts arrive.
  const { plan, price, service } = getOwnerOrder(getState(), wish);
  sendEventToFb(FB_EVENT_NAMES.PURCHASE, {
    itemId: plan.data?.packageId,
    pageType: service,
    price: price.total,
  });
  // Only the discount behind the banner the owner came from is fetched again. The general
  // discounts and vouchers are fetched after any purchase that gets here.
  if (wish.originalSource === OWNER_UPSELL_BANNER) dispatch(fetchUpsellDiscount());
  if (wish.originalSource === OWNER_RENEW_BANNER) dispatch(fetchRenewDiscount());
  dispatch(fetchOwnerDiscountAndVouchersSegmented());
};

interface PurchaseOptions {
  params: ReviewedOrder;
  cityUuid?: string;
  /** Answers whether something else is said of it than that it can be tried again. */
  onFailed: () => boolean;
}

/** Pays the reviewed order, and knows how that ended. */
export const usePurchase = ({ params, cityUuid, onFailed }: PurchaseOptions) => {
  const store = useStore<SellerState>();
  const navigation = useSellerNavigation();
  const [isPaying, setPaying] = useState(false);
  /** Until its reader has closed what tells of it. */
  const [end, setEnd] = useState<OrderEnd>();
  // Once it is paid, or may be, the store knows it no more.
  const opportunityId = useRef<ReturnType<typeof getOpportunityId>>(null);

  // Sorts out one ending. It is also returned from the hook, so that a page can hand in an ending
  // it has learnt of by another way.
  const onPaymentVerification = (found: OrderEnd, wish: OrderWish): void => {
    stopTrace(TraceKeys.OWNER_PAYMENT, { action: 'payment' });
    if (found === 'failed') {
      tellFailure(store, wish, opportunityId.current, cityUuid);
      // When onFailed answers true, something else is already on screen, and end stays empty so
      // that the owner isn't told twice.
      setEnd(onFailed() ? undefined : found);
      return;
    }
    // A boost ends differently: its page is left first and the success sheet is shown after it.
    // Because of the return, followPurchase isn't run and end isn't set for it.
    if (found === 'paid' && isPckgBoost({ planName: wish.packageType })) {
      trackEvent(Analytics.EVENT_CATEGORY.BOOST_PURCHASE, Analytics.EVENT_ACTION.SUCCESS_POPUP);
      leaveScreen(navigation);
      showPurchaseSuccess(wish.packageType);
      return;
    }
    if (found === 'paid') followPurchase(store, wish);
    setEnd(found);
  };

  const pay = async (wish: OrderWish): Promise<void> => {
    const { dispatch, getState } = store;
    startTrace(TraceKeys.OWNER_PAYMENT);
    // The outcome of an earlier press goes away before a new attempt, even if that one stops at
    // once for lack of a connection.
    setEnd(undefined);
    if (NetInfoSelectors.isOffline(getState())) {
      dispatch(showNewToast(INTERNET_ERROR_MESSAGE));
      return;
    }
    // Belongs to this press alone. It tells a payment that failed in the checkout from an order
    // that was never made.
    let hasOpened = false;
    setPaying(true);
    // Taken before the order is made, because the status screen may need it after the await, when
    // the store may look different.
    const begun = asBegun(wish, getState());
    // An id from an earlier press is kept if the store has none now, so a failure before the
    // checkout opens can still be tied to its opportunity.
    opportunityId.current = getOpportunityId(getState()) ?? opportunityId.current;
    const found = await payOwnerOrder(wish, {
      store,
      cityUuid,
      statusChangeRequest: params.statusChangeRequest,
      // Asked as a function, so that payOwnerOrder gets the focus of that moment and not of the
      // press.
      isAwaited: () => navigation.isFocused(),
      // Runs when the checkout opens. The id is read again from the store, then the report data is
      // built from the order as it stands now and stored, and last the gateway event goes out. The
      // report data needs that id, so the order of these lines matters.
      onOpen: () => {
        hasOpened = true;
        const state = getState();
        opportunityId.current = getOpportunityId(state);
        const data = getExtraGAData(getOwnerOrder(state, wish), opportunityId.current);
        dispatch(setOwnerPayExtraData({ payInitData: getReviewLabel(state, params, data, wish.hook_name) }));
        sendOrderTold(params, wish.hook_name);
      },
    });
    setPaying(false);
    // Without an order no payment has begun. Its owner has read why, and can press again.
    const known = found === 'failed' && !hasOpened ? 'left' : found;
    // A focused page shows the ending itself. Otherwise the status screen takes over, but only if
    // the checkout had opened and the owner didn't just leave it. A failure before opening has
    // become 'left' above, so it never leads there.
    if (navigation.isFocused()) onPaymentVerification(known, wish);
    // A link has led away from the checkout. Who left before it opened has seen nothing that could have ended.
    else if (hasOpened && known !== 'left')
      getSellerNavigator()?.navigate('PAYMENT_STATUS_SCREEN', statusOf(begun, known));
  };

  return {
    isPaying,
    end,
    pay,
    onPaymentVerification,
    close: () => setEnd(undefined),
    /** Thanks to whom the order came about. */
    nameExecutive: (ownerOpportunityClosingAgentname: string): void => {
      // The ref still has the id after the purchase, when the store may not. With null nothing is
      // sent.
      const { current: id } = opportunityId;
      if (id !== null)
        store.dispatch(
          updateOpportunity({ body: { opportunityData: { ownerOpportunityClosingAgentname }, id } }),
        );
    },
  };
};
