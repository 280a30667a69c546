/*
 * Shows the order, the form for a new card and the pay button, and starts the payment. The card
 * details come from the store, and their validity goes to the button in the footer. Paying takes
 * one of two ways: with cpFlow the card, the customer and the existing payment data go to a
 * callback from the route, otherwise the order from the store goes to the landing context. That
 * context's isPaying locks the form and the way back.
 */
import type { ComponentType } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { usePOCLandingContext } from '../payrent/payment/usePOCLandingContext';
import { CHECKOUT_TEST_IDS } from '../payrent/shared/CHECKOUT_TEST_IDS';
import { EC } from '../payrent/shared/payRentEvents';
import { SecurePayments } from '../payrent/shared/SecurePayments';
import { trackEvent } from '../shared/analytics';
import type { SuiteState } from '../shared/state/SuiteState';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../shared/useSuiteNavigation';
import { validateCardDetails } from './cardDetails';
import { checkoutEvents } from './checkoutEvents';
import { CheckoutHeader } from './CheckoutHeader';
import { CheckoutOrderSummary, getOrderedTotal } from './CheckoutOrderSummary';
import type { CheckoutRoutes } from './checkoutRoutes';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';
import { getCheckoutLabelData } from './getCheckoutLabelData';
import { NewCardForm, type NumberFieldProps } from './NewCardForm';
import { TotalPaySheet } from './TotalPaySheet';
import { UndertakingLink } from './UndertakingTermsSheet';

export interface CardPageProps {
  route: { params?: CheckoutRoutes['CUSTOM_CHECKOUT_NEW'] };
}

interface CardCheckoutPageProps extends CardPageProps {
  NumberField: ComponentType<NumberFieldProps>;
  /** The number stands in the gateway's own field. */
  cardInGatewayElement?: boolean;
}

/** Where a payer pays with a new card. Both gateways have it, each with its own field for the number. */
export const CardCheckoutPage = ({
  route: { params: { cpFlow = false, triggerCpRzpLogic } = {} },
  NumberField,
  cardInGatewayElement = false,
}: CardCheckoutPageProps) => {
  // Taken whole, so that pay can read the state at the moment of the tap without the page
  // rendering again for every change of it.
  const store = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  const { checkKycAndPay, isPaying } = usePOCLandingContext();
  const cardDetails = useSuiteSelector(CheckoutSelectors.cardDetails);
  const issuer = useSuiteSelector((state) => CheckoutSelectors.iinData(state).data);
  const orderedTotal = useSuiteSelector(getOrderedTotal);
  // With a gateway's own field the number isn't among these details, so the check is told that it
  // is held elsewhere. The Cashfree screen sets the flag; the Razorpay one leaves it false.
  const isValid = validateCardDetails(cardDetails, { isNumberElsewhere: cardInGatewayElement });

  const pay = (): void => {
    Keyboard.dismiss();
    const state = store.getState();
    const { order_id, saved_card_available, new_card_saved } = getCheckoutLabelData(state);
    // Only the exact string '1' is reported as '1'; any other value, a missing one included,
    // becomes '2'.
    const event_label = saved_card_available === '1' ? '1' : '2';
    // Both events go out before the flows part, so a tap is counted whichever way the payment
    // takes.
    trackEvent(EC.CC_FLOW, checkoutEvents.PAY_CTA_CLICKED_NEW);
    trackEvent(EC.CC_FLOW, checkoutEvents.PAY_CTA_CLICKED, { order_id, event_label, new_card_saved });
    if (cpFlow) {
      const customerId = CheckoutSelectors.customerId(state);
      const responseDtos = CheckoutSelectors.paymentRes(state);
      triggerCpRzpLogic?.({ responseDtos, cardDetails, customerId, fromSavedCard: false });
      return;
    }
    const payment = {
      orderDetail: CheckoutSelectors.paymentCardData(state),
      paymentFlow: CheckoutSelectors.paymentFlow(state),
    };
    // The promise isn't waited for, since the page learns from isPaying that a payment is running.
    // The last argument passes on whether the number sits in the gateway's field.
    void checkKycAndPay(payment, false, false, cardInGatewayElement);
  };

  // Until the payment has an outcome, nobody leaves.
  const goBack = (): void => {
    // Serves the header's arrow and the screen's own back handling alike, so neither gets past a
    // running payment.
    if (!isPaying) backPress(navigation);
  };

  // The footer follows the flow: a subscription gets a plain button bearing the ordered total, any
  // other payment a sheet that is also given the issuer's data. The link to the undertaking is
  // left out for a subscription.
  return (
    <DarkLook value>
      <Screen
        contentStyle={styles.content}
        dark
        footer={
          cpFlow ? (
            <PrimaryButton
              disabled={!isValid}
              isBusy={isPaying}
              onPress={pay}
              style={styles.pay}
              testID={CHECKOUT_TEST_IDS.CP_FLOW_PAY_BUTTON}
              title={checkoutStrings.pay(getFormattedPrice(orderedTotal, true, false))}
            />
          ) : (
            <TotalPaySheet iinDetails={issuer} isValid={isValid} onPress={pay} />
          )
        }
        header={<CheckoutHeader onBackPress={goBack} />}
        onBack={goBack}
        testID={CHECKOUT_TEST_IDS.CC_NEW_CARD_SCREEN}
      >
        <CheckoutOrderSummary isOrdered={cpFlow} />
        <NewCardForm editable={!isPaying} NumberField={NumberField} />
        <View>
          <SecurePayments />
          {!cpFlow && <UndertakingLink />}
        </View>
      </Screen>
    </DarkLook>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24, paddingTop: 8, gap: 24 },
  pay: { marginHorizontal: 24, marginTop: 4, marginBottom: 12 },
});
