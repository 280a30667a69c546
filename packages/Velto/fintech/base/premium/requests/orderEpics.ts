import type { ActionCreatorWithPayload } from '@reduxjs/toolkit';
import type { StateObservable } from 'redux-observable';
import { concatMap, debounceTime, delay, exhaustMap, filter, from, ignoreElements, tap } from 'rxjs';
import { getIsLoggedIn, getLoginAuthToken } from '@tavreno/common/domain/accounts/UserSelectors';
import { standingOf, type Standing } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { getPaymentOfOrder } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { payerLeft } from '@tavreno/common/domain/checkout/variant/checkoutErrors';
import type { Headers } from '@tavreno/common/frame/network/commonHeaders';
import type { RequestOutcome } from '@tavreno/common/frame/network/requestEpic';
import { RESET_ALL_REDUCERS, RESET_REDUCER, type FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic, Dispatch } from '@tavreno/common/frame/state/epics';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import {
  orderStatus,
  orderTypes,
  TMstatus,
  type TmStatus,
} from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { ordersIn } from '../../shared/ordersIn';
import { planPayments, planThing } from '../checkout/planPayment';
import { TpCustomCheckoutPayment } from '../checkout/tpCheckout';
import { TpPreSelectCheckoutPayment } from '../pageV2/state/TpPreSelectCheckoutPayment';
import { getPreSelectMethod } from '../pageV2/state/tpV2Selectors';
import * as Actions from '../premiumPlanActions';
import { buyAgain } from '../purchase/buyAgain';
import { leaveOrderScreen } from '../purchase/orderScreen';
import { checkSelectedProduct } from '../state/buyingProducts';
import type { TpBuyingProduct, TpPaymentInfo } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { TpPaymentCalculation } from '../state/TpPaymentCalculation';
import { nativeProductType, PAY_PER_PROPERTY } from './getParseProductsData';
import { askAboutOrder, hostOrderEnded } from './hostOrderActions';
import { planOrderEnded } from './planOrderEnded';
import { premiumRequest } from './premiumRequest';
import { orderStatusUrl, orderUrl } from './premiumUrls';
import { settleEarlierPlan } from './settleEarlierPlan';
import { showTpEpicToast } from './showTpEpicToast';
import { TpOrderRequest } from './TpOrderRequest';

type Epic = AppEpic<PremiumState>;

const headersOf = (state: PremiumState): Headers => ({
  'Content-Type': 'application/json',
  'tavreno-auth-token': (getIsLoggedIn(state) && getLoginAuthToken(state)) || 'null',
});

const askForCall = premiumRequest({
  on: Actions.requestCallback,
  once: true,
  request: (_action, state, { ajax }) =>
    ajax.post<unknown>(orderUrl(), TpOrderRequest(state, false) ?? undefined, headersOf(state)),
  done: (answer, { payload: { callback } }) => {
    if (isEmpty(fieldsOf(answer).data)) return showTpEpicToast();
    callback?.();
    return undefined;
  },
  failed: ({ response }) => showTpEpicToast(fieldsOf(response).data),
});

/** The plan as the page knew it, or as its list tells. */
const productOf = (info: TpPaymentInfo, state: PremiumState): TpBuyingProduct | null => {
  const purchase = { ...info, state, showTMSuccessAck: true };
  const { selectedPlan, ...named } = purchase;
  const listed = selectedPlan ? null : checkSelectedProduct(named);
  const product = checkSelectedProduct({ ...purchase, selectedPlan });
  // A list tells what the plan is, the page what becomes of the purchase.
  return product && listed ? { ...product, ...listed } : product;
};

const priceOf = ({ priceBreakUp }: TpPaymentInfo): TpPaymentCalculation | null => {
  if (isEmpty(priceBreakUp)) return null;
  const calculator = new TpPaymentCalculation();
  calculator.initializeTheConfigByPriceBreakup(priceBreakUp ?? {});
  return calculator;
};

/** Whether whoever begins a purchase now is still there, when that is asked later. */
const watchBuyer = (state: StateObservable<PremiumState>): (() => boolean) => {
  const buyer = getLoginAuthToken(state.value);
  return () => getLoginAuthToken(state.value) === buyer;
};

/** Opens the checkout, which creates the order once its buyer pays. Further presses meanwhile are slips. */
const buyPlan: Epic = (actions, state, dependencies) => {
  const dispatch = dependencies.dispatch as Dispatch<PremiumState>;
  const pay = async (info: TpPaymentInfo): Promise<FluxAction[]> => {
    const { selectedServiceForPlan: serviceType, screen_name, source } = info;
    const thing = planThing(info);
    const isHere = watchBuyer(state);
    if ((await dispatch(settleEarlierPlan(thing))) === 'over' || !isHere()) return [];

    const body = TpOrderRequest(state.value, true, { ...(serviceType && { serviceType }), ...info });
    const product = productOf(info, state.value);
    if (!body || !product) return [Actions.updateTMOrderStatus({ status: TMstatus.ERROR })];

    const tpPriceCalculator = priceOf(info);
    const paymentMethodConfig = info.isPreSelectPayment ? getPreSelectMethod(state.value) : undefined;
    // The loader would lie over the checkout. Without one, it stays until the gateway is through.
    dispatch(Actions.updateTMOrderStatus({ status: paymentMethodConfig ? TMstatus.LOADING : TMstatus.INIT }));
    dispatch(Actions.setBuyingProduct(product));
    dispatch(Actions.saveTpPaymentConfig({ body, tpPriceCalculator, dropOff: body.deepDiscountFlag }));

    const { phone, email } = body.paymentDto?.payerDetail ?? {};
    const options = {
      description: '',
      currency: 'INR',
      amount: tpPriceCalculator?.getPriceBreakUp().finalPriceWithGst ?? Number(info.price ?? 0),
      order_id: '',
      email: email ?? '',
      contact: phone,
      orderType: orderTypes.TENANT_MONETIZATION,
    };
    try {
      if (paymentMethodConfig)
        await new TpPreSelectCheckoutPayment().startPayment(options, { paymentMethodConfig });
      else
        await new TpCustomCheckoutPayment().startPayment(options, {
          tpPriceCalculator,
          tpAddOns: state.value.tenantMonitization.paymentModeAddons,
          previousSelectedAddons: info.tpBundlingValues ?? [],
        });
    } catch {
      // Who was led away by a link has given the purchase up already.
      if (!isHere() || !state.value.tenantMonitization.buyingProduct) return [];
      const earlier = await dispatch(settleEarlierPlan(thing));
      // Once this purchase has ended.
      if (earlier === 'again') setTimeout(() => dispatch(buyAgain()));
      if (earlier !== 'none' || !isHere()) return [];
      if (product.disableTpRazorPayDropOff) return [Actions.updateTMOrderStatus({ status: TMstatus.ERROR })];
      return [
        Actions.updateTMOrderStatus({ status: TMstatus.LOADING }),
        Actions.getTpDropOffDiscountDetails({ from: screen_name ?? source }),
      ];
    }
    if (!isHere()) return [];
    const { buyingProduct: bought } = state.value.tenantMonitization;
    const payment = getPaymentOfOrder(state.value, planPayments.kind, bought?.entityId);
    return [
      ...(bought ? [Actions.setBuyingProduct({ ...bought, paid: payment?.total ?? options.amount })] : []),
      Actions.updateTMOrderStatus({ status: TMstatus.LOADING }),
      Actions.updateOnTpPaymentSuccessAction(),
    ];
  };
  return actions.pipe(
    filter(Actions.createOrder.match),
    exhaustMap(({ payload }) => from(pay(payload)).pipe(concatMap((outcome) => outcome))),
  );
};

const SIGN_OUTS: readonly string[] = [RESET_REDUCER, RESET_ALL_REDUCERS];

/** The host hears once how each order that it began ended, however often its buyer tries. */
const tellHostOfPlan: Epic = (actions) => {
  let order: { kind: string; isPaid: boolean } | undefined;
  const end = (status: TmStatus): void => {
    if (order) NewBridgeModule.processTpOrderStates(status, order.kind);
    order = undefined;
  };
  return actions.pipe(
    tap((action) => {
      if (Actions.createOrder.match(action))
        order = action.payload.fromNativeOrderHandle
          ? { kind: nativeProductType(action.payload), isPaid: false }
          : undefined;
      else if (Actions.updateOnTpPaymentSuccessAction.match(action) && order) order.isPaid = true;
      else if (hostOrderEnded.match(action)) end(action.payload.status);
      // Of what they paid, nobody learns any more how it ended.
      else if (SIGN_OUTS.includes(action.type)) end(order?.isPaid ? TMstatus.PENDING : TMstatus.ERROR);
    }),
    ignoreElements(),
  );
};

const followPaidPlan: Epic = (actions, state) =>
  actions.pipe(
    filter(Actions.updateOnTpPaymentSuccessAction.match),
    concatMap(() => {
      const { entityId } = state.value.tenantMonitization.buyingProduct ?? {};
      return entityId
        ? [Actions.fetchTmTransactionStatus({ entityId, count: 0 })]
        : planOrderEnded(TMstatus.PENDING, state.value);
    }),
  );

/** Between an answer about an order and the next question. */
const PERIOD = 1000;
/** The first question about an order is number 0. */
const LAST_QUESTION = 5;

/** Nothing while it is open. What is paid still has to be delivered, but nobody waits for that for ever. */
const endingOf = (status: unknown, isLast: boolean): TmStatus | undefined => {
  const standing = standingOf(status);
  if (standing === 'over') return TMstatus.ERROR;
  if (status === orderStatus.SUCCESS || (isLast && standing === 'paid')) return TMstatus.SUCCESS;
  return isLast ? TMstatus.PENDING : undefined;
};

/** Asks how an order stands until it is over, or for long enough. Then nobody knows yet. */
const followOrder = (
  on: ActionCreatorWithPayload<Actions.OrderQuestion>,
  end: (status: TmStatus, state: PremiumState) => RequestOutcome,
  /** The buyer has signed out meanwhile. */
  left?: () => void,
) =>
  premiumRequest({
    on,
    once: true,
    request: ({ payload: { entityId } }, state, { ajax }) =>
      ajax.get<unknown>(orderStatusUrl(entityId), headersOf(state)).pipe(delay(PERIOD)),
    done: (answer, { payload: { entityId, count } }, state) => {
      const orders = ordersIn(answer);
      const order = fieldsOf(Array.isArray(orders) ? orders[0] : undefined);
      const status = endingOf(order.status, isEmpty(order) || count >= LAST_QUESTION);
      return status ? end(status, state) : on({ entityId, count: count + 1 });
    },
    failed: (_error, _action, state) => end(TMstatus.PENDING, state),
    ended: (_action, state) => {
      if (!getIsLoggedIn(state)) left?.();
    },
  });

const followPlanOrder = followOrder(Actions.fetchTmTransactionStatus, planOrderEnded);

const tellHost = (status: TmStatus): void => NewBridgeModule.processTpOrderStates(status, PAY_PER_PROPERTY);

const followPropertyOrder = followOrder(
  Actions.checkNativeOrderStatus,
  (status) => {
    tellHost(status);
    leaveOrderScreen();
  },
  () => tellHost(TMstatus.PENDING),
);

const UNPAID_ENDS: Readonly<Record<Standing, TmStatus>> = {
  paid: TMstatus.SUCCESS,
  over: TMstatus.ERROR,
  unpaid: TMstatus.ERROR,
  unknown: TMstatus.PENDING,
};

/** Presses that follow each other this soon are one order. */
const SLIP = 800;

/** The order stands: the host has created it. */
const buyProperty: Epic = (actions, state, { dispatch }) => {
  const pay = async ({
    options,
    extraProps,
    entityId = null,
  }: Actions.NativePppOrder): Promise<FluxAction[]> => {
    // Of a plan that was ordered before, nothing counts for this one.
    dispatch(Actions.setBuyingProduct(null));
    dispatch(Actions.saveTpPaymentConfig());
    const isHere = watchBuyer(state);
    try {
      await new TpCustomCheckoutPayment().startPayment(options, extraProps);
    } catch (error) {
      // What the gateway calls a failure may have been paid all the same.
      const wasTried = error !== payerLeft && entityId !== null && isHere();
      const standing = wasTried
        ? await createPromiseDispatch(askAboutOrder, dispatch, { entityId }).catch(() => 'unknown' as const)
        : 'unpaid';
      // The page of the order goes with its buyer.
      if (isHere()) leaveOrderScreen();
      tellHost(UNPAID_ENDS[standing]);
      return [];
    }
    if (isHere()) return [Actions.checkNativeOrderStatus({ entityId, count: 0 })];
    tellHost(TMstatus.PENDING);
    return [];
  };
  return actions.pipe(
    filter(Actions.createTmOrderFromNativePpp.match),
    debounceTime(SLIP),
    exhaustMap(({ payload }) => from(pay(payload)).pipe(concatMap((outcome) => outcome))),
  );
};

/** What buyers of plans pay, and what becomes of it. */
export const orderEpics: readonly Epic[] = [
  askForCall,
  buyPlan,
  tellHostOfPlan,
  followPaidPlan,
  followPlanOrder,
  buyProperty,
  followPropertyOrder,
];
