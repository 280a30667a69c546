import { discountItemMapper } from '@tavreno/common/domain/countdown/discountItemMapper';
import { fieldsOf, numberOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { setTpDiscountConfig } from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';

/** The stages of a countdown. It runs from the last to the first. One that takes nothing off is none. */
export const stagesOf = (answer: unknown) => {
  const { discounts } = fieldsOf(fieldsOf(answer).data);
  if (isEmpty(discounts)) return [];
  const stages = recordsOf(discounts).filter(({ value }) => numberOf(value) > 0);
  return stages.toReversed().map(discountItemMapper);
};

/** A countdown that has begun goes on. */
export const startCountdown = (answer: unknown, { tenantMonitization }: PremiumState) =>
  isEmpty(tenantMonitization.discounts) ? [setTpDiscountConfig({ discounts: stagesOf(answer) })] : [];
