/*
 * Talks to the back end about WhatsApp: whether a number gets messages, signing it up for them,
 * and logging in by a link. The first two are chained, as a check that finds the number
 * unsubscribed can return the action that starts the sign-up. The login stands apart: it trades
 * the sealed text for a token and hands that to `fetchUserDetails`, which carries on from there.
 */
import { fetchUserDetails } from '@tavreno/common/domain/accounts/accountActions';
import { accountUrls } from '@tavreno/common/domain/accounts/accountUrls';
import { loginErrorMessage } from '@tavreno/common/domain/accounts/loginErrors';
import { getIsLoggedIn, getLoginAuthToken } from '@tavreno/common/domain/accounts/UserSelectors';
import {
  isWhatsAppLoginAwaited,
  LOGIN_LINK_USED,
  whatsAppLoginAsked,
} from '@tavreno/common/domain/accounts/whatsAppLogin';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../shared/analytics';
import { openOnboarding } from '../shared/openOnboarding';
import { getAPIUrl } from '../shared/sellerHosts';
import { EA, EC } from '../shared/sellerEvents';
import { sellerRequest } from '../shared/state/sellerRequest';
import { checkOptinStatus, enableWhatsappOptIn, loginWithWhatsapp } from './whatsAppActions';

const INDIA = '91';
const UNSUBSCRIBED = 'unsubscribed';

const checkSubscription = sellerRequest({
  on: checkOptinStatus,
  request: ({ payload: { phone } }, _state, { ajax }) =>
    phone
      ? ajax.get(getAPIUrl('notification', `whatsapp/optin-status?number=${encodeURIComponent(phone)}`))
      : undefined,
  done: (answer, { payload }) => {
    const { isWhatsappOptinEnabled, dispatchLoginSuccessEvent, analyticsData } = payload;
    // Whatever isn't exactly 'unsubscribed' counts as subscribed, an answer without the field too:
    // analytics then hears 'yes' and no sign-up follows.
    const isSubscribed = fieldsOf(answer).subscription_status !== UNSUBSCRIBED;
    if (dispatchLoginSuccessEvent)
      trackEvent(EC.LOGIN, EA.SIGN_IN_SUCCESS, {
        ...analyticsData,
        whatsapp_opt_in: isSubscribed ? 'yes' : 'no',
      });
    return !isSubscribed && isWhatsappOptinEnabled ? enableWhatsappOptIn() : undefined;
  },
});

const subscribe = sellerRequest({
  on: enableWhatsappOptIn,
  overlap: 'latest',
  request: (_action, state, { ajax }) => {
    // The number comes from the onboarding state, not from the action or from the check before it.
    const { phoneNumber: phone } = state.common.onboarding;
    const headers = { login_auth_token: getLoginAuthToken(state) ?? '', source: phoneOS() };
    return phone
      ? ajax.post(getAPIUrl('notification', 'whatsapp/optin'), { phone, country_code: INDIA }, headers)
      : undefined;
  },
  done: (_answer, { payload }) => payload?.onSuccess?.(),
});

/** The answer is a text of pairs; the first one holds the login token. */
const tokenIn = (data: unknown): string => textOf(data).split('&', 1)[0]?.split('=')[1] ?? '';

const logInByLink = sellerRequest({
  on: loginWithWhatsapp,
  overlap: 'latest',
  public: true,
  once: true,
  // It counts once.
  begin: () => whatsAppLoginAsked(0),
  request: ({ payload: { encryptedData } }, state, { ajax }) =>
    isWhatsAppLoginAwaited(state) ? ajax.get(accountUrls.whatsappLogin(encryptedData)) : undefined,
  // Who is logged in already hears nothing of it; a guest gets a toast.
  skipped: (_action, state) => (getIsLoggedIn(state) ? undefined : showNewToast(LOGIN_LINK_USED)),
  done: (answer, _action, { common }) => {
    // From 'token=t2&name=x' this takes 't2': the part before the first '&', and of that what
    // follows the '='.
    const loginAuthToken = tokenIn(fieldsOf(answer).data);
    // Without this, an empty token would go on to `fetchUserDetails` as if it were a login.
    if (!loginAuthToken) throw new Error('The login has no token');
    return fetchUserDetails({
      loginAuthToken,
      fromWhatsappLogin: true,
      source: common.user.lastPageName,
    });
  },
  failed: (error) => {
    trackEvent(EC.LOGIN, EA.LOGIN_FAIL);
    openOnboarding();
    return showNewToast(loginErrorMessage(error));
  },
});

export const whatsAppEpics = [checkSubscription, subscribe, logInByLink];
