/*
 * Answers a seller's questions about their leads: the list, counts by service, the filters on
 * offer, the details of one lead and a text to send to a buyer. Each route passes auth first, and
 * the handlers take the person from the context. findLeads does the searching from query
 * parameters, and the routes then page, count or reshape what it returns. The list, the filters
 * and the details hand it the whole query string, so the same criteria work in all three.
 */
import { Hono, type Context } from 'hono';
import { LEAD_STATUSES } from '@tavreno/seller/views/leads/LEAD_STATUSES';
import { addressOf } from '../addressOf';
import { cityNamed } from '../data/cities';
import type { SellerListing } from '../data/sellerListings';
import { factsOf } from '../sellerListingFacts';
import { listingRecord } from '../sellerListingRecords';
import { leadRecord } from '../sellerLeadRecords';
import { findLeads, projectOf, type FoundLead } from '../sellerLeadSearch';
import { forSellers, isBlocked, markOf } from '../sellerLeads';
import { isLive, listingsOf, sellerUuid } from '../sellerListings';
import type { State } from '../state';

type Someone = State['people'][number];

const unique = <Value>(values: readonly Value[]): Value[] => [...new Set(values)];
/**
 * A repeated id keeps its first place but takes its last row: a1, b2, a3 gives 3, 2.
 */
const byId = <Row>(rows: readonly (readonly [id: string, row: Row])[]): Row[] => [...new Map(rows).values()];

const MATCHING = 10;

/** Of the same kind, for about the same price. */
const matchesFor = (own: readonly SellerListing[], { lead, shown }: FoundLead): SellerListing[] => {
  // A lead can hold several enquiries; the shown one sets the kind and price to compare with.
  const { home, service, isCommercial } = shown.listing;
  // Listings are compared as objects, not by id, so the enquiries and the seller's list must hold
  // the same instances.
  const asked = new Set(lead.enquiries.map(({ listing }) => listing));
  // The logarithm measures the ratio of prices rather than their difference. For a home at 20,000,
  // one at 10,000 and one at 40,000 are equally far, about 0.69 each.
  const farFrom = ({ home: other }: SellerListing): number => Math.abs(Math.log(other.price / home.price));
  return own
    .filter(
      (one) => isLive(one) && one.service === service && one.isCommercial === isCommercial && !asked.has(one),
    )
    .toSorted((one, other) => farFrom(one) - farFrom(other))
    .slice(0, MATCHING);
};

/** Who wants a seller’s homes. */
export const leads = (state: State) => {
  const auth = forSellers(state);
  const find = (c: Context, person: Someone): FoundLead[] =>
    findLeads(state, person, new URL(c.req.url).searchParams);

  /** What they can be narrowed by: only what they have. */
  const optionsOf = (found: readonly FoundLead[]) => {
    // Needs at least one lead: without any, the minimum and maximum below would be infinite, which
    // JSON writes as null. The filters route answers an empty object in that case.
    const shown = found.map((one) => one.shown);
    const counts = new Map<string, number>();
    for (const { listing } of shown) {
      const uuid = sellerUuid(state, listing);
      counts.set(uuid, (counts.get(uuid) ?? 0) + 1);
    }
    return {
      lead_localities: byId(
        shown.map(({ listing: { home } }) => [
          home.locality.id,
          { locality: home.locality.id, locality_name: home.locality.name },
        ]),
      ),
      sellers_lead_count: [...counts].map(([uuid, count]) => ({ profile_uuid: uuid, lead_count: count })),
      property_config: byId(
        shown.map((enquiry) => {
          // Projects are looked up for each enquiry and then merged by profile_uuid, so several
          // homes of one project give one entry.
          const project = projectOf(state, enquiry);
          return [project.profile_uuid, project];
        }),
      ),
      property_type_ids: unique(shown.map(({ listing }) => factsOf(listing).typeId)),
      apartment_type_ids: unique(shown.flatMap(({ sizes }) => sizes)),
      lead_seller_status_ids: unique(found.map(({ lead }) => markOf(state, lead).status)),
      min_price: Math.min(...shown.map(({ price }) => price[0])),
      max_price: Math.max(...shown.map(({ price }) => price[1])),
    };
  };

  const linkTo = (c: Context, { home }: SellerListing): string =>
    addressOf(c, `site/in/${home.service}/${cityNamed(home.locality.city).url_name}/${home.id}`);

  return new Hono()
    .get('/leads/api/v1/lead-statuses', auth, (c) => c.json({ data: { statuses: LEAD_STATUSES } }))
    .get('/leads/api/v1/seller/leads', auth, (c) => {
      const found = find(c, c.var.person);
      // All of them for who names no size.
      const size = Number(c.req.query('per_page')) || found.length;
      // For per_page=10 and page_number=3 the end is 30 and the slice runs from 20 up to 30; a
      // further page exists if more than 30 were found. A missing, zero or unreadable page number
      // counts as the first page.
      const end = size * (Number(c.req.query('page_number')) || 1);
      return c.json({
        data: {
          leads: found.slice(end - size, end).map((one) => leadRecord(state, one)),
          total_lead_count: found.length,
          next_page_exist: end < found.length,
        },
      });
    })
    .get('/leads/api/v1/seller/leads/count', auth, (c) => {
      // Passes on the category alone, with 1 as the default, so other criteria in the URL don't
      // change these counts. One search then serves all three services.
      const query = { property_category_id: c.req.query('property_category_id') ?? '1' };
      const found = findLeads(state, c.var.person, new URLSearchParams(query));
      const countOf = (service: string): number =>
        found.filter(({ shown }) => shown.listing.service === service).length;
      return c.json({
        data: {
          total_buy_lead_count: countOf('buy'),
          total_rent_lead_count: countOf('rent'),
          total_pg_lead_count: countOf('pg'),
        },
      });
    })
    .get('/leads/api/v1/seller/leads/filters', auth, (c) => {
      const found = find(c, c.var.person);
      return c.json({ data: { data: found.length ? optionsOf(found) : {} } });
    })
    .get('/leads/api/v1/seller/leads/details', auth, (c) => {
      // Without this check a request that names no lead would search without that criterion, and
      // the first lead of the list would pass for the one asked for.
      const [found] = c.req.query('lead_demand_user_id') ? find(c, c.var.person) : [];
      if (!found) return c.json({ message: 'This enquiry isn’t there any more' }, 404);
      const recordOf = (listing: SellerListing) => listingRecord(c, listing, sellerUuid(state, listing));
      return c.json({
        data: {
          leads: [leadRecord(state, found)],
          blocked: isBlocked(state, found.lead),
          interested_properties: found.lead.enquiries.map(({ listing }) => recordOf(listing)),
          matching_properties: matchesFor(listingsOf(state, c.var.person), found).map(recordOf),
        },
      });
    })
    .get('/leads/api/v1/seller/leads/share-text', auth, (c) => {
      // Ids arrive as text and are compared as text. A missing parameter gives a single empty
      // entry, which fits no listing and so ends in the 404 below.
      const ids = (c.req.query('flat_ids') ?? '').split(',');
      const service = c.req.query('service_type');
      // The text follows the order of the seller's listings, not that of the ids in the request.
      const homes = listingsOf(state, c.var.person).filter(
        (one) => ids.includes(String(one.id)) && one.service === service,
      );
      if (!homes.length) return c.json({ message: 'None of these homes is there any more' }, 404);
      const lines = homes.map((listing) => `${listing.home.name}: ${linkTo(c, listing)}`);
      // Without a buyer's name the trailing space is trimmed, so the text begins with "Hi, these
      // homes may suit you:".
      const greeting = `Hi ${c.req.query('buyer_name') ?? ''}`.trim();
      const text = [`${greeting}, these homes may suit you:`, ...lines, c.var.person.name].join('\n');
      return c.json({ data: { text } });
    });
};
