/*
 * Tells sellers what they have bought, shows brokers what they can buy, and takes their orders.
 * The routes in `bought` mostly read the signed-in person's packages and pinnings, while those in
 * `shop` serve the catalogue, prices and places. An order begins with `beginBrokerOrder`, which
 * gives the id that later updates need, and it can be changed until it is paid.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { asBefore, beginBrokerOrder, findBrokerOrder, packagesNow, pinningsNow } from '../brokerOrders';
import { CITIES } from '../data/cities';
import { LOCALITIES } from '../data/places';
import { between } from '../data/random';
import { adProductsOf, BROKER_SHOP, DURATIONS, ownerPrices, packagesOf } from '../data/sellerPackages';
import { loggedIn, refuse } from '../loggedIn';
import { signedIn } from '../sellerListings';
import type { State } from '../state';

export const choices: ChoiceTable = {
  brokerOffer: {
    title: 'Packages for new brokers',
    options: { '': 'offered', none: 'not offered' },
  },
  listingBoosts: {
    title: 'What a broker lifts listings with',
    options: { '': 'marks, places and credits', credits: 'credits alone' },
  },
};

type Someone = State['people'][number];

/**
 * Some thousands for 30 days, scaled to the days asked for, less one. If `between` gives 5, then
 * 30 days cost 4999 and 90 days 14999. The id goes in as text, so 12 and `12` are treated alike.
 */
const priceOf = (packageId: unknown, days: number): number =>
  Math.round((between(3, 9, String(packageId)) * 1000 * days) / 30) - 1;

/** What sellers have bought, and what brokers can buy. */
export const sellerPackages = (state: State) => {
  // Turns an answer into a whole handler: the object it returns becomes the JSON, and without a
  // signed-in person it isn't called.
  const forSeller = (answer: (person: Someone, c: Context) => object) => (c: Context) => {
    const person = signedIn(c, state);
    return person ? c.json(answer(person, c)) : refuse(c);
  };
  // Unlike `forSeller` this runs ahead of a handler, which then finds the person in
  // `c.var.person`.
  const byToken = loggedIn(state, 'login-auth-token');

  const bought = new Hono()
    .get(
      '/seller-packages',
      forSeller((person) => ({ data: packagesNow(state, person) })),
    )
    .get(
      '/ad-products',
      forSeller((person) =>
        state.choice('listingBoosts') === 'credits' ? [] : adProductsOf(asBefore(person)),
      ),
    )
    .get('/owner-packages/prices', (c) => c.json({ data: ownerPrices() }))
    .get(
      '/opportunities',
      forSeller((person) => ({
        data: { profile_id_wise_opportunities_data: { [person.uuid]: pinningsNow(state, person, 'active') } },
      })),
    )
    .get(
      '/opportunities/pinnings',
      forSeller((person, c) => ({
        data: { opportunityDetails: pinningsNow(state, person, c.req.query('status') ?? '') },
      })),
    )
    .get(
      '/slots',
      forSeller((person, c) => {
        // Searched among the person's own active pinnings, so any other slot gives an empty `live`
        // and no error. The query is text, hence the id is compared as text.
        const order = pinningsNow(state, person, 'active').find(
          ({ opportunityId }) => String(opportunityId) === c.req.query('slot_id'),
        );
        const live = order?.npPinningPackageProductDetails ?? [];
        return { data: { live, upcoming: [], expired: [], cancelled: [] } };
      }),
    );

  const shop = new Hono()
    .get('/broker-packages/offer', byToken, (c) =>
      c.json({ data: c.var.person.role === 'broker' && !state.choice('brokerOffer') }),
    )
    .get('/broker-packages/cities', (c) =>
      c.json({
        allowedPackagesCitiesList: CITIES.map(({ name, uuid, city_id: id }) => ({
          uuid,
          name,
          label: name,
          id,
        })),
        daysConfig: Object.fromEntries(CITIES.map(({ uuid }) => [uuid, DURATIONS])),
      }),
    )
    .post('/broker-packages/list', async (c) => {
      const { duration } = await c.req.json<{ duration?: { durationList?: number[] } }>();
      // Only the first duration asked for counts; a missing or empty list falls back to the first
      // of `DURATIONS`. The packages below are spread into new objects, so that writing the
      // validity leaves `BROKER_SHOP` as it is.
      const [packageValidity = DURATIONS[0]] = duration?.durationList ?? [];
      const packageGroups = BROKER_SHOP.packageGroups.map((group) => ({
        ...group,
        packages: group.packages.map((one) => ({ ...one, packageValidity })),
      }));
      return c.json({ ...BROKER_SHOP, packageGroups });
    })
    .post('/broker-packages/prices', async (c) => {
      const { packageIds = [], duration = [] } = await c.req.json<{
        packageIds?: (number | string)[];
        duration?: number[];
      }>();
      const prices = (id: number | string) =>
        duration.map((days) => {
          // The price before the discount is always 1000 higher: 4999 stands beside 5999.
          const discountedPrice = priceOf(id, days);
          return { days, discountedPrice, markupPrice: discountedPrice + 1000 };
        });
      // One package is told as it is usually sold, several by their ids and days.
      if (c.req.query('modal') !== 'true')
        return c.json({ SELECT_PACK_1: { prices: prices(packageIds[0] ?? '') } });
      // Keyed by id and then by days: two ids with 30 and 90 days give four prices, two under each
      // id.
      return c.json(
        Object.fromEntries(
          packageIds.map((id) => [id, Object.fromEntries(prices(id).map((price) => [price.days, price]))]),
        ),
      );
    })
    .get('/broker-packages/localities', (c) => {
      const city = CITIES.find(({ uuid }) => uuid === c.req.query('cityUUID'));
      // An empty text is contained in every name, so without typing the whole city comes back. An
      // unknown city matches no locality, and the list is empty.
      const typed = (c.req.query('typeahead') ?? '').toLowerCase();
      return c.json(
        LOCALITIES.filter(
          (place) => place.city === city?.name && place.name.toLowerCase().includes(typed),
        ).map(({ id, name }) => ({ uuid: id, id, name, label: name })),
      );
    })
    .post('/broker-packages/renew', byToken, (c) => c.json({ message: 'We will call you' }))
    .post('/broker-packages/callback/:id', (c) => c.json({ message: 'We will call you' }))
    .post('/broker-opportunities', async (c) => {
      const { opportunityData } = await c.req.json<{ opportunityData?: object }>();
      // An order may begin without any data, as the update route can fill it in later.
      return c.json({ opportunityId: beginBrokerOrder(state, opportunityData ?? {}) });
    })
    .post('/broker-opportunities/update', async (c) => {
      const { id, opportunityData } = await c.req.json<{ id?: number; opportunityData?: object }>();
      const order = findBrokerOrder(state, id);
      if (!order) return c.json({ message: 'There is no such order' }, 404);
      if (order.isPaid) return c.json({ message: 'This order is paid already' }, 409);
      // Reached only by unpaid orders, so what was paid for stays as it was. The merge is shallow:
      // a field that is sent replaces the former one whole, nested objects included, and one that
      // is left out stays.
      order.opportunity = { ...order.opportunity, ...opportunityData };
      return c.json({ update: 'success' });
    });

  // Both groups share one prefix, so a path must not stand in both, or the one mounted first would
  // answer. The count has one entry for each live slot, and is empty for a seller without live
  // packages.
  return new Hono()
    .route('/subscriptions/api/v1', bought)
    .route('/subscriptions/api/v1', shop)
    .get(
      '/supply/api/v1/dc-verifications/count',
      forSeller((person) => ({
        data: Object.fromEntries(
          packagesOf(person).live.map(({ slot_id: slot }) => [slot, { completed: between(0, 5, slot) }]),
        ),
      })),
    );
};
