/*
 * Changes sellers' listings in place: their status, the slots that carry marks, the archive flag
 * and the photos. Each handler resolves the signed-in person, looks up the listings among theirs,
 * and answers 404 or an error before it changes anything, or reports per listing in the bulk
 * routes. Status changes go through changeStatus and marks are set through setSlot, both of which
 * write to the listing they are given. setSlot knows no caps, so isFull has to be asked before it.
 */
import { Hono, type Context } from 'hono';
import { between } from '../data/random';
import { LIVE_FOR, reasonFor, type ListingStatus, type SellerListing } from '../data/sellerListings';
import { STATUS_REASONS } from '../data/sellerListingTexts';
import { photoNamed } from '../keptPhotos';
import { refuse } from '../loggedIn';
import { factsOf } from '../sellerListingFacts';
import { capsOf } from '../sellerCaps';
import { findListing, listingsOf, signedIn } from '../sellerListings';
import type { State } from '../state';

type Someone = State['people'][number];
interface Change {
  flat_id?: number | string;
  status?: string;
  reason?: string;
  reason_id?: number;
}
interface BulkChange {
  login_auth_token?: string;
  user_flats?: { buy?: Change[]; rent?: Change[] };
}
/**
 * The wanted status comes as user_flat_status here; changeOne moves it to status, where
 * changeStatus looks for it.
 */
interface SingleChange extends Change {
  service?: string;
  user_flat_status?: string;
  /** Of a repost: the day from which it is free, and the photo that stands for it. */
  available_from?: string | number;
  cover_image_url?: string;
}
/**
 * A slot with an id, or one that is to be destroyed, isn't new and so isn't held against the caps.
 */
interface SentSlot {
  flat_id?: number | string;
  slot_id?: number;
  id?: number | null;
  _destroy?: boolean;
  extra_info?: Record<string, unknown>;
}
interface SentMarks {
  flat_slot_details_attributes?: SentSlot[];
  /** Of an owner's package, which has its slot already. */
  zireruzi_highlights?: number[];
}
interface SentPhotos {
  flat_id?: number | string;
  files?: { md5_hash?: string; tag?: string }[];
}

/**
 * What a seller may ask for. A listing can also be REJECTED or PENDING, but a request for either
 * fails in changeStatus.
 */
const STATUSES = ['ACTIVE', 'INACTIVE', 'DELETED'] as const;
/**
 * The keys of extra_info that are capped in isFull, and by which setSlot recognises a slot it has
 * to replace.
 */
const MARKS = ['is_zireruzi', 'is_certified', 'boosted_as'] as const;

const gone = (c: Context) => c.json({ message: 'There is no such listing any more' }, 404);

/** False when no seller may bring it there. */
const changeStatus = (listing: SellerListing, { status, reason, reason_id: reasonId }: Change): boolean => {
  const next = STATUSES.find((one) => one === status);
  if (!next) return false;
  // Has to be worked out before the status is overwritten below.
  const isBack = next === 'ACTIVE' && listing.status !== 'ACTIVE';
  if (next === 'ACTIVE') {
    if (listing.status === 'REJECTED' || listing.status === 'PENDING') return false;
    // Counts as a repost when the listing comes back or was about to run out. Asking for ACTIVE on
    // a live listing with time left only extends it. The facts are read before expiresAt moves.
    if (isBack || factsOf(listing).expiresSoon) listing.reposts += 1;
    listing.expiresAt = Date.now() + LIVE_FOR;
  } else {
    // Taking a listing down ends it at once and drops its slots, so its marks no longer count
    // against the caps. Bringing it back doesn't restore them.
    listing.expiresAt = Date.now();
    listing.slots = [];
  }
  // A missing id becomes NaN, which equals no id, so the name is then undefined.
  const named = Object.values(STATUS_REASONS)
    .flat()
    .find(({ id }) => id === Number(reasonId))?.name;
  // The seller's own words win, then the text of the chosen id, then a reason derived from the
  // home. An empty text falls through to the next, and a live listing keeps no reason.
  listing.reason = next === 'ACTIVE' ? undefined : reason || named || reasonFor(next, listing.home.id);
  listing.status = next satisfies ListingStatus;
  listing.changedAt = Date.now();
  listing.reports = [];
  return true;
};

/**
 * Replaces a slot instead of editing it. Every slot with the sent id or with one of the sent marks
 * goes, and the new one joins the end unless it is to be destroyed. If slot 7 carries is_certified
 * and a slot with that mark arrives without an id, the listing ends up with one such slot, still
 * numbered 7. The id is returned after a removal too.
 */
const setSlot = (listing: SellerListing, slot: SentSlot) => {
  const extra = slot.extra_info ?? {};
  const marks = MARKS.filter((name) => extra[name]);
  const isOld = (one: SellerListing['slots'][number]): boolean =>
    one.id === Number(slot.id) || marks.some((name) => one.extra_info[name]);
  const old = listing.slots.find(isOld);
  const others = listing.slots.filter((one) => !isOld(one));
  const id = old?.id ?? between(100_000, 999_999, listing.id, Date.now());
  listing.slots = slot._destroy
    ? others
    : [...others, { id, slot_id: slot.slot_id ?? 501, status: 'ACTIVE', extra_info: extra }];
  return id;
};

/** What sellers do with their listings: take away, bring back, mark, and put aside. */
export const listingsWrites = (state: State) => {
  /** PGs have marks of their own. */
  const isFull = (person: Someone, listing: SellerListing, slot: SentSlot): boolean => {
    // PGs are counted among themselves and all other services together, commercial ones included,
    // each group against the same cap.
    const isPg = listing.service === 'pg';
    const alike = listingsOf(state, person).filter((one) => (one.service === 'pg') === isPg);
    // Counts listings, not slots: two slots with the same mark on one listing make one.
    const markedAs = (name: string): number =>
      alike.filter((one) => one.slots.some(({ extra_info: extra }) => extra[name])).length;
    // Only a new mark can hit the cap. With a cap of 2 and one listing marked, 1 >= 2 is false and
    // the mark goes through; with two marked it is refused.
    const isNew = !slot._destroy && !slot.id;
    return (
      isNew && MARKS.some((name) => slot.extra_info?.[name] && markedAs(name) >= capsOf(person).marks[name])
    );
  };

  const changeMany = async (c: Context) => {
    const { login_auth_token: token, user_flats: asked = {} } = await c.req.json<BulkChange>();
    const person = signedIn(c, state, token);
    if (!person) return refuse(c);
    // The filter does the work as it goes: it applies each entry and keeps those that took. An
    // unknown listing, a commercial one or a forbidden status is left out of the reply, which is
    // how the client learns of it.
    const change = (service: 'buy' | 'rent') =>
      (asked[service] ?? [])
        .filter((entry) => {
          const listing = findListing(state, person, entry.flat_id, service);
          return listing && !listing.isCommercial && changeStatus(listing, entry);
        })
        .map((entry) => entry.flat_id);
    return c.json({ successfully_updated_flats: { buy: change('buy'), rent: change('rent') } });
  };

  const changeOne = async (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const asked = await c.req.json<SingleChange>();
    const listing = findListing(state, person, asked.flat_id, asked.service);
    if (!listing) return gone(c);
    // The spread comes first so that user_flat_status replaces any status sent beside it.
    if (!changeStatus(listing, { ...asked, status: asked.user_flat_status }))
      return c.json({ message: `A listing can’t become ${asked.user_flat_status} here` }, 400);
    const { cover_image_url: cover, available_from: from } = asked;
    // An unreadable date gives NaN, and the old day stays.
    if (from) listing.availableFrom = new Date(from).getTime() || listing.availableFrom;
    const isCover = ({ file }: { file: string }): boolean => cover?.includes(file) ?? false;
    // The sort is stable, so the cover moves to the front and the rest keep their order: a, b, c
    // with an address that contains c becomes c, a, b. Without an address nothing moves.
    listing.photos = listing.photos.toSorted((one, other) => Number(isCover(other)) - Number(isCover(one)));
    return c.json({ data: { flat_id: listing.id, status: listing.status } });
  };

  /** Takes the mark off several. */
  const unmarkMany = async (c: Context) => {
    const { flat_ids: ids = [], login_auth_token: token } = await c.req.json<{
      flat_ids?: (number | string)[];
      login_auth_token?: string;
    }>();
    const person = signedIn(c, state, token);
    if (!person) return refuse(c);
    // Settled before any slot is removed, as the reply needs to know who had the mark to begin
    // with.
    const marked = ids.filter((id) => {
      const listing = findListing(state, person, id);
      return listing && factsOf(listing).isZireruzi;
    });
    for (const id of marked) {
      const listing = findListing(state, person, id);
      // The whole slot goes, along with anything else its extra_info holds.
      if (listing) listing.slots = listing.slots.filter(({ extra_info: extra }) => !extra.is_zireruzi);
    }
    // Ids that belong to no listing of this seller get the same reason. All failures share one
    // object keyed by id, so 4 and 9 failing gives a list with a single entry.
    const others = ids
      .filter((id) => !marked.includes(id))
      .map((id) => [id, ['This listing has no such mark']]);
    return c.json({
      successfully_updated_flats: marked,
      failed_updates_with_reason: others.length ? [Object.fromEntries(others) as object] : [],
    });
  };

  const archive = (isCommercial: boolean) => (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const ids = (c.req.query('flatIds') ?? '').split(',');
    // Ids are compared as text, since they come from the query string. The reply repeats the ids
    // as asked, even if only some were found.
    const found = listingsOf(state, person).filter(
      (one) => one.isCommercial === isCommercial && ids.includes(String(one.id)),
    );
    // Anything but 'true', or no value at all, brings the listings back.
    for (const listing of found) listing.isArchived = c.req.query('archive') === 'true';
    return found.length ? c.json({ data: { flat_ids: ids } }) : gone(c);
  };

  const deleteCommercial = (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const listing = findListing(state, person, c.req.query('listing_id'));
    // A home is answered as if it didn't exist, so this route can't delete one.
    if (!listing?.isCommercial) return gone(c);
    changeStatus(listing, { status: 'DELETED' });
    return c.json({ data: { listing_id: [listing.id] } });
  };

  const mark = async (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const { flat } = await c.req.json<{ flat?: SentMarks }>();
    const slots = flat?.flat_slot_details_attributes ?? [];
    const own = findListing(state, person, c.req.param('id'));
    const highlights = flat?.zireruzi_highlights;
    // Highlights are merged into the first slot the listing already has, and add no mark, so no
    // cap is checked. Without a slot the request goes on as an ordinary one.
    if (own?.slots[0] && highlights) {
      own.slots[0].extra_info = { ...own.slots[0].extra_info, zireruzi_highlights: highlights };
      return c.json({ data: { id: own.slots[0].id, status: 'ACTIVE' } });
    }
    const found = slots.flatMap((slot) => {
      const listing = findListing(state, person, slot.flat_id);
      return listing ? [{ slot, listing }] : [];
    });
    // All or nothing: one unknown listing, or no slots at all, and none is marked.
    if (!slots.length || found.length < slots.length) return gone(c);
    // Every slot is checked before the first is set, so a refusal leaves all the listings as they
    // were.
    if (found.some(({ slot, listing }) => isFull(person, listing, slot)))
      return c.json({ message: 'You have reached your cap' }, 400);
    const ids = found.map(({ slot, listing }) => setSlot(listing, slot));
    return c.json({ data: { id: ids[0], status: 'ACTIVE' } });
  };

  const markCommercial = (isGoing: boolean) => async (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const asked = await c.req.json<SentSlot & { listing_id?: number | string }>();
    const listing = findListing(state, person, asked.listing_id);
    if (!listing?.isCommercial) return gone(c);
    // The route decides between adding and removing, whatever _destroy the body holds. A removal
    // is never full, so only boosting can meet the limit.
    const slot = { ...asked, _destroy: isGoing };
    if (isFull(person, listing, slot))
      return c.json({ apiErrors: { displayPhrase: 'Certified listings limit exceeded' } }, 400);
    return c.json({ data: { id: setSlot(listing, slot), status: isGoing ? 'INACTIVE' : 'ACTIVE' } });
  };

  const addPhotos = async (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const { flat_id: id, files = [] } = await c.req.json<SentPhotos>();
    const listing = findListing(state, person, id);
    if (!listing) return gone(c);
    const hashes = files.map(({ md5_hash: hash = '' }) => hash);
    // Refusals here come with status 200; the client has to read err_msgs, which is empty on
    // success.
    if (hashes.some((hash) => !photoNamed(state, hash)))
      return c.json({ err_msgs: ['One of these photos hasn’t arrived'] });
    const isThere = hashes.some((hash) => listing.photos.some(({ file }) => file === hash));
    // A set drops repeats, so two equal hashes in one request leave 1 < 2 and are refused like a
    // photo the listing already has.
    if (isThere || new Set(hashes).size < hashes.length)
      return c.json({ err_msgs: ['One of these photos is there already'] });
    const added = files.map(({ md5_hash: file = '', tag = 'Others' }) => ({
      id: between(1_000_000, 9_999_999, listing.id, file),
      file,
      isSent: true,
      tag,
      isPrivate: false,
    }));
    listing.photos = [...listing.photos, ...added];
    return c.json({ err_msgs: [] });
  };

  return new Hono()
    .post('/flats/api/v1/status/bulk', changeMany)
    .post('/flats/api/v1/status', changeOne)
    .post('/flats/api/v1/zireruzi/bulk', unmarkMany)
    .post('/flats/api/v1/archive', archive(false))
    .post('/mondrel/api/v1/commercial/archive', archive(true))
    .delete('/mondrel/api/v1/commercial/listings', deleteCommercial)
    .post('/flats/api/v1/ad-products/:id', mark)
    .post('/mondrel/api/v0/commercial/boost', markCommercial(false))
    .post('/mondrel/api/v0/commercial/deboost', markCommercial(true))
    .post('/media/api/v1/photos/notice', addPhotos);
};
