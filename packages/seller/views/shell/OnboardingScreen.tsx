/*
 * Shows one of two notices, depending on whether the store says that somebody is logged in. A
 * guest gets a button that hands over to the host's login. Somebody logged in, whose account lacks
 * what the app needs, is told so and can only log out from here.
 */
import { View } from 'react-native';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSellerSelector } from '../shared/state/useSellerSelector';
import { UserSelectors } from '../shared/UserSelectors';
import { askToLogOut } from './logout/askToLogOut';

/** The host has a login of its own. Whoever comes back from there finds the app opened anew. */
const logIn = (): void => NewBridgeModule.sendNavigationEvent({ action: 'navigateToLogin' });

/** Where a seller begins who hasn't said yet who they are. */
export const OnboardingScreen = () => {
  // Read through the selector hook, so the page changes over by itself when the login state in the
  // store does. Both branches share one Screen, whose title and test id therefore stay the same;
  // the tests ids inside tell the two apart.
  const isLoggedIn = useSellerSelector(UserSelectors.getIsLoggedIn);
  return (
    <Screen testID="onboarding" title="For sellers">
      {isLoggedIn ? (
        <View style={{ alignItems: 'center' }}>
          <Notice
            text="Your account doesn’t say yet who you are, or where you sell. You can’t tell us here so far."
            title="Something is missing"
          />
          <ActionButton
            buttonType="TEXT"
            onPress={askToLogOut}
            testID="onboardingLogout"
            title="Log out"
            titleColor={COLORS.purple}
          />
        </View>
      ) : (
        <Notice
          buttonTitle="Log in"
          onPress={logIn}
          testID="onboardingGuest"
          text="Log in to post your property and to answer those who ask about it."
          title="Sell or let with Tavreno"
        />
      )}
    </Screen>
  );
};
