/*
 * Offers the smaller services around a rent payment: the WhatsApp setting, receipts, the identity
 * check, feedback and the chat. Receipts and raters live in containers that `state.own` finds by
 * their create function, which is how separate handlers share them. A receipt takes two steps: one
 * request stores it and answers with an address, and the page at that address reads it. Feedback
 * works in a similar way, as a sent rating ends the offer of rating reasons.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { addressOf } from '../addressOf';
import { proveIdentity } from '../data/identities';
import { EXIT_REASONS, RATING_REASONS } from '../data/rentTexts';
import { chatTurn } from '../data/supportChat';
import { loggedIn } from '../loggedIn';
import { page } from '../page';
import { personOf, type State } from '../state';

/**
 * The address and month come from the request, while `payer` is filled in from the login.
 */
interface Receipt {
  propertyAddress?: string;
  selectedMonth?: string;
  payer: string;
}

const createReceipts = () => new Map<string, Receipt>();
/** Who has rated a payment, or didn't want to. Nobody is asked again. */
const createRaters = () => new Set<string>();
/** The kind of feedback that a rating is. */
const RATING = 1;

const castrel = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  return new Hono()
    .put('/v1/tenant/update-opt-whatsapp', auth, (c) => {
      // Only the text `true` switches it on; anything else, or nothing, switches it off.
      c.var.person.onWhatsApp = c.req.query('optWhatsapp') === 'true';
      return c.json({ optWhatsapp: c.var.person.onWhatsApp });
    })
    .put('/data/v3/generate-rent-receipt/:id', auth, async (c) => {
      const id = c.req.param('id');
      const asked = await c.req.json<Omit<Receipt, 'payer'>>();
      // `payer` comes after the spread, so a payer in the body can't replace it. A second request
      // for the same id overwrites the first receipt.
      state.own(createReceipts).set(id, { ...asked, payer: c.var.person.name });
      return c.json({ data: { absoluteUrl: addressOf(c, `pages/rent-receipts/${encodeURIComponent(id)}`) } });
    })
    .post('/v2/kyc', auth, async (c) => {
      const { documentDetails = {} } = await c.req.json<{ documentDetails?: Record<string, unknown> }>();
      // `every` is true for an empty list, so the count of fields has to be checked too. A number
      // such as 12000034 fails because it contains 0000.
      const isWhole =
        Object.keys(documentDetails).length > 0 &&
        Object.values(documentDetails).every(Boolean) &&
        !String(documentDetails.number).includes('0000');
      if (isWhole) proveIdentity(state, c.var.person);
      // A document that fails is still answered with status 200; the client has to look at
      // `verified`.
      return c.json(
        isWhole
          ? { data: { verified: 1 } }
          : {
              data: { verified: 0 },
              error: { msg: 'We can’t read this document. Please check the number.' },
            },
      );
    })
    .post('/v3/rentpay/sendEmailToSupport', auth, (c) => c.json({ message: 'We’ll write to you' }))
    .get('/data/v1/rentpay/getPaymentFeedbackOptions', (c) => {
      // The query holds text, so the number is turned into text to compare. Any other type gets
      // the exit reasons, without a login.
      if (c.req.query('type') !== String(RATING)) return c.json({ data: EXIT_REASONS });
      // Read by hand and not through `auth`, so that somebody without a login gets an empty list
      // and no refusal.
      const person = personOf(state, c.req.header('tavreno-auth-token'));
      const isAsked = person && !state.own(createRaters).has(person.id);
      return c.json({ data: isAsked ? RATING_REASONS : [] });
    })
    .post('/data/v1/rentpay/:form{submitPaymentFeedback|submitNativeFeedback}', auth, async (c) => {
      const { feedback_type_id: type } = await c.req.json<{ feedback_type_id?: unknown }>();
      // The body is JSON, so here the type is compared as a number. Other feedback gets the same
      // thanks but isn't remembered.
      if (type === RATING) state.own(createRaters).add(c.var.person.id);
      return c.json({ message: 'Thank you' });
    })
    .post('/v2/chat/record-response', auth, async (c) => {
      const { optionId } = await c.req.json<{ optionId?: string }>();
      return c.json({ data: chatTurn(optionId) });
    });
};

/** The small services around a payment. */
export const support = (state: State) =>
  new Hono().route('/rentpay/castrel', castrel(state)).get('/pages/rent-receipts/:id', (c) => {
    const receipt = state.own(createReceipts).get(c.req.param('id'));
    if (!receipt) return c.notFound();
    const { payer, propertyAddress = '', selectedMonth = '' } = receipt;
    return c.html(
      page(
        'Rent receipt',
        html`<h1>Rent receipt</h1>
          <p>${payer} has paid the rent for ${selectedMonth}.</p>
          <p>${propertyAddress}</p>`,
      ),
    );
  });
