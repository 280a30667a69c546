/*
 * Shows the code login for the phone number in the route, or gives way to the general login when
 * there is none.
 */
import { useEffect } from 'react';
import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { OtpLoginScreen } from '@tavreno/common/domain/accounts/gateway/OtpLoginScreen';
import type { SuiteRoutes } from '../shared/SuiteRoutes';

interface KnownNumberLoginScreenProps {
  navigation: StackNavigationProp<SuiteRoutes, 'LOGIN_OTP_VIEW'>;
  route: RouteProp<SuiteRoutes, 'LOGIN_OTP_VIEW'>;
}

/** The host may open it without a number: then its owner types it. */
export const KnownNumberLoginScreen = ({ navigation, route }: KnownNumberLoginScreenProps) => {
  // An empty string counts as no number, just like a missing one.
  const isKnown = Boolean(route.params.phoneNumber);
  useEffect(() => {
    // `replace` takes this page off the stack; with `navigate`, going back would lead to an empty
    // page. It runs in an effect because rendering mustn't navigate.
    if (!isKnown) navigation.replace('LOGIN_GATEWAY');
  }, [isKnown, navigation]);
  return isKnown ? <OtpLoginScreen navigation={navigation} route={route} /> : null;
};
