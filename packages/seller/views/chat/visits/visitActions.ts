import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { ChatHome } from '../chatActions';
import type { BOOKING_STATUS } from './VISIT_CONSTANTS';

/** A visit that a seeker has asked for, as the back end knows it. */
export interface AppointmentRecord extends AnswerFields {
  id: string;
  status: string;
  /** As 2024-01-05. */
  appointmentDate: string;
  timeSlotId: number;
}

/** An hour in which a home can be seen. */
export interface MasterTimeSlot extends AnswerFields {
  id: number;
  /** As 09:00 AM. */
  startTimeLabel: string;
  endTimeLabel: string;
}
export type MasterTimeSlots = Readonly<Record<string, MasterTimeSlot>>;

/** Ids of hours, by their days: 2024-01-05. */
export type DatedSlots = Readonly<Record<string, readonly number[]>>;

/** When a home can be seen. */
export interface HomeHours {
  /** Empty for a home whose seller has never opened any. */
  id: string;
  slots: DatedSlots;
}

/** Whose hours they are. */
export interface HoursRequest extends ChatHome {
  sellerId: string;
  /** They see all their hours, a seeker those that are free. */
  isSellerFlow: boolean;
}

/** The thread in which two agree on a visit. */
export interface VisitThread extends HoursRequest {
  /** Its client group id. */
  groupId: string;
}

/** All that a thread shows of its visit. */
export const fetchPropertyRelatedAppointmentData = createAction<VisitThread>(
  'FETCH_PROPERTY_RELATED_APPOINTMENT_DATA',
);
export const appointmentDataFailed = createAction<{ groupId: string }>('APPOINTMENT_DATA_FAILED');
export const setMasterTimeSlots = createAction<{ timeSlotsDataById: MasterTimeSlots }>(
  'SET_MASTER_TIME_SLOTS',
);
/** The visit of a thread, or that it has none. */
export const setPropertyVisitDetail = createAction<{ groupId: string; visit: AppointmentRecord | null }>(
  'SET_PROPERTY_APPOINTMENT_VISIT_DETAIL',
);
export const setAvailableAppointmentSlots = createAction<{ home: ChatHome; hours: HomeHours }>(
  'SET_AVAILABLE_APPOINTMENT_SLOTS',
);

// What changes a visit. Whoever asks hears whether it has come true.
type VisitChange = Answering<boolean> & { thread: VisitThread };
/** When a seeker would like to come. */
export type VisitTime = Pick<AppointmentRecord, 'appointmentDate' | 'timeSlotId'>;
export const createUpdateBuyerAppointment = createAction<VisitChange & VisitTime>(
  'CREATE_UPDATE_BUYER_APPOINTMENT',
);
export const buyerCancelAppointment = createAction<VisitChange>('BUYER_CANCEL_APPOINTMENT');
export type SellersAnswer = typeof BOOKING_STATUS.ACCEPTED | typeof BOOKING_STATUS.REJECTED;
export const sellerUpdateAppointmentBooking = createAction<VisitChange & { status: SellersAnswer }>(
  'SELLER_UPDATE_APPOINTMENT_BOOKING',
);

// The hours of a home, for its seller. Whoever asks hears what they are then.
export const fetchAppointmentBookingSlots = createAction<Answering<HomeHours> & HoursRequest>(
  'FETCH_APPOINTMENT_BOOKING_SLOTS',
);
export const createAppointmentBookingSlots = createAction<
  Answering<HomeHours> & { home: ChatHome; slots: DatedSlots }
>('CREATE_APPOINTMENT_BOOKING_SLOTS');
export const updateAppointmentBookingSlots = createAction<
  Answering<HomeHours> & { id: string; slots: DatedSlots; removeAllSlots?: boolean }
>('UPDATE_APPOINTMENT_BOOKING_SLOTS');

/** One of the seller’s active listings. */
export interface VisitHome extends ChatHome {
  title: string;
  place: string;
  price: string;
  picture: string;
}
export const fetchPropertiesListData = createAction<Answering<readonly VisitHome[]>>(
  'FETCH_PROPERTIES_LIST_DATA',
);
