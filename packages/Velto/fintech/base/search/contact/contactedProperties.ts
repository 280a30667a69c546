/*
 * Remembers when a home was contacted, in one table per kind. A contact just made, one set by
 * another action and the back end's list all go through `add`, which writes one time under one id.
 * The list is merged into what is known instead of replacing it. The tables are stored under their
 * own key and cleared at sign-out.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { setContactedProperty } from '../filters/seekerActions';
import type { SavedHome } from '../places/shortlistActions';
import { savedHomeOf } from '../saved/savedHomeOf';
import { storeContactedProperties, updateIsPropContacted, type ContactedHome } from './contactActions';

type Times = Readonly<Record<string, number>>;

/** The homes whose sellers a person has contacted, with the time, by kind and id. */
export interface ContactedPropertiesState {
  rent: Times;
  resale: Times;
  project: Times;
  projectListingIds: Times;
}

/**
 * Besides being the empty start, its keys are the kinds that `add` accepts.
 */
const NONE: ContactedPropertiesState = { rent: {}, resale: {}, project: {}, projectListingIds: {} };

/**
 * A listing within a project has a table of its own, as its id is not the project's. Without a
 * listing id the home goes by its type.
 */
const kindOf = ({ type, isProjectListing, projectListingId }: SavedHome): string =>
  isProjectListing && projectListingId ? 'projectListingIds' : type;

const add = (
  state: ContactedPropertiesState,
  { timestamp = Date.now(), ...home }: ContactedHome,
): ContactedPropertiesState => {
  const kind = kindOf(home);
  // A type without a table, such as "flatmate", changes nothing. `hasOwn` also keeps out inherited
  // names like "constructor".
  if (!Object.hasOwn(NONE, kind)) return state;
  const id = String(kind === 'projectListingIds' ? home.projectListingId : home.id);
  // The last write wins: a home contacted again gets the new time under the same id, and the other
  // entries are copied over.
  return { ...state, [kind]: { ...state[kind as keyof ContactedPropertiesState], [id]: timestamp } };
};

export const contactedProperties: Slice<ContactedPropertiesState> = {
  reducer: createImmutableReducer<ContactedPropertiesState>(NONE, (on) => {
    on(updateIsPropContacted, add);
    on(setContactedProperty, (state, { item }) => {
      // A missing item is read as an empty record, and if no home comes out of it the state stays
      // the same object.
      const home = savedHomeOf((item ?? {}) as Readonly<Record<string, unknown>>);
      return home ? add(state, home) : state;
    });
    // What was contacted a moment ago the back end may not tell yet.
    on(storeContactedProperties, (state, { homes }) => homes.reduce(add, state));
  }),
  stored: { key: 'contactedProperties' },
  onSignOut: 'clear',
};

/** The ids of a kind, the one contacted last first. */
export const latestContacted = (times: Times): string[] =>
  Object.entries(times)
    .toSorted(([, one], [, other]) => other - one)
    .map(([id]) => id);
