/*
 * Rebuilds the fee request of an order from its stored answer: one entry for the rent, and a
 * second for rent protection if `rentProtect` is truthy. Both carry the same `tenantInformation`.
 */
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';

/** Asks for the fee of a payment that was begun before, as its order told it. */
export const parseConsumeInitToConvFeeData = (init: unknown): Readonly<Record<string, unknown>>[] => {
  // `fieldsOf` comes before any field is read, as `init` is of unknown shape.
  const { tenantInformation, landlordInformation, referralCode, ...order } = fieldsOf(init);
  const rent = fieldsOf(order.rentInformation);
  // A discount of 0 counts as none: `subscriptionDiscount` is then left out.
  const { discount } = fieldsOf(order.duruvoZivoSubscriptionDetails);
  return [
    {
      paymentModeIds: [rent.paymentModeId],
      walletAmount: rent.walletAmount || 0,
      tenantInformation,
      landlordInformation,
      rentTypeId: fieldsOf(rent.entityInformation).rentTypeId,
      amount: rent.amount,
      sourceId: 1,
      orderType: orderTypes.TAVRENO_RENT,
      referralCode: referralCode || null,
      ...(order.newSubscribedUser === true && { newSubscribedUser: true }),
      ...(Boolean(discount) && { subscriptionDiscount: discount }),
    },
    ...(order.rentProtect
      ? [{ orderType: orderTypes.RENT_PROTECT, platform: 'APP', tenantInformation }]
      : []),
  ];
};
