import type { JoinedRoutes } from '@tavreno/common/frame/navigation/ScreenRows';
import type { ShellRoutes } from '../shell/shellRoutes';
import type { WebViewRoutes } from '../shell/webView/webViewRoutes';
import type { ComingRoutes } from './comingRoutes';

/** The seller app's routes, and what each is opened with. A capability joins with a line. */
export type SellerRoutes = JoinedRoutes<ShellRoutes & WebViewRoutes & ComingRoutes>;
