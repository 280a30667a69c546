/*
 * Answers what builders and owners see of their advertising: booked slots, projects, pictures and
 * counts for each day. The whole app sits behind forSellers, and its routes take the person from
 * c.var. In the daily counts the leads are counted from findLeads, whereas clicks and impressions
 * are numbers drawn with between. Days are compared as text, so both sides have to go through
 * dayOf.
 */
import { Hono } from 'hono';
import { addressOf } from '../addressOf';
import { between } from '../data/random';
import { DAY } from '../data/sellerListings';
import { findLeads } from '../sellerLeadSearch';
import { forSellers } from '../sellerLeads';
import { findListing } from '../sellerListings';
import type { State } from '../state';
import { PROJECT_ID } from './sellerProjects';

const NEXT_PROJECT_ID = PROJECT_ID + 1;
const RUNNING_SLOT = 9001;
const FORMER_SLOT = 9002;
/**
 * The most days that one answer covers.
 */
const LONGEST = 90;

/** 2024-01-05, or a week from today. */
const dayAfter = (days: number): string => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);

/**
 * Days are counted from today, and negative ones have passed. From -29 to 10 covers 40 days, as
 * the first and the last both count in full.
 */
const slot = (id: number, status: string, from: number, to: number) => ({
  slot_id: id,
  status,
  start_date: `${dayAfter(from)} 00:00:00`,
  end_date: `${dayAfter(to)} 23:59:59`,
});

/** A builder asks for 05/01/2024, an owner as their listing’s slot has it. */
const readDay = (text = ''): number => {
  // "05/01/2024" is turned round to 2024-01-05. Anything else leaves year undefined and is parsed
  // as it stands; a missing text gives NaN, which the callers replace with ||.
  const [, day, month, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text) ?? [];
  return Date.parse(year ? `${year}-${month}-${day}` : text);
};

/**
 * The day in India, written like 05/01/2024. Near midnight it can differ from the UTC day.
 */
const dayOf = (time: number): string =>
  new Date(time).toLocaleDateString('en-GB', { timeZone: 'Asia/Kolkata' });

/** How often the advertisements for homes and projects are seen elsewhere. */
export const adCampaigns = (state: State) =>
  new Hono()
    .basePath('/gostrin/api/v1')
    .use(forSellers(state))
    .get('/audience-slots', (c) =>
      c.json({ data: { slot_ids: c.var.person.project ? [RUNNING_SLOT, FORMER_SLOT] : [] } }),
    )
    .get('/audience-projects', (c) =>
      c.json({
        data: {
          [PROJECT_ID]: [slot(RUNNING_SLOT, 'Booked', -29, 10), slot(FORMER_SLOT, 'Expired', -120, -91)],
          [NEXT_PROJECT_ID]: [slot(FORMER_SLOT, 'Expired', -60, -46)],
        },
      }),
    )
    .get('/audience-projects/names', (c) => {
      const { project } = c.var.person;
      return c.json({
        data: [
          { id: PROJECT_ID, name: project },
          { id: NEXT_PROJECT_ID, name: `${project} Two` },
        ],
      });
    })
    .get('/audience-images', (c) => {
      // Titles are picked by index, so both lists need the same order and length.
      const pictures = ['checkedProject', 'balcony', 'kitchen'];
      return c.json({
        data: pictures.map((name, index) => ({
          card_id: index + 1,
          title: ['Homes around a garden', 'Your evening view', 'Ready to cook in'][index],
          sub_title: `${c.var.person.project} · 2 and 3 BHK`,
          card_images_info: { banner_image_url: addressOf(c, `home-pictures/large/${name}.webp`) },
        })),
      });
    })
    .get('/audience/:id', (c) => {
      const { person } = c.var;
      const id = c.req.param('id');
      const isProject = c.req.query('entity_type') === 'PROJECT';
      const listing = isProject ? undefined : findListing(state, person, id);
      if (!isProject && !listing) return c.json({ message: 'There is no such listing any more' }, 404);
      // An end in the future is cut to now, and a missing one becomes now. A missing start then
      // gives six days earlier, which makes a week with both ends.
      const last = Math.min(readDay(c.req.query('end_date')) || Date.now(), Date.now());
      const start = readDay(c.req.query('start_date')) || last - 6 * DAY;
      // From the 1st to the 7th the difference is 6, so the count is 7. A start after the end
      // still gives one day, and a long span is cut to 90.
      const count = Math.min(LONGEST, Math.max(1, Math.floor((last - start) / DAY) + 1));
      const about: Record<string, string> = listing
        ? { service_object_id: String(listing.id), service_type: listing.service }
        : { project_id: person.uuid };
      const asked = findLeads(state, person, new URLSearchParams(about)).map(({ shown }) =>
        dayOf(shown.askedAt),
      );
      // Counts back from the last day, so a span that was cut keeps its latest days. The oldest
      // comes first.
      const days = Array.from({ length: count }, (_, index) => dayOf(last - (count - 1 - index) * DAY));
      // Projects get twelve times the numbers of a single home: 4 to 40 clicks become 48 to 480.
      const share = isProject ? 12 : 1;
      return c.json({
        data: {
          daily_events_list: days.map((day) => ({
            events_date: day,
            leads_count: asked.filter((one) => one === day).length,
            clicks_count: share * between(4, 40, id, day, 'clicks'),
            impressions_count: share * between(80, 400, id, day, 'shown'),
          })),
        },
      });
    });
