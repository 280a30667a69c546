import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { LastTranPayload, PocOrderDetail } from './pocTypes';

/** Puts a new fee on the card that it was asked for. An add-on that the fee doesn't hold is off. */
export const updateLastTransactions = (
  cards: readonly PocOrderDetail[],
  payload?: LastTranPayload,
): PocOrderDetail[] => {
  const { orderToBeModified, convFees } = payload ?? {};
  if (!payload || isEmpty(orderToBeModified) || isEmpty(convFees)) return [...cards];
  const isRentProtectApplied = payload.isRentProtectApplied === true;
  return cards.map((card) =>
    card.orderId === orderToBeModified
      ? {
          ...card,
          recentConvFees: convFees,
          rentProtectFee: isRentProtectApplied ? payload.rentProtectFee : null,
          isRentProtectApplied,
          isCyberInsuranceApplied: payload.isCyberInsuranceApplied === true,
        }
      : card,
  );
};
