import type { ReactNode } from 'react';

export interface ShellRoutes {
  /** A page's address, or the page itself, which wins. */
  IN_APP_WEB_VIEW: { url?: string; htmlContent?: string } | undefined;
  DialogBoxScreen: { title?: string; view: ReactNode; onCloseWebView?: () => void };
}
