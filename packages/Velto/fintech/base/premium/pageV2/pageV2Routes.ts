import type { JoinedRoutes } from '@tavreno/common/frame/navigation/ScreenRows';
import type { Id } from '../state/planTypes';

/** What opens the shop: the native app, the suite's own pages, or a link with all that it names. */
export interface TpV2Params {
  readonly fromPage?: string;
  readonly from?: string;
  readonly fromScreen?: string;
  readonly from_screen?: string;
  readonly coupon?: string;
  /** Sells this package only. */
  readonly pkgId?: Id;
  /** Goes to the checkout as soon as the plan is there. */
  readonly initBuyFlow?: boolean;
  readonly openTrialPlansModal?: boolean;
  readonly isPgService?: boolean | string;
  /** The visitor came from a contact that they can't have. */
  readonly fromLead?: boolean;
  readonly skipExperiment?: boolean;
  /** In seconds. */
  readonly flashSaleTime?: number | string | null;
  readonly flashSale?: boolean | string;
  /** Opens the card game at once. */
  readonly isGameFlow?: boolean;
  readonly loginRequired?: boolean;
  /** A JSON text about the home that led here. */
  readonly blockerEventLabelData?: string;
  readonly [field: string]: unknown;
}

/** A main page also knows under which name it was opened first. */
export type TpV2MainParams = (TpV2Params & { readonly rountName?: string }) | undefined;

interface Routes {
  TP_LANDING_V2: TpV2MainParams;
  TP_BLOCKER_V2: TpV2MainParams;
  TP_COMBO_LBD_V1: TpV2MainParams;
  TP_COUPON_SCREEN: undefined;
  MOBIKWIK_SCREEN: undefined;
  PACKAGE_SCREEN_DROP_OFF: undefined;
  TP_FAQ_V2: undefined;
  TP_ADDONS_SCREEN: undefined;
  TP_ADDON_MORE_DETAILS: undefined;
  TP_V2_GST_MODAL: undefined;
  /** The benefit that it explains. */
  TP_V2_PACKAGE_INFO_MODAL: { readonly info: unknown };
  TM_SURVEY_SCREEN_MODAL: { readonly seenFrom: string };
  TP_V2_PRE_SELECT_PRICE_BREAK_UP: undefined;
}

/** The shop's own stack: three main pages, and the sheets that lie over them. */
export type PageV2Routes = JoinedRoutes<Routes>;

/** The suite's ways into the shop. */
export interface ShopRoutes {
  /** Who owns the plan sees it here. */
  TAVRENO_PREMIUM: TpV2Params | undefined;
  TM_LANDING_PAGE: TpV2Params | undefined;
  /** In the way of something that only buyers can have. */
  TENANT_PREMIUM_BLOCKER_SCREEN: TpV2Params | undefined;
}
