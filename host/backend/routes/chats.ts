/*
 * Serves the chat in three routers: login and tokens on the app's own service, the chat itself
 * with dialogs, messages and files, and the incentives for sellers. All of them work on the room
 * that roomOf gives for the state, so what one request writes the next one reads. A person first
 * gets a chat user and a token from login; that token, sent as qb-token, opens most of the chat
 * routes. New messages and pushes are fetched by polling: the client sends the last position it
 * was given and receives what came after it.
 */
import { randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import {
  askAboutHome,
  beginDialog,
  dialogAnswer,
  joinChat,
  pushTo,
  roomOf,
  startSession,
  unreadOf,
  userOfSession,
  writeMessage,
} from '../chatRoom';
import type { Dialog } from '../data/chats';
import { loggedIn } from '../loggedIn';
import { allListings, isLive } from '../sellerListings';
import type { State } from '../state';

export const choices: ChoiceTable = {
  chatAnswers: {
    title: 'In a chat, the other side',
    options: { '': 'answers on a phone of its own', itself: 'answers by itself' },
  },
  chatSession: {
    title: 'A session of the chat',
    options: { '': 'lasts', died: 'has died', lost: 'has died, and there is no new one' },
  },
  chatConnection: {
    title: 'To the chat',
    options: { '': 'everybody can connect', refused: 'nobody can connect' },
  },
};

type Query = Readonly<Record<string, string>>;

/** What a dialog is asked for by: fields of its own, or of what it is about. */
const fits = (dialog: Record<string, unknown>, [name, wanted]: [string, string]): boolean => {
  // Splits a query name into its parts: data[propertyId][in] gives data, propertyId and in, while
  // name[ne] gives name and ne. That is why the test sits in the third part for data and in the
  // second for other fields.
  const [, field = '', inner, test] = /^(\w+)(?:\[(\w+)\])?(?:\[(\w+)\])?$/.exec(name) ?? [];
  const isInData = field === 'data';
  const value = isInData ? (dialog.data as Record<string, unknown>)[inner ?? ''] : dialog[field];
  // A missing value counts as the text null, so asking for null finds the dialogs that lack the
  // field.
  const text = String(value ?? 'null');
  const kind = isInData ? test : inner;
  // With in, the wanted text is a list: 3,5 fits a value of 3 or 5. Any other test is treated as
  // plain equality.
  if (kind === 'ne') return text !== wanted;
  return kind === 'in' ? wanted.split(',').includes(text) : text === wanted;
};

/**
 * Names that must not be taken for filters. The sort_desc value isn't read: find has one order,
 * the latest message first.
 */
const PAGING = new Set(['limit', 'skip', 'sort_desc']);

const find = (answers: ReturnType<typeof dialogAnswer>[], { limit, skip, ...query }: Query) => {
  const asked = Object.entries(query).filter(([name]) => !PAGING.has(name));
  // All conditions must hold at once. A dialog without a message date counts as 0 and goes behind
  // the dated ones.
  const found = answers
    .filter((answer) => asked.every((one) => fits(answer, one)))
    .toSorted((one, other) => (other.last_message_date_sent ?? 0) - (one.last_message_date_sent ?? 0));
  const start = Number(skip) || 0;
  // The total counts everything found, not just the page. A missing or zero limit means 100, so
  // skip=20 alone gives items 20 to 119.
  return { items: found.slice(start, start + (Number(limit) || 100)), total_entries: found.length };
};

/** Our own service: it knows who somebody is in the chat, and lets them in. */
const ours = (state: State) => {
  const isLost = (): boolean => state.choice('chatSession') === 'lost';
  const noSession = (c: Context) => c.json({ apiErrors: { errorCode: 'NO_SESSION' } }, 503);
  return new Hono()
    .basePath('/chats/api/v1/users')
    .use(loggedIn(state, 'login_auth_token'))
    .post('/login', (c) => {
      // Both refusals come before joinChat, so neither somebody who only looks nor somebody
      // without a session becomes a chat user.
      const isKnown = roomOf(state).people.has(c.var.person.uuid);
      if (!isKnown && c.req.query('skip_user_creation') === 'true')
        return c.json({ apiErrors: { errorCode: 'CHAT_USER_NOT_CREATED' } }, 404);
      if (isLost()) return noSession(c);
      const user = joinChat(state, c.var.person);
      return c.json({ data: { user, user_token: { token: startSession(state, user.id) } } });
    })
    .post('/token', (c) => {
      // Unlike login, this never creates a user, and the userId sent must be the one that belongs
      // to the person logged in.
      const user = roomOf(state).people.get(c.var.person.uuid);
      if (!user || user.id !== c.req.query('userId'))
        return c.json({ apiErrors: { errorCode: 'CHAT_USER_NOT_CREATED' } }, 404);
      if (isLost()) return noSession(c);
      return c.json({ data: { user_token: { token: startSession(state, user.id) } } });
    })
    .post('/', (c) => {
      // The login asked for is a person's uuid, and may be somebody other than the caller.
      // Beginning a dialog needs every occupant in the room, so this is how the other side gets
      // there.
      const person = state.people.find(({ uuid }) => uuid === c.req.query('login'));
      if (!person) return c.json({ apiErrors: { errorCode: 'NOBODY' } }, 404);
      return c.json({ data: { user: { id: joinChat(state, person).id } } });
    });
};

/**
 * Turns the qb-token header into the userId that the handlers below rely on; without a known
 * session they aren't reached.
 */
const inChat = (state: State) =>
  createMiddleware<{ Variables: { userId: string } }>(async (c, next) => {
    const userId = userOfSession(state, c.req.header('qb-token'));
    if (!userId) return c.json({ message: 'The session does not exist' }, 401);
    c.set('userId', userId);
    return next();
  });

/** The chat itself. The app asks some of it, the phone’s SDK the rest: both see the same dialogs. */
const chat = (state: State) => {
  const dialogsOf = (userId: string): Dialog[] =>
    roomOf(state).dialogs.filter(({ occupants }) => occupants.includes(userId));
  // Searches the user's own dialogs alone, so somebody else's dialog looks exactly like one that
  // doesn't exist.
  const dialogOf = (userId: string, dialogId: string | undefined): Dialog | undefined =>
    dialogsOf(userId).find(({ id }) => id === dialogId);
  const notFound = (c: Context) => c.json({ message: 'There is no such dialog' }, 404);

  // Hono runs handlers in the order they are registered. The files, pushes, homes and asked-homes
  // routes stand before inChat and need no session; whatever is added after it does.
  return new Hono()
    .basePath('/chat')
    .get('/files/:uid', (c) => {
      const file = roomOf(state).files.get(c.req.param('uid'));
      // The key takes the place of a session here; a wrong key and an unknown uid get the same
      // answer.
      if (!file || file.key !== c.req.query('key')) return c.notFound();
      return c.body(file.body, 200, { 'content-type': file.type });
    })
    .get('/pushes/:userId', (c) => {
      const { pushes } = roomOf(state);
      // Without since the present count is used, so a first call mainly brings the position to go
      // on from, which the client sends back next time.
      const since = Number(c.req.query('since') ?? pushes.length);
      return c.json({
        at: pushes.length,
        pushes: pushes.filter(({ at, userId }) => at > since && userId === c.req.param('userId')),
      });
    })
    .get('/homes', (c) =>
      c.json(
        allListings(state)
          .filter((listing) => isLive(listing) && listing.service !== 'pg')
          .map(({ id, home, seller }) => ({ id, name: home.name, type: home.type, seller })),
      ),
    )
    .post('/asked-homes', async (c) => {
      const { person, listing, text } = await c.req.json<{ person: string; listing: number; text: string }>();
      const buyer = state.people.find(({ id }) => id === person);
      // Stays undefined for an unknown buyer, and may come back empty from askAboutHome too; both
      // end in the 400.
      const dialog = buyer && askAboutHome(state, buyer, listing, text);
      return dialog
        ? c.json({ id: dialog.id })
        : c.json({ message: 'They can’t write about this home' }, 400);
    })
    .use(inChat(state))
    .get('/dialogs/unread', (c) => c.json({ total: unreadOf(roomOf(state), c.var.userId) }))
    .get('/dialogs', (c) => {
      const { userId } = c.var;
      return c.json(
        find(
          dialogsOf(userId).map((dialog) => dialogAnswer(roomOf(state), dialog, userId)),
          c.req.query(),
        ),
      );
    })
    .post('/dialogs', async (c) => {
      const { occupants_ids: occupants, data } = await c.req.json<{
        occupants_ids: string[];
        data: Record<string, unknown>;
      }>();
      const { userId } = c.var;
      // The people map is keyed by login, but occupants are chat ids, so the ids have to be
      // collected from the values.
      const known = new Set([...roomOf(state).people.values()].map(({ id }) => id));
      // Nobody can begin a dialog without being in it, nor with somebody who hasn't joined the
      // chat.
      if (!occupants.includes(userId) || !occupants.every((id) => known.has(id)))
        return c.json({ message: 'Somebody of them isn’t in the chat' }, 422);
      const dialog = beginDialog(roomOf(state), { userId, occupants, data });
      return c.json(dialogAnswer(roomOf(state), dialog, userId), 201);
    })
    .put('/dialogs/:id', async (c) => {
      const dialog = dialogOf(c.var.userId, c.req.param('id'));
      if (!dialog) return notFound(c);
      const { data = {} } = await c.req.json<{ data?: Record<string, unknown> }>();
      // A shallow merge: keys that are sent replace the old ones, the others stay. The visits read
      // buyerId, sellerId and clientGroupId from this same data.
      Object.assign(dialog.data, data);
      return c.json(dialogAnswer(roomOf(state), dialog, c.var.userId));
    })
    .get('/users/by-login', (c) => {
      const user = roomOf(state).people.get(c.req.query('login') ?? '');
      return user ? c.json({ user }) : c.json({ message: 'Nobody has this login' }, 404);
    })
    .put('/users/:id', async (c) => {
      const user = [...roomOf(state).people.values()].find(({ id }) => id === c.req.param('id'));
      if (!user || user.id !== c.var.userId) return c.json({ message: 'That is somebody else' }, 403);
      const { user: change } = await c.req.json<{ user: Partial<typeof user> }>();
      // Only the name and the custom data can change. A field left out keeps its value through the
      // default, and others in the body are ignored.
      const { full_name = user.full_name, custom_data = user.custom_data } = change;
      return c.json({ user: Object.assign(user, { full_name, custom_data }) });
    })
    .post('/events', async (c) => {
      const { event } = await c.req.json<{ event: { user: { ids: string }; message: string } }>();
      // The ids come as one text with commas, such as 12,15.
      pushTo(roomOf(state), event.user.ids.split(','), event.message);
      return c.json({ event: { id: randomUUID() } }, 201);
    })
    .post('/subscriptions', (c) => {
      const { subscriptions } = roomOf(state);
      // A device has one for each person.
      const known = [...subscriptions].find(([, userId]) => userId === c.var.userId)?.[0];
      // Somebody who subscribes again gets the same id back, and the set below merely writes the
      // same pair. The first id in an empty room is 700.
      const id = known ?? String(subscriptions.size + 700);
      subscriptions.set(id, c.var.userId);
      return c.json([{ subscription: { id } }], 201);
    })
    .delete('/subscriptions/:id', (c) => {
      const { subscriptions } = roomOf(state);
      // Only one's own subscription goes; for any other id the answer is the same empty object.
      if (subscriptions.get(c.req.param('id')) === c.var.userId) subscriptions.delete(c.req.param('id'));
      return c.json({});
    })
    .get('/session', (c) => c.json({ userId: c.var.userId }))
    .delete('/session', (c) => {
      roomOf(state).sessions.delete(c.req.header('qb-token') ?? '');
      return c.json({});
    })
    .post('/connection', (c) =>
      state.choice('chatConnection') === 'refused'
        ? c.json({ message: 'The chat takes nobody in' }, 503)
        : c.json({ at: roomOf(state).told.length }),
    )
    .get('/news', (c) => {
      const { told } = roomOf(state);
      // The first position comes from /connection, each later one from the at of the previous
      // answer. Without since this is NaN, no comparison with it holds, and no messages come.
      const since = Number(c.req.query('since'));
      // Collected at each request, so a dialog begun since the last poll already counts.
      const own = new Set(dialogsOf(c.var.userId).map(({ id }) => id));
      const messages = told.filter(({ at, message }) => at > since && own.has(message.dialogId));
      return c.json({ at: told.length, messages: messages.map(({ message }) => message) });
    })
    .get('/messages', (c) => {
      const { dialogId, limit, skip } = c.req.query();
      const { userId } = c.var;
      if (!dialogOf(userId, dialogId)) return notFound(c);
      const all = roomOf(state).messages.filter((message) => message.dialogId === dialogId);
      // Opening any page marks the whole dialog as read, not just the messages returned. The check
      // keeps each reader in the list once.
      for (const { readIds } of all) if (!readIds.includes(userId)) readIds.push(userId);
      const start = Number(skip);
      // Turned round before cutting, so skip=0 starts from the message written last. Both numbers
      // must be sent: a missing one makes the end NaN, which slice takes for 0, and the page is
      // empty.
      return c.json({
        messages: all.toReversed().slice(start, start + Number(limit)),
        limit: Number(limit),
      });
    })
    .post('/messages', async (c) => {
      const { dialogId, body, attachments, properties } =
        await c.req.json<
          Pick<Parameters<typeof writeMessage>[1], 'dialogId' | 'body' | 'attachments' | 'properties'>
        >();
      // The sender comes from the session, never from the body, so nobody can write in another's
      // name.
      const { userId: senderId } = c.var;
      if (!dialogOf(senderId, dialogId)) return notFound(c);
      writeMessage(state, { dialogId, senderId, body, attachments, properties });
      return c.json({}, 201);
    })
    .put('/messages/:id/read', (c) => {
      const message = roomOf(state).messages.find(({ id }) => id === c.req.param('id'));
      // The message is looked up in the whole room, so its dialog must be checked as well before
      // it is marked.
      if (!message || !dialogOf(c.var.userId, message.dialogId)) return notFound(c);
      if (!message.readIds.includes(c.var.userId)) message.readIds.push(c.var.userId);
      return c.json({});
    })
    .post('/files', async (c) => {
      const type = c.req.header('content-type') ?? '';
      const uid = randomUUID();
      const body = new Uint8Array(await c.req.arrayBuffer());
      // The uid names the file and a separate random key opens it. The upload answers with the uid
      // alone; the key is given out by the address route.
      roomOf(state).files.set(uid, { body, type, key: randomUUID() });
      return c.json({ uid, contentType: type }, 201);
    })
    .get('/files/:uid/address', (c) => {
      const uid = c.req.param('uid');
      const file = roomOf(state).files.get(uid);
      // Only those who talk there see what was sent.
      const isTheirs = roomOf(state).messages.some(
        ({ attachments, dialogId }) =>
          attachments.some(({ id }) => id === uid) && dialogOf(c.var.userId, dialogId),
      );
      // A file that no message carries yet has no dialog to check, so any session that knows its
      // uid gets the address. Once it is sent, isTheirs decides.
      const isFresh = !roomOf(state).messages.some(({ attachments }) =>
        attachments.some(({ id }) => id === uid),
      );
      if (!file || !(isTheirs || isFresh)) return c.notFound();
      // This address leads to the route before inChat, so it opens by its key, without a qb-token
      // header.
      return c.json({ url: addressOf(c, `chat/files/${uid}?key=${file.key}`) });
    });
};

/** Whoever answers enough chats gets a lead for it. */
const incentives = (state: State) =>
  new Hono()
    .basePath('/leads/api/v1/chat-incentives/:seller')
    .use(loggedIn(state, 'login_auth_token'))
    .get('/eligibility', (c) => c.json({ eligible: !c.var.person.isPaid }))
    .post('/lead', (c) => c.json({ incentive_lead_ids: [{ id: 1, lead_type: 'rent' }] }));

/**
 * Each router has a base path of its own, so the login check of one doesn't run for the routes of
 * another.
 */
export const chats = (state: State) =>
  new Hono().route('/', ours(state)).route('/', chat(state)).route('/', incentives(state));
