/*
 * Opens the property valuation page in the seller's web view screen and tracks the click. Without
 * a navigator nothing opens, but the event is tracked all the same.
 */
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import { Analytics } from '../../shared/sellerEvents';

const { PROPERTY_VALUATION, PROPERTY_VALUATION_CARD, SCREEN_NAME_SELLER_HOME } = SELLER_CONSTANTS;
const { EVENT_ACTION, EVENT_CATEGORY } = Analytics;

/** What a home is worth: on a page of the web site. */
export const navigateToPVHook = (): void => {
  getSellerNavigator()?.navigate('SELLER_WEBVIEW_SCREEN', {
    url: SELLER_URLS.propertyValuationHook,
    useUrl: true,
    screenName: PROPERTY_VALUATION,
    gaData: { sourceScreen: SCREEN_NAME_SELLER_HOME, cta: PROPERTY_VALUATION_CARD },
  });
  trackEvent(EVENT_CATEGORY.AVM_DASHBOARD, EVENT_ACTION.CLICKED);
};
