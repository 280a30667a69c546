/*
 * Gives the app a chat whose dialogs live behind /api/chat, by asking that back end again and
 * again. The session in localStorage is shared state: ask reads its token for each call, and the
 * push loop reads its user id. The push loop starts with the modules and goes on without a
 * connection. The message loop starts with connect, hands each new message to the listeners, and
 * ends with disconnect, another connect or a failure. Sending, joining and marking as read are
 * refused until connect has succeeded.
 */
import config from '../../../../config/development.json';
import type { ChatPageModule } from '../../../../packages/common/platform/chatSdk.web';
import type { ChatListener, ChatMessage, ChatSession } from '../../../../packages/common/platform/chatTypes';
import { storedUser } from '../../appStorage';
import type { Sdk, SdkPhone } from '../Sdk';

// The phone's side of the chat. The dialogs are in the back end, so that two browsers can talk with each other.

const CHAT = '/api/chat';
/** It outlives the app, as on a phone. */
const SESSION = 'host:chatSession';
/**
 * Counted from the end of one call to the start of the next: if a call takes 300 ms, there is
 * about one a second.
 */
const PERIOD = 700;
const SHOWN_FOR = 12_000;

const NO_SESSION = 'The session does not exist';
const NOT_CONNECTED = 'You are not connected to the chat';

/**
 * A missing entry is read as the text 'null', so it parses to null like a stored one.
 */
const keptSession = (): ChatSession | null =>
  JSON.parse(localStorage.getItem(SESSION) ?? 'null') as ChatSession | null;

/**
 * The token is read before the first await, so a caller may change the stored session as soon as
 * the call has begun.
 */
const ask = async <Answer>(path: string, method = 'GET', body?: BodyInit, type = 'application/json') => {
  const headers = { 'qb-token': keptSession()?.token ?? '', ...(body && { 'content-type': type }) };
  // Only a server that can't be reached lands here. fetch resolves for error statuses too, and
  // those are told apart below.
  const answer = await fetch(`${CHAT}/${path}`, { method, headers, body }).catch(() => {
    throw new Error(NOT_CONNECTED);
  });
  if (answer.status === 401) throw new Error(NO_SESSION);
  // An empty body, or one that isn't JSON, counts as {}. Calls that need no answer succeed with
  // it, and an error falls back to the general message.
  const told = (await answer.json().catch(() => ({}))) as Answer & { message?: string };
  if (!answer.ok) throw new Error(told.message ?? 'The chat has failed');
  return told;
};

const send = (path: string, method: string, body: object = {}): Promise<object> =>
  ask(path, method, JSON.stringify(body));

/** Asks again and again, one call at a time, until the listener says that it is enough. */
const repeat = (step: () => Promise<boolean>): void => {
  // The next timer is set only after a step has resolved to true, so calls never overlap. A step
  // that rejects ends the loop.
  const go = (): void =>
    void setTimeout(() => {
      void step().then((goesOn) => goesOn && go());
    }, PERIOD);
  go();
};

interface PushText {
  message: string;
  extra_info: { title?: string; group: string };
}

/**
 * atob gives one character per byte, and the decoder joins them as UTF-8. Without it a ₹, which is
 * three bytes, would become three wrong letters.
 */
const readPush = (message: string): PushText =>
  JSON.parse(
    new TextDecoder().decode(Uint8Array.from(atob(message), (letter) => letter.charCodeAt(0))),
  ) as PushText;

/** A seller's chats are in the seller app. Who looks for a home has them on pages that the host opens. */
const openPush = ({ screens }: SdkPhone, dialogId: string): void => {
  // The inbox opens without the dialog's id; only the link carries it. With no stored user the
  // link is taken.
  if (storedUser()?.userType === 'User')
    screens.navigate({
      action: 'navigateToSellerHome',
      params: { initialRouteName: 'CHAT_INBOX_SCREEN', role: 'buyer' },
    });
  else screens.openLink(`https://${config.SELLER_SITE_HOST}/chat-notification/${dialogId}`);
};

const showPush = (phone: SdkPhone, { message, extra_info: about }: PushText): void => {
  const notice = document.createElement('button');
  notice.className = 'push';
  notice.dataset.testid = 'push';
  const title = document.createElement('strong');
  title.textContent = about.title ?? 'Tavreno';
  notice.append(title, message);
  notice.addEventListener('click', () => {
    notice.remove();
    openPush(phone, about.group);
  });
  // One notice at a time: of several pushes in one answer, the last stays.
  document.querySelectorAll('.push').forEach((older) => older.remove());
  document.body.append(notice);
  setTimeout(() => notice.remove(), SHOWN_FOR);
};

/** They come to the phone, whether the app runs or not. */
const receivePushes = (phone: SdkPhone): void => {
  let since: number | undefined;
  repeat(async () => {
    const userId = keptSession()?.userId;
    // Forgets the mark, so that the next user doesn't go on from where this one stopped.
    if (!userId) since = undefined;
    else {
      const query = since === undefined ? '' : `?since=${since}`;
      const answer = await fetch(`${CHAT}/pushes/${userId}${query}`).catch(() => undefined);
      if (answer?.ok) {
        const { at, pushes } = (await answer.json()) as { at: number; pushes: { message: string }[] };
        // Moves on before the choice is looked at: what comes while notifications are blocked is
        // dropped, not shown later. After a failed call the mark stays, and the same span is asked
        // for again.
        since = at;
        if (phone.choice('notifications') === '')
          pushes.forEach(({ message }) => showPush(phone, readPush(message)));
      }
    }
    return true;
  });
};

const createChat = (): ChatPageModule => {
  const listeners = new Set<ChatListener>();
  /** Changes with each connection: what listens for an older one stops. */
  let connection = 0;
  let isConnected = false;

  const listen = (from: number): void => {
    const own = connection;
    let since = from;
    repeat(async () => {
      if (own !== connection) return false;
      try {
        const news = await ask<{ at: number; messages: ChatMessage[] }>(`news?since=${since}`);
        // Checked again, as the connection may have changed during the call. Otherwise an old loop
        // could deliver messages beside the new one.
        if (own !== connection) return false;
        since = news.at;
        news.messages.forEach((message) => listeners.forEach((listener) => listener(message)));
        return true;
      } catch {
        // What is written from now on is missed.
        if (own === connection) isConnected = false;
        // Ends the loop, so only another connect brings messages again. A late failure of an older
        // loop leaves the newer connection's flag alone.
        return false;
      }
    });
  };

  const connected = async <Value>(call: () => Promise<Value>): Promise<Value> => {
    if (!isConnected) throw new Error(NOT_CONNECTED);
    return call();
  };

  return {
    init: async () => undefined,
    onMessage: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    getUsers: async ({ value }) => {
      const { user } = await ask<{
        user: { id: string; login: string; full_name: string; custom_data: string };
      }>(`users/by-login?login=${encodeURIComponent(value)}`);
      const { id, login, full_name: fullName, custom_data: customData } = user;
      return { users: [{ id, login, fullName, customData }] };
    },
    getSession: async () => keptSession(),
    startSessionWithToken: async (token) => {
      const kept = keptSession();
      // Stored before the user is known, because ask takes the token from storage. The back end's
      // user id replaces this entry below.
      localStorage.setItem(SESSION, JSON.stringify({ userId: kept?.userId ?? '', token }));
      const { userId } = await ask<{ userId: string }>('session');
      localStorage.setItem(SESSION, JSON.stringify({ userId, token }));
      return { userId, token };
    },
    logout: async () => {
      // Begun before the entry is removed, or the call would go out without its token. Awaited
      // after it, so the phone forgets the session even if the call fails.
      const ended = ask('session', 'DELETE');
      localStorage.removeItem(SESSION);
      await ended;
    },
    connect: async () => {
      const { at } = (await send('connection', 'POST')) as { at: number };
      // Has to come before listen, which remembers this number as its own; the older loop sees the
      // change and stops.
      connection += 1;
      isConnected = true;
      listen(at);
    },
    disconnect: async () => {
      connection += 1;
      isConnected = false;
    },
    sendMessage: (message) => connected(async () => void (await send('messages', 'POST', message))),
    getDialogMessages: ({ dialogId, limit, skip }) =>
      ask(`messages?dialogId=${dialogId}&limit=${limit}&skip=${skip}`),
    joinDialog: () => connected(async () => undefined),
    markMessageRead: ({ message }) =>
      connected(async () => void (await send(`messages/${message.id}/read`, 'PUT'))),
    upload: async ({ url }) => {
      // The url is read in the page, and the file goes up as it is, under its own type.
      const file = await (await fetch(url)).blob();
      return ask('files', 'POST', file, file.type);
    },
    getPrivateUrl: async ({ uid }) => (await ask<{ url: string }>(`files/${uid}/address`)).url,
  };
};

// Handed over whole, as the gateways are: what people write doesn't enter the page's log.
export const chat: Sdk = {
  modules: (phone) => {
    receivePushes(phone);
    const instance = createChat();
    return { ChatSdk: { connect: () => instance } };
  },
};
