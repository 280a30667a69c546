/*
 * Serves the premium plan from the catalogue to the order: pages of plans, settings, discounts,
 * ratings, order status, the buyer's dashboard and coupons. Three small apps share one state and
 * are joined at the end under their own prefixes. Plans pass through toProduct wherever they are
 * shown, so the catalogue and the dashboard describe them alike. Routes with auth find the buyer
 * in c.var.person, and orders are looked up by that person. The choices are read anew during a
 * request, so a changed choice counts from the next one.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { gatewayOrders, HOME_DETAILS } from '../data/gatewayOrders';
import type { Person } from '../data/people';
import {
  addOnKeysOf,
  addOnsOf,
  contactsLeftOf,
  endOfPlan,
  ownPlanOf,
  planHistoryOf,
  plansAbove,
  statusOfPlanOrder,
} from '../data/premiumBuyers';
import {
  PREMIUM_ADD_ONS,
  PREMIUM_COUPONS,
  PREMIUM_PLANS,
  planOrders,
  type PremiumAddOn,
  type PremiumPlan,
} from '../data/premiumPlans';
import {
  PREMIUM_BENEFITS,
  PREMIUM_EXTRAS,
  PREMIUM_HEROES,
  PREMIUM_PACKAGE_EXIT,
  PREMIUM_PRESS,
  PREMIUM_RATING_OPTIONS,
  PREMIUM_SLIDES,
  PREMIUM_STAGES,
  PREMIUM_SUGGESTION,
  PREMIUM_SURVEY,
  PREMIUM_TESTIMONIALS,
  PREMIUM_VALIDITIES,
  premiumFaqs,
} from '../data/premiumTexts';
import { PREMIUM_GIFT_CARD, PREMIUM_STORY } from '../data/premiumService';
import { askedForStatus } from '../askedForStatus';
import { loggedIn } from '../loggedIn';
import { personOf, type State } from '../state';

/**
 * The keys of the options are the very strings that handlers compare with, such as 'once' in
 * stages() or 'refused' for coupons. Rename a key in both places, or the choice silently loses its
 * effect.
 */
export const choices: ChoiceTable = {
  planOutcome: {
    title: 'A paid order of the premium plan',
    options: { '': 'is done', open: 'stays open', failed: 'has failed after all' },
  },
  planDropOff: {
    title: 'Who leaves the plan’s checkout',
    options: { '': 'gets an offer', survey: 'is asked why', nothing: 'hears nothing' },
  },
  planCoupon: {
    title: 'Coupons for the premium plan',
    options: { '': 'HOME20 and WELCOME10 count', refused: 'none counts' },
  },
  planCountdown: {
    title: 'The discount on the premium plan',
    options: { '': 'shrinks twice', once: 'ends at once', none: 'there is none' },
  },
  flashSale: {
    title: 'A flash sale of the premium plan',
    options: { '': 'there is none', on: 'ends in 15 minutes' },
  },
};

/**
 * The validity that sets the longer plans of the normal list apart; isListed shows either these or
 * the others, not both.
 */
const LONG = 90;
/**
 * The value of the experiment parameter that asks for the longer plans.
 */
const LONGER_TAB = 'variantB';

/**
 * Decides whether a plan belongs on the page that the query asks for. The list must fit first,
 * then the service, and for normal plans the validity too.
 */
const isListed = ({ list, service, validity }: PremiumPlan, asked: Record<string, string>): boolean => {
  const { productType = 'NORMAL', experiment, sachetExperiment } = asked;
  // Telesales has no list of its own here: it gets the normal plans.
  const wanted = productType === 'TELESALES' ? 'NORMAL' : productType;
  // The mere presence of sachetExperiment, with any value, adds the trial plans to the normal
  // list. They are added to it and do not replace it.
  const isTrial = list === 'TRIAL' && wanted === 'NORMAL' && sachetExperiment !== undefined;
  if (list !== wanted && !isTrial) return false;
  // The query holds text, so the number of the service is compared as text. Without serviceId,
  // service 1 is meant. Plans of the PG list skip this test and show for any service.
  if (list !== 'PG' && String(service) !== (asked.serviceId ?? '1')) return false;
  // Two booleans have to agree. A plan with validity 90 passes with experiment=variantB (true ===
  // true) and drops out without it (true === false); a plan with validity 30 does the opposite.
  // Plans of other lists pass regardless.
  return list !== 'NORMAL' || (validity === LONG) === (experiment === LONGER_TAB);
};

/**
 * Turns a plan into the product that the pages read. It needs nothing from the request, which is
 * why the catalogue and the dashboard can both use it.
 */
const toProduct = (plan: PremiumPlan) => {
  // The order comes from PREMIUM_BENEFITS, not from the plan. The 'property' benefit is copied
  // with the plan's own number of contacts, so the shared table stays unchanged for the next plan.
  const benefits = PREMIUM_BENEFITS.filter(({ key }) => plan.benefits.includes(key)).map((benefit) =>
    benefit.key === 'property'
      ? { ...benefit, mobileText: `${plan.contacts} owner contacts`, value: plan.contacts }
      : benefit,
  );
  // A SINGLE plan is passed off as NORMAL, while other lists keep their names. Priority 2 marks
  // the preselected plan and 3 the highest. The number of plans bought is computed from the id:
  // plan 3 gets 1000 + 3 * 7 = 1021. benefits_list holds what this plan has, web_benefits the
  // complete table.
  return {
    product_id: plan.id,
    product_type_name: plan.list === 'SINGLE' ? 'NORMAL' : plan.list,
    service_id: plan.service,
    priority: plan.priority,
    product_detail: [
      {
        name: plan.name,
        ak_name: plan.thanksName,
        default_price: plan.price,
        validity: plan.validity,
        duration: plan.validity,
        is_default: plan.priority === 2,
        is_highest: plan.priority === 3,
        is_rm_enabled: plan.hasManager,
        is_sachet: plan.list === 'TRIAL',
        plans_bought: 1000 + plan.id * 7,
        benefits: benefits.map(({ mobileText }) => mobileText),
        benefits_list: benefits,
        web_benefits: PREMIUM_BENEFITS,
      },
    ],
  };
};

/** A setting, as the configuration service tells it. */
const row = (configName: string, valueType: string, value: unknown) => ({
  configMapping: { configName },
  valueType,
  value: typeof value === 'string' ? value : JSON.stringify(value),
});

/** An add-on in the words of the plan's pages. */
const toPageAddOn = (c: Context, { name, title, price, total, picture }: PremiumAddOn, label: string) => ({
  type: name,
  label,
  addOnListLabel: `With ${label}`,
  addOnListHeader: title,
  amount: total,
  displayAmount: price,
  icon: addressOf(c, `pictures/${picture}.webp`),
  infoIcon: [
    {
      id: 1,
      icon: addressOf(c, `pictures/${picture}.webp`),
      header: 'Ready with your plan',
      subHeader: 'It begins on the day on which you pay.',
    },
    {
      id: 2,
      icon: addressOf(c, `pictures/${picture}.webp`),
      header: 'No second payment',
      subHeader: 'You pay once, together with the plan.',
    },
  ],
  termsAndConditions: { ctaText: 'Terms and conditions', link: addressOf(c, 'pages/plan-terms') },
});

/**
 * Gives the add-ons the keys by which the configuration names them.
 */
const pageAddOns = (c: Context) => {
  // Taken by position, so the order of PREMIUM_ADD_ONS decides which add-on gets which key and
  // label. Reordering that table would swap them without a type error. An add-on that isn't there
  // leaves its key out.
  const [homes, moneyBack, priority] = PREMIUM_ADD_ONS;
  return {
    ...(homes && { curatedProperties: toPageAddOn(c, homes, 'homes picked for you') }),
    ...(moneyBack && { moneyBackGuarantee: toPageAddOn(c, moneyBack, 'money-back guarantee') }),
    ...(priority && { targetedAddon: toPageAddOn(c, priority, 'owners see you first') }),
  };
};

/**
 * Passes the heroes on as they are, except for blocker_hero, whose plain benefit titles become
 * pairs of icon and title.
 */
const heroesOf = (c: Context) => {
  const { blocker_hero, ...heroes } = PREMIUM_HEROES;
  // Benefits are split off so that the raw titles don't go out next to benefit_list.
  const { benefits, ...copy } = blocker_hero;
  const icon = addressOf(c, 'pictures/premium/gift.webp');
  return { ...heroes, blocker_hero: { ...copy, benefit_list: benefits.map((title) => ({ icon, title })) } };
};

/** The premium plan: what it costs and brings, who has it, and what they say of it. */
const castrel = (state: State) => {
  // One login check for all guarded routes of this app; it is given the same token name that the
  // packages route reads by hand.
  const auth = loggedIn(state, 'tavreno-auth-token');

  // The steps of the discount. 'none' gives an empty list and 'once' just the first stage;
  // otherwise the end of the slice is undefined, which keeps them all.
  const stages = () => {
    const choice = state.choice('planCountdown');
    return choice === 'none' ? [] : PREMIUM_STAGES.slice(0, choice === 'once' ? 1 : undefined);
  };
  // The body shared by the list of plans and by a single plan. The telesales slides depend on the
  // first plan alone: they are added if its service is 2, and an empty list of plans gets none.
  const pageOf = (c: Context, plans: readonly PremiumPlan[]) => ({
    products: plans.map(toProduct),
    discounts: stages(),
    additional_benefits: PREMIUM_EXTRAS.map(({ benefit, names }) => ({
      benefit,
      icon: addressOf(c, 'pictures/premium/gift.webp'),
      info: names.map((name) => ({ name, icons: [] })),
    })),
    ...heroesOf(c),
    ...(plans[0]?.service === 2 && { telesales_hero_copy: PREMIUM_SLIDES }),
  });

  return new Hono()
    .get('/v1/premium/packages', (c) => {
      // This route has no auth in front, because visitors may see the plans too. The token is
      // looked up here just to find the plan that a person has; without one, there are no
      // upgrades.
      const person = personOf(state, c.req.header('tavreno-auth-token'));
      const own = person && ownPlanOf(state, person);
      const upgrades = own ? plansAbove(own.plan) : [];
      // For UPGRADE the other parameters don't matter: the answer holds the plans above the
      // buyer's own, or none. Any other productType goes through isListed.
      const plans =
        c.req.query('productType') === 'UPGRADE'
          ? upgrades
          : PREMIUM_PLANS.filter((plan) => isListed(plan, c.req.query()));
      return c.json({ data: pageOf(c, plans) });
    })
    .get('/v1/premium/packages/:id', (c) => {
      // A filter and not a find, since pageOf takes a list. The id in the path is text, hence the
      // String.
      const found = PREMIUM_PLANS.filter(({ id }) => String(id) === c.req.param('id'));
      return found.length
        ? c.json({ data: pageOf(c, found) })
        : c.json({ message: 'There is no such plan' }, 404);
    })
    .get('/v1/premium/configuration', (c) => {
      const addOns = pageAddOns(c);
      // The first add-on by order of insertion, so curatedProperties when it is there. Two of the
      // rows below are built upon it.
      const [first] = Object.values(addOns);
      return c.json({
        data: [
          row('gst_value', 'PERCENT', '18'),
          row('coupon_display_text', 'TEXT', 'You save <discount_value>% on every plan'),
          row('bundling_config', 'JSON', {
            ...addOns,
            talesaleAddonsList: [
              { name: 'curatedProperties', preSelected: true, is_rm_enabled: false },
              { name: 'moneyBackGuarantee', is_rm_enabled: true },
              { name: 'targetedAddon' },
            ],
          }),
          row('promise_bundling', 'JSON', {
            ...first,
            title: 'Homes picked for you',
            header: `Add homes picked for you, at ₹${first?.displayAmount}`,
          }),
          row('package_drop_off', 'JSON', {
            ...PREMIUM_PACKAGE_EXIT,
            image: addressOf(c, 'pictures/premium/more-plans.webp'),
          }),
          row('surprise_gift_card', 'JSON', PREMIUM_GIFT_CARD),
          row('tp_story', 'JSON', {
            headerText: 'See how it works',
            headerImageUrl: addressOf(c, 'pictures/premium/story-home.webp'),
            storyImageUrls: PREMIUM_STORY.map((name) => addressOf(c, `pictures/premium/story-${name}.webp`)),
            duration: 5000,
          }),
          row('guide_config_telesales', 'JSON', PREMIUM_VALIDITIES),
          row('bundling_addon_config', 'JSON', {
            ...first,
            icon2: first?.icon,
            success: { title: 'Your add-on is ready', subTitle: 'You find it with your plan.' },
          }),
        ],
      });
    })
    .get('/v1/premium/vendor-offer', (c) =>
      c.json({
        data: {
          title: '₹100 back from Kite Money',
          subTitle: 'For your first plan',
          image: addressOf(c, 'pictures/premium/offer.webp'),
          details: {
            data: [
              'Pay with your Kite Money wallet.',
              'The money is back within 7 days.',
              'Once for each person.',
            ],
          },
        },
      }),
    )
    .get('/v1/premium/payment-configuration', (c) =>
      c.json({
        data: [
          {
            config_mapping: { config_name: 'tppaymentpageaddonenabled' },
            value_type: 'BOOLEAN',
            value: 'true',
          },
          {
            config_mapping: { config_name: 'tppaymentpageaddonconfig' },
            value_type: 'JSON',
            value: JSON.stringify({
              addOns: PREMIUM_ADD_ONS.map(({ name, title, highlight, picture, price, total }) => ({
                name,
                title,
                titleHighLights: [highlight],
                logoUrl: addressOf(c, `pictures/${picture}.webp`),
                addOnAmount: price,
                addOnAmountWithGst: total,
              })),
            }),
          },
        ],
      }),
    )
    .get('/v1/premium/faqs', (c) => c.json({ data: premiumFaqs(addressOf(c, 'pages/plan-terms')) }))
    .get('/v1/premium/testimonials', (c) =>
      c.json({
        data: PREMIUM_TESTIMONIALS.map(({ picture, ...person }) => ({
          ...person,
          clientImage: addressOf(c, `pictures/landing/person-${picture}.webp`),
        })),
      }),
    )
    .get('/v1/premium/featured-in', (c) =>
      c.json({
        data: PREMIUM_PRESS.map(({ paper, ...article }) => ({
          ...article,
          publicationLogo: addressOf(c, `pictures/press/${paper}.webp`),
        })),
      }),
    )

    .get('/v1/premium/discount', auth, (c) => c.json({ data: { discount: 5, value_metric: 'PERCENT' } }))
    .post('/v1/premium/drop-off-discount', auth, async (c) => {
      // The page itself tells with deepDiscountFlag that an offer was made before; nothing is
      // stored here.
      const { deepDiscountFlag } = await c.req.json<{ deepDiscountFlag?: boolean }>();
      // Three outcomes: 'nothing' sends empty data, 'survey' sends userEligible false without a
      // discount, and the default sends the 25 percent offer unless the flag is set.
      const choice = state.choice('planDropOff');
      if (choice === 'nothing') return c.json({ data: {} });
      // Nobody is offered more than once.
      const userEligible = choice === '' && !deepDiscountFlag;
      return c.json({ data: { userEligible, ...(userEligible && { discount: 25, validFor: 15 }) } });
    })
    .get('/v1/premium/drop-off-questions', auth, (c) => c.json({ data: PREMIUM_SURVEY }))

    .get('/v1/premium/ratings/due', auth, (c) => {
      // Feedback is due from a person who has a plan and hasn't rated yet. Without a plan, it is
      // not asked for.
      const hasRated = state.own(createRatings).has(c.var.person.id);
      return c.json({ data: { feedbackRequired: !hasRated && Boolean(ownPlanOf(state, c.var.person)) } });
    })
    .get('/v1/premium/ratings/options', auth, (c) =>
      c.json({
        data: c.req.query('feedbackType') === SUGGESTION ? [PREMIUM_SUGGESTION] : PREMIUM_RATING_OPTIONS,
      }),
    )
    .post('/v1/premium/ratings', auth, async (c) => {
      const { feedback_type_id: type } = await c.req.json<{ feedback_type_id?: unknown }>();
      // A suggestion doesn't count as a rating, so whoever sends one is still asked to rate. The
      // type may arrive as a number or as text, and 6 and "6" are treated alike.
      if (String(type) !== SUGGESTION) state.own(createRatings).add(c.var.person.id);
      return c.json({ data: { message: 'Noted' } });
    })
    .post('/v1/premium/leads', auth, (c) => c.json({ data: 'SUCCESS' }))

    .get('/v1/premium/orders', auth, (c) => c.json({ data: planHistoryOf(state, c.var.person) }))
    .get('/v1/premium/orders/:id/add-ons', auth, (c) => {
      const order = ownOrder(state, c.var.person, c.req.param('id'));
      // An order that isn't found and one without add-ons end alike, in empty data. Otherwise the
      // first key stands alone and again at the head of the full list.
      const [addonKey = '', ...others] = order ? addOnKeysOf(state, order) : [];
      return c.json({ data: addonKey ? { addonKey, addonKeysList: [addonKey, ...others] } : {} });
    })
    .post('/data/v1/entity/order', auth, (c) => c.json({ data: { message: 'Somebody will call' } }))
    .get('/data/v1/entity/order/selector', auth, askedForStatus(state), (c) => {
      // The filter looks like id==42. Split at the two equals signs, its second piece is the id;
      // without a filter the id is empty.
      const [, id = ''] = c.req.query('filters')?.split('==') ?? [];
      // The home details are sold under one fixed entity id, and their order sits among the
      // gateway's orders, not the plan orders. That id is tried first; any other is sought among
      // the person's own plan orders.
      const home =
        id === String(HOME_DETAILS.entityId) ? gatewayOrders(state).get(HOME_DETAILS.orderId) : undefined;
      const order = home ?? ownOrder(state, c.var.person, id);
      // With no order there is no status, and the content is an empty list instead of an error.
      const status = order && statusOfPlanOrder(state, order);
      return c.json({ data: { content: status ? [{ id, status }] : [] } });
    });
};

/** The kind of feedback that nobody owes. */
const SUGGESTION = '6';

/**
 * The ids of persons who have rated: posting a rating adds to the set and ratings/due reads it.
 * Being a set, it takes a second rating by the same person without a trace. It may stand below
 * castrel because handlers run only after the module has loaded.
 */
const createRatings = () => new Set<string>();

/**
 * Finds an order only if this person pays for it; somebody else's order looks the same as one that
 * doesn't exist. Ids come from paths and filters as text, so they are compared as text.
 */
const ownOrder = (state: State, person: Person, orderId: string) =>
  planOrders(state).find(({ id, payer }) => String(id) === orderId && payer === person.id);

/** An add-on that is bought alone, in the form of a plan. */
const toAddOnProduct = (c: Context, { id, name, title, price, picture }: PremiumAddOn) => ({
  product_id: id,
  product_type_name: 'ADDON',
  product_detail: [
    {
      name: title,
      ak_name: title,
      addon_name: name,
      default_price: price,
      icon: addressOf(c, `pictures/${picture}.webp`),
    },
  ],
});

/** Plans as the buyer’s dashboard lists them. */
const listed = (plans: readonly PremiumPlan[]) => ({ products: plans.map(toProduct) });

/**
 * What the advert pages ask for: the price of owner contacts, open to everybody, and the dashboard
 * of a buyer with a plan.
 */
const advert = (state: State) =>
  new Hono()
    .get('/v0/product-details', (c) =>
      c.json({
        data: {
          products: {
            TenantOwnerLead: {
              product_id: 9,
              product_detail: [{ name: 'Owner contacts', default_price: 2999 }],
            },
          },
        },
      }),
    )
    .get('/v2/slots/get-post-package-info', loggedIn(state, 'tavreno-auth-token'), (c) => {
      const order = ownPlanOf(state, c.var.person);
      // The profile asked for must be that of the logged-in person. Otherwise the answer is as
      // empty as it is for someone without a plan.
      if (!order || c.req.query('profileUuid') !== c.var.person.uuid) return c.json({ data: {} });
      const { id, plan, paidAt } = order;
      const owned = addOnsOf(state, order);
      // includes compares the objects themselves, so addOnsOf has to return entries of
      // PREMIUM_ADD_ONS and not copies. With copies, add-ons already bought would be offered
      // again.
      const addOns = PREMIUM_ADD_ONS.filter((addOn) => !owned.includes(addOn)).map((addOn) =>
        toAddOnProduct(c, addOn),
      );
      // When nothing is left to buy, add_on_plan is missing altogether. The upgrade list, in
      // contrast, stays in the answer even when it is empty.
      return c.json({
        data: {
          current_plan: {
            ...toProduct(plan),
            start_date_time: paidAt,
            end_date_time: endOfPlan(order),
            contacts_left: contactsLeftOf(order),
          },
          current_plan_opportunity_id: id,
          upgrade_products: listed(plansAbove(plan)),
          ...(addOns.length && { add_on_plan: { product: { products: addOns } } }),
        },
      });
    });

/** What anybody can know of a coupon. */
const korvasse = (state: State) =>
  new Hono().get('/v2/offer/coupon-details', (c) => {
    const [, code = ''] = c.req.query('filters')?.split('==') ?? [];
    // An unknown code and refused coupons both give undefined, and so an empty CouponDetails. The
    // code has to match a key of the table exactly, capitals included.
    const value = state.choice('planCoupon') === 'refused' ? undefined : PREMIUM_COUPONS[code];
    const meta_data = { value, value_metric: 'PERCENT' };
    return c.json({
      data: { CouponDetails: value ? [{ coupons: [{ coupon_code: code, meta_data }] }] : [] },
    });
  });

/**
 * The paths above are relative to these prefixes: the list of plans answers at
 * /rentpay/castrel/v1/premium/packages.
 */
export const premium = (state: State) =>
  new Hono()
    .route('/rentpay/castrel', castrel(state))
    .route('/rentpay/korvasse', korvasse(state))
    .route('/advert/api', advert(state));
