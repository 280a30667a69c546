/*
 * Turns an earlier order into a filled form and then opens the edit page. The old checkout,
 * validation and form data are cleared first, then the category, amount, payer and payee of the
 * order are put in, and navigation comes last, because EditScreen reads the form once at mount.
 */
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { keepProtection } from '../../insurance/protection';
import { CouponActions } from '../../rewards/coupons/CouponActions';
import { trackEvent } from '../../shared/analytics';
import { isPayableAmount } from '../categories/amountRules';
import { CheckoutActions } from '../checkout/CheckoutActions';
import type { PaymentRoad } from '../payment/runPayment';
import { EA, EC } from '../shared/payRentEvents';
import { inComponentKeys } from '../state/formComponents';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { PocOrderDetail } from '../state/pocTypes';
import { ValidateTransfersActions } from '../state/ValidateTransfersActions';
import { fillInPayee } from './payeeForm';
import { payeeOf } from './savedPayees';

/** Opens an earlier payment to be changed before it is paid again, with all that it knows. */
export const editPayment = (
  { store: { dispatch, getState }, navigation }: PaymentRoad,
  order: PocOrderDetail,
): void => {
  const state = getState();
  const { rentTypeId, tenantName = '' } = order;
  // A category that is no longer among the sections still keeps its id. Its empty name makes the
  // page show its general title.
  const category = POCSelectors.getFendlowSectionsData(state)[rentTypeId] ?? { id: rentTypeId, rentType: '' };
  const amount = numberWithCommas(order.amount);

  trackEvent(EC.POC_EDIT_FLOW, EA.OPENED);
  // The order counts: the resets must come before the values, or they would wipe them. The whole
  // list is built before the first dispatch, so keepProtection works from the state as it was
  // before the resets.
  for (const action of [
    POCActions.setCurrentPaymentFlow(pocPaymentFlows.EDIT_CARD),
    CheckoutActions.clearAllData(),
    ValidateTransfersActions.reset(),
    POCActions.resetPocFormData(),
    POCActions.updateLastOnGoingOrderDetails(order),
    POCActions.setSelectedPaymentOption(category),
    POCActions.fetchCurrCatStatus(rentTypeId),
    POCActions.updateInputValue({
      component: inComponentKeys.amount,
      value: amount,
      isValid: isPayableAmount(amount, category),
    }),
    POCActions.updateInputValue({
      component: inComponentKeys.tenantName,
      key: inComponentKeys.name,
      value: tenantName,
      isValid: tenantName !== '',
    }),
    ...keepProtection(state),
    CouponActions.fetchAvaialableCoupon(),
  ])
    dispatch(action);
  fillInPayee(dispatch, payeeOf(order), true);
  navigation.navigate('EDIT_FLOW');
};
