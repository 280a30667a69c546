import type { ShownStage } from '@tavreno/common/domain/countdown/countdownState';
import type { TpProduct } from '../state/planTypes';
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

interface PricedSheetProps extends PlanSheetProps {
  /** The plan that the sheet is about. */
  item?: TpProduct | null;
  showFallbackPrice: boolean;
  couponMetaInfo: readonly unknown[] | null;
  /** The stage of the countdown that lowers the price now. */
  discountMetoInfo?: ShownStage;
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

export type PlanContentModalProps = PricedSheetProps;

export interface RmInfoModalProps extends PlanSheetProps {
  item: TpModalProps;
}

export interface GstInfoModalProps extends PricedSheetProps {
  paramCoupon: string | null;
  onBuy(product?: TpProduct | null): void;
  isDark: boolean;
}

export interface TpAllBenefitsModalProps extends PlanSheetProps {
  additionalBenefits: readonly AdditionalBenefit[];
}

export interface SachetNudgeContentProps {
  closeModal(): void;
  /** Opens the questions and answers. */
  onPress(): void;
  onViewPlan(): void;
  /** A trial plan is sold at its listed price: no coupon and no countdown lower it. Closes the sheet first. */
  onBuy(product: TpProduct): void;
}
