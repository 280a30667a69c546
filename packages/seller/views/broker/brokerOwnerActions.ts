import { createAction } from '@reduxjs/toolkit';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';

/** A time in which a broker may contact owners. */
export interface SubscriptionSlot {
  /** In milliseconds. */
  limit_till_date?: number;
}

interface OwnerSearch {
  selectedCity: CityRecord;
  service: { name: string };
  isBrokerSubscriptionActive: boolean;
  brokerOwnerListings: readonly unknown[];
}

/** A broker's search among what owners offer. */
export const setBrokerOwnerFilterData = createAction<Partial<OwnerSearch>>('SET_BROKER_OWNER_SUBS_DATA');
export const resetContactedListings = createAction('RESET_CONTACTED_LISTINGS');
export const setBrokerSlotData = createAction<readonly SubscriptionSlot[]>('SET_BROKER_SLOT_DATA');

/** Whether brokers see an owner's listings. */
export const fetchOwnerSharingStatus = createAction('FETCH_OWNER_SHARING_STATUS');
export const updateOwnerSharingStatus = createAction<{ status: boolean }>('UPDATE_OWNER_SHARING_STATUS');
export const setOwnerSharingStatus = createAction<boolean>('SET_OWNER_SHARING_STATUS');
