import { createAction } from '@reduxjs/toolkit';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { ListingRecord } from '../../listings/ListingRecord';

// A photographer comes to a home. Some packages include it.

type Id = number | string;

/** Where a photoshoot stands. */
export const PHOTOSHOOT_SCHEDULED = 'scheduled';
export const PHOTOSHOOT_COMPLETED = 'completed';
export const PHOTOSHOOT_CANCELLED = 'cancelled';

export interface PhotoshootRequest {
  readonly lrId: Id;
  readonly listingId: Id;
  readonly listingService: string;
  readonly bannerType: string;
  /** The home. */
  readonly title: string;
  readonly visit_start_time: string;
  readonly visit_end_time: string;
}

/** When a photographer has time: as it is read, and as it is sent. */
export interface PhotoSlot {
  readonly startTime: string;
  readonly endTime: string;
  readonly start_time: string;
  readonly end_time: string;
}

/** Whether photographers come, by city, locality and service. A locality that isn’t there is unknown. */
export type ServiceableLocalities = Readonly<
  Record<string, Readonly<Record<string, Readonly<Record<string, unknown>>>>>
>;

/** How often somebody has seen each card, by their profile. */
export type SeenInfo = Readonly<Record<string, Readonly<Record<string, number>>>>;

export const fetchLRList = createAction('FETCH_LR_LIST');
export const setLRList = createAction<{ data: readonly PhotoshootRequest[] }>('SET_LR_LIST');
export const cancleLR = createAction<{ lrId: Id }>('CANCLE_LR');

export const fetchAvailSlots = createAction<{
  listingId: Id;
  visitDate: string;
  listingService: string;
  lrId: Id;
}>('FETCH_AVAIL_SLOTS');
export const setAvailSlots = createAction<{ data: readonly PhotoSlot[] }>('SET_AVAIL_SLOTS');
export const availSlotsFailed = createAction('AVAIL_SLOTS_FAILED');
export const setSlotsFetchDate = createAction<{ selectedDate: string }>('SET_SLOT_FETCH_DATE');
/** An empty record clears it. */
export const setSelectedSlot = createAction<{ data: Partial<PhotoSlot> }>('SET_SELECTED_SLOT');

export const setPillsLoader = createAction<{ pillsLoader: boolean }>('SHOW_PILL_LODER');
export const showPillsLoader = () => setPillsLoader({ pillsLoader: true });
export const hidePillsLoader = () => setPillsLoader({ pillsLoader: false });

/** To another time. The promise gets whether it is done. */
export const rescheduleLR = createAction<
  { lrId: Id; slot: Pick<PhotoSlot, 'start_time' | 'end_time'> } & Partial<Answering<boolean>>
>('RESCHEDULED_LR');

export const setSeenCardsCount = createAction<{ seenInfo: SeenInfo }>('SET_SEEN_CARD_COUNT');

export const fetchPhotoshootServiceableLocalitiesForListings = createAction<{
  listings: readonly Partial<ListingRecord>[];
}>('FETCH_PHOTOSHOOT_SERVICEABLE_LOCALITIES_FOR_LISTINGS');
export const setPhotoshootServiceableLocalities = createAction<{ data: ServiceableLocalities }>(
  'SET_PHOTOSHOOT_SERVICEABLE_LOCALITIES',
);
