import type { UserRecord } from '../../../frame/state/common/userActions';

/** What may be wrong with a profile that is to be mended. */
export const PROFILE_ERRORS = {
  NAME: 'name',
  EMAIL: 'email',
  EMAIL_VERIFICATION: 'email_verification',
  PHONE: 'phone',
  PHONE_VERIFICATION: 'phone_verification',
} as const;

export type ProfileErrors = Partial<Record<(typeof PROFILE_ERRORS)[keyof typeof PROFILE_ERRORS], string>>;

export interface ProfileDetailsParams {
  /** Shown on the fields at first. The form closes as soon as a number or an address is verified. */
  errors?: ProfileErrors;
  /** Called with the user as the form leaves them. */
  postUpdateCallback?: (update: { data: UserRecord }) => void;
  postNumberUpdateCallback?: (user: UserRecord) => void;
  /** The premium plan takes the address along, and leaves the profile's own as it is. */
  isTpFlow?: boolean;
  /** Called when the page goes, however it ended. */
  onGone?: () => void;
}
