import type { ReactNode } from 'react';

/** The suite's route names. A screen adds its name here together with its place in the navigator. */
export const SCREENS = {
  VELTO_LANDING_SCREEN: 'VELTO_LANDING_SCREEN',
  IN_APP_WEB_VIEW: 'IN_APP_WEB_VIEW',
  DIALOG_BOX: 'DialogBoxScreen',
} as const;

/** What each route is opened with. */
export type SuiteRoutes = {
  VELTO_LANDING_SCREEN: undefined;
  /** A page's address, or the page itself, which wins. */
  IN_APP_WEB_VIEW: { url?: string; htmlContent?: string } | undefined;
  DialogBoxScreen: { title?: string; view: ReactNode; onCloseWebView?: () => void };
};
