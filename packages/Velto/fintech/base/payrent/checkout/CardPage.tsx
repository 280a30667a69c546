/*
 * Frames the pages where a payer chooses a card or wallet: order summary, the page's own choice,
 * coupons and a pay button in the footer. The cpFlow parameter splits it in two: an order that
 * exists already is paid through a callback from the route, while the ordinary flow asks for a fee
 * and pays through checkKycAndPay. The chosen or typed details are kept in the store, read when
 * the button is pressed and forgotten when the page unmounts.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { usePOCLandingContext } from '../payment/usePOCLandingContext';
import { CHECKOUT_TEST_IDS } from '../shared/CHECKOUT_TEST_IDS';
import { EC } from '../shared/payRentEvents';
import { SecurePayments } from '../shared/SecurePayments';
import type { IinDetails } from '../state/pocTypes';
import { ApplyCouponRow } from './ApplyCouponRow';
import { CheckoutActions } from './CheckoutActions';
import { checkoutEvents } from './checkoutEvents';
import { CheckoutHeader } from './CheckoutHeader';
import { CheckoutOrderSummary, getOrderedTotal } from './CheckoutOrderSummary';
import type { CardPageParams } from './checkoutRoutes';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';
import { getCheckoutLabelData } from './getCheckoutLabelData';
import { refreshFee } from './refreshFee';
import { TotalPaySheet } from './TotalPaySheet';
import { UndertakingLink } from './UndertakingTermsSheet';

export interface CardPageProps {
  /**
   * The parameters may be missing altogether, which means the ordinary flow.
   */
  route: { params?: CardPageParams };
}

/**
 * The page that uses the frame decides what counts as valid and which card sets the fee; the frame
 * only passes both on.
 */
interface CardPageFrameProps extends CardPageProps {
  /** One of the saved cards pays, or a wallet. */
  fromSavedCard?: boolean;
  /** The number stands in the gateway's own field. */
  cardInGatewayElement?: boolean;
  /** Whether what was chosen or typed can pay. */
  isValid: boolean;
  /** What is known of the card that pays: the fee depends on it. */
  getCard: (state: SuiteState) => IinDetails | null;
  /**
   * Stands between the order summary and the coupon row.
   */
  children: ReactNode;
}

/** A page on which the payer of a rent chooses what pays it: what is paid, what it costs so, and the button. */
export const CardPage = ({
  route: { params: { cpFlow = false, triggerCpRzpLogic } = {} },
  fromSavedCard = false,
  cardInGatewayElement = false,
  isValid,
  getCard,
  children,
}: CardPageFrameProps) => {
  // The handlers read the store directly, so they work with the state at the press and not that of
  // the last render.
  const store = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  const { checkKycAndPay, isPaying } = usePOCLandingContext();
  const card = useSuiteSelector(getCard);
  const orderedTotal = useSuiteSelector(getOrderedTotal);

  // An effect event sees the latest getCard and cpFlow without making them reasons to ask again.
  const askForFee = useEffectEvent(() => {
    if (!cpFlow) void refreshFee(store, getCard(store.getState()));
  });
  // The empty list asks for the fee once, on mounting. Later changes of coupons ask for it through
  // ApplyCouponRow.
  useEffect(() => askForFee(), []);
  // Not when another page covers this one: the payer comes back from the instalments.
  useEffect(() => () => void store.dispatch(CheckoutActions.forgetCard()), [store]);

  // Sends the events first, then takes one of two ways to pay. The button is where validity is
  // enforced; nothing here checks it again.
  const pay = (): void => {
    Keyboard.dismiss();
    // One snapshot serves the whole press, so the events and the payment speak of the same order
    // and card.
    const state = store.getState();
    const { order_id, saved_card_available, new_card_saved } = getCheckoutLabelData(state);
    const event_label = saved_card_available === '1' ? '1' : '2';
    // A new card sends this event in addition to the common one below, so the two must not be
    // added up as separate presses.
    if (!fromSavedCard) trackEvent(EC.CC_FLOW, checkoutEvents.PAY_CTA_CLICKED_NEW);
    trackEvent(EC.CC_FLOW, checkoutEvents.PAY_CTA_CLICKED, { order_id, event_label, new_card_saved });
    // This branch has to return, or the same press would go on to checkKycAndPay as well.
    if (cpFlow) {
      const typed = CheckoutSelectors.cardDetails(state);
      // A saved card is sent as its token and the CVV just typed; a new one is sent with all the
      // typed details.
      const saved = { tokenId: CheckoutSelectors.selectedTokenId(state), cvv: typed.cvv };
      triggerCpRzpLogic?.({
        responseDtos: CheckoutSelectors.paymentRes(state),
        cardDetails: fromSavedCard ? saved : typed,
        customerId: CheckoutSelectors.customerId(state),
        fromSavedCard,
      });
      return;
    }
    const payment = {
      orderDetail: CheckoutSelectors.paymentCardData(state),
      paymentFlow: CheckoutSelectors.paymentFlow(state),
    };
    // Not awaited: the page learns of the progress through isPaying from the landing context.
    void checkKycAndPay(payment, fromSavedCard, false, cardInGatewayElement);
  };

  // Until the payment has an outcome, nobody leaves.
  const goBack = (): void => {
    // The header's arrow and the screen's own back handling both come here, so neither can leave
    // during a payment.
    if (!isPaying) backPress(navigation);
  };

  // In cpFlow the footer is a plain button with the ordered total, and the coupons and the
  // undertaking are left out. Otherwise TotalPaySheet gets the card and pays through the same
  // function.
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
            <TotalPaySheet iinDetails={card} isValid={isValid} onPress={pay} />
          )
        }
        header={<CheckoutHeader fromSaved={fromSavedCard} onBackPress={goBack} />}
        onBack={goBack}
        testID={fromSavedCard ? CHECKOUT_TEST_IDS.CC_SAVED_CARD_SCREEN : CHECKOUT_TEST_IDS.CC_NEW_CARD_SCREEN}
      >
        <CheckoutOrderSummary isOrdered={cpFlow} />
        {children}
        {!cpFlow && <ApplyCouponRow getCard={getCard} />}
        <View>
          <SecurePayments />
          {!cpFlow && <UndertakingLink />}
        </View>
      </Screen>
    </DarkLook>
  );
};

/**
 * The button has the same 24 at its sides as the content, as it lies in the footer, outside the
 * content's padding.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 24, paddingTop: 8, gap: 24 },
  pay: { marginHorizontal: 24, marginTop: 4, marginBottom: 12 },
});
