import type { Store } from 'redux';
import { chooseProtection, getTakenProtection, type Protection } from '../../insurance/protection';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { SuiteState } from '../../shared/state/SuiteState';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import type { PocOrderDetail } from '../state/pocTypes';
import { protectionOf } from './currentPayment';
import { orderPayload, updateLastTranPayload } from './payAgainCards';

type SuiteStore = Pick<Store<SuiteState>, 'dispatch' | 'getState'>;

const { PAY_AGAIN_CARD: paymentFlow } = pocPaymentFlows;

/** Asks what repeating an earlier payment costs now, and puts that on its card. Rejects when nobody can tell. */
export const priceOrder = async (
  { dispatch, getState }: SuiteStore,
  order: PocOrderDetail,
): Promise<void> => {
  const asked = { ...order, ...protectionOf(getState(), true) };
  const fee = await createPromiseDispatch(POCActions.fetchConvFee, dispatch, {
    ...orderPayload(asked),
    paymentFlow,
  });
  dispatch(POCActions.updateLastTransactions(updateLastTranPayload(fee, asked)));
};

/** Takes a protection with the payment that is repeated, or leaves it. The choice counts at once, its price follows. */
export const toggleOrderProtection = async (
  store: SuiteStore,
  protection: Protection,
  order: PocOrderDetail,
): Promise<void> => {
  const isTaken = getTakenProtection(store.getState(), true) !== protection;
  store.dispatch(chooseProtection(protection, isTaken));
  await priceOrder(store, order).catch(() => undefined);
};
