/*
 * Completes a paid subscription in a fixed order: the payer becomes a subscriber, the success
 * screen opens, and the payment is marked as seen. The promise then holds for 500 ms more, so
 * whoever awaits it goes on after the screen has had time to open.
 */
import type { Store } from 'redux';
import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import { TYPES } from '../../rewards/promos/duruvoZivoStrings';
import type { SuiteState } from '../../shared/state/SuiteState';
import { openInstead } from '../navigator/openInstead';
import { pause } from '../payment/runPayment';
import { DuruvoZivoActions } from './DuruvoZivoActions';

const SUCCESS_OPENS_MS = 500;

/** The money for the subscription has come. */
export const finishSubscription = async (
  { dispatch }: Pick<Store<SuiteState>, 'dispatch'>,
  { id }: OpenPayment,
  isQuiet = false,
): Promise<void> => {
  // Stands before the quiet exit, because a purchase that is finished without a screen must count
  // as well.
  dispatch(DuruvoZivoActions.setPOCSubscribed());
  if (isQuiet) return;
  openInstead('TRANSACTION_SUCCESS_SCREEN', { type: TYPES.onlySubscription });
  dispatch(OpenPaymentActions.seen({ id }));
  await pause(SUCCESS_OPENS_MS);
};
