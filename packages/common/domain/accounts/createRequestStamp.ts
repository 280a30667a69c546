import 'node-forge/lib/md5';
import { buildConfig } from '../../platform/buildConfig';

// The part above gathers in one record, which has types for the library's whole only.
const { md } = require('node-forge/lib/forge') as typeof import('node-forge');

const hashOf = (text: string): string => md.md5.create().update(text, 'utf8').digest().toHex();

/** Headers by which the back end knows that a change to a login comes from the app, and is fresh. */
export const createRequestStamp = (): { ts: string; sp: string } => {
  const ts = String(Date.now());
  return { ts, sp: hashOf(hashOf(buildConfig.REQUEST_STAMP_TEXT) + ts) };
};
