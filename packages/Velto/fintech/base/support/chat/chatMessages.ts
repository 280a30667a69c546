/*
 * Defines what a chat is made of and turns a raw answer of unknown shape into texts and options. A
 * message is told apart by its from field, and a payer's message further by having a text or a
 * payment. useHelpChat turns the error thrown here into its failed state.
 */
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { TransactionRecord } from '../../transactions/transactionRecord';

type Id = number | string;

export interface ChatOption {
  readonly chatId?: Id;
  readonly optionId: Id;
  readonly text: string;
}

interface Said {
  readonly id: number;
  readonly time: number;
}

/** What the bot says may end in a question, with the answers that one can pick. */
export type ChatMessage =
  | (Said & {
      readonly from: 'bot';
      readonly texts: readonly string[];
      readonly options: readonly ChatOption[];
    })
  | (Said & { readonly from: 'payer'; readonly text: string })
  | (Said & { readonly from: 'payer'; readonly payment: TransactionRecord });

/**
 * Tests the type and not the truth of the value, so an id of 0 counts.
 */
const isId = (value: unknown): value is Id => typeof value === 'number' || typeof value === 'string';

/** Throws when there is nothing in it to read. */
export const readChatRecord = (
  record: unknown,
): { texts: readonly string[]; options: readonly ChatOption[] } => {
  // The chatId belongs to the whole record but is copied into each option, so a pick carries both
  // ids for the next request.
  const { chatId, messages, options } = fieldsOf(record);
  const texts = (Array.isArray(messages) ? messages : []).map(textOf).filter(Boolean);
  // An option without a usable id or text is dropped silently, whereas a record without texts is
  // refused as a whole.
  if (!texts.length) throw new Error('The chat’s answer has no text');
  return {
    texts,
    options: (Array.isArray(options) ? options : [])
      .map(fieldsOf)
      .flatMap(({ optionId, text }) =>
        isId(optionId) && textOf(text)
          ? [{ chatId: isId(chatId) ? chatId : undefined, optionId, text: textOf(text) }]
          : [],
      ),
  };
};
