import 'node-forge/lib/sha256';

const { md } = require('node-forge/lib/forge') as typeof import('node-forge');

/** Tells one login from another without keeping its token. */
export const digestOf = (token: string): string =>
  token && md.sha256.create().update(token, 'utf8').digest().toHex();
