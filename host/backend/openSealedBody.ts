import { createDecipheriv } from 'node:crypto';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import forge from 'node-forge';

export interface SealedBody {
  /** The request as JSON, under AES-CBC, in Base64. */
  data: string;
  /** The AES key's text under our public key, in Base64. */
  key: string;
}

// Node's own RSA refuses this padding.
const ownKey = forge.pki.privateKeyFromPem(readFileSync(path.join(__dirname, 'sealing-key.pem'), 'utf8'));

/** The request inside a sealed body. Throws when it wasn't sealed for this server. */
export const openSealedBody = <Body = unknown>({ data, key }: SealedBody): Body => {
  const keyText = ownKey.decrypt(forge.util.decode64(key), 'RSAES-PKCS1-V1_5');
  const opener = createDecipheriv(`aes-${keyText.length * 8}-cbc`, keyText, keyText.slice(0, 16));
  return JSON.parse(opener.update(data, 'base64', 'utf8') + opener.final('utf8')) as Body;
};
