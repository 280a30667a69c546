import type { ChatThreadParams } from '../service/ChatService';
import { ChatThread } from './ChatThread';

interface ChatThreadScreenProps {
  route: { params: ChatThreadParams };
  /** It stands in another page, which has its own way back. */
  fromUnlockFreeLeads?: boolean;
  /** Called once the person has answered. */
  updateUnlockCount?: () => void;
}

/** A thread belongs to one dialog: what is written in it never reaches another one. */
export const ChatThreadScreen = ({
  route: { params },
  fromUnlockFreeLeads = false,
  updateUnlockCount,
}: ChatThreadScreenProps) => (
  <ChatThread
    key={params._id}
    dialog={params}
    isEmbedded={fromUnlockFreeLeads}
    onAnswered={updateUnlockCount}
  />
);
