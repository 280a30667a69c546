import { useEffect } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { fetchOwnerSupplyConfigData } from '../../shared/configReducer';
import { getOwnerNewLoginFlow } from '../../shared/remoteSwitches';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { OnboardingParams } from '../accountsRoutes';
import { OwnerLandingPage } from '../owner/OwnerLandingPage';
import { PreLoginSelectors } from '../ownerPreLogin';
import { SellerLoginCardScreen } from './SellerLoginCardScreen';

interface SellerLoginProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  route: { params?: OnboardingParams };
}

/** Where a seller begins: guests on the page for owners, everybody else on the cards of the login. */
export const SellerLoginContainer = ({ navigation, route: { params = {} } }: SellerLoginProps) => {
  const dispatch = useSellerDispatch();
  useEffect(() => void dispatch(fetchOwnerSupplyConfigData()), [dispatch]);
  const showsLandingPage = useSellerSelector(
    (state) =>
      getOwnerNewLoginFlow(state) &&
      PreLoginSelectors.getShowNewLoginForm(state) &&
      !UserSelectors.getIsLoggedIn(state) &&
      !params.fromPackagePage,
  );
  return showsLandingPage ? (
    <OwnerLandingPage navigation={navigation} />
  ) : (
    <SellerLoginCardScreen navigation={navigation} params={params} />
  );
};
