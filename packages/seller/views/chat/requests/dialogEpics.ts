/*
 * Turns actions about a single dialog into requests and, once they succeed, brings the loaded
 * lists and the screen into line. Four of the epics change a field of the dialog through
 * changeDialog, which sends it by way of askChat; the fifth reads the dialog of a push and
 * navigates to it. Rows change only after the server has agreed, so a failed request leaves
 * nothing to take back. Callbacks passed in the payload run on success, before the follow-up
 * actions are returned.
 */
import { USER_ROLE } from '@tavreno/common/shared/constants/chatSettings';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { fieldsOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { Ajax } from '@tavreno/common/frame/network/ajax';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { hideRootLoader } from '@tavreno/common/frame/state/common/userActions';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { openOverFront } from '../../shared/resets';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import {
  fetchChatDialogData,
  fetchChatSingleThread,
  updateChatAutoCreatedStatus,
  updateChatPropertyAvailStatus,
  updateDialogArchiveStatus,
  updateDialogData,
  type ChatGroupData,
} from '../chatActions';
import { SOURCES_CHAT } from '../chatEvents';
import { chatListActions, chatListKey } from '../chatLists';
import { chatUrls } from '../chatUrls';
import type { ChatRun } from '../service/startChatRun';
import { getArchiveKeyToUse, GROUP_CLASS, readDialog } from '../text/chatGroups';
import { StackActions } from '@react-navigation/native';
import { askChat } from './askChat';
import { putInPlace } from './inboxEpics';

/**
 * One repeat without a pause, apart from the one that askChat makes after a 401.
 */
const ONCE_MORE = { times: 1, delay: 0 };
/**
 * Hides the loader as well, since it would otherwise stay up after a failure.
 */
const failed = (): FluxAction[] => [showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG), hideRootLoader()];

/** Changes what a dialog says of itself. */
const changeDialog = (
  run: ChatRun,
  dialogId: string,
  data: Partial<ChatGroupData>,
  state: SellerState,
  ajax: Ajax,
) =>
  askChat(run, state, (headers) =>
    ajax.put(
      chatUrls.updateChatArchiveStatus(dialogId),
      { data: { class_name: GROUP_CLASS, ...data } },
      { ...headers, 'Content-Type': 'application/json' },
    ),
  );

const archive = sellerRequest({
  on: updateDialogArchiveStatus,
  retry: ONCE_MORE,
  // The payload holds the status before the press, so its opposite is sent: a chat from the inbox
  // carries false and is sent true.
  request: ({ payload: { dialogId, role, currentArchiveStatus } }, state, { ajax }) =>
    changeDialog(
      'CONVERT_ARCHIVE_UNARCHIVE_CHAT',
      dialogId,
      { [getArchiveKeyToUse(role)]: !currentArchiveStatus },
      state,
      ajax,
    ),
  // Moves the row between the lists. For a chat from the inbox, wasArchived is false: it is
  // removed from the inbox and put into the archive, as read from the server's answer. A seller
  // also has a single thread fetched for the list it left.
  done: (answer, { payload }, state) => {
    const { currentArchiveStatus: wasArchived, dialogId, role, callBackFunc } = payload;
    const { CHAT_ARCHIVED_SUCCESS, CHAT_UNARCHIVED } = TOAST_MESSAGES;
    callBackFunc?.();
    return [
      showNewToast(wasArchived ? CHAT_UNARCHIVED : CHAT_ARCHIVED_SUCCESS),
      hideRootLoader(),
      chatListActions.remove(dialogId, chatListKey(wasArchived)),
      ...putInPlace(state, readDialog(answer), !wasArchived),
      ...(role === USER_ROLE.SELLER ? [fetchChatSingleThread({ role, fetchArchiveChat: wasArchived })] : []),
    ];
  },
  failed,
});

const markHome = sellerRequest({
  on: updateChatPropertyAvailStatus,
  retry: ONCE_MORE,
  // As with archiving, the payload holds the old status. The same opposite is written to the row
  // afterwards, so the list and the server agree.
  request: ({ payload: { dialogId, currentPropertyStatus } }, state, { ajax }) =>
    changeDialog('UPDATE_PROPERT_STATUS', dialogId, { isPropertySold: !currentPropertyStatus }, state, ajax),
  done: (_answer, { payload: { dialogId, currentPropertyStatus, callBackFunc } }) => {
    callBackFunc?.();
    return [hideRootLoader(), chatListActions.change(dialogId, { isPropertySold: !currentPropertyStatus })];
  },
  failed,
});

/**
 * Has no failure handler and touches no loader, unlike its neighbours, so nothing here tells the
 * user when it fails.
 */
const markAnswered = sellerRequest({
  on: updateChatAutoCreatedStatus,
  retry: ONCE_MORE,
  request: ({ payload: { dialogId } }, state, { ajax }) =>
    changeDialog('UPDATE_CHAT_AUTO_CREATED_STATUS', dialogId, { isAutoCreatedChat: false }, state, ajax),
  done: (_answer, { payload: { dialogId, callBackFunc } }) => {
    callBackFunc?.();
    return chatListActions.change(dialogId, { isAutoCreatedChat: false });
  },
});

const enableChat = sellerRequest({
  on: updateDialogData,
  request: ({ payload: { dialogId, dataToBeUpdated } }, state, { ajax }) =>
    changeDialog('UPDATE_DIALOG_DATA', dialogId, dataToBeUpdated.data, state, ajax),
  // The row isn't read from the answer; it is just marked as enabled.
  done: (_answer, { payload: { dialogId, successCb } }) => {
    successCb?.();
    return [chatListActions.change(dialogId, { isChatDisabled: false }), hideRootLoader()];
  },
  failed,
});

/** Opens the dialog of a push, for its seller. */
const openFromNotification = sellerRequest({
  on: fetchChatDialogData,
  overlap: 'latest',
  // With 'latest', a newer push takes the place of one still loading, so two quick ones don't both
  // navigate.
  request: ({ payload: { dialogId } }, state, { ajax }) =>
    askChat('INITIATE_DIALOG_FROM_NOTIF', state, (headers) =>
      ajax.get(`${chatUrls.createChatGroupAtQB()}?_id=${encodeURIComponent(dialogId)}`, headers),
    ),
  done: (answer, { payload: { changeChatScreen } }, { chat }) => {
    const [first] = recordsOf(fieldsOf(answer).items);
    // The dialog may not be found. Then nothing opens, and the loader is hidden by ended.
    if (!first) return undefined;
    const dialog = readDialog(first);
    const params = {
      ...dialog,
      fromChatInbox: false,
      fromDeepLink: true,
      source: SOURCES_CHAT.NOTIFICATION,
    };
    // From a chat that is already open, the screen is replaced, so going back doesn't lead through
    // the old chat. Otherwise the dialog opens only if whoever is logged into the chat is its
    // seller.
    if (changeChatScreen) getSellerNavigator()?.dispatch(StackActions.replace('CHAT_MESSAGING', params));
    else if (chat.data.login === dialog.sellerId) openOverFront('CHAT_MESSAGING', params);
    // Navigation is the whole effect, so no action follows.
    return undefined;
  },
  failed: () => showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG),
  // Hides the loader in one place, because done can finish in several ways and failed only shows
  // the toast.
  ended: () => hideRootLoader(),
});

/**
 * The epics aren't exported one by one, so a new one has to be added here to be of use elsewhere.
 */
export const dialogEpics = [archive, markHome, markAnswered, enableChat, openFromNotification];
