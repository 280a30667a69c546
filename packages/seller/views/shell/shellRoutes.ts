import type { ReactNode } from 'react';
import type { DeveloperRoutes } from '@tavreno/common/frame/developer/developerRoutes';

interface TabParams {
  /** One of the tab's own pages. */
  screen?: string;
  params?: object;
  [field: string]: unknown;
}

/** The tabs of the home. Each role has some of them. */
export interface TabRoutes {
  homeTab: TabParams | undefined;
  leadsTab: TabParams | undefined;
  listingsTab: TabParams | undefined;
  packagesTab: TabParams | undefined;
  profileTab: TabParams | undefined;
  moreTab: TabParams | undefined;
  MORTGAGE_TAB: TabParams | undefined;
}

/** A question, and what each of its answers does. */
export interface Question {
  dialogTitle: string;
  dialogText?: string;
  confirmationText: string;
  cancelText: string;
  onConfirm?: () => void;
  onCancel?: () => void;
  /** A touch beside the question, and the phone's back button. */
  onBackdropPress?: () => void;
  confirmButtonWidth?: number;
}

/** The test menu. A release build has none of these. */
export interface SellerDeveloperRoutes extends DeveloperRoutes {
  /** The services that the app speaks to. */
  DEV_MENU_ENVS: undefined;
}

export interface ShellRoutes extends SellerDeveloperRoutes {
  /** The tabs. Who opens it may name one as its `screen`; "sellerHome" stands for the first. */
  sellerHome: { screen?: keyof TabRoutes | 'sellerHome'; params?: object; source?: string } | undefined;
  PHOTO_MODAL_SCREEN: Question;
  modal: { title?: string; view: ReactNode; screenName?: string; onCloseWebView?: () => void };
}
