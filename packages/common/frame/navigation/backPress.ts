import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { isIos } from '../../platform/platform';
import { leadingDebounce } from '../../shared/utilities/debounce';
import { BundleInfo } from '../start/BundleInfo';

type Navigation = Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;

/** Back to the host: to the screen that opened the bundle, or to its home search when a link did. */
const leaveBundle = (force: boolean): void => {
  const fromLink = BundleInfo.getFromDeeplink();
  if (isIos() && (fromLink || force)) {
    NewBridgeModule.sendNavigationEvent({ action: 'navigateBack' });
    BundleInfo.setFromDeeplink(false);
  } else NewBridgeModule.sendNavigationEvent({ action: fromLink ? 'navigateToHomeSearch' : 'navigateBack' });
  if (isIos()) NewBridgeModule.enableSwipeBackGesture?.();
};

/** What every back arrow does. A second press right after the first is taken for a slip. */
export const backPress = leadingDebounce(
  500,
  (navigation?: Navigation | null, force: boolean = false): void => {
    if (navigation?.canGoBack()) navigation.goBack();
    else leaveBundle(force);
  },
);
