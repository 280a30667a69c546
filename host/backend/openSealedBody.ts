import { createCipheriv, createDecipheriv } from 'node:crypto';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import forge from 'node-forge';

export interface SealedBody {
  /** The request as JSON, under AES-CBC, in Base64. */
  data: string;
  /** The AES key's text under our public key, in Base64. */
  key: string;
  /** A tester has turned the sealing off: `data` is the JSON itself. */
  isDecrypted?: boolean;
}

// Node's own RSA refuses this padding.
const ownKey = forge.pki.privateKeyFromPem(readFileSync(path.join(__dirname, 'sealing-key.pem'), 'utf8'));

/** The request inside a sealed body, and the way to seal the answer for its sender. Throws when it isn't for us. */
export const openSealedRequest = <Body = unknown>({ data, key, isDecrypted }: SealedBody) => {
  if (isDecrypted)
    return { body: JSON.parse(data) as Body, seal: (answer: unknown) => JSON.stringify(answer) };
  const keyText = ownKey.decrypt(forge.util.decode64(key), 'RSAES-PKCS1-V1_5');
  const cipher = [`aes-${keyText.length * 8}-cbc`, keyText, keyText.slice(0, 16)] as const;
  const opener = createDecipheriv(...cipher);
  return {
    body: JSON.parse(opener.update(data, 'base64', 'utf8') + opener.final('utf8')) as Body,
    seal: (answer: unknown): string => {
      const sealer = createCipheriv(...cipher);
      return sealer.update(JSON.stringify(answer), 'utf8', 'base64') + sealer.final('base64');
    },
  };
};

export const openSealedBody = <Body = unknown>(sent: SealedBody): Body => openSealedRequest<Body>(sent).body;
