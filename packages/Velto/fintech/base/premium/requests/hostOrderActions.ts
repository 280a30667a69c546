import { createAction } from '@reduxjs/toolkit';
import type { Standing } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import type { TmStatus } from '@tavreno/common/shared/constants/orderTypes';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { Id } from '../state/planTypes';

/**
 * A plan order that the host may have begun is over, and so it ended. The host hears of each of its orders once. A paid
 * order ends by itself; one that wasn't paid ends when its buyer doesn't try again.
 */
export const hostOrderEnded = createAction<{ readonly status: TmStatus }>('TP_HOST_ORDER_ENDED');

interface OrderAsked extends Answering<Standing> {
  readonly entityId: Id;
}

/** Whether the money for an order has come, of which the gateway has told a failure. */
export const askAboutOrder = createAction<OrderAsked>('TP_ASK_ABOUT_ORDER');
