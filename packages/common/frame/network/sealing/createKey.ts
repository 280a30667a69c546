import '../../../platform/secureRandom';

declare const crypto: { getRandomValues(bytes: Uint8Array): Uint8Array };

/** A key to seal with, as text: 32 hexadecimal characters that nobody can guess. */
export const createKey = (): string =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );
