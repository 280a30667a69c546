/*
 * Plays the payment of a bill from the link to the last page. castrel gives out a link with a new
 * session id, the pages let somebody choose a bill, and the order for it joins the payments of
 * rentDesk. The session id holds this together: it is stored as payeeName, and the last page
 * searches for it. paidAt is only read here, never set.
 */
import { randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { rentDesk } from '../data/rentPayments';
import { loggedIn } from '../loggedIn';
import { page } from '../page';
import type { State } from '../state';

/**
 * Each refusal stops its own step: closed the making of a link, full the placing of an order.
 */
export const choices: ChoiceTable = {
  bills: {
    title: 'Setu, for bills',
    options: { '': 'answers', closed: 'gives no link', full: 'takes no order' },
  },
};

/** In rupees. */
const BILLS = [
  { id: 'electricity', name: 'City Electricity', due: 1240 },
  { id: 'gas', name: 'Piped Gas', due: 830 },
  { id: 'broadband', name: 'Quick Broadband', due: 999 },
];

/** By this the app knows that a bill was chosen. */
const MARKER = 'setu-tavreno-billpayment-link';

/**
 * Both routes need a login. A refusal is a 502 here, as if Setu had failed, and isn't about the
 * token.
 */
const castrel = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  const refuse = (c: Context) => c.json({ message: 'Setu doesn’t answer' }, 502);
  return new Hono()
    .post('/v1/bills/link', auth, (c) => {
      if (state.choice('bills') === 'closed') return refuse(c);
      // The same id goes into the link and beside it, so that the app can send it along with the
      // order.
      const sessionId = randomUUID();
      return c.json({ data: { link: addressOf(c, `pages/setu/${sessionId}`), sessionId } });
    })
    .post('/v1/bills/orders', auth, async (c) => {
      const { amount, sessionId } = await c.req.json<{ amount?: string; sessionId?: string }>();
      const rupees = Number(amount);
      // A missing or unreadable amount becomes NaN, and NaN > 0 is false, so it is refused
      // together with zero and negative amounts. Written as rupees <= 0, the check would let NaN
      // through.
      if (state.choice('bills') === 'full' || !(rupees > 0) || !sessionId) return refuse(c);
      const { person } = c.var;
      // Goes into the payment and into the answer alike, which lets the two be matched later.
      const orderId = `order_${randomUUID()}`;
      rentDesk(state).payments.push({
        // It is no rent of theirs, so it isn't among the payments to repeat.
        payer: `${person.id}, by Setu`,
        payeeName: sessionId,
        payeeAccount: { accountType: 'UPI', upi: 'bills@setu' },
        payerName: person.name,
        categoryId: 7,
        amount: rupees,
        fee: 0,
        coupons: [],
        parts: [{ entityId: 0, entityType: 'BILL', amount: rupees }],
        gateway: 'RAZORPAY',
        gatewayOrderId: orderId,
      });
      const payerDetail = { firstName: person.name.split(' ')[0], phone: person.phone, email: person.email };
      // The amount goes out in hundredths: 1240 rupees are sent as 124000, while the stored
      // payment keeps 1240.
      return c.json({
        data: {
          initiatePaymentResponse: {
            payerDetail,
            // Other orders come in rupees.
            amount: rupees * 100,
            apiKeyId: 'stand_in_key',
            orderId,
          },
        },
      });
    });
};

/** Setu's own pages. They work without scripts. */
const pages = (state: State) =>
  new Hono()
    .get('/setu/:session', (c) =>
      c.html(
        page(
          'Your bills',
          html`<h1>Your bills</h1>
            <ul>
              ${BILLS.map(
                ({ id, name, due }) =>
                  html`<li><a href="${c.req.param('session')}/pay/${id}">${name}: pay ₹${due}</a></li>`,
              )}
            </ul>`,
        ),
      ),
    )
    .get('/setu/:session/pay/:bill', (c) => {
      const { session, bill } = c.req.param();
      const chosen = BILLS.find(({ id }) => id === bill);
      if (!chosen) return c.notFound();
      const after = addressOf(c, `pages/setu/${session}/after/${bill}`);
      // For electricity the address carries amount=1240, and postPaymentUrl leads to the after
      // page of the same session and bill.
      return c.redirect(addressOf(c, `pages/${MARKER}?amount=${chosen.due}&postPaymentUrl=${after}`));
    })
    .get(`/${MARKER}`, (c) => c.html(page('One moment', html`<p>Taking you back to the app …</p>`)))
    .get('/setu/:session/after/:bill', (c) => {
      const { session, bill } = c.req.param();
      // An order alone isn't enough. Until its payment has a paidAt, the page says that nothing is
      // paid.
      const isPaid = rentDesk(state).payments.some(
        ({ payeeName, paidAt }) => payeeName === session && paidAt !== undefined,
      );
      const name = BILLS.find(({ id }) => id === bill)?.name ?? '';
      return c.html(
        page(
          'Your bill',
          isPaid
            ? html`<h1>Paid</h1>
                <p>${name} has your money.</p>`
            : html`<h1>Not paid</h1>
                <p>${name} still waits for your money.</p>`,
        ),
      );
    });

/** Bills, which are chosen at Setu and paid here. */
export const bills = (state: State) =>
  new Hono().route('/rentpay/castrel', castrel(state)).route('/pages', pages(state));
