/*
 * Sends changes of a person's profile to the back end and brings the answers into the store. Both
 * edits pass through one helper that lays the answered fields over the stored record and then
 * tells the followers of the profile. A new picture is announced first, and only its success
 * starts the ordinary edit, with the payload that it has carried along for it. Failures end in a
 * callback, a toast or both, and a refused edit of details can also mark the login as over.
 */
import { requestEpic } from '../../frame/network/requestEpic';
import type { FluxAction } from '../../frame/state/action';
import { triggerCallback } from '../../frame/state/callbackEpics';
import {
  editProfileInfoSuccess,
  hideRootLoader,
  showRootLoader,
  type ProfileAnswer,
  type UserRecord,
} from '../../frame/state/common/userActions';
import type { HttpError } from '../../platform/httpRequest';
import { phoneOS } from '../../platform/platform';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { showNewToast } from '../../ui/toasts/toastActions';
import { editProfileInfo, notifyImageUpload, updateProfile } from './accountActions';
import { accountUrls } from './accountUrls';
import { createRequestStamp } from './createRequestStamp';
import { loginErrorMessage, TRY_LATER } from './loginErrors';
import type { AccountOptions, WithUser } from './LoginOptions';
import { createProfileFollowers } from './profileFollowers';

/** The back end's words for a number that somebody else has, in all its versions. */
const TAKEN_NUMBER = /already registered/i;
/** A code for a new number that is wrong, or too old, says nothing about the login. */
const WRONG_CODE = 'Invalid OTP';

/** The login that has asked ends here too, if it has ended: see the user's slice. */
const refused = (error: HttpError, login_auth_token = ''): FluxAction => ({
  type: editProfileInfoSuccess.type,
  payload: { ...error, message: error.message, logout: true, login_auth_token },
  error: true,
});

/** Changes to the profile of who is logged in. */
export const createProfileEpics = <State extends WithUser>(options: AccountOptions<State>) => {
  const { modifyProfile, errorTexts } = options;
  const request = requestEpic.withTypes<State>();
  const follow = createProfileFollowers(options);
  const messageOf = (error: HttpError): string => loginErrorMessage(error, errorTexts);
  const tokenOf = ({ common }: State): string | undefined => common.user.data.login_auth_token;

  /** What the answer doesn't tell stays as it was. */
  const store = (details: unknown, state: State): readonly FluxAction[] => {
    const { data } = state.common.user;
    // The answer is spread last, so it wins field by field: a stored name 'Ann' and city 'Pune'
    // with an answered name 'Anna' give 'Anna' and 'Pune'. The modifier gets the merged record,
    // not the bare answer.
    const profile: ProfileAnswer & { response: UserRecord } = modifyProfile({
      ...data,
      ...fieldsOf(details),
    });
    // The token is put back after the modifier has run, so neither an answer nor the modifier can
    // change which login the record belongs to.
    const response = { ...profile.response, login_auth_token: data.login_auth_token };
    return [
      editProfileInfoSuccess({ ...profile, response }),
      ...follow(response, profile.userType, profile.profileTypesArray, state),
    ];
  };

  const editDetails = request({
    on: editProfileInfo,
    once: true,
    // With || an empty token in the payload falls back to the store's, just as a missing one does.
    request: ({ payload: { userdata, loginAuthToken } }, state, { ajax }) =>
      ajax.post(accountUrls.editProfile(), {
        user: userdata,
        method: 'BROKER_APP',
        login_auth_token: loginAuthToken || tokenOf(state),
        source: phoneOS(),
      }),
    // The callbacks travel as an action behind those that store the profile, so the new record is
    // dispatched before any of them is called.
    done: (answer, { payload: { onEmailUpdate, onEditNumberSuccess, onStored } }, state) => [
      ...store(fieldsOf(answer).details, state),
      triggerCallback({
        callback: () => {
          onEmailUpdate?.();
          onEditNumberSuccess?.();
          onStored?.();
        },
      }),
    ],
    // Here onFailed is called at once, whichever branch follows. The token comes from the state at
    // the time of asking, so the refusal names the login that asked and not one that has begun
    // since.
    failed: (error, { payload: { loginAuthToken, onEditNumberError, onFailed } }, _state, asked) => {
      const message = messageOf(error);
      onFailed?.();
      // Only a caller who brought onEditNumberError handles a taken number alone, without a toast.
      // For others the same message goes on to the branches below.
      if (onEditNumberError && TAKEN_NUMBER.test(message)) {
        onEditNumberError();
        return undefined;
      }
      // This compares the whole text in exact case, after messageOf has chosen it. A change in
      // that wording would send a wrong code into the refusal below, which carries logout: true.
      if (message === WRONG_CODE) return showNewToast(message);
      return [refused(error, loginAuthToken || tokenOf(asked)), showNewToast(message)];
    },
    ended: () => hideRootLoader(),
  });

  const announcePicture = request({
    on: notifyImageUpload,
    once: true,
    begin: () => showRootLoader(),
    request: ({ payload: { imagePayloadObject } }, state, { ajax }) => {
      const { md5, attrId, previousMd5 } = imagePayloadObject;
      const file = (name: string, status: 'new' | 'delete') => ({
        attr_id: attrId,
        name,
        obj_id: state.common.user.data.profile_uuid,
        extension: 'jpg',
        status,
      });
      // With previousMd5 'a1' and md5 'b2' the list is a1 to delete, then b2 as new. A first
      // picture has no previousMd5 and sends b2 alone.
      return ajax.post(accountUrls.notifyBackend(), {
        login_auth_token: tokenOf(state),
        files: [...(previousMd5 ? [file(previousMd5, 'delete')] : []), file(md5, 'new')],
        upload_source: phoneOS(),
      });
    },
    // Which lowers the loader.
    done: (_answer, { payload }) => editProfileInfo(payload.editProfilePayloadObject),
    // The edit that would have called onFailed and lowered the loader never starts, so both are
    // done here.
    failed: (error, { payload }) => {
      payload.editProfilePayloadObject.onFailed?.();
      return [hideRootLoader(), showNewToast(messageOf(error))];
    },
  });

  const editEmail = request({
    on: updateProfile,
    once: true,
    // The callback is taken out because a function has no place in the request's body.
    request: ({ payload: { callback: _callback, ...changes } }, state, { ajax }) =>
      ajax.post(
        accountUrls.editProfile(),
        { ...changes, login_auth_token: changes.login_auth_token || tokenOf(state), source: phoneOS() },
        { ...createRequestStamp() },
      ),
    done: (answer, { payload: { message, callback } }, state) => {
      const { details } = fieldsOf(answer);
      const { email, name } = fieldsOf(details);
      // The answer counts as a success only if it names an email or a name; an answer without
      // either stores nothing.
      const isStored = !isEmpty(textOf(email)) || !isEmpty(textOf(name));
      // A stored change shows the caller's message, or no toast if there is none. One that wasn't
      // stored shows TRY_LATER, whatever message was given. The callback hears which it was.
      return [
        ...(isStored ? store(details, state) : []),
        ...(isStored && !message ? [] : [showNewToast(isStored ? message : TRY_LATER)]),
        triggerCallback({ callback: () => callback?.(isStored) }),
      ];
    },
    // Unlike a refused edit of details, this leaves the user in the store alone.
    failed: (error, { payload: { callback } }) => {
      callback?.(false);
      return showNewToast(loginErrorMessage(error, errorTexts, TRY_LATER));
    },
  });

  return [editDetails, announcePicture, editEmail];
};
