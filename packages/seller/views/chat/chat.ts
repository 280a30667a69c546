import { createSelector } from '@reduxjs/toolkit';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State } from '../shared/state/SellerState';
import {
  chatHomesChanged,
  chatLoginChanged,
  saveSubscriptionId,
  setChatUserLoginDetails,
  setChatUserLoginStatus,
  setChatUserUnreadCount,
  setQBToken,
  setSellerThreadsData,
  setUnreadMessageThread,
  unsetChatUserLogInData,
  updateChatUserPropertiesData,
  updateCreatedGroupIds,
  updateCreatedSellerIds,
  updateDisclaimerPopup,
  updateExpandedCardIndex,
  updateUnreadMessageCount,
  type ChatUserLoginDetails,
  type SellerThreads,
} from './chatActions';

type Known = Readonly<Record<string, unknown>>;

export interface ChatState {
  isUserLoggedInOnChat: boolean;
  data: Partial<ChatUserLoginDetails>;
  /** How the login stands that is under way, or was the last. */
  login: 'idle' | 'pending' | 'failed';
  /** Goes up with each connection. What was written before it may have been missed. */
  connections: number;
  /** By `chatHomeKey`. Null for a home that there isn’t any more, nothing for one that isn’t known yet. */
  propertiesData: Readonly<Record<string, ListingHit | null>>;
  /** How the last request for homes stands. */
  homes: 'init' | 'pending' | 'success' | 'error';
  /** By their profiles’ ids: whom the chat knows. */
  existingSellerIds: Known;
  /** By their client group ids: the chats that there are. */
  existingGroupIds: Known;
  /** Of the seller’s dialogs. */
  unreadMessagesCount: number;
  /** Of all that the person takes part in. */
  totalUnreadCount: number;
  /** How many of the seller’s dialogs have something unread. */
  unreadThread: number;
  sellerThreadData: SellerThreads;
  /** The safety tips haven’t been shown. */
  showChatDisclaimerPopup: boolean;
  expandedCardIndex: number | undefined;
  subscriptionId: string | undefined;
}

const start: ChatState = {
  isUserLoggedInOnChat: false,
  data: {},
  login: 'idle',
  connections: 0,
  propertiesData: {},
  homes: 'init',
  existingSellerIds: {},
  existingGroupIds: {},
  unreadMessagesCount: 0,
  totalUnreadCount: 0,
  unreadThread: 0,
  sellerThreadData: {},
  showChatDisclaimerPopup: true,
  expandedCardIndex: undefined,
  subscriptionId: undefined,
};

/** Who the person is in the chat, and what is known about their dialogs. The dialogs themselves are in `chatLists`. */
export const chat: Slice<ChatState> = {
  reducer: createImmutableReducer<ChatState>(start, (on) => {
    on(setChatUserLoginStatus, (state) => ({
      ...state,
      isUserLoggedInOnChat: true,
      login: 'idle',
      connections: state.connections + 1,
    }));
    on(setChatUserLoginDetails, (state, data) => ({ ...state, data }));
    on(setQBToken, (state, { token }) => ({ ...state, data: { ...state.data, token } }));
    on(unsetChatUserLogInData, (state) => ({ ...state, isUserLoggedInOnChat: false, data: {} }));
    on(chatLoginChanged, (state, login) => ({ ...state, login }));
    on(updateChatUserPropertiesData, (state, homes) => ({
      ...state,
      propertiesData: { ...state.propertiesData, ...homes },
    }));
    on(chatHomesChanged, (state, homes) => ({ ...state, homes }));
    on(updateCreatedSellerIds, (state, { id }) => ({
      ...state,
      existingSellerIds: { ...state.existingSellerIds, [id]: true },
    }));
    on(updateCreatedGroupIds, (state, ids) => ({
      ...state,
      existingGroupIds: { ...state.existingGroupIds, ...ids },
    }));
    on(setChatUserUnreadCount, (state, unreadMessagesCount) => ({ ...state, unreadMessagesCount }));
    on(updateUnreadMessageCount, (state, totalUnreadCount) => ({ ...state, totalUnreadCount }));
    on(setUnreadMessageThread, (state, unreadThread) => ({ ...state, unreadThread }));
    on(setSellerThreadsData, (state, sellerThreadData) => ({ ...state, sellerThreadData }));
    on(updateDisclaimerPopup, (state) => ({ ...state, showChatDisclaimerPopup: false }));
    on(updateExpandedCardIndex, (state, { expandedCardIndex }) => ({ ...state, expandedCardIndex }));
    on(saveSubscriptionId, (state, { id }) => ({ ...state, subscriptionId: id }));
  }),
  stored: { key: 'chat', only: ['showChatDisclaimerPopup'] },
  onSignOut: 'clear',
};

const getChat = (state: State) => state?.chat;

export const ChatSelectors = {
  getUserLoggedInOnChat: (state: State): boolean => getChat(state)?.isUserLoggedInOnChat ?? false,
  getExistingGroupIds: createSelector(
    [getChat],
    (slice): Known => slice?.existingGroupIds ?? EMPTY_STATE.OBJECT,
  ),
  getUnreadThread: (state: State): number => getChat(state)?.unreadThread ?? 0,
  getSellerThreadData: createSelector(
    [getChat],
    (slice): SellerThreads => slice?.sellerThreadData ?? EMPTY_STATE.OBJECT,
  ),
  /** Who the person is in the chat. Empty when they aren’t there. */
  getCurrentUserId: (state: State): string => getChat(state)?.data?.userId ?? '',
  getUnreadMessagesCount: (state: State): number => getChat(state)?.unreadMessagesCount ?? 0,
  /** "connected", or how the login stands that leads there. */
  getConnection: (state: State): 'connected' | ChatState['login'] =>
    getChat(state)?.isUserLoggedInOnChat ? 'connected' : (getChat(state)?.login ?? 'idle'),
};
