/*
 * Runs the chat of the back end in memory: people, dialogs, messages, sessions and pushes in one
 * room for each state. roomOf makes the room at its first use, and the functions that take a state
 * go through it. Every new message passes through keepMessage, which stamps it and also records it
 * in told. A message of the app's user may get an answer after a short wait; that answer, like a
 * question about a home, is written from afar and so brings a push for subscribed receivers.
 */
import { randomUUID } from 'node:crypto';
import {
  createTalks,
  groupDataOf,
  replyTo,
  type ChatMessage,
  type ChatPerson,
  type Dialog,
} from './data/chats';
import type { Person } from './data/people';
import { pictureOf } from './avatars';
import { allListings } from './sellerListings';
import type { State } from './state';

interface Push {
  at: number;
  userId: string;
  /** As it was sent: Base64 of a JSON text. */
  message: string;
}

/**
 * People are keyed by uuid, but dialogs and messages name them by chat number as text. Finding
 * somebody by chat number therefore means searching the values, not asking the map.
 */
interface Room {
  people: Map<string, ChatPerson>;
  dialogs: Dialog[];
  messages: ChatMessage[];
  /** Who a session belongs to, and which number it has. */
  sessions: Map<string, { userId: string; number: number }>;
  sessionCount: number;
  /** Sessions up to this number have died. */
  dead: number;
  files: Map<string, { body: Uint8Array<ArrayBuffer>; type: string; key: string }>;
  /** Whose devices get pushes, by the subscription’s id. */
  subscriptions: Map<string, string>;
  pushes: Push[];
  /** Counts all that is told to phones. */
  told: { at: number; message: ChatMessage }[];
}

/**
 * The room needs the state to be made, so the state first owns an empty holder that roomOf fills.
 */
const createHolder = (): { room?: Room } => ({});

/**
 * A chat number is this plus the person's place in state.people: the third person is "41002".
 */
const FIRST_ID = 41_000;
/** Long enough to see that somebody else answers. */
const THINKING = 900;

/** Everybody has a number in the chat, whether they have been there or not. */
const numberOf = (state: State, { id }: Person): string =>
  String(FIRST_ID + state.people.findIndex((person) => person.id === id));

const createRoom = (state: State): Room => {
  const talks = createTalks(state.people, allListings(state), Date.now(), (person) =>
    numberOf(state, person),
  );
  // Only people who occur in a dialog are in the room from the start; others enter through
  // joinChat.
  const known = new Set(talks.flatMap(({ dialog }) => dialog.occupants));
  const people = state.people
    .filter((person) => known.has(numberOf(state, person)))
    .map((person) => [person.uuid, personInChat(state, person)] as const);
  return {
    people: new Map(people),
    dialogs: talks.map(({ dialog }) => dialog),
    messages: talks.flatMap(({ messages }) => messages),
    sessions: new Map(),
    sessionCount: 0,
    dead: 0,
    files: new Map(),
    subscriptions: new Map(),
    pushes: [],
    told: [],
  };
};

/**
 * The word "version" in a picture's address is the place for a size, so "?size=version" becomes
 * "?size=thumb".
 */
const personInChat = (state: State, person: State['people'][number]): ChatPerson => ({
  id: numberOf(state, person),
  full_name: person.name,
  login: person.uuid,
  custom_data: pictureOf(state, person).replace('version', 'thumb'),
});

export const roomOf = (state: State): Room => {
  const holder = state.own(createHolder);
  holder.room ??= createRoom(state);
  return holder.room;
};

/**
 * Somebody already known keeps the entry made the first time, so a name or picture changed later
 * doesn't reach the chat through here.
 */
export const joinChat = (state: State, person: State['people'][number]): ChatPerson => {
  const { people } = roomOf(state);
  const known = people.get(person.uuid) ?? personInChat(state, person);
  people.set(person.uuid, known);
  return known;
};

export const startSession = (state: State, userId: string): string => {
  const room = roomOf(state);
  const token = `chat.${randomUUID()}`;
  // Counted up before it is used, so the first session has number 1 and a dead mark of 0 kills
  // none.
  room.sessionCount += 1;
  room.sessions.set(token, { userId, number: room.sessionCount });
  return token;
};

/** Somebody at the host's page may decide that all sessions of before have died. */
export const userOfSession = (state: State, token = ''): string | undefined => {
  const room = roomOf(state);
  // The mark is set once, at the first call after the choice, and then stays. With three sessions
  // it becomes 3: those die, and the fourth works. With none it becomes -1, because a 0 would be
  // taken for unset and the next call would kill sessions begun since. Without the choice it
  // returns to 0 and the old sessions live again.
  if (!state.choice('chatSession')) room.dead = 0;
  else if (!room.dead) room.dead = room.sessionCount || -1;
  const session = room.sessions.get(token);
  return session && session.number > room.dead ? session.userId : undefined;
};

export const lastOf = (room: Room, dialog: Dialog): ChatMessage | undefined =>
  room.messages.findLast(({ dialogId }) => dialogId === dialog.id);

/**
 * A writer is among the readers of their own message from the start, so it never counts as unread
 * for them.
 */
const unreadIn = (room: Room, dialog: Dialog, userId: string): number =>
  room.messages.filter(({ dialogId, readIds }) => dialogId === dialog.id && !readIds.includes(userId)).length;

const inboxText = ({ body, attachments }: ChatMessage): string =>
  body || (attachments.length ? 'Attachment' : '');

/** A dialog as one of its people sees it: it has the other one’s name. */
export const dialogAnswer = (room: Room, dialog: Dialog, userId: string) => {
  // Messages keep milliseconds and the answer gives whole seconds: 41999 goes out as 41. A dialog
  // without messages has null for both text and date.
  const last = lastOf(room, dialog);
  const other = [...room.people.values()].find(({ id }) => id !== userId && dialog.occupants.includes(id));
  return {
    _id: dialog.id,
    name: other?.full_name ?? '',
    photo: other?.custom_data ?? '',
    user_id: dialog.userId,
    occupants_ids: dialog.occupants,
    last_message: last ? inboxText(last) : null,
    last_message_date_sent: last ? Math.floor(last.dateSent / 1000) : null,
    unread_messages_count: unreadIn(room, dialog, userId),
    data: dialog.data,
  };
};

export const unreadOf = (room: Room, userId: string): number =>
  room.dialogs
    .filter(({ occupants }) => occupants.includes(userId))
    .reduce((sum, dialog) => sum + unreadIn(room, dialog, userId), 0);

export const pushTo = (room: Room, userIds: readonly string[], message: string): void => {
  // Several subscriptions of one user still make a single push. People without one get none, not
  // even later.
  const subscribed = new Set(room.subscriptions.values());
  for (const userId of userIds)
    if (subscribed.has(userId)) room.pushes.push({ at: room.pushes.length + 1, userId, message });
};

/** What a phone would have sent along with a message. */
const pushOf = (room: Room, { senderId, body, dialogId }: ChatMessage): string => {
  const sender = [...room.people.values()].find(({ id }) => id === senderId);
  const about = { body, title: sender?.full_name ?? '', group: dialogId };
  return Buffer.from(JSON.stringify({ message: body, extra_info: about, category: 'chat' })).toString(
    'base64',
  );
};

type Written = Pick<ChatMessage, 'dialogId' | 'senderId' | 'body'> & Partial<ChatMessage>;

/**
 * The order of the fields matters: what was written may replace the empty attachments and
 * properties, but never the id, the date or the lists of who got and read it.
 */
const keepMessage = (room: Room, written: Written): ChatMessage => {
  const message: ChatMessage = {
    attachments: [],
    properties: {},
    ...written,
    id: randomUUID().replaceAll('-', '').slice(0, 24),
    dateSent: Date.now(),
    deliveredIds: [written.senderId],
    readIds: [written.senderId],
  };
  room.messages.push(message);
  room.told.push({ at: room.told.length + 1, message });
  return message;
};

/** Writes as somebody who has no phone of ours at hand: their message comes with its push. */
const writeFromAfar = (room: Room, dialog: Dialog, senderId: string, body: string): void => {
  const message = keepMessage(room, { dialogId: dialog.id, senderId, body });
  const others = dialog.occupants.filter((id) => id !== senderId);
  pushTo(room, others, pushOf(room, message));
};

/**
 * The message itself causes no push. Only an answer does, and only when the choice "chatAnswers"
 * is "itself" and the dialog has somebody else in it.
 */
export const writeMessage = (state: State, written: Written): void => {
  const room = roomOf(state);
  keepMessage(room, written);
  const dialog = room.dialogs.find(({ id }) => id === written.dialogId);
  const other = dialog?.occupants.find((id) => id !== written.senderId);
  if (!dialog || !other || state.choice('chatAnswers') !== 'itself') return;
  // The dialog's sellerId is a uuid, so it must be turned into a chat number before it can be
  // compared.
  const isSeller = room.people.get(String(dialog.data.sellerId))?.id === other;
  // The other person first reads everything in the dialog and opens it if it was disabled, then
  // writes. The timer is unref'd so that a waiting answer doesn't keep the process alive.
  setTimeout(() => {
    for (const message of room.messages)
      if (message.dialogId === dialog.id && !message.readIds.includes(other)) message.readIds.push(other);
    if (dialog.data.isChatDisabled) dialog.data.isChatDisabled = false;
    writeFromAfar(room, dialog, other, replyTo(String(room.messages.length), isSeller));
  }, THINKING).unref();
};

export const beginDialog = (room: Room, dialog: Omit<Dialog, 'id'>): Dialog => {
  const made = { ...dialog, id: randomUUID().replaceAll('-', '').slice(0, 24) };
  room.dialogs.push(made);
  return made;
};

/** A seeker writes to the seller of a home, as from the page of that home. */
export const askAboutHome = (
  state: State,
  buyer: State['people'][number],
  listingId: number,
  text: string,
): Dialog | undefined => {
  const listing = allListings(state).find(({ id }) => id === listingId);
  const seller = state.people.find(({ id }) => id === listing?.seller);
  // Nobody can ask about their own home, and a listing without a known seller has nobody to ask.
  if (!listing || !seller || seller === buyer) return undefined;
  const room = roomOf(state);
  const data = groupDataOf(buyer, seller, listing);
  const [own, other] = [joinChat(state, buyer), joinChat(state, seller)];
  // Asking again with the same clientGroupId goes on in the dialog that exists instead of opening
  // a second one.
  const dialog =
    room.dialogs.find((known) => known.data.clientGroupId === data.clientGroupId) ??
    beginDialog(room, { userId: own.id, occupants: [other.id, own.id], data });
  writeFromAfar(room, dialog, own.id, text);
  return dialog;
};
