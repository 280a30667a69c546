import { benefitTextsOf } from '../state/benefitTexts';
import type { TpProduct } from '../state/planTypes';

/** What a plan brings, in words. */
export const planBenefitsOf = (plan: TpProduct | null | undefined): string[] =>
  benefitTextsOf(plan?.product_detail?.[0]?.benefits);
