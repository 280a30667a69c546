/*
 * Keeps two records for the seller: the lead pages that were fetched, and the homes sent to each
 * lead. Pages are filed by person and service and filled piece by piece as actions arrive; sent
 * homes are filed by list and person. Both are cleared on sign-out, since they hold data about
 * leads.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { ListingRecord } from '../../listings/ListingRecord';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import type { LeadRecord } from '../LeadRecord';
import {
  fetchedLeadDetailPage,
  fetchLeadDetailPage,
  leadDetailPageFailed,
  storeLeadDetailInterestedPropData,
  storeLeadDetailPropertyData,
  updateMatchingPropertiesData,
  type LeadKey,
} from './leadDetailActions';

/**
 * Fields are optional because they arrive by separate actions. Undefined leads mean no answer yet,
 * while an empty list means the lead wasn't found.
 */
interface LeadDetails {
  /** The first is the one to show. */
  leads?: readonly LeadRecord[];
  blocked?: boolean;
  matchingProperties?: readonly ListingRecord[];
  interestedProperties?: readonly ListingRecord[];
  hasFailed?: boolean;
}

type LeadDetailPages = Readonly<Record<string, LeadDetails>>;

const keyOf = ({ leadDemandUserId, service }: LeadKey): string => `${leadDemandUserId}_${service}`;

/**
 * Merges into what is there: a page with leads that is fetched again keeps them and changes
 * hasFailed alone.
 */
const change = (pages: LeadDetailPages, key: LeadKey, fields: LeadDetails): LeadDetailPages => ({
  ...pages,
  [keyOf(key)]: { ...pages[keyOf(key)], ...fields },
});

/** The leads whose pages were opened: they show at once when they are opened again. */
export const leadDetailPage: Slice<LeadDetailPages> = {
  reducer: createImmutableReducer<LeadDetailPages>({}, (on) => {
    on(fetchLeadDetailPage, (pages, key) => change(pages, key, { hasFailed: false }));
    on(leadDetailPageFailed, (pages, key) => change(pages, key, { hasFailed: true }));
    // Leaves hasFailed alone, as the fetch before it has set it to false.
    on(fetchedLeadDetailPage, (pages, { leads, blocked, ...key }) => change(pages, key, { leads, blocked }));
    on(storeLeadDetailPropertyData, (pages, { matchingProperties, ...key }) =>
      change(pages, key, { matchingProperties }),
    );
    on(storeLeadDetailInterestedPropData, (pages, { interestedProperties, ...key }) =>
      change(pages, key, { interestedProperties }),
    );
  }),
  onSignOut: 'clear',
};

type SentHomes = Readonly<Record<string, readonly ListingRecord['id'][]>>;

interface SharedProperties {
  rent: SentHomes;
  /** PGs, too. */
  buy: SentHomes;
}

/** Which homes were sent to each lead, each as often as it was. */
export const sharedMatchingProperties: Slice<SharedProperties> = {
  reducer: createImmutableReducer<SharedProperties>({ rent: {}, buy: {} }, (on) => {
    // Adds without removing duplicates: [11, 12] followed by [12] gives [11, 12, 12]. Services
    // other than rent share the buy list.
    on(updateMatchingPropertiesData, (state, { leadDemandUserId, service, selectedProperties }) => {
      const list = service === SELLER_CONSTANTS.SERVICE_RENT ? 'rent' : 'buy';
      const sent = state[list][leadDemandUserId] ?? [];
      return {
        ...state,
        [list]: { ...state[list], [leadDemandUserId]: [...sent, ...selectedProperties] },
      };
    });
  }),
  onSignOut: 'clear',
};

/**
 * One constant object, so that an unknown key gives the same reference each time and a comparison
 * by reference sees no change.
 */
const NOTHING: LeadDetails = {};

export const getLeadDetails = ({ leadDetailPage: pages }: SellerState, key: LeadKey): LeadDetails =>
  pages[keyOf(key)] ?? NOTHING;
