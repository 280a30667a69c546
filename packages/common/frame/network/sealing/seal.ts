import '../../../platform/secureRandom';
import 'node-forge/lib/pem';
import 'node-forge/lib/rsa';
import { buildConfig } from '../../../platform/buildConfig';
import { encryptText } from './aesText';

export interface SealedBody {
  /** The text under AES-CBC, as Base64. */
  data: string;
  /** The key of `data`, readable for the receiving service only. */
  key: string;
}

// The parts above gather in one record, which has types for the library's whole only.
const { asn1, pem, pki, util } = require('node-forge/lib/forge') as typeof import('node-forge');

const wrapped = (key: string): string => {
  const [publicKey] = pem.decode(buildConfig.RSA_PUBLIC_KEY);
  if (!publicKey) throw new Error('The build has no public key to seal with');
  return util.encode64(
    pki.publicKeyFromAsn1(asn1.fromDer(publicKey.body)).encrypt(util.encodeUtf8(key), 'RSAES-PKCS1-V1_5'),
  );
};

/** Closes a text for the receiving service. Throws when it can't: nothing may go out half sealed. */
export const seal = (text: string, key: string): SealedBody => ({
  data: encryptText(text, key),
  key: wrapped(key),
});
