/*
 * Checks the stamp's headers against a hash worked out separately with Node's own MD5.
 */
import { createHash } from 'node:crypto';
import { createRequestStamp } from './createRequestStamp';

jest.mock('tavreno-build-config', () => ({ REQUEST_STAMP_TEXT: 'a text of 23 characters' }));

const md5 = (text: string): string => createHash('md5').update(text).digest('hex');

test('a stamp is sealed with the time at which it was made', () => {
  // The clock must stand still, because the time is also part of the hashed text.
  jest.useFakeTimers({ now: 1_800_000_000_123 });
  const ts = '1800000000123';
  expect(createRequestStamp()).toEqual({ ts, sp: md5(md5('a text of 23 characters') + ts) });
});
