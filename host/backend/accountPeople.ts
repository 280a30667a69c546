import type { Context } from 'hono';
import { uuidOf } from './data/random';
import { newToken, type State } from './state';

/** Everybody's, until they choose another. */
export const PASSWORD = 'Baner@411';

export type Someone = State['people'][number];

const createPasswords = () => new Map<string, string>();
/** Who has signed up by a code, and has only the password that was made for them. */
const createStrangersToTheirs = () => new Set<string>();
/** Who has replaced theirs when everybody had to. */
const createRenewed = () => new Set<string>();

export const isPassword = (state: State, { id }: Someone, password: string): boolean =>
  password === (state.own(createPasswords).get(id) ?? PASSWORD);

export const hasRandomPassword = (state: State, { id }: Someone): boolean =>
  state.own(createStrangersToTheirs).has(id);

export const mustReplacePassword = (state: State, { id }: Someone): boolean =>
  state.choice('passwords') === 'old' && !state.own(createRenewed).has(id);

export const setPassword = (state: State, { id }: Someone, password: string): void => {
  state.own(createStrangersToTheirs).delete(id);
  state.own(createRenewed).add(id);
  state.own(createPasswords).set(id, password);
};

/** With or without the dial code. */
export const bare = (phone = ''): string => phone.replaceAll(/\D/g, '').slice(-10);

export const findPerson = (
  state: State,
  { phone, email }: { phone?: string; email?: string },
): Someone | undefined =>
  state.people.find((person) => (phone ? person.phone === bare(phone) : email && person.email === email));

export const signUp = (state: State, phone: string, told: Partial<Someone> = {}): Someone => {
  const id = `new-${phone}`;
  const person: Someone = {
    name: '',
    email: '',
    city: 'Bengaluru',
    role: 'tenant',
    onWhatsApp: false,
    seenTags: new Set(),
    ...told,
    id,
    uuid: uuidOf('person', id),
    phone,
  };
  state.people.push(person);
  state.own(createStrangersToTheirs).add(id);
  return person;
};

/** Nobody knows them any more: their number is new to whoever asks. */
export const forgetPerson = (state: State, person: Someone): void => {
  state.people.splice(state.people.indexOf(person), 1);
  state.own(createPasswords).delete(person.id);
};

export const loginOf = (person: Someone, message: string) => ({
  message,
  login_auth_token: newToken(person),
  uuid: person.uuid,
  name: person.name,
  email: person.email,
  phone_number: person.phone,
  phone_verified: true,
});

/** What the app looks at beside the text. */
export const CODES = { notRegistered: 2, registered: 3, tooManyCodes: 4 };

export const wrongCode = (c: Context) => c.json({ message: 'This code isn’t right, or it is too old' }, 400);
