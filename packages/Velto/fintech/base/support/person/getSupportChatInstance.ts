/*
 * Keeps at most one support chat in a module variable and hands it out again while both the user
 * and the login token stay the same. A new login, or a reset, leads to a new chat with its own
 * auth delegate.
 */
import { NuggetSDK } from '@tavreno/common/platform/NuggetSDK';
import type { NuggetInstance } from '@tavreno/common/platform/nuggetTypes';
import { phoneOS } from '@tavreno/common/platform/platform';
import { constants } from './constants';
import { SupportChatAuthDelegate } from './SupportChatAuthDelegate';

export interface SupportChatUser {
  userUuid?: string;
  loginAuthToken?: string;
  displayName?: string;
  userEmail?: string;
}

interface Chat {
  instance: NuggetInstance;
  userUuid: string;
  loginAuthToken: string;
}

let current: Chat | undefined;

/** The next one who asks gets a chat of their own. */
export const resetNuggetSDKInstance = (): void => {
  current = undefined;
};

/** The chat of this person, and of this login. None for who isn't logged in. */
export const getSupportChatInstance = ({
  userUuid,
  loginAuthToken,
  displayName = '',
  userEmail,
}: SupportChatUser): NuggetInstance | undefined => {
  if (!userUuid || !loginAuthToken) return undefined;
  // Both must match: a new token for the same user makes a new chat, since the delegate holds the
  // old token.
  if (current?.userUuid === userUuid && current.loginAuthToken === loginAuthToken) return current.instance;

  const instance = NuggetSDK.getInstance(
    { nameSpace: constants.NUGGET_NAMESPACE },
    { botProperties: { cp_tavreno_uuid: [userUuid] } },
    false,
    {},
    {},
    {},
    true,
  );
  const chat: Chat = { instance, userUuid, loginAuthToken };
  const info = {
    uid: userUuid,
    platform: phoneOS(),
    displayName,
    email: userEmail || constants.NUGGET_DEFAULT_EMAIL,
    clientId: constants.NUGGET_TAVRENO_CLIENT_ID,
  };
  // Compares by identity whenever the delegate is asked, so a reset or a newer chat turns off this
  // one.
  instance.setAuthDelegate(new SupportChatAuthDelegate(info, loginAuthToken, () => current === chat));
  // Set last: if the SDK throws above, `current` stays as it was.
  current = chat;
  return instance;
};
