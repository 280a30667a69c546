import { useEffect, type ComponentType, type ReactNode } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { onBackPress } from '../../platform/backButton';
import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { BundleInfo } from './BundleInfo';

type Navigation = Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;

/** One step back: within the bundle, or out of it to where the host came from. */
export const leaveScreen = (navigation: Navigation | null): void => {
  if (navigation?.canGoBack()) navigation.goBack();
  else
    NewBridgeModule.sendNavigationEvent({
      action: BundleInfo.getFromDeeplink() ? 'navigateToHomeSearch' : 'navigateBack',
    });
};

/** Turns the phone's back button into `leaveScreen`. */
export const BackHandlerWrapper = ({
  navigation,
  children = null,
}: {
  navigation: Navigation;
  children?: ReactNode;
}) => {
  useEffect(
    () =>
      onBackPress(() => {
        leaveScreen(navigation);
        return true;
      }),
    [navigation],
  );
  return children;
};

export const withBackHandler = <Props extends { navigation: Navigation }>(Screen: ComponentType<Props>) => {
  const Wrapped = (props: Props) => (
    <BackHandlerWrapper navigation={props.navigation}>
      <Screen {...props} />
    </BackHandlerWrapper>
  );
  Wrapped.displayName = `withBackHandler(${Screen.displayName ?? Screen.name})`;
  return Wrapped;
};
