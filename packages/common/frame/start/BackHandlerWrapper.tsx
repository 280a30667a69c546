import { useEffect, type ComponentType, type ReactNode } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { onBackPress } from '../../platform/backButton';
import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { BundleInfo } from './BundleInfo';

type Navigation = Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
type ScreenNavigation = Navigation & Pick<NavigationProp<ParamListBase>, 'isFocused'>;

/** One step back: within the bundle, or out of it to where the host came from. */
export const leaveScreen = (navigation: Navigation | null): void => {
  if (navigation?.canGoBack()) navigation.goBack();
  else
    NewBridgeModule.sendNavigationEvent({
      action: BundleInfo.getFromDeeplink() ? 'navigateToHomeSearch' : 'navigateBack',
    });
};

/** Turns the phone's back button into `leaveScreen`, unless another screen lies over this one. */
export const BackHandlerWrapper = ({
  navigation,
  children = null,
}: {
  navigation: ScreenNavigation;
  children?: ReactNode;
}) => {
  useEffect(
    () =>
      onBackPress(() => {
        // One that was put beneath an open screen listens later than that one, and would hear its press first.
        if (!navigation.isFocused()) return false;
        leaveScreen(navigation);
        return true;
      }),
    [navigation],
  );
  return children;
};

export const withBackHandler = <Props extends { navigation: ScreenNavigation }>(
  Screen: ComponentType<Props>,
) => {
  const Wrapped = (props: Props) => (
    <BackHandlerWrapper navigation={props.navigation}>
      <Screen {...props} />
    </BackHandlerWrapper>
  );
  Wrapped.displayName = `withBackHandler(${Screen.displayName ?? Screen.name})`;
  return Wrapped;
};
