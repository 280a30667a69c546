/*
 * Shows the state of a protection bought together with a rent payment. The payment tells which
 * kind it was, and the kind decides which selector gives the protection's own order id. The card
 * gets that id and the rent's.
 */
import { CyberInsuranceSelectors } from '../../insurance/CyberInsuranceSelectors';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getProtectionOf } from '../payment/currentPayment';
import type { OrderedPayment } from '../payment/paymentRun';
import { POCSelectors } from '../state/POCSelectors';
import { ProtectionStatusCard } from './ProtectionStatusCard';

/** The protection that was paid for with the rent, if there was one. */
export const BoughtProtection = ({ paid }: { paid: OrderedPayment }) => {
  const protection = getProtectionOf(paid.payment);
  // The hook stands before the early return, because hooks must run in the same order on every
  // render. Without a protection its result goes unused.
  const orderId = useSuiteSelector((state) =>
    protection === 'CYBER_INSURANCE'
      ? CyberInsuranceSelectors.getCyberInsuranceOrderId(state)
      : POCSelectors.getRentProtectOrderId(state),
  );
  if (!protection || !orderId) return null;
  return <ProtectionStatusCard orderId={orderId} paymentOrderId={paid.orderId} protection={protection} />;
};
