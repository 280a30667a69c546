import { createAction } from '@reduxjs/toolkit';

const PREFIX = 'HELP_AND_SUPPORT/';

export const HelpAndSupportActionTypes = {
  FETCH_CHAT_RECORD: `${PREFIX}FETCH_CHAT_RECORD`,
  FETCH_CHAT_RECORD_SUCCESS: `${PREFIX}FETCH_CHAT_RECORD_SUCCESS`,
  FETCH_CHAT_RECORD_FAILURE: `${PREFIX}FETCH_CHAT_RECORD_FAILURE`,
} as const;

type Id = number | string;

/**
 * An answer that was picked in the support chat; without one, the chat begins. `callback` is called once in any case:
 * with what the chat says next, or with why it says nothing.
 */
export interface ChatRecordRequest {
  orderId?: Id;
  orderType?: string;
  chatId?: Id;
  optionId?: Id;
  callback?: (error: unknown, record?: unknown) => void;
}

export const HelpAndSupportActions = {
  // Whoever waits is told as a promise is: also when the request is dropped.
  fetchChatRecord: createAction(
    HelpAndSupportActionTypes.FETCH_CHAT_RECORD,
    ({ callback, ...request }: ChatRecordRequest) => ({
      payload: {
        ...request,
        resolve: (record: unknown) => callback?.(null, record),
        reject: (error: unknown) => callback?.(error),
      },
    }),
  ),
  fetchChatRecordSuccess: createAction<unknown>(HelpAndSupportActionTypes.FETCH_CHAT_RECORD_SUCCESS),
};
