import { isOwnPage } from '@tavreno/common/shared/utilities/ownPage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerWebViewParams } from './webViewRoutes';

const { PROPERTY_VALUATION } = SELLER_CONSTANTS;

/** Everybody may see them: no login goes into their addresses. */
const WEBVIEW_NO_LOGIN_AUTH_TOKEN_SCREENS: readonly string[] = [PROPERTY_VALUATION];

/** The address with what the sellers’ pages want to know of their visitor. */
export const getFinalUrl = (
  { url = '', source = '', screenName = '', utmMedium = 'buyer_app' }: SellerWebViewParams,
  loginAuthToken = '',
): string => {
  const tellsLogin =
    loginAuthToken && isOwnPage(url) && !WEBVIEW_NO_LOGIN_AUTH_TOKEN_SCREENS.includes(screenName);
  return [
    `${url}${url.includes('?') ? '&' : '?'}webview=true`,
    `utm_source=${source}`,
    ...(tellsLogin ? [`login_auth_token=${loginAuthToken}`] : []),
    `utm_medium=${utmMedium}`,
    `screenName=${screenName}`,
  ].join('&');
};
