import { getPaymentsFor } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import {
  findDoubt,
  mayPay,
  settleDoubt,
} from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { updateTMOrderStatus } from '../premiumPlanActions';
import { closePurchase } from '../purchase/buyAgain';
import type { PremiumState } from '../state/PremiumState';
import { hostOrderEnded } from './hostOrderActions';

/**
 * An earlier payment for the same thing may have gone through, whatever its buyer was told. While nobody knows, they say
 * whether they pay "again". Who sees now that it was paid, or gives up, is through: this purchase is "over".
 */
export const settleEarlierPlan =
  (thing: string) =>
  async (
    dispatch: Dispatch<PremiumState>,
    getState: () => PremiumState,
  ): Promise<'none' | 'again' | 'over'> => {
    if (!getPaymentsFor(getState(), [thing]).length) return 'none';
    const store = { dispatch: dispatch as never, getState };
    // The loader stands until the back end has told.
    dispatch(updateTMOrderStatus({ status: TMstatus.LOADING }));
    const doubt = await findDoubt(store, [thing]);
    if (!doubt) return 'none';
    if ((await settleDoubt(store, doubt)) && (await mayPay(store, [thing]))) return 'again';
    if (getState().tenantMonitization.status === TMstatus.SUCCESS) return 'over';
    dispatch(hostOrderEnded({ status: TMstatus.PENDING }));
    dispatch(closePurchase());
    return 'over';
  };
