/*
 * Keeps who works for a broker and how the broker's package is split among them. Membership stands
 * in the broker's own `team`, while those who left and the caps that were set stand in one store
 * per state, which a reset empties. `joinTeam` and `leaveTeam` change both together, `sharesOf`
 * shows the present split, and `shareOut` checks a new one in full before it stores it.
 */
import { capsOf } from './sellerCaps';
import { listingsOf } from './sellerListings';
import type { State } from './state';

type Someone = State['people'][number];
/** What somebody may have of a slot, by its field. */
type Cap = Record<string, number>;

/**
 * `state.own` finds a store by the function that makes it, so callers have to pass this very
 * constant; an inline function would get an empty store at each call.
 */
const createStore = () => ({
  /** Who has left a broker, the last one first. */
  left: new Map<string, string[]>(),
  /** By person. */
  caps: new Map<string, Cap[]>(),
});

/**
 * In the order of `state.people`, not of `team`; an id that nobody has is passed over.
 */
export const teamOf = (state: State, { team = [] }: Someone): Someone[] =>
  state.people.filter(({ id }) => team.includes(id));

export const leftOf = (state: State, { id }: Someone): Someone[] =>
  (state.own(createStore).left.get(id) ?? []).flatMap(
    (gone) => state.people.find((person) => person.id === gone) ?? [],
  );

/** Works for nobody, and nobody for them. */
export const isFree = (state: State, person: Someone): boolean =>
  person.role === 'broker' &&
  !person.team?.length &&
  !state.people.some(({ team }) => team?.includes(person.id));

/**
 * One entry for each of the `products_info`, found by its `index`.
 */
const NOTHING: readonly Cap[] = [{ listing_cap: 0, zireruzi: 0 }, { listing_cap: 0 }];

export const joinTeam = (state: State, broker: Someone, person: Someone): void => {
  const { left, caps } = state.own(createStore);
  // Without this entry `capsOfOne` would give a newcomer 12 and 2 at once, before the broker has
  // shared anything out.
  caps.set(person.id, [...NOTHING]);
  broker.team = [...(broker.team ?? []), person.id];
  // Somebody who comes back is no longer among those who left, and a later leaving lists them
  // once.
  left.set(
    broker.id,
    (left.get(broker.id) ?? []).filter((id) => id !== person.id),
  );
};

export const leaveTeam = (state: State, broker: Someone, person: Someone, successor: Someone): void => {
  const { left, caps } = state.own(createStore);
  // `listingsOf` returns a filtered copy, so changing sellers doesn't disturb the loop.
  for (const listing of listingsOf(state, person)) listing.seller = successor.id;
  broker.team = broker.team?.filter((id) => id !== person.id);
  left.set(broker.id, [person.id, ...(left.get(broker.id) ?? [])]);
  caps.delete(person.id);
};

/** What the broker's package gives. */
const columnsOf = (broker: Someone) => ({
  products_info: [
    { key: 'TAVRENO_LISTING', index: 0, name: 'Listings', total: capsOf(broker).listings },
    { key: 'TAVRENO_EXPERT_PRO', index: 1, name: 'Expert Pro', total: 10 },
  ],
  benefits_info: [{ key: 'ZIRERUZI', index: 0, name: 'Zireruzi', total: 12 }],
});

const capsOfOne = (state: State, broker: Someone, person: Someone): readonly Cap[] => {
  const known = state.own(createStore).caps.get(person.id);
  if (known) return known;
  if (person === broker) return [{ listing_cap: 20, zireruzi: 6 }, { listing_cap: 4 }];
  return [{ listing_cap: 12, zireruzi: 2 }, { listing_cap: 2 }];
};

const isOwn = (listing: { seller: string }, { id }: Someone): boolean => listing.seller === id;

/**
 * For a broker `listingsOf` yields the team's listings too; without `isOwn` they would count
 * against the broker's own cap.
 */
const liveOf = (state: State, person: Someone): number =>
  listingsOf(state, person).filter((listing) => listing.status === 'ACTIVE' && isOwn(listing, person)).length;

export const sharesOf = (state: State, broker: Someone) => ({
  meta: columnsOf(broker),
  ...Object.fromEntries(
    [...teamOf(state, broker), broker].map((person) => [
      person.uuid,
      {
        name: person.name,
        is_parent: person === broker,
        active_listings_count: liveOf(state, person),
        slot_caps: capsOfOne(state, broker, person),
      },
    ]),
  ),
});

/** Answers what is wrong, if anything. */
export const shareOut = (
  state: State,
  broker: Someone,
  caps: Readonly<Record<string, Cap[]>>,
): string | undefined => {
  const people = [broker, ...teamOf(state, broker)];
  const { products_info: products } = columnsOf(broker);
  // Whoever the request leaves out keeps their present caps, which still count towards the sums.
  const next = new Map(
    people.map((person) => [person, caps[person.uuid] ?? capsOfOne(state, broker, person)]),
  );
  // With the default caps a broker and three others use 4 + 2 + 2 + 2 = 10 of Expert Pro, which
  // just fits; a fourth makes 12 and is refused.
  for (const { index, total, name } of products) {
    const sum = [...next.values()].reduce((all, slots) => all + (slots[index]?.listing_cap ?? 0), 0);
    if (sum > total) return `Your package has ${total} for ${name}, not ${sum}`;
  }
  // A cap is the sum of a person's slots, so 12 and 2 allow 14 live listings and 15 are refused.
  // Zero passes whatever is live, and caps that weren't sent aren't checked.
  for (const [person, slots] of next) {
    const live = liveOf(state, person);
    const cap = slots.reduce((all, slot) => all + (slot.listing_cap ?? 0), 0);
    if (caps[person.uuid] && cap > 0 && cap < live) return `${person.name} has ${live} live listings already`;
  }
  // Reached after both checks have passed for everybody, so a refused split leaves the old one
  // whole.
  for (const [person, slots] of next) state.own(createStore).caps.set(person.id, [...slots]);
  return undefined;
};
