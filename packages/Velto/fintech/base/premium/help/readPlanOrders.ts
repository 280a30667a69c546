import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { readTransactions, type TransactionRecord } from '../../transactions/transactionRecord';

/** The orders of a plan’s buyer, as the history has payments. They come without the steps that money takes. */
export const readPlanOrders = (answer: unknown): readonly TransactionRecord[] => {
  const orders = recordsOf(fieldsOf(answer).data);
  return readTransactions({ data: orders.map((order) => ({ order })) }).data.map(({ order, ...rest }) => ({
    ...rest,
    // What the money went to.
    order: { ...order, landlordName: textOf(order.productName) || order.landlordName },
  }));
};
