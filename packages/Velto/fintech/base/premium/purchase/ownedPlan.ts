import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { benefitTextsOf } from '../state/benefitTexts';
import type { PremiumUserData, TpProduct } from '../state/planTypes';

export interface OwnedPlan {
  readonly name: string;
  readonly priority?: number;
  /** In milliseconds. */
  readonly start?: number;
  readonly end?: number;
  readonly benefits: readonly string[];
}

const DAY = 86_400_000;

/** What the back end tells of a buyer's plan. */
export const readOwnedPlan = ({ current_plan: plan }: PremiumUserData): OwnedPlan | undefined => {
  if (!plan) return undefined;
  const { product_detail: details, priority } = plan as TpProduct;
  const { name, validity, benefits } = details?.[0] ?? {};
  const start = Number(plan.start_date_time) || undefined;
  const days = Number(validity) || 0;
  return {
    name: textOf(name),
    priority,
    start,
    end: start && days ? start + days * DAY : undefined,
    benefits: benefitTextsOf(benefits),
  };
};
