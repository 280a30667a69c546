/*
 * Tests the assembled back end through its own HTTP calls, without a network: logins, what is kept
 * for each person, choices, ordered trouble, and sealed bodies. Each test that needs a back end
 * creates its own, so nothing carries over between them. People log in through the control calls,
 * which give a token without any code or password.
 */
import { constants, createCipheriv, publicEncrypt } from 'node:crypto';
import config from '../../config/development.json';
import { createBackend } from './createBackend';
import { openSealedBody } from './openSealedBody';

const send = (body: unknown, headers = {}) => ({
  method: 'POST',
  body: JSON.stringify(body),
  headers: { 'content-type': 'application/json', ...headers },
});

test('a login lasts until it is signed out', async () => {
  const backend = createBackend();
  const login = await backend.request('/api/_control/people/farah-siddiqui/login', { method: 'POST' });
  const { data } = await login.json();
  // A function, because the same request is made twice: before signing out and after.
  const profile = () =>
    backend.request('/api/login/api/v1/user-details?source=android', {
      headers: { login_auth_token: data.login_auth_token },
    });
  expect(await (await profile()).json()).toMatchObject({
    name: 'Farah Siddiqui',
    profile_types: ['Broker'],
    broker_children_profile_details: [{ name: 'Ravi Teja' }, { name: 'Sneha Reddy' }],
  });

  const signOut = () =>
    backend.request('/api/login/api/v1/sign-out', send({ login_auth_token: data.login_auth_token }));
  expect((await signOut()).status).toBe(200);
  expect((await profile()).status).toBe(401);
  // The token is already gone, so a second sign-out is told that it is unauthorized.
  expect(await (await signOut()).json()).toMatchObject({ unauthorized: true });
});

test('what a person changes is their own, and a reset forgets it', async () => {
  const backend = createBackend();
  const tokenOf = async (id: string): Promise<string> => {
    const login = await backend.request(`/api/_control/people/${id}/login`, { method: 'POST' });
    return (await login.json()).data.login_auth_token;
  };
  // Two people are logged in so that a change made for one can be seen not to touch the other.
  const [priya, arjun] = [await tokenOf('priya-nair'), await tokenOf('arjun-mehta')];
  const castrel = (path: string, token: string, method = 'GET') =>
    backend.request(`/api/rentpay/castrel/${path}`, { method, headers: { 'tavreno-auth-token': token } });
  const areOnWhatsApp = async () => {
    const answers = [priya, arjun].map((token) => castrel('data/v1/entity/tenant/logged-in', token));
    return Promise.all((await Promise.all(answers)).map(async (one) => (await one.json()).data.optWhatsapp));
  };

  await castrel('v2/tenant/update-opt-whatsapp?optWhatsapp=true', priya, 'PUT');
  expect(await areOnWhatsApp()).toEqual([true, false]);
  await backend.request('/api/_control/reset', { method: 'POST' });
  // The tokens from before the reset still find their people; only what was changed is forgotten.
  expect(await areOnWhatsApp()).toEqual([false, false]);
});

test('what a person decides at the host’s page is answered, until a reset', async () => {
  const backend = createBackend();
  const isOffered = async () =>
    (await (await backend.request('/api/rentpay/castrel/v1/services-offered')).json()).data;
  const decide = async (value: string) =>
    (await backend.request('/api/_control/choices', send({ name: 'offered', value }))).status;
  // The elements are awaited from left to right, so the choice is in place before the question is
  // asked.
  expect([await decide('nowhere'), await isOffered()]).toEqual([200, false]);
  // A value that isn't among the options is refused with 400 and leaves the earlier choice as it
  // was.
  expect(await decide('perhaps')).toBe(400);
  await backend.request('/api/_control/reset', { method: 'POST' });
  expect(await isOffered()).toBe(true);
});

test('trouble can be ordered for one path or for all', async () => {
  const backend = createBackend();
  const order = (body: object) => backend.request('/api/_control', send(body));
  const ask = async (path: string) => (await backend.request(`/api${path}`)).status;

  await order({ path: 'user-details', trouble: 'failing' });
  // The trouble strikes only paths that contain "user-details"; the other path gets the usual 404
  // for an unknown service.
  expect([await ask('/login/api/v1/user-details'), await ask('/elsewhere')]).toEqual([500, 404]);
  // Without a path it holds for all. Both orders now match user-details, and the one added last
  // wins, so the answer is HTML with which JSON.parse must fail.
  await order({ trouble: 'nonsense' });
  const answer = await (await backend.request('/api/login/api/v1/user-details')).text();
  expect(() => JSON.parse(answer)).toThrow(SyntaxError);
  // Each order is kept under its path, so the one for all and the one for user-details have to be
  // ended separately. The 401 then shows that the real route answers again, as no token was sent.
  await order({ trouble: 'none' });
  await order({ path: 'user-details', trouble: 'none' });
  expect(await ask('/login/api/v1/user-details')).toBe(401);
  expect((await order({ trouble: 'lazy' })).status).toBe(400);
});

test('a sealed body opens with the private key', () => {
  const request = { amount: 25_000, note: 'किराया' };
  const keyText = 'tavreno-test-seal-key-32-letters';
  // AES-256 needs a key of 32 bytes, and the first 16 characters of the same text serve as the
  // initialization vector. Only the key text therefore has to travel with the data.
  const cipher = createCipheriv('aes-256-cbc', keyText, keyText.slice(0, 16));
  const data = cipher.update(JSON.stringify(request), 'utf8', 'base64') + cipher.final('base64');
  const rsa = { key: config.RSA_PUBLIC_KEY, padding: constants.RSA_PKCS1_PADDING };
  // The body is encrypted with AES and only the short key text with RSA, since RSA can't take a
  // text longer than its modulus allows.
  const key = publicEncrypt(rsa, Buffer.from(keyText)).toString('base64');
  expect(openSealedBody({ data, key })).toEqual(request);
  // Something that was not encrypted with the public key must throw instead of giving a wrong
  // body.
  expect(() => openSealedBody({ data, key: data })).toThrow(Error);
});
