/*
 * Follows the status of the purchase in the store and answers each change with a loader, a sheet,
 * a message or a step in navigation. The subscription notices a new status, `handleTmStatus`
 * checks that this root is on top, and `STEPS` picks what to run. Sheets are opened through refs,
 * and their callbacks end in `closePurchase` or `giveUpPurchase`, which put the status back to
 * INIT. Whatever a step needs to know of the purchase must be read before that, because closing
 * sets the product to null.
 */
import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { getProfileUuid } from '@tavreno/common/domain/accounts/UserSelectors';
import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import {
  getDoubts,
  getPaymentOfOrder,
} from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { comesBackText } from '@tavreno/common/domain/checkout/openPayments/openPaymentTexts';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { orderTypes, TMstatus, type TmStatus } from '@tavreno/common/shared/constants/orderTypes';
import { LottieLoadingView } from '@tavreno/common/ui/loaders/LottieLoadingView';
import { BackHandler } from '@tavreno/common/ui/sheets/BackHandler';
import { PaymentErrorModal, type PaymentErrorModalHandle } from '../../payrent/outcome/PaymentErrorModal';
import type { PaymentErrorParams } from '../../payrent/payrentRoutes';
import { trackEvent } from '../../shared/analytics';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { transactionTabMapping } from '../../transactions/transactionFilters';
import { planPayments } from '../checkout/planPayment';
import { updateTMOrderStatus } from '../premiumPlanActions';
import { hostOrderEnded } from '../requests/hostOrderActions';
import { handleTPNavigationOnPackageBuySuccess } from '../state/handleTPNavigationOnPackageBuySuccess';
import { analyticsCategory } from '../state/planConstants';
import type { PremiumState } from '../state/PremiumState';
import { buyAgain, closePurchase, getOfferedPrice, giveUpPurchase } from './buyAgain';
import { leadTeleCrm } from './leadTeleCrm';
import { purchaseEvents as events } from './purchaseEvents';
import { purchaseStrings as texts } from './purchaseStrings';
import { TpAddonSuccessModal, type TpAddonSuccessHandle } from './TpAddonSuccessModal';
import { TpDropOffDiscountModal } from './TpDropOffDiscountModal';
import { TpDropOffSurveyModal } from './TpDropOffSurveyModal';
import { TpPromiseDropOffSheet } from './TpPromiseDropOffSheet';
import { TpSuccessAckModal, type TpSuccessAckHandle } from './TpSuccessAckModal';
import { fireAnalyticsEventsSuccess, trackAddonSuccess } from './trackPurchase';
import type { DropOffModalHandle } from './withTpDropOffModal';

const MY_TRANSACTIONS = {
  name: 'MY_TRANSACTIONS',
  params: { index: transactionTabMapping.premium.index },
} as const;

/** Shows a buyer how the purchase of a plan stands. Mounted once, over the screens. */
const PurchaseSheets = () => {
  const dispatch = useSuiteDispatch();
  const store = useStore<PremiumState>();
  const navigator = use(NavigationContainerRefContext);
  const [isLoading, setLoading] = useState(false);
  // The selector gives a boolean, not the list, so this component renders again only when the
  // answer changes. It decides the text of the loader.
  const isAsking = useSuiteSelector((state) => getDoubts(state, [planPayments.kind]).length > 0);
  const message = useRef<PaymentErrorModalHandle>(null);
  const offer = useRef<DropOffModalHandle>(null);
  const promiseOffer = useRef<DropOffModalHandle>(null);
  const survey = useRef<DropOffModalHandle>(null);
  const thanks = useRef<TpSuccessAckHandle>(null);
  const addonThanks = useRef<TpAddonSuccessHandle>(null);

  // Reads the store at the moment of the call. The callbacks below may run long after the render
  // that made them, and a value kept from that render could be out of date.
  const readPurchase = () => {
    const { buyingProduct, currentPaymentConfig } = store.getState().tenantMonitization;
    return { buyingProduct, currentPaymentConfig };
  };

  const close = (): void => void dispatch(closePurchase());
  const giveUp = (): void => void dispatch(giveUpPurchase());
  // A sheet that closes with something to follow leaves the purchase as it is. Otherwise the
  // purchase is given up, and the status returns to INIT.
  const leftSheet = (isFollowed: boolean): void => {
    if (!isFollowed) giveUp();
  };

  const showPlan = (): void => {
    handleTPNavigationOnPackageBuySuccess();
    close();
  };

  // The product is taken before the message closes and kept for the callback, because closing the
  // purchase sets it to null. The same holds inside the callback: `close` comes last, after the
  // way has been chosen.
  const navigateToMyTrasaction = (): void => {
    const { buyingProduct } = readPurchase();
    trackEvent(analyticsCategory.PENDING_SCREEN, events.MY_TRANSACTIONS_CLICKED);
    message.current?.onClose(() => {
      const current = getSuiteNavigator();
      // A reset leaves the transactions as the only route, so there is no page of the order
      // beneath them to go back to. The last case navigates and keeps what lies below.
      if (buyingProduct?.fromNativeOrderHandle) current?.resetRoot({ index: 0, routes: [MY_TRANSACTIONS] });
      else if (buyingProduct?.fromNonNpoNudge) NewBridgeModule.openMyTransaction();
      else current?.navigate(MY_TRANSACTIONS.name, MY_TRANSACTIONS.params);
      close();
    });
  };

  // The caller's options are spread last, so they win over the two defaults. Without an order the
  // id is an empty string, and an empty `ackProductName` falls back to the name, which `??` would
  // not do.
  const showMessage = (options: PaymentErrorParams): void => {
    const { buyingProduct } = readPurchase();
    message.current?.openModal({
      transactionId: String(buyingProduct?.orderId ?? ''),
      package_name: buyingProduct?.ackProductName || buyingProduct?.name,
      ...options,
    });
  };

  /** Its buyer reads now how the payment went. */
  const endPayment = (): void => {
    // The product may be null, and then the order has no id to look for. When no payment is found,
    // nothing is dispatched.
    const { entityId } = readPurchase().buyingProduct ?? {};
    const payment = getPaymentOfOrder(store.getState(), planPayments.kind, entityId);
    if (payment) dispatch(OpenPaymentActions.seen({ id: payment.id }));
  };

  // Also the way out of `showOffer` when there is no offer to make. The payment is marked as seen
  // first, then the message opens with both exits leading to `giveUp`.
  const showFailure = (): void => {
    const { buyingProduct, currentPaymentConfig } = readPurchase();
    const { paid } = buyingProduct ?? {};
    endPayment();
    const { tpGuidedFlow, common } = store.getState();
    if (currentPaymentConfig.isPromise)
      trackEvent(events.TAVRENO_PROMISE_PURCHASE_STATUS, TMstatus.ERROR, {
        order_id: String(buyingProduct?.orderId ?? ''),
        package_name: buyingProduct?.ackProductName || buyingProduct?.name,
        hook_name: 'non_npo_nudge',
        service: common.service.name,
        fromScreen: tpGuidedFlow.fromScreen,
      });
    // With `paid` set, the message says that the money comes back; without it, that the purchase
    // failed.
    showMessage({
      ...(paid
        ? { type: 'TRANSACTION_RETURNED', subtitle: comesBackText(paid) }
        : { type: 'TRANSACTION_FAILED_TM' }),
      sendEvents: !buyingProduct?.isPromise,
      // `buyAgain` runs once the message has closed. It sets the status to LOADING, which brings
      // this component to `showLoader`.
      onRetry: () => message.current?.onClose(() => void dispatch(buyAgain())),
      onDismiss: giveUp,
      onSupportClosed: giveUp,
    });
  };

  // Reads a flag of the product, so it has to run before `close`. The check of `canGoBack` keeps
  // it from going back where no page lies beneath.
  const leavePackagePage = (): void => {
    const current = getSuiteNavigator();
    if (readPurchase().buyingProduct?.isPackageDiscount && current?.canGoBack()) current.goBack();
  };

  // The payment isn't marked as seen here, unlike after a failure or a success: its outcome is
  // still to come.
  const showPending = (): void => {
    leavePackagePage();
    showMessage({
      type: 'TRANSACTION_PENDING_TM',
      onSecondaryButtonPress: navigateToMyTrasaction,
      onDismiss: close,
      onSupportClosed: close,
    });
  };

  // Each branch ends in `close`, but at a different time: an add-on when its sheet has closed, a
  // plan with `showTMSuccessAck` through `showPlan`, and any other plan at once. Until then the
  // product stays in the store for the sheets and the analytics.
  const showSuccess = (): void => {
    const { buyingProduct } = readPurchase();
    endPayment();
    leavePackagePage();
    if (buyingProduct?.postPurchaseAddon) {
      trackAddonSuccess(store.getState());
      dispatch(leadTeleCrm(store.getState().tpGuidedFlow.tpHookName));
      addonThanks.current?.show();
      return;
    }
    fireAnalyticsEventsSuccess(store.getState(), buyingProduct?.isPromise ?? false);
    if (buyingProduct?.showTMSuccessAck) thanks.current?.openModal();
    else close();
  };

  const showOffer = (): void => {
    // An offer that can't be read counts as a plain failure. A discount of 0 or 120, for example,
    // gives no offer, and the buyer gets the message instead of an empty sheet.
    if (!getOfferedPrice(store.getState())) return showFailure();
    const sheet = readPurchase().currentPaymentConfig.isPromise ? promiseOffer : offer;
    sheet.current?.openModal();
  };

  /** The next purchase has begun: nobody asks any more about the last one. */
  const showLoader = (): void => {
    for (const sheet of [offer, promiseOffer, survey]) sheet.current?.closeModal(EMPTY_STATE.METHOD);
    message.current?.onClose();
  };

  // A status without an entry, such as INIT, shows nothing.
  const STEPS: Readonly<Partial<Record<TmStatus, () => void>>> = {
    [TMstatus.LOADING]: showLoader,
    [TMstatus.ERROR]: showFailure,
    [TMstatus.PENDING]: showPending,
    [TMstatus.SUCCESS]: showSuccess,
    [TMstatus.PAYMENT_FAILED_FROM_RAZOR_PAY_SHOW_DISCOUNT]: showOffer,
    // Wrapped in a function, so that the ref is read when the status comes. During the first
    // render it is still null.
    [TMstatus.PAYMENT_FAILED_FROM_RAZOR_PAY_SHOW_SURVEY]: () => survey.current?.openModal(),
  };

  // An effect event sees the values of the latest render without being a dependency of the effect.
  // As a dependency it would change with every render, and each time the cleanup would run and
  // reset the status.
  const handleTmStatus = useEffectEvent((status: TmStatus): void => {
    // A root of the suite that lies beneath another one has nothing to say. Its loader still has to end.
    const isOnTop = getSuiteNavigator() === navigator;
    setLoading(isOnTop && status === TMstatus.LOADING);
    if (isOnTop) STEPS[status]?.();
  });

  useEffect(() => {
    // Starts at INIT, so a store at rest shows nothing on mount, while an outcome that is already
    // there differs from it and is shown by the first `look`.
    let last: TmStatus = TMstatus.INIT;
    const look = (): void => {
      const { status } = store.getState().tenantMonitization;
      // The store calls this after changes of any kind, and only a new status may pass. The same
      // outcome twice in a row would go unnoticed, so a purchase has to go through LOADING in
      // between.
      if (status === last) return;
      last = status;
      handleTmStatus(status);
    };
    // An outcome may have come while the suite was closed.
    look();
    const stopListening = store.subscribe(look);
    return () => {
      // Comes before the dispatches below, or they would call `look` again while the component is
      // going away.
      stopListening();
      // A purchase that is still LOADING keeps its status, so the next mount finds it and shows
      // the loader or the outcome. From ERROR, an offer or a survey, the host is told of the error
      // and then the status is reset; from SUCCESS or PENDING it is only reset.
      if (last === TMstatus.LOADING || last === TMstatus.INIT) return;
      // What was shown isn't news when the suite opens again, and nobody tries again from there.
      if (last !== TMstatus.SUCCESS && last !== TMstatus.PENDING)
        store.dispatch(hostOrderEnded({ status: TMstatus.ERROR }));
      store.dispatch(updateTMOrderStatus({ status: TMstatus.INIT }));
    };
  }, [store]);

  return (
    <>
      <TpSuccessAckModal
        onClosed={showPlan}
        onRequirement={() => getSuiteNavigator()?.navigate('REQUIRMENT_GATHERING_1_SCREEN')}
        ref={thanks}
      />
      <PaymentErrorModal dark ref={message} serviceName={orderTypes.TENANT_MONETIZATION} />
      {isLoading && (
        <View style={styles.loader} testID="tpPurchaseLoader">
          <BackHandler />
          <LottieLoadingView text={isAsking ? texts.checkingPayment : undefined} />
        </View>
      )}
      <TpDropOffDiscountModal onCloseModal={leftSheet} ref={offer} />
      <TpDropOffSurveyModal onCloseModal={leftSheet} ref={survey} />
      <TpPromiseDropOffSheet onCloseModal={leftSheet} ref={promiseOffer} />
      <TpAddonSuccessModal onClosed={close} ref={addonThanks} />
    </>
  );
};

/** Nothing that one person reads stays for the next. */
export const TpPurchaseStatusHandler = () => {
  // Another profile changes the key, so React throws away the loader, the refs and the open
  // sheets, and the cleanup of the effect runs before the new ones start.
  const person = useSuiteSelector(getProfileUuid);
  return <PurchaseSheets key={person} />;
};

/**
 * On Android `elevation` also decides what lies on top, so it is raised along with `zIndex`.
 */
const styles = StyleSheet.create({ loader: { ...StyleSheet.absoluteFill, zIndex: 99, elevation: 99 } });
