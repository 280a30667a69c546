/*
 * Decides which screen follows a login or a sign-up, and opens the terms from the last card. Both
 * ends first look for a kept link, which wins over the other destinations. These functions run
 * outside React, so they read the store and the navigator through their holders at the moment of
 * the call.
 */
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { takeKeptLink } from '../../shared/keptLink';
import { handleOpenURL } from '../../shared/linkActions';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { openFront, openFrontWith, openOverFront } from '../../shared/resets';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import { EA, EC } from '../../shared/sellerEvents';
import { isPhotosDeeplink } from '../../shared/sellerLinks';
import { getStoreDispatch, storeGetState } from '../../shared/storeHolder';
import { UserSelectors } from '../../shared/UserSelectors';

/**
 * Where both sets of constants have the same name, the seller's value wins, as it is spread last.
 */
const {
  ONBOARDING_VIEW_SOURCE,
  SOURCE_USERDETAILS_SCREEN,
  TERMS_AND_CONDITIONS,
  TYPE_BROKER,
  UPLOAD_LISTINGS,
  WEBVIEW_SOURCE_ADD_LISTING,
  WEBVIEW_SOURCE_TERMS_CONDITIONS,
} = { ...LOGIN_CONSTANTS, ...SELLER_CONSTANTS };

/** Opens the link that has waited for a login, if there is one. */
const openKeptLink = (): boolean => {
  const dispatch = getStoreDispatch();
  // Taking the link also removes it from the store, so it can't open again after a later login.
  const link = dispatch(takeKeptLink());
  if (!link) return false;
  if (isPhotosDeeplink(link) && UserSelectors.getIsOwner(storeGetState()))
    trackEvent(EC.SMS_IMAGE_UPLOAD, EA.LANDS_ON_LOGIN);
  // Some links lead nowhere: then the home is there.
  openFront();
  // Has to follow `openFront`, so that the page of the link ends up over the home and isn't
  // replaced by it.
  dispatch(handleOpenURL({ url: link }));
  return true;
};

/** Where a login ends. An owner who has come from the packages goes on there. */
export const openAfterLogin = (fromPackagePage = false): void => {
  if (openKeptLink()) return;
  // Somebody other than an owner goes to the front even when they came from the packages.
  if (fromPackagePage && UserSelectors.getIsOwner(storeGetState())) openOverFront('OWNER_PACKAGE_INFO');
  else openFront();
};

/** Where a sign-up ends. A broker begins with a listing. */
export const openAfterSignUp = (): void => {
  if (openKeptLink()) return;
  openFrontWith({ source: ONBOARDING_VIEW_SOURCE });
  // The front is opened before this, so a broker who closes the listing form finds the home
  // beneath it.
  if (UserSelectors.getUserType(storeGetState()) !== TYPE_BROKER) return;
  getSellerNavigator()?.navigate('SELLER_WEBVIEW_SCREEN', {
    url: SELLER_URLS.uploadListing,
    source: WEBVIEW_SOURCE_ADD_LISTING,
    screenName: 'add listing buy',
    title: UPLOAD_LISTINGS,
    gaData: {},
    fromScreen: ONBOARDING_VIEW_SOURCE,
  });
};

export const navigateToTnC = (): void => {
  // The terms are a web page, so without a connection a toast says so and the user stays on the
  // card.
  if (NetInfoSelectors.isOffline(storeGetState())) {
    getStoreDispatch()(showNewToast(LOGIN_CONSTANTS.NO_INTERNET_TOAST_MESSAGE));
    return;
  }
  getSellerNavigator()?.navigate('SELLER_WEBVIEW_SCREEN', {
    url: SELLER_URLS.tncUrl,
    source: WEBVIEW_SOURCE_TERMS_CONDITIONS,
    screenName: 'terms and conditions',
    gaData: { sourceScreen: SOURCE_USERDETAILS_SCREEN, cta: TERMS_AND_CONDITIONS },
    title: TERMS_AND_CONDITIONS,
  });
};
