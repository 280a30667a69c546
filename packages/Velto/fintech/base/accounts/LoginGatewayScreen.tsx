/*
 * Connects the shared login gateway to this suite, giving it the total from `searchCount`, the
 * suite's tracker and the routes to open next. Posting a property opens the upload page on top of
 * the login, so one can come back.
 */
import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { LoginGateway } from '@tavreno/common/domain/accounts/gateway/LoginGateway';
import { SELLER_URLS } from '@tavreno/common/domain/accounts/SELLER_URLS';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { trackEvent } from '../shared/analytics';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../shared/SuiteRoutes';

interface LoginGatewayScreenProps {
  navigation: StackNavigationProp<SuiteRoutes, 'LOGIN_GATEWAY'>;
  route: RouteProp<SuiteRoutes, 'LOGIN_GATEWAY'>;
}

/** The suite's login outside of paying rent. An owner who has just signed up goes on to post their home. */
export const LoginGatewayScreen = ({ navigation, route }: LoginGatewayScreenProps) => (
  <LoginGateway
    count={useSuiteSelector(({ searchCount }) => searchCount.total)}
    navigation={navigation}
    onOwnerReady={({ userType }) => {
      // A builder's home becomes the only route, with nothing to go back to. For any other owner
      // the upload page replaces just the login, and the pages below it stay.
      if (userType === LOGIN_CONSTANTS.TYPE_BUILDER)
        navigation.reset({ index: 0, routes: [{ name: 'SELLER_HOME_SCREEN' }] });
      else navigation.replace('SELLER_WEBVIEW_SCREEN', { url: SELLER_URLS.uploadListing });
    }}
    onPostProperty={() => navigation.navigate('SELLER_WEBVIEW_SCREEN', { url: SELLER_URLS.uploadListing })}
    route={route}
    trackEvent={trackEvent}
  />
);
