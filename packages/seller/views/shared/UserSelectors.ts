import {
  createIsPaidProfile,
  UserSelectors as CommonSelectors,
  getProfileObject,
} from '@tavreno/common/domain/accounts/UserSelectors';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';

type State = Parameters<typeof getProfileObject>[0];

/** Who is logged in, as the seller app sees them. */
export const UserSelectors = {
  ...CommonSelectors,
  getProfile: getProfileObject,
  getIsOwner: (state: State): boolean => CommonSelectors.getUserType(state) === USER_TYPE.OWNER_PC,
  getIsPaidProfile: createIsPaidProfile('is_paid_profile'),
};
