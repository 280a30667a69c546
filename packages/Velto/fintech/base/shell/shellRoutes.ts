import type { ReactNode } from 'react';
import type { LinkRoutes } from './links/linkRoutes';

export interface ShellRoutes extends LinkRoutes {
  /** A page's address, or the page itself, which wins. */
  IN_APP_WEB_VIEW: { url?: string; htmlContent?: string } | undefined;
  DialogBoxScreen: { title?: string; view: ReactNode; onCloseWebView?: () => void };
}
