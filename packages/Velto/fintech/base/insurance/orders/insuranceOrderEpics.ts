/*
 * Takes an insurance order from the press on a page to its policy. The body is posted sealed; a
 * payable answer is stored and handed on to the checkout, whose success or failure is turned into
 * actions here. A paid order opens the success page and is then asked about until it succeeds or
 * the questions run out, after which the policies are fetched anew. Earlier payments that turn out
 * to be paid join the same path. The order id in the store decides which order may still set the
 * success state.
 */
import { createAction } from '@reduxjs/toolkit';
import { delay, filter, from, mergeMap } from 'rxjs';
import { getLoginAuthToken, getUser } from '@tavreno/common/domain/accounts/UserSelectors';
import type { GatewayOptions } from '@tavreno/common/domain/checkout/gatewayContract';
import { standingIn, type OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import { getPaymentOfOrder } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { comesBackText } from '@tavreno/common/domain/checkout/openPayments/openPaymentTexts';
import {
  lookAgain,
  settleDoubt,
  storeOfEpic,
} from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { encryptRequestedBody } from '@tavreno/common/frame/network/sealing/sealedRequests';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { orderStatus } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { fetchPocUserProfileWithDelay } from '../../payrent/state/POCActions';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { ordersIn } from '../../shared/ordersIn';
import type { SuiteState } from '../../shared/state/SuiteState';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { TransactionActions } from '../../transactions/TransactionActions';
import { CustomCheckoutPayment, saveSubscriptionInfo } from '../checkout/finCheckout';
import { orderedProtectionOf, protectionPayments } from '../checkout/protectionPayment';
import {
  InsuranceActions,
  type InsuranceOrderRequest,
  type InsuranceStatusRequest,
} from '../InsuranceActions';
import { createOrderForVelto, getStatusByEntityId, insurancePoliciesUrl } from '../insuranceUrls';
import { readInsuranceOrder, readPolicies, type PayableOrder } from './insuranceAnswers';
import { insuranceOrderBody } from './insuranceOrderBody';
import { insuranceOrderTexts as texts } from './insuranceOrderTexts';

/** Presses that follow each other this soon are one order. */
const PAUSE = 300;
/** Between an answer about an order and the next question. */
const PERIOD = 1000;
/** The first question about an order is number 0. */
const LAST_QUESTION = 5;

interface OrderedRequest extends PayableOrder {
  readonly request: InsuranceOrderRequest;
}

/** The order stands; now it is paid. */
const payInsuranceOrder = createAction<OrderedRequest>('INSURANCE/PAY_INSURANCE_ORDER');

const QUIETLY = { resolve: EMPTY_STATE.METHOD, reject: EMPTY_STATE.METHOD };

/**
 * Ends an order that never reached the checkout. The callback gets the order type alone, with
 * neither an id nor a paid flag, so a page whose `isPaid` defaults to false counts it as a
 * failure.
 */
const refuse = ({ body, callback }: InsuranceOrderRequest): FluxAction[] => {
  callback?.(body.orderType);
  return [
    showNewToast(texts.paymentFailed),
    // At a price that has changed since the plans came, the next press would be refused as well.
    InsuranceActions.fetchInsuranceConfigData(QUIETLY),
  ];
};

const createOrder = suiteRequest({
  on: InsuranceActions.createInsuranceOrder,
  debounce: PAUSE,
  once: true,
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post<unknown>(
      createOrderForVelto(),
      encryptRequestedBody(insuranceOrderBody(getUser(state), body), state),
      headersWithAuthToken(state),
    ),
  done: (answer, { payload: request }) => {
    // A request without `isAwaited` counts as awaited. When it says no, the order already exists
    // at the back end, but its id isn't stored and no toast appears. The callback still runs, or a
    // page that is only covered by another would go on showing itself as ordering.
    const { body, callback, isAwaited = () => true } = request;
    // Over another page a checkout would come as a surprise.
    if (!isAwaited()) return void callback?.(body.orderType);
    const order = readInsuranceOrder(answer, body.orderType);
    // The id is stored before the payment begins, so that `isNewest` already knows this order when
    // its status answers arrive.
    return order
      ? [
          InsuranceActions.saveInsuranceOrderId({ orderId: order.entityId }),
          payInsuranceOrder({ ...order, request }),
        ]
      : refuse(request);
  },
  failed: (_error, { payload }) => refuse(payload),
});

/** What follows the first payment of a policy that renews itself: the same again, from the next month on. */
const subscriptionOf = ({ subscription_id, amount }: GatewayOptions, name = '') => ({
  subScriptionId: subscription_id,
  amount,
  month: 1,
  firstName: name.trim().split(/\s+/)[0],
});

/** Follows a paid order until its policy stands. */
const showPaidOrder = (order: Omit<InsuranceStatusRequest, 'count'>): FluxAction[] => {
  getSuiteNavigator()?.navigate('INSURANCE_SCUCCESS_SCREEN', { orderId: order.entityId });
  return [
    InsuranceActions.fetchInsuranceTransactionStatus({ ...order, count: 0 }),
    fetchPocUserProfileWithDelay(),
    InsuranceActions.fetchInsurancePolicies(),
  ];
};

const payOrder: AppEpic<SuiteState> = (actions, state, { dispatch }) => {
  const store = storeOfEpic(state, dispatch);
  const follow = ({ entityId, options, request }: OrderedRequest) => {
    const { body, callback } = request;
    const { orderType, amount: shownAmount } = body;
    // Remembered before the checkout opens. A payment can outlast a login, and a page or toast
    // about it must not reach whoever is logged in by then. The callback runs regardless.
    const payer = getLoginAuthToken(state.value);
    const isHere = (): boolean => getLoginAuthToken(state.value) === payer;

    const paid = (): FluxAction[] => {
      callback?.(orderType, entityId, true);
      return isHere() ? showPaidOrder({ entityId, orderType, callback }) : [];
    };
    // A rejected checkout doesn't prove that no money moved, so the open payments are looked at
    // first. One found paid goes on as if the checkout had resolved. If `settleDoubt` says yes,
    // the same request is ordered afresh, and the callback is left to that new order. Otherwise
    // the callback hears of the failure here.
    const notPaid = async (): Promise<FluxAction[]> => {
      // The bank may have needed this long.
      const doubt = await lookAgain(store, options.order_id ?? '');
      if (doubt?.payment.standing === 'paid') return paid();
      if (doubt && (await settleDoubt(store, doubt))) return [InsuranceActions.createInsuranceOrder(request)];
      callback?.(orderType, entityId);
      if (!isHere()) return [];
      // The toast claims that nothing was bought, which can't be said while a doubt is still open.
      const told = doubt ? [] : [showNewToast(texts.paymentFailed)];
      return [InsuranceActions.setFetchingState({ fetching: false }), ...told];
    };
    if (options.subscription_id)
      dispatch(saveSubscriptionInfo(subscriptionOf(options, getUser(state.value).data?.name)));
    // `shownAmount` is the sum the page displayed, passed beside the gateway's own so that the
    // checkout can notice a dearer order, such as 199 shown against 299 due. As `notPaid` is the
    // second argument of `then` and not a `catch`, an error thrown in `paid` isn't mistaken for a
    // failed payment.
    return new CustomCheckoutPayment()
      .startPayment({ ...options, shownAmount }, { ordered: { ...body, entityId } })
      .then(paid, notPaid);
  };
  return actions.pipe(
    filter(payInsuranceOrder.match),
    mergeMap(({ payload }) => from(follow(payload)).pipe(mergeMap((outcome) => outcome))),
  );
};

const askAboutOrder = suiteRequest({
  on: protectionPayments.ask,
  resumes: false,
  request: ({ payload: { payment } }, state, { ajax }) =>
    ajax.get<unknown>(
      getStatusByEntityId(orderedProtectionOf(payment).entityId),
      headersWithAuthToken(state),
    ),
  answer: (answer) => standingIn(ordersIn(answer)),
});

/** An earlier payment was found paid. */
const showFoundOrder: AppEpic<SuiteState> = (actions) =>
  actions.pipe(
    filter(protectionPayments.paid.match),
    mergeMap(({ payload: { payment, isQuiet } }) => {
      const order = orderedProtectionOf(payment);
      // A quiet find only refreshes the policies. Otherwise the found order becomes the current
      // one first; without that, `isNewest` could turn down its success in `followOrder`.
      return isQuiet
        ? [InsuranceActions.fetchInsurancePolicies()]
        : [InsuranceActions.saveInsuranceOrderId({ orderId: order.entityId }), ...showPaidOrder(order)];
    }),
  );

/** An order that was started since has the word. */
const isNewest = ({ insurance }: SuiteState, entityId: unknown): boolean =>
  insurance.orderId?.orderId === entityId;

/** The money has gone, and no policy comes of it. */
const tellReturned = ({ total }: OpenPayment): void => {
  const navigator = getSuiteNavigator();
  if (navigator?.getCurrentRoute()?.name === 'INSURANCE_SCUCCESS_SCREEN') navigator.goBack();
  navigator?.navigate('POC_ERROR_MODAL', { type: 'TRANSACTION_RETURNED', subtitle: comesBackText(total) });
};

/**
 * Polls by dispatching its own trigger with `count` raised by one. Counts 0 to 5 make at most six
 * questions: five PENDING answers and then SUCCESS end at count 5, while SUCCESS at count 0 ends
 * after a single question.
 */
const followOrder = suiteRequest({
  on: InsuranceActions.fetchInsuranceTransactionStatus,
  // The first question goes out at once. `delay` holds back the answer, and that spaces the
  // questions, since the next one is dispatched only when this answer is handled.
  request: ({ payload: { entityId } }, state, { ajax }) =>
    ajax.get<unknown>(getStatusByEntityId(entityId), headersWithAuthToken(state)).pipe(delay(PERIOD)),
  done: (answer, { payload }, state) => {
    const orders = ordersIn(answer);
    const isDone = Array.isArray(orders) && fieldsOf(orders[0]).status === orderStatus.SUCCESS;
    const isLast = isDone || payload.count >= LAST_QUESTION;
    const standing = standingIn(orders);
    const payment = getPaymentOfOrder(state, protectionPayments.kind, payload.entityId);
    if (payment && isLast && standing === 'over') tellReturned(payment);
    // A paid standing settles the open payment at whichever question shows it, even before the
    // policy succeeds. One that is over waits for the last question, as does the notice about
    // returned money.
    const isTold = standing === 'paid' || (isLast && standing === 'over');
    const seen = payment && isTold ? [OpenPaymentActions.seen({ id: payment.id })] : [];
    if (!isLast)
      return [
        ...seen,
        InsuranceActions.fetchInsuranceTransactionStatus({ ...payload, count: payload.count + 1 }),
      ];
    // Following ends here, with or without success. The success state is written only for the
    // current order, so a late answer about an older one can't mark the new one as covered.
    return [
      ...seen,
      ...(isNewest(state, payload.entityId) ? [InsuranceActions.saveInsuranceSuccessState(isDone)] : []),
      InsuranceActions.fetchInsurancePolicies(),
    ];
  },
});

const fetchPolicies = suiteRequest({
  on: InsuranceActions.fetchInsurancePolicies,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    getUser(state).isLoggedIn
      ? ajax.get<unknown>(insurancePoliciesUrl(), headersWithAuthToken(state))
      : undefined,
  // A guest has none.
  skipped: () => InsuranceActions.saveInsurancePolicies([]),
  done: (answer, _action, { transactions }) => {
    const policies = readPolicies(answer);
    // Payment modes that are still loading count as known, which keeps a second request from going
    // out. If no policy carries a mode id, they aren't fetched at all.
    const areModesKnown = transactions.paymentModes.length > 0 || transactions.loader.paymentModes;
    const isPaidSomehow = policies.some(({ order }) => order.paymentModeId !== undefined);
    return [
      InsuranceActions.saveInsurancePolicies(policies),
      ...(isPaidSomehow && !areModesKnown ? [TransactionActions.fetchPaymentModesReq()] : []),
    ];
  },
  failed: (error) => InsuranceActions.fetchInsurancePoliciesFailure(error),
});

export const insuranceOrderEpics = [
  createOrder,
  payOrder,
  askAboutOrder,
  showFoundOrder,
  followOrder,
  fetchPolicies,
];
