import type { ShownStage } from '@tavreno/common/domain/countdown/countdownState';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { TpDiscount, TpPriceBreakUp, TpProduct } from '../state/planTypes';
import type { ComparisonRow } from './planRecords';

/** A row of the table that somebody asks about, and the plan that was chosen then. */
export interface BenefitQuestion {
  readonly item?: TpProduct | null;
  readonly webBenefit: ComparisonRow;
}

/** What the open sheet is about. */
export interface TpModalProps {
  /** The plan whose details or tax are shown. */
  readonly item?: TpProduct | null;
  /** The row that is explained. */
  readonly webBenefit?: ComparisonRow;
}

/** A benefit that may come with the plans, and which of them bring it. */
export interface AdditionalBenefit {
  readonly benefit: string;
  readonly icon?: string;
  readonly info: readonly { readonly name: string; readonly icons: readonly string[] }[];
}

/** Which sheets are open. */
export interface TpOpenSheets {
  readonly isApplyModal: boolean;
  readonly isDetailModal: boolean;
  readonly isInfoModal: boolean;
  readonly isGstInfoModal: boolean;
  readonly isFaqModal: boolean;
  readonly isLPExitModal: boolean;
  readonly isTpBenefitsModal: boolean;
  readonly isPromiseInfoModal: boolean;
}

/** Where the page that compares the plans stands. */
export interface TpPlanPageState extends TpOpenSheets {
  /** In the order of the columns. */
  readonly products: readonly TpProduct[];
  readonly selectedItem: TpProduct | null;
  /** A link chose the plan. */
  readonly isTPSpecificPkg: boolean;
  /** 1 is rent, also for paying guests, 2 is buy. */
  readonly serviceIndex: number;
  readonly isPgService: boolean;
  /** "variantB" for the longer plans. */
  readonly planValidityValRent: string;
  readonly planValidityValBuy: string;
  /** The code that counts. Empty when there is none. */
  readonly coupon: string;
  /** The code that a link brought, until its reader types another. */
  readonly paramCoupon: string | null;
  /** The back end's answer about the code that counts. */
  readonly couponMetaInfo: readonly unknown[] | null;
  readonly isCouponError: boolean;
  /** The answer about a code that was refused. The one that counts stays. */
  readonly rejectedCoupon: readonly unknown[] | null;
  readonly isInputLoader: boolean;
  readonly modalProps: TpModalProps | null;
  readonly isContentShow: boolean;
  readonly isContentError: boolean;
  readonly isPromiseAddOn: boolean;
  /** With an icon and a header. Empty when nothing is sold with the plans. */
  readonly promiseData: AnswerFields;
  readonly skipExperiment: boolean;
  readonly guidedPointerHide: boolean;
}

/** All that the page's pieces read and do. */
export interface TpPlanContext {
  readonly state: TpPlanPageState;
  setState(change: Partial<TpPlanPageState>): void;
  /** The page was opened from a contact that its reader couldn't have. */
  readonly fromLead: boolean;
  readonly additionalBenefits: readonly AdditionalBenefit[];
  /** The stage of the countdown that lowers the price now. A coupon stands in its place. */
  readonly timerDiscount: ShownStage | undefined;
  /** What lowers the price of every plan now, also of a trial. */
  readonly discounts: readonly TpDiscount[];
  /** What a plan costs now: cards, bar, sheets and order all take it from here. */
  priceOf(product: TpProduct | null | undefined): TpPriceBreakUp;

  onApplyCoupon(code: string): void;
  onToggleApplyModal(): void;
  resetCouponErrorState(): void;
  onClearAppliedCoupon(): void;
  onCardClick(product: TpProduct): void;
  onToggleTPPlanModal(product?: TpProduct | null): void;
  onToggleRMInfoModal(question?: BenefitQuestion): void;
  onToggleGstModal(product?: TpProduct | null): void;
  onToggleFaqModal(): void;
  onFaqExpandQuestion(question: string): void;
  onToggleTpBenefits(): void;
  onTogglePromiseInfoModal(): void;
  onTogglePromiseAddOn(): void;
  onTogglePlanValidity(): void;
  /** Shows the trial plans. */
  onSachetPlans(): void;
  onExitingNudge(): void;
  onBuy(product?: TpProduct | null): void;
  /** Without the add-ons of the page. */
  onBuyTrial(product: TpProduct): void;
  /** Loads the plans again. */
  onTryAgain(): void;
  onBackArrowClick(): void;
}
