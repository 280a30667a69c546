/*
 * Answers what was reported of a seller's listings and removes reports the seller has dealt with.
 * The reports sit on the listings themselves, so a removed one is missing from later counts
 * without further bookkeeping. The feedback route finds the seller by the seller_id in the query,
 * while the not-contactable and sold-out routes work for whoever is signed in.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import type { ListingReport, SellerListing } from '../data/sellerListings';
import { refuse } from '../loggedIn';
import { findListing, listingsOf, signedIn } from '../sellerListings';
import type { State } from '../state';

/**
 * The key and the option "comes" are compared as text in letNewOneCome, so they have to change
 * together.
 */
export const choices: ChoiceTable = {
  newReport: { title: 'Reports about listings', options: { '': 'no new ones', comes: 'one more comes' } },
};

type Someone = State['people'][number];
/**
 * Each field is optional because the body is parsed without a check of its shape; the number may
 * come as text too.
 */
interface Answer {
  service_type?: string;
  property_id?: number | string;
  profile_uuid?: string;
}

/**
 * One path for four different answers: tell picks by the "report" query.
 */
const FORM = '/feedback/api/v1/forms/feedback_contacted_property/reports';

/**
 * Reports of kinds a, b, a give { a: 2, b: 1 }. A kind nobody reported has no key, rather than a
 * 0.
 */
const kindsOf = (reports: readonly ListingReport[]): Record<string, number> => {
  const counts: Record<string, number> = {};
  for (const { kind } of reports) counts[kind] = (counts[kind] ?? 0) + 1;
  return counts;
};

/**
 * Mixes two units: the property counts count listings, the others count reports. An active sale
 * with 2 reports, an active rental with 1 and an inactive rental with 3 give count 6,
 * property_count 3, buy 1, rent 2, active 3 and inactive 3. Whatever isn't "buy" counts as rent,
 * pg included.
 */
const totalsOf = (reported: readonly SellerListing[]) => {
  const count = (listings: readonly SellerListing[]): number =>
    listings.reduce((sum, { reports }) => sum + reports.length, 0);
  const active = reported.filter(({ status }) => status === 'ACTIVE');
  return {
    count: count(reported),
    property_count: reported.length,
    buy_property_count: reported.filter(({ service }) => service === 'buy').length,
    rent_property_count: reported.filter(({ service }) => service !== 'buy').length,
    active_property_report_count: count(active),
    inactive_property_report_count: count(reported) - count(active),
  };
};

/**
 * Remembers between requests whether the present choice has already been acted on.
 */
const createNews = () => ({ hasCome: false });

/** What seekers report of a seller's listings, and what the seller says to it. */
export const listingReports = (state: State) => {
  const reportedOf = (person: Someone): SellerListing[] =>
    listingsOf(state, person).filter(({ reports }) => reports.length > 0);

  /** Once, whenever somebody has chosen that it comes. */
  const letNewOneCome = ([listing]: readonly SellerListing[]): void => {
    // With "comes" chosen, the first request adds a report and sets hasCome, and later ones add
    // none. A request made while the choice is off sets it back, so choosing "comes" again brings
    // another.
    const news = state.own(createNews);
    const isWanted = state.choice('newReport') === 'comes';
    // The new report copies the first one, reporter included, with its own kind and time. Without
    // a report to copy, nothing is added.
    const [last] = listing?.reports ?? [];
    if (listing && last && isWanted && !news.hasCome)
      listing.reports = [...listing.reports, { ...last, kind: 'wrong_price', at: Date.now() }];
    news.hasCome = isWanted;
  };

  const tell = (c: Context) => {
    const person = state.people.find(({ uuid }) => uuid === c.req.query('seller_id'));
    if (!person) return c.json({ message: {} });
    // Has to be read before letNewOneCome, which changes a listing in this very array; the counts
    // below therefore include the new report.
    const reported = reportedOf(person);
    letNewOneCome(reported);
    switch (c.req.query('report')) {
      case 'seller_report_count':
        return c.json({ message: totalsOf(reported) });
      case 'seller_feedback_report': {
        // Keeps every match instead of the first, as a home for sale and to let has one number for
        // both listings. Their reports are counted together.
        const found = reported.filter(({ id }) => String(id) === c.req.query('property_id'));
        return c.json({ message: { feedback_report: kindsOf(found.flatMap(({ reports }) => reports)) } });
      }
      case 'seller_bulk_report_count': {
        const counts = reported.map(({ id, reports }) => [id, reports.length]);
        return c.json({ message: { feedback_count: Object.fromEntries(counts) as object } });
      }
      case 'seller_bulk_property_report_count': {
        // Without the parameter the set is empty, and so is the answer.
        const asked = new Set(c.req.queries('property_ids[]'));
        const found = reported.filter(({ id }) => asked.has(String(id)));
        const kinds = found.map(({ id, reports }) => [id, kindsOf(reports)]);
        return c.json({ message: { feedback_reports: Object.fromEntries(kinds) as object } });
      }
      default:
        return c.json({ message: 'There is no such report' }, 404);
    }
  };

  // A listing that isn't found gives an empty list here, where answer gives a 404.
  const tellWhoTried = (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const listing = findListing(state, person, c.req.query('property_id'), c.req.query('service'));
    const tried = (listing?.reports ?? []).filter(({ kind }) => kind === 'not_contactable');
    return c.json({
      data: tried.map(({ by, at }) => ({ profile_uuid: by.uuid, name: by.name, reported_at: at })),
    });
  };

  // Builds a handler from a test for which reports are settled. Those that pass are dropped and
  // the rest keep their order; if none passes, the thanks are the same.
  const answer = (isAnswered: (report: ListingReport, said: Answer) => boolean) => async (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const said = await c.req.json<Answer>();
    const listing = findListing(state, person, said.property_id, said.service_type);
    if (!listing) return c.json({ message: 'There is no such listing any more' }, 404);
    listing.reports = listing.reports.filter((report) => !isAnswered(report, said));
    return c.json({ message: 'Thank you' });
  };

  return new Hono()
    .get(FORM, tell)
    .get('/leads/api/v1/not-contactable-reports', tellWhoTried)
    .post(
      '/leads/api/v1/not-contactable-reports/resolve',
      answer(({ kind, by }, { profile_uuid: uuid }) => kind === 'not_contactable' && by.uuid === uuid),
    )
    .post(
      '/leads/api/v1/sold-out-reports/resolve',
      answer(({ kind }) => kind === 'sold_out'),
    );
};
