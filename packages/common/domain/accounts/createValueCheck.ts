/*
 * Builds the epic that asks the back end whether a phone number or an email address is known, then
 * turns the answer into the next actions. The `source` in the payload picks the handler from
 * `next`: it leads to a code, to a profile edit, to a Truecaller login or to nothing more.
 * Handlers return their actions, but call the callbacks from the payload directly. A failed
 * request skips the handlers and goes to `failed`, which reports to the callbacks that wait for a
 * result and shows a toast.
 */
import type { Label, Tracker } from '../../frame/analytics/createTracker';
import { requestEpic } from '../../frame/network/requestEpic';
import type { FluxAction } from '../../frame/state/action';
import { setBasicAuthData, setTruecallerDetails } from '../../frame/state/common/commonActions';
import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { fieldsOf, type AnswerFields } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { initEditProfileOnLogin, type LoginProfileEdit, type ValueCheck } from './accountActions';
import { Analytics, withErrorMessage } from './accountEvents';
import { accountUrls } from './accountUrls';
import { BEFORE_LOGIN, filled } from './loginRequests';
import { loginErrorMessage } from './loginErrors';
import type { LoginOptions, WithUser } from './LoginOptions';

const { EVENT_CATEGORY: EC, EVENT_ACTION: EA, EVENT_LABEL: EL } = Analytics;
const { EDIT_PROFILE, SOURCE_LOGIN_SIGNUP, SOURCE_SIGNUP, SOURCE_USERDETAILS_SCREEN, TRUECALLER } =
  LOGIN_CONSTANTS;

/** Whether an account has this phone number. Unset when the back end doesn't say. */
const readPresence = (phone: unknown): { isNewUser?: boolean; isVerified?: boolean } => {
  // Unset is kept apart from `false`: `logIn` reports a known account only when `isNewUser ===
  // false`, so an empty answer doesn't pass for one.
  if (isEmpty(phone)) return { isNewUser: undefined, isVerified: undefined };
  const { present, status } = fieldsOf(phone);
  // `{ present: true, status: 'verified' }` gives `isNewUser: false` and `isVerified: true`. Any
  // other status, or none, counts as not verified.
  return { isNewUser: !present, isVerified: status === 'verified' };
};

/** A login with this number counts for every type of profile; a profile only for its own. */
const isTaken = (phone: AnswerFields, profileType: string | undefined): boolean => {
  // Spelled so by the back end.
  const { present, status, associatied_to: holder } = phone;
  // For a number held by 'login_user' only the status decides, so an unverified one is still free.
  // For another holder the status plays no part: holder 'owner' blocks profile type 'owner', and
  // leaves a different type free.
  if (!present) return false;
  return holder === 'login_user' ? status === 'verified' : holder === profileType;
};

/**
 * The address goes in twice, on the user and in the details of the profile, and both must stay the
 * same. Each level is copied, so the edit in the payload isn't changed. An edit without a profile
 * gets one that holds just the address.
 */
const withEmail = (edit: LoginProfileEdit, email: string): LoginProfileEdit => {
  const { profiles_attributes: profile, ...userdata } = edit.userdata;
  const profile_details = { ...profile?.profile_details, email_id: email };
  return { ...edit, userdata: { ...userdata, email, profiles_attributes: { ...profile, profile_details } } };
};

/**
 * The last name is used only along with a first name: 'Ann' and 'Lee' give 'Ann Lee', 'Ann' alone
 * gives 'Ann', and 'Lee' alone gives an empty name.
 */
const detailsOf = ({ firstName, lastName, phoneNumber, email }: NonNullable<ValueCheck['trueProfile']>) => ({
  name: firstName ? [firstName, lastName].filter(Boolean).join(' ') : '',
  phone: phoneNumber ?? '',
  email: email ?? '',
});

/** What a failed check counts as, by who asked for it. */
const FAILED: Record<string, readonly [category: string, action: string, label: Label]> = {
  [SOURCE_SIGNUP]: [EC.SIGNUP, EA.SIGNUP_FAILED, EL.signupLabel],
  [SOURCE_USERDETAILS_SCREEN]: [EC.PROFILE_CREATION, EA.UNSUCCESSFUL, EL.submitCTALabel],
};

const trackRequestedOtp = (trackEvent: Tracker['trackEvent'], error_status: string): void =>
  trackEvent(EC.EDIT_PROFILE, EA.REQUESTED_OTP, { ...EL.personalActionLabel, error_status });

/** Is this number, or this address, known? The answer leads on to a code, or to what needs none. */
export const createValueCheck = <State extends WithUser>({
  actions,
  trackEvent,
  errorTexts,
}: LoginOptions<State>) => {
  // A handler calls the callbacks while it runs, so they come before any of the actions it returns
  // can be dispatched.
  type Next = (answer: AnswerFields, asked: ValueCheck, state: State) => readonly FluxAction[];

  const logIn: Next = ({ phone }, asked) => {
    const { phoneNo, source, onSuccess, callback, onOtpSent, fromOwnerLoginModal } = asked;
    const { isNewUser, isVerified } = readPresence(phone);
    // This caller only wants to know whether the account exists. It gets a boolean, and no code is
    // sent.
    if (fromOwnerLoginModal) {
      onSuccess?.(isNewUser === false);
      return [];
    }
    onSuccess?.();
    // An unset `isNewUser` falls to 'otp_password' here, as for somebody who has an account.
    NewBridgeModule.screenNameEvent(isNewUser ? 'otp' : 'otp_password', '');
    callback?.(isNewUser);
    return [
      // Who has an account gets a code too, and may still choose the password.
      actions.initSendOtp({ phone: phoneNo, source, sendGAID: isNewUser, onOtpSent }),
      actions.setUserVerificationStatus({ isVerified }),
      setBasicAuthData({ isNewUser }),
    ];
  };

  const changePhone: Next = ({ phone }, asked, { common }) => {
    const { phoneNo, source, profileType, markVerifySuccess, verificationFailed, onOtpSent } = asked;
    // A number can be changed only for who is logged in. Otherwise the caller hears through
    // `onOtpSent` that no code is on its way.
    if (!common.user.isLoggedIn) {
      onOtpSent?.(false);
      return [];
    }
    // A taken number ends here without a code. The caller is told through `verificationFailed`,
    // not through `onOtpSent`.
    if (isTaken(fieldsOf(phone), profileType)) {
      trackRequestedOtp(trackEvent, 'phone_number_exists');
      verificationFailed?.();
      return [actions.showNewToast(LOGIN_CONSTANTS.PHONE_NO_ALREADY_REGISTERED)];
    }
    trackRequestedOtp(trackEvent, 'phone_number_not_exists');
    return [actions.initSendOtp({ phone: phoneNo, resend: false, source, markVerifySuccess, onOtpSent })];
  };

  const addEmail: Next = ({ email }, asked, { common }) => {
    const { emailId = '', source, payloadForEditProfile: edit, onOtpSent } = asked;
    const { navigateToSellerEmailOTPCard, navigateToUploadListing } = asked;
    // Without the answer's part on the address nothing can be decided, and without the edit there
    // is nothing to save the address with.
    if (isEmpty(email) || !edit) {
      onOtpSent?.(false);
      return [actions.showNewToast(LOGIN_CONSTANTS.ERROR_MSG)];
    }
    const { present, uuid } = fieldsOf(email);
    const { data } = common.user;
    // With own ids 'p1' and 'u1', a known address of 'u7' is somebody else's and needs a code,
    // while one of 'u1' goes straight into the edit. So does an address that isn't known, or any
    // address while there is no user data to compare with.
    const isSomebodyElses = present && !isEmpty(data) && uuid !== data.profile_uuid && uuid !== data.uuid;
    // On the way without a code, `navigateToUploadListing` replaces an `onSuccess` that the edit
    // may bring along.
    return isSomebodyElses
      ? [
          actions.initSendOtp({
            email: emailId,
            resend: false,
            source,
            navigateToSellerEmailOTPCard,
            onOtpSent,
          }),
        ]
      : [initEditProfileOnLogin({ ...withEmail(edit, emailId), onSuccess: navigateToUploadListing })];
  };

  const logInByTruecaller: Next = ({ phone }, { trueProfile, postTruecallerVerification }) => {
    const { isNewUser, isVerified } = readPresence(phone);
    // The login needs the Truecaller profile, so its absence is reported as a failed verification.
    // When it is there, the callback travels on with `truecallerLogin` and isn't called here.
    if (!trueProfile) {
      postTruecallerVerification?.(false);
      return [];
    }
    return [
      actions.setUserVerificationStatus({ isVerified }),
      setBasicAuthData({ isNewUser }),
      actions.truecallerLogin({ trueProfile, postTruecallerVerification }),
      setTruecallerDetails({ truecallerDetails: detailsOf(trueProfile) }),
    ];
  };

  // A new source needs an entry here, or its answer leads to no action.
  const next: Readonly<Record<string, Next>> = {
    [SOURCE_LOGIN_SIGNUP]: logIn,
    [EDIT_PROFILE]: changePhone,
    [SOURCE_USERDETAILS_SCREEN]: addEmail,
    [TRUECALLER]: logInByTruecaller,
  };

  return requestEpic.withTypes<State>()({
    ...BEFORE_LOGIN,
    on: actions.checkValuePresentInSystem,
    // Who corrects a number while the first is still looked up gets a code for the new one only.
    overlap: 'latest',
    // The key is the source and not the number, so two checks from one source share it even when
    // their numbers differ.
    key: ({ payload }) => payload.source,
    request: ({ payload: { phoneNo, emailId, profileType } }, _state, { ajax }) =>
      ajax.post(
        accountUrls.checkValuePresentInSystem(),
        filled({ phone: phoneNo, email: emailId, profile_type: profileType }),
      ),
    // The optional call matters: a source without an entry gives undefined instead of throwing.
    done: (answer, { payload }, state) => next[payload.source ?? '']?.(fieldsOf(answer), payload, state),
    // Both callbacks are told `false` whatever the source, since each is optional and a caller
    // passes the one it waits for.
    failed: (error, { payload: { source = '', onOtpSent, postTruecallerVerification } }) => {
      // Only the sources in `FAILED` are tracked. The callbacks and the toast follow for the
      // others too.
      const event = FAILED[source];
      if (event) trackEvent(event[0], event[1], withErrorMessage(event[2], error));
      onOtpSent?.(false);
      postTruecallerVerification?.(false);
      return actions.showNewToast(loginErrorMessage(error, errorTexts));
    },
  });
};
