import { createAction } from '@reduxjs/toolkit';
import type { TmStatus } from '@tavreno/common/shared/constants/orderTypes';

/**
 * A plan order that the host may have begun is over, and so it ended. The host hears of each of its orders once. A paid
 * order ends by itself; one that wasn't paid ends when its buyer doesn't try again.
 */
export const hostOrderEnded = createAction<{ readonly status: TmStatus }>('TP_HOST_ORDER_ENDED');
