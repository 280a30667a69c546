import type { Person } from './data/people';
import type { State } from './state';

export interface Registration {
  rera_id: string;
  /** The state in which it holds. */
  polygon_name: string;
  /** In milliseconds. */
  valid_thru: number;
  /** Where its document lies. */
  verification_link: string;
}

/** The state whose brokers are asked for their certificate. */
const ASKS = { id: 'ad438cd0e52e47608b2a', name: 'Telangana' };
const REGISTERED = 'farah-siddiqui';

const createRegistrations = () =>
  new Map<string, Registration>([
    [
      REGISTERED,
      {
        rera_id: 'A02400001234',
        polygon_name: ASKS.name,
        valid_thru: Date.UTC(2028, 2, 31, 12),
        verification_link: 'https://rera.example/A02400001234',
      },
    ],
  ]);

export const saveRegistration = (state: State, { id }: Person, registration: Registration): void => {
  state.own(createRegistrations).set(id, registration);
};

/** A broker's registrations, and in which states they work. */
export const registrationsOf = (state: State, { id, role, sellsIn }: Person) => {
  const own = role === 'broker' ? state.own(createRegistrations).get(id) : undefined;
  return {
    rera_ids: own ? [own] : [],
    operating_states: role === 'broker' && sellsIn === 'Hyderabad' ? [ASKS] : [],
  };
};
