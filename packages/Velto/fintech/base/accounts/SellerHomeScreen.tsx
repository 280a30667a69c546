import { useEffect } from 'react';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';

const openSellerApp = (): void => NewBridgeModule.sendNavigationEvent({ action: 'navigateToSellerHome' });

/** Hands over to the host, which has the seller app. Whoever comes back from there can leave, or go again. */
export const SellerHomeScreen = () => {
  useEffect(openSellerApp, []);
  return (
    <Screen testID="sellerHome">
      <Notice
        buttonTitle="Open it again"
        onPress={openSellerApp}
        text="You post and manage your homes there."
        title="You’re in the app for sellers"
      />
    </Screen>
  );
};
