import type { UserState } from '@tavreno/common/frame/state/common/user';
import type { LoginStepName } from '@tavreno/common/domain/accounts/gateway/LOGIN_STEP_CARDS';
import {
  createEmailCard,
  createOtpCard,
  createPasswordCard,
  type LoginCards,
} from '@tavreno/common/domain/accounts/gateway/loginCards';
import { isCityPresent, isProfileComplete } from '../../shared/sellerProfile';
import { storeGetState } from '../../shared/storeHolder';
import { UserSelectors } from '../../shared/UserSelectors';
import { RESEND_PAUSE } from '../password/ResendOtpButton';
import { ResetPasswordForm } from '../password/ResetPasswordForm';
import { CitySelectCard } from './CitySelectCard';
import { CompleteProfileCard } from './CompleteProfileCard';
import { navigateToTnC } from './loginEnds';

const mustReset = ({ data }: UserState): boolean =>
  data.password_reset_required === true && data.is_password_random !== true;

const owedProfile = ({ userType, data }: UserState): LoginStepName | undefined =>
  isProfileComplete(userType, data.name, data.profile) ? undefined : 'COMPLETE_PROFILE';

/** What somebody who has just logged in has still to tell. */
export const getStepAfterLogin = (isNewUser: boolean, user: UserState): LoginStepName | undefined => {
  if (isNewUser || !isCityPresent(user.data.profile)) return 'CITY_SELECT_SELLER';
  return owedProfile(user) ?? (mustReset(user) ? 'RESET_PASSWORD_SELLER' : undefined);
};

/** The same for who was logged in before the app was opened. */
export const getOwedStep = (user: UserState): LoginStepName | undefined => {
  if (!user.isLoggedIn) return undefined;
  if (mustReset(user)) return 'RESET_PASSWORD_SELLER';
  return isCityPresent(user.data.profile) ? owedProfile(user) : 'CITY_SELECT_SELLER';
};

const getUser = (): UserState => UserSelectors.getUser(storeGetState()) as UserState;
const isLoggedIn = (): boolean => Boolean(UserSelectors.getIsLoggedIn(storeGetState()));

/** The seller's cards, with the usual ones. */
export const SELLER_CARDS: LoginCards = {
  OTP_SELLER: createOtpCard({ resendPause: RESEND_PAUSE }),
  PASSWORD_SELLER: createPasswordCard((login) => ({
    onForgotPassword: () => login.turnTo('RESET_PASSWORD_SELLER'),
  })),
  RESET_PASSWORD_SELLER: {
    draw: (login) => (
      <ResetPasswordForm
        onDone={login.goOn}
        phoneNumber={login.phoneNumber || UserSelectors.getUserPhoneNos(storeGetState())}
      />
    ),
    goBack: ({ turnTo }, { leave }) => (isLoggedIn() ? leave() : turnTo('PASSWORD_SELLER', 'right')),
  },
  CITY_SELECT_SELLER: {
    draw: (login) => (
      <CitySelectCard
        login={login}
        onDone={() => {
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
    goBack: ({ turnTo }) => turnTo('COMPLETE_PROFILE', 'right'),
  },
};
