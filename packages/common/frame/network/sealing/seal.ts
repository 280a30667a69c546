import '../../../platform/secureRandom';
import 'node-forge/lib/aes';
import 'node-forge/lib/pem';
import 'node-forge/lib/rsa';
import { buildConfig } from '../../../platform/buildConfig';

export interface SealedBody {
  /** The text under AES-CBC, as Base64. */
  data: string;
  /** The key of `data`, readable for the receiving service only. */
  key: string;
}

// The parts above gather in one record, which has types for the library's whole only.
const { asn1, cipher, pem, pki, util } = require('node-forge/lib/forge') as typeof import('node-forge');

const encrypted = (text: string, keyBytes: string): string => {
  const aes = cipher.createCipher('AES-CBC', util.createBuffer(keyBytes));
  aes.start({ iv: keyBytes.slice(0, 16) });
  aes.update(util.createBuffer(text, 'utf8'));
  aes.finish();
  return aes.output.getBytes();
};

const wrapped = (keyBytes: string): string => {
  const [publicKey] = pem.decode(buildConfig.RSA_PUBLIC_KEY);
  if (!publicKey) throw new Error('The build has no public key to seal with');
  return pki.publicKeyFromAsn1(asn1.fromDer(publicKey.body)).encrypt(keyBytes, 'RSAES-PKCS1-V1_5');
};

/**
 * Closes a text for the receiving service, which takes the vector from the key's first 16 characters.
 * Throws when it can't: nothing may go out half sealed.
 */
export const seal = (text: string, key: string): SealedBody => {
  const keyBytes = util.encodeUtf8(key);
  return { data: util.encode64(encrypted(text, keyBytes)), key: util.encode64(wrapped(keyBytes)) };
};
