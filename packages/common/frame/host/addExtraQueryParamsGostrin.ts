import { deviceInfo } from '../../platform/deviceInfo';
import { phoneOS } from '../../platform/platform';
import { currentRouteName, getNavigationRef } from '../navigation/navigationRefs';

/** Tells the gateway service which app asks, and from which screen. The address has a query already. */
export const addExtraQueryParamsGostrin = (url = ''): string =>
  url &&
  `${url}&user-agent=native/${phoneOS()}&app-version=${deviceInfo.readableVersion()}` +
    `&page-type=${currentRouteName(getNavigationRef()) ?? ''}&app_name=${deviceInfo.bundleId()}`;
