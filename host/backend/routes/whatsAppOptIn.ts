/*
 * Reads and sets the `onWhatsApp` flag of people in the shared state. Only setting it needs a
 * login.
 */
import { Hono } from 'hono';
import { bare, findPerson } from '../accountPeople';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

/** Who wants our messages in WhatsApp. */
export const whatsAppOptIn = (state: State) =>
  new Hono()
    .basePath('/notification/api/v1/whatsapp')
    .get('/optin-status', (c) => {
      // A number that nobody has counts as unsubscribed.
      const isOn = findPerson(state, { phone: c.req.query('number') })?.onWhatsApp;
      return c.json({ subscription_status: isOn ? 'subscribed' : 'unsubscribed' });
    })
    .post('/optin', loggedIn(state, 'login_auth_token'), async (c) => {
      const { phone } = await c.req.json<{ phone?: string }>();
      // People can switch on only their own number; another one gets the same answer but changes
      // nothing.
      if (bare(phone) === c.var.person.phone) c.var.person.onWhatsApp = true;
      return c.json({ message: 'You get our messages' });
    });
