/*
 * Chooses between the page for owners and the login cards, and prepares what both rely on: the
 * supply configuration and whether Truecaller can be used. The choice follows the store, but a
 * change is held back while another screen covers this one. Swapping then would mount the cards
 * underneath, and their first effect may already navigate.
 */
import { useEffect, useState } from 'react';
import { useIsFocused, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { setTruecallerOnDeviceStatus } from '@tavreno/common/frame/state/common/commonActions';
import { TruecallerModule } from '@tavreno/common/platform/TruecallerModule';
import { fetchOwnerSupplyConfigData } from '../../shared/configReducer';
import { getOwnerNewLoginFlow } from '../../shared/remoteSwitches';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { OnboardingParams } from '../accountsRoutes';
import { OwnerLandingPage } from '../owner/OwnerLandingPage';
import { PreLoginSelectors } from '../ownerPreLogin';
import { SellerLoginCardScreen } from './SellerLoginCardScreen';
import { useLeftOffQuestion } from './useLeftOffQuestion';

interface SellerLoginProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  route: { params?: OnboardingParams };
}

/** Where a seller begins: guests on the page for owners, everybody else on the cards of the login. */
export const SellerLoginContainer = ({ navigation, route: { params = {} } }: SellerLoginProps) => {
  const dispatch = useSellerDispatch();
  useLeftOffQuestion(params.deeplinkUrl);
  useEffect(() => {
    dispatch(fetchOwnerSupplyConfigData());
    TruecallerModule.initializeClient();
    const noteTruecaller = (isTrueCallerPresentOnDevice: boolean): void =>
      void dispatch(setTruecallerOnDeviceStatus({ isTrueCallerPresentOnDevice }));
    // Where `isUsable` gives no promise, the status in the store stays as it was. A promise that
    // fails counts as no Truecaller.
    TruecallerModule.isUsable()?.then(noteTruecaller, () => noteTruecaller(false));
  }, [dispatch]);
  // One failed condition is enough for the cards. `leave` on the cards sets the second one again,
  // which is how a guest gets back to the page.
  const wantsLandingPage = useSellerSelector(
    (state) =>
      getOwnerNewLoginFlow(state) &&
      PreLoginSelectors.getShowNewLoginForm(state) &&
      !UserSelectors.getIsLoggedIn(state) &&
      !params.fromPackagePage,
  );
  // Who logs in on a page above has still to be asked who they are: that is looked at once they are back.
  const isFocused = useIsFocused();
  const [showsLandingPage, setShown] = useState(wantsLandingPage);
  // Setting state while rendering makes React render again at once, before the outdated page is
  // shown. The comparison ends the loop, since both values are equal the second time.
  if (isFocused && showsLandingPage !== wantsLandingPage) setShown(wantsLandingPage);
  return showsLandingPage ? (
    <OwnerLandingPage navigation={navigation} />
  ) : (
    <SellerLoginCardScreen navigation={navigation} params={params} />
  );
};
