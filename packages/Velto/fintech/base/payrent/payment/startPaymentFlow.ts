/*
 * Takes a press on a pay button through a series of checks to the checkout page, as one run under
 * runPayment. The ways to pay are requested while later checks are still going on, and their
 * results are awaited only when the page is about to open. Whatever is thrown on the way ends the
 * run, and runPayment then calls giveUp if that run is still the current one. Beginning anew is a
 * fresh call with some of the start values replaced.
 */
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { startTrace, stopTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { offerProtection } from '../../insurance/offerProtection';
import { CouponActions } from '../../rewards/coupons/CouponActions';
import { trackEvent } from '../../shared/analytics';
import { fileNames } from '../../shared/fileNames';
import { CheckoutActions } from '../checkout/CheckoutActions';
import { navigateToCustomCheckout } from '../checkout/navigateToCustomCheckout';
import { paymentGateway } from '../state/paymentGateway';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { getCurrentPayment, readPayment } from './currentPayment';
import { finishRent } from './finishRent';
import { getJuicyScoreExp, reportDevice } from './juicyScore';
import {
  checkDocuments,
  checkPan,
  checkPayeeLimit,
  checkSelfTransfer,
  getRepeatedOrder,
  type StartedPayment,
} from './paymentChecks';
import { paymentEvents } from './paymentEvents';
import { PaymentRunActions } from './paymentRun';
import { rentThing } from './rentPayment';
import { pause, PaymentStopped, runPayment, type PaymentRoad } from './runPayment';
import { settleEarlier } from './settleOnRoad';

/** The form can be pressed until the page covers it. */
const PAGE_OPENS_MS = 300;

/** Asks how this payer can pay. Nobody need wait for it before the page that shows it. */
const askWaysToPay = ({ store }: PaymentRoad, { paymentFlow, orderDetail }: StartedPayment) =>
  Promise.allSettled([
    createPromiseDispatch(CheckoutActions.fetchSavedCards, store.dispatch, { orderDetail, paymentFlow }),
    createPromiseDispatch(CheckoutActions.fetchPaymentMethods, store.dispatch, { orderDetail, paymentFlow }),
  ]);

/** Opens the page on which the payer chooses how to pay. */
const openCheckout = async (
  { store, navigation }: PaymentRoad,
  { paymentFlow, orderDetail, paymentCardIndex }: StartedPayment,
  asked: ReturnType<typeof askWaysToPay>,
  isCashfree: boolean,
): Promise<void> => {
  const { dispatch, getState } = store;
  const payment = { orderDetail, paymentFlow };
  if (isCashfree) dispatch(POCActions.fetchCashfreeSession());
  const tenantName =
    getCurrentPayment(getState(), payment).payerName || UserSelectors.getUserName(getState());
  dispatch(CheckoutActions.sendBureau({ tenantName }));
  void reportDevice(dispatch, getJuicyScoreExp(getState()));

  // Both requests have settled here, so this await doesn't reject. One failure still leaves a page
  // worth opening; only when both fail does the payment stop, with the cards' reason.
  const [cards, methods] = await asked;
  if (cards.status === 'rejected' && methods.status === 'rejected') throw cards.reason;
  const saved = cards.status === 'fulfilled' ? cards.value : null;
  dispatch(CheckoutActions.setPaymentData(saved));
  dispatch(CouponActions.fetchAvaialableCoupon());
  dispatch(CheckoutActions.setCurrentFlow({ paymentFlow, paymentCardIndex, paymentCardData: orderDetail }));
  // A failed card request leaves saved null, so the page can still open on the other methods,
  // without cards.
  if (!saved) dispatch(CheckoutActions.disableCardMethod());

  // Cashfree pays from no wallet.
  const paysFromWallet = !isCashfree && methods.status === 'fulfilled' && methods.value.isWalletEnabled;
  navigateToCustomCheckout(
    navigation as Parameters<typeof navigateToCustomCheckout>[0],
    !isEmpty(saved?.tokens?.items),
    dispatch,
    paysFromWallet,
    POCSelectors.getReplaceNavigationScreen(getState()),
    isCashfree,
  );
  // runPayment ends the run and lowers the loader once this resolves. Without the wait, the form
  // could take a second press while the page is still sliding in.
  await pause(PAGE_OPENS_MS);
};

/** From a pay button to the page on which the payer chooses how to pay. */
export const startPaymentFlow = (road: PaymentRoad, started: StartedPayment): Promise<void> => {
  const { store } = road;
  const { paymentFlow, orderDetail, skipProtectionOffer } = started;
  const repeated = getRepeatedOrder(started);
  const trace = { from: fileNames.usePOCLandingContext };
  const traces = [TraceKeys.BENEFICIARY_PAYMENT, ...(repeated ? [TraceKeys.POC_PAY_AGAIN] : [])];
  // Takes effect only after the current run has ended, since runPayment returns at once while one
  // is going. settleEarlier keeps to this: it calls payAgain from the stopped payment's tell,
  // which runs after the end.
  const startAgain = (change: Partial<StartedPayment>): void =>
    void startPaymentFlow(road, { ...started, ...change });

  const checkAndOpen = async (): Promise<void> => {
    for (const key of traces) startTrace(key, trace);
    if (repeated) store.dispatch(POCActions.updateLastOnGoingOrderDetails(repeated));
    const payment = readPayment(store.getState(), started);
    store.dispatch(
      PaymentRunActions.fix({ payment, paymentFlow, repeatedOrderId: orderDetail?.orderId, isPriced: false }),
    );
    trackEvent(paymentEvents.POC_AMOUNT, paymentEvents.ENTERED, { value: payment.amount });

    // Before the payee's limit: that payment may have used it up.
    const finish = (earlier: OpenPayment): Promise<void> => finishRent(store, earlier);
    // True means the earlier payment was found paid and finishRent has run, so nothing is left to
    // pay. An earlier payment still in doubt throws instead.
    if (await settleEarlier(road, rentThing(payment), finish, () => startAgain({}))) return;

    const checked = { road, started, startAgain };
    await checkSelfTransfer(checked);
    // Deliberately not awaited, so the requests overlap the checks below. Because they are settled
    // together, a failed request can't become an unhandled rejection when a check throws first.
    const waysToPay = askWaysToPay(road, started);
    await checkPayeeLimit(checked);
    await checkPan(checked);
    const gateway = await checkDocuments(checked);
    // Stopped before the protection offer, so the time the payer spends on it isn't measured. The
    // pay-again trace runs on until the checkout has opened.
    stopTrace(TraceKeys.BENEFICIARY_PAYMENT, trace);
    // Who closes the offer without an answer is back where they pressed pay. It can outlast the payer's login.
    const { run } = store.getState().paymentRun;
    const goesOn = skipProtectionOffer || (await offerProtection(store, paymentFlow));
    // If run was 4 and the store now holds 5, runPayment finds the same mismatch and calls neither
    // giveUp nor tell. A declined offer within the same run gets both.
    if (!goesOn || store.getState().paymentRun.run !== run) throw new PaymentStopped(EMPTY_STATE.METHOD);
    await openCheckout(road, started, waysToPay, gateway === paymentGateway.CASHFREE_SPLIT);
    if (repeated) stopTrace(TraceKeys.POC_PAY_AGAIN, trace);
  };

  const giveUp = (): void => {
    store.dispatch(PaymentRunActions.release());
    for (const key of traces) stopTrace(key, trace);
  };
  return runPayment(road, checkAndOpen, giveUp);
};
