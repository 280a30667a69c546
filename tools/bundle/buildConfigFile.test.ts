/*
 * Runs buildConfigFile against real files in a temporary folder that is made before each test and
 * removed after it. In that folder `app` plays the repository root, and its development.json sets
 * the names that a chosen configuration must have. The tests write a configuration of their own,
 * then check the thrown message or the file whose path comes back.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { buildConfigFile } from './buildConfigFile';

let folder: string;
const write = (file: string, text: string): void => writeFileSync(path.join(folder, file), text);

beforeEach(() => {
  folder = mkdtempSync(path.join(tmpdir(), 'tavreno-config-'));
  mkdirSync(path.join(folder, 'app/config'), { recursive: true });
  write(
    'app/config/development.json',
    '{ "HOST": "a", "DSN": "", "PICTURES": { "small": "s", "large": "l" } }',
  );
});
afterEach(() => rmSync(folder, { recursive: true }));

test.each([
  ['{ "HOST": "b", "PICTURES": { "large": "x" } }', 'lacks DSN, PICTURES.small'],
  ['{ "HOST": ', 'can’t be read'],
])('%s is refused', (text, told) => {
  // This lies beside `app`, not in it, and the path is resolved against `app`: hence the `..`
  // below.
  write('own.json', text);
  expect(() => buildConfigFile(path.join(folder, 'app'), '../own.json')).toThrow(told);
});

test('a complete one may lie anywhere', () => {
  const text = '{"HOST":"b","DSN":"","PICTURES":{"small":"s","large":"l"}}';
  write('own.json', text);
  const app = path.join(folder, 'app');
  const file = buildConfigFile(app, path.join(folder, 'own.json'));
  // A file outside of the root is copied below it. The text is already as JSON.stringify writes
  // it, so the copy equals it to the letter.
  expect(file.startsWith(app)).toBe(true);
  expect(readFileSync(file, 'utf8')).toBe(text);
  expect(buildConfigFile(app)).toBe(path.join(app, 'config/development.json'));
});

test('one may build on another', () => {
  write('app/config/other.json', '{ "extends": "development.json", "HOST": "b" }');
  const file = buildConfigFile(path.join(folder, 'app'), 'config/other.json');
  expect(JSON.parse(readFileSync(file, 'utf8'))).toEqual({
    HOST: 'b',
    DSN: '',
    PICTURES: { small: 's', large: 'l' },
  });
});

test('for production it has keys of its own, and services that nobody reads along with', () => {
  const development = {
    ENV: 'development',
    A_KEY: 'dev',
    OTHER_KEY: '',
    BUNDLE_VERSION: '1',
    SERVICE_ORIGIN: '/api',
    HOST: 'a',
  };
  write('app/config/development.json', JSON.stringify(development));
  const build = (own: object): string => {
    write('app/config/own.json', JSON.stringify({ extends: 'development.json', ENV: 'production', ...own }));
    return buildConfigFile(path.join(folder, 'app'), 'config/own.json');
  };
  // OTHER_KEY equals development's too, but an empty value passes, and HOST matches neither
  // pattern. The names come in development's order, since spreading `own` over it keeps each key's
  // place.
  expect(() => build({})).toThrow(
    'A_KEY is development’s, BUNDLE_VERSION is development’s, SERVICE_ORIGIN isn’t https',
  );
  expect(() => build({ A_KEY: 'own', BUNDLE_VERSION: '2', SERVICE_ORIGIN: 'http://a.example' })).toThrow(
    'production: SERVICE_ORIGIN isn’t https',
  );
  const safe = build({ A_KEY: 'own', BUNDLE_VERSION: '2', SERVICE_ORIGIN: 'https://a.example' });
  expect(JSON.parse(readFileSync(safe, 'utf8'))).toMatchObject({ ENV: 'production', HOST: 'a' });
});
