/*
 * Holds the seller's login cards and the rules for which one somebody still owes. A card draws
 * itself from `login` and moves on through `turnTo`, `goOn` or `complete`; its `goBack` either
 * turns to an earlier card or leaves. The step rules read the user they are given, while the cards
 * ask the store when they are used, since the user changes between one card and the next.
 */
import type { UserState } from '@tavreno/common/frame/state/common/user';
import type { LoginStepName } from '@tavreno/common/domain/accounts/gateway/LOGIN_STEP_CARDS';
import {
  createEmailCard,
  createOtpCard,
  createPasswordCard,
  LOGIN_CARDS,
  type LoginCard,
  type LoginCards,
} from '@tavreno/common/domain/accounts/gateway/loginCards';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { isCityPresent, isProfileComplete } from '../../shared/sellerProfile';
import type { SellerState } from '../../shared/state/SellerState';
import { storeGetState } from '../../shared/storeHolder';
import { UserSelectors } from '../../shared/UserSelectors';
import { PreLoginSelectors } from '../ownerPreLogin';
import { RESEND_PAUSE } from '../password/ResendOtpButton';
import { ResetPasswordForm } from '../password/ResetPasswordForm';
import { BlockedAccountNotice } from './BlockedAccountNotice';
import { CitySelectCard } from './CitySelectCard';
import { CompleteProfileCard } from './CompleteProfileCard';
import { navigateToTnC } from './loginEnds';
import { SellerSignInCard } from './SellerSignInCard';

/**
 * A password that was made for the user doesn't have to be reset, even if the flag asks for it.
 */
const mustReset = ({ data }: UserState): boolean =>
  data.password_reset_required === true && data.is_password_random !== true;

const owedProfile = ({ userType, data }: UserState): LoginStepName | undefined =>
  isProfileComplete(userType, data.name, data.profile) ? undefined : 'COMPLETE_PROFILE';

/** What somebody who has just logged in has still to tell. */
export const getStepAfterLogin = (isNewUser: boolean, user: UserState): LoginStepName | undefined => {
  // New users begin with the city whatever their record says. The city card itself then decides
  // whether the profile comes next.
  if (isNewUser || !isCityPresent(user.data.profile)) return 'CITY_SELECT_SELLER';
  // Here the profile comes before the password, the reverse of `getOwedStep`.
  return owedProfile(user) ?? (mustReset(user) ? 'RESET_PASSWORD_SELLER' : undefined);
};

/** The same for who was logged in before the app was opened. */
export const getOwedStep = (user: UserState): LoginStepName | undefined => {
  if (!user.isLoggedIn) return undefined;
  // The reset goes first here: with an old password and no city, this gives
  // 'RESET_PASSWORD_SELLER', where `getStepAfterLogin` gives 'CITY_SELECT_SELLER'.
  if (mustReset(user)) return 'RESET_PASSWORD_SELLER';
  return isCityPresent(user.data.profile) ? owedProfile(user) : 'CITY_SELECT_SELLER';
};

/**
 * Asks the store at the time of the call, so a card's callback sees what an earlier step has just
 * saved.
 */
const getUser = (): UserState => UserSelectors.getUser(storeGetState()) as UserState;
const isLoggedIn = (): boolean => Boolean(UserSelectors.getIsLoggedIn(storeGetState()));

/** A blocked account needs more help than a line under a field. */
const withHelp = ({ draw, ...card }: LoginCard): LoginCard => ({
  ...card,
  // Wraps the card's own drawing, so the notice comes and goes with the refusal and the rest of
  // the card is unchanged.
  draw: (login) => (
    <>
      {draw(login)}
      {login.refusal === SELLER_CONSTANTS.BLOCKED_ACCOUNT && <BlockedAccountNotice />}
    </>
  ),
});

/** Truecaller knows whose phone it is, and its owner hasn't chosen to type their number. */
export const asksTruecaller = (state: SellerState | undefined): boolean =>
  Boolean(state?.truecaller.isTrueCallerPresentOnDevice) && !PreLoginSelectors.getSkipTrueCaller(state);

/** The seller's cards, with the usual ones. */
export const SELLER_CARDS: LoginCards = {
  LOGIN_SELLER: {
    draw: (login) => <SellerSignInCard login={login} onNext={() => login.turnTo('PHONE_NO_SELLER')} />,
    height: 0,
    goBack: (_login, { leave }) => leave(),
  },
  PHONE_NO_SELLER: {
    draw: (login) => LOGIN_CARDS.PHONE_NO_SELLER?.draw(login),
    // Who has skipped Truecaller, or has none, has no card before this one, so going back leaves
    // the login.
    goBack: ({ turnTo }, { leave }) =>
      asksTruecaller(storeGetState()) ? turnTo('LOGIN_SELLER', 'right') : leave(),
  },
  OTP_SELLER: withHelp(createOtpCard({ resendPause: RESEND_PAUSE })),
  PASSWORD_SELLER: withHelp(
    createPasswordCard((login) => ({ onForgotPassword: () => login.turnTo('RESET_PASSWORD_SELLER') })),
  ),
  RESET_PASSWORD_SELLER: {
    // Somebody already logged in may have typed no number. The empty text then gives way to the
    // number in their record, which is why this is `||` and not `??`.
    draw: (login) => (
      <ResetPasswordForm
        onDone={login.goOn}
        phoneNumber={login.phoneNumber || UserSelectors.getUserPhoneNos(storeGetState())}
      />
    ),
    // The reset is reached in two ways: from the password card, to which a guest returns, or as an
    // owed step of somebody logged in, who has no such card behind them.
    goBack: ({ turnTo }, { leave }) => (isLoggedIn() ? leave() : turnTo('PASSWORD_SELLER', 'right')),
  },
  CITY_SELECT_SELLER: {
    draw: (login) => (
      <CitySelectCard
        login={login}
        onDone={() => {
          // Read when the city is done, not when the card was drawn. A broker without a firm goes
          // on to 'COMPLETE_PROFILE'; somebody whose profile is complete finishes here.
          const next = owedProfile(getUser());
          if (next) login.turnTo(next);
          else login.complete();
        }}
      />
    ),
    // Once a city is chosen, there is little left of the card.
    height: 0,
    goBack: (_login, { leave }) => leave(),
  },
  COMPLETE_PROFILE: {
    height: 0,
    draw: (login) => <CompleteProfileCard login={login} navigateToTnC={navigateToTnC} />,
    goBack: (_login, { leave }) => leave(),
  },
  EMAIL_OTP_SELLER: {
    ...createEmailCard({ resendPause: RESEND_PAUSE }),
    // Stands after the spread so that it replaces a `goBack` of the shared card.
    goBack: ({ turnTo }) => turnTo('COMPLETE_PROFILE', 'right'),
  },
};
