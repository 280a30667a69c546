/*
 * Derives the title of the login's button and whether it is disabled from the step and the input
 * that `AuthSelectors` reads.
 */
import { commonStrings } from '@tavreno/common/shared/strings/commonStrings';
import type { PartialSuiteState as State } from '../shared/state/SuiteState';
import { AuthSelectors, LOGIN_STEPS } from './AuthSelectors';

export const OTP_LENGTH = 6;

/**
 * The phone step needs a number that is marked valid. The code step needs a password, or a code of
 * exactly six characters: '12345' keeps the button disabled, '123456' frees it.
 */
const isSomethingMissing = (state: State): boolean => {
  const step = AuthSelectors.getPocLoginState(state);
  if (step === LOGIN_STEPS.PHONE)
    return !AuthSelectors.getMobileNo(state) || !AuthSelectors.getPocIsMobileNoValid(state);
  // An unknown step has nothing to fill in.
  if (step !== LOGIN_STEPS.CODE) return false;
  return AuthSelectors.getUsePassword(state)
    ? !AuthSelectors.getPassword(state)
    : AuthSelectors.getPocOtp(state).length !== OTP_LENGTH;
};

/** The login's button. */
export const LoginCtaSelectors = {
  getLoginButtonTitle: (state: State): string =>
    AuthSelectors.getPocLoginState(state) === LOGIN_STEPS.PHONE
      ? commonStrings.SEND_OTP
      : commonStrings.LOGIN,
  getIsButtonDisabledForLogin: isSomethingMissing,
};
