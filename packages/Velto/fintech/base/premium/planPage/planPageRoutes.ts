import type { TpDiscount, TpPaymentInfo, TpProduct } from '../state/planTypes';

/** What opens the page that compares the plans: the host, another page, or a link with all that it names. */
export interface PlanPageParams {
  readonly fromPage?: string;
  readonly fromScreen?: string;
  readonly coupon?: string;
  /** Chooses this plan. */
  readonly pkgId?: string | number;
  /** Goes to the checkout as soon as the plan is there. */
  readonly initBuyFlow?: boolean;
  /** Begins with the trial plans. */
  readonly openTrialPlansModal?: boolean;
  readonly isPgService?: boolean | string;
  /** The visitor came from a contact that they can't have. */
  readonly fromLead?: boolean;
  readonly skipExperiment?: boolean | string;
  readonly [field: string]: unknown;
}

export interface PlanPageRoutes {
  TP_TELESALES_PAGE: PlanPageParams | undefined;
  /** What can be had with the plan, between its page and the checkout. */
  TP_MULTI_ADDON_SCREEN: {
    readonly payload: TpPaymentInfo;
    readonly discounts: readonly TpDiscount[];
    readonly selectedPackage: TpProduct;
    /** In per cent. */
    readonly gstValue: number;
  };
}
