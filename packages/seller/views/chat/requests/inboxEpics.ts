/*
 * Keeps the inbox and archive lists filled and in order while messages come in. Opening and paging
 * are handed to the chat list; single dialogs and gaps are fetched here and put among the rows
 * that are there. An incoming message moves its row up, or, if no list has it, has the dialog
 * fetched. Rows that were fetched also lead to a request for the homes they are about.
 */
import { filter, mergeMap } from 'rxjs';
import { USER_ROLE } from '@tavreno/common/shared/constants/chatSettings';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { fieldsOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { parseListResponse } from '@tavreno/common/domain/listings/parseListResponse';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  chatMessageReceived,
  checkAndUpdateChatPropertiesData,
  fetchChatInboxData,
  fetchChatSingleThread,
  getSellerUnreadCount,
  updateChatUserPropertiesData,
  type ChatInboxRow,
} from '../chatActions';
import { chatHomeKey } from '../chatHomeKey';
import { askForChatHomes } from '../chatHomes';
import { CHAT_LIST, chatListActions, chatListEpic, chatListKey, getChatList } from '../chatLists';
import { isOnSide, readDialog } from '../text/chatGroups';
import { askChat } from './askChat';
import { INBOX_PAGE, oneDialog, pageOfDialogs } from './buildDialogListUrl';

const failed = (): FluxAction => showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG);
const rowsIn = (answer: unknown): ChatInboxRow[] => recordsOf(fieldsOf(answer).items).map(readDialog);

/** Where a dialog belongs among those that are there. Nowhere, if it is further down than anybody has scrolled. */
export const putInPlace = (state: SellerState, row: ChatInboxRow, isArchive: boolean): FluxAction[] => {
  const key = chatListKey(isArchive);
  const { items, state: list } = getChatList(state, key);
  // The row itself is taken out first, so the place is counted in the list as it will be without
  // its old entry.
  const others = items.filter(({ _id }) => _id !== row._id);
  // Rows run from newest to oldest. Among times 50, 30 and 10 a row of 30 gets place 1, before the
  // one of equal time.
  const older = others.findIndex(({ createdAtTime }) => createdAtTime <= row.createdAtTime);
  // A row older than all others has a sure place at the end if the list is complete: a 5 below 50,
  // 30 and 10 gets place 3. Otherwise rows not yet loaded may lie between, and paging will bring
  // it. An empty list that isn't complete takes nothing for the same reason.
  const isBelow = older < 0;
  if (list === 'closed' || (isBelow && list !== 'complete')) return [];
  return [chatListActions.put(row, key, isBelow ? others.length : older)];
};

/**
 * Takes the page loads among fetchChatInboxData and leaves those with a singleDialog to
 * fetchDialog, which listens to the same action.
 */
const openList: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    filter(fetchChatInboxData.match),
    filter(({ payload: { singleDialog } }) => !singleDialog),
    mergeMap(({ payload: { role, page = 1, fetchArchiveChat: isArchive = false } }) => {
      const key = chatListKey(isArchive);
      // Page 1 opens the list with its filter. A later number just means more, because the list
      // keeps count of its pages itself.
      return [page === 1 ? chatListActions.open({ role, isArchive }, key) : chatListActions.more(key)];
    }),
  );

/** A dialog has got a message, and isn’t in the list yet. */
const fetchDialog = sellerRequest({
  on: fetchChatInboxData,
  // Without a singleDialog there is nothing to ask: the action was a page load, which openList
  // handles.
  request: ({ payload: { singleDialog, role, fetchArchiveChat: isArchive = false } }, state, { ajax }) =>
    singleDialog
      ? askChat('FETCH_SINGLE_CHAT_THREAD', state, (headers) =>
          ajax.get(oneDialog(singleDialog, { role, isArchive }), headers),
        )
      : undefined,
  done: (answer, { payload: { role, fetchArchiveChat: isArchive = false } }, state) => {
    const [row] = rowsIn(answer);
    // The dialog was asked for by its id, so it may belong to the person's other role. Then it has
    // no place in this list.
    if (!row || !isOnSide(row, role, UserSelectors.getProfileUuid(state))) return undefined;
    // A seller's greeting is no chat before somebody has answered.
    if (role === USER_ROLE.SELLER && row.isChatDisabled && !row.unreadCount) return undefined;
    return [...putInPlace(state, row, isArchive), ...askForChatHomes([row])];
  },
  failed,
});

/** What lies between the rows that are there and whole pages of them: rows that have moved up in the back end. */
const missingIn = (state: SellerState, isArchive: boolean): number => {
  const { items, page, state: list } = getChatList(state, chatListKey(isArchive));
  // With pages of 20, say, page 3 and 38 rows, it is 2 * 20 - 38 = 2 rows. A surplus gives 0, and
  // a complete list has no gap.
  return list === 'complete' ? 0 : Math.max(0, (page - 1) * INBOX_PAGE - items.length);
};

/**
 * Closes the gap after rows have left a list. Without it the next page would start too far down,
 * and the rows that moved up would never be shown.
 */
const refill = sellerRequest({
  on: fetchChatSingleThread,
  overlap: 'latest',
  // Inbox and archive are keyed apart, so that refilling one doesn't displace the other's request.
  key: ({ payload }) => payload.fetchArchiveChat,
  request: ({ payload: { role, fetchArchiveChat: isArchive = false } }, state, { ajax }) => {
    const limit = missingIn(state, isArchive);
    // Skips as many rows as are held, so the answer starts right after the last of them.
    const skip = getChatList(state, chatListKey(isArchive)).items.length;
    if (!limit) return undefined;
    const url = pageOfDialogs(state, { role, isArchive, skip, limit });
    return askChat('FETCH_SINGLE_CHAT_THREAD', state, (headers) => ajax.get(url, headers));
  },
  done: (answer, { payload: { fetchArchiveChat: isArchive = false } }) => {
    const rows = rowsIn(answer);
    const key = chatListKey(isArchive);
    return [...rows.map((row) => chatListActions.put(row, key)), ...askForChatHomes(rows)];
  },
  failed,
});

/** A message lifts its dialog to the top of the list in which it is. */
const followMessages: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(chatMessageReceived.match),
    mergeMap(({ payload: { dialogId, body = '', dateSent, isOwn } }) => {
      const risen = [CHAT_LIST.INBOX, CHAT_LIST.ARCHIVE].flatMap((key) => {
        const row = getChatList(state.value, key).items.find(({ _id }) => _id === dialogId);
        // The person's own message leaves the count as it was; one from the other side adds 1, so
        // 2 becomes 3.
        const unreadCount = (row?.unreadCount ?? 0) + (isOwn ? 0 : 1);
        // dateSent is in milliseconds and createdAtTime in seconds, hence the division:
        // 1700000000000 becomes 1700000000. Undivided, the row would stay ahead of all others in
        // putInPlace.
        return row
          ? [
              chatListActions.put(
                { ...row, message: body, createdAtTime: dateSent / 1000, unreadCount },
                key,
                0,
              ),
            ]
          : [];
      });
      // The role is known once the inbox has been opened. Before that there is no list to put a
      // new dialog in, so it isn't fetched.
      const role = state.value.chatLists[CHAT_LIST.INBOX]?.filter?.role;
      const isNew = !risen.length && role !== undefined;
      // An own message can't change what is unread, so the total is asked for again just for those
      // of others.
      return [
        ...risen,
        ...(isNew ? [fetchChatInboxData({ singleDialog: dialogId, role })] : []),
        ...(isOwn ? [] : [getSellerUnreadCount()]),
      ];
    }),
  );

const takeKnownHomes: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    filter(checkAndUpdateChatPropertiesData.match),
    mergeMap(({ payload: { response, type, id } }) => {
      // The bare response is wrapped as hits so that the usual list parser can read it. The first
      // home is taken, and without one the store stays as it is.
      const [home] = parseListResponse({ hits: response }).hits;
      const key = chatHomeKey({ propertyType: type, propertyId: id });
      return home ? [updateChatUserPropertiesData({ [key]: home })] : [];
    }),
  );

export const inboxEpics = [chatListEpic, openList, fetchDialog, refill, followMessages, takeKnownHomes];
