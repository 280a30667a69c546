import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../frame/state/createImmutableReducer';

/** Somebody of a broker's team, and how much they have. */
export interface SubBroker {
  name: string;
  profile_uuid: string;
  imageUrl?: string;
  count: number;
}

/** By profile id. */
export type SubBrokerMap = Readonly<Record<string, SubBroker>>;
type ByService = Readonly<Record<'rent' | 'buy' | 'pg', SubBrokerMap>>;

/** A broker's team, with the leads and the listings that each of them has. */
export interface SubBrokersState {
  readonly leads: ByService;
  readonly listings: ByService;
}

export interface WithSubBrokers {
  subBrokers: SubBrokersState;
}

export const initSubBrokersData = createAction<{
  subBrokersDataToStoreLeadsRent: SubBrokerMap;
  subBrokersDataToStoreLeadsBuy: SubBrokerMap;
  subBrokersDataToStoreLeadsPG: SubBrokerMap;
  subBrokersDataToStoreListingsRent: SubBrokerMap;
  subBrokersDataToStoreListingsBuy: SubBrokerMap;
  subBrokersDataToStoreListingsPG: SubBrokerMap;
}>('INIT_SUB_BROKERS_DATA');

/** The team with the number of listings that each has in a service. */
export const updateListingCountSubBroker = createAction<{
  subBrokersData: SubBrokerMap;
  service: keyof ByService;
}>('UPDATE_LISTINGS_COUNT_SUB_BROKER');

const NOBODY: ByService = { rent: {}, buy: {}, pg: {} };

export const subBrokers: Slice<SubBrokersState> = {
  reducer: createImmutableReducer<SubBrokersState>({ leads: NOBODY, listings: NOBODY }, (on) => {
    on(initSubBrokersData, (_state, maps) => ({
      leads: {
        rent: maps.subBrokersDataToStoreLeadsRent,
        buy: maps.subBrokersDataToStoreLeadsBuy,
        pg: maps.subBrokersDataToStoreLeadsPG,
      },
      listings: {
        rent: maps.subBrokersDataToStoreListingsRent,
        buy: maps.subBrokersDataToStoreListingsBuy,
        pg: maps.subBrokersDataToStoreListingsPG,
      },
    }));
    on(updateListingCountSubBroker, ({ leads, listings }, { subBrokersData, service }) => ({
      leads,
      listings: { ...listings, [service]: subBrokersData },
    }));
  }),
  onSignOut: 'clear',
};
