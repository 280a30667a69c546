/*
 * Shows owners who asked about a listing and which generated buyers would suit it, and lets them
 * buy a buyer's number, unblock an enquiry or ask for more buyers. Matching buyers aren't stored:
 * matchesOf makes them again for each request and idOf derives their ids, so the same input must
 * give the same buyers and ids. The accounts remember just what was bought, unblocked or
 * requested. Purchases are charged to a slot, unblocking counts against a cap for each person, and
 * further buyers use up a product of the listing.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { createMatches, type Enquiry } from '../data/leads';
import { between, chance } from '../data/random';
import type { SellerListing } from '../data/sellerListings';
import { leadRecord, wishesOf } from '../sellerLeadRecords';
import { findLeads, projectOf, type FoundLead } from '../sellerLeadSearch';
import { forSellers, isBlocked, openLead, startOf } from '../sellerLeads';
import { findListing, isLive, listingsOf } from '../sellerListings';
import { photoRecord } from '../sellerListingRecords';
import type { State } from '../state';
import { PROJECT_ID } from './sellerProjects';

/**
 * The keys spent and reached are compared as text in creditsOf and unblock, so renaming one here
 * means renaming it there too.
 */
export const choices: ChoiceTable = {
  buyerCredits: {
    title: 'Credits for matching buyers',
    options: { '': 'as bought', spent: 'all spent' },
  },
  leadCap: {
    title: 'Owners unblock leads',
    options: { '': 'up to their cap', reached: 'no more: their cap is reached' },
  },
};

type Someone = State['people'][number];
type OwnerContext = Context<{ Variables: { person: Someone } }>;

/**
 * The first map is keyed by the derived id of a match, the second by the person's id and the third
 * by the listing object itself, so a copy of a listing would not find its entry.
 */
const createAccounts = () => ({
  /** Contacts that were bought, oldest first: each costs a credit of the slot, once. */
  bought: new Map<number, { slot: number; at: number }>(),
  /** How many leads each owner has unblocked. */
  unblocked: new Map<string, number>(),
  /** More buyers have been asked for: how many came, and when there can be others. */
  more: new Map<SellerListing, { count: number; availableAt: number }>(),
});

const MORE = 5;
/**
 * In milliseconds, to be added to Date.now(): 7,200,000, or two hours.
 */
const BETWEEN_REQUESTS = 2 * 3_600_000;
const ON_DEMAND = 'MATCHING_LEADS_ON_DEMAND';

interface OnDemand {
  product_name: string;
  product_details?: { credits: number; credits_consumed: number };
}

/**
 * Returns the object held in the slot, not a copy, because findMore lowers the credits in it.
 * Without slots or without this product the result is undefined.
 */
const onDemandOf = ({ slots }: SellerListing): OnDemand['product_details'] =>
  slots
    .flatMap(({ extra_info: extra }) => (extra.products ?? []) as OnDemand[])
    .find(({ product_name: name }) => name === ON_DEMAND)?.product_details;

const isPaid = ({ slots }: SellerListing): boolean => slots.length > 0;

const BENEFITS = ['Buyers who fit your home', 'Their numbers at once', 'New buyers each week'];

/** What owners see of those who want one of their homes, and of buyers whom it would suit. */
export const leadsOwner = (state: State) => {
  const auth = forSellers(state);
  // Each use fetches the accounts anew, so state.own has to return the same object for the same
  // state, or purchases would be forgotten between requests.
  const accounts = () => state.own(createAccounts);
  const gone = (c: Context) => c.json({ message: 'There is no such listing any more' }, 404);

  // Depends on nothing but the home and the seeker, so a buyer keeps the same id in later
  // requests, where buyContact and the bought map look it up.
  const idOf = ({ listing, seeker }: Enquiry): number =>
    between(10_000_000, 99_999_999, 'match', listing.home.id, seeker.id);
  /** Of homes on offer only, and of those that are paid for more. */
  const matchesOf = (listing: SellerListing): Enquiry[] => {
    if (listing.isCommercial || listing.service === 'pg' || !isLive(listing)) return [];
    // With a draw of 6, an unpaid listing gets 6 buyers and a paid one 15; after one request for
    // more the paid one has 20. Drawing from the home's id keeps the start the same from one
    // request to the next.
    const first = between(5, 8, listing.home.id, 'matches') + (isPaid(listing) ? 9 : 0);
    return createMatches(listing, first + (accounts().more.get(listing)?.count ?? 0), startOf(state));
  };
  const matchRecord = (enquiry: Enquiry) => {
    const { listing, seeker, askedAt } = enquiry;
    const id = idOf(enquiry);
    // The purchase decides the number and both viewed flags together. is_blocked stays false
    // because blocking concerns enquiries, not matching buyers.
    const isBought = accounts().bought.has(id);
    const phone = isBought ? seeker.phone : null;
    return {
      id,
      lead_id: id,
      name: seeker.name,
      created_at: new Date(askedAt).toISOString(),
      service_type: listing.home.type,
      service_type_group: listing.service,
      service_object_id: listing.id,
      property_ids: [listing.id],
      project_name: projectOf(state, enquiry).name,
      ...wishesOf(enquiry),
      lead_generator: chance(id, 'churn') < 0.25 ? 'churn' : '',
      is_blocked: false,
      is_seller_viewed: isBought,
      viewed: isBought,
      phone,
      phone_number: phone,
    };
  };

  const enquiriesAbout = (person: Someone, listing: SellerListing): FoundLead[] =>
    findLeads(
      state,
      person,
      new URLSearchParams({ service_object_id: String(listing.id), service_type: listing.service }),
    );
  // The person's own uuid serves as the project id here, and the records carry no tags.
  const enquiriesInProject = (person: Someone): object[] =>
    findLeads(state, person, new URLSearchParams({ project_id: person.uuid })).map((one) =>
      leadRecordOf(one, false),
    );
  const leadRecordOf = (found: FoundLead, hasTags: boolean) => {
    // The spread comes first so that the fields after it win: lead_id becomes the record's own id,
    // which is what unblock looks for, and the viewed flags are the opposite of is_blocked.
    const record = leadRecord(state, found);
    // The chance is drawn from the record's id, so a lead doesn't gain or lose its tag between
    // requests.
    const isKeen = hasTags && chance(record.id, 'keen') < 0.3;
    return {
      ...record,
      lead_id: record.id,
      phone: record.phone_number,
      viewed: !record.is_blocked,
      is_seller_viewed: !record.is_blocked,
      lead_generator: 'enquiry',
      lead_tag: isKeen ? 'Wants to decide soon' : null,
      lead_tag_info: isKeen ? 'Has seen several homes like yours this week' : null,
    };
  };

  const listFor = (c: OwnerContext, listing: SellerListing): object[] => {
    // "all" lists real enquiries, "viewed" lists bought matches with the latest purchase first,
    // and any other value lists the matches in the order they were made.
    const filter = c.req.query('filter');
    if (filter === 'all')
      return enquiriesAbout(c.var.person, listing).map((one) =>
        leadRecordOf(one, c.req.query('leadTypeTag') === 'v2'),
      );
    const { bought } = accounts();
    // Zero stands for a buyer who wasn't bought, and the filter below relies on that being falsy.
    const boughtAt = (enquiry: Enquiry): number => bought.get(idOf(enquiry))?.at ?? 0;
    const matches = matchesOf(listing);
    // Those that were bought stay in their places, so that no page begins too late.
    if (filter !== 'viewed') return matches.map(matchRecord);
    return matches
      .filter(boughtAt)
      .toSorted((one, other) => boughtAt(other) - boughtAt(one))
      .map(matchRecord);
  };

  const creditsOf = (slot: number): number => {
    if (state.choice('buyerCredits') === 'spent') return 0;
    // What is left is worked out from the purchases instead of being kept as a counter: a slot
    // that drew 3 and has one purchase has 2 left. The result never falls below zero.
    const spent = [...accounts().bought.values()].filter((one) => one.slot === slot).length;
    return Math.max(0, between(1, 4, slot, 'credits') - spent);
  };

  const buyContact = async (c: OwnerContext) => {
    const { slot_id: slot, lead_id: id } = await c.req.json<{ slot_id?: number; lead_id?: number }>();
    // Looks only at the caller's own listings that hold the named slot, so a credit can't be spent
    // on a buyer of a home outside it. The buyers are made again and compared by derived id.
    const match = listingsOf(state, c.var.person)
      .filter(({ slots }) => slots.some((one) => one.slot_id === Number(slot)))
      .flatMap(matchesOf)
      .find((one) => idOf(one) === Number(id));
    if (!match) return c.json({ message: 'This buyer isn’t looking any more' }, 404);
    const { bought } = accounts();
    // A buyer already bought skips the credit check, so the number can be fetched again even when
    // no credits are left. There is no await between this check and the entry, so two requests at
    // once can't both take the last credit.
    if (!bought.has(idOf(match))) {
      if (creditsOf(Number(slot)) < 1) return c.json({ message: 'You have no credits left' }, 400);
      bought.set(idOf(match), { slot: Number(slot), at: Date.now() });
    }
    return c.json({ credit_count: creditsOf(Number(slot)), lead_details: { phone: match.seeker.phone } });
  };

  const unblock = async (c: OwnerContext) => {
    const asked = await c.req.json<{ listing_id?: number | string; lead_id?: number }>();
    const { person } = c.var;
    // The lead must belong to an enquiry about a listing of this person; anything else ends in the
    // 404 below.
    const found = listingsOf(state, person)
      .filter(({ id }) => String(id) === String(asked.listing_id))
      .flatMap((listing) => enquiriesAbout(person, listing))
      .find(({ lead }) => lead.id === Number(asked.lead_id));
    if (!found) return c.json({ message: 'This enquiry isn’t there any more' }, 404);
    // An enquiry that is already open goes straight to its number and doesn't count against the
    // cap again.
    if (isBlocked(state, found.lead)) {
      const { unblocked } = accounts();
      const count = unblocked.get(person.id) ?? 0;
      const cap = person.isPaid ? 10 : 2;
      // With a cap of 2, the counts 0 and 1 pass and the third request is refused. The choice
      // brings the same refusal about at any count.
      if (count >= cap || state.choice('leadCap') === 'reached') {
        const details = `You have unblocked ${cap} leads, as many as your package allows.`;
        return c.json({ apiErrors: { displayPhrase: 'LEAD_CAP_REACHED', details } }, 400);
      }
      unblocked.set(person.id, count + 1);
      openLead(state, found.lead);
    }
    return c.json({ data: { phone: found.shown.seeker.phone } });
  };

  const findMore = async (c: OwnerContext) => {
    const { flat_id: id, service_type: type } = await c.req.json<{
      flat_id?: number;
      service_type?: string;
    }>();
    // The word resale, in upper or lower case, stands for the service buy; any other type is
    // passed on unchanged.
    const service = type?.toLowerCase() === 'resale' ? 'buy' : type;
    const listing = findListing(state, c.var.person, id, service);
    if (!listing) return gone(c);
    const { more } = accounts();
    const known = more.get(listing);
    // Within two hours of the last request nothing is charged and no buyers are added; the answer
    // repeats the time at which others can be asked for.
    if (!known || known.availableAt <= Date.now()) {
      const onDemand = onDemandOf(listing);
      // Refuses before anything is changed, both when the product is missing and when its credits
      // are zero.
      if (!onDemand?.credits) return c.json({ message: 'Your package has no more requests' }, 400);
      onDemand.credits -= 1;
      onDemand.credits_consumed += 1;
      // The count adds up over requests, 5 and then 10, because matchesOf adds the whole of it to
      // the listing's first number.
      more.set(listing, { count: (known?.count ?? 0) + MORE, availableAt: Date.now() + BETWEEN_REQUESTS });
    }
    return c.json({ data: { available_at: more.get(listing)?.availableAt } });
  };

  const owner = new Hono<{ Variables: { person: Someone } }>()
    .basePath('/gostrin/api/v1')
    .get('/leads', auth, (c) => {
      const { person } = c.var;
      // The project id counts only for someone who has a project. If a listing is found as well,
      // the listing is the one shown.
      const isProject = Boolean(person.project) && c.req.query('id') === String(PROJECT_ID);
      const listing = findListing(state, person, c.req.query('id'), c.req.query('service'));
      if (!listing && !isProject) return gone(c);
      const found = listing ? listFor(c, listing) : enquiriesInProject(person);
      // Without a page size the list comes as a single page. With 23 leads and a size of 10, page
      // 3 runs from 20 to 30, holds three leads and has no successor.
      const size = Number(c.req.query('page_size')) || found.length;
      const end = size * (Number(c.req.query('page')) || 1);
      const leads = found.slice(end - size, end);
      return c.json({
        data: { leads, count: found.length, hasNextPage: end < found.length, legacyApi: false },
      });
    })
    .get('/leads/nearby-count', auth, (c) =>
      c.json({
        data: listingsOf(state, c.var.person)
          .map((listing) => ({ listing, count: matchesOf(listing).length }))
          .filter(({ count }) => count > 0)
          .map(({ listing, count }) => ({ listing_id: listing.id, algo: 'algo_2', count })),
      }),
    )
    .get('/promotional-details', auth, (c) => {
      const slots = listingsOf(state, c.var.person).flatMap((listing) => listing.slots);
      // Listings can share a slot, and the set makes sure its credits are reported once.
      const details = [...new Set(slots.map(({ slot_id: id }) => id))].map((id) => ({
        slot_id: id,
        product_wise_info: [
          { promotion_type: 'TAVRENO_CREDITS', product_details: { credit_count: creditsOf(id) } },
        ],
      }));
      return c.json({ data: { [c.var.person.uuid]: { slots_details: details } } });
    })
    .post('/leads/contact', auth, buyContact)
    .post('/leads/viewed', auth, unblock)
    .post('/matching-buyers/more', auth, findMore)
    .post('/matching-buyers/sample', auth, async (c) => {
      const { flat_id: id } = await c.req.json<{ flat_id?: number }>();
      // Calls createMatches directly, past the limits in matchesOf, and always asks for three. An
      // unknown listing gives an empty list rather than a 404.
      const listing = findListing(state, c.var.person, id);
      // Also before a listing is live.
      const samples = listing ? createMatches(listing, 3, startOf(state)) : [];
      return c.json({ matching_leads: samples.map(matchRecord) });
    })
    .get('/matching-buyers/benefits', auth, (c) =>
      c.json({
        data: BENEFITS.map((content, index) => ({
          order: index + 1,
          benefit: { id: index + 1, name: `matching_buyers_${index + 1}`, content, included: true },
        })),
      }),
    );

  // This route hangs on an outer app because the base path of owner would otherwise be put in
  // front of its address.
  return new Hono().route('/', owner).post('/media/api/v1/listing-thumbnails', auth, async (c) => {
    const { listing_ids: ids = [] } = await c.req.json<{ listing_ids?: (number | string)[] }>();
    // Ids may come as numbers or text, so both sides are compared as text. A missing list finds
    // nothing.
    const asked = new Set(ids.map(String));
    // Listings without photos are left out, so the answer can be shorter than the request, and it
    // follows the order of the person's listings. The first photo serves as the cover.
    const found = listingsOf(state, c.var.person)
      .filter(({ id, photos }) => asked.has(String(id)) && photos.length)
      .map(({ id, photos: [cover] }) => ({
        listing_id: id,
        image_url: cover && photoRecord(c, cover).absolute_url.replace('version', 'thumb'),
      }));
    return c.json({ data: { found } });
  });
};
