import { filter, map, switchMap, takeUntil, timer } from 'rxjs';
import { ofType } from 'redux-observable';
import { RESET_ALL_REDUCERS, RESET_REDUCER } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { POCActions } from '../state/POCActions';
import { setRentPayOrderStatus } from '../state/rentPayActions';
import { getEstimatedTimeTransfer } from './getEstimatedTimeTransfer';
import { orderStatus, paymentReport, payoutTime } from './paymentUrls';

type Answer = { data?: unknown } | null;

/** One look at an order. Whoever wants to follow it asks again. */
const checkOrderStatus = suiteRequest({
  on: POCActions.checkOrderStatus,
  once: true,
  request: ({ payload: { orderId, orderType } }, state, { ajax }) =>
    ajax.get<Answer>(orderStatus(orderId, orderType), headersWithAuthToken(state)),
  done: (answer, { payload }) => payload.successCallback?.(answer),
});

const estimatePayout = suiteRequest({
  on: getEstimatedTimeTransfer,
  request: ({ payload: { orderId, orderType } }, state, { ajax }) =>
    ajax.get<Answer>(payoutTime(orderId, orderType), headersWithAuthToken(state)),
  done: (answer, { payload: { orderId } }) => {
    const minutes = Number(fieldsOf(answer?.data).estimatedPayoutTime) || undefined;
    return setRentPayOrderStatus({ orderId, estimatedPayoutTime: minutes });
  },
});

const reportPayment = suiteRequest({
  on: POCActions.sendDataToGA,
  request: ({ payload }, state, { ajax }) => ajax.post(paymentReport(), payload, headersWithAuthToken(state)),
});

/** The back end counts a purchase as one of the payer's a moment after it. */
const PROFILE_DELAY = 3000;

const fetchProfileLater: AppEpic = (actions) =>
  actions.pipe(
    filter(POCActions.fetchPocUserProfileWithDelay.match),
    switchMap(() =>
      timer(PROFILE_DELAY).pipe(takeUntil(actions.pipe(ofType(RESET_REDUCER, RESET_ALL_REDUCERS)))),
    ),
    map(() => POCActions.fetchPocUserProfile()),
  );

/** After the payment: where its money is, and who is told. */
export const payoutEpics = [checkOrderStatus, estimatePayout, reportPayment, fetchProfileLater];
