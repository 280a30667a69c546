import { chance } from './data/random';
import type { SearchHome } from './data/searchHomes';
import type { State } from './state';

const createHiding = () => new Set<string>();

/** Owners who don't want to be called by brokers. At first all do. */
const hiding = (state: State): Set<string> => state.own(createHiding);

export const sharesHomes = (state: State, person: { id: string }): boolean => !hiding(state).has(person.id);

export const setSharing = (state: State, person: { id: string }, isShared: boolean): void => {
  if (isShared) hiding(state).delete(person.id);
  else hiding(state).add(person.id);
};

/** Whether brokers find a home among those of owners. */
export const isSharedHome = (state: State, { id, seller }: SearchHome): boolean =>
  seller ? sharesHomes(state, { id: seller }) : chance(id, 'shared') < 0.8;
