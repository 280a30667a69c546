import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { PremiumState as State } from '../state/PremiumState';

/** What can be had with a plan has a page of its own, between the plans and the checkout. */
export const hasMultipleAddons = ({ abTesting }: State): boolean =>
  fieldsOf(abTesting).tpMultipleAddonsExp === true;
