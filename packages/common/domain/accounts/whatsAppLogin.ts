import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../frame/state/createImmutableReducer';
import { getIsLoggedIn } from './UserSelectors';

export interface WhatsAppLoginState {
  /** When somebody here wanted to log in so; 0 when nobody does. */
  askedAt: number;
}

/** Milliseconds; 0 once the answer is here. */
export const whatsAppLoginAsked = createAction<number>('WHATSAPP_LOGIN/ASKED');
const START: WhatsAppLoginState = { askedAt: 0 };

/** It is stored: the phone may end the app while its owner is in WhatsApp. */
export const whatsAppLogin: Slice<WhatsAppLoginState> = {
  reducer: createImmutableReducer<WhatsAppLoginState>(START, (on) => {
    on(whatsAppLoginAsked, (_state, askedAt) => ({ askedAt }));
  }),
  stored: { key: 'whatsAppLogin' },
  onSignOut: 'clear',
};

/** Milliseconds in which the answer counts. */
const VALID = 15 * 60_000;

/** Anybody can send a link with a login of their own: it counts only for who has asked for it. */
export const isWhatsAppLoginAwaited = (
  state: { whatsAppLogin: WhatsAppLoginState } & Parameters<typeof getIsLoggedIn>[0],
): boolean => !getIsLoggedIn(state) && Date.now() - state.whatsAppLogin.askedAt < VALID;

export const LOGIN_LINK_USED = 'This login link doesn’t work any more. Ask for a new one.';
