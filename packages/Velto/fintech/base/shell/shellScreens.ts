/*
 * Maps the shell's route names to their screens. Two routes open the same web view, and each
 * component is handed over by a function, so it is read when asked for.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { DialogBoxScreen } from '@tavreno/common/ui/dark/DialogBoxScreen';
import { InAppWebViewScreen } from './InAppWebViewScreen';
import { linkScreens } from './links/linkScreens';
import type { ShellRoutes } from './shellRoutes';

export const shellScreens: ScreenRows<ShellRoutes> = {
  IN_APP_WEB_VIEW: { getComponent: () => InAppWebViewScreen },
  WEBVIEW: { getComponent: () => InAppWebViewScreen },
  ...linkScreens,
  DialogBoxScreen: { getComponent: () => DialogBoxScreen, options: () => DialogBoxScreen.options },
};
