/*
 * Takes a posted home from the form to the web page for its photos. The store is read first, then
 * the form is cleared, and a guest stops at an alert. For an owner who is logged in, the
 * permission request decides: once granted, the root stack is rebuilt with the web view on top; if
 * refused, the listings are reloaded and shown instead.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import { showAlert } from '@tavreno/common/platform/showAlert';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { requestPermission } from '@tavreno/common/ui/permissions/requestPermission';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { openFrontWith } from '../../shared/resets';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import { storeGetState } from '../../shared/storeHolder';
import { UserSelectors } from '../../shared/UserSelectors';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { UPLOAD_WEB_PAGE } from './UPLOAD_WEB_PAGE';

interface Posted {
  listingId: number | string;
  isListingPayable?: boolean;
  listingCapResponse?: AnswerFields;
  /** The owner has logged in for it: the login’s pages go. */
  fromPreLogin?: boolean;
  extraEnquiry?: boolean;
  /** The home has its number: its form can go, whatever becomes of the photos. */
  clearForm: () => void;
  /** The owner goes on without photos: their listings are shown, and should know the new one. */
  reloadListings: () => void;
}

const { SELLER_HOME_SCREEN, SELLER_WEBVIEW_SCREEN, UPLOAD_PROPERTY_STACK } = SCREENS;

const openPhotoPage = (page: object, fromPreLogin: boolean): void => {
  const navigator = getSellerNavigator();
  const open = navigator?.getRootState()?.routes ?? [];
  // Without a navigator or any open routes there is nothing to rebuild, and the call ends quietly.
  if (!open.length) return;
  const home = { name: SELLER_HOME_SCREEN, params: { source: SELLER_CONSTANTS.PRE_LOGIN_FLOW } };
  // After a login only the seller’s home stays beneath. Otherwise just the form is taken out:
  // [sellerHome, UPLOAD_PROPERTY_STACK] becomes [sellerHome, SELLER_WEBVIEW_SCREEN] with index 1,
  // so going back can’t reach the form.
  const beneath = fromPreLogin ? [home] : open.filter(({ name }) => name !== UPLOAD_PROPERTY_STACK);
  const routes = [...beneath, { name: SELLER_WEBVIEW_SCREEN, params: page }];
  navigator?.resetRoot({ index: routes.length - 1, routes } as PartialState<NavigationState>);
};

/** A home is posted. Its photos are added on the sellers’ site. */
export const navigateToPhotosAfterPost = ({
  listingId,
  isListingPayable = false,
  listingCapResponse = {},
  fromPreLogin = false,
  extraEnquiry = false,
  clearForm,
  reloadListings,
}: Posted): void => {
  // This snapshot must be taken before `clearForm`. Taken afterwards, the service would be '' and
  // both the photo URL and the listings tab would lose it.
  const state = storeGetState();
  const service = BasicDetailsSelectors.getLookingToBD(state);
  const category = BasicDetailsSelectors.getPropertyCategoryBD(state);
  clearForm();
  // The form is cleared by now, so a guest’s answers are gone too.
  if (!UserSelectors.getIsLoggedIn(state)) {
    showAlert('You aren’t logged in', 'Your property is posted. Log in to add its photos.', [{ text: 'Ok' }]);
    return;
  }
  const page = {
    ...UPLOAD_WEB_PAGE,
    url: SELLER_URLS.editListingPhotosURL(listingId, service, category, extraEnquiry),
    fromScreen: SELLER_CONSTANTS.ONBOARDING_VIEW_SOURCE,
    sendDataTowebView: {
      selfUploadData: {
        nativeSU: true,
        isNativeListingPayable: isListingPayable,
        listingCapStatus: listingCapResponse,
        extraEnquiry,
      },
    },
  };
  const { ANDROID_WEBIVEW_PERMISSIONS, WEBIVEW_PERMISSION_DENY_MESSAGE } = APP_CONSTANTS;
  // The reload is asked for before the tab opens, and the tab opens on the service of the home
  // just posted.
  const showListings = (): void => {
    reloadListings();
    openFrontWith({ screen: 'listingsTab', params: { service } });
  };
  void requestPermission(
    () => openPhotoPage(page, fromPreLogin),
    ANDROID_WEBIVEW_PERMISSIONS,
    WEBIVEW_PERMISSION_DENY_MESSAGE,
    true,
    showListings,
  );
};
