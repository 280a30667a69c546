/*
 * Takes a card number into the form that useCardPayment keeps, and asks for the card's issuer once
 * enough digits are there. The brand, worked out from the number and the known IINs, decides the
 * logo, the greatest length and a part of the error. What is typed goes to the form first, and
 * only then is it decided whether to ask.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { removeNonNumber } from '../cardRules';
import {
  checkCardNumberForIIN,
  DEFAULT_CARD_LENGTH,
  getErrorForCard,
  ISSUER,
  useIInIcon,
} from '../variant/cardInfo';
import { checkoutStrings } from '../variant/checkoutStrings';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { FloatingTextInput, type FloatingTextInputHandle } from '../../../ui/fields/FloatingTextInput';
import { useCardPayment } from './useCardPayment';
import { useCheckout } from './useCheckout';

/** So many digits name the issuer more exactly. */
const ISSUER_AND_MORE = 9;
/** More at once than that, nobody types. */
const TYPED_AT_ONCE = 5;

/**
 * Without a full issuer part before, there is nothing that could have changed. Deleting into that
 * part counts as a change too, but the length check in change stops it from asking.
 */
const isFirstSixDigitsChange = (before: string, now: string): boolean =>
  before.length >= ISSUER && before.slice(0, ISSUER) !== now.slice(0, ISSUER);

interface CardNumberFieldProps {
  onSubmitEditing: () => void;
  ref?: Ref<FloatingTextInputHandle>;
}

/** Takes the number, and finds out whose card it is while it is typed. */
export const CardNumberField = ({ onSubmitEditing, ref }: CardNumberFieldProps) => {
  const { actions } = useCheckoutVariant();
  const dispatch = useDispatch();
  const { values, errors, getCard, onCardNumberChange, onBlurValidation } = useCardPayment();
  const iins = useCheckout('getIins');
  const { subScriptionId } = useCheckout('getSubcriptionData');
  const brand = useIInIcon(values.cardNo, iins);

  const change = (text: string): void => {
    // Has to be read before the new text is stored, or the comparisons below would have no earlier
    // number.
    const before = getCard().values.cardNo;
    onCardNumberChange(text);
    const digits = removeNonNumber(text);
    // Counts characters, separators included: from 4 to 9 at once still passes for typing, from 4
    // to 10 is a paste.
    const isPasted = text.length > before.length + TYPED_AT_ONCE;
    const isAnother = isFirstSixDigitsChange(removeNonNumber(before), digits);
    // Exact lengths, so that typing on asks at two points and not at every digit. A paste or a new
    // beginning can land on any length, and so counts by itself.
    const isWanted = [ISSUER, ISSUER_AND_MORE].includes(digits.length) || isPasted || isAnother;
    if (!isWanted || digits.length < ISSUER || checkCardNumberForIIN(iins, digits, true).isExist) return;
    // At exactly ISSUER typed digits the cut at nine simply leaves all of them; at nine it sends
    // the longer part.
    const count = isPasted || isAnother ? ISSUER : ISSUER_AND_MORE;
    dispatch(actions.fetchIInByCardNumber({ cardNo: digits.slice(0, count) }));
  };

  return (
    <FloatingTextInput
      ref={ref}
      autoComplete="cc-number"
      error={getErrorForCard(subScriptionId, errors, brand, values.cardNo)}
      floatingPlaceholder={checkoutStrings.card_no}
      inputStyle={styles.input}
      keyboardType="number-pad"
      leftIcon={brand.logoUrl || COMMON_ICONS.defultBankLogo}
      maxLength={brand.cardLength ?? DEFAULT_CARD_LENGTH}
      placeholderStyle={styles.name}
      onBlur={() => onBlurValidation('cardNo')}
      onChangeText={change}
      onSubmitEditing={onSubmitEditing}
      returnKeyType="next"
      submitBehavior="submit"
      testID="checkout_card_number"
      value={values.cardNo}
    />
  );
};

const styles = StyleSheet.create({ input: { paddingHorizontal: 4 }, name: { left: 0 } });
