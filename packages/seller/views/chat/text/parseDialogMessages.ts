import { formatTime } from '@tavreno/common/shared/dates/formatTime';
import { parseDateForDaysAndMonth } from '@tavreno/common/shared/dates/relativeLabels';
import type { ChatMessage } from '@tavreno/common/platform/chatTypes';

export interface ShownMessage extends ChatMessage {
  /** 9:05 AM */
  timeSent: string;
}

/** One day of a thread, its newest message first. */
export interface ChatMessageSection {
  title: string;
  data: readonly ShownMessage[];
}

/** By their ids: the titles of the days in which messages are shown already. */
export type ShownIds = Readonly<Record<string, string>>;

export interface ParsedMessages {
  allIds: ShownIds;
  parsedResponse: readonly ChatMessageSection[];
  isMyMessagePresent: boolean;
  isOpponentMesagePresent: boolean;
}

export const showMessage = (message: ChatMessage): { title: string; message: ShownMessage } => ({
  title: parseDateForDaysAndMonth(message.dateSent),
  message: { ...message, body: message.body ?? '', timeSent: formatTime(message.dateSent) },
});

/** Messages by their days, newest first as they come. Those that are shown already are left out. */
export const parseDialogMessages = (
  messages: readonly ChatMessage[],
  shown: ShownIds = {},
  currentUserId: string,
): ParsedMessages => {
  const allIds: Record<string, string> = { ...shown };
  const sections = new Map<string, ShownMessage[]>();
  const fresh = messages.filter(({ id }) => {
    if (id in allIds) return false;
    allIds[id] = '';
    return true;
  });
  for (const { title, message } of fresh.map(showMessage)) {
    allIds[message.id] = title;
    sections.set(title, [...(sections.get(title) ?? []), message]);
  }
  const isMine = ({ senderId }: ChatMessage): boolean => senderId === currentUserId;
  return {
    allIds,
    parsedResponse: [...sections].map(([title, data]) => ({ title, data })),
    isMyMessagePresent: fresh.some(isMine),
    isOpponentMesagePresent: !fresh.every(isMine),
  };
};
