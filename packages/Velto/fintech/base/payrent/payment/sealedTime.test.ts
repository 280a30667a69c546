/*
 * Checks that a key sealed under the build's key opens again, and that Node's own cipher can read
 * the time sealed with it.
 */
import { createDecipheriv } from 'node:crypto';
import { encryptText } from '@tavreno/common/frame/network/sealing/aesText';
import { getPocAESKey } from '@tavreno/common/platform/buildConfig';
import { createEncryptedTimeString, decryptRemoteAesKey } from './sealedTime';

test('the time is sealed under the key that the remote configuration brings', () => {
  const key = 'the-key-of-the-upi-check-32-long';
  const abTesting = { pocAESEncryptedKey: encryptText(key, getPocAESKey()) };
  const opened = decryptRemoteAesKey({ abTesting });
  // The key has 32 characters, as aes-256 needs, and its first 16 serve as the IV.
  const service = createDecipheriv('aes-256-cbc', key, key.slice(0, 16));
  const time = service.update(createEncryptedTimeString(opened), 'base64', 'utf8') + service.final('utf8');
  expect(Math.abs(Date.now() - Number(time))).toBeLessThan(5000);
  expect(() => decryptRemoteAesKey({ abTesting: { pocAESEncryptedKey: 'nonsense' } })).toThrow(/key/);
});
