import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { TpProduct } from '../state/planTypes';

/** What a plan brings, in words. The back end lists records, or texts alone. */
export const planBenefitsOf = (plan: TpProduct | null | undefined): string[] => {
  const benefits = plan?.product_detail?.[0]?.benefits;
  const list = Array.isArray(benefits) ? (benefits as unknown[]) : [];
  return list
    .map((benefit) => {
      const { mobileText, text } = fieldsOf(benefit);
      return textOf(benefit) || textOf(mobileText) || textOf(text);
    })
    .filter(Boolean);
};
