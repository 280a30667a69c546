import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { uuidOf } from '../data/random';
import { loggedIn, refuse } from '../loggedIn';
import { sendCode, takeCode } from '../loginCodes';
import { profileAnswer } from '../profiles';
import { newToken, personOf, type State } from '../state';

/** Everybody's. */
const PASSWORD = 'Baner@411';

export const choices: ChoiceTable = {
  logins: {
    title: `Logins (password: ${PASSWORD})`,
    options: { '': 'open to everybody', blocked: 'blocked' },
  },
};

type Someone = State['people'][number];

interface Asked {
  phone?: string;
  email?: string;
  otp?: string;
  password?: string;
}

/** What the app looks at beside the text. */
const CODES = { notRegistered: 2, registered: 3, tooManyCodes: 4 };

/** With or without the dial code. */
const bare = (phone = ''): string => phone.replaceAll(/\D/g, '').slice(-10);

const findPerson = (state: State, { phone, email }: Asked): Someone | undefined =>
  state.people.find((person) => (phone ? person.phone === bare(phone) : email && person.email === email));

const signUp = (state: State, phone: string): Someone => {
  const id = `new-${phone}`;
  const person: Someone = {
    id,
    uuid: uuidOf('person', id),
    name: '',
    email: '',
    phone,
    city: 'Bengaluru',
    role: 'tenant',
    onWhatsApp: false,
    seenTags: new Set(),
  };
  state.people.push(person);
  return person;
};

const loginOf = (person: Someone, message: string) => ({
  message,
  login_auth_token: newToken(person),
  uuid: person.uuid,
  name: person.name,
  email: person.email,
  phone_number: person.phone,
  phone_verified: true,
});

const blocked = (c: Context) =>
  c.json({ message: 'This account is blocked. Please write to our support team.' }, 403);
const wrongCode = (c: Context) => c.json({ message: 'This code isn’t right, or it is too old' }, 400);

export const accounts = (state: State) => {
  const isBlocked = (): boolean => state.choice('logins') === 'blocked';
  return new Hono()
    .basePath('/login/api/v1')
    .post('/check-value-present', async (c) => {
      const asked = await c.req.json<Asked>();
      const byPhone = asked.phone ? findPerson(state, { phone: asked.phone }) : undefined;
      const byEmail = asked.email ? findPerson(state, { email: asked.email }) : undefined;
      return c.json({
        ...(asked.phone && {
          phone: {
            present: Boolean(byPhone),
            status: byPhone ? 'verified' : 'unverified',
            associatied_to: byPhone && 'login_user',
          },
        }),
        ...(asked.email && { email: { present: Boolean(byEmail), uuid: byEmail?.uuid } }),
      });
    })
    .post('/send-otp', async (c) => {
      const asked = await c.req.json<Asked>();
      if (isBlocked()) return blocked(c);
      const to = asked.phone ? bare(asked.phone) : asked.email;
      if (!to) return c.json({ message: 'A code needs a phone number or an e-mail address' }, 400);
      return sendCode(state, to)
        ? c.json({ message: 'The code is on its way' })
        : c.json({ message: 'Too many codes', response_code: CODES.tooManyCodes }, 429);
    })
    .post('/sign-in', async (c) => {
      const asked = await c.req.json<Asked>();
      if (isBlocked()) return blocked(c);
      const person = findPerson(state, asked);
      if (!person)
        return c.json(
          { message: 'Nobody is registered with this number', response_code: CODES.notRegistered },
          404,
        );
      if (asked.password !== undefined && asked.password !== PASSWORD)
        return c.json({ message: 'This password isn’t right' }, 400);
      if (asked.password === undefined && !takeCode(state, bare(asked.phone), asked.otp)) return wrongCode(c);
      return c.json({ data: loginOf(person, 'Successfully signed in') });
    })
    .post('/sign-up', async (c) => {
      const asked = await c.req.json<Asked>();
      const phone = bare(asked.phone);
      if (findPerson(state, { phone }))
        return c.json({ message: 'This number is registered already', response_code: CODES.registered }, 409);
      if (!takeCode(state, phone, asked.otp)) return wrongCode(c);
      return c.json({ login_details: loginOf(signUp(state, phone), 'Successfully signed up') });
    })
    .post('/truecaller-login', async (c) => {
      // The stand-in's authorisation codes are the ids of people.
      const { authorization_code: id } = await c.req.json<{ authorization_code?: string }>();
      const person = state.people.find((one) => one.id === id);
      return c.json({
        message: person
          ? loginOf(person, 'Login Authentication Successfull')
          : { message: 'Authentication Failed' },
      });
    })
    .get('/whatsapp-login', (c) => {
      // So are the sealed texts of its links.
      const person = state.people.find((one) => one.id === c.req.query('encrypted_info'));
      return c.json({ data: person ? `login_auth_token=${newToken(person)}&source=whatsapp` : '' });
    })
    .get('/user-details', loggedIn(state, 'login_auth_token'), (c) =>
      c.json(profileAnswer(state, c.var.person)),
    )
    .post('/sign-out', async (c) => {
      const { login_auth_token: token } = await c.req.json<{ login_auth_token?: string }>();
      if (!token || !personOf(state, token)) return refuse(c);
      state.endedTokens.add(token);
      return c.json({ message: 'Successfully signed out' });
    });
};
