/*
 * Turns a value of unknown shape into a ChatMessage, passing each field through a small converter
 * so that the chat's other code meets one fixed shape.
 */
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import type { ChatMessage } from '@tavreno/common/platform/chatTypes';
import { fieldsOf, numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

/**
 * Anything but an array becomes an empty list, so the map calls below can't throw on it.
 */
const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/** A message as the SDK tells it: what stands in it comes from other people's phones. */
export const readMessage = (told: unknown): ChatMessage => {
  const { id, dialogId, senderId, body, dateSent, attachments, properties, deliveredIds, readIds } =
    fieldsOf(told);
  const stickerId = textOf(fieldsOf(properties).stickerId);
  // An attachment is dropped if its id comes out empty, an empty type becomes null, and stickerId
  // is set only when it has text.
  return {
    id: wordOf(id),
    dialogId: wordOf(dialogId),
    senderId: wordOf(senderId),
    body: textOf(body),
    dateSent: numberOf(dateSent),
    attachments: listOf(attachments)
      .map(fieldsOf)
      .map((file) => ({ id: wordOf(file.id), type: textOf(file.type) || null }))
      .filter((file) => file.id),
    properties: stickerId ? { stickerId } : {},
    deliveredIds: listOf(deliveredIds).map(wordOf),
    readIds: listOf(readIds).map(wordOf),
  };
};
