import { createAction } from '@reduxjs/toolkit';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import type { SearchedService } from '@tavreno/common/domain/places/placeActions';
import type { FilterParams, FilterSecondaryKeys } from '@tavreno/common/domain/search/FilterParams';

/** A time in which a broker may contact owners. */
export interface SubscriptionSlot {
  is_active?: boolean;
  /** Sees what owners offer a day before the others. */
  is_exclusive?: boolean;
  /** In milliseconds. It stays when the slot has run out. */
  limit_till_date?: number;
}

/** A broker's search among what owners offer. */
export interface OwnerSearch {
  selectedCity: CityRecord;
  service: SearchedService | null;
  /** A page of the search is open: places are picked for it. */
  isBrokerSubscriptionActive: boolean;
  /** What is searched. */
  filterParams: FilterParams;
}

/** With an empty list of homes, the search begins afresh. */
type OwnerSearchChange = Partial<OwnerSearch> & { brokerOwnerListings?: readonly never[] };

export const setBrokerOwnerFilterData = createAction<OwnerSearchChange>('SET_BROKER_OWNER_SUBS_DATA');
/** What the next page of homes has to say again. */
export const keepOwnerSearchKeys = createAction<FilterSecondaryKeys>('KEEP_OWNER_SEARCH_KEYS');

export const fetchOwnerSearchCount = createAction<{ params: FilterParams }>('FETCH_OWNER_SEARCH_COUNT');
export const setOwnerSearchCount = createAction<number>('SET_OWNER_SEARCH_COUNT');

export const fetchBrokerSlotData = createAction('FETCH_BROKER_SLOT_DATA');
export const setBrokerSlotData = createAction<readonly SubscriptionSlot[]>('SET_BROKER_SLOT_DATA');
/** Asks that somebody calls about another slot. */
export const fetchBrokerOpportunityDetails = createAction<{ onSuccess: () => void }>(
  'FETCH_BROKER_OPPORTUNITY_DETAILS',
);

/** Which home a broker wants its owner's number for. */
export interface ContactedHome {
  property_id: string;
  service: string;
}

/** Asks for an owner's number, which may cost a contact. `onFailure`: the broker has none left. */
export const createContactedBroker = createAction<{ body: ContactedHome; onFailure: () => void }>(
  'CREATE_CONTACTED_BROKER',
);
/** The numbers of owners, by the ids of their homes. */
export const storeOwnerNumbers = createAction<Readonly<Record<string, string>>>('STORE_OWNER_NUMBERS');
export const ownerContactEnded = createAction<{ propertyId: string; isTold: boolean }>('OWNER_CONTACT_ENDED');

export const resetContactedListings = createAction('RESET_CONTACTED_LISTINGS');
/** How many homes for sale and for rent the contacted owners have. */
export const setContactedOwnersData = createAction<{ buy: number; rent: number }>(
  'SET_CONTACTED_OWNERS_DATA',
);
export const fetchTotalContactedCount = createAction('FETCH_TOTAL_CONTACTED_COUNT');
export const setContactedOwnersCount = createAction<number>('SET_CONTACTED_OWNER_COUNT');

/** Whether brokers see an owner's listings. */
export const fetchOwnerSharingStatus = createAction('FETCH_OWNER_SHARING_STATUS');
export const updateOwnerSharingStatus = createAction<{ status: boolean }>('UPDATE_OWNER_SHARING_STATUS');
export const setOwnerSharingStatus = createAction<boolean>('SET_OWNER_SHARING_STATUS');
