import { getAPIUrl } from '../../shared/sellerHosts';

const at = (path: string) => (): string => getAPIUrl('chats', `appointments/${path}`);
const one =
  (path: string) =>
  (id: string): string =>
    getAPIUrl('chats', `appointments/${path}/${encodeURIComponent(id)}`);

/** Where visits are kept, and the hours for them. */
export const visitUrls = {
  fetchMasterTimeSlots: at('time-slots'),
  /** To read one, and to add one. */
  getAppointmentBookingDetail: at('bookings'),
  updateAppointmentBooking: one('bookings'),
  fetchAppointmentBookingSlots: at('slots'),
  updateAppointmentSlots: one('slots'),
};
