import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import type { ChatThreadParams } from '../service/ChatService';

/** Who talks in a thread, as whoever holds the phone sees it. */
export interface ChatSides {
  dialog: ChatThreadParams;
  /** The home is theirs. */
  isSellerFlow: boolean;
  currentUserId: string;
  /** The other side, in the chat. */
  opponentId: string;
}

export const sidesOf = (dialog: ChatThreadParams, profileUuid: string, currentUserId: string): ChatSides => ({
  dialog,
  // Who leads a team writes about its brokers’ homes, too.
  isSellerFlow: dialog.buyerId !== profileUuid,
  currentUserId,
  opponentId: dialog.occupants_ids.find((id) => id !== currentUserId) ?? '',
});

/** Both of them, by their profiles and by their names in the chat. */
export const labelOf = ({ dialog, isSellerFlow, currentUserId, opponentId }: ChatSides): Label => ({
  tBuyerId: dialog.buyerId,
  tSellerId: dialog.sellerId,
  qbBuyerId: isSellerFlow ? opponentId : currentUserId,
  qbSellerId: isSellerFlow ? currentUserId : opponentId,
});
