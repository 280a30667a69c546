import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
  bulkFlatsDeletionSuccess,
  editPropertySuccess,
  fetchSingleListing,
  initFetchPropertyDetails,
  singleListingFlatStatusUpdateSuccess,
  updateListingDataForVideoStatus,
} from '../listingActions';
import { listingKey } from '../listingKeys';
import type { ListingRecord } from '../ListingRecord';
import { updateDCFlowCompleted } from '../verification/verificationActions';
import {
  fetchNewProjectDetails,
  propertyDetailsCame,
  propertyDetailsFailed,
  propertyImagesCame,
  type OwnPhoto,
  type PagePlace,
} from './ownPageActions';

/** What a page shows of a listing or project. */
export interface PropertyDetailEntry {
  /** Nothing until it has come. */
  readonly propertyData?: ListingRecord;
  readonly images?: readonly OwnPhoto[];
  /** It didn't come the last time. */
  readonly error?: boolean;
  /** Then it isn’t there, or isn’t this seller’s. */
  readonly isGone?: boolean;
  /** The seller has changed something since it came. */
  readonly isStale?: boolean;
}

/** By sector and service, then by number. */
type PropDetails = Readonly<Record<string, Readonly<Record<string, PropertyDetailEntry>>>>;

const change = (
  state: PropDetails,
  { id, type, isCommercial }: PagePlace,
  next: PropertyDetailEntry,
): PropDetails => {
  const key = listingKey(type, isCommercial);
  return { ...state, [key]: { ...state[key], [id]: { ...state[key]?.[id], ...next } } };
};

/** Of one number, or all of them. */
const outdate = (state: PropDetails, changed?: number | string): PropDetails =>
  Object.fromEntries(
    Object.entries(state).map(([key, entries]) => [
      key,
      Object.fromEntries(
        Object.entries(entries).map(([id, entry]) => [
          id,
          changed === undefined || id === String(changed) ? { ...entry, isStale: true } : entry,
        ]),
      ),
    ]),
  );

/** The sellers' own pages of what they offer. One that was seen before shows at once. */
export const propDetails: Slice<PropDetails> = {
  reducer: createImmutableReducer<PropDetails>({}, (on) => {
    on([initFetchPropertyDetails, fetchNewProjectDetails], (state, place) =>
      change(state, place, { error: false, isStale: false }),
    );
    on(propertyDetailsCame, (state, { propertyData, ...place }) =>
      change(state, place, { propertyData, error: false }),
    );
    on(propertyDetailsFailed, (state, { isGone, ...place }) => change(state, place, { error: true, isGone }));
    on(propertyImagesCame, (state, { images, ...place }) => change(state, place, { images }));

    on([singleListingFlatStatusUpdateSuccess, bulkFlatsDeletionSuccess], (state) => outdate(state));
    on(updateDCFlowCompleted, (state, isDone) => (isDone ? outdate(state) : state));
    // That listing has changed: its lists follow, and so does its page.
    on(fetchSingleListing, (state, { id }) => outdate(state, id));
    on(editPropertySuccess, (state, { flatID }) => outdate(state, flatID));
    on(updateListingDataForVideoStatus, (state, { listingId }) => outdate(state, listingId));
  }),
  onSignOut: 'clear',
};

const getPropDetails = (state: State): Partial<PropDetails> => state?.propDetails ?? EMPTY_STATE.OBJECT;

const entryOf = (state: State, { id, type, isCommercial }: PagePlace): PropertyDetailEntry | undefined =>
  getPropDetails(state)[listingKey(type, isCommercial)]?.[id];

export const PropDetailsSelectors = {
  getPropDetails,
  /** A link doesn't tell the sector. */
  getPropertyObject: (state: State, place: PagePlace): PropertyDetailEntry => {
    const entry = entryOf(state, place);
    const other =
      place.isCommercial === undefined && !entry?.propertyData
        ? entryOf(state, { ...place, isCommercial: true })
        : undefined;
    return (other?.propertyData ? other : entry) ?? EMPTY_STATE.OBJECT;
  },
};
