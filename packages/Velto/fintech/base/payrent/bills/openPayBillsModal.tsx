/*
 * Records that the sheet was opened and shows it in the shared modal, with the gesture handler on;
 * the sheet itself leads further.
 */
import { trackEvent } from '../../shared/analytics';
import { showPocModal } from '../modal/showPocModal';
import { EA } from '../shared/payRentEvents';
import { PayBillsSheet } from './PayBillsSheet';

const PAY_VIA_CC_SHEET = 'pay_via_cc_sheet';

/** Tells how bills are paid, and leads there. */
export const openPayBillsModal = (): void => {
  trackEvent(PAY_VIA_CC_SHEET, EA.OPENED);
  showPocModal({ renderedComponent: () => <PayBillsSheet />, enableGestureHandler: true });
};
