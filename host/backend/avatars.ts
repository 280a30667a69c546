import type { Context } from 'hono';
import { addressOf, BACK_END_PATH } from './addressOf';
import type { Person } from './data/people';
import type { State } from './state';

const NAMES = ['ananya', 'rohit', 'meera', 'karthik', 'farhan'];

/** The pictures to choose from. */
export const avatars = (c: Context): string[] =>
  NAMES.map((name) => addressOf(c, `pictures/landing/person-${name}.webp`));

const createChosen = () => new Map<string, string>();

/** Empty for who has chosen none. */
export const avatarOf = (state: State, { id }: Person): string => state.own(createChosen).get(id) ?? '';

export const chooseAvatar = (state: State, { id }: Person, picture: string): void => {
  state.own(createChosen).set(id, picture);
};

/** Those of the known sellers who have one from the start. */
const OWN: Readonly<Record<string, string>> = { 'arjun-mehta': 'rohit', 'farah-siddiqui': 'meera' };

/** Of a profile, with a word in its place that whoever shows it replaces by a size. */
export const pictureOf = (state: State, person: Person): string => {
  const own = OWN[person.id];
  const first = own && `${BACK_END_PATH}/pictures/landing/person-${own}.webp?size=version`;
  return avatarOf(state, person) || (first ?? '');
};
