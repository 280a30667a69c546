/*
 * Polls the status of an order and turns each answer into what the page shows about the payout. An
 * effect per order starts three things: a request for the estimated transfer time, a timer that
 * reveals the estimate, and the polls. Answers are merged into the previous progress by readOrder.
 * A successful payout ends the timer and the polls early, and the cleanup does the same when the
 * order changes or the page goes.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { configureLayoutAnimation } from '@tavreno/common/platform/configureLayoutAnimation';
import { orderPayoutStatus, orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf, numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { getEstimatedTimeTransfer } from '../payment/getEstimatedTimeTransfer';
import { getReceiptInfoFromOrder, type ReceiptInfo } from '../payment/paymentOutcome';
import { POCActions } from '../state/POCActions';
import { setIntervalX } from './setIntervalX';

/** A payout that is held for a while. */
export interface PayoutInfo {
  readonly payoutCreationTime: number;
  readonly isPayoutDelayed: boolean;
  readonly status: string;
}

export interface OrderProgress {
  /** The payee has the money. */
  readonly isTransferred: boolean;
  readonly isSelfTransfer: boolean;
  readonly payoutInfo?: PayoutInfo;
  readonly receiptInfo?: ReceiptInfo;
  /** It takes longer than a payer watches: say how long. */
  readonly showEstimatedPayoutTime: boolean;
}

const START: OrderProgress = { isTransferred: false, isSelfTransfer: false, showEstimatedPayoutTime: false };

const PERIOD = 5000;
const POLLS = 5;
const ESTIMATE_AFTER = 20_000;

/**
 * Only the first entry of the list counts. Anything else, such as an empty list, gives undefined,
 * and the caller then leaves the progress as it was.
 */
const orderIn = (answer: unknown): unknown => {
  const { data } = fieldsOf(answer);
  return Array.isArray(data) && data[0] ? fieldsOf(data[0]).order : undefined;
};

/**
 * Self transfer sticks: once an answer has said so, a later one without the flag doesn't undo it.
 * The payout and receipt info come from the newest answer alone, so a hold that has ended
 * disappears. The estimate can be hidden here but not switched on.
 */
const readOrder = (before: OrderProgress, order: unknown): OrderProgress => {
  const { status, selfTransfer, delayPayout, payoutCreationTime } = fieldsOf(order);
  const isTransferred = status === orderPayoutStatus.PAYOUT_SUCCESSFUL;
  // A delay flag that is still set after the money has arrived is ignored.
  const isPayoutDelayed = delayPayout === true && !isTransferred;
  return {
    isTransferred,
    isSelfTransfer: before.isSelfTransfer || selfTransfer === true,
    payoutInfo: isPayoutDelayed
      ? { payoutCreationTime: numberOf(payoutCreationTime), isPayoutDelayed, status: textOf(status) }
      : undefined,
    receiptInfo: getReceiptInfoFromOrder(order),
    showEstimatedPayoutTime: before.showEstimatedPayoutTime && !isTransferred,
  };
};

/** Follows the money of an order to its payee, for as long as somebody may be watching. */
export const useOrderProgress = (orderId?: number | string): OrderProgress => {
  const dispatch = useDispatch();
  const [progress, setProgress] = useState(START);

  useEffect(() => {
    if (orderId === undefined) return undefined;
    const asked = { orderId, orderType: orderTypes.TAVRENO_RENT };
    let isWatching = true;

    const successCallback = (answer: unknown): void => {
      const order = orderIn(answer);
      if (!isWatching || !order) return;
      // Stopping here blocks later answers, not this one: its check has already passed, so the
      // final state is still stored below.
      if (fieldsOf(order).status === orderPayoutStatus.PAYOUT_SUCCESSFUL) {
        configureLayoutAnimation();
        stop();
      }
      setProgress((before) => readOrder(before, order));
    };

    dispatch(getEstimatedTimeTransfer(asked));
    // After 20 seconds without success the estimate appears. A payout that succeeds earlier clears
    // this timer.
    const estimate = setTimeout(() => {
      configureLayoutAnimation();
      setProgress((before) => ({ ...before, showEstimatedPayoutTime: true }));
    }, ESTIMATE_AFTER);
    const polls = setIntervalX(
      () => dispatch(POCActions.checkOrderStatus({ ...asked, successCallback })),
      PERIOD,
      POLLS,
    );
    // An answer that comes later has nothing new to say.
    const stop = (): void => {
      isWatching = false;
      clearTimeout(estimate);
      clearInterval(polls);
    };
    // This can run twice, once on success and once as the cleanup. That does no harm, since
    // clearing a timer again has no effect.
    return stop;
  }, [dispatch, orderId]);

  return progress;
};
