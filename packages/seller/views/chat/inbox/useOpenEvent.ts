/*
 * Sends one analytics event when a chat screen mounts, with the profile and chat ids named after
 * the role they belong to. It sends another only if the role, source or action changes.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { USER_ROLE } from '@tavreno/common/shared/constants/chatSettings';
import { trackEvent } from '../../shared/analytics';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { ChatSelectors } from '../chat';
import type { ChatRole } from '../chatActions';
import { EC_CHAT, type EA_CHAT } from '../chatEvents';

type Action = (typeof EA_CHAT)[keyof typeof EA_CHAT];

/** Tells once who has opened their chats, and from where. */
export const useOpenEvent = (role: ChatRole, source: string, actions: Record<ChatRole, Action>): void => {
  const { getState } = useStore<SellerState>();
  const action = actions[role];
  // Reads the state when it runs instead of selecting it, so a later change of profile or chat id
  // sends no second event. The action is picked out beforehand, so a new actions object with the
  // same entries doesn't either.
  useEffect(() => {
    const state = getState();
    const uuid = UserSelectors.getProfileUuid(state) ?? '';
    const chatId = ChatSelectors.getCurrentUserId(state);
    const label =
      role === USER_ROLE.SELLER
        ? {
            tSellerId: uuid,
            qbSellerId: chatId,
            sellerProfileType: UserSelectors.getUserType(state) ?? '',
          }
        : { tBuyerId: uuid, qbBuyerId: chatId };
    trackEvent(EC_CHAT.TAVRENO_CHAT, action, { source, ...label });
  }, [action, getState, role, source]);
};
