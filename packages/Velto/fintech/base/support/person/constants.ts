import { buildConfig } from '@tavreno/common/platform/buildConfig';

export const constants = {
  /** A new conversation of the support chat. */
  NUGGET_CHAT_LINK: 'tavreno://unified-support/conversation?flowType=ticketing&omniTicketingFlow=true',
  NUGGET_NAMESPACE: 'tavreno',
  /** For who has told none. */
  NUGGET_DEFAULT_EMAIL: buildConfig.NUGGET_DEFAULT_EMAIL,
  /** By which the chat knows the app. */
  NUGGET_TAVRENO_CLIENT_ID: buildConfig.NUGGET_TAVRENO_CLIENT_ID,
} as const;
