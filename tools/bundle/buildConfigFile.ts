import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

type Values = Record<string, unknown>;

const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The names in `wanted` that `given` lacks, those of inner records with their path. */
const missingNames = (wanted: Values, given: Values): string[] =>
  Object.entries(wanted).flatMap(([name, value]) => {
    const own = given[name];
    if (own === undefined || own === null) return [name];
    if (!isRecord(value)) return [];
    return missingNames(value, isRecord(own) ? own : {}).map((inner) => `${name}.${inner}`);
  });

/** What a production build may not have from development. */
const OWN = /KEY|SECRET|STAMP|JUICY_SCORE|QUICKBLOX_APP_ID|BUNDLE_VERSION/;
const SERVICE = /_ORIGIN$|_API_ENDPOINT$|_BASE_URL$/;

/**
 * Why people may not get such a build: whoever has this repository could open what it seals, or read along, and nobody
 * could tell it from another.
 */
const faultsOf = (development: Values, values: Values): string[] => {
  if (values.ENV !== 'production') return [];
  return Object.entries(values).flatMap(([name, value]) => {
    if (OWN.test(name) && value !== '' && value === development[name]) return [`${name} is development’s`];
    return SERVICE.test(name) && !String(value).startsWith('https://') ? [`${name} isn’t https`] : [];
  });
};

/** One that `extends` another, by a path beside it, has only what it holds otherwise. */
const readValues = (file: string): Values => {
  const { extends: other, ...own } = JSON.parse(readFileSync(file, 'utf8')) as Values;
  return typeof other === 'string' ? { ...readValues(path.resolve(path.dirname(file), other)), ...own } : own;
};

/**
 * The file whose values a build carries, checked against the one for development, which names them all. One outside of
 * the repository, or one that builds on another, is written to where the bundler may read it.
 */
export const buildConfigFile = (root: string, chosen = 'config/development.json'): string => {
  const file = path.resolve(root, chosen);
  let values: Values;
  try {
    values = readValues(file);
  } catch (error) {
    throw new Error(`The build configuration can’t be read: ${(error as Error).message}`, { cause: error });
  }
  const development = readValues(path.join(root, 'config/development.json'));
  const missing = missingNames(development, values);
  if (missing.length) throw new Error(`The build configuration ${file} lacks ${missing.join(', ')}`);
  const faults = faultsOf(development, values);
  if (faults.length) throw new Error(`${file} isn’t fit for production: ${faults.join(', ')}`);
  const text = JSON.stringify(values);
  const isWhole = JSON.stringify(JSON.parse(readFileSync(file, 'utf8'))) === text;
  if (isWhole && file.startsWith(root + path.sep)) return file;

  const name = createHash('sha256').update(text).digest('hex').slice(0, 16);
  const copy = path.join(root, 'node_modules/.cache/tavreno-config', `${name}.json`);
  mkdirSync(path.dirname(copy), { recursive: true });
  writeFileSync(copy, text, { mode: 0o600 });
  return copy;
};
