import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { LoginGateway, type LoginGatewayParams } from '@tavreno/common/domain/accounts/gateway/LoginGateway';
import { trackEvent } from '../../shared/analytics';
import { openAfterSignUp } from '../login/loginEnds';
import { SELLER_CARDS } from '../login/sellerCards';

interface SellerLoginGatewayProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  route: { params?: LoginGatewayParams };
}

/** Any page, and the host, opens it to get somebody who is logged in. */
export const SellerLoginGateway = ({ navigation, route }: SellerLoginGatewayProps) => (
  <LoginGateway
    cards={SELLER_CARDS}
    navigation={navigation}
    onOwnerReady={openAfterSignUp}
    route={route}
    // What somebody is, and where they sell, comes before their name.
    stepAfterLogin={(isNewUser) =>
      isNewUser && route.params?.showSignUpDetails ? 'CITY_SELECT_SELLER' : undefined
    }
    trackEvent={trackEvent}
  />
);
