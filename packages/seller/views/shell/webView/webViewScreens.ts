/*
 * Gives the navigator a component for each route in WebViewRoutes. Each row holds a function that
 * returns the component, and its key has to match the route's name there.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { InsightsWebViewScreen } from './InsightsWebViewScreen';
import { PreLoginWebViewScreen } from './PreLoginWebViewScreen';
import { SellerWebViewScreen } from './SellerWebViewScreen';
import type { WebViewRoutes } from './webViewRoutes';

export const webViewScreens: ScreenRows<WebViewRoutes> = {
  SELLER_WEBVIEW_SCREEN: { getComponent: () => SellerWebViewScreen },
  PRE_LOGIN_WEBVIEW: { getComponent: () => PreLoginWebViewScreen },
  PROPERTY_INSIGHTS_WEBVIEW: { getComponent: () => InsightsWebViewScreen },
};
