/*
 * Checks an invite code and lists the entries of a person's passbook. The code route works without
 * a login and only tells whether the code may be used; it stores nothing. The passbook needs a
 * login and is answered in pages with the full count.
 */
import { Hono } from 'hono';
import { inviteCodeOf, passbookOf } from '../data/referrals';
import { hasPaid } from '../data/rentPayments';
import { loggedIn } from '../loggedIn';
import { personOf, type State } from '../state';

const TOKEN_HEADER = 'tavreno-auth-token';

/** Inviting friends to pay their rent here. */
export const rewards = (state: State) =>
  new Hono()
    .basePath('/rentpay')
    // Newcomers type the code before they log in.
    .post('/castrel/v1/referral/invite-code', async (c) => {
      const { code = '' } = await c.req.json<{ code?: string }>();
      const asker = personOf(state, c.req.header(TOKEN_HEADER));
      // The typed code is trimmed and put in capitals before comparing, so ' ab12 ' is looked up
      // as 'AB12'.
      const friend = state.people.find((person) => inviteCodeOf(person) === code.trim().toUpperCase());
      const refuse = (message: string) => c.json({ message }, 400);
      if (!friend) return refuse('Nobody has this invite code');
      // Without a login there is no asker, so this check and the next let newcomers through.
      if (friend === asker) return refuse('This is your own invite code');
      if (asker && hasPaid(state, asker)) return refuse('An invite code is for your first payment');
      return c.json({ data: { payReferralCode: inviteCodeOf(friend) } });
    })
    .get('/flash/v1/transaction/passbook', loggedIn(state, TOKEN_HEADER), (c) => {
      const entries = passbookOf(state, c.var.person);
      // By default the first ten entries; start=10 gives the next ten.
      const start = Number(c.req.query('start') ?? 0);
      const rows = Number(c.req.query('rows') ?? 10);
      return c.json({ data: entries.slice(start, start + rows), totalCount: entries.length });
    });
