import { createPagedList, type PagedLists } from '@tavreno/common/frame/network/createPagedList';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { fieldsOf, numberOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { map } from 'rxjs';
import type { SellerState } from '../shared/state/SellerState';
import type { ChatInboxRow, ChatRole } from './chatActions';
import { askForChatHomes } from './chatHomes';
import { askChat } from './requests/askChat';
import { INBOX_PAGE, pageOfDialogs } from './requests/buildDialogListUrl';
import { readDialog } from './text/chatGroups';

/** The two lists of dialogs. */
export const CHAT_LIST = { INBOX: 'inbox', ARCHIVE: 'archive' } as const;
export type ChatListKey = (typeof CHAT_LIST)[keyof typeof CHAT_LIST];

interface AskedChats {
  /** Whose side it is. */
  role: ChatRole;
  isArchive: boolean;
}

export const chatListKey = (isArchive = false): ChatListKey =>
  isArchive ? CHAT_LIST.ARCHIVE : CHAT_LIST.INBOX;

interface DialogsAnswer {
  answer: unknown;
  /** How many rows lie before this page. */
  skipped: number;
}

/**
 * The dialogs that somebody has put away, and all others, newest first. A page begins after the rows that are there: one
 * that has left the list, or has joined it, moves the others in the back end too.
 */
const dialogs = createPagedList({
  name: 'CHATS',
  idOf: ({ _id }: ChatInboxRow) => _id,
  select: (state: SellerState): PagedLists<ChatInboxRow, AskedChats> => state.chatLists,
  request: ({ role, isArchive }: AskedChats, page, state, { ajax }) => {
    const skip = page === 1 ? 0 : (state.chatLists[chatListKey(isArchive)]?.items.length ?? 0);
    const url = pageOfDialogs(state, { role, isArchive, skip, limit: INBOX_PAGE });
    return askChat(isArchive ? 'FETCH_ARCHIVE' : 'FETCH_INBOX', state, (headers) =>
      ajax.get(url, headers),
    ).pipe(
      map(({ response }): { response: DialogsAnswer } => ({ response: { answer: response, skipped: skip } })),
    );
  },
  parse: ({ answer, skipped }: DialogsAnswer) => {
    const { items, total_entries } = fieldsOf(answer);
    const rows = recordsOf(items).map(readDialog);
    const total = numberOf(total_entries);
    return {
      items: rows.filter(({ _id }) => _id),
      received: rows.length,
      total,
      isLast: rows.length === 0 || skipped + rows.length >= total,
    };
  },
  done: ({ items }) => askForChatHomes(items),
  failed: () => showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG),
});

/** To open one, say `open({ role, isArchive }, chatListKey(isArchive))`. */
export const chatListActions = dialogs.actions;
export const chatListEpic = dialogs.epic;
/** The inbox, or the archive, as it stands. */
export const getChatList = dialogs.getList;

export const chatLists: Slice<PagedLists<ChatInboxRow, AskedChats>> = {
  reducer: dialogs.reducer,
  onSignOut: 'clear',
};
