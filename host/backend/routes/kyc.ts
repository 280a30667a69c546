/*
 * Runs a seller's identity check from the request to its result. A logged-in seller asks for a
 * verification and gets the address of a page; a link on that page records the outcome and
 * redirects to the end the seller's app had named. The app then asks whether it is done, and
 * others can ask for the status by the person's uuid. The steps share one map in state, keyed by
 * the request's id.
 */
import { randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import { html, raw } from 'hono/html';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { loggedIn } from '../loggedIn';
import { page } from '../page';
import type { State } from '../state';

export const choices: ChoiceTable = {
  kyc: {
    title: 'Sellers’ e-KYC',
    options: { '': 'is offered', required: 'is required', done: 'is done already' },
  },
};

interface Verification {
  /**
   * The id of the person, not the uuid by which the status is asked for.
   */
  person: string;
  /** Where the page leads at its end, in its path. */
  end: string;
  /**
   * Stays unset until a link on the page is followed, and until then the request counts as
   * pending.
   */
  outcome?: 'passed' | 'failed';
}

const createVerifications = () => new Map<string, Verification>();

/** A browser frames the page, and hears of it only what it tells. */
const TELLS_ADDRESS = html`<script>
  ${raw(`parent.postMessage({ address: location.href }, '*');`)};
</script>`;

/**
 * The script comes before the body, so each of these pages posts its address to the framing window
 * as it loads. raw keeps html from escaping the quotes in the script.
 */
const digioPage = (title: string, body: unknown) =>
  page(title, html`${TELLS_ADDRESS}<small>Digio</small>${body}`);

/** Verifies sellers: our own services, and the pages of the one that does it. */
export const kyc = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  const verifications = () => state.own(createVerifications);
  const found = (c: Context): Verification | undefined => verifications().get(c.req.param('id') ?? '');
  // One passed request is enough, whatever became of the person's others. The choice "done" makes
  // everybody verified without a request.
  const isVerified = (person: string): boolean =>
    state.choice('kyc') === 'done' ||
    [...verifications().values()].some((one) => one.person === person && one.outcome === 'passed');

  return (
    new Hono()
      .post('/supply/api/v1/kyc/requests', auth, async (c) => {
        const { redirectionURL = '' } = await c.req.json<{ redirectionURL?: string }>();
        const requestId = randomUUID();
        verifications().set(requestId, { person: c.var.person.id, end: redirectionURL });
        return c.json({ data: { requestId, url: addressOf(c, `digio-pages/${requestId}`) } });
      })
      // What the page has seen counts, whatever the app says.
      .post('/supply/api/v1/kyc/done', auth, (c) => {
        const one = verifications().get(c.req.query('id') ?? '');
        // An unknown id, somebody else's request, a failed one and an unfinished one all read as
        // PENDING.
        const isDone = one?.person === c.var.person.id && one.outcome === 'passed';
        return c.json({ data: isDone ? 'SUCCESS' : 'PENDING' });
      })
      .get('/supply/api/v1/kyc/status', (c) => {
        // Works without a login. The uuid has to be turned into a person first, because
        // verifications hold the id; an unknown uuid is simply not verified.
        const person = state.people.find(({ uuid }) => uuid === c.req.query('user_uuid'));
        return c.json({
          isUserVerified: person !== undefined && isVerified(person.id),
          isKycRequired: state.choice('kyc') === 'required',
        });
      })
      .get('/digio-pages/:id', (c) => {
        if (!found(c)) return c.notFound();
        const answer = (outcome: string) => `${c.req.path}/${outcome}`;
        return c.html(
          digioPage(
            'Verify yourself',
            html`<h1>Verify yourself with Aadhaar</h1>
              <p>We ask the authority whether it is you. Tavreno hears only whether it is.</p>
              <p><a href="${answer('passed')}">It’s me</a></p>
              <p><a href="${answer('failed')}">My details are wrong</a></p>`,
          ),
        );
      })
      .get('/digio-pages/:id/:outcome{passed|failed}', (c) => {
        const one = found(c);
        if (!one) return c.notFound();
        // The outcome is stored before the redirect, so the app can already ask for it when it
        // sees the end page. Following the other link later overwrites it.
        one.outcome = c.req.param('outcome') === 'passed' ? 'passed' : 'failed';
        // The status is added with a question mark, so end has to be a path without a query of its
        // own: "digio/kyc-flow-completed" gets "?status=passed".
        return c.redirect(addressOf(c, `${one.end}?status=${one.outcome}`));
      })
      .get('/digio/kyc-flow-completed', (c) =>
        c.html(
          digioPage(
            'Thank you',
            html`<h1>Thank you</h1>
              <p>You can go back to the app.</p>`,
          ),
        ),
      )
  );
};
