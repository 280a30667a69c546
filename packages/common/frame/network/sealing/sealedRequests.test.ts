/*
 * Seals requests with the module under test and opens them with the receiving service's own code,
 * so both sides must agree on the format. Each call of `start` loads the module afresh and so
 * plays a new run with a new key. Answers travel the other way, sealed by the service and opened
 * by the run that asked.
 */
import { buildConfig } from '../../../platform/buildConfig';
import type { EncryptedPayload } from './sealedRequests';

interface Opened {
  body: unknown;
  seal(answer: unknown): string;
}
/** What the receiving service does. It has nothing of our own library. */
const { openSealedRequest } = require('../../../../../host/backend/openSealedBody') as {
  openSealedRequest(sent: EncryptedPayload): Opened;
};

/** Another run of the app. */
const start = (): typeof import('./sealedRequests') => {
  jest.resetModules();
  return require('./sealedRequests') as typeof import('./sealedRequests');
};

afterEach(() => jest.restoreAllMocks());

test('the key of a run is the text of 16 random bytes', () => {
  const random = jest.spyOn(globalThis.crypto, 'getRandomValues');
  // Fakes one call only, with the bytes 0 to 15, which become `00` to `0f` in the key's text. The
  // later `start()` draws real random bytes, so its key differs.
  random.mockImplementationOnce((bytes) => {
    (bytes as Uint8Array).set(Array.from({ length: 16 }, (_, index) => index));
    return bytes;
  });
  const { encryptRequestedBody, getAesKey } = start();
  const sealed = encryptRequestedBody();
  expect(getAesKey()).toBe('000102030405060708090a0b0c0d0e0f');
  expect(sealed.data).toBe('PZlrcjf9NN8pYSabG1+1bA==');
  expect(openSealedRequest(sealed).body).toEqual({});
  expect(start().getAesKey()).not.toBe(getAesKey());
});

test.each([
  ['an order', { name: 'प्रिया "P" Nair', amount: 12_500.5, note: '₹ 😀 \ud800' }],
  ['a list', [{ id: 1 }]],
  ['null', null],
])('the receiving service opens %s, whose key looks different each time', (_what, body) => {
  const { encryptRequestedBody } = start();
  const [one, other] = [encryptRequestedBody(body), encryptRequestedBody(body)];
  expect(openSealedRequest(one).body).toEqual(body);
  // Within a run, key and vector stay the same, so equal bodies give equal data. The wrapped key
  // differs because RSA padding is random.
  expect(one.data).toBe(other.data);
  expect(one.key).not.toBe(other.key);
});

test('without the services’ public key nothing is sealed', () => {
  // `doMock` acts on modules loaded afterwards, so `start` has to come after it. The mock is taken
  // away at the end for the tests that follow.
  jest.doMock('tavreno-build-config', () => ({ ...buildConfig, RSA_PUBLIC_KEY: 'nonsense' }));
  expect(() => start().encryptRequestedBody({ a: 1 })).toThrow(/PEM/);
  jest.dontMock('tavreno-build-config');
});

test('an answer opens in the run that asked, and is empty in any other', () => {
  const { encryptRequestedBody, decryptResponseData } = start();
  const answer = { name: 'प्रिया', amount: 1000.5 };
  const sealed = openSealedRequest(encryptRequestedBody({ amount: 1 })).seal(answer);
  expect(decryptResponseData(sealed)).toEqual(answer);
  // Cutting four Base64 characters removes three bytes, which leaves a length that is no whole
  // number of 16-byte blocks.
  for (const damaged of [sealed.slice(4), 'no Base64 ₹', ''])
    expect(decryptResponseData(damaged)).toEqual({});
  expect(start().decryptResponseData(sealed)).toEqual({});
});

test('a tester may read along', () => {
  const { encryptRequestedBody, decryptResponseData } = start();
  const state = { devMenu: { decryptPaymentsApi: true } } as Parameters<typeof encryptRequestedBody>[1];
  expect(encryptRequestedBody({ amount: 1 }, state)).toEqual({
    data: '{"amount":1}',
    key: '',
    isDecrypted: true,
  });
  expect(decryptResponseData('{"amount":1}', state)).toEqual({ amount: 1 });
  // With the flag on, the text is parsed as plain JSON, and a bad one throws instead of giving the
  // empty object.
  expect(() => decryptResponseData('<html>', state)).toThrow(SyntaxError);
});
