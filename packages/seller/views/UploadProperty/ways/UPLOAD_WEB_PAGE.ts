import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { ADD_LISTING_LC, FAB_BUTTON, SCREEN_NAME_DASHBOARD, UPLOAD_LISTINGS, WEBVIEW_SOURCE_ADD_LISTING } =
  SELLER_CONSTANTS;

/** How the sellers’ site opens for a home that is being posted. */
export const UPLOAD_WEB_PAGE = {
  source: WEBVIEW_SOURCE_ADD_LISTING,
  screenName: ADD_LISTING_LC,
  title: UPLOAD_LISTINGS,
  gaData: { sourceScreen: SCREEN_NAME_DASHBOARD, cta: FAB_BUTTON },
} as const;
