/*
 * Picks the card a seller begins with, then hands the cards and the callbacks around them to
 * `SellerFlipLogin`. The choice is made from the store on mount and kept. Who is logged in and
 * owes nothing sees no card: an effect takes them straight to where a login ends. Leaving leads
 * either back to the page for owners or out of the screen.
 */
import { useEffect, useState } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { SellerFlipLogin } from '@tavreno/common/domain/accounts/gateway/SellerFlipLogin';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { disableOnboardingAuth } from '@tavreno/common/frame/state/common/commonActions';
import type { UserState } from '@tavreno/common/frame/state/common/user';
import { TruecallerModule } from '@tavreno/common/platform/TruecallerModule';
import { INDIA } from '@tavreno/common/ui/fields/core/shapeText';
import { trackEvent } from '../../shared/analytics';
import { getOwnerNewLoginFlow, getVerifyNonTruecaller } from '../../shared/remoteSwitches';
import { EA, EC, EL } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { OnboardingParams } from '../accountsRoutes';
import { PreLoginSelectors } from '../ownerPreLogin';
import { toggleNewLoginForm } from '../preLoginActions';
import { openAfterLogin, openAfterSignUp } from './loginEnds';
import { asksTruecaller, getOwedStep, getStepAfterLogin, SELLER_CARDS } from './sellerCards';

interface SellerLoginCardProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  params: OnboardingParams;
}

/** Logs a seller in, or up, on cards. Whoever is logged in begins with what they have still to tell. */
export const SellerLoginCardScreen = ({ navigation, params }: SellerLoginCardProps) => {
  const { fromOnboarding, fromPackagePage = false } = params;
  const dispatch = useSellerDispatch();
  const user = useSellerSelector(UserSelectors.getUser) as UserState;
  const { value, countryData } = useSellerSelector(PreLoginSelectors.getPreLoginData).phone;
  // Who comes from the packages hasn't passed the page for owners, so `leave` takes them out of
  // the screen instead.
  const hasLandingPage = useSellerSelector(getOwnerNewLoginFlow) && !fromPackagePage;
  const hasTruecaller = useSellerSelector(asksTruecaller);
  // Decided once, because `user` changes while the cards are in use. Worked out anew, `isDone`
  // could turn true in the middle of a login and take the cards away. A guest with Truecaller gets
  // 'LOGIN_SELLER' and false; a logged-in owner without a city gets 'CITY_SELECT_SELLER' and
  // false.
  const [{ firstStep, isDone }] = useState(() => {
    const owed = getOwedStep(user);
    return {
      firstStep: owed ?? (hasTruecaller ? 'LOGIN_SELLER' : undefined),
      isDone: user.isLoggedIn && !owed,
    };
  });
  // Unlike the first step, this follows the store: once Truecaller is skipped, a typed number may
  // be verified by a call, if the switch allows it.
  const canCall = useSellerSelector(getVerifyNonTruecaller) && !hasTruecaller;

  useEffect(() => {
    if (isDone) openAfterLogin(fromPackagePage);
  }, [isDone, fromPackagePage]);
  // Covers both who arrives logged in and who logs in on these cards.
  useEffect(() => {
    if (user.isLoggedIn) dispatch(disableOnboardingAuth());
  }, [dispatch, user.isLoggedIn]);

  // The flag brings the page for owners back to guests alone, so somebody logged in has to leave
  // the screen itself.
  const leave = (): void => {
    if (hasLandingPage && !user.isLoggedIn) dispatch(toggleNewLoginForm({ showNewLoginForm: true }));
    else leaveScreen(navigation);
  };

  // Has to stay below the hooks, which must run in the same order in each render.
  if (isDone) return null;
  return (
    <SellerFlipLogin
      cards={SELLER_CARDS}
      firstStep={firstStep}
      leave={leave}
      onBack={() =>
        trackEvent(EC.PYP_BACK_BUTTON, EA.CLICKED, {
          from_onboarding: fromOnboarding,
          screen_name: EL.SELLER_SCREEN,
        })
      }
      onLoginComplete={() => openAfterLogin(fromPackagePage)}
      onOwnerReady={openAfterSignUp}
      phone={{ dialCode: countryData.country_code ?? INDIA, number: value }}
      stepAfterLogin={getStepAfterLogin}
      trackEvent={trackEvent}
      verifyByCall={(number) => (canCall ? TruecallerModule.initiateNonTCVerification(number) : undefined)}
    />
  );
};
