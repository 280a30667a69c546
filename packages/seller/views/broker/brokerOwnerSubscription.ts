/*
 * Holds what the app knows of a broker and owners: the search with its filters and count, the
 * subscription slots, owners' numbers with the state of asking for them, and an owner's own choice
 * to share. Actions change it through one reducer, and selectors read it with a fallback to the
 * initial state. A number is asked for with `createContactedBroker`, kept by `storeOwnerNumbers`,
 * and the asking is closed by `ownerContactEnded`.
 */
import { createSelector } from '@reduxjs/toolkit';
import { freshFilters } from '@tavreno/common/domain/search/getFilterConfig';
import type { FilterParams, FilterSecondaryKeys } from '@tavreno/common/domain/search/FilterParams';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import type { PartialSellerState as State } from '../shared/state/SellerState';
import {
  createContactedBroker,
  keepOwnerSearchKeys,
  ownerContactEnded,
  setBrokerOwnerFilterData,
  setBrokerSlotData,
  setContactedOwnersCount,
  setContactedOwnersData,
  setOwnerSearchCount,
  setOwnerSharingStatus,
  storeOwnerNumbers,
  type OwnerSearch,
  type SubscriptionSlot,
} from './brokerOwnerActions';

/** How it stands with an owner's number that isn't known yet. */
export type NumberRequest = 'asking' | 'failed';

interface BrokerOwnerSubscription extends OwnerSearch {
  /**
   * Set by `keepOwnerSearchKeys`; a search that begins afresh resets the filters and the count,
   * but not this.
   */
  keysObj: FilterSecondaryKeys;
  /** How many homes the search would find. Below 0, they aren't counted yet. */
  totalSearchCount: number;
  /**
   * The order counts: the banner takes the end of the time from the first slot.
   */
  slotData: readonly SubscriptionSlot[];
  /** By the ids of homes, as the next. */
  ownerNumbers: Readonly<Record<string, string>>;
  /**
   * No entry, or undefined, means that nothing is being asked and nothing has failed. The number
   * itself stands in `ownerNumbers`.
   */
  numberRequests: Readonly<Record<string, NumberRequest | undefined>>;
  buyLeadCount: number;
  rentLeadCount: number;
  totalContactedCount: number;
  /** An owner's listings are shown to brokers. */
  ownerSharingStatus: boolean;
}

/** A search that has just begun: its service's own filters, and the places of the one before. */
export const beginOwnerSearch = (
  serviceName: string = SERVICE_TYPE.BUY_LC,
  { city_uuid, base = [] }: FilterParams = {},
): FilterParams => ({ ...freshFilters(serviceName), serviceName, city_uuid, base });

/** The number of homes while nobody has counted them. */
export const UNCOUNTED = -1;

/**
 * Serves twice: the reducer starts from it, and `reader` falls back to it where the slice or a
 * field is missing.
 */
const initial: BrokerOwnerSubscription = {
  selectedCity: {},
  service: null,
  isBrokerSubscriptionActive: false,
  filterParams: beginOwnerSearch(),
  keysObj: {},
  totalSearchCount: UNCOUNTED,
  slotData: [],
  ownerNumbers: {},
  numberRequests: {},
  buyLeadCount: 0,
  rentLeadCount: 0,
  totalContactedCount: 0,
  ownerSharingStatus: false,
};

/** A broker's subscription to what owners offer. */
export const brokerOwnerSubscription: Slice<BrokerOwnerSubscription> = {
  reducer: createImmutableReducer(initial, (on) => {
    // `brokerOwnerListings` is a signal and isn't stored, so it is taken out before the other
    // fields are merged.
    on(setBrokerOwnerFilterData, (state, { brokerOwnerListings, ...fields }) => {
      const next = { ...state, ...fields };
      // An empty list is truthy: `[]` goes on to begin the search afresh, while leaving the field
      // out ends here with a plain merge.
      if (!brokerOwnerListings) return next;
      // Built from `next`, so a service or city sent in the same action counts already. `base`
      // isn't handed on and becomes `[]`, and `filterParams` sent along are overwritten. Without a
      // service, the default name applies.
      const filterParams = beginOwnerSearch(next.service?.name, { city_uuid: next.selectedCity.uuid });
      return { ...next, totalSearchCount: UNCOUNTED, filterParams };
    });
    on(keepOwnerSearchKeys, (state, keysObj) => ({ ...state, keysObj }));
    on(setOwnerSearchCount, (state, totalSearchCount) => ({ ...state, totalSearchCount }));
    on(setBrokerSlotData, (state, slotData) => ({ ...state, slotData }));
    on(createContactedBroker, (state, { body: { property_id: id } }) => ({
      ...state,
      numberRequests: { ...state.numberRequests, [id]: 'asking' },
    }));
    // Merged by home: numbers of other homes stay, and a newer one replaces the old one of the
    // same home.
    on(storeOwnerNumbers, (state, numbers) => ({
      ...state,
      ownerNumbers: { ...state.ownerNumbers, ...numbers },
    }));
    // Success clears the mark and doesn't store the number; a failure stays until the home is
    // asked for again.
    on(ownerContactEnded, (state, { propertyId, isTold }) => ({
      ...state,
      numberRequests: { ...state.numberRequests, [propertyId]: isTold ? undefined : 'failed' },
    }));
    on(setContactedOwnersData, (state, { buy, rent }) => ({
      ...state,
      buyLeadCount: buy,
      rentLeadCount: rent,
    }));
    on(setContactedOwnersCount, (state, totalContactedCount) => ({ ...state, totalContactedCount }));
    on(setOwnerSharingStatus, (state, ownerSharingStatus) => ({ ...state, ownerSharingStatus }));
  }),
  onSignOut: 'clear',
};

export const isActiveSlotData = (slots: readonly SubscriptionSlot[] = []): boolean =>
  slots.some(({ is_active: isActive }) => isActive === true);

/** Whoever has such a slot sees new homes a day before the others. */
export const isExclusive = (slots: readonly SubscriptionSlot[] = []): boolean =>
  slots.some(({ is_active: isActive, is_exclusive: isFirst }) => isActive === true && isFirst === true);

const getBrokerOwnerSubscription = (state: State): Partial<BrokerOwnerSubscription> =>
  state?.brokerOwnerSubscription ?? initial;

/**
 * `??` replaces just null and undefined, so a stored 0 or false comes back as it is. The fallback
 * is the same object at each call, so a comparison by reference sees no change.
 */
const reader =
  <Name extends keyof BrokerOwnerSubscription>(name: Name) =>
  (state: State): BrokerOwnerSubscription[Name] =>
    (getBrokerOwnerSubscription(state)[name] ?? initial[name]) as BrokerOwnerSubscription[Name];

export const getSlotData = reader('slotData');
export const getBrokerService = reader('service');
export const getSelectedCity = reader('selectedCity');
export const getOwnerSearchFilters = reader('filterParams');
export const getOwnersSearchCount = reader('totalSearchCount');
export const getBuyCount = reader('buyLeadCount');
export const getRentCount = reader('rentLeadCount');
export const getContactedCount = reader('totalContactedCount');
export const getOwnerSharingStatus = reader('ownerSharingStatus');

export const getIsBrokerSlotActive = (state: State): boolean => isActiveSlotData(getSlotData(state));

/** Also once the last slot has run out: then it is time for another. */
const shouldShowBrokerOwnerSubscriptionBanner = createSelector([getSlotData], (slots) => {
  // With no slots, `{}` stands in and there is no end. The date isn't compared with today: an
  // inactive first slot with the limit 1000 shows the banner, one with 0 or without a limit
  // doesn't.
  const [{ limit_till_date: end } = {} as SubscriptionSlot] = slots;
  return isActiveSlotData(slots) || Number(end ?? 0) > 0;
});

export const BrokerOwnerSubscriptionSelector = {
  getBrokerOwnerSubscription,
  getBrokerOwnerSlotData: getSlotData,
  getIsBrokerSlotActive,
  shouldShowBrokerOwnerSubscriptionBanner,
};

/** The number of a home's owner, once a broker has it. */
export const getOwnerNumber = (state: State, propertyId: string): string | undefined =>
  getBrokerOwnerSubscription(state).ownerNumbers?.[propertyId];

/**
 * After an end with `isTold` this is undefined again, just as before the asking; `getOwnerNumber`
 * is what tells the two apart.
 */
export const getNumberRequest = (state: State, propertyId: string): NumberRequest | undefined =>
  getBrokerOwnerSubscription(state).numberRequests?.[propertyId];
