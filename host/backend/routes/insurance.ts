/*
 * Serves the texts and prices of the protections, takes orders for them and lists the policies a
 * person holds. An order arrives sealed, is made by orderPolicy and goes back with what the
 * checkout needs to take the payment; its status is then asked for by id. Held policies link to a
 * certificate only once they have a policy number. Orders and changes to the insured live behind
 * the helpers in insuranceOrders and heldPolicies, which all get the same state.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { askedForStatus } from '../askedForStatus';
import { changeInsured, orderPolicy, statusOf, type OrderBody } from '../data/insuranceOrders';
import { INSURANCE_FAQS, INSURANCE_PRESS, INSURANCE_TESTIMONIALS } from '../data/insuranceTexts';
import { heldPoliciesOf } from '../data/heldPolicies';
import { isProtection, PROTECTIONS } from '../data/protections';
import { loggedIn } from '../loggedIn';
import { openSealedBody, type SealedBody } from '../openSealedBody';
import type { State } from '../state';

export const choices: ChoiceTable = {
  protection: {
    title: 'Between form and checkout',
    options: { '': 'no protection is offered', offered: 'a protection is offered' },
  },
  policyOrder: {
    title: 'An order of a protection',
    options: { '': 'is paid and issued', unpayable: 'can’t be paid', pending: 'is paid and stays pending' },
  },
};

/**
 * Takes the name with its folder but without the ending, such as "press/" and the paper.
 */
const pictureOf = (c: Context, name: string): string => addressOf(c, `pictures/${name}.webp`);

/** What the protections cover, and what they cost; orders of their own, and the policies that come of them. */
export const insurance = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  return new Hono()
    .basePath('/rentpay/castrel/v1/insurance')
    .get('/testimonials', (c) =>
      c.json({
        data: INSURANCE_TESTIMONIALS.map(({ picture, icon, plan_name, purchasedAt, ...person }) => ({
          ...person,
          clientImage: pictureOf(c, `landing/person-${picture}`),
          extraFields: { icon: pictureOf(c, `insurance/${icon}`), plan_name, purchasedAt },
        })),
      }),
    )
    .get('/media-coverage', (c) =>
      c.json({
        data: INSURANCE_PRESS.map(({ paper, ...article }) => ({
          ...article,
          publicationLogo: pictureOf(c, `press/${paper}`),
        })),
      }),
    )
    .get('/faqs', (c) => c.json({ data: INSURANCE_FAQS }))

    .get('/policies', auth, (c) =>
      c.json({
        data: heldPoliciesOf(state, c.var.person).map(({ orderStatus, ...order }) => ({
          order: {
            ...order,
            ...(order.policyNumber && { docUrl: addressOf(c, `pages/papers/certificate/${order.id}`) }),
          },
          orderStatus,
        })),
      }),
    )
    .post('/orders', auth, async (c) => {
      const body = openSealedBody<OrderBody | null>(await c.req.json<SealedBody>());
      // A body that opens to null skips orderPolicy. That and an order which orderPolicy doesn't
      // return end in the same 400.
      const order = body && orderPolicy(state, c.var.person, body);
      if (!order) return c.json({ message: 'This protection has another price' }, 400);
      const { id, amount, gatewayOrderId, subscriptionId } = order;
      const { phone, email } = c.var.person;
      // The checkout gets the gateway's id as orderId, while our own id goes out as entityId.
      const initiatePaymentResponse = {
        apiKeyId: 'stand_in_key',
        amount,
        orderId: gatewayOrderId,
        payerDetail: { phone, email },
        subscriptionId,
      };
      // Where the choice is "unpayable", the order has been made and its entityId is still sent,
      // but the payment details are left out: spreading false adds no fields.
      const isPayable = state.choice('policyOrder') !== 'unpayable';
      return c.json({ data: { entityId: id, ...(isPayable && { initiatePaymentResponse }) } });
    })
    .get('/orders/:id/status', auth, askedForStatus(state), (c) => {
      // An order without a status gives an empty list instead of an error.
      const status = statusOf(state, c.var.person, c.req.param('id'));
      return c.json({ data: { content: status ? [{ status }] : [] } });
    })
    .post('/personal-details', auth, async (c) => {
      const { orderId, userDto } = await c.req.json<{ orderId?: number | string; userDto?: object }>();
      // Only the holder may change who is insured. The comparison is strict, so orderId must have
      // the type it has in the held policy; it becomes a string only afterwards, for
      // changeInsured.
      const isHeld = heldPoliciesOf(state, c.var.person).some((order) => order.orderId === orderId);
      if (!isHeld || !userDto) return c.json({ message: 'There is no such policy' }, 400);
      changeInsured(state, String(orderId), userDto);
      return c.json({ data: { orderId, userDto } });
    })

    .get('/:name', (c) => {
      // This route has to stay last. Hono tries matching routes in the order they were added, so
      // further up it would take "faqs" or "policies" for the name of a protection.
      const name = c.req.param('name');
      return isProtection(name)
        ? c.json({ data: PROTECTIONS[name] })
        : c.json({ message: 'There is no such protection' }, 404);
    });
};
