/*
 * Follows one coupon through the fee question: it is applied, goes along with an order, comes back
 * when that order isn't paid, and is at last taken off by the payer. Each step builds on the state
 * that the one before it left, so their order matters.
 */
import { CouponActions } from '../../rewards/coupons/CouponActions';
import { CouponSelector } from '../../rewards/coupons/CouponSelector';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { startPaymentRoad } from '../testKit/startPaymentRoad';
import { CheckoutActions } from './CheckoutActions';
import { refreshFee, WITHOUT_COUPONS } from './refreshFee';

const paymentFlow = 'PAYMENT_FORM';

test('an order that isn’t paid gives back its coupon; one that the payer took off stays off', async () => {
  jest.useFakeTimers();
  const { dispatch, getState, road, wait } = await startPaymentRoad();
  const texts = { amount: '60,000', landlordName: 'Ravi Teja', tenantName: 'Priya Nair' } as const;
  for (const component of ['amount', 'landlordName', 'tenantName'] as const)
    dispatch(POCActions.updateInputValue({ component, value: texts[component], isValid: true }));
  dispatch(CheckoutActions.setCurrentFlow({ paymentFlow }));
  const ask = async (coupons?: Parameters<typeof refreshFee>[2]) => {
    // Nothing is awaited from refreshFee itself; the outcome is read from the state.
    void refreshFee(road.store, null, coupons);
    await wait();
    return {
      coupons: CouponSelector.getAppliedCoupons(getState()).map(({ couponCode }) => couponCode),
      fee: POCSelectors.getNewPaymentConvChargeData(getState())?.chargeInRupees,
    };
  };
  const usual = await ask();
  expect(usual.coupons).toEqual([]);
  const discounted = { coupons: ['BIG200'], fee: Number(usual.fee) - 200 };
  expect(await ask({ isAutoApplyCoupons: true })).toEqual(discounted);

  dispatch(POCActions.initiatePayment({ paymentFlow }));
  await wait();
  expect(CouponSelector.getAppliedCoupons(getState())).toEqual([]);
  // No coupons are passed: the applied list is empty while the last fee still names one, so
  // refreshFee turns auto-apply on by itself.
  expect(await ask()).toEqual(discounted);

  dispatch(CouponActions.removeAllCoupon());
  // This fee names no coupon, so the plain question after it finds none to give back.
  expect(await ask(WITHOUT_COUPONS)).toEqual(usual);
  expect(await ask()).toEqual(usual);
});
