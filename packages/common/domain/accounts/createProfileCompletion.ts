/*
 * Sends the profile a newcomer has filled in and moves the login on to its next state. editOnLogin
 * edits the user during the login and addProfile adds a profile, and both then fetch the details
 * again so that the state holds the new profile. Events are counted on the way, with owners and
 * brokers under their own categories. The caller's onSuccess waits for the fetched details, except
 * where a broker is shown packages first and takes it along there.
 */
import { FB_EVENT_NAMES, sendEventToFb } from '../../frame/analytics/adNetworkEvents';
import type { Label } from '../../frame/analytics/createTracker';
import { requestEpic } from '../../frame/network/requestEpic';
import type { FluxAction } from '../../frame/state/action';
import { changeLoginState } from '../../frame/state/common/auth';
import { setTypeOfUser, type UserRecord } from '../../frame/state/common/userActions';
import type { HttpError } from '../../platform/httpRequest';
import { phoneOS } from '../../platform/platform';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { USER_TYPE } from '../../shared/constants/vocabulary';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import { showNewToast } from '../../ui/toasts/toastActions';
import { fetchUserDetails, initAddProfile, initEditProfileOnLogin } from './accountActions';
import { Analytics, sendOwnerSignUpEventsToBranch, withErrorMessage } from './accountEvents';
import { accountUrls } from './accountUrls';
import { getErrorPayload, loginErrorMessage } from './loginErrors';
import type { AccountOptions, WithUser } from './LoginOptions';

const { EVENT_CATEGORY: EC, EVENT_ACTION: EA, EVENT_LABEL: EL } = Analytics;
const { COMPLETE_PROFILE_SCREEN, SOURCE_OTP_SCREEN, SOURCE_USERDETAILS_SCREEN, TYPE_BROKER } =
  LOGIN_CONSTANTS;

interface CompletionOptions<State extends WithUser> extends AccountOptions<State> {
  /** Brokers are shown their packages before they go on. */
  showPackages?: (goOn: (() => void) | undefined) => FluxAction;
  /** Where the login stands after the step that sent the profile. */
  stateAfter?: (source: string | undefined) => string;
}

/**
 * These two steps decide about the packages and about counting a failure. COMPLETING adds the
 * complete-profile screen and decides only whether a registration is counted.
 */
const LAST_STEPS: readonly (string | undefined)[] = [SOURCE_USERDETAILS_SCREEN, SOURCE_OTP_SCREEN];
const COMPLETING = [...LAST_STEPS, COMPLETE_PROFILE_SCREEN];

/** A newcomer tells who they are, on the way of their login. */
export const createProfileCompletion = <State extends WithUser>({
  trackEvent,
  errorTexts,
  paidBy = 'is_tp_paid_profile',
  showPackages,
  stateAfter = () => LOGIN_CONSTANTS.LOGIN_STATE_ON_BOARDING,
}: CompletionOptions<State>) => {
  const request = requestEpic.withTypes<State>();
  const say = (error: HttpError): FluxAction => showNewToast(loginErrorMessage(error, errorTexts));

  // Without a login the label holds only the customer type. With one it adds the profile's id and
  // whether the profile is paid, read from the field that paidBy names; an absent field counts as
  // false.
  const registrationLabel = (customer_type: string, { common }: State): Label => {
    const user: UserRecord = common.user.data;
    if (!common.user.isLoggedIn) return { customer_type };
    return {
      customer_type,
      client_id: user.profile_uuid ?? '',
      monetisation_status: Boolean(fieldsOf(user.profile?.profile_details)[paidBy]),
    };
  };

  // The owner flag is looked at first, so a broker profile marked as owner is counted as an owner
  // and not as a broker. A profile that is neither gets only the first event.
  const countRegistration = (profile_type: string | undefined, isOwner: boolean, state: State): void => {
    trackEvent(EC.PROFILE_CREATION, EA.PROFILE_CREATED, { profile_type, source: COMPLETE_PROFILE_SCREEN });
    if (isOwner) {
      trackEvent(EC.OWNER_REG, EA.SIGNUP_COMPLETED, registrationLabel(USER_TYPE.OWNER_PC, state));
      sendEventToFb(FB_EVENT_NAMES.COMPLETE_REGISTRATION, {}, { profile_type: USER_TYPE.OWNER_PC });
      sendOwnerSignUpEventsToBranch(LOGIN_CONSTANTS.OWNER_SIGNUP_COMPLETED);
    } else if (profile_type === TYPE_BROKER) trackEvent(EC.BROKER_REG, EA.SIGNUP_COMPLETED);
  };

  const editOnLogin = request({
    on: initEditProfileOnLogin,
    once: true,
    overlap: 'first',
    // The token in the payload goes first, as the state may not hold one yet during a login.
    // Because of the ||, an empty text also falls back to the state.
    request: ({ payload: { userdata, loginAuthToken } }, { common }, { ajax }) =>
      ajax.post(accountUrls.editProfile(), {
        user: userdata,
        method: 'BROKER_APP',
        login_auth_token: loginAuthToken || common.user.data.login_auth_token,
        source: phoneOS(),
      }),
    done: (_answer, { payload }, state) => {
      const { userdata, loginAuthToken, source, navigateToCompleteProfileCard, onSuccess } = payload;
      // A payload without profile attributes gives no type and no owner, so it shows no packages.
      const { profile_type, is_owner = false } = userdata.profiles_attributes ?? {};
      // Three things must hold: the bundle has packages to show, the profile is a broker's, and
      // the step is one of the last two. A broker coming from the complete-profile screen
      // therefore goes on without them.
      const showsPackages = showPackages && profile_type === TYPE_BROKER && LAST_STEPS.includes(source);
      navigateToCompleteProfileCard?.();
      if (COMPLETING.includes(source)) countRegistration(profile_type, is_owner, state);
      // onSuccess is handed to one place only, or the person would be sent on twice. A broker from
      // the OTP screen gets it through showPackages, and fetchUserDetails is given none; an owner
      // from the same screen gets it through fetchUserDetails.
      return [
        ...(showsPackages ? [showPackages(onSuccess)] : []),
        fetchUserDetails({
          source: LOGIN_CONSTANTS.EDIT_PROFILE_SUCCESS_EPIC,
          loginAuthToken: loginAuthToken || (state.common.user.data.login_auth_token ?? ''),
          // What opens next looks at the profile.
          ...(!showsPackages && { onSuccess: () => onSuccess?.() }),
        }),
        changeLoginState({ fetching: false, currentState: stateAfter(source) }),
      ];
    },
    failed: (error, { payload: { source, onFailed } }) => {
      // Only failures in the last two steps are counted, but onFailed and the toast follow for
      // every source.
      if (LAST_STEPS.includes(source))
        trackEvent(EC.PROFILE_CREATION, EA.UNSUCCESSFUL, {
          ...EL.submitCTALabel,
          error_message: getErrorPayload(error).error ?? '',
        });
      onFailed?.();
      return say(error);
    },
  });

  const addProfile = request({
    on: initAddProfile,
    once: true,
    overlap: 'first',
    request: ({ payload: { apiBody } }, _state, { ajax }) => ajax.post(accountUrls.addProfile(), apiBody),
    done: (_answer, { payload: { apiBody, onSuccess } }, state) => {
      const { profile_type, login_auth_token } = apiBody;
      trackEvent(EC.PROFILE_CREATION, EA.PROFILE_CREATED, { profile_type, source: 'phone_number' });
      // Only brokers get a registration event of their own here. Other types are counted by the
      // profile event alone.
      if (profile_type === TYPE_BROKER)
        trackEvent(EC.BROKER_REG, EA.SIGNUP_COMPLETED, registrationLabel(TYPE_BROKER, state));
      // The type and the login state are set before the details are asked for, so both are in
      // place when the answer arrives.
      return [
        setTypeOfUser({ userType: profile_type }),
        changeLoginState({
          fetching: false,
          currentState: LOGIN_CONSTANTS.LOGIN_STATE_USER_DETAILS_SCREEN,
        }),
        fetchUserDetails({
          loginAuthToken: textOf(login_auth_token) || (state.common.user.data.login_auth_token ?? ''),
          // The wrapper calls onSuccess without arguments, whatever fetchUserDetails passes to it.
          onSuccess: () => onSuccess?.(),
        }),
      ];
    },
    failed: (error, { payload: { apiBody, onFailed } }) => {
      // The city ids are sent to the service under one name and counted under another, so the
      // renaming here concerns the event only.
      const { city_bounding_box_uuids: seller_city, profile_type } = apiBody;
      const label = { ...withErrorMessage(EL.submitProfileLabel, error), seller_city, profile_type };
      trackEvent(EC.LOGIN, EA.PROFILE_SELECTION_FAILED, label);
      onFailed?.();
      return say(error);
    },
  });

  return [editOnLogin, addProfile];
};
