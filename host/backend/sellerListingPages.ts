/*
 * Serves the small pages on which a seller edits, verifies or copies a listing. The forms have no
 * action or method, so each is sent by GET to the address it came from, and one function both
 * draws the form and, once its field has arrived in the query, carries out the change. The routes
 * find the listing from the token and id before any of these functions runs, and hand the request
 * on when there is none. Changes are made on the found listing object itself, or by adding to the
 * array of all listings.
 */
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import { between, uuidOf } from './data/random';
import { HOME_PICTURES } from './data/searchHomes';
import { reasonFor, type SellerListing } from './data/sellerListings';
import { allListings, findListing } from './sellerListings';
import { sitePage } from './sitePage';
import { personOf, type State } from './state';

const nameOf = ({ home, id }: SellerListing) => html`<p>${home.name}, number ${id}</p>`;

/** Whose page it is, and of which listing, goes from one page to the next. */
const keeps = (c: Context) =>
  ['service', 'login_auth_token'].map(
    (name) => html`<input name="${name}" type="hidden" value="${c.req.query(name) ?? ''}" />`,
  );

const saved = (listing: SellerListing) =>
  sitePage(
    'Saved',
    html`<h1>Saved</h1>
      ${nameOf(listing)}
      <p>Seekers see it from now on.</p>
      <p><a href="/api/seller-site/dashboard">Done</a></p>`,
  );

const editDetails = (c: Context, listing: SellerListing) => {
  // An absent price becomes NaN, and blank text becomes 0. Neither is above zero, so a first visit
  // and an empty answer both fall through to the form.
  const price = Number(c.req.query('price'));
  if (price > 0) {
    listing.home.price = price;
    // Saving settles the reports whose kind starts with "wrong"; reports of other kinds stay on
    // the listing.
    listing.reports = listing.reports.filter(({ kind }) => !kind.startsWith('wrong'));
    // A blank or unreadable area gives 0 or NaN, and the old area is kept.
    listing.home.area = Number(c.req.query('area')) || listing.home.area;
    return saved(listing);
  }
  return sitePage(
    'Edit your property',
    html`<h1>Edit your property</h1>
      ${nameOf(listing)}
      <form>
        ${keeps(c)}
        <p>
          <label>
            Price or rent, in rupees
            <input name="price" inputmode="numeric" required value="${listing.home.price}" />
          </label>
        </p>
        <p>
          <label
            >Area, in square feet <input name="area" inputmode="numeric" value="${listing.home.area}"
          /></label>
        </p>
        <button>Save</button>
      </form>`,
  );
};

const editPhotos = (c: Context, listing: SellerListing) => {
  // Undefined means that the form has not been sent. Its hidden empty "photo" field makes the name
  // arrive even with no box ticked, so that unticking everything is told apart from a first visit.
  const chosen = c.req.queries('photo');
  if (chosen) {
    const files = chosen.filter(Boolean);
    // Photos already on the listing are not added again, and so keep their id, tag and privacy.
    const added = files.filter((file) => !listing.photos.some((photo) => photo.file === file));
    // Photos marked isSent stay whatever was ticked; the others stay only if ticked. Kept ones
    // come before new ones, which matters because the first photo that is not private serves as
    // the cover.
    listing.photos = [
      ...listing.photos.filter(({ file, isSent }) => isSent || files.includes(file)),
      ...added.map((file) => ({
        id: between(1_000_000, 9_999_999, listing.id, file),
        file,
        tag: 'Others',
        isPrivate: false,
      })),
    ];
    return saved(listing);
  }
  // The Set drops the listing's own picture from the common ones, so that no file is offered
  // twice.
  return sitePage(
    'Photos of your property',
    html`<h1>Photos of your property</h1>
      ${nameOf(listing)}
      ${c.req.query('extraEnquiry') === 'true' && html`<p>You were in time: one more enquiry is yours.</p>`}
      <form>
        ${keeps(c)}
        <input name="photo" type="hidden" value="" />
        ${[...new Set([listing.home.picture, ...HOME_PICTURES])].map(
          (file) =>
            html`<p>
              <label>
                <input
                  name="photo"
                  type="checkbox"
                  value="${file}"
                  ${listing.photos.some((photo) => photo.file === file) ? 'checked' : ''}
                />
                ${file}
              </label>
            </p>`,
        )}
        <button>Save</button>
      </form>`,
  );
};

const verify = (c: Context, listing: SellerListing) => {
  // Only the button sends "done", so opening the page changes nothing. The script tells a
  // surrounding app of the result, and the optional call does nothing where there is no such
  // function.
  if (c.req.query('done')) {
    listing.verification = 'SELF_VERIFIED';
    return sitePage(
      'Verified',
      html`<h1>Verified</h1>
        ${nameOf(listing)}
        <p>Your photos show that it is there.</p>`,
      `window.postMessageToWebview?.('self_verified', {});`,
    );
  }
  return sitePage(
    'Verify your property',
    html`<h1>Verify your property</h1>
      ${nameOf(listing)}
      <p>Stand in front of it, and take its photos.</p>
      <form>
        ${keeps(c)}
        <button name="done" value="yes">Take the photos</button>
      </form>`,
  );
};

/** It waits to be looked through, as any new listing. */
const addCopy = (state: State, listing: SellerListing, price: number): void => {
  const listings = allListings(state);
  // The count of listings is among the arguments, so a second copy of the same listing is not
  // asked for with the same ones.
  const id = between(10_000_000, 99_999_999, 'copy', listing.id, listings.length);
  // The copy gets a home object and home id of its own. Editing its price leaves the first listing
  // alone, and facts drawn from the home id are drawn anew.
  const home = { ...listing.home, id: uuidOf('copy', String(id)), price: price || listing.home.price };
  const isNew = { status: 'PENDING', verification: 'UNVERIFIED', shorts: '', isArchived: false } as const;
  const isUnseen = { reposts: 0, reports: [], leads: 0, promotedAt: 0, slots: [] };
  const reason = reasonFor('PENDING', home.id);
  const photos = [...listing.photos];
  // Order matters: the later spreads overwrite what came from the first listing, such as its
  // status, reports and slots. The photo array is copied, though the photo objects in it are
  // shared.
  listings.push({ ...listing, ...isNew, ...isUnseen, id, home, reason, photos, changedAt: Date.now() });
};

const copy = (state: State, c: Context, listing: SellerListing) => {
  const price = Number(c.req.query('price'));
  // Each request with a price above zero posts another copy; without one the form is drawn.
  if (price > 0) {
    addCopy(state, listing, price);
    return sitePage(
      'Your copy is posted',
      html`<h1>Your copy is posted</h1>
        ${nameOf(listing)}
        <p>We look through it within a day.</p>`,
    );
  }
  return sitePage(
    'A copy of your property',
    html`<h1>A copy of your property</h1>
      ${nameOf(listing)}
      <form>
        ${keeps(c)}
        <input name="id" type="hidden" value="${listing.id}" />
        <p>
          <label>
            Price or rent, in rupees
            <input name="price" inputmode="numeric" required value="${listing.home.price}" />
          </label>
        </p>
        <button>Post it</button>
      </form>`,
  );
};

/** Where sellers change what they have posted. The next page is for whom none of these is meant. */
export const sellerListingPages = (state: State) => {
  // Needs both a known person and an id. The search is made for that person, narrowed by the
  // service in the query.
  const of = (c: Context, id: string | undefined): SellerListing | undefined => {
    const person = personOf(state, c.req.query('login_auth_token'));
    return person && id ? findListing(state, person, id, c.req.query('service')) : undefined;
  };
  const show =
    (draw: (c: Context, listing: SellerListing) => ReturnType<typeof sitePage>) =>
    (c: Context, next: () => Promise<void>) => {
      // The address for a copy has no id in its path, so the id is then read from the query, where
      // the form's hidden field keeps it.
      const listing = of(c, c.req.param('id') ?? c.req.query('id'));
      // Without a listing the request passes to whatever handler comes next, rather than ending in
      // an error here.
      return listing ? c.html(draw(c, listing)) : next();
    };
  // Hono tries routes in the order they are added. The photos step must stand before the ":step"
  // route, which would otherwise take it and show the details form.
  return new Hono()
    .get(
      '/my-listings/new/basic',
      show((c, listing) => copy(state, c, listing)),
    )
    .get('/my-listings/:id/edit/photos', show(editPhotos))
    .get('/my-listings/:id/photos', show(editPhotos))
    .get('/my-listings/:id/edit/:step', show(editDetails))
    .get('/my-listings/:id/property-details', show(editDetails))
    .get('/my-listings/:id/verify', show(verify));
};
