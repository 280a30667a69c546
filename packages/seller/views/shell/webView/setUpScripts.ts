import { getUniqueId } from '@tavreno/common/frame/network/deviceIds';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { deviceInfo } from '@tavreno/common/platform/deviceInfo';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PreLoginWebViewParams, SellerWebViewParams } from './webViewRoutes';

// What the app does in a page of the sites before the page’s own scripts run. All data goes in as JSON: it can’t become
// a part of the script.

const json = JSON.stringify;

const WAYS_TO_POST = `
window.postMessageToWebview = (type, payload) =>
  window.ReactNativeWebView.postMessage(JSON.stringify({ type, payload }));
window.sendSellerBranchEventsToApp = (eventName, eventData) =>
  window.postMessageToWebview(${json(SELLER_CONSTANTS.BRANCH_EVENT)}, { eventName, eventData });`;

const giveData = (data: object): string => `window.NATIVE_APP_DATA = ${json(data)};`;

const store = (name: string, value: string): string => `localStorage.setItem(${json(name)}, ${json(value)});`;

const writeCookie = (name: string, value: string): string => {
  const cookie = `${name}=${value}; path=/; domain=.${buildConfig.WEB_DOMAIN}; secure`;
  return `document.cookie = ${json(cookie)};`;
};

const onceLoaded = (script: string): string => `
if (document.readyState === 'complete') { ${script} }
else addEventListener('load', () => { ${script} });`;

/** Who is logged in, and on which phone. */
export const createSellerSetUp = (
  { sendDataTowebView = {}, gaData = {} }: SellerWebViewParams,
  loginAuthToken = '',
): string => {
  const device = getUniqueId() ?? '';
  return [
    WAYS_TO_POST,
    isEmpty(sendDataTowebView.selfUploadData)
      ? ''
      : giveData({ NATIVE_SU_DATA: { ...sendDataTowebView, gaData } }),
    store('_ga', device),
    store('app_version', deviceInfo.readableVersion()),
    store('native_sv_flow', 'true'),
    onceLoaded(writeCookie('_ga', device)),
    loginAuthToken && writeCookie('login_auth_token', loginAuthToken),
  ].join('\n');
};

/** What a guest has told so far. */
export const createPreLoginSetUp = ({ sendDataTowebView, gaData = {} }: PreLoginWebViewParams): string =>
  [
    WAYS_TO_POST,
    giveData({ PRE_LOGIN_DATA: { ...sendDataTowebView, gaData } }),
    writeCookie('isFinishEnabled', 'true'),
  ].join('\n');
