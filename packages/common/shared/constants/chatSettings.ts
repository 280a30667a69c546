import { buildConfig } from '../../platform/buildConfig';

export const QUICKBLOX_CONFIG = {
  appId: buildConfig.QUICKBLOX_APP_ID,
  authKey: buildConfig.QUICKBLOX_AUTH_KEY,
  authSecret: buildConfig.QUICKBLOX_AUTH_SECRET,
  accountKey: buildConfig.QUICKBLOX_ACCOUNT_KEY,
  apiEndpoint: buildConfig.QUICKBLOX_API_ENDPOINT,
  chatEndpoint: buildConfig.QUICKBLOX_CHAT_ENDPOINT,
} as const;

/** Names our chat to the back end. */
export const CHAT_APP_ID = QUICKBLOX_CONFIG.appId;

export const APPLOZIC_APPLICATION_KEY = buildConfig.APPLOZIC_APPLICATION_KEY;

/** The two sides of a chat or an appointment. */
export const USER_ROLE = { BUYER: 'buyer', SELLER: 'seller' } as const;
