import type { UserRecord } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { PartialSellerState as State } from './state/SellerState';
import { UserSelectors } from './UserSelectors';

type Profile = UserRecord['profile'];

/** They have told where they sell. */
export const isCityPresent = (profile: Profile): boolean =>
  !isEmpty(fieldsOf(profile?.profile_details).operating_cities);

/** They have told who they are. What that takes depends on their role. */
export const isProfileComplete = (
  userType: string | undefined,
  name: string | undefined,
  profile: Profile,
): boolean => {
  const { firm_name, in_business_since, project_name } = fieldsOf(profile?.profile_details);
  const needed: Readonly<Record<string, readonly unknown[]>> = {
    [USER_TYPE.OWNER_PC]: [name],
    [USER_TYPE.BROKER_PC]: [name, firm_name, in_business_since],
    [USER_TYPE.BUILDER_PC]: [project_name, firm_name, in_business_since],
  };
  return !needed[userType ?? '']?.some(isEmpty);
};

/** Whoever is logged in and has told all that begins on the seller home, everybody else at the login. */
export const isReadyToSell = (state: State): boolean => {
  const { isLoggedIn, userType, data } = UserSelectors.getUser(state);
  return (
    Boolean(isLoggedIn) &&
    isCityPresent(data?.profile) &&
    isProfileComplete(userType, data?.name, data?.profile)
  );
};
