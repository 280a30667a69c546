/*
 * Sells the subscription outside a payment of rent. `initiateCpPayment` creates an order, puts it
 * into the checkout state and opens a card page, handing it `triggerCpRzpLogic` for its pay
 * button. That one takes the money through Razorpay and has the back end verify the result. Both
 * work inside `runPayment` with the same `road`, and end early by throwing a `PaymentStopped` that
 * carries what to do next. A result still held as `unconfirmed` goes straight to verification, so
 * no second order is made for it.
 */
import { useRef } from 'react';
import { StackActions } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { RazorpayResult } from '@tavreno/common/domain/checkout/gatewayContract';
import { RazorpayCheckout } from '@tavreno/common/domain/checkout/RazorpayCheckout';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { CheckoutActions } from '../../checkout/CheckoutActions';
import type { CardPaymentData } from '../../checkout/checkoutRoutes';
import { openInstead } from '../../payrent/navigator/openInstead';
import { ErrorDetails } from '../../payrent/outcome/ErrorDetails';
import { getPaymentOptions } from '../../payrent/payment/getPaymentOptions';
import { pause, PaymentStopped, runPayment, type MessageRoad } from '../../payrent/payment/runPayment';
import { closeMessage } from '../../payrent/payment/verifyPayment';
import type { PaymentErrorType } from '../../payrent/payrentRoutes';
import { POCActions } from '../../payrent/state/POCActions';
import { TYPES } from '../../rewards/promos/duruvoZivoStrings';
import { getNavigationRefV2 } from '../../shared/navigationRefs';
import type { SuiteState } from '../../shared/state/SuiteState';
import { DuruvoZivoActions } from './DuruvoZivoActions';
import { subscriptionTexts } from './subscriptionTexts';

const PAGE_OPENS_MS = 200;
const SUCCESS_OPENS_MS = 500;
const MESSAGE_AFTER_MS = 500;

/**
 * Must hold each page that `initiateCpPayment` can open, as `leaveCheckout` stops at the first
 * name it doesn't find here.
 */
const CARD_PAGES: readonly string[] = ['CUSTOM_CHECKOUT_NEW', 'CUSTOM_CHECKOUT_SAVED_CARDS'];

/** From outside the screens. */
export const openPage: MessageRoad['navigation'] = {
  // The navigator is looked up at each call. While there is none, the call does nothing.
  navigate: (...to: unknown[]) =>
    (getNavigationRefV2().current?.navigate as ((...to: unknown[]) => void) | undefined)?.(...to),
};

/** Back to where the subscription was bought from: none of the card pages may pay its order again. */
const leaveCheckout = (): void => {
  const navigator = getNavigationRefV2().current;
  const routes = navigator?.getRootState()?.routes ?? [];
  // Looks from the top for the last page that isn't a card page. With [home, rewards, new card,
  // saved cards] `beneath` is 1 and `pages` is 4 - 1 - 1 = 2, so two are popped. If another page
  // lies on top, `pages` is 0 and the stack stays. If there are only card pages, `beneath` is -1
  // and nothing is popped either.
  const beneath = routes.findLastIndex(({ name }) => !CARD_PAGES.includes(name));
  const pages = routes.length - 1 - beneath;
  if (beneath >= 0 && pages > 0) navigator?.dispatch(StackActions.pop(pages));
};

const errorTypeOf = (error: unknown): PaymentErrorType => {
  const type = textOf(fieldsOf(error).type);
  // Only own keys count, so an inherited name such as "toString" doesn't pass for an error type.
  // An unlisted type becomes TRANSACTION_FAILED.
  return Object.hasOwn(ErrorDetails, type) ? (type as PaymentErrorType) : 'TRANSACTION_FAILED';
};

/** Buys the subscription alone: its order and the card page first, then the gateway. */
export const useDuruvoZivoPayment = () => {
  const store = useStore<SuiteState>();
  const { dispatch, getState } = store;
  const road = { store, navigation: openPage };
  // A ref, so the retry given to `initiateCpPayment` is still found when the later run of the pay
  // button fails, without a render in between.
  const retry = useRef<() => void>(EMPTY_STATE.METHOD);

  const confirm = async (result: RazorpayResult): Promise<void> => {
    // The gateway has already reported a payment here. A failed request is therefore treated like
    // an unverified one and shown as pending, not as a failure that invites paying again.
    const { isVerified } = await createPromiseDispatch(POCActions.fetchPaymentSignatureReq, dispatch, {
      body: { ...result },
      onlySubscription: true,
    }).catch(() => ({ isVerified: false }));
    if (!isVerified)
      throw new PaymentStopped(() => {
        leaveCheckout();
        const subtitle = subscriptionTexts.pending;
        openPage.navigate('POC_ERROR_MODAL', { type: 'TRANSACTION_PENDING', subtitle });
      });
    openInstead('TRANSACTION_SUCCESS_SCREEN', { type: TYPES.onlySubscription });
    await pause(SUCCESS_OPENS_MS);
  };

  // Only builds the error. The dispatch, the way back and the message are in its callback, so
  // nothing happens until that is called.
  const failed = (error: unknown): PaymentStopped =>
    new PaymentStopped(() => {
      dispatch(POCActions.fetchPaymentSignatureFailure(error));
      leaveCheckout();
      const type = errorTypeOf(error);
      const onRetry = (): void => {
        closeMessage();
        retry.current();
      };
      // The message waits half a second after the card pages are popped, so that it doesn't open
      // while they leave.
      setTimeout(() => openPage.navigate('POC_ERROR_MODAL', { type, onRetry }), MESSAGE_AFTER_MS);
    });

  const payOrder = async ({ responseDtos, ...card }: CardPaymentData): Promise<RazorpayResult> => {
    try {
      if (!responseDtos?.length) throw new Error('There is no order to pay');
      return await new RazorpayCheckout().startPayment(getPaymentOptions({ ...card, responseDtos }));
    } catch (error) {
      throw failed(error);
    }
  };

  /** The pay button of the card page. */
  const triggerCpRzpLogic = (payment: CardPaymentData): Promise<void> =>
    runPayment(road, async () => {
      // Read before the gateway opens. A different number afterwards means that this run is no
      // longer the current one.
      const { run } = getState().paymentRun;
      const result = await payOrder(payment);
      if (getState().paymentRun.run !== run) {
        // The money has gone, and so has the payer: the back end must hear of it, and nobody else.
        const body = { ...result };
        dispatch(POCActions.fetchPaymentSignatureReq({ body, onlySubscription: true, hasPayerLeft: true }));
        return;
      }
      // Comes before `confirm`, which throws when the payment isn't verified and would keep this
      // action from being sent.
      dispatch(DuruvoZivoActions.paymentTaken(result));
      await confirm(result);
    });

  /** `onRetry` follows when the payment has failed, and the payer wants to try again. */
  const initiateCpPayment = (onRetry: () => void = EMPTY_STATE.METHOD): Promise<void> => {
    retry.current = onRetry;
    return runPayment(road, async () => {
      const { unconfirmed } = getState().duruvoZivo;
      if (unconfirmed) return confirm(unconfirmed);

      const order = await createPromiseDispatch(DuruvoZivoActions.createSubscriptionOrder, dispatch).catch(
        () => {
          // A failed order stops the run with an empty callback: no card page opens, and no
          // message is shown from here.
          throw new PaymentStopped(EMPTY_STATE.METHOD);
        },
      );
      // What was chosen for a payment of rent doesn't pay this.
      dispatch(CheckoutActions.clearAllData());
      // The order goes in after the clearing, which could otherwise wipe it, and before the page
      // opens that needs it.
      dispatch(CheckoutActions.setPaymentData(order));
      dispatch(CheckoutActions.setCurrentFlow(null));
      // A count of 0 and missing tokens both lead to the page for a new card.
      const page = order.tokens?.count ? 'CUSTOM_CHECKOUT_SAVED_CARDS' : 'CUSTOM_CHECKOUT_NEW';
      openPage.navigate(page, { triggerCpRzpLogic, cpFlow: true });
      // The promise settles once the page has had time to open, not when the order is paid. Paying
      // is a run of its own.
      return pause(PAGE_OPENS_MS);
    });
  };

  return { initiateCpPayment, triggerCpRzpLogic };
};
