import { MULTI_VARIANT_EXP } from '@tavreno/common/shared/constants/experiments';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { PremiumState as State } from '../state/PremiumState';

/** What can be had with a plan has a page of its own, between the plans and the checkout. */
export const hasMultipleAddons = ({ abTesting }: State): boolean =>
  fieldsOf(abTesting).tpMultipleAddonsExp === true;

/** How much the back end may take off a price. */
export const getMaxCapDiscountExp = ({ abTesting }: State): string =>
  textOf(fieldsOf(abTesting).premiumMaxCapDiscountExp) || MULTI_VARIANT_EXP.DEFAULT;
