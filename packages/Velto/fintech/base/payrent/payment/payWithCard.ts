/*
 * Takes a card or wallet payment from the pay button to its outcome. `payWithCard` hands its steps
 * to `runPayment`: settle an earlier payment of the same rent, prove identity, create the order,
 * compare its total with the one shown, note the payment as open, call the gateway, verify. The
 * order of these steps matters, since each one may end the run before money moves. A stop that the
 * payer has to hear of is thrown as `PaymentStopped`, whose callback shows the message; helpers
 * build that stop and leave the telling to whoever catches it.
 */
import { CashfreeCheckout } from '@tavreno/common/domain/checkout/CashfreeCheckout';
import type { GatewayPaymentResult } from '@tavreno/common/domain/checkout/gatewayContract';
import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import { beginPayment } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { RazorpayCheckout } from '@tavreno/common/domain/checkout/RazorpayCheckout';
import { readGatewayError } from '@tavreno/common/domain/checkout/readGatewayError';
import { getIsCashfreeSandboxEnabled } from '@tavreno/common/frame/developer/toggles';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { maskSecrets } from '@tavreno/common/frame/reports/maskSecrets';
import { NonFatalErrors } from '@tavreno/common/frame/reports/nonFatalReports';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { CouponActions } from '../../rewards/coupons/CouponActions';
import { trackEvent } from '../../shared/analytics';
import { fileNames } from '../../shared/fileNames';
import { getCashfreeCardNumberRef } from '../../shared/modalRefs';
import { logNonFatalUIEvent } from '../../shared/nonFatalReports';
import type { SuiteState } from '../../shared/state/SuiteState';
import { CheckoutSelectors } from '../checkout/CheckoutSelectors';
import { refreshFee } from '../checkout/refreshFee';
import { getPayableTotal } from '../form/usePaymentDetailsData';
import { getKycRef } from '../kyc/kycRef';
import { EA, EC } from '../shared/payRentEvents';
import { paymentGateway } from '../state/paymentGateway';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { IinDetails, InitiatePaymentResult, PaymentRequest } from '../state/pocTypes';
import { getCurrentPayment } from './currentPayment';
import { finishRent } from './finishRent';
import { getPaiseOf, getPaymentOptions } from './getPaymentOptions';
import { showNewUserCashback } from './NewUserCashbackWrapper';
import { consumeAndInitiateErrors, LIMIT_EXHAUSTED, pocErrorsDesc } from './paymentErrors';
import { paymentEvents } from './paymentEvents';
import { getDearerOrder, PaymentRunActions } from './paymentRun';
import { paymentStrings } from './paymentStrings';
import { PaymentStopped, runPayment, showAccountError, stopWith, type PaymentRoad } from './runPayment';
import { openRentOf, rentThing } from './rentPayment';
import { settleEarlier, settleFailed } from './settleOnRoad';
import { stopUntilShown } from './stoppedPayment';
import { closeMessage, verifyPayment } from './verifyPayment';

export interface CardOptions {
  /** The chosen one of the saved cards, or a wallet. */
  fromSavedCard?: boolean;
  /** Nobody is led away from the page. */
  stayOnPage?: boolean;
  /** The number stands in the gateway's own field. */
  cardInGatewayElement?: boolean;
}

const strings = otherServicesStrings;

/** What the back end is told of the card that pays. */
const cardOf = (state: SuiteState, { fromSavedCard, cardInGatewayElement }: CardOptions): IinDetails => {
  // Without a chosen card the details are an empty object, which is also what a wallet payment
  // sends if no card is selected.
  if (fromSavedCard) return CheckoutSelectors.selectedCardData(state)?.card ?? {};
  const issuer = CheckoutSelectors.iinData(state).data ?? {};
  const { number = '' } = CheckoutSelectors.cardDetails(state);
  // With the gateway's own field the number isn't typed into the store, so `last4` is left out
  // rather than taken from there. Otherwise a number ending in 561234 gives '1234', and an empty
  // one gives ''.
  return cardInGatewayElement ? issuer : { ...issuer, last4: number.slice(-4) };
};

/** Who has to prove who they are isn't asked a second time to pay: `payAgain` follows the proof. */
const checkIdentity = async (
  road: PaymentRoad,
  asked: PaymentRequest,
  payAgain: () => void,
): Promise<void> => {
  // A failed request rejects here as well, so no order is created without a positive answer.
  const { isKycVerified } = await createPromiseDispatch(POCActions.fetchKYCReq, road.store.dispatch, asked);
  if (!isKycVerified) throw stopUntilShown(road, () => getKycRef()?.openModal(), payAgain);
};

/**
 * A reason that isn't listed gives undefined, and `failedPayment` then opens the error modal
 * without a subtitle.
 */
const REASONS: Readonly<Record<string, string | undefined>> = {
  [pocErrorsDesc.paymentCancelled]: paymentStrings.cancelled,
  [pocErrorsDesc.paymentError]: paymentStrings.declined,
};

/** What the card page shows by the time its payer tries again. */
const prepareAnotherTry = (store: PaymentRoad['store'], { iinData }: PaymentRequest): void => {
  store.dispatch(CouponActions.fetchAvaialableCoupon());
  // Not awaited, and started with the same card details that were used to pay, since the fee is
  // asked for that card.
  void refreshFee(store, iinData);
  store.dispatch(CouponActions.fetchCouponCountBalance());
  store.dispatch(POCActions.setPOCGatewayDropoffCall());
};

/**
 * The payment has failed, and nothing was taken. The payer reads it at once; the fee, which may have changed, comes while
 * they do, and the pay button waits for it.
 */
const failedPayment = (road: PaymentRoad, asked: PaymentRequest, error: unknown): PaymentStopped =>
  new PaymentStopped(() => {
    // The cashback view needs a known reason and a payer who isn't returning; in all other cases
    // the modal opens.
    const why = REASONS[readGatewayError(error).reason];
    // Another try starts on the card page: there stands all that was typed, and the new total.
    if (why && !POCSelectors.getIsReturningUser(road.store.getState())) showNewUserCashback({ reason: why });
    else
      road.navigation.navigate('POC_ERROR_MODAL', {
        type: 'TRANSACTION_FAILED',
        subtitle: why,
        onRetry: closeMessage,
      });

    // Part of the callback, so the refresh starts only when the stop is told, and after the
    // message was opened.
    prepareAnotherTry(road.store, asked);
  });

const createOrder = async (road: PaymentRoad, asked: PaymentRequest): Promise<InitiatePaymentResult> => {
  const { dispatch, getState } = road.store;
  try {
    // The action's outcome comes back as a promise: the order as its value, a refusal as a
    // rejection that the `catch` below sorts.
    const order = await createPromiseDispatch(POCActions.initiatePayment, dispatch, asked);
    trackEvent(paymentEvents.POC_ORDER, paymentEvents.CREATED);
    return order;
  } catch (error) {
    // A dropped request is no refusal by the back end, so it goes on unchanged and no message is
    // made of it.
    if (error instanceof RequestDropped) throw error;
    const { responseCode, extraInfo } = fieldsOf(error);
    const message = consumeAndInitiateErrors(error);
    // `String` lets the code match whether it came as a number or as text.
    if (String(responseCode) === LIMIT_EXHAUSTED) {
      const category = textOf(fieldsOf(extraInfo).category);
      const rent_type_id = POCSelectors.getRentTypeId(getState());
      if (category) trackEvent(category, EA.ERROR_SEEN, { rent_type_id });
      throw stopWith(road, message, true);
    }
    // An error without a text of its own is treated like a payment that failed at the gateway,
    // with another try offered.
    if (!message) throw failedPayment(road, asked, error);
    throw new PaymentStopped(() => {
      showAccountError(road, message);
      // It may be the fee that was refused.
      void refreshFee(road.store, asked.iinData);
    });
  }
};

const reportGatewayError = (
  { dispatch }: PaymentRoad['store'],
  error: unknown,
  { isCashfreePayment }: InitiatePaymentResult,
  { amount, order_id, method }: ReturnType<typeof getPaymentOptions>,
  iinData: PaymentRequest['iinData'],
): void => {
  trackEvent(EC.TRANSACTION_SUCCESS_PAGE, paymentEvents.PAYMENT_FAILED);
  dispatch(
    POCActions.savePaymentSdkError({
      order_id,
      error: readGatewayError(error).text || strings.unknownError,
      paymentGatewaySource: isCashfreePayment ? paymentGateway.CASHFREE_SPLIT : paymentGateway.RAZORPAY,
      pageType: strings.sdk,
    }),
  );
  // The error is masked before it is turned into text, because a gateway's error may repeat
  // details of the payment.
  logNonFatalUIEvent({
    errorMsg: JSON.stringify({ message: NonFatalErrors.RAZORPAY_PG_ERROR, error: maskSecrets(error) }),
    extras: { fileName: fileNames.usePOCLandingContext, amount, order_id, method, iinData },
  });
};

/** The category was used up meanwhile: no other try can help. */
const usedUpCategory = ({ store, navigation }: PaymentRoad, stayOnPage?: boolean): PaymentStopped =>
  new PaymentStopped(() => {
    store.dispatch(showNewToast(strings.categoryLimitReached));
    store.dispatch(POCActions.fetchAutoCategorizationPriority());
    // With `stayOnPage` the toast is all that the payer notices, and the page remains.
    if (!stayOnPage) backPress(navigation);
  });

/** Hands the order to its gateway, and waits for as long as the payer's bank takes. Nothing when it was paid otherwise. */
const payOrder = async (
  road: PaymentRoad,
  asked: PaymentRequest,
  order: InitiatePaymentResult,
  { fromSavedCard, stayOnPage }: CardOptions,
  id: string,
): Promise<GatewayPaymentResult | undefined> => {
  const state = road.store.getState();
  const typed = CheckoutSelectors.cardDetails(state);
  // A saved card pays with its token and the CVV just typed; no card number is involved.
  const saved = { tokenId: CheckoutSelectors.selectedTokenId(state), cvv: typed.cvv };
  const options = getPaymentOptions({
    responseDtos: order.responseDtos,
    cardDetails: fromSavedCard ? saved : typed,
    customerId: CheckoutSelectors.customerId(state),
    fromSavedCard,
    isWalletSelected: asked.isWalletSelected,
    walletCode: asked.walletCode,
    selectedEmiPlan: CheckoutSelectors.getSelectedEmiPlan(state),
  });
  // The order decides which gateway is used. The toggle and the card number field matter to
  // Cashfree alone.
  const gateway = order.isCashfreePayment
    ? new CashfreeCheckout(getIsCashfreeSandboxEnabled(), getCashfreeCardNumberRef())
    : new RazorpayCheckout();
  try {
    return await gateway.startPayment(options);
  } catch (error) {
    // An error of the gateway doesn't prove that nothing was paid, so `settleFailed` is asked
    // before the payment is called failed.
    const finish = (payment: OpenPayment): Promise<void> => finishRent(road.store, payment);
    // Who pays again all the same does so on the card page, which shows the fee: it may have changed.
    const isPaid = await settleFailed(road, id, finish, EMPTY_STATE.METHOD).catch((stopped: unknown) => {
      // Other errors keep their way out; only a stop gets the refresh put in front of its own
      // message.
      if (!(stopped instanceof PaymentStopped)) throw stopped;
      throw new PaymentStopped(() => {
        prepareAnotherTry(road.store, asked);
        stopped.tell();
      });
    });
    // Undefined tells `payWithCard` that the payment is already settled and that there is no
    // gateway result to verify.
    if (isPaid) return undefined;
    reportGatewayError(road.store, error, order, options, asked.iinData);
    // Read afresh, because the category may have been used up while the gateway was open.
    const now = road.store.getState();
    const { rentTypeId } = getCurrentPayment(now, asked);
    throw rentTypeId !== undefined && POCSelectors.getExhaustedCategory(now).has(rentTypeId)
      ? usedUpCategory(road, stayOnPage)
      : failedPayment(road, asked, error);
  }
};

/**
 * `fromSavedCard` can be fixed to false here, as the caller stores an empty object for a saved
 * card instead of calling this.
 */
const cashbackCard = (
  state: SuiteState,
  { last4, issuer_name, issuer_code, network_code }: IinDetails,
  pg: string | undefined,
) => ({
  fromSavedCard: false,
  last4: textOf(last4),
  cardIssuer: issuer_name,
  issuerCode: issuer_code,
  network: network_code,
  // Neither number nor CVV: this outlives the payment.
  cardDetails: { save: CheckoutSelectors.isSaveChecked(state) },
  pg,
});

/** From the pay button of a card page to the outcome. */
export const payWithCard = async (
  road: PaymentRoad,
  { orderDetail, paymentFlow }: PaymentRequest,
  card: CardOptions = {},
): Promise<void> => {
  const { dispatch, getState } = road.store;
  // The total isn't known yet.
  if (POCSelectors.getConvFeeLoader(getState())) return undefined;

  // Fixes the payment that this run is about, as the state holds it at the time of the call.
  // `isPriced` is true when paying starts and false in the callback given to `runPayment`.
  const fix = (isPriced: boolean): void => {
    const payment = getCurrentPayment(getState(), { paymentFlow, orderDetail });
    dispatch(
      PaymentRunActions.fix({ payment, paymentFlow, repeatedOrderId: orderDetail?.orderId, isPriced }),
    );
  };

  const pay = async (): Promise<void> => {
    // Has to precede the snapshot below, so that `before` is the state with the payment already
    // fixed.
    fix(true);
    // One snapshot serves the card, the wallet, the shown total and the run number. What changes
    // during the waits below can't slip into a payment that the payer started earlier.
    const before = getState();
    const payment = getCurrentPayment(before, { paymentFlow, orderDetail });
    const category = POCSelectors.getFendlowSectionsData(before)[payment.rentTypeId ?? 0] ?? null;
    // Kept from before the payment, as paying may itself change whether the payer counts as
    // returning.
    const wasReturningUser = POCSelectors.getIsReturningUser(before);
    // Starts again from the top with the same arguments, so the fee loader and an earlier payment
    // are looked at anew.
    const payAgain = (): void => void payWithCard(road, { orderDetail, paymentFlow }, card);
    const finish = (earlier: OpenPayment): Promise<void> => finishRent(road.store, earlier);
    // Comes before any order is created: if the earlier payment of this rent settles the matter,
    // no second order is made.
    if (await settleEarlier(road, rentThing(payment), finish, payAgain)) return undefined;

    const walletId = CheckoutSelectors.selectedWalletId(before);
    const iinData = cardOf(before, card);
    const asked: PaymentRequest = {
      orderDetail,
      paymentFlow,
      iinData,
      walletId,
      walletCode: CheckoutSelectors.selectedWalletCode(before),
      isWalletSelected: walletId !== undefined,
    };
    // What the button said. The payer has agreed to no more than that.
    const agreed = getDearerOrder(before, payment);
    // An agreed order was created by an earlier pass, which had already been through this check.
    if (!agreed) await checkIdentity(road, asked, payAgain);
    // Taken from `before` and not from the current state, so a fee that rose during the identity
    // check doesn't count as shown.
    const shown = getPayableTotal(before, paymentFlow ?? pocPaymentFlows.PAYMENT_FORM);
    // The dearer order that the payer has now accepted is used again, rather than a second one
    // created.
    const order = agreed?.order ?? (await createOrder(road, asked));
    // The parts of the order are summed in paise: 1016000 paise make a total of 10160 rupees.
    const total = getPaiseOf(order.responseDtos) / 100;
    // Shown 10150 and ordered 10160: the order is kept and the run stops before the gateway. When
    // the payer presses again and `getDearerOrder` returns that order, `agreed` is set and the
    // payment goes on. An equal or lower total passes at once.
    if (!agreed && total > shown) {
      dispatch(PaymentRunActions.dearer({ order, payment, shown, total }));
      throw new PaymentStopped(EMPTY_STATE.METHOD);
    }
    const { isCashfreePayment, entityId: orderId, pg } = order;
    dispatch(
      POCActions.saveCashbackCardDetails(card.fromSavedCard ? {} : cashbackCard(getState(), iinData, pg)),
    );
    dispatch(CouponActions.fetchCouponCountBalance());

    // Gathered before the gateway opens, since `finishRent` and `verifyPayment` may need it when
    // the page's state has moved on.
    const ordered = {
      payment,
      total,
      paymentFlow,
      isCashfreePayment,
      orderId,
      parts: order.responseDtos.map(({ entityId, entityType }) => ({ entityId, entityType })),
      orderedAt: Date.now(),
      category,
      wasReturningUser,
    };
    // The first part's gateway order id, or the back end's own id as text if that is missing or
    // empty. The same `id` must be used for opening, settling, reporting and finding the payment.
    const id = order.responseDtos[0]?.initiatePaymentResponse?.orderId || String(orderId);
    // Awaited before the gateway is called, so the payment is on record before any money can move.
    await beginPayment(road.store, openRentOf(id, ordered));
    const result = await payOrder(road, asked, order, card, id);
    if (!result) return undefined;
    // Comes before the run is compared, so the gateway's result is stored with the open payment
    // even if the payer has left.
    dispatch(OpenPaymentActions.reported({ id, reported: 'paid', result }));
    if (getState().paymentRun.run !== before.paymentRun.run) {
      // The money has gone, and so has the payer: the back end must hear of it, and nobody else.
      const body = { ...result };
      dispatch(POCActions.fetchPaymentSignatureReq({ body, isCashfreePayment, hasPayerLeft: true }));
      return undefined;
    }
    // Looked up after the report, so it includes the result. If the payment is no longer in the
    // list, there is nothing left to verify.
    const taken = getState().openPayments.payments.find((one) => one.id === id);
    return taken && verifyPayment(road, taken);
  };

  return runPayment(road, pay, () => fix(false));
};
