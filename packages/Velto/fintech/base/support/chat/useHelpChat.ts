import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { HelpAndSupportActions } from '../../payrent/support/HelpAndSupportActions';
import type { TransactionRecord } from '../../transactions/transactionRecord';
import { readChatRecord, type ChatMessage, type ChatOption } from './chatMessages';

type Unsent<Message> = Message extends unknown ? Omit<Message, 'id' | 'time'> : never;

/** The talk about a payment. The bot begins it; each answer that the payer picks brings what it says next. */
export const useHelpChat = (payment: TransactionRecord) => {
  const dispatch = useDispatch();
  const nextId = useRef(1);
  const isAsking = useRef(false);
  const [state, setState] = useState<'loading' | 'failed' | 'idle'>('loading');
  const [messages, setMessages] = useState<readonly ChatMessage[]>(() => [
    { from: 'payer', payment, id: 0, time: Date.now() },
  ]);

  const say = (message: Unsent<ChatMessage>): number => {
    const id = nextId.current;
    nextId.current += 1;
    setMessages((said) => [...said, { ...message, id, time: Date.now() }]);
    return id;
  };

  const ask = (option?: ChatOption): void => {
    // A second press comes before the options are drawn as taken.
    if (isAsking.current) return;
    isAsking.current = true;
    setState('loading');
    const said = option && say({ from: 'payer', text: option.text });
    const callback = (error: unknown, record?: unknown): void => {
      isAsking.current = false;
      try {
        if (error) throw error;
        say({ from: 'bot', ...readChatRecord(record) });
        setState('idle');
      } catch {
        // It has not been heard, so it can be picked again.
        setMessages((all) => all.filter(({ id }) => id !== said));
        setState('failed');
      }
    };
    const { id: orderId, orderType } = payment.order;
    dispatch(
      HelpAndSupportActions.fetchChatRecord({
        orderId,
        orderType,
        chatId: option?.chatId,
        optionId: option?.optionId,
        callback,
      }),
    );
  };

  const begin = useEffectEvent(() => ask());
  useEffect(() => begin(), []);

  return { messages, state, ask };
};
