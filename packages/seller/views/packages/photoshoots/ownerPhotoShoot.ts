/*
 * Keeps the photoshoot state of the seller store and the selectors that read it. Screens and epics
 * dispatch actions, the reducer copies their payloads in, and components read the result through
 * the selectors. A request for slots empties the old list and resets the failure before its answer
 * comes. The selectors take a partial state and fall back to a default while the slice is absent.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
  availSlotsFailed,
  fetchAvailSlots,
  setAvailSlots,
  setLRList,
  setPillsLoader,
  setPhotoshootServiceableLocalities,
  setSeenCardsCount,
  setSelectedSlot,
  setSlotsFetchDate,
  type PhotoshootRequest,
  type PhotoSlot,
  type SeenInfo,
  type ServiceableLocalities,
} from './photoshootActions';

interface OwnerPhotoShootState {
  listData: readonly PhotoshootRequest[];
  /**
   * Empty before an answer as well as when nobody is free; pillsLoader and haveSlotsFailed tell
   * these cases apart.
   */
  availSlots: readonly PhotoSlot[];
  haveSlotsFailed: boolean;
  /** The day whose slots are shown. */
  slotFetchDate: string;
  /**
   * An empty record means that nothing is chosen.
   */
  selectedSlot: Partial<PhotoSlot>;
  pillsLoader: boolean;
  cardSeenInfo: SeenInfo;
  serviceableLocalities: ServiceableLocalities;
}

/** The photoshoots of an owner’s homes, and what it takes to move one. */
export const ownerPhotoShoot: Slice<OwnerPhotoShootState> = {
  reducer: createImmutableReducer<OwnerPhotoShootState>(
    {
      listData: [],
      availSlots: [],
      haveSlotsFailed: false,
      slotFetchDate: new Date().toISOString(),
      selectedSlot: {},
      pillsLoader: false,
      cardSeenInfo: {},
      serviceableLocalities: {},
    },
    (on) => {
      on(setLRList, (state, { data }) => ({ ...state, listData: data }));
      // Those of another day are gone.
      on(fetchAvailSlots, (state) => ({ ...state, availSlots: [], haveSlotsFailed: false }));
      // The list needs no change, since fetchAvailSlots has already emptied it; that action also
      // resets this flag for the next try.
      on(availSlotsFailed, (state) => ({ ...state, haveSlotsFailed: true }));
      on(setAvailSlots, (state, { data }) => ({ ...state, availSlots: data }));
      // Stores the date and nothing else. Clearing the slot and fetching the new ones are actions
      // of their own, which showDay dispatches together with this one.
      on(setSlotsFetchDate, (state, { selectedDate }) => ({ ...state, slotFetchDate: selectedDate }));
      on(setSelectedSlot, (state, { data }) => ({ ...state, selectedSlot: data }));
      on(setPillsLoader, (state, { pillsLoader }) => ({ ...state, pillsLoader }));
      // Merges by the outer key only. With { p1: { a: 1, b: 2 } } stored, a payload of { p1: { a:
      // 2 } } leaves { p1: { a: 2 } }, so the sender has to include all counts under a key.
      on(setSeenCardsCount, (state, { seenInfo }) => ({
        ...state,
        cardSeenInfo: { ...state.cardSeenInfo, ...seenInfo },
      }));
      // Replaces the whole record, so coverageEpic merges the known places in before it dispatches
      // this.
      on(setPhotoshootServiceableLocalities, (state, { data }) => ({
        ...state,
        serviceableLocalities: data,
      }));
    },
  ),
  onSignOut: 'clear',
};

/**
 * The shared constant gives the same array at each call; a fresh one would look like a change to
 * the selector hook and cause needless renders.
 */
export const getPhotoShootList = (state: State): readonly PhotoshootRequest[] =>
  state?.ownerPhotoShoot?.listData ?? EMPTY_STATE.ARRAY;
export const getAvailPhotoSlotsList = (state: State): readonly PhotoSlot[] =>
  state?.ownerPhotoShoot?.availSlots ?? EMPTY_STATE.ARRAY;
export const getHaveSlotsFailed = (state: State): boolean => state?.ownerPhotoShoot?.haveSlotsFailed ?? false;
/**
 * The current moment in ISO form, with milliseconds and a Z, equals none of the strings from
 * getNext7Days.
 */
export const getSelectedSlotFetchDate = (state: State): string =>
  state?.ownerPhotoShoot?.slotFetchDate ?? new Date().toISOString();
export const getSelectedSlot = (state: State): Partial<PhotoSlot> =>
  state?.ownerPhotoShoot?.selectedSlot ?? EMPTY_STATE.OBJECT;
export const getPillsLoader = (state: State): boolean => state?.ownerPhotoShoot?.pillsLoader ?? false;
export const getCardsSeenCount = (state: State): SeenInfo =>
  state?.ownerPhotoShoot?.cardSeenInfo ?? EMPTY_STATE.OBJECT;
export const getPSServiceableLocalities = (state: State): ServiceableLocalities =>
  state?.ownerPhotoShoot?.serviceableLocalities ?? EMPTY_STATE.OBJECT;
