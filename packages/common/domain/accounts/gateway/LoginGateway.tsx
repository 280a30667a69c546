import { useEffect, useEffectEvent, useState } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { leaveScreen } from '../../../frame/start/BackHandlerWrapper';
import type { UserState } from '../../../frame/state/common/user';
import { whenIdle } from '../../../platform/whenIdle';
import type { WithUser } from '../LoginOptions';
import { SellerFlipLogin, type FlipLoginBundle } from './SellerFlipLogin';

type Navigation = Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;

/** What a screen that needs somebody to be logged in may say. */
export interface LoginGatewayParams {
  /** Called once the login is closed again. */
  onLoginComplete?: (user: UserState, navigation: Navigation) => void;
  /** Called at every press on back that leads out of the login. */
  onBackPress?: () => void;
  hideLoginSkip?: boolean;
  /** Who is new gives their name and address, and goes on to post their home. */
  showSignUpDetails?: boolean;
  /** With it the login can be skipped. */
  onLoginSkip?: () => void;
  onSignUpSkip?: () => void;
  /** Called when the login goes, however it ended. */
  hideLoader?: () => void;
}

interface LoginGatewayProps extends FlipLoginBundle {
  navigation: Navigation;
  route: { params?: LoginGatewayParams };
  /** Opens the page on which an owner posts their home, in place of the login. */
  onOwnerReady: (user: UserState) => void;
}

/** Any screen opens it to get somebody who is logged in. Who is so already never sees it. */
export const LoginGateway = ({ navigation, route, ...bundle }: LoginGatewayProps) => {
  const { onLoginComplete, onBackPress, hideLoginSkip, showSignUpDetails, onLoginSkip, onSignUpSkip } =
    route.params ?? {};
  const { getState } = useStore<WithUser>();
  const [wasLoggedIn] = useState(() => getState().common.user.isLoggedIn);

  const close = (): void => leaveScreen(navigation);
  const complete = (user: UserState): void => {
    close();
    whenIdle(() => onLoginComplete?.(user, navigation));
  };
  const skipLogin = (): void => {
    close();
    onLoginSkip?.();
  };
  const skipSignUp = (): void => {
    close();
    onSignUpSkip?.();
  };

  const begin = useEffectEvent(() => {
    if (wasLoggedIn) complete(getState().common.user);
  });
  const end = useEffectEvent(() => route.params?.hideLoader?.());
  useEffect(() => {
    begin();
    return () => end();
  }, []);

  if (wasLoggedIn) return null;
  return (
    <SellerFlipLogin
      {...bundle}
      leave={close}
      onBackPress={onBackPress}
      onLoginComplete={complete}
      onLoginSkip={onLoginSkip && !hideLoginSkip ? skipLogin : undefined}
      onSignUpSkip={skipSignUp}
      showSignUpDetails={showSignUpDetails}
    />
  );
};
