/*
 * Carries out the visit actions over HTTP. Each `sellerRequest` names an action, builds a request
 * from its payload and the current state, and turns the response into store actions, an answer for
 * whoever dispatched it, or both. Booking, cancelling and answering lean on the visit that an
 * earlier reading has stored: it decides between creating and updating, and without it the latter
 * two build no request. Opening and changing hours only answer their caller and don't touch the
 * stored hours.
 */
import { catchError, forkJoin, map, mergeMap, of, type Observable } from 'rxjs';
import { AGAIN, queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { Ajax } from '@tavreno/common/frame/network/ajax';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { loginCookie } from '../../shared/loginHeader';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { chatHomeKey } from '../chatHomeKey';
import { AppointmentBookingSelector } from './appointmentBooking';
import { BOOKING_STATUS } from './VISIT_CONSTANTS';
import {
  appointmentDataFailed,
  buyerCancelAppointment,
  createAppointmentBookingSlots,
  createUpdateBuyerAppointment,
  fetchAppointmentBookingSlots,
  fetchPropertyRelatedAppointmentData,
  sellerUpdateAppointmentBooking,
  setAvailableAppointmentSlots,
  setMasterTimeSlots,
  setPropertyVisitDetail,
  updateAppointmentBookingSlots,
  type AppointmentRecord,
  type HomeHours,
  type HoursRequest,
  type MasterTimeSlots,
} from './visitActions';
import { readAppointment, readHours, readMasterSlots } from './visitAnswers';
import { visitUrls } from './visitUrls';

const { getAvailableSlots, getMasterTimeSlotsData, getPropertyAppointmentDetails } =
  AppointmentBookingSelector;

const MOVED = 'The visit has changed meanwhile. Please look at it again.';

/**
 * Prefers the back end's own wording at `response.error.msg`. A missing or empty one gives way to
 * the general phrase.
 */
const failureToast = ({ response }: HttpError) =>
  showNewToast(textOf(fieldsOf(fieldsOf(response).error).msg) || PHRASES.SOMETHING_WENT_WRONG);

const jsonAs = (state: SellerState) => ({ ...loginCookie(state), 'Content-Type': 'application/json' });

/** They never change: whoever has them asks for them no more. */
const askForMaster = (state: SellerState, ajax: Ajax): Observable<MasterTimeSlots> => {
  // The slice starts with an empty table and is cleared on sign-out, so empty means that it has to
  // be fetched. A known table is wrapped with `of`, so `forkJoin` gets its value without a
  // request.
  const known = getMasterTimeSlotsData(state);
  if (!isEmpty(known)) return of(known);
  return ajax
    .get(visitUrls.fetchMasterTimeSlots(), jsonAs(state))
    .pipe(map(({ response }) => readMasterSlots(response)));
};

const askForVisit = (groupId: string, state: SellerState, ajax: Ajax): Observable<AppointmentRecord | null> =>
  ajax
    .get(`${visitUrls.getAppointmentBookingDetail()}${queryOf({ chatId: groupId })}`, jsonAs(state))
    .pipe(map(({ response }) => readAppointment(response)));

const askForHours = (
  { propertyId, propertyType, sellerId, isSellerFlow }: HoursRequest,
  state: SellerState,
  ajax: Ajax,
): Observable<HomeHours> => {
  // A seeker asks with `openSlots` true and gets the free hours; the seller asks with false.
  const query = queryOf({
    propertyId,
    propertyType,
    sellerUuid: sellerId,
    type: 'visit',
    openSlots: !isSellerFlow,
  });
  return ajax
    .get(`${visitUrls.fetchAppointmentBookingSlots()}${query}`, jsonAs(state))
    .pipe(map(({ response }) => readHours(response)));
};

const readThread = sellerRequest({
  on: fetchPropertyRelatedAppointmentData,
  overlap: 'latest',
  // Each thread has its own entry in the store and two may be open at once, so requests are told
  // apart by thread.
  key: ({ payload }) => payload.groupId,
  retry: AGAIN,
  // `forkJoin` gives its result once all three have completed and fails as soon as one fails. The
  // hours catch their own error inside, so only the master table or the visit can fail the
  // reading.
  request: ({ payload }, state, { ajax }) =>
    forkJoin({
      timeSlotsDataById: askForMaster(state, ajax),
      visit: askForVisit(payload.groupId, state, ajax),
      // Without them the visit can still be seen.
      hours: askForHours(payload, state, ajax).pipe(catchError(() => of(undefined))),
    }).pipe(map((response) => ({ response }))),
  // The visit goes last: `VisitCard` leaves its placeholder as soon as the visit is known, and by
  // then the table that names its hour is in place. If the hours failed, those stored earlier
  // stay.
  done: ({ timeSlotsDataById, visit, hours }, { payload }) => [
    setMasterTimeSlots({ timeSlotsDataById }),
    ...(hours ? [setAvailableAppointmentSlots({ home: payload, hours })] : []),
    setPropertyVisitDetail({ groupId: payload.groupId, visit }),
  ],
  // The failure replaces the thread's entry, so a visit that was known before is dropped and the
  // card offers another try.
  failed: (error, { payload }) => [appointmentDataFailed(payload), failureToast(error)],
});

const book = sellerRequest({
  on: createUpdateBuyerAppointment,
  overlap: 'first',
  key: ({ payload }) => payload.thread.groupId,
  once: true,
  request: ({ payload }, state, { ajax }) => {
    const { thread, appointmentDate, timeSlotId } = payload;
    const visit = getPropertyAppointmentDetails(state, thread.groupId);
    const time = { appointmentDate, timeSlotId };
    // A stored visit is moved, whatever its status: only the date and the hour are sent to its id.
    if (visit) return ajax.put(visitUrls.updateAppointmentBooking(visit.id), time, jsonAs(state));
    // `propertyAppointmentSlotId` is the id of the home's whole set of hours. The chosen hour
    // itself travels as `timeSlotId`.
    const created = {
      ...time,
      pageUrl: 'buyer-appointment-booking',
      propertyAppointmentSlotId: getAvailableSlots(state, thread)?.id,
      chatId: thread.groupId,
    };
    return ajax.post(visitUrls.getAppointmentBookingDetail(), created, jsonAs(state));
  },
  answer: () => true,
  done: (answer, { payload: { thread } }) =>
    setPropertyVisitDetail({ groupId: thread.groupId, visit: readAppointment(answer) }),
  // After a 409 the thread is read again, so the seeker chooses next from fresh hours. Other
  // failures leave the store as it was.
  failed: (error, { payload: { thread } }) => [
    failureToast(error),
    // Somebody else has that hour now, say.
    ...(error.status === 409 ? [fetchPropertyRelatedAppointmentData(thread)] : []),
  ],
});

const cancel = sellerRequest({
  on: buyerCancelAppointment,
  overlap: 'first',
  key: ({ payload }) => payload.thread.groupId,
  retry: AGAIN,
  request: ({ payload: { thread } }, state, { ajax }) => {
    const visit = getPropertyAppointmentDetails(state, thread.groupId);
    return visit
      ? ajax.put(
          visitUrls.updateAppointmentBooking(visit.id),
          { status: BOOKING_STATUS.CANCELLED },
          jsonAs(state),
        )
      : undefined;
  },
  answer: () => true,
  // The visit stays in the store with whatever status the answer gives. An answer without an id
  // stores null, which the card shows as no visit.
  done: (answer, { payload: { thread } }) =>
    setPropertyVisitDetail({ groupId: thread.groupId, visit: readAppointment(answer) }),
  failed: failureToast,
});

/**
 * Compares just what matters for an answer. If the seller saw hour 3 and the seeker has since
 * moved to hour 4, the result is false; so it is when the visit is gone, as null has no id to
 * match.
 */
const isSameVisit = (one: AppointmentRecord, other: AppointmentRecord | null): boolean =>
  one.id === other?.id &&
  one.status === other.status &&
  one.appointmentDate === other.appointmentDate &&
  one.timeSlotId === other.timeSlotId;

/** The seeker may have moved or cancelled it since the seller looked: an answer counts for what they have seen. */
const answerSeeker = sellerRequest({
  on: sellerUpdateAppointmentBooking,
  overlap: 'first',
  key: ({ payload }) => payload.thread.groupId,
  once: true,
  // `seen` is the stored visit, the one the seller's card was drawn from. The visit is fetched
  // afresh first, and the update is sent only if the two agree.
  request: ({ payload: { thread, status } }, state, { ajax }) => {
    const seen = getPropertyAppointmentDetails(state, thread.groupId);
    if (!seen) return undefined;
    return askForVisit(thread.groupId, state, ajax).pipe(
      mergeMap((visit) => {
        // A mismatch isn't an error: it yields the same shape as a real answer, so `done` can
        // store the fresh visit and explain with a toast.
        if (!isSameVisit(seen, visit)) return of({ response: { visit, isAnswered: false } });
        const { id, appointmentDate, timeSlotId } = seen;
        return ajax
          .put(visitUrls.updateAppointmentBooking(id), { appointmentDate, status, timeSlotId }, jsonAs(state))
          .pipe(
            map(({ response }) => ({ response: { visit: readAppointment(response), isAnswered: true } })),
          );
      }),
    );
  },
  // False reaches `answerVisit` as its result, so the seeker gets no message about an answer that
  // wasn't given.
  answer: ({ isAnswered }) => isAnswered,
  done: ({ visit, isAnswered }, { payload: { thread } }) => [
    setPropertyVisitDetail({ groupId: thread.groupId, visit }),
    ...(isAnswered ? [] : [showNewToast(MOVED)]),
  ],
  failed: failureToast,
});

const readHomeHours = sellerRequest({
  on: fetchAppointmentBookingSlots,
  retry: AGAIN,
  // Here the hours have no catch of their own, unlike in `readThread`: they are what the caller
  // asked for, so their failure fails the whole.
  request: ({ payload }, state, { ajax }) =>
    forkJoin([askForMaster(state, ajax), askForHours(payload, state, ajax)]).pipe(
      map((response) => ({ response })),
    ),
  answer: ([, hours]) => hours,
  // Only the master table is stored. The hours go to the caller through `answer`.
  done: ([timeSlotsDataById]) => setMasterTimeSlots({ timeSlotsDataById }),
});

const openHours = sellerRequest({
  on: createAppointmentBookingSlots,
  overlap: 'first',
  // Hours being opened have no id yet, so the home identifies the request. `changeHours` can use
  // the id.
  key: ({ payload }) => chatHomeKey(payload.home),
  retry: AGAIN,
  request: ({ payload: { home, slots } }, state, { ajax }) =>
    ajax.post(
      visitUrls.fetchAppointmentBookingSlots(),
      { propertyId: home.propertyId, propertyType: home.propertyType, slots, type: 'visit' },
      jsonAs(state),
    ),
  answer: readHours,
  failed: failureToast,
});

const changeHours = sellerRequest({
  on: updateAppointmentBookingSlots,
  overlap: 'first',
  key: ({ payload }) => payload.id,
  retry: AGAIN,
  // Empty `slots` set `removeAllSlots` by themselves: a caller that passes an empty object and no
  // flag still sends true.
  request: ({ payload: { id, slots, removeAllSlots = false } }, state, { ajax }) =>
    ajax.put(
      visitUrls.updateAppointmentSlots(id),
      { removeAllSlots: removeAllSlots || isEmpty(slots), slots },
      jsonAs(state),
    ),
  answer: readHours,
  failed: failureToast,
});

/**
 * An epic built above has to be listed here to be exported with the rest.
 */
export const visitEpics: readonly AppEpic<SellerState>[] = [
  readThread,
  book,
  cancel,
  answerSeeker,
  readHomeHours,
  openHours,
  changeHours,
];
