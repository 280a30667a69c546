import 'node-forge/lib/aes';

// The part above gathers in one record, which has types for the library's whole only.
const { cipher, util } = require('node-forge/lib/forge') as typeof import('node-forge');

/** The vector is the key's first 16 characters, as the services have it. */
const vectorOf = (keyBytes: string): string => keyBytes.slice(0, 16);

/** A text under AES-CBC, as Base64. */
export const encryptText = (text: string, key: string): string => {
  const keyBytes = util.encodeUtf8(key);
  const aes = cipher.createCipher('AES-CBC', util.createBuffer(keyBytes));
  aes.start({ iv: vectorOf(keyBytes) });
  aes.update(util.createBuffer(text, 'utf8'));
  aes.finish();
  return util.encode64(aes.output.getBytes());
};

/** Throws when it isn't a text under this key. */
export const decryptText = (data: string, key: string): string => {
  const keyBytes = util.encodeUtf8(key);
  const aes = cipher.createDecipher('AES-CBC', util.createBuffer(keyBytes));
  aes.start({ iv: vectorOf(keyBytes) });
  aes.update(util.createBuffer(util.decode64(data)));
  if (!aes.finish()) throw new Error('The text is sealed with another key');
  return util.decodeUtf8(aes.output.getBytes());
};
