/*
 * Keeps, for each contacted home, its state and the sellers whose numbers came with the contact.
 * New contacts and the back end's list are both merged in by `contacted`; the functions below read
 * the entries back and give an empty answer for a home that has none. Writing and reading have to
 * agree on the key: the listing's id within a project, otherwise the home's.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import {
  storeContactedProperties,
  updateIsPropContacted,
  type ContactedHome,
  type ContactedSeller,
} from './contactActions';

type Id = string | number;

/** What a person has done with a home. */
interface FlatEntry {
  /** As its card says it. */
  state: string;
  sellers: readonly ContactedSeller[];
}

/** By the id of the home, or of the listing within a project. */
export type FlatState = Readonly<Record<string, FlatEntry>>;

export const CONTACTED = 'CONTACTED';

const contacted = (
  state: FlatState,
  { id, isProjectListing, projectListingId, sellers = [] }: ContactedHome,
): FlatState => {
  const key = String(isProjectListing && projectListingId ? projectListingId : id);
  const known = state[key]?.sellers ?? [];
  // A seller is recognised by the number. If A and B are known and B comes again, the result is
  // the new B followed by A. An empty list of sellers leaves the known ones as they were.
  const others = known.filter(({ phone }) => !sellers.some((seller) => seller.phone === phone));
  // New sellers go first, and `getSavedSellerContact` reads the first one, so it gives the number
  // that came last.
  return { ...state, [key]: { state: CONTACTED, sellers: [...sellers, ...others] } };
};

export const flatState: Slice<FlatState> = {
  reducer: createImmutableReducer<FlatState>({}, (on) => {
    on(updateIsPropContacted, contacted);
    on(storeContactedProperties, (state, { homes }) => homes.reduce(contacted, state));
  }),
  stored: { key: 'flatState' },
  onSignOut: 'clear',
};

/** `contactId`: of the listing within a project, which goes before the home's own. */
export const isPropertyStateContacted = (state: FlatState, id: Id, contactId: Id | null = null): boolean =>
  state[contactId ?? id]?.state === CONTACTED;

/**
 * One shared list, so that asking again about an unknown home returns the same object and
 * comparisons by reference see no change.
 */
const NOBODY: readonly ContactedSeller[] = [];

/**
 * Only null or undefined falls back to the home's id here.
 */
export const getSavedSellers = (
  state: FlatState,
  id: Id,
  contactId: Id | null = null,
): readonly ContactedSeller[] => state[contactId ?? id]?.sellers ?? NOBODY;

export const getSavedSellerContact = (
  state: FlatState,
  id: Id,
  contactId: Id | null = null,
): string | undefined => getSavedSellers(state, id, contactId)[0]?.phone;

/** Empty for a home with which nothing was done. */
export const getFlatState = ({
  id,
  flatState: state,
  isProjectListing = false,
  projectListingId = '',
}: {
  id: Id;
  flatState: FlatState;
  isProjectListing?: boolean;
  /**
   * An empty listing id, the default, falls back to the home's id.
   */
  projectListingId?: Id;
}): string => state[isProjectListing && projectListingId ? projectListingId : id]?.state ?? '';

export const hasSavedSellerNumber = ({
  flatState: state,
  id,
  fltcntId = null,
}: {
  flatState: FlatState;
  id: Id;
  fltcntId?: Id | null;
}): { hasSavedContact: boolean; sellerContact: string | undefined } => {
  // Both are checked, because a home can be contacted without a number: the back end may list it
  // with no sellers.
  const sellerContact = getSavedSellerContact(state, id, fltcntId);
  return {
    hasSavedContact: isPropertyStateContacted(state, id, fltcntId) && Boolean(sellerContact),
    sellerContact,
  };
};
