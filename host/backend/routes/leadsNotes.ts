/*
 * Stores what sellers note on their leads and gives the leads out as CSV. The three single-note
 * routes share write, which finds the lead, lets the route turn the body into a change and stores
 * it with setMark; an uploaded file goes through markAll to the same setMark. Export and mail
 * translate their own parameter names into those of findLeads. The order of registration matters:
 * the sample file stands before the forSellers middleware and is served without signing in, while
 * the routes after it need a person.
 */
import { Hono, type Context } from 'hono';
import { LEAD_STATUSES } from '@tavreno/seller/views/leads/LEAD_STATUSES';
import type { Lead } from '../sellerLeads';
import { forSellers, leadsOf, markOf, setMark } from '../sellerLeads';
import { leadRecord } from '../sellerLeadRecords';
import { findLeads, type FoundLead } from '../sellerLeadSearch';
import type { State } from '../state';

type Someone = State['people'][number];

/**
 * One shape serves three routes, so each field is optional. Numbers may also arrive as text, which
 * is why the handlers convert before comparing.
 */
interface Note {
  lead_demand_user_id?: number | string;
  status_id?: number | string;
  /** In seconds; null takes it back. */
  follow_up_date?: number | string | null;
  notes?: string;
}

interface Mail {
  start_time?: string;
  end_time?: string;
  service_types?: string[];
  property_category_id?: string | string[];
  project_id?: string;
  poc_details?: { email?: string }[];
}

/**
 * Ignores case and surrounding spaces, so " contacted" finds the same status as "Contacted". An
 * unknown name gives undefined.
 */
const statusNamed = (name: string) =>
  LEAD_STATUSES.find((status) => status.name.toLowerCase() === name.trim().toLowerCase());

/**
 * Each cell is quoted and inner quotes are doubled, so commas, quotes and line breaks in notes
 * stay inside their cell: 5" pipe becomes "5"" pipe". Null and undefined become an empty cell.
 */
const cell = (value: unknown): string => `"${String(value ?? '').replaceAll('"', '""')}"`;
const csvOf = (rows: readonly (readonly unknown[])[]): string =>
  rows.map((row) => row.map(cell).join(',')).join('\n');
const sendFile = (c: Context, rows: readonly (readonly unknown[])[]) =>
  c.body(csvOf(rows), 200, { 'content-type': 'text/csv; charset=utf-8' });

/**
 * Splits at each comma, then strips spaces and one quote from either end: "9000000001",
 * "Contacted" gives the bare number and the bare name.
 */
const cellsOf = (line: string): string[] =>
  line.split(',').map((text) => text.trim().replaceAll(/^"|"$/g, ''));

/**
 * The order of these eight cells must stay that of the titles in the export route.
 */
const rowOf = (state: State, found: FoundLead): unknown[] => {
  const { name, phone_number, email, created_at, property_config: home } = leadRecord(state, found);
  const { status, notes } = markOf(state, found.lead);
  const statusName = LEAD_STATUSES.find(({ id }) => id === status)?.name;
  return [name, phone_number, email, created_at, home.listing_id, home.locality_name, statusName, notes];
};

/** Days are those of India. */
const secondsOf = (day: string, time: string): string =>
  String(Math.floor(new Date(`${day}T${time}+05:30`).getTime() / 1000));

/** What sellers note on leads, and take along. */
export const leadsNotes = (state: State) => {
  const refused = (c: Context, error: string) => c.json({ errors: [error], message: error }, 400);

  // Makes a handler out of a function that turns the body into a change. If that function returns
  // undefined, the note is refused and nothing is stored.
  const write =
    (changeOf: (note: Note) => Parameters<typeof setMark>[2] | undefined) =>
    async (c: Context<{ Variables: { person: Someone } }>) => {
      const note = await c.req.json<Note>();
      // Searching the caller's own leads is what keeps people from writing on those of others. The
      // ids are compared as text, so 12 and "12" are the same.
      const lead = leadsOf(state, c.var.person).find(
        ({ userId }) => String(userId) === String(note.lead_demand_user_id),
      );
      const change = changeOf(note);
      if (!lead) return refused(c, 'This enquiry isn’t there any more');
      if (!change) return refused(c, 'This can’t be noted on an enquiry');
      setMark(state, lead, change);
      // The mark is read again after the write, so the answer holds the whole of it and not just
      // the changed part.
      return c.json({ data: { lead_demand_user_id: lead.userId, ...markOf(state, lead) } });
    };

  /** A line for each lead: their number, and how it ended. */
  const markAll = (leads: readonly Lead[], text: string): number => {
    // Lines without a known status or a matching number are dropped, which also removes a heading
    // line. The result counts lines, not leads: a number listed twice counts twice, and its last
    // status stays.
    const marked = text.split(/\r?\n/).flatMap((line) => {
      const [phone = '', name = ''] = cellsOf(line);
      const status = statusNamed(name);
      // The number must equal the seeker's exactly, and a blank one is ruled out first so that it
      // can't match a seeker whose number is blank. The first enquiry of a lead stands for its
      // seeker.
      const lead = leads.find(({ enquiries: [{ seeker }] }) => phone !== '' && seeker.phone === phone);
      return status && lead ? [{ lead, status: status.id }] : [];
    });
    for (const { lead, status } of marked) setMark(state, lead, { status });
    return marked.length;
  };

  return new Hono<{ Variables: { person: Someone } }>()
    .basePath('/leads/api/v1/seller/leads')
    .get('/status/sample', (c) =>
      sendFile(c, [
        ['Phone number', 'Status'],
        ['9000000001', 'Contacted'],
        ['9000000002', 'Rejected'],
      ]),
    )
    .use(forSellers(state))
    .post(
      '/status',
      write(({ status_id: asked }) => {
        // A missing or unreadable status becomes NaN, which equals no id, so write refuses it.
        const status = LEAD_STATUSES.find(({ id }) => id === Number(asked));
        return status && { status: status.id };
      }),
    )
    .post(
      '/follow-up',
      write(({ follow_up_date: date }) => {
        // Null, zero, blank and missing dates all clear the follow-up. On the next line a negative
        // number or text that is no number fails the comparison and is refused.
        if (!date) return { followUp: null };
        return Number(date) > 0 ? { followUp: Number(date) } : undefined;
      }),
    )
    .post(
      '/notes',
      write(({ notes = '' }) => ({ notes })),
    )
    .post('/status/file', async (c) => {
      const { file } = await c.req.parseBody();
      // A request without a file is treated as an empty text, marks nothing and gets the refusal
      // below.
      const text = file instanceof File ? await file.text() : '';
      const count = markAll(leadsOf(state, c.var.person), text);
      return count
        ? c.json({ data: { updated: count } })
        : refused(c, 'The file has no line with a lead’s number and a status');
    })
    .get('/export', (c) => {
      const { start_time: start = '', end_time: end = '', ...others } = c.req.query();
      // The days become seconds that cover both ends in full: the first starts at midnight in
      // India, which is 18:30 UTC on the day before, and the last runs to 23:59:59.
      const found = findLeads(
        state,
        c.var.person,
        new URLSearchParams({
          service_type: others.service_types ?? '',
          property_category_id: others.property_category_id ?? '',
          project_id: others.project_id ?? '',
          start_date: secondsOf(start, '00:00:00'),
          end_date: secondsOf(end, '23:59:59'),
        }),
      );
      if (!found.length) return c.body(null, 204);
      const titles = ['Name', 'Phone number', 'E-mail', 'Asked at', 'Listing', 'Locality', 'Status', 'Notes'];
      return sendFile(c, [titles, ...found.map((one) => rowOf(state, one))]);
    })
    .post('/email', async (c) => {
      const mail = await c.req.json<Mail>();
      if (!mail.poc_details?.[0]?.email) return refused(c, 'Where is the mail to go?');
      // Several services are joined into one lower-case text, so RENT and BUY become "rent,buy".
      // The category may be a single value or a list, which flat evens out. The times are passed
      // on as they came, unlike the days of the export.
      const found = findLeads(
        state,
        c.var.person,
        new URLSearchParams({
          service_type: (mail.service_types ?? []).join(',').toLowerCase(),
          property_category_id: [mail.property_category_id ?? ''].flat().join(','),
          project_id: mail.project_id ?? '',
          start_date: mail.start_time ?? '',
          end_date: mail.end_time ?? '',
        }),
      );
      return found.length ? c.json({ data: { leads: found.length } }) : c.body(null, 204);
    });
};
