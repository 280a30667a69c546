import { fetchUserDetails } from '@tavreno/common/domain/accounts/accountActions';
import { getLoginAuthToken } from '@tavreno/common/domain/accounts/UserSelectors';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { TMstatus, type TmStatus } from '@tavreno/common/shared/constants/orderTypes';
import { fetchTPUserData, updateTMOrderStatus } from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';
import { hostOrderEnded } from './hostOrderActions';

/** What everybody is told of a paid order. */
export const planOrderEnded = (status: TmStatus, state: PremiumState): FluxAction[] => [
  // One that wasn't paid after all may be tried again.
  ...(status === TMstatus.ERROR ? [] : [hostOrderEnded({ status })]),
  updateTMOrderStatus({ status }),
  ...(status === TMstatus.SUCCESS
    ? [fetchTPUserData(), fetchUserDetails({ loginAuthToken: getLoginAuthToken(state) ?? '' })]
    : []),
];
