import { getServiceUrl } from '@tavreno/common/frame/network/serviceHosts';
import { rentPayUrl } from '../shared/rentPayUrl';

/** Whether the suite's services are offered where the user is. */
export const fetchRestrictedUser = (): string => rentPayUrl('v1/services-offered');

/** Where a device is registered for pushes, as a guest's or with the login of its user. */
export const deviceUrl = (isLoggedIn: boolean): string =>
  getServiceUrl('notification', isLoggedIn ? 'login-device/' : 'login-guest-device/');
