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
  /** With the leads of all services. */
  readonly leadsRevamp: SubBrokerMap;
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

/** How many leads each of the team has in a service … */
export const updateLeadsCountSubBroker = createAction<{
  subBrokersData: SubBrokerMap;
  service: keyof ByService;
}>('UPDATE_LEADS_COUNT_SUB_BROKER');
/** … and in all of them. */
export const updateLeadsCountSubBrokerRevamp = createAction<{ subBrokersData: SubBrokerMap }>(
  'UPDATE_LEADS_COUNT_SUB_BROKER_REVAMP',
);

const NOBODY: ByService = { rent: {}, buy: {}, pg: {} };

/** What is told overwrites, all else stays. */
const merge = (known: SubBrokerMap, told: SubBrokerMap): SubBrokerMap => ({
  ...known,
  ...Object.fromEntries(Object.entries(told).map(([uuid, person]) => [uuid, { ...known[uuid], ...person }])),
});

/** Who has left the team is gone. */
const keepTeam = (known: SubBrokerMap, team: SubBrokerMap): SubBrokerMap =>
  Object.fromEntries(Object.entries(known).filter(([uuid]) => uuid in team));

export const subBrokers: Slice<SubBrokersState> = {
  reducer: createImmutableReducer<SubBrokersState>(
    { leads: NOBODY, leadsRevamp: {}, listings: NOBODY },
    (on) => {
      on(initSubBrokersData, (state, maps) => ({
        ...state,
        leads: {
          rent: maps.subBrokersDataToStoreLeadsRent,
          buy: maps.subBrokersDataToStoreLeadsBuy,
          pg: maps.subBrokersDataToStoreLeadsPG,
        },
        leadsRevamp: keepTeam(state.leadsRevamp, maps.subBrokersDataToStoreLeadsBuy),
        listings: {
          rent: maps.subBrokersDataToStoreListingsRent,
          buy: maps.subBrokersDataToStoreListingsBuy,
          pg: maps.subBrokersDataToStoreListingsPG,
        },
      }));
      on(updateListingCountSubBroker, (state, { subBrokersData, service }) => ({
        ...state,
        listings: { ...state.listings, [service]: subBrokersData },
      }));
      on(updateLeadsCountSubBroker, (state, { subBrokersData, service }) => ({
        ...state,
        leads: { ...state.leads, [service]: merge(state.leads[service], subBrokersData) },
      }));
      on(updateLeadsCountSubBrokerRevamp, (state, { subBrokersData }) => ({
        ...state,
        leadsRevamp: merge(state.leadsRevamp, subBrokersData),
      }));
    },
  ),
  onSignOut: 'clear',
};
