/*
 * Sends somebody who wants to post a property to the right form and tells the analytics of it.
 * `uploadListing` reads the store once, picks between the app's own form and the web page, and
 * adds two more events for owners. The web page goes through `openPostingPage`, which asks for
 * permissions on the way.
 */
import { FB_EVENT_NAMES, sendEventToFb } from '@tavreno/common/frame/analytics/adNetworkEvents';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { requestPermission } from '@tavreno/common/ui/permissions/requestPermission';
import { trackEvent } from './analytics';
import { getSellerNavigator } from './getSellerNavigator';
import { getSelfUploadRnValue } from './remoteSwitches';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';
import { SELLER_URLS } from './SELLER_URLS';
import { Analytics } from './sellerEvents';
import { sendGAForOwnerType } from './sendGAForOwnerType';
import { storeGetState } from './storeHolder';
import { UserSelectors } from './UserSelectors';

const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;
const {
  ADD_LISTING_LC,
  FAB_BUTTON,
  OWNER,
  SCREEN_NAME_DASHBOARD,
  UPLOAD_LISTINGS,
  WEBVIEW_SOURCE_ADD_LISTING,
} = SELLER_CONSTANTS;

interface Posting {
  /** Where it begins, and by what: events tell it. */
  source?: string;
  cta?: string | null;
  category?: string;
  isCommercial?: boolean;
  /** On the way to a recommended package. */
  isRPFlow?: boolean;
}

const openPostingPage = ({ source, cta, isCommercial, isRPFlow }: Posting): Promise<void> => {
  const page = isCommercial ? SELLER_URLS.uploadListingCommercial : SELLER_URLS.uploadListingResidential;
  // Handed to `requestPermission` instead of being called here. The navigator is looked up when
  // this runs, not when the posting begins. The referer is joined with `&`, so the page's address
  // must already carry a query. `||` makes an empty source or cta fall back as a missing one does.
  const open = (): void =>
    getSellerNavigator()?.navigate('SELLER_WEBVIEW_SCREEN', {
      url: isRPFlow ? `${page}&referer=packageRecommendation` : page,
      source: source || WEBVIEW_SOURCE_ADD_LISTING,
      screenName: ADD_LISTING_LC,
      title: UPLOAD_LISTINGS,
      gaData: { sourceScreen: source || SCREEN_NAME_DASHBOARD, cta: cta || FAB_BUTTON },
    });
  const { ANDROID_WEBIVEW_PERMISSIONS, WEBIVEW_PERMISSION_DENY_MESSAGE } = APP_CONSTANTS;
  return requestPermission(open, ANDROID_WEBIVEW_PERMISSIONS, WEBIVEW_PERMISSION_DENY_MESSAGE);
};

/** Somebody begins to post a property: in the app, or on the sellers’ site. */
export const uploadListing = (posting: Posting = {}): void => {
  const state = storeGetState();
  const isOwner = UserSelectors.getIsOwner(state);
  const category = posting.category || EVENT_CATEGORY.DASHBOARD_LISTINGS;
  trackEvent(category, EVENT_ACTION.ADD_LISTING);

  // The app's own form takes only residential postings of owners, and only outside the package
  // flow, whose referer travels in the web address.
  if (isOwner && getSelfUploadRnValue(state) && !posting.isCommercial && !posting.isRPFlow)
    getSellerNavigator()?.navigate('UPLOAD_PROPERTY_STACK');
  else {
    // Not awaited: the events below go out without waiting for the permission's answer.
    void openPostingPage(posting);
    trackEvent(EVENT_CATEGORY.BROKER_DASHBOARD_LISTINGS, EVENT_ACTION.ADD_LISTING);
  }

  if (!isOwner) return;
  sendEventToFb(FB_EVENT_NAMES.ADD_TO_WISHLIST, {}, { profile_type: OWNER });
  sendGAForOwnerType({ category });
};
