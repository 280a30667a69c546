/*
 * Keeps an account for each seller in memory and answers for packages, promotion credits, views
 * and requested visits. Requests pass through forSeller, which settles who is signed in, and those
 * about one listing mostly through forListing, which also finds it. Handlers then change the
 * account or the listing in place, and later requests read the same objects. Three smaller apps
 * hold the routes by subject and are joined at the end.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { between } from '../data/random';
import { DAY, type SellerListing } from '../data/sellerListings';
import { beginTrial, isTrialOffered } from '../freeTrials';
import { refuse } from '../loggedIn';
import { capsOf } from '../sellerCaps';
import { factsOf } from '../sellerListingFacts';
import { findListing, listingsOf, signedIn } from '../sellerListings';
import type { State } from '../state';

/**
 * shortVideo is read when a video is requested, at that moment, so a changed choice counts from
 * the next request on.
 */
export const choices: ChoiceTable = {
  freeTrial: {
    title: 'A free trial, for owners who don’t pay',
    options: { '': 'isn’t offered', offered: 'is offered' },
  },
  shortVideo: {
    title: 'Short videos of listings',
    options: { '': 'can be had', refused: 'can’t be had' },
  },
};

type Someone = State['people'][number];

/**
 * Changed in place by the handlers; accountOf hands out the stored object, so nothing has to be
 * written back.
 */
interface Account {
  credits: number;
  /** Numbers of the listings for which somebody was asked to come, with the day. */
  visits: Map<number, number>;
  /** What was asked for: "BREVILO 4711". */
  requests: Set<string>;
  /**
   * products fills up as the seller assigns them and is what stops a second assignment of the same
   * one.
   */
  packages: {
    opm_v2_id: number;
    opm_id: number;
    package_name: string;
    slots_left: number;
    products: string[];
  }[];
}

/**
 * Both the starting balance and the total reported later. What was used is the difference between
 * them, so the two must stay the same number.
 */
const CREDITS = 5;
/**
 * Limits the listings a visit was asked for, and serves the availability answer as the limit for
 * boosted listings too.
 */
const VISITS = 10;
const ACTIVATIONS = 20;
const PERFORMANCE_DAYS = 30;

/**
 * Keyed by the person's id, not by the uuid that the routes compare.
 */
const createAccounts = () => new Map<string, Account>();

/**
 * Sellers who don't pay start with no credits and no packages. The package numbers are drawn from
 * the person's id, within the given bounds.
 */
const newAccount = ({ id, isPaid }: Someone): Account => ({
  credits: isPaid ? CREDITS : 0,
  visits: new Map(),
  requests: new Set(),
  packages: isPaid
    ? [
        {
          opm_v2_id: between(1000, 9999, id, 'package'),
          opm_id: between(10_000, 99_999, id, 'product'),
          package_name: 'Premium',
          slots_left: 3,
          products: [],
        },
      ]
    : [],
});

/** What each of the last days brought, the oldest first. */
const viewsOf = ({ id, home }: SellerListing) =>
  Array.from({ length: 14 }, (_, index) => ({
    date: new Date(Date.now() - (13 - index) * DAY).toISOString().slice(0, 10),
    total_views: between(0, 24, id, home.id, index),
  }));
/**
 * Adds up the list from viewsOf, so a total and its days agree. In that list index 0 is thirteen
 * days ago and index 13 is today. The index goes into the number and the date doesn't, so the
 * figures keep their places while the dates move on.
 */
const totalOf = (listing: SellerListing): number =>
  viewsOf(listing).reduce((sum, { total_views: views }) => sum + views, 0);

/** Packages, limits, credits and views: what belongs to listings beside themselves. */
export const listingsExtras = (state: State) => {
  // Makes the account at first use. Whether the person pays is looked at only then; after that the
  // stored account is returned with what has been spent.
  const accountOf = (person: Someone): Account => {
    const accounts = state.own(createAccounts);
    const account = accounts.get(person.id) ?? newAccount(person);
    accounts.set(person.id, account);
    return account;
  };
  // A promise is allowed because handlers that read a body have to wait for it.
  type Answer = (c: Context, person: Someone) => Response | Promise<Response>;
  const forSeller = (answer: Answer) => (c: Context) => {
    const person = signedIn(c, state);
    return person ? answer(c, person) : refuse(c);
  };
  // Wraps forSeller, so a stranger is refused before any listing is looked for. The name is tried
  // in the path first and then in the query, which lets one helper serve "/promote/:id" and
  // "?flat_id=12" alike.
  const forListing = (
    name: string,
    answer: (c: Context, listing: SellerListing, person: Someone) => Response,
  ) =>
    forSeller((c, person) => {
      const listing = findListing(state, person, c.req.param(name) ?? c.req.query(name));
      return listing
        ? answer(c, listing, person)
        : c.json({ message: 'There is no such listing any more' }, 404);
    });
  const homesOf = (person: Someone): SellerListing[] =>
    listingsOf(state, person).filter(({ isCommercial }) => !isCommercial);
  // A promotion 23 hours old is fresh; at exactly 24 hours it no longer is. Promoting and the cost
  // route both ask here, so they agree on when a listing may be promoted again.
  const isFresh = ({ promotedAt }: SellerListing): boolean => Date.now() - promotedAt < DAY;

  // Both refusals come before any change, so a refused promotion costs nothing. Freshness is
  // checked first: a seller without credits who repeats a promotion reads about the 24 hours, not
  // about credits.
  const promote = forListing('id', (c, listing, person) => {
    const account = accountOf(person);
    const refused = (display_phrase: string) => c.json({ apiErrors: { display_phrase } }, 400);
    if (isFresh(listing)) return refused('A listing can be promoted once in 24 hours');
    if (account.credits < 1) return refused('Broker credits exhausted');
    // The credit and the time change together: 5 becomes 4, and the new time blocks this listing
    // for a day.
    account.credits -= 1;
    listing.promotedAt = Date.now();
    return c.json({ data: 'Successfully Promoted' });
  });

  const packages = new Hono()
    .basePath('/subscriptions/api/v1')
    .post(
      '/freemium-slots',
      forSeller(async (c, person) => {
        const asked = await c.req.json<{ promoted_listings?: number | string }>();
        const listing = findListing(state, person, asked.promoted_listings);
        // False for a listing that isn't found as well as for one that already has a slot. Both
        // get status false and the same message.
        const isOn = listing !== undefined && !listing.slots.length;
        if (isOn) {
          // Built only once the trial is certain, because beginTrial is called in here and its
          // result becomes the expiry date.
          const extra_info = {
            is_freemium: true,
            package_name: 'Free trial',
            expiry_date: beginTrial(state, person),
            products: [{ product_name: 'SPECIAL_HIGHLIGHTS', highlight_count: 4 }],
          };
          // With this slot the list is no longer empty, so repeating the request starts no second
          // trial for the listing.
          listing.slots = [
            { id: between(1e5, 999_999, listing.id), slot_id: 601, status: 'ACTIVE', extra_info },
          ];
          listing.isPaid = true;
        }
        return c.json({
          data: { status: isOn, message: isOn ? 'Your free trial has begun' : 'This listing has a package' },
        });
      }),
    )
    .get(
      '/listing-cap',
      forSeller((c, person) => {
        // Only active homes count towards the cap; commercial listings don't. Reaching it is
        // enough: with a cap of 3, the third active home makes is_cap_reached true.
        const live = homesOf(person).filter(({ status }) => status === 'ACTIVE').length;
        const { listings: cap } = capsOf(person);
        return c.json({
          data: {
            listing_cap: cap,
            active_listings: live,
            is_cap_reached: live >= cap,
            is_free_trial_offered: isTrialOffered(state, person),
          },
        });
      }),
    )
    .get(
      '/paid-packages',
      forSeller((c, person) => c.json({ data: accountOf(person).packages })),
    )
    .get(
      '/paid-packages/:package/assign/:product',
      forSeller((c, person) => {
        // The number is compared as text, since that is how it comes from the path.
        const bought = accountOf(person).packages.find(
          ({ opm_v2_id: id }) => String(id) === c.req.param('package'),
        );
        const product = c.req.param('product') ?? '';
        if (!bought) return c.json({ message: 'There is no such package' }, 404);
        // Though it is a GET, this route changes the package, so a repeated call gets this 400 and
        // not the first answer.
        if (bought.products.includes(product))
          return c.json({ message: 'Your Listing already have this product' }, 400);
        bought.products.push(product);
        return c.json({ data: bought });
      }),
    )
    .get(
      '/additional-listings',
      forSeller((c, person) =>
        c.json({
          data: {
            product_active: person.role === 'broker' && person.isPaid,
            package_verification_threshold_benefit: 15,
            verified_flats_count: homesOf(person).filter((one) => factsOf(one).isVerified).length,
            tepro_event_special_cap_provided: false,
          },
        }),
      ),
    )
    .get(
      '/promotion-credits',
      forSeller((c, person) => {
        const { credits } = accountOf(person);
        // Splits the total so that its parts add up: 5 is 2 earned and 3 added, and 0 is 0 and 0.
        // After one promotion the balance is 4 and the used credits are 5 - 4 = 1.
        const total = person.isPaid ? CREDITS : 0;
        return c.json({
          data: {
            credit_summary: {
              total_credits: total,
              balance_credits: credits,
              earned_by_self_verification: Math.min(2, total),
              added_by_package_activation: Math.max(0, total - 2),
              used_for_listing_promotions: total - credits,
            },
          },
        });
      }),
    )
    .get(
      '/promotion-credits/cost',
      forListing('flat_id', (c, listing) =>
        c.json({
          data: {
            cost: 1,
            message: isFresh(listing) ? 'This listing was promoted within the last 24 hours' : '',
            can_promote: listing.status === 'ACTIVE' && !isFresh(listing),
          },
        }),
      ),
    );

  // Reads only, apart from the login. Where the data is keyed by the listing's number, the caller
  // finds its own listing under the number it asked for.
  const views = new Hono()
    .get(
      '/leads/api/v1/listing-leads-count',
      forListing('service_object_id', (c, listing) =>
        c.json({ data: { [listing.id]: { total: totalOf(listing), leads: listing.leads } } }),
      ),
    )
    .get(
      '/gostrin/api/v1/listing-insights',
      forListing('serviceObjectId', (c, listing) =>
        c.json({
          data: { [listing.id]: { total: totalOf(listing), leads: listing.leads, views: viewsOf(listing) } },
        }),
      ),
    )
    .get(
      '/gostrin/api/v1/impressions',
      forListing('flat_id', (c, listing) => c.json({ views_list: viewsOf(listing) })),
    )
    .get(
      '/gostrin/api/v1/performance-insights',
      forSeller((c, person) => {
        const live = homesOf(person).filter(({ status }) => status === 'ACTIVE');
        // Takes what to add as a function, so views and leads are summed over the same active
        // homes. Without any, both are 0.
        const sum = (read: (listing: SellerListing) => number): number =>
          live.reduce((total, listing) => total + read(listing), 0);
        return c.json({
          data: {
            days: PERFORMANCE_DAYS,
            total_views: sum(totalOf),
            total_leads: sum(({ leads }) => leads),
            active_listings: live.length,
          },
        });
      }),
    );

  // The two routes that use this answer emptily for another profile instead of refusing.
  const isOfSeller = (c: Context, person: Someone): boolean => c.req.query('profile_uuid') === person.uuid;

  const visits = new Hono()
    .basePath('/supply/api/v1')
    .post(
      '/dc-verifications',
      forSeller(async (c, person) => {
        // Holds a single number here despite its name; the history route gets a list under the
        // same name.
        const { listing_ids: id } = await c.req.json<{ listing_ids?: number | string }>();
        const listing = findListing(state, person, id);
        const account = accountOf(person);
        if (!listing) return c.json({ message: 'There is no such listing any more' }, 404);
        // Stands before the limit, so asking again for a listing gets this answer even when all
        // ten visits are used, and uses up none.
        if (account.visits.has(listing.id)) return c.json({ message: 'A visit was already asked for' });
        if (account.visits.size >= VISITS) return c.json({ message: 'You have no visits left' }, 400);
        // The account remembers the visit for the limit and the history, while the listing's own
        // state tells that verification is under way.
        account.visits.set(listing.id, Date.now());
        listing.verification = 'DC_VERIFICATION_IN_PROGRESS';
        return c.json({ message: 'We have your request' });
      }),
    )
    .get(
      '/dc-verifications/availability',
      forSeller((c, person) => {
        if (!isOfSeller(c, person)) return c.json({});
        const used = accountOf(person).visits.size;
        // Boosted homes are counted apart from visits. With 4 visits and 12 boosted homes, 6
        // visits are left, and the boosted remainder is held at 0 instead of -2.
        const boosted = homesOf(person).filter((one) => factsOf(one).isBoosted).length;
        return c.json({
          dc_cap_available: Boolean(person.isPaid) && used < VISITS,
          total_dc_verified_listing_cap: VISITS,
          total_dc_cap_used: used,
          total_dc_cap_available: VISITS - used,
          total_listings_boosted: boosted,
          total_listings_boosted_available: Math.max(0, VISITS - boosted),
          infinite_dc_verified_listing_available: false,
        });
      }),
    )
    .post(
      '/dc-verifications/history',
      forSeller(async (c, person) => {
        const { listing_ids: ids = [] } = await c.req.json<{ listing_ids?: (number | string)[] }>();
        // The visits are keyed by number, so "12" has to become 12 or it would never match.
        const asked = new Set(ids.map(Number));
        // Spreading the map gives pairs of number and time. Listings nobody asked a visit for are
        // left out of the answer.
        const found = [...accountOf(person).visits].filter(([id]) => asked.has(id));
        return c.json({
          data: Object.fromEntries(
            found.map(([id, time]) => [id, { status: 'REQUESTED', requested_at: time }]),
          ),
        });
      }),
    )
    .get(
      '/listing-activations',
      forSeller((c, person) => {
        // 23 active homes give 20 used and 0 remaining; with 8 it is 8 and 12. The bounds keep the
        // two adding up to the total.
        const used = homesOf(person).filter(({ status }) => status === 'ACTIVE').length;
        const activations = {
          total_activations: ACTIVATIONS,
          used_activations: Math.min(used, ACTIVATIONS),
          remaining_activations: Math.max(0, ACTIVATIONS - used),
        };
        return c.json({
          data: { profile_response: isOfSeller(c, person) ? { [person.uuid]: activations } : {} },
        });
      }),
    )
    .post(
      '/brevilo-requests',
      forSeller(async (c, person) => {
        const asked = await c.req.json<{ listing_ids?: number | string; requested_action?: string }>();
        const listing = findListing(state, person, asked.listing_ids);
        if (!listing) return c.json({ message: ['There is no such listing any more'] }, 404);
        const isVideo = /VIDEO/.test(asked.requested_action ?? '');
        // Refused before the request is noted, so the same video can still be asked for once the
        // choice allows it.
        if (isVideo && state.choice('shortVideo') === 'refused')
          return c.json({ message: ['We don’t make videos in this city yet'] }, 400);
        const { requests } = accountOf(person);
        // Action and number together make the key: a listing can have several kinds of request
        // open, but each only once.
        const request = `${asked.requested_action} ${listing.id}`;
        if (requests.has(request)) return c.json({ message: 'Request already raised' });
        requests.add(request);
        // Only videos change the listing. An action that also contains "DC" leads to the one
        // pending state, other videos to the second; listingsCounts counts the two separately.
        if (isVideo)
          listing.shorts = /DC/.test(asked.requested_action ?? '')
            ? 'DC_VIDEO_PENDING'
            : 'IMAGE_VIDEO_PENDING';
        return c.json({ message: 'Request raised' });
      }),
    );

  // The smaller apps already carry their full paths, so they are joined at the root. Homes and
  // commercial listings share one promote handler, and with it the credits and the 24 hours.
  return new Hono()
    .put('/flats/api/v1/promote/:id', promote)
    .put('/mondrel/api/v1/commercial/promote/:id', promote)
    .route('/', packages)
    .route('/', views)
    .route('/', visits);
};
