import { createAction } from '@reduxjs/toolkit';
import { delay, filter, from, mergeMap } from 'rxjs';
import type { GatewayOptions } from '@tavreno/common/domain/checkout/gatewayContract';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { orderStatus } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { encryptRequestedBody } from '../../payrent/payment/sealedRequests';
import { fetchPocUserProfileWithDelay } from '../../payrent/state/POCActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { getNavigationRefV2 } from '../../shared/navigationRefs';
import { getLoginAuthToken, getUser } from '../../shared/selectors/UserSelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { TransactionActions } from '../../transactions/TransactionActions';
import { CustomCheckoutPayment, saveSubscriptionInfo } from '../checkout/finCheckout';
import { InsuranceActions, type InsuranceOrderRequest } from '../InsuranceActions';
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
    const { body, callback, isAwaited = () => true } = request;
    // Over another page a checkout would come as a surprise.
    if (!isAwaited()) return void callback?.(body.orderType);
    const order = readInsuranceOrder(answer, body.orderType);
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

const payOrder: AppEpic<SuiteState> = (actions, state, { dispatch }) => {
  const follow = ({ entityId, options, request: { body, callback } }: OrderedRequest) => {
    const { orderType } = body;
    const payer = getLoginAuthToken(state.value);
    const isHere = (): boolean => getLoginAuthToken(state.value) === payer;

    const paid = (): FluxAction[] => {
      callback?.(orderType, entityId, true);
      if (!isHere()) return [];
      getNavigationRefV2().current?.navigate('INSURANCE_SCUCCESS_SCREEN', { orderId: entityId });
      return [
        InsuranceActions.fetchInsuranceTransactionStatus({ entityId, orderType, callback, count: 0 }),
        fetchPocUserProfileWithDelay(),
        InsuranceActions.fetchInsurancePolicies(),
      ];
    };
    const notPaid = (): FluxAction[] => {
      callback?.(orderType, entityId);
      return isHere()
        ? [InsuranceActions.setFetchingState({ fetching: false }), showNewToast(texts.paymentFailed)]
        : [];
    };
    if (options.subscription_id)
      dispatch(saveSubscriptionInfo(subscriptionOf(options, getUser(state.value).data?.name)));
    return new CustomCheckoutPayment().startPayment(options).then(paid, notPaid);
  };
  return actions.pipe(
    filter(payInsuranceOrder.match),
    mergeMap(({ payload }) => from(follow(payload)).pipe(mergeMap((outcome) => outcome))),
  );
};

/** An order that was started since has the word. */
const isNewest = ({ insurance }: SuiteState, entityId: unknown): boolean =>
  insurance.orderId?.orderId === entityId;

const followOrder = suiteRequest({
  on: InsuranceActions.fetchInsuranceTransactionStatus,
  request: ({ payload: { entityId } }, state, { ajax }) =>
    ajax.get<unknown>(getStatusByEntityId(entityId), headersWithAuthToken(state)).pipe(delay(PERIOD)),
  done: (answer, { payload }, state) => {
    const { content } = fieldsOf(fieldsOf(answer).data);
    const isDone = Array.isArray(content) && fieldsOf(content[0]).status === orderStatus.SUCCESS;
    if (!isDone && payload.count < LAST_QUESTION)
      return InsuranceActions.fetchInsuranceTransactionStatus({ ...payload, count: payload.count + 1 });
    return [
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
    const areModesKnown = transactions.paymentModes.length > 0 || transactions.loader.paymentModes;
    const isPaidSomehow = policies.some(({ order }) => order.paymentModeId !== undefined);
    return [
      InsuranceActions.saveInsurancePolicies(policies),
      ...(isPaidSomehow && !areModesKnown ? [TransactionActions.fetchPaymentModesReq()] : []),
    ];
  },
  failed: (error) => InsuranceActions.fetchInsurancePoliciesFailure(error),
});

export const insuranceOrderEpics = [createOrder, payOrder, followOrder, fetchPolicies];
