import { createSelector } from '@reduxjs/toolkit';
import { UserSelectors } from '../../shared/UserSelectors';
import type { SubBrokerRecord } from './SubBrokerRecord';

/** Who leads the team, as one of it. */
export const getParentBroker = createSelector(
  [
    UserSelectors.getProfileUuid,
    UserSelectors.getUserName,
    UserSelectors.getUserPhoneNos,
    UserSelectors.getUserImageUrl,
  ],
  (uuid = '', name = '', number, image): SubBrokerRecord => ({
    id: uuid,
    uuid,
    name: `${name} (Myself)`,
    profile_image: image,
    phone_numbers: [{ country_code: '+91', number }],
  }),
);
