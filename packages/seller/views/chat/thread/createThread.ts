import { ChatService, MESSAGES_LIMIT } from '../service/ChatService';
import type { ShownMessage } from '../text/parseDialogMessages';

export interface Thread {
  /** The newest first. */
  messages: readonly ShownMessage[];
  /** How the reading of older ones stands. */
  state: 'loading' | 'idle' | 'complete' | 'failed';
}

export const NEW_THREAD: Thread = { messages: [], state: 'loading' };

interface ThreadOptions {
  dialogId: string;
  currentUserId: string;
  onChange: (thread: Thread) => void;
}

/** The messages of a dialog: read page by page, heard as they come, each once and in the order in which they were sent. */
export const createThread = ({ dialogId, currentUserId, onChange }: ThreadOptions) => {
  let thread = NEW_THREAD;
  // One that was only heard may have others before it that weren't.
  const read = new Set<string>();
  let turns: Promise<void> = Promise.resolve();

  const change = (fields: Partial<Thread>): void => {
    thread = { ...thread, ...fields };
    onChange(thread);
  };

  const add = (found: readonly ShownMessage[]): void => {
    const known = new Set(thread.messages.map(({ id }) => id));
    const fresh = found.filter(({ id }) => !known.has(id));
    if (!fresh.length) return;
    const messages = [...fresh, ...thread.messages].toSorted((one, other) => other.dateSent - one.dateSent);
    change({ messages });
  };

  const readPage = async (page: number) => {
    const { parsedResponse, hasMoreMessages } = await ChatService.getDialogMessages({
      dialogId,
      page,
      currentUserId,
    });
    return { found: parsedResponse.flatMap(({ data }) => data), hasMoreMessages };
  };

  const keep = (found: readonly ShownMessage[]): void => {
    add(found);
    for (const { id } of found) read.add(id);
  };

  const readOlder = async (): Promise<void> => {
    try {
      // Pages are counted from the newest, which have become more since.
      const { found, hasMoreMessages } = await readPage(Math.floor(thread.messages.length / MESSAGES_LIMIT));
      keep(found);
      change({ state: hasMoreMessages ? 'idle' : 'complete' });
    } catch {
      change({ state: 'failed' });
    }
  };

  /** All that is newer than what was read last. A part of it would leave a gap. */
  const readMissed = async (): Promise<void> => {
    const missed: ShownMessage[] = [];
    for (let page = 0, isJoined = false; !isJoined; page += 1) {
      const { found, hasMoreMessages } = await readPage(page);
      missed.push(...found);
      isJoined = !hasMoreMessages || found.some(({ id }) => read.has(id));
    }
    keep(missed);
  };

  const inTurn = (step: () => Promise<void>): void => {
    // What was missed is read at the next chance.
    turns = turns.then(step).catch(() => {});
  };

  const more = (): void => {
    change({ state: 'loading' });
    inTurn(readOlder);
  };

  return {
    /** Reads what is older than all that is there. */
    more: (): void => {
      if (thread.state === 'idle' || thread.state === 'failed') more();
    },
    /** Begins, or reads what was written while nobody listened. */
    refresh: (): void => {
      if (read.size || thread.state === 'complete') inTurn(readMissed);
      else more();
    },
    /** Whoever leaves before has seen nothing. */
    hasRead: (): boolean => read.size > 0,
    /** Takes one that has just come. */
    add: (message: ShownMessage): void => add([message]),
  };
};
