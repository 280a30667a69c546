import { sendEventToBranchIo } from '../../frame/analytics/branchEvents';
import type { Label } from '../../frame/analytics/createTracker';
import type { HttpError } from '../../platform/httpRequest';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { getErrorPayload } from './loginErrors';

/** The words of logins and profiles in analytics. Reports are built on the values, so a value never changes. */
export const Analytics = {
  EVENT_CATEGORY: {
    LOGIN: 'login',
    SIGNIN: 'signin',
    SIGNUP: 'signup',
    PROFILE: 'profile',
    PROFILE_CREATION: 'profile_creation',
    EDIT_PROFILE: 'edit_profile',
    OWNER_REG: 'owner_registration',
    BROKER_REG: 'broker_registration',
  },
  EVENT_ACTION: {
    LOGIN_COMPLETED: 'login_completed',
    LOGIN_FAILED: 'login_failed',
    SIGNIN_INIT: 'signin_init',
    LOGOUT_COMPLETED: 'logout_completed',
    SIGNIN_FAILED: 'signin_failed',
    SIGNUP_INIT: 'signup_init',
    SIGNUP_FAILED: 'signup_failed',
    SIGNUP_COMPLETED: 'signup_completed',
    USER_CREATED: 'user_created',
    PROFILE_CREATED: 'profile_created',
    PROFILE_SELECTION_FAILED: 'profile_selection_failed',
    PROFILE_EDIT_STARTED: 'profile_edit_started',
    PROFILE_EDIT_COMPLETED: 'profile_edit_completed',
    REQUESTED_OTP: 'requested_otp',
    UNSUCCESSFUL: 'unsuccessful',
    COMPLETED: 'completed',
    FAILED: 'failed',
  },
  EVENT_LABEL: {
    label: { source: 'phone_number' },
    signupLabel: { cta: 'sign_up' },
    signinLabel: { cta: 'sign_in' },
    phoneSignupLabel: { source: 'phone_number' },
    otpSubmitCTALabel: { cta: 'otp_submit' },
    passwordSubmitCTALabel: { cta: 'password_submit' },
    submitCTALabel: { cta: 'submit' },
    signinInitNoError: { source: 'phone_number', error_message: '' },
    personalActionLabel: { section: 'personal' },
    submitProfileLabel: { cta: 'submit_profile' },
  },
} as const;

/** An owner's sign-up counts for attribution, when it begins and when it is complete. */
export const sendOwnerSignUpEventsToBranch = (eventName: string): void =>
  sendEventToBranchIo(
    eventName,
    { pageType: LOGIN_CONSTANTS.OWNER_SIGNUP_PAGE },
    LOGIN_CONSTANTS.OWNER_SIGNUP_REV,
  );

/** A label that also tells what the back end said. */
export const withErrorMessage = (label: Label, error: HttpError): Label => ({
  ...label,
  error_message: getErrorPayload(error).message ?? '',
});
