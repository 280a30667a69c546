import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { blankOrderDetail } from '../payment/payAgainCards';
import type { PocOrderDetail } from '../state/pocTypes';

/** What a link says of the payment that it wants to be edited. */
export interface EditLinkParams {
  readonly newEditFlow?: string;
  readonly specificCategoryEdit?: string;
  /** The category's number. */
  readonly categoryIdEdit?: string;
}

const cardFor = (
  { newEditFlow, categoryIdEdit = '' }: EditLinkParams,
  lastPayments: readonly PocOrderDetail[],
): PocOrderDetail | undefined => {
  const [last] = lastPayments;
  const rentTypeId = parseInt(categoryIdEdit, 10);
  // A link that names no category means the last payment as it was.
  if (Number.isNaN(rentTypeId)) return last;
  if (!isEmpty(newEditFlow)) return blankOrderDetail(rentTypeId);
  return lastPayments.find((card) => card.rentTypeId === rentTypeId) ?? (last && { ...last, rentTypeId });
};

/** Opens the payment that a link wants to be edited: a new one, the last of its category, or the last of all. */
export const handleDeeplinkParams = <Extra>(
  params: EditLinkParams,
  lastPayments: readonly PocOrderDetail[],
  openCard: (card: PocOrderDetail, extra: Extra) => void,
  extra: Extra,
): void => {
  if (params.specificCategoryEdit === undefined) return;
  const card = cardFor(params, lastPayments);
  if (card) openCard(card, extra);
};
