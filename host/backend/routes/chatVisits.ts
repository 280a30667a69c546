/*
 * Keeps the hours at which homes can be visited and the visits that buyers book in a chat. Both
 * live in one Visits record per state, seeded from the chat room's dialogs on first use and then
 * changed in place by the handlers. A booking points to its opened home by id, and an hour counts
 * as free when the home has opened it, no living booking holds it and it hasn't begun. The buyer
 * of a chat asks, moves or cancels; the seller's side accepts or rejects. Which side somebody is
 * on is worked out anew from the dialog at each request.
 */
import { Hono, type Context } from 'hono';
import dayjs from 'dayjs';
import { roomOf } from '../chatRoom';
import { refuse } from '../loggedIn';
import { allListings, findListing, signedIn } from '../sellerListings';
import type { State } from '../state';
import { teamOf } from '../teams';

/**
 * Days as YYYY-MM-DD, each with the ids of its slots in MASTER, not with hours of the clock.
 */
type Hours = Record<string, number[]>;

/** When one home can be seen. */
interface Opened {
  id: string;
  /**
   * In the form that homeKey makes, such as rent-7, so look it up with homeKey only.
   */
  home: string;
  slots: Hours;
}

interface Booking {
  id: string;
  chatId: string;
  /**
   * The id of an Opened record.
   */
  propertyAppointmentSlotId: string;
  appointmentDate: string;
  timeSlotId: number;
  /**
   * One of pending, accepted, rejected and cancelled; see isAlive for which of them hold their
   * hour.
   */
  status: string;
}

interface Visits {
  opened: Opened[];
  bookings: Booking[];
}

/**
 * Slot n begins at FIRST_HOUR + n - 1, so slot 1 is 8 AM and slot 13 is 8 PM. MASTER and isFree
 * both count on this.
 */
const FIRST_HOUR = 8;
const HOURS_A_DAY = 13;
const KEY = 'YYYY-MM-DD';
/** Of the homes that chats are about: whoever writes about another one finds no hours. */
const OPENED_AMONG = 8;

const label = (hour: number): string => dayjs().startOf('day').hour(hour).format('hh:mm A');
const MASTER = Array.from({ length: HOURS_A_DAY }, (_, index) => ({
  id: index + 1,
  startTimeLabel: label(FIRST_HOUR + index),
  endTimeLabel: label(FIRST_HOUR + index + 1),
}));

/**
 * Dialogs, listings and queries may write a type in different cases; lowering it makes their keys
 * equal.
 */
const homeKey = (type = '', id: unknown = ''): string => `${type.toLowerCase()}-${String(id)}`;
/**
 * A rejected or cancelled visit gives its hour back, because takenIn counts living ones alone.
 */
const isAlive = ({ status }: Booking): boolean => status === 'pending' || status === 'accepted';

/** On working days, two hours before noon and two in the evening, for the next four weeks. */
const usualHours = (): Hours =>
  Object.fromEntries(
    Array.from({ length: 28 }, (_, ahead) => dayjs().add(ahead, 'day'))
      .filter((day) => day.day() % 6 !== 0)
      .map((day) => [day.format(KEY), [3, 4, 10, 11]]),
  );

/** Every other of the first homes that somebody chats about can be visited; who wrote last asks for a visit, who wrote before has one. */
const createVisits = (state: State): Visits => {
  const { dialogs } = roomOf(state);
  // The Set drops repeated homes and keeps the place of each one's first dialog, so the order of
  // dialogs decides which homes open.
  const homes = [...new Set(dialogs.map(({ data }) => homeKey(String(data.propertyType), data.propertyId)))];
  // Of at most eight homes those at 0, 2, 4 and 6 remain. The second index counts after the
  // filter, so their ids run 8100 to 8103 without gaps.
  const opened = homes
    .slice(0, OPENED_AMONG)
    .filter((_home, index) => index % 2 === 0)
    .map((home, index): Opened => ({ id: String(8100 + index), home, slots: usualHours() }));
  const asked = opened.slice(0, 2).flatMap((record, index): Booking[] => {
    const dialog = dialogs.find(
      ({ data }) => homeKey(String(data.propertyType), data.propertyId) === record.home,
    );
    // The first home gets its third working day, the second its fourth. Slot 4 is among the usual
    // hours, so the seeded visit falls on an opened hour.
    const [day = ''] = Object.keys(record.slots).slice(2 + index);
    return dialog
      ? [
          {
            id: String(9100 + index),
            chatId: String(dialog.data.clientGroupId),
            propertyAppointmentSlotId: record.id,
            appointmentDate: day,
            timeSlotId: 4,
            status: index ? 'accepted' : 'pending',
          },
        ]
      : [];
  });
  return { opened, bookings: asked };
};

const createHolder = (): { visits?: Visits } => ({});
/**
 * The holder starts empty because createHolder gets no state to seed from; the first call fills
 * it. Handlers push into and alter these very arrays, so a change lasts only as long as state.own
 * gives the same holder back.
 */
const visitsOf = (state: State): Visits => {
  const holder = state.own(createHolder);
  holder.visits ??= createVisits(state);
  return holder.visits;
};

/**
 * Drops empty days and repeated hours, and orders the rest: a day with [4, 3, 4] becomes [3, 4].
 * Comparing days as text is comparing dates, thanks to the year-first format.
 */
const sorted = (slots: Hours): Hours =>
  Object.fromEntries(
    Object.entries(slots)
      .filter(([, hours]) => hours.length)
      .map(([day, hours]): [string, number[]] => [day, [...new Set(hours)].toSorted((a, b) => a - b)])
      .toSorted(([one], [other]) => one.localeCompare(other)),
  );

/** Sellers open hours for their homes; who looks for one asks for an hour in the chat. */
export const chatVisits = (state: State) => {
  const fail = (c: Context, msg: string, status: 403 | 404 | 409 | 422 = 422) =>
    c.json({ error: { msg } }, status);
  // Undefined stands for nobody logged in, an unknown chat and an outsider alike; callers refuse
  // all three in the same way.
  const sideIn = (c: Context, chatId: unknown): 'buyer' | 'seller' | undefined => {
    const person = signedIn(c, state);
    const data = roomOf(state).dialogs.find((dialog) => dialog.data.clientGroupId === chatId)?.data;
    if (!person || !data) return undefined;
    if (data.buyerId === person.uuid) return 'buyer';
    // Who leads a team writes for its brokers, too.
    const sellers = [person, ...teamOf(state, person)];
    return sellers.some(({ uuid }) => uuid === data.sellerId) ? 'seller' : undefined;
  };
  // The exception is matched by identity, so pass the very object from bookings, not a copy.
  const takenIn = ({ id }: Opened, but?: Booking): Booking[] =>
    visitsOf(state).bookings.filter(
      (booking) => booking !== but && booking.propertyAppointmentSlotId === id && isAlive(booking),
    );
  // Pairs day and slot in one text, such as "2030-01-07 4", so that a visit blocks its slot on its
  // own day alone. A day with no hour left disappears.
  const freeHours = (record: Opened, but?: Booking): Hours => {
    const taken = takenIn(record, but).map((booking) => `${booking.appointmentDate} ${booking.timeSlotId}`);
    const days = Object.entries(record.slots).map(([day, hours]): [string, number[]] => [
      day,
      hours.filter((hour) => !taken.includes(`${day} ${hour}`)),
    ]);
    return sorted(Object.fromEntries(days));
  };
  // Drops past days, but keeps hours of today that have already gone by; isFree is what turns
  // those down.
  const fromToday = (slots: Hours): Hours => {
    const today = dayjs().format(KEY);
    return Object.fromEntries(Object.entries(slots).filter(([day]) => day >= today));
  };
  // Slot 4 is checked as 8 + 4 - 1 = 11 o'clock on that day. An unknown home or a day without
  // hours comes out as not free.
  const isFree = (record: Opened | undefined, { appointmentDate, timeSlotId }: Booking, but?: Booking) =>
    record !== undefined &&
    freeHours(record, but)[appointmentDate]?.includes(timeSlotId) === true &&
    dayjs(appointmentDate)
      .hour(FIRST_HOUR + timeSlotId - 1)
      .isAfter(Date.now());
  const GONE = 'This hour has just gone to somebody else. Please choose another one.';

  // Order matters: /time-slots comes before the login check and is answered to everybody, while
  // each route below it needs a signed-in person.
  return new Hono()
    .basePath('/chats/api/v1/appointments')
    .get('/time-slots', (c) => c.json({ data: MASTER }))
    .use(async (c, next) => (signedIn(c, state) ? next() : refuse(c)))
    .get('/bookings', (c) => {
      const chatId = c.req.query('chatId');
      if (!sideIn(c, chatId)) return fail(c, 'This chat isn’t yours', 403);
      // The null keeps data in the JSON, where undefined would vanish.
      return c.json({ data: visitsOf(state).bookings.find((booking) => booking.chatId === chatId) ?? null });
    })
    .post('/bookings', async (c) => {
      const asked = await c.req.json<Booking>();
      const { opened, bookings } = visitsOf(state);
      if (sideIn(c, asked.chatId) !== 'buyer') return fail(c, 'This chat isn’t yours', 403);
      // A chat has one booking for good: a rejected or cancelled one blocks a second as well. A
      // new time goes through the put, which changes the booking that exists.
      if (bookings.some(({ chatId }) => chatId === asked.chatId))
        return fail(c, 'You have asked for a visit already', 409);
      const record = opened.find(({ id }) => id === asked.propertyAppointmentSlotId);
      if (!isFree(record, asked)) return fail(c, GONE, 409);
      // Taking only these fields keeps an id or a status in the body from getting into the record.
      const { chatId, propertyAppointmentSlotId, appointmentDate, timeSlotId } = asked;
      // Bookings are never taken out here, so the count grows with each push and gives an unused
      // id: after two seeded ones, 9202.
      const id = String(9200 + bookings.length);
      const booking = {
        id,
        chatId,
        propertyAppointmentSlotId,
        appointmentDate,
        timeSlotId,
        status: 'pending',
      };
      bookings.push(booking);
      return c.json({ data: booking }, 201);
    })
    .put('/bookings/:id', async (c) => {
      const { opened, bookings } = visitsOf(state);
      const booking = bookings.find(({ id }) => id === c.req.param('id'));
      const side = sideIn(c, booking?.chatId);
      if (!booking || !side) return fail(c, 'There is no such visit', 404);
      const change = await c.req.json<Partial<Booking>>();
      // The seller answers once, and only a pending visit; after that the buyer has to move it
      // before it can be answered again.
      if (side === 'seller') {
        if (booking.status !== 'pending' || !['accepted', 'rejected'].includes(change.status ?? ''))
          return fail(c, 'This visit can’t be answered any more', 409);
        booking.status = change.status ?? '';
        return c.json({ data: booking });
      }
      if (change.status === 'cancelled')
        return c.json({ data: Object.assign(booking, { status: 'cancelled' }) });
      const { appointmentDate = '', timeSlotId = 0 } = change;
      const record = opened.find(({ id }) => id === booking.propertyAppointmentSlotId);
      // The copy carries the wanted time, while the original is passed as the exception, so the
      // visit's present hour doesn't block itself. A change without a day or slot falls back to ''
      // and 0, which no opened day matches, and ends in a 409.
      if (!isFree(record, { ...booking, appointmentDate, timeSlotId }, booking)) return fail(c, GONE, 409);
      // Pending again, even after acceptance or rejection, so the seller has to agree to the new
      // time.
      return c.json({ data: Object.assign(booking, { appointmentDate, timeSlotId, status: 'pending' }) });
    })
    .get('/slots', (c) => {
      const { propertyId, propertyType, openSlots } = c.req.query();
      const record = visitsOf(state).opened.find(({ home }) => home === homeKey(propertyType, propertyId));
      if (!record) return c.json({ data: { slots: {} } });
      // With openSlots=true the booked hours are left out, as a buyer needs; otherwise all opened
      // hours come, booked ones too.
      const slots = fromToday(openSlots === 'true' ? freeHours(record) : record.slots);
      return c.json({ data: { id: record.id, slots } });
    })
    .post('/slots', async (c) => {
      const { propertyId, propertyType, slots } = await c.req.json<{
        propertyId: string;
        propertyType: string;
        slots: Hours;
      }>();
      const person = signedIn(c, state);
      if (!person || !findListing(state, person, propertyId)) return fail(c, 'This home isn’t yours', 403);
      const { opened } = visitsOf(state);
      const home = homeKey(propertyType, propertyId);
      // One record for each home: later changes belong to the put, which also looks after the
      // booked hours.
      if (opened.some((record) => record.home === home)) return fail(c, 'This home has hours already', 409);
      const record = { id: String(8200 + opened.length), home, slots: sorted(slots) };
      opened.push(record);
      return c.json({ data: record }, 201);
    })
    .put('/slots/:id', async (c) => {
      const record = visitsOf(state).opened.find(({ id }) => id === c.req.param('id'));
      const person = signedIn(c, state);
      // The record holds only a home key, so the listing is found by building the same key;
      // findListing then tells whether it belongs to this person.
      const listing = allListings(state).find(({ id, home }) => homeKey(home.type, id) === record?.home);
      if (!record || !person || !listing || !findListing(state, person, listing.id))
        return fail(c, 'This home isn’t yours', 403);
      const { removeAllSlots, slots } = await c.req.json<{ removeAllSlots: boolean; slots: Hours }>();
      // The new hours replace the old ones entirely. Booked hours are added back below even when
      // all are removed, and sorted then removes the doubles this can make.
      const next: Hours = removeAllSlots ? {} : { ...slots };
      // Where somebody comes, the hour stays.
      for (const { appointmentDate: day, timeSlotId } of takenIn(record))
        next[day] = [...(next[day] ?? []), timeSlotId];
      record.slots = sorted(next);
      return c.json({ data: { id: record.id, slots: fromToday(record.slots) } });
    });
};
