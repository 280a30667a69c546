import { useEffect, useEffectEvent, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import type { ChatMessage } from '@tavreno/common/platform/chatTypes';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ChatSelectors } from '../chat';
import { getSellerUnreadCount } from '../chatActions';
import { chatListActions } from '../chatLists';
import { ChatService } from '../service/ChatService';
import { showMessage } from '../text/parseDialogMessages';
import { createThread, NEW_THREAD, type Thread } from './createThread';

/** It has left its sender's phone: they count among those who have it. */
const isSent = ({ deliveredIds, readIds }: ChatMessage): boolean =>
  deliveredIds.length > 0 && readIds.length > 0;

/** The messages of a dialog, for as long as its page is open. They count as read while somebody looks at it. */
export const useThread = (dialogId: string, onOwnMessage?: () => void) => {
  const dispatch = useSellerDispatch();
  const currentUserId = useSellerSelector(ChatSelectors.getCurrentUserId);
  const connections = useSellerSelector(({ chat }) => chat.connections);
  const isFocused = useIsFocused();
  const [thread, setThread] = useState<Thread>(NEW_THREAD);
  const [control] = useState(() => createThread({ dialogId, currentUserId, onChange: setThread }));

  const hear = useEffectEvent((message: ChatMessage): void => {
    if (message.dialogId !== dialogId || !isSent(message)) return;
    control.add(showMessage(message).message);
    if (message.senderId === currentUserId) onOwnMessage?.();
    else if (isFocused) ChatService.markMessageRead(message);
  });
  useEffect(() => ChatService.onMessage((message) => hear(message)), []);

  useEffect(() => {
    if (!isFocused || !connections) return undefined;
    // Without it the thread can still be read.
    ChatService.joinDialog(dialogId).catch(() => {});
    control.refresh();
    return () => {
      if (control.hasRead()) dispatch(chatListActions.change(dialogId, { unreadCount: 0 }));
      dispatch(getSellerUnreadCount());
    };
  }, [connections, control, dialogId, dispatch, isFocused]);

  return { ...thread, currentUserId, more: control.more };
};
