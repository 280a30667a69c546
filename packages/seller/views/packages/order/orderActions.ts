import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { OrderWish } from './OwnerOrder';

/** An order as the back end has made it: the gateway pays this one. */
export interface MadeOrder {
  readonly key_id: string;
  readonly order_id: string;
  /** Rupees. From now on this is the price. */
  readonly amount: number;
  /** Whose order it is, where the back end says so. */
  readonly email?: string;
  readonly contact?: string;
}

/** Makes the order of a package. */
export const intitiatePaymentOwner = createAction<{ body: AnswerFields } & Answering<MadeOrder>>(
  'INITIATE_PAYMENT_OWNER',
);

/** Buys a package without the review of its order. */
export const openRazorPayModalAction = createAction<{ params: OrderWish }>('OPEN_RAZOR_PAY_MODAL');

/** Confirms an order and pays it, for who has shown it already. Only with the stage of the confirmation, and a listing. */
export const updateOpportunitySelf = createAction<
  OrderWish & { stageName: string; includeListingId?: boolean; parentHookName?: string }
>('UPDATE_OPPORTUNITY_SELF');

/** The back end is asked how a payment has ended. */
export const setIsVerifying = createAction<boolean>('OWNER_PAYMENT/SET_IS_VERIFYING');
