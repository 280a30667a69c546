import { useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { INSURANCE_TYPE } from '../../insurance/insuranceTypes';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { EC } from '../shared/payRentEvents';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import type { CategoryOption, PaymentRequest, PocOrderDetail } from '../state/pocTypes';
import { openPaymentSheet } from './openPaymentSheet';
import { paymentEvents } from './paymentEvents';
import { getIsPaying } from './paymentRun';
import { payWithCard } from './payWithCard';
import { pressPaymentCard } from './pressPaymentCard';
import { pricePayment } from './pricePayment';
import { startPaymentFlow } from './startPaymentFlow';
import { toggleOrderProtection } from './toggleOrderProtection';

const { PAYMENT_FORM, EDIT_CARD } = pocPaymentFlows;

/**
 * Pays, for every page with a pay button. While a payment is on its way, none of these begins another, and nobody leaves
 * the page.
 */
export const usePOCLandingContext = () => {
  const store = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  const isPaying = useSuiteSelector(getIsPaying);
  const road = { store, navigation };

  // The loader keeps presses and the back button away, but not the finger that draws the page aside.
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: !isPaying }), [navigation, isPaying]);

  /** The next page may be on its way over this one, or a payment over all. */
  const mayBegin = (): boolean => navigation.isFocused() && !getIsPaying(store.getState());

  /** The checks, then the page on which the payer chooses how to pay. */
  const startFlow = async (
    orderDetail: PocOrderDetail | null | undefined,
    paymentFlow: PocPaymentFlow,
    paymentCardIndex: number | null = null,
    skipPanCheck = false,
    skipProtectionOffer = false,
  ): Promise<void> => {
    Keyboard.dismiss();
    await startPaymentFlow(road, {
      orderDetail,
      paymentFlow,
      paymentCardIndex,
      skipPanCheck,
      skipProtectionOffer,
    });
  };

  /** Of a form. It pays the total that the payer has seen: without one it asks for the fee. */
  const onPayButtonPressed = async (
    orderDetail: PocOrderDetail | null = null,
    paymentFlow: PocPaymentFlow = PAYMENT_FORM,
  ): Promise<void> => {
    if (!mayBegin()) return;
    if (paymentFlow === EDIT_CARD) trackEvent(EC.B_FLOW, paymentEvents.PAY_CLICKED);
    store.dispatch(POCActions.setReplaceNavigationScreen(false));
    if (await pricePayment(store, { orderDetail, paymentFlow })) await startFlow(orderDetail, paymentFlow);
  };

  return {
    isPaying,
    startPaymentFlow: startFlow,
    onPayButtonPressed,
    payFromEditForm: (): Promise<void> => onPayButtonPressed(null, EDIT_CARD),

    /** Begins a new payment, unless another flow is given: with the categories, or with the form. */
    openPaymentSheet: (
      flow: PocPaymentFlow = PAYMENT_FORM,
      orderDetail: PocOrderDetail | null = null,
      selectedItem: CategoryOption | null = null,
      isFromCustom = false,
      disableKeyboardAutoOpen?: boolean,
    ): void => {
      if (!mayBegin()) return;
      openPaymentSheet(road, { flow, orderDetail, selectedItem, isFromCustom, disableKeyboardAutoOpen });
    },

    /** Of an earlier payment: repeats it, or opens it to be changed. */
    onPaymentCardPressed: async (
      orderDetail: PocOrderDetail,
      paymentFlow: PocPaymentFlow,
      paymentCardIndex: number | null = null,
      replaceNavigation = false,
    ): Promise<void> => {
      if (!mayBegin()) return;
      await pressPaymentCard(road, {
        orderDetail,
        paymentFlow,
        paymentCardIndex,
        replacesPage: replaceNavigation,
      });
    },

    toggleOrderRentProtect: (orderDetail: PocOrderDetail): Promise<void> =>
      toggleOrderProtection(store, INSURANCE_TYPE.RENT_PROTECT, orderDetail),
    toggleOrderCyberInsurance: (orderDetail: PocOrderDetail): Promise<void> =>
      toggleOrderProtection(store, INSURANCE_TYPE.CYBER_INSURANCE, orderDetail),

    /** Of a card page. */
    checkKycAndPay: (
      payment: PaymentRequest,
      fromSavedCard = false,
      stayOnPage = false,
      cardInGatewayElement = false,
    ): Promise<void> => payWithCard(road, payment, { fromSavedCard, stayOnPage, cardInGatewayElement }),
  };
};
