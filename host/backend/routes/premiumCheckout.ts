/*
 * Answers the calls that the checkout of the premium plan makes: it creates an order, lists the
 * person's saved cards, tells which pay-later providers would lend the amount, and hands out the
 * offers and texts to show. The routes share one base path and one login check, and those that
 * need the person read it from c.var.person after that check. Two choices steer the answers:
 * planOrder can refuse an order or leave out its payment part, and planOffers can empty the list
 * of offers.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { issuerOf, savedCardsOf } from '../data/cards';
import { orderPlan, type PlanOrderBody } from '../data/premiumPlans';
import { uuidOf } from '../data/random';
import { loggedIn } from '../loggedIn';
import { openSealedBody, type SealedBody } from '../openSealedBody';
import type { State } from '../state';

/**
 * The handlers below compare with these keys literally, so a renamed key has to change there too.
 * Any value they don't compare with, such as '', takes the ordinary path.
 */
export const choices: ChoiceTable = {
  planOrder: {
    title: 'An order of the premium plan',
    options: { '': 'is created', refused: 'is refused', unpayable: 'can’t be paid' },
  },
  planOffers: {
    title: 'Offers in the plan’s checkout',
    options: { '': 'two', none: 'none' },
  },
};

/** Whoever has such a number is lent any sum. */
const TRUSTED = /^98/;
/** Rupees that the others are lent by each. */
const LENT: Readonly<Record<string, number | undefined>> = { laterly: 10_000, evenly: 2000 };

/**
 * No icon is kept here, because its address is worked out from the request; the configuration
 * route adds it to each offer.
 */
const OFFERS = [
  {
    chip_title: '10% back with Kite Money',
    description: 'Pay from your Kite Money wallet, and get up to ₹150 back within 7 days.',
  },
  {
    chip_title: '₹100 off your first UPI payment',
    description: 'Parrot Pay gives it to you as cashback, once for each phone number.',
  },
];

interface EligibilityBody {
  amount?: number;
  contactNo?: string;
  instruments?: readonly { method: string; providers: readonly string[] }[];
}

/** What only the checkout of the plan asks for. */
export const premiumCheckout = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  return new Hono()
    .basePath('/rentpay/castrel/v1')
    .post('/premium/orders', auth, async (c) => {
      const body = openSealedBody<PlanOrderBody | null>(await c.req.json<SealedBody>());
      const choice = state.choice('planOrder');
      // The checks run from left to right, so orderPlan is not called for an empty body or when
      // the choice is to refuse. Each of these cases, like an order that orderPlan declines, ends
      // in the same 400.
      const order = body && choice !== 'refused' && orderPlan(state, c.var.person, body);
      if (!order) return c.json({ message: 'This plan isn’t sold' }, 400);
      const { id, amount, gatewayOrderId } = order;
      // For 'unpayable' the order still exists and is answered with its id, but this part is left
      // out of the data.
      const initiatePaymentResponse = { orderId: gatewayOrderId, amount };
      return c.json({
        data: {
          orderId: id,
          entityId: id,
          userId: c.var.person.uuid,
          ...(choice !== 'unpayable' && { initiatePaymentResponse }),
        },
      });
    })
    .post('/checkout/saved-cards', auth, (c) => {
      const items = savedCardsOf(state, c.var.person).map(({ id, last4, digits }) => {
        const network = issuerOf(digits)?.network ?? '';
        return {
          id,
          card: { last4, network, network_icon: addressOf(c, `pictures/payments/${network}.webp`) },
        };
      });
      const customerId = `customer_${uuidOf('customer', c.var.person.id)}`;
      return c.json({ data: { customerId, tokens: { count: items.length, items } } });
    })
    .post('/checkout/eligibility', auth, async (c) => {
      const { amount = 0, contactNo = '', instruments = [] } = await c.req.json<EligibilityBody>();
      // Providers are flattened over all instruments, so one that is named under two of them is
      // answered twice. The method that was sent is dropped: each answer says 'paylater'.
      const providers = instruments.flatMap((instrument) => instrument.providers);
      return c.json({
        data: {
          instruments: providers.map((provider) => {
            // For an amount of 5000, laterly (10,000) is eligible and evenly (2000) is not. An
            // unknown provider lends 0, so it passes only when the amount is 0, which is also the
            // default. The pattern looks at the very start of the number, so one written with a
            // country code in front gets the ordinary limits.
            const most = TRUSTED.test(contactNo) ? Infinity : (LENT[provider] ?? 0);
            const description = `You can pay up to ₹${most.toLocaleString('en-IN')} with them.`;
            return {
              method: 'paylater',
              provider,
              eligibility:
                amount <= most ? { status: 'eligible' } : { status: 'ineligible', error: { description } },
            };
          }),
        },
      });
    })
    .get('/checkout/configuration', auth, (c) => {
      const icon = addressOf(c, 'pictures/premium/offer.webp');
      const offers = state.choice('planOffers') === 'none' ? [] : OFFERS;
      // The value is itself a JSON string inside the JSON answer, so the app has to parse it a
      // second time. The group is simply echoed from the query.
      const entry = (configName: string, value: unknown) => ({
        configMapping: { configName, configGroup: c.req.query('group') },
        valueType: 'JSON',
        value: JSON.stringify(value),
      });
      return c.json({
        data: [
          entry('offerDetails', { data: offers.map((offer) => ({ ...offer, icon })) }),
          entry('rzpDetails', {
            leftIcon: addressOf(c, 'pictures/premium/gift.webp'),
            rightIcon: addressOf(c, 'pictures/premium/gift.webp'),
            rzpDetails: 'Find your home without brokerage',
          }),
        ],
      });
    });
};
