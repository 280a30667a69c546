import { StackActions } from '@react-navigation/native';
import { startTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { fireLog } from '@tavreno/common/frame/log/hostLog';
import type { UserRecord } from '@tavreno/common/frame/state/common/userActions';
import type { ChatAttachment, ChatMessage } from '@tavreno/common/platform/chatTypes';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { storeGetState } from '../../shared/storeHolder';
import type { ChatInboxRow } from '../chatActions';
import { readMessage } from '../text/readMessage';
import { parseDialogMessages, type ParsedMessages, type ShownIds } from '../text/parseDialogMessages';
import { callChatSdk } from './callChatSdk';
import {
  createAndUpdateUser,
  disconnectAndlogoutUser,
  handleChatReconnect,
  hearMessages,
  loginUser,
  renewSession,
  type ChatLoginOptions,
} from './chatConnection';

export const MESSAGES_LIMIT = 30;

export interface ChatThreadParams extends ChatInboxRow {
  fromChatInbox?: boolean;
  fromDeepLink?: boolean;
  fromArchivedChatScreen?: boolean;
  source?: string;
  chatIndex?: number;
}

export interface DialogPage extends ParsedMessages {
  hasMoreMessages: boolean;
}

const isSessionError = (error: unknown): boolean =>
  error instanceof Error && /connected|session does not exist/i.test(error.message);

/** Does it once more when the session has died, with a new one of the same person. What fails then has failed. */
const withSession = async <Value>(step: () => Promise<Value>): Promise<Value> => {
  const userId = storeGetState()?.chat.data.userId;
  try {
    return await step();
  } catch (error) {
    if (!isSessionError(error)) throw error;
    await renewSession(userId);
    return step();
  }
};

const sendMessage = async ({
  dialogId,
  message,
  attachments = [],
  properties = {},
}: {
  dialogId: string;
  message: string;
  attachments?: readonly ChatAttachment[];
  /** Of a sticker: which one it is. */
  properties?: { stickerId?: string };
}): Promise<void> => {
  const { stickerId } = properties;
  const sent = { attachments, dialogId, body: message.trim(), saveToHistory: true } as const;
  try {
    await withSession(() =>
      callChatSdk(
        stickerId ? 'SEND_STICKER' : 'SEND_TEXT_MSG',
        (sdk) => sdk.sendMessage(stickerId ? { ...sent, properties: { stickerId } } : sent),
        { dialogId },
      ),
    );
  } catch (error) {
    fireLog(`Chat send message error: ${JSON.stringify(error instanceof Error ? error.message : error)}`);
    throw error;
  }
};

const getDialogMessages = async ({
  dialogId,
  page,
  allMessagesIds,
  currentUserId,
}: {
  dialogId: string;
  /** From 0, the newest. */
  page: number;
  /** What is shown already isn’t listed again. */
  allMessagesIds?: ShownIds;
  currentUserId: string;
}): Promise<DialogPage> => {
  const query = {
    dialogId,
    sort: { ascending: false, field: 'dateSent' },
    markAsRead: true,
    limit: MESSAGES_LIMIT,
    skip: page * MESSAGES_LIMIT,
  } as const;
  const { messages, limit } = await withSession(() =>
    callChatSdk('GET_DIALOG_MESSAGES_LIST', (sdk) => sdk.getDialogMessages(query), { dialogId, page }),
  );
  return {
    ...parseDialogMessages(
      messages.map(readMessage).filter(({ id }) => id),
      allMessagesIds,
      currentUserId,
    ),
    hasMoreMessages: messages.length === limit,
  };
};

const joinDialog = (dialogId: string): Promise<void> =>
  withSession(() => callChatSdk('JOIN_DIALOG', (sdk) => sdk.joinDialog({ dialogId }), { dialogId }));

/** Should it fail, the next opening of the thread reads it. */
const markMessageRead = ({ id, dialogId, senderId }: ChatMessage): void => {
  const message = { id, dialogId, senderId };
  callChatSdk('MARK_READ', (sdk) => sdk.markMessageRead({ message }), { dialogId }).catch(() => {});
};

/** Only those who talk there can see it. */
const uploadImage = async (imageUri: string): Promise<ChatAttachment[]> => {
  const { uid, contentType } = await withSession(() =>
    callChatSdk('SEND_IMAGE', (sdk) => sdk.upload({ url: imageUri, public: false })),
  );
  return [{ id: uid, type: contentType.includes('image') ? 'image' : null }];
};

const getPrivateUrl = (uid: string): Promise<string> =>
  withSession(() => callChatSdk('SHOW_IMAGE', (sdk) => sdk.getPrivateUrl({ uid }), { uid }));

/** A thread belongs to one dialog: another one opens above it, also when it is about the same home. */
const openChatThread = (
  dialog: ChatInboxRow,
  fromChatInbox = false,
  source = '',
  fromArchivedChatScreen = false,
  extraParams: Partial<ChatThreadParams> = {},
): void => {
  startTrace(TraceKeys.CHAT, { source, chatType: 'existing' });
  const params: ChatThreadParams = {
    ...dialog,
    fromChatInbox,
    source,
    fromArchivedChatScreen,
    ...extraParams,
  };
  const navigator = getSellerNavigator();
  const top = navigator?.getRootState()?.routes.at(-1);
  const isOpen = top?.name === 'CHAT_MESSAGING' && (top.params as Partial<ChatInboxRow>)?._id === dialog._id;
  if (isOpen) navigator?.navigate('CHAT_MESSAGING', params);
  else navigator?.dispatch(StackActions.push('CHAT_MESSAGING', params));
};

/** The one chat of the app, and what its pages do there. What fails rejects; a session that has died is renewed before. */
export const ChatService = {
  loginUser,
  /** For who wants to chat: whoever isn’t known there becomes so. Answers whether they are connected now. */
  createLoginUser: (profile: UserRecord, options?: ChatLoginOptions): Promise<boolean> =>
    loginUser(profile, { ...options, skipUserCreation: false }),
  createAndUpdateUser,
  disconnectAndlogoutUser,
  handleChatReconnect,
  openChatThread,
  sendMessage,
  getDialogMessages,
  joinDialog,
  markMessageRead,
  uploadImage,
  getPrivateUrl,
  /** Hears every new message, the person’s own too. Returns what ends it. */
  onMessage: hearMessages,
};
