/*
 * Carries out the profile actions: requests to the back end, and one change made in the store
 * alone. The picture, the working locality and the device each have a request built with
 * `sellerRequest`, which reads what it needs from the state when it is made. The first report of
 * an online network sets off the device request through `registerGaId`, and a paid account is
 * marked by mapping one action to another. The exported list joins these to the shared profile
 * epics made from `accountOptions`.
 */
import { filter, map, take } from 'rxjs';
import { fetchUserDetails } from '@tavreno/common/domain/accounts/accountActions';
import { createProfileEpics } from '@tavreno/common/domain/accounts/createProfileEpics';
import { loginErrorMessage } from '@tavreno/common/domain/accounts/loginErrors';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { gaId } from '@tavreno/common/frame/network/gaId';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { setPaidStatus } from '@tavreno/common/frame/state/common/userActions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { phoneOS } from '@tavreno/common/platform/platform';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { uploadPhoto } from '../../shared/photos/uploadPhoto';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getAPIUrl } from '../../shared/sellerHosts';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { loginCookie } from '../../shared/loginHeader';
import { accountOptions } from '../accountOptions';
import { PROFILE_EDIT_TEXTS } from './PROFILE_EDIT_TEXTS';
import { registerGaId, setAccountAsPaid, updateWorkingLocality, uploadPicture } from './profileEditActions';

/** Photos take their time where the network is slow. */
const UPLOAD_PATIENCE = 60_000;

const sendPicture = sellerRequest({
  on: uploadPicture,
  once: true,
  within: UPLOAD_PATIENCE,
  // The login token is read from the state at the time of sending and handed to `uploadPhoto`
  // along with the `ajax` of this request.
  request: ({ payload: { photo } }, state, { ajax }) =>
    uploadPhoto(photo, { ajax, loginAuthToken: UserSelectors.getLoginAuthToken(state) ?? '' }).pipe(
      map((answer) => {
        // The hash is what later steps know a picture by, so an answer without one is no use.
        // Throwing inside `map` turns it into an error of the stream, and the upload ends as a
        // failed one.
        if (!answer.response.md5_hash) throw new Error('The picture has no name');
        return answer;
      }),
    ),
  failed: (error) =>
    showNewToast(loginErrorMessage(error, accountOptions.errorTexts, PROFILE_EDIT_TEXTS.PICTURE_FAILED)),
});

/**
 * Sends the uuid and the name of the locality together, under the profile’s own uuid. Nothing is
 * written to the store from the payload: that is left to the refetch in `done`.
 */
const changeWorkingLocality = sellerRequest({
  on: updateWorkingLocality,
  overlap: 'latest',
  once: true,
  // `ended` takes this loader down. Neither `done` nor `failed` does, so the two must stay a pair.
  begin: () => showLoader(),
  request: ({ payload: { workLocalityUuid, workLocalityName } }, state, { ajax }) =>
    ajax.put(
      getAPIUrl('login', 'working-locality'),
      {
        profile_uuid: UserSelectors.getProfileUuid(state),
        working_locality_uuid: workLocalityUuid,
        working_locality_name: workLocalityName,
      },
      { 'Content-Type': 'application/json', ...loginCookie(state) },
    ),
  // The answer itself isn’t read. Fetching the user’s details again brings the store in line with
  // what the back end holds.
  done: (_answer, _action, state) =>
    fetchUserDetails({ loginAuthToken: UserSelectors.getLoginAuthToken(state) ?? '' }),
  // The cause isn’t looked at: each failure gets the same general message.
  failed: () => showErrorMessage({ errorMessage: SELLER_CONSTANTS.ERROR_MESSAGE }),
  ended: () => hideLoader(),
});

const registerDevice = sellerRequest({
  on: registerGaId,
  public: true,
  // Everything travels in the query, and nothing is taken from the action or the state. That lets
  // it run before anybody has logged in.
  request: (_action, _state, { ajax }) =>
    ajax.get(
      getAPIUrl('login', 'ga-ids') +
        queryOf({ ga_id: gaId() ?? '', platform: phoneOS(), source_name: SELLER_CONSTANTS.SOURCE_NAME }),
    ),
  failed: (error) => showNewToast(loginErrorMessage(error, accountOptions.errorTexts)),
});

/** Once a start, and not before it can get through. */
const registerOnceOnline: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    filter(netStatusChanged.match),
    filter(({ payload }) => payload.status === 'online'),
    take(1),
    map(() => registerGaId()),
  );

/**
 * The type is compared by hand so that `error` can be checked with it: an action that carries an
 * error marks nobody as paid.
 */
const markAsPaid: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(({ type, error }) => type === setAccountAsPaid.type && !error),
    map(() => {
      const data = UserSelectors.getUserData(state.value);
      // The old details are spread first so that the two fields after them win: `is_paid_profile:
      // false` becomes `true`. Where there is no profile yet, the spread adds nothing and just
      // these two remain.
      const profile_details = {
        ...data.profile?.profile_details,
        check_is_paid_profile: UserSelectors.getCheckPaidProfile(state.value),
        is_paid_profile: true,
      };
      // Takes the whole user data, so each level is copied with its other fields. The objects in
      // the store must not be changed in place.
      return setPaidStatus({ data: { ...data, profile: { ...data.profile, profile_details } } });
    }),
  );

/** What sellers change of themselves. */
export const profileEditEpics: readonly AppEpic<SellerState>[] = [
  ...createProfileEpics<SellerState>(accountOptions),
  sendPicture,
  changeWorkingLocality,
  registerDevice,
  registerOnceOnline,
  markAsPaid,
];
