/*
 * Lists the restricted-user request for startup, as a creator not yet called.
 */
import type { StartupRequests } from '@tavreno/common/domain/shell/StartupRequests';
import { VeltoCommonActions } from './restrictedUser/VeltoCommonActions';

export const restrictedUserAtStart: StartupRequests = [VeltoCommonActions.fetchRestrictedUserReq];
