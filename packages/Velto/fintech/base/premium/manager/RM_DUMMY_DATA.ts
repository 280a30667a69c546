import type { RmDetails } from '../state/buyerTypes';

/** Nobody: what a manager’s card looks like, for who hasn’t one. */
export const RM_DUMMY_DATA: RmDetails = {
  orderId: 12004523,
  name: 'Isha',
  phoneNumber: '9000000000',
  conciergeId: '00000000-0000-4000-8000-000000000000',
  email: 'isha@example.com',
  avgRating: 4,
  todayAvailability: 'Isha is online',
  availabilityIconColor: '#55D6A7',
  conciergeImageUrl: '',
  assignmentStatus: 'SUCCESS',
  conciergeMetaData: [
    { imageUrl: '', text: 'Speaks English and hindi' },
    { imageUrl: '', text: '2.0 Years Experience' },
  ],
  rmChangeAllowed: true,
  requestCallbackEnabled: true,
};
