import type { UserRecord } from '../../frame/state/common/userActions';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';

/** Until somebody is logged in nothing is anybody's: no sign-out stops it. Nothing of it is sent twice by itself. */
export const BEFORE_LOGIN = { public: true, once: true } as const;

export const filled = (fields: Record<string, unknown>): object =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => !isEmpty(value)));

/** The record of a login that has just begun; nothing when it has no token. */
export const readLogin = (answer: unknown): (UserRecord & { login_auth_token: string }) | undefined => {
  const login_auth_token = textOf(fieldsOf(answer).login_auth_token);
  return login_auth_token ? { ...fieldsOf(answer), login_auth_token } : undefined;
};
