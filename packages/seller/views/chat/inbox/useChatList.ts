import { useCallback, useRef } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ChatSelectors } from '../chat';
import { fetchChatInboxData, type ChatInboxRow, type ChatRole } from '../chatActions';
import { chatHomeKey } from '../chatHomeKey';
import { chatListActions, chatListKey, getChatList } from '../chatLists';
import { ChatService } from '../service/ChatService';
import { getArchiveKeyToUse } from '../text/chatGroups';

interface Side {
  role: ChatRole;
  isArchive: boolean;
}

/** A home that there isn’t any more takes its chats with it. One that isn’t known yet, or can’t be read, doesn’t. */
const isShown = (
  row: ChatInboxRow,
  { role, isArchive }: Side,
  { propertiesData }: SellerState['chat'],
): boolean => row[getArchiveKeyToUse(role)] === isArchive && propertiesData[chatHomeKey(row)] !== null;

/**
 * The chats of somebody's inbox, or archive. Whoever isn't in the chat comes there first. The list comes anew with each
 * connection and each return, but whoever has scrolled further finds their place again: its rows follow what happens.
 */
export const useChatList = ({ role, isArchive }: Side) => {
  const dispatch = useSellerDispatch();
  const { getState } = useStore<SellerState>();
  const connection = useSellerSelector(ChatSelectors.getConnection);
  const connections = useSellerSelector(({ chat }) => chat.connections);
  const key = chatListKey(isArchive);
  const list = useSellerSelector((state) => getChatList(state, key));
  const chat = useSellerSelector((state) => state.chat);
  const lastConnections = useRef(0);

  const logIn = useCallback(
    (): void => void ChatService.createLoginUser(getState().common.user.data),
    [getState],
  );

  const isConnected = connection === 'connected';
  useFocusEffect(
    useCallback(() => {
      if (!isConnected) return logIn();
      const { state, page, filter } = getChatList(getState(), key);
      const last = lastConnections.current;
      lastConnections.current = connections;
      const isReturn = last === connections;
      if (isReturn && page > 2) return;
      // Its own request may have brought the new connection. One that failed is tried again elsewhere.
      if (last && !isReturn && (state === 'loading' || state === 'failed')) return;
      if (filter && filter.role !== role) dispatch(chatListActions.close(key));
      dispatch(fetchChatInboxData({ role, fetchArchiveChat: isArchive, page: 1 }));
    }, [connections, dispatch, getState, isArchive, isConnected, key, logIn, role]),
  );

  const items = list.items.filter((row) => isShown(row, { role, isArchive }, chat));
  // Known rows stay in their places while they are read anew: somebody may be about to press one.
  const isRenewed = items.length > 0 && list.state === 'loading';
  return {
    connection,
    logIn,
    list: { ...list, items, page: isRenewed ? Math.max(list.page, 2) : list.page },
    askForMore: () => dispatch(fetchChatInboxData({ role, fetchArchiveChat: isArchive, page: list.page })),
    tryAgain: () => dispatch(chatListActions.tryAgain(key)),
  };
};
