import { createAction } from '@reduxjs/toolkit';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { firstOf, readLink } from '@tavreno/common/frame/links/readLink';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { openUrl } from '@tavreno/common/platform/openUrl';
import { isIos } from '@tavreno/common/platform/platform';
import { WHATSAPP, WHATSAPP_COMMANDS } from '@tavreno/common/shared/strings/loginStrings';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { loginUsingWhatsapp } from '../landing/VeltoActions';
import { togglePOCFullScreenLoader } from '../payrent/state/POCActions';
import type { SuiteState } from '../shared/state/SuiteState';

export interface WhatsAppLoginState {
  /** When somebody here wanted to log in so; 0 when nobody does. */
  askedAt: number;
}

const asked = createAction<number>('WHATSAPP_LOGIN/ASKED');
const START: WhatsAppLoginState = { askedAt: 0 };

/** It is stored: the phone may end the app while its owner is in WhatsApp. */
export const whatsAppLogin: Slice<WhatsAppLoginState> = {
  reducer: createImmutableReducer<WhatsAppLoginState>(START, (on) => {
    on(asked, (_state, askedAt) => ({ askedAt }));
  }),
  stored: { key: 'whatsAppLogin' },
  onSignOut: 'clear',
};

/** Milliseconds in which the answer counts. */
const VALID = 15 * 60_000;

type Thunk = (dispatch: Dispatch<SuiteState>, getState: () => SuiteState) => void;

/** Opens WhatsApp with a message to us. Its answer brings a link. */
export const askByWhatsApp = (): Thunk => (dispatch) => {
  dispatch(asked(Date.now()));
  const text = encodeURIComponent(WHATSAPP_COMMANDS.SIGN_ME_INTO_TAVRENO);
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
    const isAwaited = Date.now() - state.whatsAppLogin.askedAt < VALID;
    dispatch(asked(0));
    if (!isAwaited) {
      dispatch(showNewToast('This login link doesn’t work any more. Ask for a new one.'));
      return;
    }
    dispatch(togglePOCFullScreenLoader(true));
    const cb = (): void => void dispatch(showNewToast('You’re logged in'));
    dispatch(loginUsingWhatsapp({ token: firstOf(readLink(link).query.token), cb }));
  };
