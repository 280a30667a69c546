import { orderPayoutStatus, orderStatus, orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromise } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { POCActions } from '../state/POCActions';
import type { PaymentRoad } from './runPayment';

const PAID: readonly string[] = [orderStatus.PAYMENT_SUCCESSFUL, ...Object.values(orderPayoutStatus)];

/** The payer waits for it before they read that the payment has failed. */
const PATIENCE = 3000;

/**
 * Whether the money of an order has come, by what the back end says. A gateway that loses the connection, or whose payer
 * goes back too soon, tells of a failure although the bank has paid.
 */
export const askIfPaid = ({ dispatch }: PaymentRoad['store'], orderId: number | string): Promise<boolean> =>
  createPromise((resolve) => {
    const giveUp = (): void => resolve(false);
    setTimeout(giveUp, PATIENCE);
    const successCallback = (answer: unknown): void => {
      const { data } = fieldsOf(answer);
      const { order } = fieldsOf(Array.isArray(data) ? data[0] : undefined);
      resolve(PAID.includes(textOf(fieldsOf(order).status)));
    };
    const orderType = orderTypes.TAVRENO_RENT;
    dispatch(POCActions.checkOrderStatus({ orderId, orderType, successCallback, reject: giveUp }));
  });
