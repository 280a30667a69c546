import { useEffect } from 'react';
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { BundleInfo, BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import { DialogBoxScreen } from '@tavreno/common/ui/dark/DialogBoxScreen';
import { VeltoLandingScreen } from './landing/VeltoLandingScreen';
import { SCREENS, type SuiteRoutes } from './shared/SCREENS';
import { InAppWebViewScreen } from './shell/InAppWebViewScreen';
import { FeatureNotAvailableScreen } from './shell/restrictedUser/FeatureNotAvailableScreen';
import { SuiteShell } from './shell/SuiteShell';

export interface VeltoProps {
  isDeeplink?: boolean;
}

const Stack = createStackNavigator<SuiteRoutes>();

/** In a browser a card would else grow with its content, and nothing would scroll. */
const SCREEN_OPTIONS = { headerShown: false, cardStyle: { flex: 1 } };

const Landing = (props: StackScreenProps<SuiteRoutes, 'VELTO_LANDING_SCREEN'>) => (
  <FeatureNotAvailableScreen>
    <VeltoLandingScreen {...props} />
  </FeatureNotAvailableScreen>
);

export const VeltoNavigator = ({ isDeeplink = false }: VeltoProps) => {
  useEffect(() => {
    BundleInfo.setFromDeeplink(isDeeplink);
    BundleInfo.setBundleName(BUNDLE_KEYS.VELTO);
  }, [isDeeplink]);
  return (
    <SuiteShell>
      <Stack.Navigator initialRouteName={SCREENS.VELTO_LANDING_SCREEN} screenOptions={SCREEN_OPTIONS}>
        <Stack.Screen component={Landing} name={SCREENS.VELTO_LANDING_SCREEN} />
        <Stack.Screen component={InAppWebViewScreen} name={SCREENS.IN_APP_WEB_VIEW} />
        <Stack.Screen
          component={DialogBoxScreen}
          name={SCREENS.DIALOG_BOX}
          options={DialogBoxScreen.options}
        />
      </Stack.Navigator>
    </SuiteShell>
  );
};
