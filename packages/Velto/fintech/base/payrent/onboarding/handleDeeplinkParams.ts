import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { fendlowCategoryOptions } from '../categories/categoryOptions';
import { creditTypes } from '../categories/rentTypes';
import { blankOrderDetail } from '../payment/payAgainCards';
import type { CategoryOption, PocOrderDetail } from '../state/pocTypes';

/** What a link says of the payment that it wants to be edited. */
export interface EditLinkParams {
  readonly newEditFlow?: string;
  readonly specificCategoryEdit?: string;
  /** The category's number. */
  readonly categoryIdEdit?: string;
}

/** Whether a form can pay it. The catalogue may not have come yet. */
const isPayable = (id: number, catalogue: readonly CategoryOption[]): boolean =>
  id !== fendlowCategoryOptions.bills &&
  (catalogue.length ? catalogue.some((option) => option.id === id) : Object.hasOwn(creditTypes, id));

const cardFor = (
  { newEditFlow, categoryIdEdit = '' }: EditLinkParams,
  lastPayments: readonly PocOrderDetail[],
  catalogue: readonly CategoryOption[],
): PocOrderDetail | undefined => {
  const [last] = lastPayments;
  const rentTypeId = parseInt(categoryIdEdit, 10);
  // A link that names no category, or none that there is, means the last payment as it was.
  if (!isPayable(rentTypeId, catalogue)) return last;
  if (!isEmpty(newEditFlow)) return blankOrderDetail(rentTypeId);
  return lastPayments.find((card) => card.rentTypeId === rentTypeId) ?? (last && { ...last, rentTypeId });
};

/** Opens the payment that a link wants to be edited: a new one, the last of its category, or the last of all. */
export const handleDeeplinkParams = <Extra>(
  params: EditLinkParams,
  lastPayments: readonly PocOrderDetail[],
  catalogue: readonly CategoryOption[],
  openCard: (card: PocOrderDetail, extra: Extra) => void,
  extra: Extra,
): void => {
  if (params.specificCategoryEdit === undefined) return;
  const card = cardFor(params, lastPayments, catalogue);
  if (card) openCard(card, extra);
};
