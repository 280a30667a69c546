/*
 * Lets sellers see, cancel and move photoshoots, and ask for free hours and covered localities.
 * `forSellers` runs before every route and provides the person. The list is made up from the
 * person's live homes when first needed, then kept in `state`; cancelling and moving change those
 * kept objects, so the next list shows it. Slots and coverage come from `chance` and don't look at
 * the bookings.
 */
import { Hono } from 'hono';
import { chance } from '../data/random';
import { DAY, type SellerListing } from '../data/sellerListings';
import { forSellers } from '../sellerLeads';
import { isLive, listingsOf } from '../sellerListings';
import type { State } from '../state';

type Someone = State['people'][number];

interface Photoshoot {
  id: number;
  listing: SellerListing;
  status: 'SCHEDULED' | 'COMPLETED' | 'CANCELLED';
  /** Of a visit of two hours. */
  start: string;
  end: string;
}

const createPhotoshoots = () => new Map<string, Photoshoot[]>();

/**
 * Status and days from today: 3 lies ahead, -6 and -12 behind. Homes are paired with these by
 * position, so the length also caps how many photoshoots are made up.
 */
const VISITS = [
  ['SCHEDULED', 3],
  ['COMPLETED', -6],
  ['CANCELLED', -12],
] as const;
/** Photographers come at these hours, as the clocks in India show them. */
const HOURS = ['10', '12', '15', '17'] as const;

/**
 * `DAY` is added to `Date.now()`, so it counts in milliseconds here. The first ten characters of
 * the ISO text are the day, in UTC.
 */
const dayAfter = (days: number): string => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);
/**
 * Hour 15 gives 15:00 to 17:00, with India's offset written out so that the moment is the same for
 * readers elsewhere. The end isn't padded; the hours in use, 10 to 17, keep it at two digits.
 */
const visitAt = (day: string, hour: string) => ({
  start: `${day}T${hour}:00:00+05:30`,
  end: `${day}T${Number(hour) + 2}:00:00+05:30`,
});

/** Photographers visit the homes of owners who pay. */
export const photoshoots = (state: State) => {
  // The first call settles the list for a person, even an empty one for somebody who isn't a
  // paying owner. Later calls return the same array, so homes listed afterwards add nothing to it.
  const photoshootsOf = (person: Someone): Photoshoot[] => {
    const all = state.own(createPhotoshoots);
    const homes = listingsOf(state, person).filter((one) => isLive(one) && !one.isCommercial);
    const known =
      all.get(person.id) ??
      (person.role === 'owner' && person.isPaid
        ? homes.slice(0, VISITS.length).map((listing, index) => {
            // The slice keeps `index` within `VISITS`, so the fallback isn't reached. Ids start at
            // 700 for each person and so repeat between people: look one up only in its owner's
            // list.
            const [status, days] = VISITS[index] ?? VISITS[0];
            return { id: 700 + index, listing, status, ...visitAt(dayAfter(days), '10') };
          })
        : []);
    all.set(person.id, known);
    return known;
  };
  // Ids are compared as text, so 700 and "700" both match. Only a scheduled visit is found, so
  // cancelling twice ends in a 404.
  const scheduled = (person: Someone, id: unknown): Photoshoot | undefined =>
    photoshootsOf(person).find((one) => String(one.id) === String(id) && one.status === 'SCHEDULED');
  const gone = { message: 'This photoshoot isn’t booked any more' };

  return new Hono()
    .basePath('/subscriptions/api/v1/photoshoots')
    .use(forSellers(state))
    .get('/', (c) =>
      c.json({
        data: {
          photoshoots: photoshootsOf(c.var.person).map(({ id, listing, status, start, end }) => ({
            id,
            listing_id: listing.id,
            service: listing.service,
            status,
            title: `${listing.home.society}, ${listing.home.locality.name}`,
            visit_start_time: start,
            visit_end_time: end,
          })),
        },
      }),
    )
    .post('/cancel', async (c) => {
      const { id } = await c.req.json<{ id?: unknown }>();
      const found = scheduled(c.var.person, id);
      if (!found) return c.json(gone, 404);
      // This is the kept object itself, so nothing has to be stored back.
      found.status = 'CANCELLED';
      return c.json({ data: { id } });
    })
    .get('/slots', (c) => {
      const { date = '' } = c.req.query();
      // Each hour is drawn separately and stays when its draw is below 0.8, so a day can offer
      // anything from no slot to four.
      return c.json({
        data: {
          slots: HOURS.filter((hour) => chance('photographer', date, hour) < 0.8)
            .map((hour) => visitAt(date, hour))
            .map(({ start, end }) => ({ start_time: start, end_time: end })),
        },
      });
    })
    .post('/move', async (c) => {
      const sent = await c.req.json<{ id?: unknown; start_time?: string; end_time?: string }>();
      const found = scheduled(c.var.person, sent.id);
      if (!found || !sent.start_time || !sent.end_time) return c.json(gone, 404);
      Object.assign(found, { start: sent.start_time, end: sent.end_time });
      return c.json({ data: { id: found.id } });
    })
    .post('/coverage', async (c) => {
      const { localities = {} } = await c.req.json<{ localities?: Record<string, string[]> }>();
      const covered = Object.entries(localities).map(([city, ids]) => [
        city,
        Object.fromEntries(
          ids.map((id) => {
            // One draw serves both answers, so buying and renting agree for a locality.
            const comes = chance(id, 'photographer') < 0.5;
            return [id, { buy: comes, rent: comes }];
          }),
        ),
      ]);
      return c.json({ data: Object.fromEntries(covered) });
    });
};
