/*
 * Logs a user in through WhatsApp, in two halves joined by a time kept in the store. Asking notes
 * the current time and opens a chat with a prepared text; the link that comes back is followed
 * only if a login is still awaited and nobody is logged in. Its token then goes out with the login
 * request while the full-screen loader is up.
 */
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import {
  isWhatsAppLoginAwaited,
  LOGIN_LINK_USED,
  whatsAppLoginAsked,
} from '@tavreno/common/domain/accounts/whatsAppLogin';
import { firstOf, readLink } from '@tavreno/common/frame/links/readLink';
import { openUrl } from '@tavreno/common/platform/openUrl';
import { isIos } from '@tavreno/common/platform/platform';
import { WHATSAPP, WHATSAPP_COMMANDS } from '@tavreno/common/shared/strings/loginStrings';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { loginUsingWhatsapp } from '../landing/VeltoActions';
import { togglePOCFullScreenLoader } from '../payrent/state/POCActions';
import type { SuiteState } from '../shared/state/SuiteState';

type Thunk = (dispatch: Dispatch<SuiteState>, getState: () => SuiteState) => void;

/** Opens WhatsApp with a message to us. Its answer brings a link. */
export const askByWhatsApp = (): Thunk => (dispatch) => {
  dispatch(whatsAppLoginAsked(Date.now()));
  const text = encodeURIComponent(WHATSAPP_COMMANDS.SIGN_ME_INTO_TAVRENO);
  // If the app's own scheme can't be opened, a toast appears and the platform's web address is
  // tried; should that fail as well, it ends quietly.
  openUrl(`whatsapp://send?phone=${WHATSAPP.TAVRENO_LOGIN_NUMBER}&text=${text}`).catch(() => {
    dispatch(showNewToast(PHRASES.LOGIN_WITH_WHATSAPP));
    openUrl(isIos() ? WHATSAPP.IOS_WHATSAPP_URL : WHATSAPP.ANDROID_WHATSAPP_URL).catch(() => {});
  });
};

export const isWhatsAppLogin = (link: string): boolean => readLink(link).path === '/whatsapp-login';

/** Anybody can send such a link, with a login of their own: it counts once, and only for who has asked for it. */
export const logInByWhatsApp =
  (link: string): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    if (getIsLoggedIn(state)) return;
    const isAwaited = isWhatsAppLoginAwaited(state);
    // isAwaited has to be read before this: the 0 uses up the request, even if the link is then
    // turned down.
    dispatch(whatsAppLoginAsked(0));
    if (!isAwaited) {
      dispatch(showNewToast(LOGIN_LINK_USED));
      return;
    }
    dispatch(togglePOCFullScreenLoader(true));
    const cb = (): void => void dispatch(showNewToast('You’re logged in'));
    dispatch(loginUsingWhatsapp({ token: firstOf(readLink(link).query.token), cb }));
  };
