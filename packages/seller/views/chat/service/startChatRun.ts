/*
 * Wraps one chat action in a measured span. The caller names a run, gets back two endings and
 * calls one of them when the action is over; until then the span stays open. Several runs share a
 * counted name, so that related actions add up under it.
 */
import {
  getGenericExceptionTransaction,
  getSuccessSpan,
  setTransactionData,
} from '@tavreno/common/frame/start/spanOutcomes';
import { startMeasuredRun } from '@tavreno/common/platform/measuredRun';

/** What the chat does, and under which name its runs are counted. */
const RUNS = {
  VERIFY_ACTIVE_SESSION: 'verify_active_session',
  START_SESSION_WITH_TOKEN: 'start_session_with_token',
  CREATE_USER_SESSION: 'create_user_session',
  DELETE_LOGIN_SESSION: 'delete_login_session',
  LOGOUT_USER: 'logout_user',
  SEND_TEXT_MSG: 'send_message',
  SEND_STICKER: 'send_message',
  SEND_IMAGE: 'send_message',
  SHOW_IMAGE: 'show_image',
  GET_DIALOG_MESSAGES_LIST: 'get_dialog_messages_list',
  JOIN_DIALOG: 'join_dialog',
  MARK_READ: 'mark_read',
  GET_USER: 'get_user',
  LOGIN_TO_QB_VIA_API: 'sign_in',
  CREATE_QB_TOKEN_VIA_API: 'sign_in',
  SIGN_IN: 'sign_in',
  CREATE_NEW_USER: 'create_user',
  UPDATE_USER: 'update_user',
  CREATE_GROUP: 'create_group',
  FETCH_INBOX: 'fetch_inbox',
  FETCH_ARCHIVE: 'fetch_inbox',
  FETCH_SINGLE_CHAT_THREAD: 'fetch_inbox',
  INITIATE_DIALOG_FROM_NOTIF: 'open_dialog',
  SELLER_UNREAD_MSG_COUNT: 'unread_count',
  GET_UNREAD_MSG_COUNT: 'unread_count',
  CREATE_NOTIF_SUBSCRIPTION: 'push_subscription',
  SEND_PUSH: 'send_push',
  UPDATE_DIALOG_DATA: 'update_dialog',
  UPDATE_CHAT_AUTO_CREATED_STATUS: 'update_dialog',
  CONVERT_ARCHIVE_UNARCHIVE_CHAT: 'update_dialog',
  UPDATE_PROPERT_STATUS: 'update_dialog',
} as const;

/**
 * Taken from the keys above, so a new run needs an entry there before it compiles.
 */
export type ChatRun = keyof typeof RUNS;

/** Measures something that the chat does. It is told what that is about: no words, names or sessions of anybody. */
export const startChatRun = (run: ChatRun, about: Readonly<Record<string, string | number>> = {}) => {
  // The shared name goes first and the run's own second: SEND_STICKER gives 'send_message' and
  // 'send_sticker', which keeps it apart from a text.
  const span = startMeasuredRun(RUNS[run], run.toLowerCase());
  for (const [name, value] of Object.entries(about)) setTransactionData(span, name, value);
  return {
    succeed: (): void => getSuccessSpan(span).end(),
    // Anything can be thrown, so what isn't an Error is wrapped as text first.
    fail: (error: unknown): void =>
      getGenericExceptionTransaction(span, error instanceof Error ? error : new Error(String(error))).end(),
  };
};
