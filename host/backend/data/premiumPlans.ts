import { randomUUID } from 'node:crypto';
import type { State } from '../state';
import { gatewayOrders, orderSum, type GatewayOrder } from './gatewayOrders';
import { PEOPLE, type Person } from './people';
import { uuidOf } from './random';
import { nextId } from './rentPayments';

/** In per cent. */
const GST = 18;

export interface PremiumPlan {
  id: number;
  /** The list that shows it. A single one is sold through a link only. */
  list: 'NORMAL' | 'PG' | 'TRIAL' | 'SINGLE';
  /** 1 is rent, also for paying guests, 2 is buy. */
  service: 1 | 2;
  name: string;
  /** In the words of thanks for a purchase. */
  thanksName: string;
  /** Rupees, without tax. */
  price: number;
  /** The higher, the better. */
  priority: number;
  /** Days. */
  validity: number;
  hasManager: boolean;
  /** How many owners can be called. */
  contacts: number;
  /** Keys of what a plan can bring. */
  benefits: readonly string[];
}

const BASIC = ['property', 'noBrokerage'];
const PREMIUM = [...BASIC, 'earlyAccess', 'verified'];

const TIERS = {
  assisted: {
    name: 'Assisted',
    thanksName: 'Premium Assisted',
    priority: 3,
    hasManager: true,
    contacts: 50,
    benefits: [...PREMIUM, 'manager', 'visits'],
  },
  premium: {
    name: 'Premium',
    thanksName: 'Premium',
    priority: 2,
    hasManager: false,
    contacts: 25,
    benefits: PREMIUM,
  },
  basic: {
    name: 'Basic',
    thanksName: 'Premium Basic',
    priority: 1,
    hasManager: false,
    contacts: 10,
    benefits: BASIC,
  },
};

const tier = (
  id: number,
  name: keyof typeof TIERS,
  price: number,
  validity: number,
  more: Partial<PremiumPlan> = {},
): PremiumPlan => ({ id, list: 'NORMAL', service: 1, price, validity, ...TIERS[name], ...more });

const BUY = { service: 2 } as const;
const PG = { list: 'PG' } as const;

/** In the order in which the app shows them. */
export const PREMIUM_PLANS: readonly PremiumPlan[] = [
  tier(120, 'assisted', 4999, 45),
  tier(9, 'premium', 2999, 45),
  tier(31, 'basic', 1499, 45),
  tier(121, 'assisted', 7999, 90),
  tier(10, 'premium', 4499, 90),
  tier(32, 'basic', 2299, 90),
  tier(220, 'assisted', 9999, 45, BUY),
  tier(209, 'premium', 5999, 45, BUY),
  tier(231, 'basic', 2999, 45, BUY),
  tier(221, 'assisted', 14_999, 90, BUY),
  tier(210, 'premium', 8999, 90, BUY),
  tier(232, 'basic', 4499, 90, BUY),
  tier(309, 'premium', 999, 30, { ...PG, contacts: 15 }),
  tier(331, 'basic', 499, 30, { ...PG, contacts: 5 }),
  tier(407, 'basic', 299, 7, { list: 'TRIAL', name: 'Trial', thanksName: 'Premium Trial', contacts: 3 }),
  tier(417, 'basic', 599, 7, {
    ...BUY,
    list: 'TRIAL',
    name: 'Trial',
    thanksName: 'Premium Trial',
    contacts: 3,
  }),
  tier(777, 'premium', 1999, 60, { list: 'SINGLE', name: 'Moving Season', thanksName: 'Moving Season' }),
];

export interface PremiumAddOn {
  /** Orders it on its own, for a plan that was bought before. */
  id: number;
  /** The orders call it so. */
  name: string;
  title: string;
  /** A word of the title. */
  highlight: string;
  picture: string;
  /** Rupees, without tax and with it. */
  price: number;
  total: number;
}

export const PREMIUM_ADD_ONS: readonly PremiumAddOn[] = [
  {
    id: 501,
    name: 'CURATED_PROPERTIES',
    title: '20 homes picked for you at ₹249',
    highlight: '₹249',
    picture: 'premium/addon-homes',
    price: 249,
    total: 294,
  },
  {
    id: 502,
    name: 'MONEYBACK_GUARANTEE',
    title: 'Money back if you find no home, at ₹499',
    highlight: 'Money back',
    picture: 'premium/addon-moneyback',
    price: 499,
    total: 589,
  },
  {
    id: 503,
    name: 'TARGETED_ADDON',
    title: 'Owners see you first at ₹99',
    highlight: '₹99',
    picture: 'premium/addon-priority',
    price: 99,
    total: 117,
  },
];

/** In per cent. */
export const PREMIUM_COUPONS: Readonly<Record<string, number | undefined>> = {
  HOME40: 40,
  HOME20: 20,
  WELCOME10: 10,
};

/** No discount of the app takes off more than this, in per cent. */
const MOST = 50;

/** What the app sends to order a plan. It always says that the plan costs 10: that isn't read. */
export interface PlanOrderBody {
  productId?: number | string;
  couponCode?: string | null;
  discounts?: readonly { type: string; value: number | string }[];
  tpBundlingValues?: readonly string[] | null;
}

const discountOf = ({ couponCode, discounts = [] }: PlanOrderBody): number => {
  const others = discounts.filter(({ type }) => !type.includes('COUPON'));
  const coupon = PREMIUM_COUPONS[couponCode ?? ''] ?? 0;
  return others.reduce((total, { value }) => total + Math.min(Number(value), MOST), coupon);
};

/** The add-on that an order buys alone. */
export const addOnOf = ({ productId }: PlanOrderBody): PremiumAddOn | undefined =>
  PREMIUM_ADD_ONS.find(({ id }) => String(id) === String(productId));

/** Rupees, with tax. Nothing for a plan or an add-on that isn't sold. */
export const priceOfPlan = (body: PlanOrderBody): number | undefined => {
  const alone = addOnOf(body);
  if (alone) return alone.total;
  const plan = PREMIUM_PLANS.find(({ id }) => String(id) === String(body.productId));
  const addOns = (body.tpBundlingValues ?? []).map((wanted) =>
    PREMIUM_ADD_ONS.find(({ name }) => name === wanted),
  );
  if (!plan || addOns.includes(undefined)) return undefined;
  const price = Math.ceil((plan.price * (100 - Math.min(discountOf(body), 100))) / 100);
  return addOns.reduce((sum, addOn) => sum + (addOn?.total ?? 0), price + Math.ceil((price * GST) / 100));
};

export interface PlanOrder extends GatewayOrder {
  id: number;
  gatewayOrderId: string;
  body: PlanOrderBody;
  /** For ever. Others wait for a minute. */
  waitsForManager?: boolean;
}

const DAY = 24 * 60 * 60 * 1000;
const FIRST_ID = 12_004_500;

const HAD_PLAN = 'joseph-menon';

/**
 * All tenants but the one who starts without anything bought a plan ten days ago: by turns one whose manager they know,
 * one whose manager is still being found, and one without. Every sixth has no homes picked for them either. The plan of
 * one has ended since.
 */
const create = (): PlanOrder[] =>
  PEOPLE.filter(({ role }) => role === 'tenant')
    .slice(1)
    .map((person, index) => {
      const body = {
        productId: index % 3 === 2 ? 9 : 120,
        tpBundlingValues: index % 6 === 5 ? [] : ['CURATED_PROPERTIES'],
      };
      const id = FIRST_ID + index;
      return {
        id,
        payer: person.id,
        amount: priceOfPlan(body) ?? 0,
        paidAt: Date.now() - (person.id === HAD_PLAN ? 60 : 10) * DAY,
        gatewayOrderId: `order_${uuidOf('plan', person.id)}`,
        body,
        waitsForManager: index % 3 === 1,
      };
    });

/** The newest comes last. */
export const planOrders = (state: State): PlanOrder[] => state.own(create);

export const orderPlan = (state: State, person: Person, body: PlanOrderBody): PlanOrder | undefined => {
  const price = priceOfPlan(body);
  if (price === undefined) return undefined;
  const order = {
    id: nextId(state),
    payer: person.id,
    amount: orderSum(state, price),
    gatewayOrderId: `order_${randomUUID()}`,
    body,
  };
  planOrders(state).push(order);
  gatewayOrders(state).set(order.gatewayOrderId, order);
  return order;
};
