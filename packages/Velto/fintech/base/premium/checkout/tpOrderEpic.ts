/*
 * Turns a press on pay into a payment, creating an order first where none fits. After a short
 * pause, payOrOrder compares the plan's current body with the match saved for the last order. If
 * they differ, createNewOrder looks for an earlier payment in doubt before createOrder posts the
 * body, stores the id and price, and hands the press on. The press carries the callbacks of a
 * waiting promise, so each path must hand it on, resolve it or reject it.
 */
import { createAction } from '@reduxjs/toolkit';
import {
  EMPTY,
  filter,
  finalize,
  from,
  merge,
  mergeMap,
  of,
  switchMap,
  takeUntil,
  tap,
  timer,
  type Observable,
} from 'rxjs';
import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { findDoubt, storeOfEpic } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import {
  handlingEmptyErrorObjectForScreens,
  earlierNotConfirmed,
  somethingWentWrong,
} from '@tavreno/common/domain/checkout/variant/checkoutErrors';
import type { PayPress } from '@tavreno/common/domain/checkout/variant/createCheckoutActions';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { toPaise } from '@tavreno/common/shared/format/toPaise';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { setBuyingProduct } from '../premiumPlanActions';
import { premiumRequest } from '../requests/premiumRequest';
import type { TpOrderRequest } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { checkBodyDataForOrderCreationNeed, matchOf } from './orderMatch';
import { postPlanOrder, readPlanOrder } from './planOrder';
import { boughtPlanOf, planThing } from './planPayment';
import { customCheckoutNonPocCheckoutActions as actions } from './tpCheckout';
import { tpCustomCheckoutNonPocCheckoutActions as own } from './tpCheckoutActions';
import { getCreateOrderApiPrice, getMatchingRequiredBodyData, getTpCheckout } from './tpCheckoutSelectors';

/** A pause in which another press takes the place of the first. */
const PAUSE = 300;

/** The press lies inside: its promise waits for the payment, not for the order. */
const orderForPress = createAction<{ press: PayPress; body: TpOrderRequest }>('TP_ORDER_FOR_PRESS');

const createOrder = premiumRequest({
  on: orderForPress,
  once: true,
  // The match is made from the very body that is posted, so a later add-on change shows up as a
  // difference. While the id is empty, isOrderRight stays false and the old order's price isn't
  // used.
  begin: ({ payload: { body } }, state) => [
    own.saveMatchBodyBeforeOrderCreate(matchOf(body)),
    // Whatever becomes of the new order, the old one was for something else.
    actions.setRazorPayConfig({ ...getTpCheckout(state).razorPayConfig, order_id: '' }),
  ],
  request: ({ payload: { body } }, state, { ajax }) => postPlanOrder(body, state, ajax),
  done: (answer, { payload: { press } }, state) => {
    const order = readPlanOrder(answer);
    if (!order) return press.reject(somethingWentWrong);
    const { order_id, price, ids } = order;
    const { buyingProduct } = TpPlanSelectors.getBuyingProductState(state);
    // The ids, price and order id are stored before the payment action, so whatever handles that
    // action finds them in the state. The state keeps rupees while the press gets paise: a price
    // of 499 is stored as 499 and paid as 49900.
    return [
      ...(buyingProduct ? [setBuyingProduct({ ...buyingProduct, ...ids })] : []),
      own.saveCreateOrderApiPrice({ price }),
      // Without the fields of the method: another one may pay the same order.
      actions.setRazorPayConfig({ ...getTpCheckout(state).razorPayConfig, order_id, amount: price }),
      actions.hitRazorPayPaymentAction({
        ...press,
        paymentConfig: { ...press.paymentConfig, order_id, amount: toPaise(price) },
      }),
    ];
  },
  // A failed request doesn't settle the buyer's promise by itself, so the press is rejected here.
  failed: (_error, { payload: { press } }) => press.reject(somethingWentWrong),
});

/** One order for all tries, as long as the buyer changes nothing of it. */
export const tpCreateOrderRazorPay: AppEpic<PremiumState> = (received, state, dependencies) => {
  const backs = received.pipe(filter(actions.hitHandleNavigationCustomCheckoutFlow.match));

  // Ends a press whose plan turned out to be paid already. The product is dispatched directly, not
  // emitted, so that the store is up to date before the callbacks run.
  const finish = ({ navigation, resolve }: PayPress, payment: OpenPayment): Observable<FluxAction> => {
    dependencies.dispatch(setBuyingProduct(boughtPlanOf(payment)));
    resolve(undefined);
    getTpCheckout(state.value).resolveCallback(undefined);
    return of(actions.hitHandleNavigationCustomCheckoutFlow({ navigation, removeStack: true }));
  };

  /** Unless an earlier order for the same was paid, or may have been, whatever its buyer was told. */
  const createNewOrder = (press: PayPress, body: TpOrderRequest): Observable<FluxAction> => {
    const { buyingProduct } = state.value.tenantMonitization;
    const things = buyingProduct ? [planThing(buyingProduct)] : [];
    return from(findDoubt(storeOfEpic(state, dependencies.dispatch), things)).pipe(
      mergeMap((doubt) => {
        // Run directly instead of dispatching the action, so that the order's actions flow through
        // the tap and takeUntil below. An earlier paid order finishes the purchase without a
        // second charge; one that is still unclear rejects the press, since a new order could
        // charge the buyer twice.
        if (!doubt) return createOrder.run(orderForPress({ press, body }), state, dependencies);
        if (doubt.payment.standing === 'paid') return finish(press, doubt.payment);
        press.reject(earlierNotConfirmed);
        return EMPTY;
      }),
    );
  };

  const payOrOrder = (press: PayPress) => {
    const { paymentConfig } = press;
    const match = getMatchingRequiredBodyData(state.value);
    const price = getCreateOrderApiPrice(state.value);
    const { body } = TpPlanSelectors.getTpPaymentConfig(state.value);
    // An order that this checkout didn't create came with its caller.
    const isPayable = isEmpty(match) || (body && checkBodyDataForOrderCreationNeed(body, match));
    if (paymentConfig.order_id && isPayable) {
      // A price above 0 comes from an order created here and is in rupees, so 499 becomes 49900.
      // At 0 the caller's own amount is passed on unchanged.
      const amount = price > 0 ? toPaise(price) : paymentConfig.amount;
      return of(actions.hitRazorPayPaymentAction({ ...press, paymentConfig: { ...paymentConfig, amount } }));
    }
    // A new order needs both the plan's body and the gateway key; if either is absent, the press
    // is rejected.
    if (body && paymentConfig.key_id) return createNewOrder(press, body);
    press.reject(somethingWentWrong);
    return EMPTY;
  };

  return received.pipe(
    filter(own.createTpOrderOnRazorPay.match),
    switchMap(({ payload: press }) => {
      // The callback serves as the mark of the current purchase. Once the store holds a different
      // one, that purchase is over, and `end` stops the work for this press.
      const { rejectCallback } = getTpCheckout(state.value);
      const end = state.pipe(filter((now) => getTpCheckout(now).rejectCallback !== rejectCallback));
      let isHandedOn = false;
      return timer(PAUSE).pipe(
        mergeMap(() => payOrOrder(press)),
        tap((action) => {
          // `||=` keeps the flag true when other actions follow the payment action.
          isHandedOn ||= actions.hitRazorPayPaymentAction.match(action);
        }),
        takeUntil(merge(backs, end)),
        finalize(() => {
          // Runs on completion, on failure and when a newer press, a navigation or the end of the
          // purchase cancels this one. A press that was handed on is left alone, because the
          // payment settles it; after finish or an earlier reject, the promise is settled already
          // and ignores this call.
          if (!isHandedOn) press.reject(handlingEmptyErrorObjectForScreens());
        }),
      );
    }),
  );
};
