/*
 * Answers the questions a rent-payment screen asks, as one Hono app around the shared `state`. The
 * routes that need no login answer from fixed tables and settings; the others run `auth` first.
 * What a payer has paid, insured or may still pay is asked of the data helpers on each request.
 * The handlers themselves store only the consent, which one route writes and another looks for.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { avatarOf } from '../avatars';
import { appRule, appUpdateConfigOf } from '../data/appVersions';
import { plansOf } from '../data/insurancePlans';
import {
  hasPaidToday,
  isMonthUsedUp,
  nextCategoryOf,
  orderLimitsOf,
  payAgainCardsOf,
  paymentsOf,
  policiesOf,
} from '../data/payer';
import type { Person } from '../data/people';
import { RENT_CATEGORIES } from '../data/rentCategories';
import { hasPaid } from '../data/rentPayments';
import { settingsOf } from '../data/rentSettings';
import { RENT_FAQS, RENT_TESTIMONIALS } from '../data/rentTexts';
import { hasSubscription } from '../data/subscriptions';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

/**
 * The keys are the names by which `state.choice` asks for a setting, so a renamed key needs its
 * readers changed too: `appRule` is read below for the app's update settings.
 */
export const choices: ChoiceTable = {
  appRule,
  past: {
    title: 'The payer',
    options: { '': 'is a tenant with a past, or new', none: 'has never paid', some: 'has paid before' },
  },
  returned: { title: 'The last payout', options: { '': 'has arrived', bank: 'came back from the bank' } },
};

/**
 * Goes out as a number with the payer. The tile texts hold only the name `{NextMonthDiscount}`, so
 * the amount stands in one place.
 */
const NEXT_MONTH_DISCOUNT = 200;
/**
 * Ids in `RENT_CATEGORIES` that go out with `isNew: true`; a category whose id isn't here gets
 * false. `BILLS` is added after that mapping and carries its own flag.
 */
const NEW_CATEGORIES = [8, 9, 10];

/**
 * The braces are plain text, not template strings: the names in them go out unfilled.
 */
const PLACEHOLDERS = [
  { key: 'title', value: '₹{NextMonthDiscount} off' },
  { key: 'subTitle', value: 'your payment in {NextMonth}' },
];

/**
 * The order counts: a tile's place gives its `id` and `priority`, so the first gets 1 and a tile
 * put in the middle renumbers those after it. For a `Redirection` the `actionValue` is a path that
 * the route passes through `addressOf`; for other types it goes out as written.
 */
const TILES = [
  { tileName: 'Pay Again Next Month', actionType: 'Modal', actionValue: 'TnC', placeholders: PLACEHOLDERS },
  {
    tileName: 'Duruvo Zivo',
    actionType: 'Modal',
    actionValue: 'Duruvo Zivo',
    placeholders: [
      { key: 'title', value: 'You could have saved ₹{DuruvoZivoMissedDiscount}' },
      { key: 'subTitle', value: 'Know more' },
    ],
  },
  {
    tileName: 'Other Categories',
    actionType: 'Redirection',
    actionValue: 'site/velto/pay-rent',
    placeholders: [
      { key: 'title', value: 'Pay more by card' },
      { key: 'subTitle', value: 'Maintenance, fees, deposits' },
    ],
  },
  {
    tileName: 'Refer a friend',
    actionType: 'Whatsapp',
    actionValue: 'Referral',
    placeholders: [{ key: 'title', value: 'Earn up to ₹{MaxReferrerCashbackValue}' }],
  },
];

/** Paid at Setu, not by the rent’s rules. */
const BILLS = { id: 7, rentType: 'Bills', category: 'SETU', isNew: true };

/**
 * Consents by person id. Both consent routes hand this same function to `state.own`, which is how
 * the GET finds what the POST has set, so keep it one shared constant.
 */
const createConsents = () => new Map<string, object>();

const pictureOf = (c: Context, name: string): string => addressOf(c, `pictures/landing/person-${name}.webp`);

/**
 * Each insurance flag rests on whether `policiesOf` gives a list with something in it: one policy
 * makes `NeverPurchased` false and `CurrentlyActive` true, an empty list the reverse. The expired
 * flags are fixed.
 */
const policyStatusOf = (state: State, person: Person) => {
  // The results come in the order of the kinds, so the two names on the left must stay in step
  // with the array.
  const [hasProtection, hasCyber] = (['RENT_PROTECT', 'CYBER_INSURANCE'] as const).map(
    (kind) => policiesOf(state, person, kind).length > 0,
  );
  return {
    rentProtectNeverPurchased: !hasProtection,
    rentProtectCurrentlyActive: hasProtection,
    rentProtectExpired: false,
    cyberNeverPurchased: !hasCyber,
    cyberCurrentlyActive: hasCyber,
    cyberExpired: false,
    duruvoZivoCurrentlyActive: hasSubscription(state, person),
    duruvoZivoExpired: false,
  };
};

/** What the payer sees before a payment: categories, settings, and themselves. */
export const payrent = (state: State) => {
  // One middleware for all payer routes. It has to stand before the handler in a route, because
  // the handlers read `c.var.person` without checking it.
  const auth = loggedIn(state, 'tavreno-auth-token');
  return new Hono()
    .basePath('/rentpay/castrel')
    .get('/v1/config/by-group-name', (c) => {
      // Several groups can be asked for at once: `a,b` becomes two names. Spaces around a comma
      // stay part of the name.
      const groups = (c.req.query('groupName') ?? '').split(',');
      // Picture addresses are made with the request's context, so the plans take a function here
      // instead of holding finished addresses.
      const plans = plansOf((name) => addressOf(c, `pictures/insurance/${name}.webp`));
      // Read on each request, so a changed choice shows in the next answer.
      const AppUpdateConfig = appUpdateConfigOf(state.choice('appRule'));
      return c.json({
        data: settingsOf(groups, { TavrenoProtectConfig: plans, AppLevelConfig: { AppUpdateConfig } }),
      });
    })
    .get('/v1/rent-types', (c) =>
      c.json({
        data: [
          ...RENT_CATEGORIES.map(({ id, name, least, most, isPopular = false }) => ({
            id,
            rentType: name,
            category: 'TAVRENO_RENT',
            minAmount: least,
            maxAmount: most,
            popular: isPopular,
            isNew: NEW_CATEGORIES.includes(id),
          })),
          BILLS,
        ],
      }),
    )
    .get('/v1/info-messages', (c) =>
      c.json({
        data: {
          valueType: 'JSON',
          value: JSON.stringify({
            newUserMsg: 'Your first payment takes two minutes',
            returningUserMsg: 'Good to see you again',
          }),
        },
      }),
    )
    .get('/v1/paid-users', (c) => c.json({ data: 50_000 }))
    .get('/v1/amount-pills', (c) =>
      c.json({
        data: [10_000, 20_000, 30_000, 50_000].map((amount) => ({
          text: `₹${amount.toLocaleString('en-IN')}`,
          amount,
        })),
      }),
    )
    .get('/v1/testimonials', (c) =>
      c.json({
        data: RENT_TESTIMONIALS.map(({ picture, ...told }) => ({ ...told, image: pictureOf(c, picture) })),
      }),
    )
    .get('/v2/faqs/:id', (c) => c.json({ data: { [c.req.param('id')]: RENT_FAQS } }))

    .get('/v1/payer', auth, (c) => {
      const { person } = c.var;
      return c.json({
        data: {
          name: person.name,
          avatar: avatarOf(state, person),
          newUser: !hasPaid(state, person),
          payAgainCards: payAgainCardsOf(state, person),
          userOrderLimits: orderLimitsOf(state, person),
          rentProtectDetails: policiesOf(state, person, 'RENT_PROTECT'),
          cyberInsuranceDetails: policiesOf(state, person, 'CYBER_INSURANCE'),
          insuranceDetails: [],
          nextMonthDiscount: NEXT_MONTH_DISCOUNT,
          // By network: saved credit cards that pay without their CVV.
          cvvLessExp: { rupay: true },
          nextMonthOffUsed: false,
          darkPatternInsurance: state.choice('protection') === 'offered',
        },
      });
    })
    .get('/v1/payer/order-limits', auth, (c) => c.json({ data: orderLimitsOf(state, c.var.person) }))
    .get('/v1/payer/is-new', auth, (c) => c.json({ data: !hasPaid(state, c.var.person) }))
    .get('/v1/payer/policy-status', auth, (c) => c.json({ data: policyStatusOf(state, c.var.person) }))
    .get('/v1/payer/flash-discount', auth, (c) => c.json({ data: hasPaidToday(state, c.var.person) }))
    .get('/v1/payer/category-priority', auth, (c) => {
      // Passes 1 where `category-status` passes the caller's `rentTypeId`. With no category left
      // `next` is undefined: the eligibility flag turns false and `nextEligibleCategoryOrder`
      // drops out of the JSON, while `category-status` sends null.
      const next = nextCategoryOf(state, c.var.person, 1);
      return c.json({
        data: {
          isEligibleForAutoCategorization: next !== undefined,
          isMaxMonthlyLimitExhausted: isMonthUsedUp(state, c.var.person),
          nextEligibleCategoryOrder: next?.id,
          discountText: 'Still open this month',
          tagColor: '#14b87f',
        },
      });
    })
    .get('/v1/payer/category-status', auth, (c) => {
      // Query values are text, so the id is converted before the lookup.
      const next = nextCategoryOf(state, c.var.person, Number(c.req.query('rentTypeId')));
      return c.json({ data: { nextEligibleCategoryOrder: next?.id ?? null } });
    })
    .get('/v1/payer/payments', auth, (c) => {
      // The defaults of 0 and 10 apply only when a parameter is absent.
      const [start, rows] = [Number(c.req.query('start') ?? 0), Number(c.req.query('rows') ?? 10)];
      return c.json({ data: paymentsOf(state, c.var.person, start, rows) });
    })
    .get('/v1/payer/consent', auth, (c) => c.json({ data: state.own(createConsents).has(c.var.person.id) }))
    .post('/v1/payer/consent', auth, async (c) => {
      const consent = await c.req.json<object>();
      // A later POST replaces the person's earlier consent. The GET tells only whether there is
      // one, not what it says.
      state.own(createConsents).set(c.var.person.id, consent);
      return c.json({ data: consent });
    })

    .get('/v1/payment-success/tiles', auth, (c) =>
      c.json({
        data: {
          tiles: TILES.map(({ placeholders, ...tile }, index) => ({
            tile: {
              ...tile,
              actionValue:
                tile.actionType === 'Redirection' ? addressOf(c, tile.actionValue) : tile.actionValue,
              id: index + 1,
              priority: index + 1,
              isActive: true,
            },
            placeholders,
          })),
        },
      }),
    );
};
