/*
 * Checks that damaged login records read as nobody logged in and don't block a later login.
 */
import { storedUser, storeUser } from './appStorage';

const COMMON = 'tavreno\\persist:common';
const asha = { data: { login_auth_token: 'asha.1' } };

// A fresh Map for each case keeps one case's login out of the next.
beforeEach(() => {
  const entries = new Map<string, string>();
  Object.assign(globalThis, {
    localStorage: {
      getItem: (name: string) => entries.get(name) ?? null,
      setItem: (name: string, text: string) => entries.set(name, text),
    },
  });
});

// Damage at each level: the outer text, its type, the inner text, its type, and a token that isn't
// text.
test.each([
  '{"user',
  'null',
  '{"user":"null"}',
  '{"user":"{\\"data\\":{\\"login_auth"}',
  '{"user":"{\\"data\\":{\\"login_auth_token\\":5}}"}',
])('with %s stored nobody is logged in, and somebody can log in', (record) => {
  localStorage.setItem(COMMON, record);
  expect(storedUser()).toBeUndefined();
  storeUser(asha);
  expect(storedUser()).toMatchObject(asha);
});
