import { randomInt } from 'node:crypto';
import type { State } from './state';
import { sendTextMessage } from './textMessages';

const MINUTE = 60_000;
const VALID_FOR = 10 * MINUTE;
/** So many codes may go to one number until the oldest is no longer valid. */
const LIMIT = 5;

interface Code {
  code: string;
  sentAt: number;
}

const createCodes = (): Map<string, Code[]> => new Map();

const validCodes = (state: State, phone: string): Code[] =>
  (state.own(createCodes).get(phone) ?? []).filter(({ sentAt }) => Date.now() - sentAt < VALID_FOR);

interface CodeMessage {
  digits?: number;
  say?: (code: string) => string;
}

const forLogin = (code: string): string => `Your code ${code} is for Tavreno. Never share it with anybody.`;

/** Answers false when the number has had too many. */
export const sendCode = (
  state: State,
  phone: string,
  { digits = 6, say = forLogin }: CodeMessage = {},
): boolean => {
  const earlier = validCodes(state, phone);
  if (earlier.length >= LIMIT) return false;
  const code = String(randomInt(10 ** (digits - 1), 10 ** digits));
  state.own(createCodes).set(phone, [...earlier, { code, sentAt: Date.now() }]);
  sendTextMessage(state, say(code));
  return true;
};

/** The last code counts … */
export const isRightCode = (state: State, phone: string, code: unknown): boolean =>
  validCodes(state, phone).at(-1)?.code === code;

/** … once. */
export const takeCode = (state: State, phone: string, code: unknown): boolean => {
  if (!isRightCode(state, phone, code)) return false;
  state.own(createCodes).delete(phone);
  return true;
};
