/*
 * Shows payers their past payments, with filters and pages, and lets them fetch papers, cancel a
 * policy or name another account for a failed payout. Listing, papers and cancelling search only
 * the history of the logged-in person, so somebody else's order counts as not found. A paper takes
 * two steps: the document route answers with an address, and the page there finds the order by its
 * id among all people and shows it as HTML.
 */
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import { addressOf } from '../addressOf';
import {
  cancelPolicy,
  failedPayoutsOf,
  giveAccount,
  historyOf,
  isPolicyOrder,
  trialOf,
  type HistoryOrder,
} from '../data/history';
import { branchOf } from '../data/rentPayments';
import { loggedIn } from '../loggedIn';
import { page } from '../page';
import type { State } from '../state';

/**
 * The place plus 1 is the mode's id. The empty entries hold 5 to 7 free so that Wallet keeps 8;
 * the route leaves them out of its answer.
 */
const MODES = ['Debit Card', 'Credit Card', 'Net Banking', 'UPI', '', '', '', 'Wallet'];

/**
 * The keys are the kinds used in addresses, and a kind that isn't here gives a 404.
 */
const PAPERS: Readonly<Record<string, string>> = {
  receipt: 'Payment receipt',
  'fee-invoice': 'Convenience fee invoice',
  'subscription-invoice': 'Subscription fee invoice',
  certificate: 'Policy certificate',
};

const isAsked = (c: Context, order: HistoryOrder): boolean => {
  // Given values arrive as text, and the defaults for the dates let every order through.
  const { orderType = '', rentTypeIds = '', statuses = '', from = 0, to = Infinity } = c.req.query();
  // `RENT_PROTECT` isn't compared with the order's own type; `isPolicyOrder` decides.
  const isOfType = orderType === 'RENT_PROTECT' ? isPolicyOrder(order) : order.orderType === orderType;
  // An empty filter lets everything pass, and an order must pass all of them. Lists are split at
  // commas and compared entry by entry, so "1,3" finds type 3 but not 13. Both dates are
  // inclusive.
  return (
    (!orderType || isOfType) &&
    (!rentTypeIds || rentTypeIds.split(',').includes(String(order.rentTypeId))) &&
    (!statuses || statuses.split(',').includes(order.status)) &&
    order.createdAt >= Number(from) &&
    order.createdAt <= Number(to)
  );
};

/** The payments of a payer, with their papers, and what can still be done about them. */
const castrel = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  const paperOf = (c: Context, kind: string, { id }: HistoryOrder): string =>
    addressOf(c, `pages/papers/${kind}/${id}`);
  // Works on a copy, so the stored order never gets the address. Without a policy number the
  // spread adds nothing, and `docUrl` is absent.
  const toRecord = (c: Context, order: HistoryOrder) => ({
    order: { ...order, ...(order.policyNumber && { docUrl: paperOf(c, 'certificate', order) }) },
    orderStatus: order.orderStatus,
    totalAmount: order.totalAmount,
  });

  return new Hono()
    .get('/v1/transactions', auth, (c) => {
      const found = historyOf(state, c.var.person).filter((order) => isAsked(c, order));
      const start = Number(c.req.query('start') ?? 0);
      const rows = Number(c.req.query('rows') ?? 10);
      // `totalCount` counts what the filters found, not the rows sent: with 23 found, a start of
      // 10 and 10 rows, the answer holds 10 records and the total 23.
      return c.json({
        data: found.slice(start, start + rows).map((order) => toRecord(c, order)),
        totalCount: found.length,
      });
    })
    .get('/v1/transactions/payment-modes', (c) =>
      c.json({
        data: MODES.flatMap((paymentMode, index) =>
          paymentMode ? [{ paymentModeId: index + 1, paymentMode }] : [],
        ),
      }),
    )
    .get('/v1/documents/:kind/:id', auth, (c) => {
      const { kind, id } = c.req.param();
      const order = historyOf(state, c.var.person).find((one) => String(one.id) === id);
      if (!order || !PAPERS[kind]) return c.json({ message: 'There is no such paper' }, 404);
      return c.json({ data: { absoluteUrl: paperOf(c, kind, order) } });
    })
    .post('/v1/policies/:id/cancel', auth, (c) => {
      const id = c.req.param('id');
      const order = historyOf(state, c.var.person).find((one) => String(one.id) === id);
      // An unknown order and a policy that `cancelPolicy` turns down get the same answer.
      return order && cancelPolicy(state, order)
        ? c.json({ message: 'The policy is cancelled' })
        : c.json({ message: 'This policy can’t be cancelled any more' }, 400);
    })

    .get('/v1/failed-payouts', auth, (c) =>
      c.json({
        data: failedPayoutsOf(state, c.var.person).map(({ id }) => ({ transactionUuid: id })),
      }),
    )
    .get('/v1/failed-payouts/:id/penny-drop', auth, (c) =>
      c.json({ data: { status: trialOf(state, c.req.param('id')) } }),
    )
    .post('/v1/failed-payouts/:id/account', auth, async (c) => {
      const id = c.req.param('id');
      const account = await c.req.json<{ accountNumber: string; ifscCode: string }>();
      // Both checks come before `giveAccount`, so a refused request changes nothing. The payout
      // must be among the person's own failed ones, and the bank is looked up by its IFSC alone.
      if (!failedPayoutsOf(state, c.var.person).some((order) => order.id === id))
        return c.json({ message: 'This payment needs no other account' }, 400);
      if (!branchOf(account.ifscCode)) return c.json({ message: 'There is no such bank' }, 400);
      giveAccount(state, id, account);
      // The outcome isn't known yet; the `penny-drop` route reports the status from `trialOf`.
      return c.json({ data: { status: 'PENDING' } });
    });
};

/** The payer's history. */
export const transactions = (state: State) =>
  new Hono().route('/rentpay/castrel', castrel(state)).get('/pages/papers/:kind/:id', (c) => {
    const { kind, id } = c.req.param();
    const order = state.people
      .flatMap((person) => historyOf(state, person))
      .find((one) => String(one.id) === id);
    const title = PAPERS[kind];
    if (!order || !title) return c.notFound();
    const rupees = (amount: number): string => `₹${amount.toLocaleString('en-IN')}`;
    return c.html(
      page(
        title,
        html`<h1>${title}</h1>
          <p>Order ${order.orderId} of ${new Date(order.createdAt).toDateString()}</p>
          <p>${rupees(kind === 'fee-invoice' ? (order.convenienceFees ?? 0) : order.amount)}</p>`,
      ),
    );
  });
