import { getAPIEndPoint, getRentPayService, getServiceUrl } from '@tavreno/common/frame/network/serviceHosts';

/** Whether the suite's services are offered where the user is. */
export const fetchRestrictedUser = (): string =>
  getAPIEndPoint(getRentPayService(true), 'castrel/v1/services-offered');

/** Where a device is registered for pushes, as a guest's or with the login of its user. */
export const deviceUrl = (isLoggedIn: boolean): string =>
  getServiceUrl('notification', isLoggedIn ? 'login-device/' : 'login-guest-device/');
