import { createAction } from '@reduxjs/toolkit';

const PREFIX = 'HELP_AND_SUPPORT/';

export const HelpAndSupportActionTypes = {
  FETCH_CHAT_RECORD: `${PREFIX}FETCH_CHAT_RECORD`,
  FETCH_CHAT_RECORD_SUCCESS: `${PREFIX}FETCH_CHAT_RECORD_SUCCESS`,
  FETCH_CHAT_RECORD_FAILURE: `${PREFIX}FETCH_CHAT_RECORD_FAILURE`,
} as const;

type Id = number | string;

/** An answer that was picked in the support chat. `callback` gets what the chat says to it. */
export interface ChatRecordRequest {
  orderId?: Id;
  orderType?: string;
  chatId?: Id;
  optionId?: Id;
  callback?: (error: null, record: unknown) => void;
}

export const HelpAndSupportActions = {
  fetchChatRecord: createAction<ChatRecordRequest>(HelpAndSupportActionTypes.FETCH_CHAT_RECORD),
  fetchChatRecordSuccess: createAction<unknown>(HelpAndSupportActionTypes.FETCH_CHAT_RECORD_SUCCESS),
};
