import type { AccountOptions } from '@tavreno/common/domain/accounts/LoginOptions';
import { POCLoginActions } from '@tavreno/common/frame/state/common/POCLoginActions';
import { trackEvent } from '../shared/analytics';
import type { SuiteState } from '../shared/state/SuiteState';
import { modifyProfileResponseForProfileType } from './modifyProfileResponseForProfileType';

/** What holds for every account in the suite, however its person has logged in. */
export const accountOptions: AccountOptions<SuiteState> = {
  modifyProfile: modifyProfileResponseForProfileType,
  trackEvent,
  paidBy: 'is_tp_paid_profile',
  afterLogin: () => [POCLoginActions.sendFCMForLoggedInUser()],
};
