/*
 * Holds everything the order review page works with. The route params and the owner's choices on
 * the page make up a wish, from which the order is added up anew on each render. Paying goes
 * through usePurchase, which calls back here when a payment fails, and a drop-off discount may
 * then be offered, as it may when the owner goes back. Accepting that discount starts another
 * payment at the lower price. The hooks for the first requests, the first offer and the
 * recommended add-on run from here as well.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { useCityLists } from '@tavreno/common/domain/cities/picker/useCityLists';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { HomeSelectors } from '../../shared/home';
import { hideModalIfVisible } from '../../shared/modalBox';
import { SCREENS } from '../../shared/SCREENS';
import { Analytics, EA, EL } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { resetSelectedOffer } from '../offers/offerActions';
import type { OrderWish } from '../order/OwnerOrder';
import { getBillingCity } from './billingCity';
import { openDropOffDiscount } from './DropOffDiscount';
import { listingServiceOf } from './listingServiceOf';
import { sendReviewEvent } from './reviewEvents';
import type { ReviewedOrder } from './reviewRoutes';
import { useOwnerOrder } from './useOwnerOrder';
import { usePurchase } from './usePurchase';
import { useFirstOffer, useRecommendedAddOn, useReviewStart } from './useReviewStart';

const { BILLING_CITY_NOT_SELECTED, PACKAGE_CHANGED } = Analytics.EVENT_ACTION;

/** An owner looks at their order, changes it, and pays it or leaves. */
export const useOrderReview = (params: ReviewedOrder) => {
  const { dispatch, getState } = useStore<SellerState>();
  const navigation = useSellerNavigation();
  // The params only give the first value. From then on changePackage decides, and a later change
  // of the params is not followed.
  const [packageType, setPackageType] = useState(params.packageType);
  const [optOutDiscount, setOptOutDiscount] = useState(0);
  const { service, item, isCommercial, originalSource, hook_name, hook_screen } = params;
  const wish: OrderWish = {
    service,
    item,
    isCommercial,
    originalSource,
    hook_name,
    hook_screen,
    packageType,
    optOutDiscount,
  };
  const order = useOwnerOrder(wish);
  const { plan, terms } = order;

  const [chosenCity, setCity] = useState<CityRecord>();
  const [isCityMissing, setCityMissing] = useState(false);
  const probableCity = useSellerSelector((state) => getBillingCity(state, order));
  // A city the owner has picked beats the one derived from the order, which can still change as
  // the store fills.
  const city = chosenCity ?? probableCity;

  // Reads the store when the event is sent, not when the page was rendered, so an opportunity
  // created in the meantime is told too. An opportunity_id in extra would replace it.
  const send = (action: string, extra?: object): void =>
    sendReviewEvent(getState(), params, action, {
      opportunity_id: HomeSelectors.getOpportunityId(getState()),
      ...extra,
    });

  const { shouldShowModal = false } = useSellerSelector(HomeSelectors.getFlashDiscountData);
  // A trial order with the drop-off discount set to 1, used for nothing but its total: it shows
  // whether there would still be something to pay once the discount is taken.
  const { total: totalForLess } = useOwnerOrder({ ...wish, optOutDiscount: 1 }).price;
  // Nobody can pay an order that costs nothing.
  const isDropOffDue =
    shouldShowModal && !plan.blockedAllDiscount && !terms.isPkgChangeable && totalForLess > 0;
  const [wasHeld, setHeld] = useState(false);

  const payForLess = (amount: number): void => {
    // The new state only reaches wish with the next render. That is why the amount is also handed
    // to pay directly: without it this payment would start at the old price.
    setOptOutDiscount(amount);
    void pay({ ...wish, optOutDiscount: amount, hook_name: EL.PG_DROP_OFF_DISCOUNT_AVAILED });
  };

  const purchase = usePurchase({
    params,
    cityUuid: city?.uuid,
    onFailed: () => {
      // The lower price held for that attempt only. The page goes back to the full price before
      // the discount is offered again.
      setOptOutDiscount(0);
      if (isDropOffDue)
        openDropOffDiscount({
          wish,
          hasFailed: true,
          onAccept: payForLess,
          // Closing the sheet after a failure only sends an event, and the owner stays on the
          // page. In goBack the same gesture leaves.
          onClose: (isDismissed) => isDismissed && send(EA.GATEWAY_TIMER_CLOSED),
        });
      // The answer goes to usePurchase: true means the sheet already speaks of the failure, so no
      // failed end is set beside it.
      return isDropOffDue;
    },
  });

  const pay = (wanted = wish): Promise<void> => {
    if (!city) {
      setCityMissing(true);
      send(BILLING_CITY_NOT_SELECTED);
    }
    return purchase.pay(wanted);
  };

  const leave = (): void => {
    // A page that has lost focus must not go back, or it would take away the screen now on top of
    // it.
    if (navigation.isFocused()) leaveScreen(navigation);
  };
  const goBack = (): void => {
    hideModalIfVisible();
    // On an order whose package can be changed, the selected offer is dropped from the store, so
    // it doesn't outlast this visit.
    if (terms.isPkgChangeable) dispatch(resetSelectedOffer());
    // An order that is being made must find nothing over the page.
    if (!isDropOffDue || wasHeld || purchase.isPaying) return leave();
    openDropOffDiscount({
      wish,
      onAccept: payForLess,
      onClose: (isDismissed) => {
        // Remembered so that the owner is held back once at most: the next goBack leaves at once.
        // This is set however the sheet was closed, but only a dismissal goes on to leave.
        setHeld(true);
        if (!isDismissed) return;
        send(EA.GATEWAY_TIMER_CLOSED_OR);
        leave();
      },
    });
  };

  useCityLists({ name: listingServiceOf(order.service) });
  useReviewStart(order, city?.uuid);
  useFirstOffer(params, !plan.blockedAllDiscount && !terms.isPkgChangeable);
  useRecommendedAddOn(order);

  return {
    wish,
    order,
    city,
    isCityMissing,
    setCity,
    purchase,
    pay,
    leave,
    goBack,
    // The new key goes into the wish, and the order with its prices follows on the next render.
    // The event takes the key from the argument, since packageType still holds the old one here.
    changePackage: (key: string): void => {
      setPackageType(key);
      send(PACKAGE_CHANGED, { packageType: key, from: SCREENS.ORDER_REVIEW_SCREEN });
    },
  };
};
