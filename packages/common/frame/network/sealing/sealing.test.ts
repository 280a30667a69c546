/*
 * Seals bodies with the app's code and opens them again with Node's own crypto and the service's
 * private key, so both ends have to agree on the format. `open` first unwraps the key, then uses
 * it to decrypt the data.
 */
import { constants, createDecipheriv, privateDecrypt } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildConfig } from '../../../platform/buildConfig';
import { encryptRequestedBody } from './encryptRequestedBody';
import type { SealedBody } from './seal';

const serviceKey = readFileSync(join(__dirname, '../../../../../host/backend/sealing-key.pem'), 'utf8');

/** What the receiving service does, with nothing of our own library. */
const open = ({ data, key }: SealedBody): { text: string; keyText: string } => {
  // With no padding mode Node hands back the whole raw block, so the padding can be checked by
  // hand.
  const block = privateDecrypt(
    { key: serviceKey, padding: constants.RSA_NO_PADDING },
    Buffer.from(key, 'base64'),
  );
  expect([...block.subarray(0, 2)]).toEqual([0, 2]);
  // The random filler holds no zero byte. The search starts at 2 because byte 0 is itself zero;
  // the key follows the next zero.
  const keyText = block.subarray(block.indexOf(0, 2) + 1).toString('utf8');
  const aes = createDecipheriv('aes-256-cbc', keyText, keyText.slice(0, 16));
  return { text: aes.update(data, 'base64', 'utf8') + aes.final('utf8'), keyText };
};

// `undefined` falls to the default `{}`, while `null` does not and is sealed as `null`.
test.each([
  ['an order', { name: 'प्रिया "P" Nair', amount: 12_500.5, note: '₹ 😀 \ud800' }],
  ['a list', [{ id: 1 }]],
  ['no body', undefined],
  ['null', null],
])('the receiving service opens %s', (_what, body) => {
  const { text, keyText } = open(encryptRequestedBody(body));
  expect(text).toBe(JSON.stringify(body === undefined ? {} : body));
  expect(keyText).toBe(buildConfig.AES_SECRET_KEY);
});

test('the same body is sealed to the same data, with a key that looks different each time', () => {
  const [one, other] = [encryptRequestedBody({ a: 1 }), encryptRequestedBody({ a: 1 })];
  expect(one.data).toBe(other.data);
  expect(one.key).not.toBe(other.key);
});

test.each([
  ['a public key that is none', { RSA_PUBLIC_KEY: 'nonsense' }, /PEM/],
  ['a key of a wrong length', { AES_SECRET_KEY: 'short' }, /key/],
])('with %s nothing is sealed', (_what, broken, message) => {
  // A fresh module registry makes the sealing code load with the broken configuration, so `doMock`
  // has to precede `require`.
  jest.isolateModules(() => {
    jest.doMock('tavreno-build-config', () => ({ ...buildConfig, ...broken }));
    const isolated = require('./encryptRequestedBody') as typeof import('./encryptRequestedBody');
    expect(() => isolated.encryptRequestedBody({ a: 1 })).toThrow(message);
  });
});
