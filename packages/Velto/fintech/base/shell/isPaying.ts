import { isGatewayOpen } from '@tavreno/common/platform/payments/RazorpaySdk';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { getIsPaying } from '../payrent/payment/paymentRun';
import type { SuiteState } from '../shared/state/SuiteState';

/** A payment of any kind is under way. */
export const isPaying = (state: SuiteState): boolean =>
  isGatewayOpen() || getIsPaying(state) || state.tenantMonitization.status === TMstatus.LOADING;
