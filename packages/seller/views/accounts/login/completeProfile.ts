/*
 * Turns what the last card of a sign-up has gathered into the body of a profile edit.
 * `profileEditOf` builds the whole, and `firmDetails` adds the part that brokers and builders
 * have. The type of user decides which names the fields get, so a wrong type sends the right
 * answers under the wrong keys.
 */
import type { LoginProfileEdit } from '@tavreno/common/domain/accounts/accountActions';
import type { OwnerDetails } from '@tavreno/common/domain/accounts/gateway/LoginDetailsCard';
import { phoneOS } from '@tavreno/common/platform/platform';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { NewPassword } from '../password/passwordRules';

const { OWNER, TYPE_BROKER, TYPE_BUILDER, TYPE_USER } = SELLER_CONSTANTS;

/** What somebody tells of themselves at the end of their sign-up. Builders give their project's name. */
export interface ToldProfile extends OwnerDetails {
  /**
   * Required by the type for everybody, but it is sent just for those with a firm.
   */
  firmName: string;
  inBusinessSince?: Date;
  isInterestedInPackages: boolean;
  /**
   * Left out of the request unless a password is needed.
   */
  passwords: NewPassword;
}

/**
 * A type that isn't known yet counts as having no firm.
 */
export const hasFirm = (userType: string | undefined): boolean =>
  userType === TYPE_BROKER || userType === TYPE_BUILDER;

const firmDetails = (userType: string | undefined, told: ToldProfile): object => {
  if (!hasFirm(userType)) return {};
  const { name, email, firmName, inBusinessSince, isInterestedInPackages } = told;
  const shared = {
    firm_name: firmName,
    interested_in_paid_packages: isInterestedInPackages,
    utm_source: Analytics.EVENT_CATEGORY.SELLER_DASHBOARD,
    utm_medium: phoneOS(),
  };
  // For 9 March 2015 a broker sends the number 2015, a builder the text '2015-03-09'. A builder's
  // name and email go in here too, as those of the project and the firm.
  return userType === TYPE_BROKER
    ? { ...shared, in_business_since: Number(writeTime(inBusinessSince, 'YYYY')) }
    : {
        ...shared,
        project_name: name,
        firm_email: email,
        in_business_since: writeTime(inBusinessSince, 'YYYY-MM-DD'),
      };
};

/** The same under the back end's names, for which owners are users with a flag. */
export const profileEditOf = (
  userType: string | undefined,
  told: ToldProfile,
  needsPassword: boolean,
): LoginProfileEdit => {
  // An owner goes out as `TYPE_USER` with `is_owner: true`; other types keep their own name and
  // get no flag. Spreading `false` adds nothing, which is how the optional keys below stay out of
  // the body.
  const isOwner = userType === OWNER;
  const { password, confirmation } = told.passwords;
  return {
    userdata: {
      ...(userType !== TYPE_BUILDER && { name: told.name }),
      ...(needsPassword && { password, confirm_password: confirmation }),
      profiles_attributes: {
        profile_details: { ...firmDetails(userType, told) },
        profile_type: isOwner ? TYPE_USER : userType,
        email_params: {},
        ...(isOwner && { is_owner: true }),
      },
    },
    source: LOGIN_CONSTANTS.SOURCE_USERDETAILS_SCREEN,
  };
};
