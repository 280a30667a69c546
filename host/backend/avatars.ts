import type { Context } from 'hono';
import { addressOf } from './addressOf';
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
