/*
 * Reports a paid order to every tracker this screen uses: the payment events helper, GA through a
 * dispatched action, the suite's own analytics, Branch and Facebook. All values are worked out
 * first, from one state snapshot and the order, and the calls after that only pass them on, so the
 * reports agree on amount, rent type and user type. A null order doesn't stop anything: it is
 * reported with fallbacks such as an amount of '0' and an empty order id.
 */
import {
  BRANCH_EVENT_PARAMS,
  FB_EVENT_CONTENT_CATEGORY,
  FB_EVENT_NAMES,
  FB_EVENT_PARAMS,
  sendEventToFb,
} from '@tavreno/common/frame/analytics/adNetworkEvents';
import { sendEventToBranchIo } from '@tavreno/common/frame/analytics/branchEvents';
import { deviceInfo } from '@tavreno/common/platform/deviceInfo';
import { phoneOS } from '@tavreno/common/platform/platform';
import { epochToDateFormat } from '@tavreno/common/shared/dates/formatDate';
import { removeComaFromAmount } from '@tavreno/common/shared/format/amountText';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { ReferralSelectors } from '../../rewards/referral/ReferralSelectors';
import { trackEvent } from '../../shared/analytics';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { OrderedPayment } from '../payment/paymentRun';
import { sendRentPayEventsToBranch, trackTranSuccessPOCEvent } from '../payment/successEvents';
import { EA, EC } from '../shared/payRentEvents';
import { getPocUserType } from '../shared/userTypes';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { outcomeEvents } from './outcomeEvents';

const { PAY_ON_CREDIT_SUCCESS } = FB_EVENT_CONTENT_CATEGORY;

/** For those who came back after they had left. */
const DROP_OFF_DISCOUNT = 12;

/** Tells analytics, attribution and the ad network what was paid. */
export const trackPaymentSuccess = (
  { dispatch, getState }: { dispatch: (action: { type: string }) => unknown; getState: () => SuiteState },
  paid: OrderedPayment | null,
): void => {
  const state = getState();
  // The amount stays text for most of the reports. A missing one becomes '' first, and an empty
  // result then becomes '0', so it is never blank.
  const amount = removeComaFromAmount(String(paid?.payment.amount ?? '')) || '0';
  const orderId = String(paid?.orderId ?? '');
  // The category's order type wins over the one in the fee. With || an empty text falls through as
  // well, which ?? would have kept.
  const rentType = (textOf(paid?.category?.orderType) || paid?.payment.fee?.orderType || '').toLowerCase();
  const discounts = paid?.payment.fee?.discounts?.appliedDiscounts ?? [];
  // The order's own flag comes first, and an explicit false counts: only null or undefined falls
  // back to the state.
  const isReturning = paid?.wasReturningUser ?? POCSelectors.getIsReturningUser(state);
  const userType = getPocUserType(isReturning);
  const backEndUserType = POCSelectors.getKycUserType(state);
  const label = {
    amount,
    beneficiary_name: paid?.payment.payeeName ?? '',
    rent_type: rentType,
    payment_date: epochToDateFormat(Date.now()),
    order_id: orderId,
    pay_rent_user_type: userType,
    pay_rent_user_type_be: backEndUserType,
    content_category: PAY_ON_CREDIT_SUCCESS,
    invite_code: ReferralSelectors.getInviteCodeText(state) ?? '',
    dropoff_discount_used: discounts.some(({ id }) => id === DROP_OFF_DISCOUNT) ? 1 : 0,
  };

  trackTranSuccessPOCEvent(isReturning, label, backEndUserType);
  const platform = phoneOS();
  const appVersion = deviceInfo.readableVersion();
  dispatch(POCActions.sendDataToGA({ orderId, amount, platform, userType, appVersion }));
  trackEvent(EC.TRANSACTION_SUCCESS_PAGE, outcomeEvents.PAYMENT_SUCCESS, label);
  sendRentPayEventsToBranch(EC.TRANSACTION_SUCCESS_PAGE, outcomeEvents.PAYMENT_SUCCESS, {
    pageType: 'pay-rent',
    listingId: '',
    city: SelectedCitySelectors.getCurrentSelectedCityName(state) ?? '',
    price: amount,
    [BRANCH_EVENT_PARAMS.CONTENT_TYPE]: rentType,
    [BRANCH_EVENT_PARAMS.CONTENT_CATEGORY]: PAY_ON_CREDIT_SUCCESS,
  });
  // A second, overall event that carries the amount alone. Branch takes a single name, so category
  // and event are joined with an underscore.
  trackEvent(EC.POC_SUCESS, outcomeEvents.OVERALL, { amount });
  sendEventToBranchIo(`${EC.POC_SUCESS}_${outcomeEvents.OVERALL}`, { amount });
  // The price must be a number here. Text that doesn't parse gives NaN, which || turns into 0.
  sendEventToFb(
    FB_EVENT_NAMES.PURCHASE,
    { price: Number(amount) || 0, itemId: orderId },
    {
      [FB_EVENT_PARAMS.CONTENT_TYPE]: rentType,
      [FB_EVENT_PARAMS.CONTENT_CATEGORY]: PAY_ON_CREDIT_SUCCESS,
    },
  );
  if (paid?.payment.isDuruvoZivoApplied) trackEvent(outcomeEvents.POC_SUBSCRIPTION_SUCCESS_PAGE, EA.OPENED);
};
