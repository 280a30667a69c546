/*
 * Remembers, per state, which addresses still wait for their link to be opened; asking adds one
 * and confirming takes it out.
 */
import type { Context } from 'hono';
import { addressOf } from './addressOf';
import type { State } from './state';
import { sendTextMessage } from './textMessages';

const createWaiting = () => new Set<string>();

/** Who changes their address has to open the link that goes there. */
export const askToVerify = (c: Context, state: State, email: string): void => {
  state.own(createWaiting).add(email);
  const link = addressOf(c, `login/api/v1/verify-email?email=${encodeURIComponent(email)}`);
  sendTextMessage(state, `To ${email}: please confirm this address at ${link}`);
};

/**
 * Also true of an address that was never asked about.
 */
export const isVerified = (state: State, email: string): boolean => !state.own(createWaiting).has(email);

/**
 * False when the address wasn't waiting, as when a link is opened a second time.
 */
export const verifyEmail = (state: State, email: string): boolean => state.own(createWaiting).delete(email);
