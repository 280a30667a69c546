import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { STACK_OPTIONS } from '@tavreno/common/domain/shell/STACK_OPTIONS';
import { useBundleInfo } from '@tavreno/common/domain/shell/useBundleInfo';
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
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

const Landing = (props: StackScreenProps<SuiteRoutes, 'VELTO_LANDING_SCREEN'>) => (
  <FeatureNotAvailableScreen>
    <VeltoLandingScreen {...props} />
  </FeatureNotAvailableScreen>
);

export const VeltoNavigator = ({ isDeeplink }: VeltoProps) => {
  useBundleInfo(BUNDLE_KEYS.VELTO, isDeeplink);
  return (
    <SuiteShell>
      <Stack.Navigator initialRouteName={SCREENS.VELTO_LANDING_SCREEN} screenOptions={STACK_OPTIONS}>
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
