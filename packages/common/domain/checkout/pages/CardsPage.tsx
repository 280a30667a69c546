/*
 * Checks a newly typed card and pays with it. The fields lie in CardsPaymentContent, and both
 * reach the same card through useCardPayment instead of props. A press on the footer's button
 * validates first, then either shakes the button or hands the card to pay from usePayPress, which
 * also supplies the ref for the error sheet.
 */
import { useRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { PageProps } from '../../../ui/pager/createModalStack';
import type { BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { COLORS } from '../../../ui/theme/COLORS';
import { removeNonNumber } from '../cardRules';
import { checkCardNumberForIIN, getErrorForCard, ISSUER, useIInIcon } from '../variant/cardInfo';
import { checkoutStrings } from '../variant/checkoutStrings';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { CardsPaymentContent } from './CardsPaymentContent';
import { CheckoutErrorModal } from './CheckoutErrorModal';
import { CheckoutPage } from './CheckoutPage';
import { ContentTitle } from './ContentTitle';
import { FooterBtn, type FooterBtnHandle } from './FooterBtn';
import { LimitedCardsNotice } from './LimitedCardsNotice';
import { SupportedCardsModal } from './SupportedCardsModal';
import { useCardPayment } from './useCardPayment';
import { useCheckout } from './useCheckout';
import { usePayPress } from './usePayPress';

/** Pays by a new card. */
export const CardsPage = ({ navigation }: PageProps) => {
  const { actions } = useCheckoutVariant();
  const dispatch = useDispatch();
  const { pay, isPaying, errorModal } = usePayPress(navigation);
  const { values, validate, getCard } = useCardPayment();
  const { subScriptionId } = useCheckout('getSubcriptionData');
  const iins = useCheckout('getIins');
  const brand = useIInIcon(values.cardNo, iins);
  const footer = useRef<FooterBtnHandle>(null);
  const supportedCards = useRef<BottomModalHandle>(null);

  /** Of a card that nobody could tell anything about, it isn't known either whether it can pay again by itself. */
  const lookUpAgain = (): void => {
    // The number is kept as it was typed, separators and all, while the lookup works on bare
    // digits. A card that is already known isn't asked for again.
    const digits = removeNonNumber(values.cardNo);
    if (!checkCardNumberForIIN(iins, digits, true).isExist)
      dispatch(actions.fetchIInByCardNumber({ cardNo: digits.slice(0, ISSUER) }));
  };

  // Nothing is paid unless both checks pass: the form's own fields, and what the brand and the
  // subscription say about this number.
  const press = async (): Promise<void> => {
    const isValid = await validate();
    // The form's errors are left out here, as validate has just judged them.
    if (!isValid || getErrorForCard(subScriptionId, {}, brand, values.cardNo)) {
      // Every field is in sight again.
      Keyboard.dismiss();
      // The button lies in the footer, so its shake is started through the ref.
      footer.current?.startVibration();
      // With valid fields the refusal came from the check of the card itself, and another lookup
      // can change that. With invalid ones the payer has to correct something first.
      if (isValid) lookUpAgain();
      return;
    }
    // Read afresh after the wait, because values still holds what this render began with.
    const { cardNo, expiry, cardHolderName, cvv } = getCard().values;
    // "07/29" becomes "07" and "29". The names are those that the card handed to pay uses.
    const [expiry_month, expiry_year] = expiry.split('/');
    const number = removeNonNumber(cardNo);
    await pay({
      method: 'card',
      card: { number, name: cardHolderName.trim(), expiry_month, expiry_year, cvv },
    });
  };

  return (
    <CheckoutPage
      footer={<FooterBtn ref={footer} isLoading={isPaying} onPress={() => void press()} />}
      navigation={navigation}
      style={styles.page}
    >
      <LimitedCardsNotice openSupportedCardModal={() => supportedCards.current?.openModal()} />
      <ContentTitle style={styles.title} title={checkoutStrings.add_new_card} />
      <CardsPaymentContent />
      <SupportedCardsModal ref={supportedCards} />
      <CheckoutErrorModal ref={errorModal} />
    </CheckoutPage>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.white },
  title: { marginBottom: 18 },
});
