import { getAPIUrl } from '../shared/sellerHosts';

/** Our own chat service: who somebody is in the chat, and their sessions. */
const ours = (path: string) => (): string => getAPIUrl('chats', path);
/** The chat itself. */
const chat = (path: string): string => getAPIUrl('qbChat', path, '', false);
const at = (path: string) => (): string => chat(path);

const GROUPS = 'dialogs?data[class_name]=TavrenoGroup';

/** Where the chat and its services answer. */
export const chatUrls = {
  loginToQBViaAPI: ours('users/login'),
  createQBToken: ours('users/token'),
  createUserOnQBViaAPI: ours('users'),
  /** The dialogs: to search, and to add one. */
  createChatGroupAtQB: at('dialogs'),
  filterDialogsCustomQB: at(`${GROUPS}&limit=1000`),
  /** One dialog. */
  updateChatArchiveStatus: (dialogId: string): string => chat(`dialogs/${encodeURIComponent(dialogId)}`),
  fetchChatUnreadCountFromQB: at('dialogs/unread'),
  fetchSellerDataFromQB: at('users/by-login'),
  updateUser: (userId: string): string => chat(`users/${encodeURIComponent(userId)}`),
  sendNotificationQB: at('events'),
  createNotificationSubscriptionQB: at('subscriptions'),
  endNotificationSubscription: (id: string): string => chat(`subscriptions/${encodeURIComponent(id)}`),
};
