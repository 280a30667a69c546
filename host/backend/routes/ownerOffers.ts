/*
 * Answers what an owner’s pages ask about discounts, banners, referrals, sold packages and sales
 * opportunities. All routes but `/package-interests` go through `forSeller`, which finds the
 * signed-in person and hands them to the handler. Discounts are worked out at each request, from
 * the `ownerDiscount` choice, the person or both. Opportunities are what these routes remember:
 * one route creates them in a map held by `state`, and the update route finds them there by
 * number.
 */
import { Hono, type Context } from 'hono';
import config from '../../../config/development.json';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { CITIES } from '../data/cities';
import { between } from '../data/random';
import { ownerPrices } from '../data/sellerPackages';
import { refuse } from '../loggedIn';
import {
  discountsFor,
  exclusiveFor,
  offersFor,
  packagesOf,
  vouchersFor,
  withCoupons,
} from '../ownerDiscounts';
import { signedIn } from '../sellerListings';
import type { State } from '../state';

export const choices: ChoiceTable = {
  ownerDiscount: {
    title: 'What makes an owner’s package cheaper',
    options: {
      '': 'nothing',
      flash: 'a voucher that ends today',
      countdown: 'a discount that shrinks',
      festive: 'an offer for everybody',
      exclusive: 'an offer for them alone',
      both: 'an offer for everybody, and a discount that shrinks',
    },
  },
};

/** `pictures` is the folder’s address. */
const bannersFor = (pictures: string) => [
  {
    id: 'assign-package-to-listing',
    title: 'You have a package that you don’t use',
    subTitle: 'Choose the listing for it, and more people see it.',
    cta: 'Use it now',
    imageUrl: `${pictures}/sellers/seen.webp`,
  },
  {
    id: 'field_assist_banner',
    title: 'No time for visitors?',
    subTitle: 'Our expert shows your home for you.',
    cta: 'See how it works',
    imageUrl: `${pictures}/sellers/fast.webp`,
  },
  {
    id: 'cyber_insurance',
    title: 'Calls from strangers?',
    subTitle: 'An insurance against fraud, from ₹1 a day.',
    cta: 'Read more',
    imageUrl: `${pictures}/sellers/safe.webp`,
    link: `https://${config.WEBSITE_HOST}/cyber-insurance`,
  },
];

type Someone = State['people'][number];

/**
 * Whatever the app sends is kept as it comes; `owner` is the id of the person who opened it, and
 * decides who may update it.
 */
interface Opportunity {
  owner: string;
  [field: string]: unknown;
}

/**
 * Both opportunity routes pass this very function to `state.own`, so that they reach the same map.
 */
const createOpportunities = () => new Map<number, Opportunity>();
const FIRST_OPPORTUNITY = 800_001;

/** What an owner’s packages cost less, where they are sold, and what the sales team knows of their buyers. */
export const ownerOffers = (state: State) => {
  type Answer = (c: Context, person: Someone) => Response | Promise<Response>;
  // Turns a handler that needs a person into one for Hono. Without a signed-in person `answer`
  // isn’t called at all, so the handlers needn’t check for one.
  const forSeller = (answer: Answer) => (c: Context) => {
    const person = signedIn(c, state);
    return person ? answer(c, person) : refuse(c);
  };
  return new Hono()
    .basePath('/subscriptions/api/v1')
    .get(
      '/owner-discounts',
      forSeller((c, person) => {
        const choice = state.choice('ownerDiscount');
        return c.json({
          data: { ...withCoupons(offersFor(state, person)), discountList: vouchersFor(choice) },
        });
      }),
    )
    .get(
      '/owner-discounts/segmented',
      forSeller((c) => c.json({ data: { segments: [] } })),
    )
    .get(
      '/owner-discounts/exclusive',
      forSeller((c) => {
        const own = exclusiveFor(state.choice('ownerDiscount'));
        // Without an offer of their own the innermost object is empty, and `withCoupons` isn’t
        // asked. The three levels of `data` are part of the answer’s shape.
        return c.json({ data: { data: { data: own.length ? withCoupons(own) : {} } } });
      }),
    )
    .get(
      '/owner-discounts/renewals',
      forSeller((c, person) => c.json({ data: discountsFor(state, person, 'renewal') })),
    )
    .get(
      '/owner-discounts/upgrades',
      forSeller((c, person) => c.json({ data: discountsFor(state, person, 'upgrade') })),
    )
    .get(
      '/owner-banners',
      forSeller((c) => c.json({ data: bannersFor(addressOf(c, 'pictures')) })),
    )
    .post(
      '/owner-referrals',
      forSeller(async (c, person) => {
        const { name, phone = '' } = await c.req.json<{ name?: string; phone?: string }>();
        if (!name || phone === person.phone) return c.json({ message: 'Name a friend, not yourself' }, 400);
        return c.json({ data: { message: 'We call them' } });
      }),
    )
    .get(
      '/owner-packages/cities',
      forSeller((c) => {
        // Empty pieces are dropped: `7,,9` gives `7` and `9`, and a missing `packageId` gives no
        // ids, hence an empty object.
        const ids = (c.req.query('packageId') ?? '').split(',').filter(Boolean);
        // A listing names its city otherwise than its owner’s profile does.
        const everywhere = CITIES.flatMap(({ uuid, city_uuid: ofListings }) => [uuid, ofListings]);
        return c.json({ data: { data: Object.fromEntries(ids.map((id) => [id, everywhere])) } });
      }),
    )
    .get(
      '/owner-packages/latest',
      forSeller((c, person) => {
        // The last one in `packagesOf` counts as the latest. `toReversed` works on a copy, so the
        // list itself keeps its order.
        const [latest] = packagesOf(state, person).toReversed();
        if (!latest) return c.json({ data: {} });
        const key = String(latest.info.subscription_type).toUpperCase();
        // The name is only known as text, so it is sought among the entries instead of used as an
        // index. A type without a price for selling gives `undefined`, and `packageId` becomes
        // null below.
        const price = Object.entries(ownerPrices().results.SELL).find(([name]) => name === key)?.[1];
        return c.json({
          data: { listingId: latest.listing.id, packageName: key, packageId: price?.packageId ?? null },
        });
      }),
    )
    .post(
      '/owner-opportunities',
      forSeller(async (c, person) => {
        const { opportunityData } = await c.req.json<{ opportunityData?: object }>();
        const opportunities = state.own(createOpportunities);
        // Numbers follow the map’s size: the first is 800001, the second 800002. That holds as
        // long as entries aren’t deleted; after a deletion a number could be given twice.
        const opportunityId = FIRST_OPPORTUNITY + opportunities.size;
        opportunities.set(opportunityId, { ...opportunityData, owner: person.id });
        return c.json({ opportunityId });
      }),
    )
    .post(
      '/owner-opportunities/update',
      forSeller(async (c, person) => {
        const { id, opportunityData } = await c.req.json<{ id?: number; opportunityData?: object }>();
        const known = state.own(createOpportunities).get(Number(id));
        // An unknown number and somebody else’s get the same answer: without an entry,
        // `known?.owner` is `undefined` and differs from the person’s id.
        if (known?.owner !== person.id) return c.json({ message: 'There is no such order' }, 404);
        Object.assign(known, opportunityData);
        return c.json({
          update: 'success',
          data: {
            accountLegalEntityId: between(10_000, 99_999, person.id, 'payer'),
            opportunityPackageMappingIds: [between(10_000, 99_999, Number(id), 'order')],
          },
        });
      }),
    )
    .post('/package-interests', async (c) => {
      const { profile_uuid: uuid } = await c.req.json<{ profile_uuid?: string }>();
      const person = state.people.find((one) => one.uuid === uuid);
      if (!person) return c.json({ message: 'Nobody has this profile' }, 404);
      // A tenant is called `User` here; the other roles keep their names, with a capital letter.
      const types = { owner: 'Owner', broker: 'Broker', builder: 'Builder', tenant: 'User' };
      return c.json({ profile_type: types[person.role] });
    });
};
