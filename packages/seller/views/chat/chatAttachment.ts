import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { getPrivateUrlSuccess, resetChatAttachments } from './chatActions';

interface ChatAttachments {
  /** By the ids under which the chat keeps them. */
  attachments: Readonly<Record<string, { url: string }>>;
}

const start: ChatAttachments = { attachments: {} };

/** Where the pictures of the chats can be seen: only by those who talk there, and for a while. */
export const chatAttachment: Slice<ChatAttachments> = {
  reducer: createImmutableReducer<ChatAttachments>(start, (on) => {
    on(getPrivateUrlSuccess, ({ attachments }, { uid, url }) => ({
      attachments: { ...attachments, [uid]: { url } },
    }));
    on(resetChatAttachments, () => start);
  }),
  onSignOut: 'clear',
};
