import type { ProfileOtpParams } from '@tavreno/common/domain/accounts/accountActions';
import type { ProfileDetailsParams } from '@tavreno/common/domain/accounts/details/profileDetailsParams';

export interface ProfileRoutes {
  /** What buyers and tenants see of a person … */
  PersonalProfileEdit: { source?: string; onSuccess?: () => void } | undefined;
  /** … and of a broker’s firm. */
  CompanyProfileEdit: undefined;
  /** Name, number and address of the login itself, and the way to its password. */
  EditProfileScreen: ProfileDetailsParams | undefined;
  /** Takes the code for a new number. */
  profileOtp: ProfileOtpParams;
  /** For who has only the password that was made for them. */
  CREATE_PASSWORD_SCREEN: undefined;
}
