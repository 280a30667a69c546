/*
 * Sells a subscription by itself, in two runs of `runPayment`. `initiateCpPayment` first settles
 * an earlier payment for the same thing, then creates an order, puts it into the checkout state
 * and opens a card page, which receives `triggerCpRzpLogic` as a parameter. A press there starts
 * the second run: the gateway takes the money, the result is reported to the open payments, the
 * back end checks the signature and `finishSubscription` ends it. Failures are thrown as
 * `PaymentStopped`, whose callback leaves the card pages before a message opens.
 */
import { useRef } from 'react';
import { StackActions } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { RazorpayResult } from '@tavreno/common/domain/checkout/gatewayContract';
import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import { beginPayment } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { RazorpayCheckout } from '@tavreno/common/domain/checkout/RazorpayCheckout';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { boughtThings } from '../../shared/boughtThings';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import type { SuiteState } from '../../shared/state/SuiteState';
import { CheckoutActions } from '../checkout/CheckoutActions';
import type { CardPaymentData } from '../checkout/checkoutRoutes';
import { ErrorDetails } from '../outcome/ErrorDetails';
import { getPaymentOptions } from '../payment/getPaymentOptions';
import { PaymentRunActions } from '../payment/paymentRun';
import { pause, PaymentStopped, runPayment, type MessageRoad } from '../payment/runPayment';
import { settleEarlier, settleFailed, unverified } from '../payment/settleOnRoad';
import { closeMessage } from '../payment/verifyPayment';
import type { PaymentErrorType } from '../payrentRoutes';
import { POCActions } from '../state/POCActions';
import { DuruvoZivoActions } from './DuruvoZivoActions';
import { DuruvoZivoSelectors } from './DuruvoZivoSelectors';
import { finishSubscription } from './finishSubscription';
import { openSubscriptionOf } from './subscriptionPayment';
import { subscriptionTexts } from './subscriptionTexts';

const PAGE_OPENS_MS = 200;
const MESSAGE_AFTER_MS = 500;

const CARD_PAGES: readonly string[] = ['CUSTOM_CHECKOUT_NEW', 'CUSTOM_CHECKOUT_SAVED_CARDS'];

/** From outside the screens. */
export const openPage: MessageRoad['navigation'] = {
  navigate: (...to: unknown[]) =>
    (getSuiteNavigator()?.navigate as ((...to: unknown[]) => void) | undefined)?.(...to),
};

/** Back to where the subscription was bought from: none of the card pages may pay its order again. */
const leaveCheckout = (): void => {
  // Counts the card pages on top of the last route that isn't one. With the routes [home, saved
  // cards, new card], `beneath` is 0 and 3 - 1 - 0 = 2 pages are popped. With another page on top
  // the count is 0, and with card pages alone `beneath` is -1; in both cases nothing is popped.
  const navigator = getSuiteNavigator();
  const routes = navigator?.getRootState()?.routes ?? [];
  const beneath = routes.findLastIndex(({ name }) => !CARD_PAGES.includes(name));
  const pages = routes.length - 1 - beneath;
  if (beneath >= 0 && pages > 0) navigator?.dispatch(StackActions.pop(pages));
};

const errorTypeOf = (error: unknown): PaymentErrorType => {
  // An error may be of any shape, so its type is read as text and used only if `ErrorDetails` has
  // its own entry for it. `Object.hasOwn` keeps inherited names such as `toString` from passing as
  // a type.
  const type = textOf(fieldsOf(error).type);
  return Object.hasOwn(ErrorDetails, type) ? (type as PaymentErrorType) : 'TRANSACTION_FAILED';
};

/** Buys the subscription alone: its order and the card page first, then the gateway. */
export const useDuruvoZivoPayment = () => {
  const store = useStore<SuiteState>();
  const { dispatch, getState } = store;
  const road = { store, navigation: openPage };
  // Holds the `onRetry` of the latest `initiateCpPayment`. A ref is needed because the card page
  // and the delayed messages call back long after the render that made them.
  const retry = useRef<() => void>(EMPTY_STATE.METHOD);

  const tryAgain = (): void => {
    closeMessage();
    retry.current();
  };

  const finish = (payment: OpenPayment): Promise<void> => finishSubscription(store, payment);

  // Asks the back end whether the gateway's signature holds. A request that fails is caught and
  // kept in `failure`, so that it takes the same way as an answer of "not verified", where
  // `failure` stays undefined.
  const confirm = async (payment: OpenPayment): Promise<void> => {
    dispatch(PaymentRunActions.asks(true));
    let failure: unknown;
    const { isVerified } = await createPromiseDispatch(POCActions.fetchPaymentSignatureReq, dispatch, {
      body: { ...payment.result },
      onlySubscription: true,
    }).catch((error: unknown) => {
      failure = error;
      return { isVerified: false };
    });
    if (isVerified) return finish(payment);
    const tellPending = (): void => {
      const subtitle = subscriptionTexts.pending;
      openPage.navigate('POC_ERROR_MODAL', { type: 'TRANSACTION_PENDING', subtitle });
    };
    const stopped = unverified(road, payment, failure, tellPending, tryAgain);
    // The stop from `unverified` is wrapped so that the card pages go before it tells the payer.
    // `leaveCheckout` counts from the top route, so a message page opened there first would make
    // it pop nothing.
    throw new PaymentStopped(() => {
      leaveCheckout();
      stopped.tell();
    });
  };

  // Makes the stop for a payment that has failed: the failure goes to the store, the card pages
  // are left, and the message follows 500 ms after the pop.
  const failed = (error: unknown): PaymentStopped =>
    new PaymentStopped(() => {
      dispatch(POCActions.fetchPaymentSignatureFailure(error));
      leaveCheckout();
      const type = errorTypeOf(error);
      setTimeout(() => openPage.navigate('POC_ERROR_MODAL', { type, onRetry: tryAgain }), MESSAGE_AFTER_MS);
    });

  /** Nothing when it was paid although the gateway has told of a failure. */
  const payOrder = async (
    id: string,
    { responseDtos, ...card }: CardPaymentData,
  ): Promise<RazorpayResult | undefined> => {
    try {
      // Thrown inside the `try`, so that a missing order is handled like a failure of the gateway.
      if (!responseDtos?.length) throw new Error('There is no order to pay');
      const { endDate } = DuruvoZivoSelectors.getPocSubscriptionDetails(getState());
      // Awaited before the gateway opens, so that the payment is already on record if the app is
      // closed while the payer is charged.
      await beginPayment(store, openSubscriptionOf(responseDtos, { endDate }));
      return await new RazorpayCheckout().startPayment(getPaymentOptions({ ...card, responseDtos }));
    } catch (error) {
      const payAgain = (): void => {
        leaveCheckout();
        retry.current();
      };
      // The gateway's word isn't final: `settleFailed` may find the order paid after all and
      // finish it. Then undefined goes back, and the caller neither reports nor confirms it a
      // second time.
      if (await settleFailed(road, id, finish, payAgain)) return undefined;
      throw failed(error);
    }
  };

  /** The pay button of the card page. */
  const triggerCpRzpLogic = (card: CardPaymentData): Promise<void> =>
    runPayment(road, async () => {
      // The run is noted before the gateway opens. A different number afterwards means that the
      // payer has left this run in the meantime.
      const { run } = getState().paymentRun;
      const id = card.responseDtos?.[0]?.initiatePaymentResponse?.orderId ?? '';
      const result = await payOrder(id, card);
      if (!result) return undefined;
      // Reported before the run is compared, so the open payment holds its result even when the
      // payer has gone.
      dispatch(OpenPaymentActions.reported({ id, reported: 'paid', result }));
      if (getState().paymentRun.run !== run) {
        // The money has gone, and so has the payer: the back end must hear of it, and nobody else.
        const body = { ...result };
        dispatch(POCActions.fetchPaymentSignatureReq({ body, onlySubscription: true, hasPayerLeft: true }));
        return undefined;
      }
      // Read afresh from the store, because `confirm` sends `payment.result`, which the payment
      // has only since the report above.
      const taken = getState().openPayments.payments.find((payment) => payment.id === id);
      return taken && confirm(taken);
    });

  /** `onRetry` follows when the payment has failed, and the payer wants to try again. */
  const initiateCpPayment = (onRetry: () => void = EMPTY_STATE.METHOD): Promise<void> => {
    retry.current = onRetry;
    return runPayment(road, async () => {
      const payAgain = (): void => void initiateCpPayment(onRetry);
      // Comes before a new order is made, so that a payer whose earlier subscription payment is
      // still open doesn't pay for a second one. If that settles the matter, no order is created.
      if (await settleEarlier(road, boughtThings.subscription, finish, payAgain)) return undefined;

      const order = await createPromiseDispatch(DuruvoZivoActions.createSubscriptionOrder, dispatch).catch(
        () => {
          // Ends the run without a message from this hook, and no card page opens.
          throw new PaymentStopped(EMPTY_STATE.METHOD);
        },
      );
      // What was chosen for a payment of rent doesn't pay this.
      dispatch(CheckoutActions.clearAllData());
      dispatch(CheckoutActions.setPaymentData(order));
      dispatch(CheckoutActions.setCurrentFlow(null));
      // A count of 2 saved cards opens the page that lists them; a count of 0, or no `tokens` at
      // all, opens the form for a new card.
      const page = order.tokens?.count ? 'CUSTOM_CHECKOUT_SAVED_CARDS' : 'CUSTOM_CHECKOUT_NEW';
      openPage.navigate(page, { triggerCpRzpLogic, cpFlow: true });
      // Keeps the run going for another 200 ms, while the card page is opening.
      return pause(PAGE_OPENS_MS);
    });
  };

  return { initiateCpPayment, triggerCpRzpLogic };
};
