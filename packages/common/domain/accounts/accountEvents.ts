import { sendEventToBranchIo } from '../../frame/analytics/branchEvents';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';

/** The words of logins and profiles in analytics. Reports are built on the values, so a value never changes. */
export const Analytics = {
  EVENT_CATEGORY: {
    LOGIN: 'login',
    SIGNIN: 'signin',
    SIGNUP: 'signup',
    PROFILE: 'profile',
    PROFILE_CREATION: 'profile_creation',
  },
  EVENT_ACTION: {
    LOGIN_COMPLETED: 'login_completed',
    LOGOUT_COMPLETED: 'logout_completed',
    SIGNIN_FAILED: 'signin_failed',
    SIGNUP_INIT: 'signup_init',
    SIGNUP_FAILED: 'signup_failed',
    USER_CREATED: 'user_created',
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
  },
} as const;

/** An owner's sign-up counts for attribution, when it begins and when it is complete. */
export const sendOwnerSignUpEventsToBranch = (eventName: string): void =>
  sendEventToBranchIo(
    eventName,
    { pageType: LOGIN_CONSTANTS.OWNER_SIGNUP_PAGE },
    LOGIN_CONSTANTS.OWNER_SIGNUP_REV,
  );
