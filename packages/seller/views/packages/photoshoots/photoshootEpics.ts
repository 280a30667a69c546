/*
 * Turns photoshoot actions into requests and the answers into further actions. Each epic gives
 * sellerRequest a function that builds the call, or returns undefined for none, and others that
 * turn the outcome into actions; where a loader is shown, begin and ended switch it. Cancelling
 * and moving don't edit the stored list but fetch it again, so it shows what the server holds.
 * Slots and coverage are reshaped or merged before they are stored.
 */
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { hideLoader, showLoader } from '../../shared/generalActions';
import { loginHeader } from '../../shared/loginHeader';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { packageUrls } from '../packageUrls';
import { getPSServiceableLocalities } from './ownerPhotoShoot';
import { PHOTOSHOOT_TEXTS } from './PHOTOSHOOT_TEXTS';
import {
  availSlotsFailed,
  cancleLR,
  fetchAvailSlots,
  fetchLRList,
  fetchPhotoshootServiceableLocalitiesForListings,
  hidePillsLoader,
  rescheduleLR,
  setAvailSlots,
  setLRList,
  setPhotoshootServiceableLocalities,
  showPillsLoader,
  type PhotoshootRequest,
  type ServiceableLocalities,
} from './photoshootActions';
import {
  extractCityAndLocalityIds,
  getLocalitiesNeedingFetch,
  mergeServiceableData,
  type CityLocalityMap,
} from './photoshootCoverage';

/**
 * The status is put in lower case to match the constants for where a photoshoot stands:
 * 'Scheduled' becomes 'scheduled'.
 */
const readPhotoshoots = (answer: unknown): PhotoshootRequest[] =>
  recordsIn(fieldsOf(fieldsOf(answer).data).photoshoots).map((one) => ({
    lrId: wordOf(one.id),
    listingId: wordOf(one.listing_id),
    listingService: textOf(one.service),
    bannerType: textOf(one.status).toLowerCase(),
    title: textOf(one.title),
    visit_start_time: textOf(one.visit_start_time),
    visit_end_time: textOf(one.visit_end_time),
  }));

const listEpic = sellerRequest({
  on: fetchLRList,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(packageUrls.photoshoots(), loginHeader(state)),
  // An empty answer dispatches nothing, so the list read last stays instead of looking as if there
  // were no photoshoots.
  done: (answer: unknown) => (isEmpty(answer) ? undefined : setLRList({ data: readPhotoshoots(answer) })),
});

const cancelEpic = sellerRequest({
  on: cancleLR,
  overlap: 'first',
  begin: () => showLoader(),
  request: ({ payload: { lrId } }, state, { ajax }) =>
    ajax.post(packageUrls.cancelPhotoshoot(), { id: lrId }, loginHeader(state)),
  // An empty answer counts as a refusal although the call went through: the toast is shown and the
  // list isn't fetched.
  done: (answer: unknown) =>
    isEmpty(answer) ? showNewToast(PHOTOSHOOT_TEXTS.CANCEL_PS_FAILED) : fetchLRList(),
  // Perhaps it is cancelled all the same: the list knows.
  failed: () => [showNewToast(PHOTOSHOOT_TEXTS.CANCEL_PS_FAILED), fetchLRList()],
  ended: () => hideLoader(),
});

const moveEpic = sellerRequest({
  on: rescheduleLR,
  overlap: 'first',
  begin: () => showLoader(),
  // The slot holds just start_time and end_time, as move has already left out the display texts.
  request: ({ payload: { lrId, slot } }, state, { ajax }) =>
    ajax.post(packageUrls.movePhotoshoot(), { id: lrId, ...slot }, loginHeader(state)),
  done: (answer: unknown) =>
    isEmpty(answer) ? showNewToast(PHOTOSHOOT_TEXTS.MOVE_PS_FAILED) : fetchLRList(),
  // Settles the promise that the reschedule screen waits for. It is the same test as in done, so
  // true goes with a fresh list and false with the toast; if the two differed, the success screen
  // could follow an error message.
  answer: (answer) => !isEmpty(answer),
  // A call that failed here may still have reached the server, so the list is fetched as well.
  failed: () => [showNewToast(PHOTOSHOOT_TEXTS.MOVE_PS_FAILED), fetchLRList()],
  ended: () => hideLoader(),
});

/**
 * With 'latest' a newer day takes over from the one asked for before, so late slots of a day
 * already left don't land under the day now shown.
 */
const slotsEpic = sellerRequest({
  on: fetchAvailSlots,
  overlap: 'latest',
  begin: () => showPillsLoader(),
  request: ({ payload: { listingId, visitDate, listingService, lrId } }, state, { ajax }) => {
    // It can’t be moved. What was asked for another home is dropped all the same.
    if (!listingId || !listingService || !lrId) return undefined;
    // Only the day is sent; the midnight that getNext7Days writes into the string is cut off.
    const query = queryOf({
      id: lrId,
      listing_id: listingId,
      service: listingService,
      date: writeTime(visitDate, 'YYYY-MM-DD'),
    });
    return ajax.get(packageUrls.photoshootSlots() + query, loginHeader(state));
  },
  // Keeps each time twice: formatted for the pill, such as '2:30 PM', and raw to be sent back
  // unchanged. A slot with an unreadable start or end is dropped, as flatMap flattens the empty
  // array away. Of three slots with one unreadable, two remain; with all three unreadable the
  // answer counts as an error. An answer that holds no slots at all is a valid empty day.
  done: (answer: unknown) => {
    const sent = recordsOf(fieldsOf(fieldsOf(answer).data).slots);
    const data = sent.flatMap((slot) => {
      const [start, end] = [textOf(slot.start_time), textOf(slot.end_time)];
      const [startTime, endTime] = [writeTime(start, 'h:mm A'), writeTime(end, 'h:mm A')];
      return startTime && endTime ? { startTime, endTime, start_time: start, end_time: end } : [];
    });
    // Else it would look as if no photographer were free.
    if (sent.length && !data.length) throw new Error('The answer has no times');
    return setAvailSlots({ data });
  },
  failed: () => availSlotsFailed(),
  ended: () => hidePillsLoader(),
});

/**
 * Collects the places of the listings and keeps those the store has no entry for.
 */
const unknownPlaces = (
  listings: Parameters<typeof extractCityAndLocalityIds>[0]['listings'],
  state: SellerState,
): CityLocalityMap =>
  getLocalitiesNeedingFetch({
    newCityLocalityMap: extractCityAndLocalityIds({ listings }),
    existingServiceableData: getPSServiceableLocalities(state),
  }).localitiesNeedingFetch;

/**
 * No overlap is named here, so the default of sellerRequest applies; several disclaimers may ask
 * at about the same time.
 */
const coverageEpic = sellerRequest({
  on: fetchPhotoshootServiceableLocalitiesForListings,
  request: ({ payload: { listings } }, state, { ajax }) => {
    // If all places are known by now, nothing is posted.
    const localities = unknownPlaces(listings, state);
    return isEmpty(localities)
      ? undefined
      : ajax.post(packageUrls.photoshootCoverage(), { localities }, loginHeader(state));
  },
  // Merged with the stored coverage because the reducer replaces the record whole. A place that
  // the answer leaves out stays unknown, so the next disclaimer mounted for it asks again.
  done: (answer: unknown, _action, state) =>
    setPhotoshootServiceableLocalities({
      data: mergeServiceableData({
        existingData: getPSServiceableLocalities(state),
        newData: fieldsOf(fieldsOf(answer).data) as ServiceableLocalities,
      }),
    }),
});

/**
 * The epics above aren't exported by themselves, so a new one has to be added here to be handed
 * on.
 */
export const photoshootEpics: readonly AppEpic<SellerState>[] = [
  listEpic,
  cancelEpic,
  moveEpic,
  slotsEpic,
  coverageEpic,
];
