import { FBSdk } from '../../platform/FBSdk';

// The ad network's words. Campaigns are measured by the values, so a value never changes.

export const FB_EVENT_NAMES = {
  VIEW_CONTENT: 'fb_mobile_content_view',
  SEARCH: 'fb_mobile_search',
  ADD_TO_CART: 'fb_mobile_add_to_cart',
  PURCHASE: 'fb_mobile_purchase',
  SUBMIT_APPLICATION: 'SubmitApplication',
  INITIATED_CHECKOUT: 'fb_mobile_initiated_checkout',
  ADD_PAYMENT_INFO: 'fb_mobile_add_payment_info',
  COMPLETE_REGISTRATION: 'fb_mobile_complete_registration',
  ADD_TO_WISHLIST: 'fb_mobile_add_to_wishlist',
} as const;

export const FB_EVENT_PARAMS = {
  CONTENT_CATEGORY: 'fb_content_category',
  CONTENT_ID: 'fb_content_id',
  CONTENT_TYPE: 'fb_content_type',
  DESCRIPTION: 'fb_description',
} as const;

export const FB_EVENT_CONTENT_CATEGORY = {
  VELTO: 'velto',
  PAY_ON_CREDIT_SUCCESS: 'pay_on_credit_success',
} as const;

/** The same for attribution. */
export const BRANCH_EVENT_PARAMS = {
  CONTENT_CATEGORY: 'content_category',
  CONTENT_TYPE: 'content_type',
} as const;

interface AdNetworkItem {
  itemId?: number | string;
  pageType?: string;
  /** Rupees. */
  price?: number | string;
}

/** Tells the ad network what a person has done, and what it was worth. */
export const sendEventToFb = (
  name: string,
  { itemId, pageType, price }: AdNetworkItem = {},
  extra?: object,
): void => {
  const amount = Number.parseInt(String(price), 10) || 0;
  const params = {
    ...(itemId !== undefined && { [FB_EVENT_PARAMS.CONTENT_ID]: itemId }),
    [FB_EVENT_PARAMS.CONTENT_TYPE]: 'product',
    ...(pageType !== undefined && { page_type: pageType }),
    ...extra,
  };
  if (name === FB_EVENT_NAMES.PURCHASE) FBSdk.logPurchase(amount, 'INR', params);
  else FBSdk.logEvent(name, params, amount);
};
