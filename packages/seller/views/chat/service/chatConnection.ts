import { firstValueFrom } from 'rxjs';
import { ajaxDelete } from '@tavreno/common/frame/network/ajax';
import { hideRootLoader, type UserRecord } from '@tavreno/common/frame/state/common/userActions';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { onChatMessage } from '@tavreno/common/platform/chatSdk';
import type { ChatListener } from '@tavreno/common/platform/chatTypes';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isAndroid } from '@tavreno/common/platform/platform';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { SellerState } from '../../shared/state/SellerState';
import { getStoreDispatch, storeGetState } from '../../shared/storeHolder';
import {
  chatLoginChanged,
  chatMessageReceived,
  createNotificationSubscription,
  createQBToken,
  getAllUnreadMessagesCount,
  getSellerUnreadCount,
  loginToQuickbloxViaApi,
  setChatUserLoginDetails,
  setChatUserLoginStatus,
  unsetChatUserLogInData,
  updateChatUserDetails,
  type ChatUserLoginDetails,
} from '../chatActions';
import { chatUrls } from '../chatUrls';
import { readMessage } from '../text/readMessage';
import { callChatSdk } from './callChatSdk';
import { inTime } from './inTime';

/** For a subscription that is still under way when its person leaves. */
const SUBSCRIPTION_PATIENCE = 5000;

export interface ChatLoginOptions {
  /** The page that asks has raised the loader. */
  stopLoaderOnFailure?: boolean;
  /** False for who wants to chat: then whoever isn’t known in the chat becomes so. */
  skipUserCreation?: boolean;
  /** Called once the person is connected. */
  successCb?: (dispatch: Dispatch<SellerState>) => void;
}

// The SDK serves one person at a time. So logins, renewals and sign-outs take turns, and each begins when the one before
// has ended, whichever way.
let turns: Promise<unknown> = Promise.resolve();
const inTurn = <Value>(step: () => Promise<Value>): Promise<Value> => {
  const turn = turns.then(step);
  turns = turn.catch(() => {});
  return turn;
};

/** What was begun before one of them counts no more. */
let signOuts = 0;
/** What a sign-out has to end. The store has forgotten it by then. */
let sessionToken: string | undefined;
let subscription: Promise<string | undefined> | undefined;
let stopListening: (() => void) | undefined;

const dispatch: Dispatch<SellerState> = (sent) => getStoreDispatch()(sent);
const chatOf = () => storeGetState()?.chat;

/** For what is tried, and can’t be helped when it fails: its run has been measured. */
const attempt = async (step: () => unknown): Promise<void> => {
  try {
    await step();
  } catch {
    // What follows doesn’t depend on it.
  }
};

const startSession = async (token: string): Promise<void> => {
  sessionToken = token;
  await callChatSdk('START_SESSION_WITH_TOKEN', (sdk) => sdk.startSessionWithToken(token));
};

const connect = ({ userId, token }: Pick<ChatUserLoginDetails, 'userId' | 'token'>): Promise<void> =>
  callChatSdk('CREATE_USER_SESSION', (sdk) => sdk.connect({ userId, password: token }), { userId });

/** Each new message, also the person's own. Returns what ends it. */
export const hearMessages = (listener: ChatListener): (() => void) =>
  onChatMessage((told) => {
    const message = readMessage(told);
    if (message.id) listener(message);
  });

const listen = (): void => {
  stopListening ??= hearMessages(({ dialogId, body, dateSent, senderId }) =>
    dispatch(chatMessageReceived({ dialogId, body, dateSent, isOwn: senderId === chatOf()?.data.userId })),
  );
};

/** This device gets the pushes of the person’s chats. */
const subscribeForChatNotification = (): void => {
  const fcmToken = storeGetState()?.pushNotificationDetails.fcmToken;
  subscription = new Promise((onSubscribed) => {
    const subscribe = (token = ''): void => {
      dispatch(createNotificationSubscription({ fcmToken: token, onSubscribed }));
    };
    if (fcmToken) subscribe(fcmToken);
    else NewBridgeModule.getFCMToken(subscribe);
  });
};

/** The person is there: the store, the host and this device’s pushes follow. */
const recordLogin = (login: ChatUserLoginDetails): void => {
  dispatch(setChatUserLoginDetails(login));
  dispatch(setChatUserLoginStatus());
  listen();
  subscribeForChatNotification();
  dispatch(getSellerUnreadCount());
  dispatch(getAllUnreadMessagesCount({ fireUnreadMsgEvent: true }));
  NewBridgeModule.updateChatPreferences();
};

/** The chat shows people as their profiles do. Only what has changed is sent. */
const updateUserDetails = ({ name, profile }: UserRecord): void => {
  const { fullName = '', customData = '' } = chatOf()?.data ?? {};
  const picture = profile?.image_url?.replace('version', 'thumb');
  const updatedDetails = {
    ...(name && name !== fullName && { fullName: name }),
    ...(picture && picture !== customData && { customData: picture }),
  };
  if (!isEmpty(updatedDetails)) dispatch(updateChatUserDetails({ updatedDetails }));
};

/** Answers whether the person is connected now. */
export const loginUser = (
  profile: UserRecord = {},
  { stopLoaderOnFailure = false, skipUserCreation = true, successCb }: ChatLoginOptions = {},
): Promise<boolean> => {
  const begun = signOuts;
  const isOver = (): boolean => begun !== signOuts;

  const logIn = async (): Promise<void> => {
    dispatch(chatLoginChanged('pending'));
    const login = await createPromiseDispatch(loginToQuickbloxViaApi, dispatch, { skipUserCreation });
    if (isOver()) return;
    await startSession(login.token);
    await connect(login);
    if (!isOver()) recordLogin(login);
  };

  return inTurn(async () => {
    if (isOver()) return false;
    try {
      if (!chatOf()?.isUserLoggedInOnChat) await logIn();
    } catch {
      if (isOver()) return false;
      dispatch(chatLoginChanged('failed'));
      if (stopLoaderOnFailure) dispatch(hideRootLoader());
      return false;
    }
    if (isOver()) return false;
    updateUserDetails(profile);
    successCb?.(dispatch);
    return true;
  });
};

/** A profile has come, or has changed. */
export const createAndUpdateUser = async (profile: UserRecord): Promise<void> => {
  if (chatOf()?.isUserLoggedInOnChat) updateUserDetails(profile);
  else await loginUser(profile);
};

const renew = async (): Promise<string> => {
  const begun = signOuts;
  const { isUserLoggedInOnChat, data } = chatOf() ?? {};
  if (!isUserLoggedInOnChat || !data?.userId) throw new Error('Nobody is in the chat');
  const { userId } = data;
  const token = await createPromiseDispatch(createQBToken, dispatch, { userId });
  await startSession(token);
  await connect({ userId, token });
  if (begun !== signOuts) throw new Error('The person has left');
  dispatch(setChatUserLoginStatus());
  return token;
};

let renewal: Promise<string> | undefined;

/**
 * A new session for somebody who is in the chat, and a connection with it. All who need one at a time share it. Should
 * somebody else be there by now, it rejects: what was begun before isn't done in their name.
 */
export const renewSession = async (userId: string | undefined): Promise<string> => {
  const isThere = (): boolean => chatOf()?.data.userId === userId;
  if (!isThere()) throw new Error('Somebody else is in the chat');
  renewal ??= inTurn(renew).finally(() => {
    renewal = undefined;
  });
  const token = await renewal;
  if (!isThere()) throw new Error('Somebody else is in the chat');
  return token;
};

/** The session of an earlier run of the app may still hold. */
const restoreSession = (login: string): Promise<void> =>
  inTurn(async () => {
    const begun = signOuts;
    if (chatOf()?.isUserLoggedInOnChat) return;
    const session = await callChatSdk('VERIFY_ACTIVE_SESSION', (sdk) => sdk.getSession());
    if (!session || begun !== signOuts) return;
    const filter = { field: 'login', type: 'string', operator: 'eq', value: login } as const;
    const { users } = await callChatSdk('GET_USER', (sdk) => sdk.getUsers(filter));
    const userId = users[0]?.userId || users[0]?.id;
    // It may be somebody else’s.
    if (!userId || userId !== session.userId) return;
    const { fullName = '', customData = '' } = users[0] ?? {};
    sessionToken = session.token;
    await connect({ userId, token: session.token });
    if (begun === signOuts) recordLogin({ userId, fullName, customData, login, token: session.token });
  });

/** The app, or its connection, is back. `login` is the id of the profile of whoever is logged in. */
export const handleChatReconnect = (login: string | undefined) => async (): Promise<void> => {
  const { isUserLoggedInOnChat = false, data = {} } = chatOf() ?? {};
  if (!login) {
    if (isUserLoggedInOnChat || !isEmpty(data)) dispatch(unsetChatUserLogInData());
    return;
  }
  if (!isUserLoggedInOnChat) return attempt(() => restoreSession(login));
  if (!data.userId || !data.login) return void dispatch(showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG));
  await attempt(() => renewSession(data.userId));
  dispatch(getSellerUnreadCount());
};

const unsubscribeUser = async (token: string | undefined): Promise<void> => {
  const underWay = subscription;
  subscription = undefined;
  const id = underWay && (await inTime(underWay, SUBSCRIPTION_PATIENCE));
  if (id && token)
    await firstValueFrom(ajaxDelete(chatUrls.endNotificationSubscription(id), { 'QB-Token': token }));
};

/** Ends the pushes and the login of whoever is in the chat. One who logs in meanwhile waits for it. */
export const disconnectAndlogoutUser = (): Promise<void> => {
  signOuts += 1;
  return inTurn(async () => {
    const token = sessionToken;
    sessionToken = undefined;
    stopListening?.();
    stopListening = undefined;
    await attempt(() => callChatSdk('DELETE_LOGIN_SESSION', (sdk) => sdk.disconnect()));
    await attempt(() => unsubscribeUser(token));
    await attempt(() => callChatSdk('LOGOUT_USER', (sdk) => sdk.logout()));
    if (chatOf()?.data.userId) dispatch(unsetChatUserLogInData());
    if (isAndroid()) NewBridgeModule.updateChatPreferences();
  });
};
