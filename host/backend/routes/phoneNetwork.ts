import { Hono } from 'hono';
import type { State } from '../state';
import { textMessagesOf } from '../textMessages';

/** Brings text messages to the phone on the host's page. No app calls this. */
export const phoneNetwork = (state: State) =>
  new Hono().get('/phone-network/messages', (c) => c.json(textMessagesOf(state)));
