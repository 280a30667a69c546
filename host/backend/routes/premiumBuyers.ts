/*
 * Serves what comes with a paid premium plan: a manager, picked and unlocked homes and one gift,
 * and beside these a card game. Routes that act on an order find it with orderOf, which accepts
 * only paid orders of the logged-in person. What changes afterwards, namely manager changes and
 * the claimed gift, is kept in one record for each order, made by serviceOf on first use. The
 * manager is not stored but computed from the order and its number of changes.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import type { Person } from '../data/people';
import { addOnsOf, lastPlanOf, ownPlanOf, planOf } from '../data/premiumBuyers';
import { planOrders, type PlanOrder } from '../data/premiumPlans';
import { GAME_CARDS, MANAGERS, PREMIUM_GIFTS } from '../data/premiumService';
import { uuidOf } from '../data/random';
import type { SearchHome } from '../data/searchHomes';
import { hitOf } from '../homeHits';
import { loggedIn } from '../loggedIn';
import { homesOnOffer } from '../sellerListings';
import type { State } from '../state';
import { createTold } from './requirements';

/**
 * The handlers compare with these option keys at the time of a request. The prizes of planGame
 * also serve as keys of GAME_CARDS, so a new prize needs a card of the same name.
 */
export const choices: ChoiceTable = {
  planManager: {
    title: 'What a buyer asks of their manager',
    options: { '': 'is done', refused: 'is refused' },
  },
  planGift: {
    title: 'A claimed gift of the premium plan',
    options: { '': 'is granted', refused: 'is refused', none: 'there are none left' },
  },
  planGame: {
    title: 'Who plays for the premium plan wins',
    options: {
      '': '35% off',
      cashback: 'cashback',
      package: 'a cheap week',
      nothing: 'nothing',
      off: 'nobody is asked to play',
    },
  },
};

/** How long it takes to find a manager. */
const SEARCH = 60_000;
/**
 * At this number of changes managerOf stops allowing another one, and the changes route refuses
 * it.
 */
const MOST_CHANGES = 2;

/**
 * What happened to an order after it was paid.
 */
interface Service {
  /** How often a buyer has asked for another manager, and when they did last. */
  changes: number;
  /**
   * In milliseconds, as Date.now() gives them; 0 as long as nothing was changed.
   */
  changedAt: number;
  gift?: number;
}

/** By their orders. */
const createServices = () => new Map<number, Service>();

/**
 * The shape of each refusal here, with a text that can be shown to the buyer. The status code is
 * chosen by the caller.
 */
const refusal = (msg: string) => ({ error: { msg } });

/** What the buyer of a premium plan has of it: a manager, homes and a gift. And the game for who hasn’t bought yet. */
export const premiumBuyers = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');

  // Gives the stored record itself, not a copy: the routes write to it directly, and the change is
  // kept. The first request for an order stores a fresh record.
  const serviceOf = ({ id }: PlanOrder): Service => {
    const services = state.own(createServices);
    const service = services.get(id) ?? { changes: 0, changedAt: 0 };
    services.set(id, service);
    return service;
  };
  // An id comes as text from a path or as any JSON value from a body, so both sides are compared
  // as text. A missing id becomes "undefined" and matches no order.
  const orderOf = (person: Person, id: unknown): PlanOrder | undefined =>
    planOrders(state).find(
      (order) => String(order.id) === String(id) && order.payer === person.id && order.paidAt,
    );

  // The wait starts again with each change of manager, as the later of the two times counts. Paid
  // at second 0 and changed at second 100, an order waits until second 160. An order with
  // waitsForManager set waits regardless of the time.
  const isWaiting = (order: PlanOrder): boolean =>
    order.waitsForManager || Date.now() - Math.max(serviceOf(order).changedAt, order.paidAt ?? 0) < SEARCH;

  // Three answers are possible: empty for a plan without a manager, PENDING during the wait, and
  // then the manager with all details.
  const managerOf = (c: Context, order: PlanOrder) => {
    if (!planOf(order)?.hasManager) return {};
    if (isWaiting(order))
      return {
        orderId: order.id,
        assignmentStatus: 'PENDING',
        pendingMessage: 'We are looking for the right person for you...',
      };
    const { changes } = serviceOf(order);
    // The same order gets the same manager on every request, and each change moves on to the next
    // in the list, starting over at its end. If there were four managers, order 10 would get index
    // 2, then 3, then 0.
    const manager = MANAGERS[(order.id + changes) % MANAGERS.length];
    if (!manager) return {};
    const { name, phone, face, years, rating } = manager;
    return {
      orderId: order.id,
      name,
      phoneNumber: phone,
      conciergeId: uuidOf('manager', name),
      email: `${name.toLowerCase()}@example.com`,
      avgRating: rating,
      todayAvailability: `${name} is online`,
      availabilityIconColor: '#55D6A7',
      conciergeImageUrl: addressOf(c, `pictures/landing/person-${face}.webp`),
      assignmentStatus: 'SUCCESS',
      conciergeMetaData: [
        { imageUrl: addressOf(c, 'pictures/premium/fact-languages.webp'), text: 'Speaks English and Hindi' },
        { imageUrl: addressOf(c, 'pictures/premium/fact-years.webp'), text: years },
      ],
      rmChangeAllowed: changes < MOST_CHANGES,
      requestCallbackEnabled: true,
    };
  };

  /** Homes in a buyer’s city. */
  const homesFor = ({ city }: Person, service: SearchHome['service']): SearchHome[] =>
    homesOnOffer(state).filter((home) => home.service === service && home.locality.city === city);

  const isRefused = (): boolean => state.choice('planManager') === 'refused';

  return new Hono()
    .basePath('/rentpay/castrel')
    .get('/v1/premium/orders/:id/manager', auth, (c) => {
      const order = orderOf(c.var.person, c.req.param('id'));
      return c.json({ data: order ? managerOf(c, order) : {} });
    })
    .post('/v1/premium/manager/ratings', auth, (c) =>
      isRefused()
        ? c.json(refusal('You have rated your manager today. Please try again tomorrow.'), 409)
        : c.json({ data: 'Noted' }),
    )
    .post('/v1/premium/manager/calls', auth, (c) =>
      isRefused()
        ? c.json(refusal('Your manager is away today. Please write to them.'), 409)
        : c.json({ data: 'They will call' }),
    )
    .post('/v1/premium/manager/changes', auth, async (c) => {
      const { orderId, comment } = await c.req.json<{ orderId?: unknown; comment?: string }>();
      const order = orderOf(c.var.person, orderId);
      // A blank comment is refused like an unknown order, before anything is counted.
      if (!order || !comment?.trim()) return c.json(refusal('Please tell us what went wrong.'), 400);
      const service = serviceOf(order);
      // Checked before the count goes up, so a refused request uses up no change.
      if (isRefused() || service.changes >= MOST_CHANGES)
        return c.json(refusal('All our managers are busy. Please try again tomorrow.'), 409);
      service.changes += 1;
      // Starts the wait anew: for the next minute managerOf answers PENDING, and then with the
      // next manager.
      service.changedAt = Date.now();
      return c.json({ data: 'Another one is being found' });
    })
    .post('/v1/premium/manager/reports', auth, async (c) => {
      const { orderId } = await c.req.json<{ orderId?: unknown }>();
      // Comes before the order is looked up, so with this choice even an unknown order number gets
      // 409 and not 404.
      if (isRefused()) return c.json(refusal('We know about it already, and are working on it.'), 409);
      return orderOf(c.var.person, orderId)
        ? c.json({ data: 'Noted' })
        : c.json(refusal('We find no plan with this order number.'), 404);
    })

    .get('/v1/premium/curated-homes', auth, (c) => {
      const { person } = c.var;
      const order = ownPlanOf(state, person);
      const hasAddOn = order && addOnsOf(state, order).some(({ name }) => name === 'CURATED_PROPERTIES');
      // Nobody can pick anything for who hasn’t said what they look for. Who has no manager sees what they miss.
      const isPicked =
        hasAddOn || (order && (!order.plan.hasManager || state.own(createTold).get(person.id)?.requirement));
      // Up to ten homes, from the fifth on. The unlocked homes below take the first three of the
      // same list, so no home is in both answers. A city with four homes or fewer gives empty
      // data.
      const homes = isPicked ? homesFor(person, 'rent').slice(4, 14) : [];
      return c.json({
        data: homes.length ? { service: 'rent', hits: homes.map((home) => hitOf(c, home)) } : {},
      });
    })
    .get('/v1/premium/unlocked-homes', auth, (c) => {
      // Only a plan with a priority above 1 unlocks homes; having had no plan counts as 0. It goes
      // by the last plan, where the curated homes go by ownPlanOf.
      const isBetter = (lastPlanOf(state, c.var.person)?.plan.priority ?? 0) > 1;
      const homes = isBetter
        ? [
            ...homesFor(c.var.person, 'rent').slice(0, 3),
            ...homesFor(c.var.person, 'buy')
              .filter(({ type }) => type === 'resale')
              .slice(0, 2),
          ]
        : [];
      // The type belongs to the key: a resale home with id 12 is listed as 12_resale.
      return c.json({ data: { serviceObjectIds: homes.map(({ id, type }) => `${id}_${type}`) } });
    })

    .get('/data/v2/entity/order/selector', auth, (c) => {
      // The query is JSON within a parameter, such as {"filters":{"and":[{"equal":{"id":42}}]}}.
      // Only the first condition is read, and if any level is missing, no order is found and the
      // list is empty.
      const { filters } = JSON.parse(c.req.query('query') ?? '{}') as {
        filters?: { and?: { equal?: { id?: unknown } }[] };
      };
      const order = orderOf(c.var.person, filters?.and?.[0]?.equal?.id);
      if (!order) return c.json({ data: [] });
      return c.json({
        data: [
          {
            order: {
              surpriseStatus: serviceOf(order).gift ? 'CLAIMED' : 'UNCLAIMED',
              tpBundlingValues: addOnsOf(state, order).map(({ name }) => name),
            },
          },
        ],
      });
    })
    .get('/v1/premium/orders/:id/gifts', auth, (c) => {
      const order = orderOf(c.var.person, c.req.param('id'));
      // Once a gift is claimed, the list is empty for this order, just as when none are left.
      const isThere = order && !serviceOf(order).gift && state.choice('planGift') !== 'none';
      return c.json({
        data: {
          surpriseOfferList: isThere
            ? PREMIUM_GIFTS.map(({ picture, ...gift }) => ({
                ...gift,
                icon: addressOf(c, `pictures/premium/${picture}.webp`),
              }))
            : [],
        },
      });
    })
    .post('/v1/premium/gifts/claims', auth, async (c) => {
      const { orderId, offerId } = await c.req.json<{ orderId?: unknown; offerId?: unknown }>();
      const order = orderOf(c.var.person, orderId);
      const gift = PREMIUM_GIFTS.find(({ id }) => id === offerId);
      if (!order || !gift) return c.json(refusal('There is no such gift.'), 404);
      // From here on order and gift are known to exist. The claim is written down only after both
      // refusals, so a buyer whose gift has run out can still choose another.
      const service = serviceOf(order);
      if (service.gift) return c.json(refusal('You have chosen your gift already.'), 409);
      if (state.choice('planGift') === 'refused')
        return c.json(refusal('This gift has just run out. Please choose another one.'), 409);
      service.gift = gift.id;
      return c.json({ data: { offerId: gift.id } });
    })

    .get('/v1/premium/game', (c) =>
      c.json({
        data: {
          gamificationEnabled: state.choice('planGame') !== 'off',
          showGamificationDiscountPercentage: 40,
          gameEntryText: 'Luck is in the cards',
          displayOffers: Object.values(GAME_CARDS),
        },
      }),
    )
    .post('/v1/premium/game/offers', auth, (c) => {
      // The default win has its card under 'percent'; other choices name their card directly.
      const won = (state.choice('planGame') || 'percent') as keyof typeof GAME_CARDS;
      const card = GAME_CARDS[won];
      // The id of the offer is 800 plus the place of the card in GAME_CARDS, so the third card
      // gives 802, and reordering the cards changes the ids. Only the 'package' win is for a trial
      // plan; other wins apply to the normal ones.
      return c.json({
        data: {
          gameOfferId: 800 + Object.keys(GAME_CARDS).indexOf(won),
          offerType: card.offerType,
          discountValue: card.discountValue,
          productType: won === 'package' ? 'TRIAL' : 'NORMAL',
          offerMetaData: {
            ...card,
            lpHeaderText: [{ text: 'you have won' }, { text: card.title }],
            lpSubText: card.subTitle,
          },
        },
      });
    });
};
