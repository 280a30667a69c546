/*
 * Holds the chat session together: login, a fresh token, the person's details, sign-out and
 * reconnecting. Login and token come from our own chat service, the update of details goes to the
 * chat back end through askChat. The epics that follow profile, sign-out and reconnects call
 * ChatService for its effect and send no actions. Reconnecting is armed once, by the first login
 * status, and from then on reacts to the app's return while the network is up, or to the network's
 * return. The first network report at the start doesn't count.
 */
import { filter, ignoreElements, map, merge, Observable, switchMap, take, tap } from 'rxjs';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import type { Headers } from '@tavreno/common/frame/network/commonHeaders';
import { clearSlices } from '@tavreno/common/frame/state/createBundleStore';
import { RESET_ALL_REDUCERS, RESET_REDUCER, type FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { onAppStateChange } from '@tavreno/common/platform/appState';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { CHAT_APP_ID } from '@tavreno/common/shared/constants/chatSettings';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  createQBToken,
  followChatProfile,
  loginToQuickbloxViaApi,
  setChatUserLoginDetails,
  setChatUserLoginStatus,
  setQBToken,
  updateChatUserDetails,
  type ChatUserLoginDetails,
} from '../chatActions';
import { chatUrls } from '../chatUrls';
import { ChatService } from '../service/ChatService';
import { askChat, measureCall } from './askChat';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';

/** Nobody of this name is in the chat yet: they have never wanted to. */
const USER_NOT_CREATED = 'CHAT_USER_NOT_CREATED';

/** How our own chat service is told who asks. Nothing for guests. */
export const chatServiceHeaders = (state: SellerState): Headers | undefined => {
  // An undefined result doubles as the sign of a guest: logIn and renewToken make no call then.
  const login_auth_token = UserSelectors.getLoginAuthToken(state);
  return login_auth_token ? { 'Content-Type': 'application/json', login_auth_token } : undefined;
};

/**
 * Not being in the chat yet is an ordinary state, so it brings no toast. Any other failure does.
 */
const tellFailure = ({ response }: HttpError): FluxAction | undefined =>
  textOf(fieldsOf(fieldsOf(response).apiErrors).errorCode) === USER_NOT_CREATED
    ? undefined
    : showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG);

/**
 * Throws on an answer without a token, so that it counts as a failure and no empty token gets into
 * the store.
 */
const tokenIn = (answer: unknown): string => {
  const token = textOf(fieldsOf(fieldsOf(fieldsOf(answer).data).user_token).token);
  if (!token) throw new Error('The answer has no session');
  return token;
};

/**
 * Calls tokenIn last, so a user without a session isn't a login either: the details come complete
 * with a token or not at all.
 */
const readLogin = (answer: unknown): ChatUserLoginDetails => {
  const { id, full_name, login, custom_data } = fieldsOf(fieldsOf(fieldsOf(answer).data).user);
  return {
    userId: wordOf(id),
    fullName: textOf(full_name),
    login: textOf(login),
    customData: textOf(custom_data),
    token: tokenIn(answer),
  };
};

const AGAIN = { times: 1, delay: 0 };

const logIn = sellerRequest({
  on: loginToQuickbloxViaApi,
  retry: AGAIN,
  resumes: false,
  // Unless the caller sets skipUserCreation to false, the service is told not to make a chat user.
  // For somebody who isn't there yet this ends in the silent case of tellFailure.
  request: ({ payload: { skipUserCreation = true } }, state, { ajax }) => {
    const headers = chatServiceHeaders(state);
    const query = `skip_user_creation=${skipUserCreation}&app_id=${encodeURIComponent(CHAT_APP_ID)}`;
    return (
      headers &&
      measureCall('LOGIN_TO_QB_VIA_API', ajax.post(`${chatUrls.loginToQBViaAPI()}?${query}`, {}, headers))
    );
  },
  answer: readLogin,
  failed: tellFailure,
});

const renewToken = sellerRequest({
  on: createQBToken,
  retry: AGAIN,
  resumes: false,
  request: ({ payload: { userId } }, state, { ajax }) => {
    const headers = chatServiceHeaders(state);
    const query = `app_id=${encodeURIComponent(CHAT_APP_ID)}&userId=${encodeURIComponent(userId)}`;
    // For a guest headers is undefined, and so is the whole expression, which means no request.
    return (
      headers &&
      measureCall('CREATE_QB_TOKEN_VIA_API', ajax.post(`${chatUrls.createQBToken()}?${query}`, {}, headers))
    );
  },
  answer: tokenIn,
  // done gets the raw answer and not what answer has read from it, so the token is read again.
  done: (answer) => setQBToken({ token: tokenIn(answer) }),
  failed: tellFailure,
});

/** Should it fail, the next profile that comes tries again. */
const updateUser = sellerRequest({
  on: updateChatUserDetails,
  request: ({ payload: { updatedDetails } }, state, { ajax }) => {
    const { userId = '', login } = state.chat.data;
    const { fullName, customData } = updatedDetails;
    // Empty details are left out, so that a profile without a name or picture doesn't wipe what
    // the chat has. The login goes along each time.
    const user = {
      login,
      ...(fullName && { full_name: fullName }),
      ...(customData && { custom_data: customData }),
    };
    return askChat('UPDATE_USER', state, (headers) =>
      ajax.put(chatUrls.updateUser(userId), { user }, { ...headers, 'Content-Type': 'application/json' }),
    );
  },
  // The store takes the new details after the back end has accepted them. Until then it holds the
  // old ones, so a failed update still shows as a difference.
  done: (_answer, { payload: { updatedDetails } }, { chat }) =>
    setChatUserLoginDetails({ ...chat.data, ...updatedDetails }),
});

const followProfile: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    filter(followChatProfile.match),
    tap(({ payload }) => void ChatService.createAndUpdateUser(payload)),
    ignoreElements(),
  );

const followSignOut: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    // Who was logged out while the app didn’t run has left their session with the SDK.
    filter(({ type }) => [RESET_REDUCER, RESET_ALL_REDUCERS, clearSlices.type].includes(type)),
    tap(() => void ChatService.disconnectAndlogoutUser()),
    ignoreElements(),
  );

/** Who only glances at another app hasn’t been away. */
const returns = new Observable<void>((returned) => {
  // Going from active to inactive and back leaves this false, and nothing is sent. Active,
  // background, inactive, active keeps it true through the inactive step and sends once.
  let isAway = false;
  // The result is handed to the Observable as its teardown, so unsubscribing ends the listening.
  return onAppStateChange((state) => {
    // Has to come before the next line, which sets isAway back to false on active.
    if (state === 'active' && isAway) returned.next();
    if (state !== 'inactive') isAway = state === 'background';
  });
});

/** Connects again when the app or its network is back. Nobody listens before somebody has been in the chat. */
const reconnect: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(setChatUserLoginStatus.match),
    take(1),
    switchMap(() =>
      merge(
        returns.pipe(filter(() => NetInfoSelectors.isNetConnected(state.value))),
        actions.pipe(
          filter(netStatusChanged.match),
          filter(({ payload: { status, fromInitActions } }) => status === 'online' && !fromInitActions),
        ),
      ),
    ),
    map(() => UserSelectors.getProfileUuid(state.value)),
    tap((login) => void ChatService.handleChatReconnect(login)()),
    ignoreElements(),
  );

export const sessionEpics = [logIn, renewToken, updateUser, followProfile, followSignOut, reconnect];
