/*
 * Takes the form from its last press to the posted listing. postProperty sends guests to the
 * login, whose callback runs goOnAfterLogin; ready owners post at once, and whoever isn't a seller
 * yet gets a profile edit first, which posts when it is through. Both ways of posting end in
 * finishPosting, which leads to the photos or, if no listing id came back, calls openFront and
 * shows a toast. The loader goes up before each request, and finishPosting takes it down. If a
 * step after the login fails, stayInForm brings the form back.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import { editProfileInfo, fetchUserDetails } from '@tavreno/common/domain/accounts/accountActions';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { loggedInOwner, type LoggedInOwner } from '../../accounts/owner/ownerLogin';
import { sendUploadGAEvents, UPLOAD_CTAS } from '../../accounts/owner/sendUploadGAEvents';
import { fetchDashboardProperties } from '../../listings/listingActions';
import { fetchOwnerPackagePrices } from '../../packages/packageActions';
import { ConfigSelectors } from '../../shared/configReducer';
import { hideLoader, showLoader, syncListings } from '../../shared/generalActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { navigateToRequiredScreenSeller } from '../../shared/navigateToRequiredScreenSeller';
import { logNonFatalUIEvent } from '../../shared/nonFatalReports';
import { openFront } from '../../shared/resets';
import { SCREENS } from '../../shared/SCREENS';
import { isCityPresent, isProfileComplete } from '../../shared/sellerProfile';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { flatIdIn } from '../payload/flatIdIn';
import { hitTeleCrmEvent, TELE_CRM_EVENTS } from '../requests/teleCrmActions';
import { isLandmarkValid } from '../state/landmarks';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import {
  forgetUploadForm,
  prePropertyUploadAction,
  type PostedListing,
} from '../state/uploadPropertyActions';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';
import {
  getGaLabelsForOwnerSelfUpload,
  getIsPinMoved,
  getLocationVisibilityScale,
  getPhoneNumberFromPreLoginFlow,
  getPreLoginUserName,
  getSelectedLandmark,
} from '../state/uploadPropertySelectors';
import { navigateToPhotosAfterPost } from '../ways/navigateToPhotosAfterPost';

type Thunk = (dispatch: Dispatch<SellerState>, getState: () => SellerState) => void;

const { SELLER_HOME_SCREEN, UPLOAD_PROPERTY_STACK } = SCREENS;

/** After a login that didn’t lead to a listing: the form stays, with the seller’s home beneath it. */
const stayInForm = (): void => {
  // The routes ONBOARDING, form and login become the seller's home and the form. The form's own
  // route object is reused, key included, so React Navigation keeps the page as it is instead of
  // mounting a new one. Without a form among the routes nothing is changed.
  const navigator = getSellerNavigator();
  const form = navigator?.getRootState()?.routes.filter(({ name }) => name === UPLOAD_PROPERTY_STACK) ?? [];
  if (!form.length) return;
  const routes = [{ name: SELLER_HOME_SCREEN }, ...form];
  navigator?.resetRoot({ index: 1, routes } as PartialState<NavigationState>);
};

/** The listing is there, or the back end says so and doesn’t tell which it is. */
export const finishPosting =
  (posted: PostedListing, fromPreLogin = false): Thunk =>
  (dispatch, getState) => {
    const { response, extraEnquiry, isListingNotPayable, listingCapStatusResponse } = posted;
    const listingId = flatIdIn(response);
    // An id of 0 counts as missing, too.
    if (!listingId) {
      logNonFatalUIEvent({
        errorMsg: 'flat_id is not coming in response of post property creation api',
        extras: { methodName: 'finishPosting', fileName: 'UploadProperty/steps/postProperty' },
      });
      openFront();
      dispatch(syncListings());
      dispatch(showNewToast(uploadPropertyConstants.PROPERTY_MAYBE_POSTED));
      dispatch(hideLoader());
      return;
    }
    // Taken before navigateToPhotosAfterPost gets its means to clear the form, since the labels
    // below are read from what the form holds.
    const state = getState();
    dispatch(hitTeleCrmEvent({ event_name: TELE_CRM_EVENTS.PYP_PROPERTY_POSTED }));
    // Labels written after the spread win over those of the same name within it; flat_id stands
    // before it and would give way. A valid landmark counts as a moved pin even if the pin wasn't
    // touched, and only a visibility scale of 0 is told as exact.
    sendUploadGAEvents({
      cta: UPLOAD_CTAS.PROPERTY_POSTED,
      labels: {
        flat_id: String(listingId),
        ...getGaLabelsForOwnerSelfUpload(state),
        screen_name: 'PRICE_DETAILS',
        timerState: ConfigSelectors.getFomoTimerState(state),
        extraEnquiry,
        is_pin_moved: getIsPinMoved(state) || isLandmarkValid(getSelectedLandmark(state)),
        location_accuracy: getLocationVisibilityScale(state) === 0 ? 'exact' : 'estimated',
      },
    });
    navigateToPhotosAfterPost({
      listingId,
      isListingPayable: isListingNotPayable,
      listingCapResponse: listingCapStatusResponse,
      fromPreLogin,
      extraEnquiry,
      // The form isn't emptied here. When to do that, and when to reload the listings, is up to
      // navigateToPhotosAfterPost.
      clearForm: () => dispatch(forgetUploadForm()),
      reloadListings: () => {
        dispatch(syncListings());
        dispatch(fetchDashboardProperties());
      },
    });
    dispatch(fetchOwnerPackagePrices());
    dispatch(hideLoader());
  };

const isTrader = ({ userType }: LoggedInOwner): boolean =>
  userType === USER_TYPE.BROKER_PC || userType === USER_TYPE.BUILDER_PC;

/**
 * All three have to hold. A seeker isn't ready however full their profile is, for the user type
 * has to be that of an owner.
 */
const isReadyOwner = ({ userType, data: { name, profile } }: LoggedInOwner): boolean =>
  userType === USER_TYPE.OWNER_PC && isCityPresent(profile) && isProfileComplete(userType, name, profile);

/** A guest has logged in on the way. Whoever hasn’t told yet where they sell has done so by the property. */
export const goOnAfterLogin =
  (owner: LoggedInOwner): Thunk =>
  (dispatch, getState) => {
    const { login_auth_token = '', data } = owner;
    // Used at once for a ready owner and after the edit for others. The phone number is read from
    // the store only when it runs, while the token is the one that came with the login.
    const post = (): void => {
      dispatch(showLoader());
      dispatch(
        prePropertyUploadAction({
          phoneNumber: getPhoneNumberFromPreLoginFlow(getState()),
          login_auth_token,
          onSuccess: (posted) => void dispatch(finishPosting(posted, true)),
          onError: stayInForm,
        }),
      );
    };
    if (isReadyOwner(owner)) return post();
    // A trader is led away without a request, and before the loader goes up.
    if (isTrader(owner)) return navigateToRequiredScreenSeller();
    // The name told in the form comes first, then the one from the login, and 'User' if both are
    // blank. The city is the one chosen for the property.
    const state = getState();
    dispatch(showLoader());
    dispatch(
      editProfileInfo({
        userdata: {
          name: getPreLoginUserName(state) || data.name || 'User',
          profiles_attributes: {
            city_bounding_box_uuids: [BasicDetailsSelectors.getSelectedCityUUidPD(state)],
            is_owner: true,
            profile_type: 'User',
          },
        },
        loginAuthToken: login_auth_token,
        // The edit lowers the loader after it has told.
        onEmailUpdate: () =>
          void setTimeout(() => {
            // By now the edit has lowered its loader, so the one that post raises stays up. Called
            // without the timeout, it would be taken down again at once.
            post();
            dispatch(fetchUserDetails({ loginAuthToken: login_auth_token }));
          }),
        onFailed: stayInForm,
      }),
    );
    return undefined;
  };

/** The last press of the form. Guests log in first. */
export const postProperty = (): Thunk => (dispatch, getState) => {
  const state = getState();
  if (UserSelectors.getIsLoggedIn(state)) {
    // The stored user is brought into the shape the login hands over, so the same two checks serve
    // both ways in.
    const owner = loggedInOwner(state.common.user);
    // After their login it failed to make a seller of them.
    if (!isReadyOwner(owner) && !isTrader(owner)) return void dispatch(goOnAfterLogin(owner));
    dispatch(showLoader());
    // No onError is given, unlike after a login: there is no login page over the form that
    // stayInForm would have to clear away.
    dispatch(prePropertyUploadAction({ onSuccess: (posted) => void dispatch(finishPosting(posted)) }));
    return undefined;
  }
  // The number typed into the form goes along to the login page.
  getSellerNavigator()?.navigate(SCREENS.OWNER_LOGIN_SCREEN, {
    phoneNumber: getPhoneNumberFromPreLoginFlow(state),
    // A login that didn't succeed changes nothing here, and nothing is posted. On success the
    // owner comes from the callback, so this doesn't wait for the store to know them.
    onLoginSuccessCallback: (isSuccess, owner) => {
      if (isSuccess) dispatch(goOnAfterLogin(owner));
    },
  });
  return undefined;
};
