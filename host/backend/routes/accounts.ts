/*
 * Serves signing up, signing in and out, codes, passwords and the deletion of accounts under
 * /login/api/v1. Routes find a person by phone number, e-mail address or token, ask for proof
 * where they need it, and build the login they send back with loginOf. A code is first sent
 * through sendCodeTo and later handed to takeCode by the route that acts on it, while /verify-otp
 * only checks it. That check can leave a mark in the set of createProven, which /sign-out-others
 * needs and removes. Tokens that have ended go into state.endedTokens.
 */
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import {
  bare,
  CODES,
  findPerson,
  forgetPerson,
  isPassword,
  loginOf,
  PASSWORD,
  setPassword,
  signUp,
  wrongCode,
} from '../accountPeople';
import { loggedIn, refuse } from '../loggedIn';
import { isRightCode, sendCode, takeCode } from '../loginCodes';
import { profileAnswer } from '../profiles';
import { endOtherTokens, newToken, personOf, type State } from '../state';

/**
 * The key blocked is compared as text in isBlocked below, so renaming it here alone would switch
 * the blocking off.
 */
export const choices: ChoiceTable = {
  logins: {
    title: `Logins (password: ${PASSWORD})`,
    options: { '': 'open to everybody', blocked: 'blocked' },
  },
  passwords: {
    title: 'Passwords of those who log in',
    options: { '': 'still good', old: 'too old: they need another' },
  },
};

/**
 * The type is only a promise about the JSON: nothing checks the body when it arrives. So each
 * field is optional, and the routes have to cope with a missing one themselves.
 */
interface Asked {
  phone?: string;
  email?: string;
  otp?: string;
  password?: string;
}

/** Who may end their logins on other devices: they have proved that it is them. */
const createProven = () => new Set<string>();

const blocked = (c: Context) =>
  c.json({ message: 'This account is blocked. Please write to our support team.' }, 403);
const unknown = (c: Context) =>
  c.json({ message: 'Nobody is registered with this number', response_code: CODES.notRegistered }, 404);
const known = (c: Context) =>
  c.json({ message: 'This number is registered already', response_code: CODES.registered }, 409);

/** Logging in and out. */
export const accounts = (state: State) => {
  // A function and not a constant, so that the choice is read anew for each request and a change
  // counts at once.
  const isBlocked = (): boolean => state.choice('logins') === 'blocked';
  const auth = loggedIn(state, 'login_auth_token');

  // Shared by /send-otp and /forgot-password. The blocking comes first, so a blocked login gets
  // 403 before its number or address is even looked at.
  const sendCodeTo = (c: Context, { phone, email }: Asked) => {
    if (isBlocked()) return blocked(c);
    // The phone number wins when both are given. The code is sent under this very text, so a route
    // that takes the code must build the same one: bare(phone), or the e-mail address as it came.
    const to = phone ? bare(phone) : email;
    if (!to) return c.json({ message: 'A code needs a phone number or an e-mail address' }, 400);
    return sendCode(state, to)
      ? c.json({ message: 'The code is on its way', actual_otp_sent: true })
      : c.json({ message: 'Too many codes', response_code: CODES.tooManyCodes }, 429);
  };

  return (
    new Hono()
      .basePath('/login/api/v1')
      .post('/check-value-present', async (c) => {
        const asked = await c.req.json<Asked>();
        const byPhone = asked.phone ? findPerson(state, { phone: asked.phone }) : undefined;
        const byEmail = asked.email ? findPerson(state, { email: asked.email }) : undefined;
        // Only what was asked about is answered, as spreading a missing value adds nothing.
        // Undefined fields drop out of the JSON, so an unknown number has no associatied_to and an
        // unknown address no uuid.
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
      .post('/send-otp', async (c) => sendCodeTo(c, await c.req.json<Asked>()))
      .post('/sign-in', async (c) => {
        const asked = await c.req.json<Asked>();
        if (isBlocked()) return blocked(c);
        const person = findPerson(state, asked);
        if (!person) return unknown(c);
        // Only a missing password leads to the code. An empty one is still a password and goes to
        // isPassword.
        if (asked.password === undefined) {
          if (!takeCode(state, bare(asked.phone), asked.otp)) return wrongCode(c);
        } else if (!isPassword(state, person, asked.password))
          return c.json({ message: 'This password isn’t right' }, 400);
        return c.json({ data: loginOf(person, 'Successfully signed in') });
      })
      .post('/sign-up', async (c) => {
        const asked = await c.req.json<
          Asked & { name?: string; method?: string; user?: Asked & { name?: string } }
        >();
        // This way of signing up nests its fields under user, and its answer holds a message but
        // no login. Without a password of their own the person gets PASSWORD, the one shown in the
        // title of the choices.
        if (asked.method === 'USER_SIGNUP') {
          const { user = {} } = asked;
          if (findPerson(state, { phone: user.phone })) return known(c);
          const person = signUp(state, bare(user.phone), { name: user.name ?? '' });
          setPassword(state, person, user.password ?? PASSWORD);
          return c.json({ message: 'Successfully signed up' });
        }
        const phone = bare(asked.phone);
        // Comes before takeCode, so a number that is registered already gets its 409 whatever the
        // code is.
        if (findPerson(state, { phone })) return known(c);
        // From a contact form: nobody sent a code.
        if (asked.name && asked.otp === undefined)
          return c.json(loginOf(signUp(state, phone, { name: asked.name }), 'Successfully signed up'));
        if (!takeCode(state, phone, asked.otp)) return wrongCode(c);
        // The login sits under login_details here, while the contact form above gets it at the top
        // level. The app reads each shape at its own place, so they can't be swapped.
        return c.json({ login_details: loginOf(signUp(state, phone), 'Successfully signed up') });
      })
      .post('/verify-phone', async (c) => {
        const asked = await c.req.json<Asked>();
        const person = findPerson(state, asked);
        if (!person) return unknown(c);
        return takeCode(state, bare(asked.phone), asked.otp)
          ? c.json(loginOf(person, 'Successfully signed in'))
          : wrongCode(c);
      })
      // The code still counts for what it was asked for.
      .post('/verify-otp', auth, async (c) => {
        // The result may be true for an e-mail address or somebody else's number too. Only a right
        // code for the logged-in person's own number adds them to the proven ones, since just that
        // shows who they are.
        const { phone, email = '', otp } = await c.req.json<Asked>();
        const result = isRightCode(state, phone ? bare(phone) : email, otp);
        if (result && phone && bare(phone) === c.var.person.phone)
          state.own(createProven).add(c.var.person.id);
        return c.json({ result });
      })
      // The stand-in's tokens of other services are the ids of people too.
      .post('/verify-otpless-token', async (c) => {
        const { sessionToken } = await c.req.json<{ sessionToken?: string }>();
        // From "phone:12345" this takes "12345", and a number nobody has is signed up at once.
        // Text without that beginning, or with nothing after the colon, is compared with the ids
        // of people instead.
        const proved = /^phone:(.+)/.exec(sessionToken ?? '')?.[1];
        const person = proved
          ? (findPerson(state, { phone: proved }) ?? signUp(state, bare(proved)))
          : state.people.find((one) => one.id === sessionToken);
        // Nobody found is no error here: the answer is an empty object with status 200.
        return person ? c.json(loginOf(person, 'Successfully signed in')) : c.json({});
      })
      .post('/social-login', async (c) => {
        const person = findPerson(state, await c.req.json<Asked>());
        return person ? c.json(loginOf(person, 'Successfully signed in')) : unknown(c);
      })
      .post('/truecaller-login', async (c) => {
        // The stand-in's authorisation codes are the ids of people.
        const asked = await c.req.json<{ authorization_code?: string; authorizationCode?: string }>();
        // Two callers spell the field differently, and the spelling also decides the shape of the
        // answer below.
        const id = asked.authorization_code ?? asked.authorizationCode;
        // A call has proved a number, known or new.
        const called = /^phone:(.+)/.exec(id ?? '')?.[1];
        const person = called
          ? (findPerson(state, { phone: called }) ?? signUp(state, bare(called)))
          : state.people.find((one) => one.id === id);
        const login = person
          ? loginOf(person, 'Login Authentication Successfull')
          : { message: 'Authentication Failed' };
        // With authorizationCode the login is the whole answer, otherwise it is wrapped in
        // message. A failure takes the same path, so its text is then found at message.message,
        // and the status stays 200.
        return c.json(asked.authorizationCode === undefined ? { message: login } : login);
      })
      .get('/whatsapp-login', (c) => {
        // So are the sealed texts of its links.
        const person = state.people.find((one) => one.id === c.req.query('encrypted_info'));
        // The data is a piece of a query string and not an object, with a new token in it.
        return c.json({ data: person ? `login_auth_token=${newToken(person)}&source=whatsapp` : '' });
      })

      .post('/forgot-password', async (c) => {
        const { user = {} } = await c.req.json<{ user?: Asked }>();
        // The person is looked up first, so no code goes out to a number or address that nobody
        // has registered.
        return findPerson(state, user) ? sendCodeTo(c, user) : unknown(c);
      })
      .post('/save-password', async (c) => {
        const { user = {} } = await c.req.json<{ user?: Asked }>();
        const person = findPerson(state, user);
        if (!person) return unknown(c);
        // A missing password is refused before the code is handed to takeCode, so this mistake
        // doesn't touch the code.
        if (!user.password) return c.json({ message: 'A password is missing' }, 400);
        // Chooses between phone and e-mail as sendCodeTo does, or the code wouldn't be found under
        // the same text.
        if (!takeCode(state, user.phone ? bare(user.phone) : (user.email ?? ''), user.otp))
          return wrongCode(c);
        setPassword(state, person, user.password);
        return c.json(loginOf(person, 'Successfully signed in'));
      })

      .get('/user-details', auth, (c) => c.json(profileAnswer(state, c.var.person)))
      .get('/validate', auth, (c) => c.json({ message: 'Welcome back' }))
      .post('/sign-out', async (c) => {
        // The token comes in the body and not in a header, which is why auth isn't used for this
        // route and the next.
        const { login_auth_token: token } = await c.req.json<{ login_auth_token?: string }>();
        // Only a token that belongs to somebody gets into endedTokens.
        if (!token || !personOf(state, token)) return refuse(c);
        state.endedTokens.add(token);
        return c.json({ message: 'Successfully signed out' });
      })
      .post('/sign-out-others', async (c) => {
        const { login_auth_token: token = '' } = await c.req.json<{ login_auth_token?: string }>();
        const person = personOf(state, token);
        if (!person) return refuse(c);
        // delete tells whether the mark was there and removes it in the same step. So one proof
        // through /verify-otp pays for one call of this route, and a second call gets 403.
        if (!state.own(createProven).delete(person.id))
          return c.json({ message: 'Please show first that it is you' }, 403);
        endOtherTokens(state, person, token);
        return c.json({ message: 'Your other devices are logged out' });
      })
      .post('/delete-account', auth, (c) => {
        const { person } = c.var;
        // The code comes in the query and must be for the number of the person who is logged in,
        // not for one named in the request.
        if (!takeCode(state, person.phone, c.req.query('otp')))
          return c.json({ message: 'Invalid Otp' }, 400);
        // Ends the token of this very request. forgetPerson is given the person but not the token,
        // so that has to happen here.
        state.endedTokens.add(c.req.header('login_auth_token') ?? '');
        forgetPerson(state, person);
        return c.json({ message: 'The account will be deleted' });
      })
  );
};
