import { randomUUID } from 'node:crypto';
import { createHomes } from './data/homes';
import { createOrders } from './data/orders';
import { PEOPLE, type Person } from './data/people';

/** How a request is answered in place of the usual: late, with a failure, with something that isn’t JSON, or with nothing. */
export const TROUBLES = ['slow', 'failing', 'nonsense', 'empty'] as const;
export type Trouble = (typeof TROUBLES)[number];

/** A person, with what they change while the server runs. */
const withOwnSettings = (person: Person) => ({
  ...person,
  onWhatsApp: false,
  /** Ids of the services whose tag they have seen. */
  seenTags: new Set<number>(),
});

const fresh = () => {
  const now = Date.now();
  const homes = createHomes(now);
  return {
    people: PEOPLE.map(withOwnSettings),
    homes,
    orders: createOrders(homes, now),
    endedTokens: new Set<string>(),
    /** By a part of the address; the empty text stands for every request. */
    troubles: new Map<string, Trouble>(),
    /** What a person at the host's page decided, by the choice's name. */
    chosen: new Map<string, string>(),
    records: new Map<unknown, unknown>(),
  };
};

/** What the services know. It lives as long as the server, or until it is reset. */
export const createState = () => {
  const data = fresh();
  return {
    ...data,
    reset(): void {
      Object.assign(this, fresh());
    },
    /** Empty for what usually happens. */
    choice(name: string): string {
      return this.chosen.get(name) ?? '';
    },
    /** What one feature keeps: made when it is first asked for, and anew after a reset. */
    own<Value>(create: () => Value): Value {
      if (!this.records.has(create)) this.records.set(create, create());
      return this.records.get(create) as Value;
    },
  };
};

export type State = ReturnType<typeof createState>;

/** A token names its person, so that a login outlives a restart of the server, and its time. */
export const newToken = ({ id }: Person): string => `${id}.${Date.now()}.${randomUUID()}`;

const createOnlyLogins = () => new Map<string, { token: string; since: number }>();

/** Ends a person's logins on all other devices. */
export const endOtherTokens = (state: State, { id }: Person, token: string): void => {
  state.own(createOnlyLogins).set(id, { token, since: Date.now() });
};

const isEnded = (state: State, token: string): boolean => {
  const [id = '', time] = token.split('.');
  const only = state.own(createOnlyLogins).get(id);
  const isOther = only !== undefined && token !== only.token && !(Number(time) > only.since);
  return isOther || state.endedTokens.has(token);
};

export const personOf = (state: State, token: string | undefined): State['people'][number] | undefined =>
  token && !isEnded(state, token) ? state.people.find(({ id }) => id === token.split('.')[0]) : undefined;
