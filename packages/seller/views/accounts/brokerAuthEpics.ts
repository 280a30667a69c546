/*
 * Builds the epics for logging in, signing up and completing a profile in the sellers' app. One
 * options object, laid over accountOptions, goes to the shared factories, so they work with the
 * same actions, method and hooks. A code request that is meant for logging out other devices is
 * told apart by its source and gets its own query field, event and toasts. One more epic takes
 * over a login token that a page has already obtained and fetches the user with it.
 */
import {
  fetchUserDetails,
  LoginActions,
  type CodeRequest,
} from '@tavreno/common/domain/accounts/accountActions';
import { sendOwnerSignUpEventsToBranch } from '@tavreno/common/domain/accounts/accountEvents';
import { createPhoneVerification } from '@tavreno/common/domain/accounts/createCodeRequests';
import { createLoginEpics } from '@tavreno/common/domain/accounts/createLoginEpics';
import { createOtplessLogin } from '@tavreno/common/domain/accounts/createOtplessLogin';
import { createProfileCompletion } from '@tavreno/common/domain/accounts/createProfileCompletion';
import type { LoginOptions } from '@tavreno/common/domain/accounts/LoginOptions';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { phoneOS } from '@tavreno/common/platform/platform';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { filter, mergeMap } from 'rxjs';
import { setShowBrokerOnboardingPkgs } from '../packages/brokerShop/brokerShopActions';
import { trackEvent } from '../shared/analytics';
import { getSellerNavigator } from '../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import { Analytics } from '../shared/sellerEvents';
import type { SellerState } from '../shared/state/SellerState';
import { accountOptions } from './accountOptions';
import { initWebViewLoginSeller } from './sellerLoginActions';

const { OTP_LIMIT_REACHED, SOURCE_LOGOUT_OTHER_DEVICES } = LOGIN_CONSTANTS;
const { EVENT_ACTION, EVENT_CATEGORY, EVENT_LABEL } = Analytics;

const isForOtherDevices = ({ source }: CodeRequest): boolean => source === SOURCE_LOGOUT_OTHER_DEVICES;

/** The code with which somebody ends their logins on other devices. */
const tellOfLogoutCode = (answer: unknown, asked: CodeRequest): readonly FluxAction[] | undefined => {
  // A resend stops here as well, so the callback, the event and the toasts below belong to the
  // first request for a code.
  if (!isForOtherDevices(asked) || asked.resend) return undefined;
  // Only an explicit false counts as not sent: an answer without the field gives undefined, which
  // passes as sent.
  const isSent = fieldsOf(answer).actual_otp_sent !== false;
  // The asker hears of both outcomes, before the function splits into the limit toast and the
  // success toast.
  asked.onOtpSent?.(isSent);
  if (!isSent) return [showNewToast(OTP_LIMIT_REACHED)];
  trackEvent(
    EVENT_CATEGORY.SELLER_DASHBOARD,
    EVENT_ACTION.LOGOUT_FROM_OTHER_DEVICES,
    EVENT_LABEL.logoutOthersSuccessLabel,
  );
  // Without a phone the text just ends after the blank, instead of showing "undefined".
  return [showNewToast(`${SELLER_CONSTANTS.OTP_SENT_TO} ${asked.phone ?? ''}`)];
};

/**
 * The spread comes first, so an entry below wins over one of the same name in accountOptions.
 */
const options: LoginOptions<SellerState> = {
  ...accountOptions,
  actions: LoginActions,
  method: 'BROKER_SIGNIN',
  codeFields: () => ({}),
  // Spreading false adds nothing: an ordinary login sends just the source, while a logout of other
  // devices sends otp_for beside it.
  codeQuery: (asked) => ({
    source: phoneOS(),
    ...(isForOtherDevices(asked) && { otp_for: 'logout_others' }),
  }),
  codeSent: tellOfLogoutCode,
  openProfileOtp: (params) => getSellerNavigator()?.navigate('profileOtp', params),
  onSignUp: () => sendOwnerSignUpEventsToBranch(LOGIN_CONSTANTS.OWNER_SIGNUP_INIT),
};

/** A guest has logged in on a page of the sellers' site, which stays open. */
const logInFromPage: AppEpic<SellerState> = (actions) =>
  actions.pipe(
    filter(initWebViewLoginSeller.match),
    mergeMap(({ payload: { login_auth_token, onLoginSuccessNavigate } }) => [
      LoginActions.setLoginToken({ login_auth_token }),
      fetchUserDetails({
        loginAuthToken: login_auth_token,
        loginUserForChat: true,
        // The token action is emitted before the fetch, as mergeMap keeps the order of the array.
        // The page is left only when the fetch reports true; otherwise nobody is moved.
        onSuccess: (isThere) => isThere && onLoginSuccessNavigate(),
      }),
    ]),
  );

/** Logging in and signing up, and what a newcomer tells of themselves. */
export const brokerAuthEpics: readonly AppEpic<SellerState>[] = [
  ...createLoginEpics(options),
  createPhoneVerification(options),
  createOtplessLogin(options),
  ...createProfileCompletion({
    ...options,
    // The next step travels inside the action as navigateToUploadListing, so going on is up to
    // whoever handles the packages.
    showPackages: (goOn) => setShowBrokerOnboardingPkgs({ navigateToUploadListing: goOn }),
  }),
  logInFromPage,
];
