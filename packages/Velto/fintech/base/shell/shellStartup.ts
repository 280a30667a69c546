import type { StartupRequests } from '../shared/StartupRequests';
import { VeltoCommonActions } from './restrictedUser/VeltoCommonActions';

export const restrictedUserAtStart: StartupRequests = [VeltoCommonActions.fetchRestrictedUserReq];
