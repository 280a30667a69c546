/*
 * Draws the sheets that can follow a payment's details, each behind its own flag in the store. The
 * flags are raised elsewhere; here a sheet that closes dispatches the action for its flag. All of
 * them work on the one record handed in. When the page goes, all three flags are lowered,
 * whichever was up.
 */
import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { RentProtectSelectors } from '../../insurance/RentProtectSelectors';
import { PaymentErrorSheet } from '../../payrent/outcome/PaymentErrorSheet';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { MTPActions } from '../MTPActions';
import { MTPSelectors } from '../MTPSelectors';
import { CancelPolicySheet } from '../policies/CancelPolicySheet';
import { RentReceiptAddressModal } from '../receipts/RentReceiptAddressModal';
import type { TransactionRecord } from '../transactionRecord';

interface TransactionSheetsProps {
  /** The one whose details were open last. */
  record: TransactionRecord;
  /** After a policy was cancelled. */
  reloadPage: () => void;
  dark?: boolean;
}

/** What follows the details of a payment: the state says which is open. None outlives its page. */
export const TransactionSheets = ({ record, reloadPage, dark = false }: TransactionSheetsProps) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isMoneyMissed = useSuiteSelector(MTPSelectors.getDelayErrorModalDisplay);
  const isAddressAsked = useSuiteSelector(MTPSelectors.getAddressDetailsModalDisplay);
  const isCancelling = useSuiteSelector(RentProtectSelectors.getRPCancelModal);
  const { closeDelayPaymentModal, closeAddressDetailsModal, closeRPCancelModal } = MTPActions;

  // The flags live in the store and would outlast this component: without the clean-up, a sheet
  // left open would be there again on the next visit. The dependencies don't change, so in
  // practice it runs only on unmount.
  useEffect(
    () => () => {
      dispatch(closeDelayPaymentModal());
      dispatch(closeAddressDetailsModal());
      dispatch(closeRPCancelModal());
    },
    [dispatch, closeDelayPaymentModal, closeAddressDetailsModal, closeRPCancelModal],
  );

  // Must stay below the hooks, which have to run on every render. Losing focus only hides the
  // sheets: the flags are left alone, so an open sheet returns with the focus.
  if (!isFocused) return null;
  const { order } = record;
  return (
    <DarkLook value={dark}>
      {isMoneyMissed && (
        <PaymentErrorSheet
          dark={dark}
          onClosed={() => dispatch(closeDelayPaymentModal())}
          options={{
            type: 'TRANSACTION_REQUEST',
            serviceName: order.orderType,
            transactionId: order.orderId,
          }}
          serviceName={order.orderType}
        />
      )}
      {isAddressAsked && (
        <RentReceiptAddressModal onClose={() => dispatch(closeAddressDetailsModal())} order={order} />
      )}
      {isCancelling && (
        <CancelPolicySheet
          data={record}
          onClose={() => dispatch(closeRPCancelModal())}
          reloadPage={reloadPage}
        />
      )}
    </DarkLook>
  );
};
