/*
 * Opens the pages of the sellers' site on which a listing is edited, copied, previewed or
 * verified. Each exported opener picks an address and a description of the page, and hands both to
 * open, which checks the connection, navigates to the web view and then tells analytics. The
 * verification page takes a longer way, by permissions or by the browser outside the app.
 */
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { requestPermission } from '@tavreno/common/ui/permissions/requestPermission';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import { Analytics } from '../../shared/sellerEvents';
import type { ListingRecord } from '../ListingRecord';
import { getListingDataForGALabel } from './listingEvents';

const { INTERNET_ERROR_MESSAGE, SCREEN_NAME_LISTINGS } = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = Analytics;

export interface ListingPage {
  url: string;
  /** The sites and analytics know the kind of page by these. */
  source: string;
  screenName: string;
  title: string;
  cta: string;
  sourceScreen?: string;
  /** What the seller may change there: once the page is closed, it is asked for anew. */
  edited?: { flatID: number; service: string };
}

/** Opens a page of the sellers’ site in the app. */
export const openWebviewWithURL = ({
  url,
  source,
  screenName,
  title,
  cta,
  sourceScreen = SCREEN_NAME_LISTINGS,
  edited,
}: ListingPage): void =>
  getSellerNavigator()?.navigate('SELLER_WEBVIEW_SCREEN', {
    url,
    source,
    screenName,
    title,
    gaData: { sourceScreen, cta },
    edited,
  });

interface PageOfListing {
  item: ListingRecord;
  service: string;
  isCommercial?: boolean;
  isConnected: boolean;
  showInternetError: (message: string) => void;
  sourceScreen?: string;
}

/** Which page, and what analytics hear of it. */
type Kind = Omit<ListingPage, 'url' | 'sourceScreen' | 'edited'> & {
  /**
   * Without an action, no event is sent when the page opens.
   */
  action?: string;
  label?: object;
  /**
   * Set for pages on which the seller can alter this listing; it decides whether `edited` goes
   * along.
   */
  changesListing?: boolean;
};

/**
 * The common way of all pages shown in the app. The rest of the description, `page`, goes on to
 * the web view, while action, label and changesListing are used up here.
 */
const open = (
  { item, service, isConnected, showInternetError, sourceScreen }: PageOfListing,
  url: string,
  { action, label, changesListing = false, ...page }: Kind,
): void => {
  // Offline there is only the message: no page opens and no event is counted.
  if (!isConnected) {
    showInternetError(INTERNET_ERROR_MESSAGE);
    return;
  }
  const edited = changesListing ? { flatID: item.id, service } : undefined;
  // A missing sourceScreen is passed on as undefined, so that the default of openWebviewWithURL,
  // the listings screen, takes over.
  openWebviewWithURL({ ...page, url, sourceScreen, edited });
  if (action)
    trackEvent(EVENT_CATEGORY.LISTINGS, action, { ...getListingDataForGALabel(item, service), ...label });
};

export const openEditListingWebview = (asked: PageOfListing): void => {
  const { item, service, isCommercial = false } = asked;
  // The address needs both, so without a service or an id the tap does nothing, not even show a
  // message.
  if (!service || !item.id) return;
  const urlOf = isCommercial ? SELLER_URLS.commercialEditListingURL : SELLER_URLS.editListingURL;
  open(asked, urlOf(item.id, service), {
    source: SELLER_CONSTANTS.WEBVIEW_SOURCE_EDIT_LISTINGS,
    screenName: 'edit listings',
    title: SELLER_CONSTANTS.EDIT_PROPERTY,
    cta: SELLER_CONSTANTS.EDIT_LISTING,
    action: EVENT_ACTION.EDIT_LISTING,
    label: EVENT_LABEL.editListingLabel,
    changesListing: true,
  });
};

/**
 * Has no action, so opening it isn't tracked here; only the cta reaches the web view. Unlike the
 * edit page, one address serves both kinds of listing and takes the category as a word.
 */
export const openPhotosWebview = (asked: PageOfListing): void => {
  const { item, service, isCommercial = false } = asked;
  const { COMMERCIAL_LC, RESIDENTIAL_LC } = SELLER_CONSTANTS;
  const category = isCommercial ? COMMERCIAL_LC : RESIDENTIAL_LC;
  open(asked, SELLER_URLS.editListingPhotosURL(item.id, service, category), {
    source: SELLER_CONSTANTS.WEBVIEW_SOURCE_EDIT_LISTINGS,
    screenName: 'edit listings',
    title: SELLER_CONSTANTS.EDIT_PROPERTY,
    cta: 'add photos',
    changesListing: true,
  });
};

/** A new listing that begins as that one. */
export const onCreateListingCopyClick = (asked: PageOfListing): void =>
  open(asked, SELLER_URLS.copyListing(asked.item.id, asked.service), {
    source: SELLER_CONSTANTS.WEBVIEW_SOURCE_ADD_LISTING,
    screenName: 'copy listing',
    title: SELLER_CONSTANTS.MENU_CREATE_A_COPY,
    cta: 'create_a_copy',
    action: EVENT_ACTION.CREATE_A_COPY,
    label: EVENT_LABEL.createACopyLabel,
  });

/**
 * The address takes the id alone. The service is still needed, for the event and for asking for
 * the listing anew afterwards.
 */
export const openAddDetailsWebview = (asked: PageOfListing): void =>
  open(asked, SELLER_URLS.addAdvancedDetails(asked.item.id), {
    source: SELLER_CONSTANTS.WEBVIEW_SOURCE_ADD_ADVANCED_DETAILS,
    screenName: 'add advanced details',
    title: SELLER_CONSTANTS.ADD_ADVANCED_DETAILS,
    cta: 'add_advanced_details',
    action: EVENT_ACTION.ADD_ADVANCED_DETAILS,
    label: EVENT_LABEL.advancedDetailsLabel,
    changesListing: true,
  });

/**
 * Looking changes nothing, so changesListing is left out and closing the page doesn't ask for the
 * listing again.
 */
export const openPreviewWebview = (asked: PageOfListing): void =>
  open(
    asked,
    SELLER_URLS.previewListingURL(asked.item.id, asked.service, { isCommercial: asked.isCommercial }),
    {
      source: SELLER_CONSTANTS.WEBVIEW_SOURCE_PREVIEW_LISTING,
      screenName: 'preview listing',
      title: SELLER_CONSTANTS.PREVIEW_LISTING,
      cta: 'preview_listing',
      action: EVENT_ACTION.LISTING_PREVIEW,
      label: EVENT_LABEL.previewListingLabel,
    },
  );

const ANDROID_WEBIVEW_PERMISSIONS = ['android.permission.CAMERA', 'android.permission.ACCESS_FINE_LOCATION'];

/** The page that verifies a listing needs camera and position. `isNewFlow`: outside of the app, unless it may stay in. */
export const openVerifyListingWebview = ({
  isNewFlow = false,
  staysInApp = true,
  ...asked
}: PageOfListing & { isNewFlow?: boolean; staysInApp?: boolean }): void => {
  const { item, service, isConnected } = asked;
  // All three are needed to leave the app. By default staysInApp is true, so isNewFlow alone
  // changes nothing. This way skips open, and with it the event and the `edited` mark.
  if (isConnected && isNewFlow && !staysInApp) {
    void openInBrowser(SELLER_URLS.verifyListingUrl(item.id, service));
    return;
  }
  // Kept as a function because it runs at two moments: handed to requestPermission when connected,
  // or called at once when offline.
  const show = (): void =>
    open(asked, SELLER_URLS.verifyListingUrl(item.id, service), {
      source: SELLER_CONSTANTS.WEBVIEW_SOURCE_VERIFY_NOW,
      screenName: SELLER_CONSTANTS.VERIFY_LISTINGS.toLowerCase(),
      title: SELLER_CONSTANTS.VERIFY_LISTINGS,
      cta: SELLER_CONSTANTS.VERIFY_LIST,
      action: EVENT_ACTION.LISTING_VERIFICATION,
      label: EVENT_LABEL.verifyListingLabel,
      changesListing: true,
    });
  // Offline nobody is asked for camera or position: show goes straight to open, which only gives
  // the connection message.
  if (isConnected)
    void requestPermission(
      show,
      ANDROID_WEBIVEW_PERMISSIONS,
      SELLER_CONSTANTS.WEBIVEW_PERMISSION_DENY_MESSAGE,
      false,
    );
  else show();
};
