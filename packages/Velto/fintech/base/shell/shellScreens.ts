import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { DialogBoxScreen } from '@tavreno/common/ui/dark/DialogBoxScreen';
import { InAppWebViewScreen } from './InAppWebViewScreen';
import type { ShellRoutes } from './shellRoutes';

export const shellScreens: ScreenRows<ShellRoutes> = {
  IN_APP_WEB_VIEW: { getComponent: () => InAppWebViewScreen },
  DialogBoxScreen: { getComponent: () => DialogBoxScreen, options: () => DialogBoxScreen.options },
};
