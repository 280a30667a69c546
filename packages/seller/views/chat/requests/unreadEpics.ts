/*
 * Fetches how much is unread in the chat, once for a seller's own dialogs and once for the person
 * as a whole. The seller's request gets the dialogs themselves and also learns from them which
 * threads and groups exist. The other gets a bare total, and can report it to analytics.
 */
import { fieldsOf, numberOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { trackEvent } from '../../shared/analytics';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  getAllUnreadMessagesCount,
  getSellerUnreadCount,
  setChatUserUnreadCount,
  setSellerThreadsData,
  setUnreadMessageThread,
  updateCreatedGroupIds,
  updateUnreadMessageCount,
} from '../chatActions';
import { EA_CHAT, EC_CHAT } from '../chatEvents';
import { chatUrls } from '../chatUrls';
import { parseSellerThreadDialog, readDialog } from '../text/chatGroups';
import { askChat } from './askChat';

const THRICE = { times: 3, delay: 0 };

const fetchSellerUnread = sellerRequest({
  on: getSellerUnreadCount,
  overlap: 'latest',
  retry: THRICE,
  request: (_action, state, { ajax }) => {
    const uuid = UserSelectors.getProfileUuid(state);
    // Without a profile or a chat login there is no request, and the counts in the store stay.
    if (!uuid || !state.chat.isUserLoggedInOnChat) return undefined;
    // The address already carries a query, so the seller's filter is added with an ampersand.
    const url = `${chatUrls.filterDialogsCustomQB()}&data[sellerId]=${encodeURIComponent(uuid)}`;
    return askChat('SELLER_UNREAD_MSG_COUNT', state, (headers) => ajax.get(url, headers));
  },
  done: (answer) => {
    // An empty answer isn't zero unread: the old counts are kept.
    if (!answer) return undefined;
    const rows = recordsOf(fieldsOf(answer).items).map(readDialog);
    const threads = parseSellerThreadDialog(rows);
    // Messages and threads are counted apart: dialogs with 2, 0 and 3 unread give 5 messages in 2
    // threads. The groups of all threads are marked as created, read or not.
    return [
      setChatUserUnreadCount(rows.reduce((sum, { unreadCount }) => sum + unreadCount, 0)),
      setUnreadMessageThread(rows.filter(({ unreadCount }) => unreadCount > 0).length),
      setSellerThreadsData(threads),
      updateCreatedGroupIds(Object.fromEntries(Object.keys(threads).map((id) => [id, true]))),
    ];
  },
});

const fetchAllUnread = sellerRequest({
  on: getAllUnreadMessagesCount,
  retry: THRICE,
  request: (_action, state, { ajax }) =>
    askChat('GET_UNREAD_MSG_COUNT', state, (headers) =>
      ajax.get(chatUrls.fetchChatUnreadCountFromQB(), headers),
    ),
  done: (answer, { payload }) => {
    if (!answer) return undefined;
    const total = numberOf(fieldsOf(answer).total);
    // The event needs both the caller's wish and something unread. The store gets the total either
    // way, so a 0 clears an older count.
    if (payload?.fireUnreadMsgEvent && total > 0)
      trackEvent(EC_CHAT.TAVRENO_CHAT, EA_CHAT.SELLER_HP_UNREAD_MSG, { Unread_message_count: total });
    return updateUnreadMessageCount(total);
  },
});

export const unreadEpics = [fetchSellerUnread, fetchAllUnread];
