/*
 * Takes an owner’s order for a package, and hands the package over once it is paid. The order goes
 * into two maps under one id: one for these routes, and the gateway’s, through which a charge
 * marks it with `paidAt`. The app then asks `/verify` until it hears PAID, and that question is
 * what delivers the package; without it nothing happens to the listing.
 */
import { randomUUID } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { gatewayOrders, orderSum, type GatewayOrder } from '../data/gatewayOrders';
import { givePackage } from '../givePackage';
import { loggedIn } from '../loggedIn';
import { priceOwnerOrder, type OrderedPackage } from '../priceOwnerOrder';
import { listingsOf } from '../sellerListings';
import type { State } from '../state';

export const choices: ChoiceTable = {
  ownerOrder: {
    title: 'An order of an owner’s package',
    options: { '': 'is made', refused: 'is refused', slow: 'is made late' },
  },
  ownerPayment: {
    title: 'Whether an owner has paid',
    options: { '': 'is told', late: 'is told after a while', silent: 'nobody tells' },
  },
};

interface OwnerOrder extends GatewayOrder, OrderedPackage {
  /** How often somebody has asked for it since it was paid. */
  questions: number;
  /**
   * Set at the first delivery, so that asking again after PAID doesn’t give the package twice.
   */
  isDelivered: boolean;
}

const createOrders = () => new Map<string, OwnerOrder>();

const LATE = 2500;
/** So often a payment is still on its way, where it is told late. */
const ON_ITS_WAY = 2;

/** The listing has its package from now on. */
const deliver = (state: State, order: OwnerOrder): void => {
  if (order.isDelivered) return;
  order.isDelivered = true;
  const person = state.people.find(({ id }) => id === order.payer);
  if (!person) return;
  person.isPaid = true;
  // Compared as text, so that `12` and `'12'` are the same listing.
  const listing = listingsOf(state, person).find(({ id }) => String(id) === String(order.listingId));
  if (listing) givePackage(listing, order.packageName, order.days);
};

/** Owners buy packages for their listings. */
export const ownerOrders = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  return new Hono()
    .basePath('/subscriptions/api/v1/owner-orders')
    .post('/', auth, async (c) => {
      const { person } = c.var;
      const choice = state.choice('ownerOrder');
      const ordered = priceOwnerOrder(state, person, await c.req.json());
      // The price is settled before the wait, so a slow order costs what it did when it was asked
      // for.
      if (choice === 'slow') await wait(LATE);
      if (!ordered || choice === 'refused') return c.json({ message: 'This package isn’t sold now' }, 400);
      const orderId = `order_${randomUUID()}`;
      const order: OwnerOrder = {
        ...ordered,
        payer: person.id,
        amount: orderSum(state, ordered.total),
        questions: 0,
        isDelivered: false,
      };
      // Both maps hold the same object, not copies: `paidAt`, set through the gateway’s map, must
      // show up in this one.
      state.own(createOrders).set(orderId, order);
      gatewayOrders(state).set(orderId, order);
      const payerDetail = { phone: person.phone, email: person.email };
      return c.json({ data: { apiKeyId: 'stand_in_key', amount: order.amount, orderId, payerDetail } });
    })
    .post('/verify', auth, async (c) => {
      const { razorpay_order_id: id = '' } = await c.req.json<{ razorpay_order_id?: string }>();
      const choice = state.choice('ownerPayment');
      const order = state.own(createOrders).get(id);
      // Checked before the choices take effect, so an unknown or foreign order gets 404 even where
      // the gateway is silent.
      if (order?.payer !== c.var.person.id) return c.json({ message: 'There is no such order' }, 404);
      if (choice === 'silent') return c.json({ message: 'The gateway doesn’t answer' }, 503);
      if (!order.paidAt) return c.json({ data: { status: 'UNPAID' } });
      // Counted only once the order is paid. With `late`, questions 1 and 2 get PENDING, and the
      // third delivers and gets PAID.
      order.questions += 1;
      if (choice === 'late' && order.questions <= ON_ITS_WAY) return c.json({ data: { status: 'PENDING' } });
      deliver(state, order);
      return c.json({ data: { status: 'PAID' } });
    });
};
