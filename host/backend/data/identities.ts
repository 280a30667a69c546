import type { State } from '../state';
import type { Person } from './people';

/** Pays only after proving who she is. Everybody else has to when the host's page says so. */
const DOUBTED = 'ananya-iyer';

const createProven = () => new Set<string>();

export const proveIdentity = (state: State, { id }: Person): void => void state.own(createProven).add(id);

export const mustProveIdentity = (state: State, { id }: Person): boolean =>
  (id === DOUBTED || state.choice('identity') === 'unknown') && !state.own(createProven).has(id);
