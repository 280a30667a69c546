import type { ReactNode } from 'react';
import type { LoginStepName } from './LOGIN_STEP_CARDS';
import { LoginDetailsCard } from './LoginDetailsCard';
import { LoginOtpCard, type LoginOtpCardProps } from './LoginOtpCard';
import { LoginPasswordCard, type LoginPasswordCardProps } from './LoginPasswordCard';
import { LoginPhoneCard } from './LoginPhoneCard';
import type { FlipLogin } from './useFlipLogin';

/** A way out of the login: `leave` for who isn't logged in yet, `skipSignUp` for who is. */
export interface LoginExits {
  leave: () => void;
  skipSignUp: () => void;
}

export interface LoginCard {
  draw: (login: FlipLogin) => ReactNode;
  /** In place of its step's. */
  height?: number;
  /** Where back leads. Without it a press on back does nothing. */
  goBack?: (login: FlipLogin, exits: LoginExits) => void;
}

export type LoginCards = Partial<Record<LoginStepName, LoginCard>>;

const backToPhone = ({ turnTo }: FlipLogin): void => turnTo('PHONE_NO_SELLER', 'right');

/** The card of a code, with what a bundle wants of it beside the usual. */
export const createOtpCard = (more?: Partial<LoginOtpCardProps>): LoginCard => ({
  draw: (login) => (
    <LoginOtpCard
      ref={login.card}
      disableVerify={login.isBusy}
      isNewUser={login.isNewUser}
      onEdit={() => backToPhone(login)}
      onLoginWithPswd={() => login.turnTo('PASSWORD_SELLER')}
      onNext={login.logInByCode}
      onOtpResend={login.resendCode}
      onTickAnimationFinish={login.goOn}
      phoneNumber={login.phoneNumber}
      // Who has no account has no password.
      showLoginWithPswd={!login.isNewUser}
      {...more}
    />
  ),
  goBack: backToPhone,
});

/** The same for a password. */
export const createPasswordCard = (
  more?: (login: FlipLogin) => Partial<LoginPasswordCardProps>,
): LoginCard => ({
  draw: (login) => (
    <LoginPasswordCard
      ref={login.card}
      disableVerify={login.isBusy}
      onEdit={() => backToPhone(login)}
      onLoginWithOTP={() => login.turnTo('OTP_SELLER', 'right')}
      onNext={login.logInByPassword}
      onTickAnimationFinish={login.goOn}
      phoneNumber={login.phoneNumber}
      {...more?.(login)}
    />
  ),
  goBack: backToPhone,
});

/** The same for an address that somebody else's account has. */
export const createEmailCard = (more?: Partial<LoginOtpCardProps>): LoginCard => ({
  draw: (login) => (
    <LoginOtpCard
      ref={login.card}
      disableVerify={login.isBusy}
      isEmail
      onEdit={() => login.turnTo('COMPLETE_PROFILE', 'right')}
      onNext={login.sendEmailCode}
      onOtpResend={login.resendEmailCode}
      onTickAnimationFinish={login.goOn}
      phoneNumber={login.details.email}
      {...more}
    />
  ),
});

/** The cards that every login has. */
export const LOGIN_CARDS: LoginCards = {
  PHONE_NO_SELLER: {
    draw: ({ phone, sendCode, isBusy }) => <LoginPhoneCard isBusy={isBusy} onNext={sendCode} phone={phone} />,
    goBack: (_login, { leave }) => leave(),
  },
  OTP_SELLER: createOtpCard(),
  PASSWORD_SELLER: createPasswordCard(),
  COMPLETE_PROFILE: {
    draw: ({ details, sendDetails, isBusy }) => (
      <LoginDetailsCard details={details} isBusy={isBusy} onNext={sendDetails} />
    ),
    // An owner is asked for less than others.
    height: 0,
    goBack: (_login, { skipSignUp }) => skipSignUp(),
  },
  EMAIL_OTP_SELLER: createEmailCard(),
};
