import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { SellerState } from '../../shared/state/SellerState';
import type { ChatHome } from '../chatActions';
import { chatHomeKey } from '../chatHomeKey';
import {
  appointmentDataFailed,
  fetchPropertyRelatedAppointmentData,
  setAvailableAppointmentSlots,
  setMasterTimeSlots,
  setPropertyVisitDetail,
  type AppointmentRecord,
  type HomeHours,
  type MasterTimeSlots,
} from './visitActions';

/** What is known of a thread’s visit. */
interface KeptVisit {
  status: 'pending' | 'success' | 'error';
  /** Null when there is none. Nothing while that isn’t known. */
  propertyVisitDetail?: AppointmentRecord | null;
}

export interface AppointmentBookingState {
  masterTimeSlotsDataById: MasterTimeSlots;
  /** By the client group ids of their threads: two may be open, one above the other. */
  visits: Readonly<Record<string, KeptVisit>>;
  /** By `chatHomeKey`. */
  hours: Readonly<Record<string, HomeHours>>;
}

const start: AppointmentBookingState = { masterTimeSlotsDataById: {}, visits: {}, hours: {} };

const keepVisit = (state: AppointmentBookingState, groupId: string, visit: KeptVisit) => ({
  ...state,
  visits: { ...state.visits, [groupId]: visit },
});

/** The visits that are agreed on in chats, and when homes can be seen. */
export const appointmentBooking: Slice<AppointmentBookingState> = {
  reducer: createImmutableReducer<AppointmentBookingState>(start, (on) => {
    on(fetchPropertyRelatedAppointmentData, (state, { groupId }) =>
      keepVisit(state, groupId, { ...state.visits[groupId], status: 'pending' }),
    );
    on(appointmentDataFailed, (state, { groupId }) => keepVisit(state, groupId, { status: 'error' }));
    on(setPropertyVisitDetail, (state, { groupId, visit }) =>
      keepVisit(state, groupId, { status: 'success', propertyVisitDetail: visit }),
    );
    on(setMasterTimeSlots, (state, { timeSlotsDataById }) => ({
      ...state,
      masterTimeSlotsDataById: timeSlotsDataById,
    }));
    on(setAvailableAppointmentSlots, (state, { home, hours }) => ({
      ...state,
      hours: { ...state.hours, [chatHomeKey(home)]: hours },
    }));
  }),
  onSignOut: 'clear',
};

type State = Pick<SellerState, 'appointmentBooking'>;

export const AppointmentBookingSelector = {
  getMasterTimeSlotsData: (state: State): MasterTimeSlots => state.appointmentBooking.masterTimeSlotsDataById,
  /** How the reading of a thread’s visit stands. Nothing before it has begun. */
  getFetchingStatus: (state: State, groupId: string): KeptVisit['status'] | undefined =>
    state.appointmentBooking.visits[groupId]?.status,
  /** Null when there is none. Nothing while that isn’t known. */
  getPropertyAppointmentDetails: (state: State, groupId: string): AppointmentRecord | null | undefined =>
    state.appointmentBooking.visits[groupId]?.propertyVisitDetail,
  /** Nothing while they aren’t known. */
  getAvailableSlots: (state: State, home: ChatHome): HomeHours | undefined =>
    state.appointmentBooking.hours[chatHomeKey(home)],
};
