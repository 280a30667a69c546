import { sendEventToBranchIo } from '@tavreno/common/frame/analytics/branchEvents';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../shared/payRentEvents';
import { userTypes } from '../shared/userTypes';

/** Attribution knows an event by category and action in one. */
export const sendRentPayEventsToBranch = (category: string, action: string, data?: unknown): void =>
  sendEventToBranchIo(`${category}_${action}`, data);

/** A payment went through: of a new or a returning payer, as the app and as the back end counts. */
export const trackTranSuccessPOCEvent = (
  isRepeatPayer = false,
  label: Label = {},
  userType?: string,
): void => {
  const branchData = {
    orderId: String(label.order_id),
    paymentDate: String(Date.now()),
    amount: String(label.amount),
  };
  const send = (category: string, action: string): void => {
    trackEvent(category, action, label);
    sendRentPayEventsToBranch(category, action, branchData);
  };
  send(EC.POC_SUCESS, isRepeatPayer ? EA.REPEAT : EA.NEW);
  send(EC.POC_TRAN_SUCCESS, isRepeatPayer ? EA.USER_REPEAT_V2 : EA.USER_NEW_V2);
  send(EC.POC_TRAN_SUCCESS, userType === userTypes.Returning ? EA.USER_REPEAT_BE : EA.USER_NEW_BE);
};
