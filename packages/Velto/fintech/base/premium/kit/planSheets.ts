import type { TpDiscount, TpProduct } from '../state/planTypes';
import type { AdditionalBenefit, TpModalProps } from './planPageTypes';

// What the page that compares the plans hands to its parts. They lie in planTable/, each in a file of its name:
// TableHead and TableContent, the sheets, SachetNudgeContent for who leaves, TpPromiseBundlingCell above the buy button, and
// TpAddonChoiceCard for the page of the add-ons.

/** The scroll view keeps TableHead at its top. TableContent, with the rows and all beneath them, comes right after it. */
export interface TablePartProps {
  variant?: string;
}

interface PlanSheetProps {
  visible: boolean;
  onClose(): void;
}

/** About a plan, at the price that the page shows. */
export interface PricedSheetProps extends PlanSheetProps {
  item?: TpProduct | null;
}

export interface ApplyCouponModalProps extends PlanSheetProps {
  /** The code that counts already. */
  coupon: string;
  onApply(code: string): void;
  isInputLoader: boolean;
  isCouponError: boolean;
  couponMetaInfo: readonly unknown[] | null;
  resetCouponErrorState(): void;
}

export interface RmInfoModalProps extends PlanSheetProps {
  item: TpModalProps;
}

export interface TpAllBenefitsModalProps extends PlanSheetProps {
  additionalBenefits: readonly AdditionalBenefit[];
}

export interface SachetNudgeContentProps {
  /** Of the page beneath: a trial plan costs the same here as there. */
  discounts: readonly TpDiscount[];
  /** Opens the questions and answers. */
  onPress(): void;
  onViewPlan(): void;
  /** Closes the sheet first. */
  onBuy(product: TpProduct): void;
}
