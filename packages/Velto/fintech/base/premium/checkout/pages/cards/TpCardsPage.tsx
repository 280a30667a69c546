/*
 * Lets the payer pay by a saved card or a new one, and holds the state for both ways. The mode
 * decides what the page shows and which handler the footer's button runs. Each handler first
 * checks its input and refuses through the alert, then tracks the press, then hands a method
 * object to pay. The saved choice lives here and not in the list, so it outlasts a switch to the
 * form and back.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { removeNonNumber } from '@tavreno/common/domain/checkout/cardRules';
import { CardsPaymentContent } from '@tavreno/common/domain/checkout/pages/CardsPaymentContent';
import { CheckoutPage } from '@tavreno/common/domain/checkout/pages/CheckoutPage';
import { ContentTitle } from '@tavreno/common/domain/checkout/pages/ContentTitle';
import { useCardPayment } from '@tavreno/common/domain/checkout/pages/useCardPayment';
import { useCheckout } from '@tavreno/common/domain/checkout/pages/useCheckout';
import { usePayPress } from '@tavreno/common/domain/checkout/pages/usePayPress';
import { useIInIcon } from '@tavreno/common/domain/checkout/variant/cardInfo';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import type { PageProps } from '@tavreno/common/ui/pager/createModalStack';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { tpCheckoutEvents, trackTpCheckout } from '../../trackTpCheckout';
import { CheckoutAlertPopup } from '../feedback/CheckoutAlertPopup';
import { TpCustomCheckoutFooter } from '../footer/TpCustomCheckoutFooter';
import { TP_CHECKOUT_PAGES } from '../TP_CHECKOUT_PAGES';
import { useRefuseByAlert } from '../useRefuseByAlert';
import { AddNewCardRow, UseSavedCardsOption } from './CardModeRow';
import { SaveCardCheckboxRow } from './SaveCardCheckboxRow';
import { NO_SAVED_CARD, TpCustomCheckoutSavedCardListAddCard } from './TpCustomCheckoutSavedCardListAddCard';
import { useSavedCards } from './useSavedCards';

/**
 * A missing network falls back to the default, so the event has its option_detail in either case.
 */
const trackPay = (option_name: string, network = ''): void =>
  trackTpCheckout(tpCheckoutEvents.OPTIONS_DETAILS_PAY, { option_name, option_detail: network });

/** Pays by a saved card, or by a new one. */
export const TpCardsPage = ({ navigation }: PageProps) => {
  const { pay, isPaying } = usePayPress(navigation);
  // Both refs are attached in the footer below; refuse works through them, so the button and the
  // alert must stay mounted in both modes.
  const { footer, alert, refuse } = useRefuseByAlert();
  const { cards, customerId, methodOf } = useSavedCards();
  const { values, validate, getCard } = useCardPayment();
  // Worked out from the number as it is typed; here it only names the network for tracking.
  const brand = useIInIcon(values.cardNo, useCheckout('getIins'));
  // The initial value counts on the first render only. If the cards arrive later, the page stays
  // on the form and the row back to the saved cards appears above it.
  const [isNew, setNew] = useState(cards.length === 0);
  const [choice, setChoice] = useState(NO_SAVED_CARD);
  const [saveCardForFuture, setSaveCardForFuture] = useState(false);

  // The card is checked before the CVV: with nothing chosen both are missing, and the payer must
  // be asked for the card first, as the CVV field appears only under a chosen one.
  const payWithSavedCard = (): void => {
    if (!choice.card) return refuse(checkoutStrings.pls_slt_any_card);
    if (!choice.cvv) return refuse(checkoutStrings.pls_etr_cvv);
    trackPay('saved_cards', choice.card.card?.network);
    void pay(methodOf(choice));
  };

  const payWithNewCard = async (): Promise<void> => {
    // Nothing is tracked or paid until the form's own check has passed.
    if (!(await validate())) {
      // Every field is in sight again.
      Keyboard.dismiss();
      // No message is given here, unlike in the saved card checks.
      return refuse();
    }
    // Read through getCard after the wait, since the values in this closure are those of the
    // render that the press came from.
    const { cardNo, expiry, cardHolderName, cvv } = getCard().values;
    // An expiry of '04/29' gives the numbers 4 and 29: the leading zero goes, and the year stays
    // at two digits.
    const [expiry_month, expiry_year] = expiry.split('/').map(Number);
    const card = {
      number: removeNonNumber(cardNo),
      name: cardHolderName.trim(),
      expiry_month,
      expiry_year,
      cvv,
    };
    trackPay('card', brand.cardType);
    // The save fields go in only if the box is ticked and there is a customer id to keep the card
    // under; otherwise the spread adds nothing.
    await pay({
      method: 'card',
      card,
      ...(saveCardForFuture && customerId && { save: 1, customer_id: customerId }),
    });
  };

  return (
    <CheckoutPage
      footer={
        <>
          <TpCustomCheckoutFooter
            ref={footer}
            isLoading={isPaying}
            onChipClick={() => navigation.navigate(TP_CHECKOUT_PAGES.TP_EXP_OFFER_MODAL)}
            onPress={() => (isNew ? void payWithNewCard() : payWithSavedCard())}
            onRazorPayInfo={() => navigation.navigate(TP_CHECKOUT_PAGES.TP_EXP_RAZOR_INFO_MODAL)}
          />
          <CheckoutAlertPopup ref={alert} />
        </>
      }
      isPaying={isPaying}
      navigation={navigation}
      style={styles.page}
    >
      {isNew ? (
        <>
          {cards.length > 0 && <UseSavedCardsOption onPress={() => setNew(false)} />}
          <ContentTitle style={styles.title} title={checkoutStrings.add_new_card} />
          <CardsPaymentContent />
          {customerId && (
            <SaveCardCheckboxRow
              isActive={saveCardForFuture}
              onPress={() => setSaveCardForFuture(!saveCardForFuture)}
            />
          )}
        </>
      ) : (
        <>
          <ContentTitle style={styles.title} title={checkoutStrings.saved_cards} />
          <TpCustomCheckoutSavedCardListAddCard cards={cards} choice={choice} onChange={setChoice} />
          <AddNewCardRow onPress={() => setNew(true)} />
        </>
      )}
    </CheckoutPage>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.white },
  title: { marginBottom: 18 },
});
