/*
 * Lays out the four fields of a card in two rows and leads the payer through them: number, expiry,
 * holder, security code. What is typed goes to useCardPayment and comes back from it as values and
 * errors; the refs here only move the focus. The number field brings its own handling and just
 * reports when it is done.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { fieldLengths, isUsableExpiry } from '../cardRules';
import { checkoutStrings } from '../variant/checkoutStrings';
import { CardNumberField } from './CardNumberField';
import { FloatingTextInput, type FloatingTextInputHandle } from '../../../ui/fields/FloatingTextInput';
import { useCardPayment } from './useCardPayment';

/** Takes a new card. */
export const CardsPaymentContent = () => {
  // What remains in card are the handlers and getCard, which reads the form at the moment of the
  // call.
  const { values, errors, ...card } = useCardPayment();
  // The number field has no ref here, since no other field leads back to it.
  const expiry = useRef<FloatingTextInputHandle>(null);
  const holder = useRef<FloatingTextInputHandle>(null);
  const cvv = useRef<FloatingTextInputHandle>(null);
  /** The name is mostly there already. */
  const leaveExpiry = (): void => (values.cardHolderName ? cvv : holder).current?.focus();

  return (
    <View>
      <View style={styles.row}>
        <View style={styles.wide}>
          <CardNumberField onSubmitEditing={() => expiry.current?.focus()} />
        </View>
        <View style={styles.narrow}>
          <FloatingTextInput
            ref={expiry}
            autoComplete="cc-exp"
            error={errors.expiry}
            floatingPlaceholder={checkoutStrings.expiry}
            keyboardType="number-pad"
            maxLength={fieldLengths.pastedDateLength}
            onBlur={() => card.onBlurValidation('expiry')}
            onChangeText={(text) => {
              // Stored first, so that getCard gives the expiry as the form keeps it, which needn't
              // be the text that was typed.
              card.onExpiryChange(text);
              const typed = card.getCard().values.expiry;
              // values.expiry is still the one from before this keystroke. The focus moves on only
              // when the stored expiry has changed and is usable: going from "07/2" to a usable
              // "07/29" leaves the field, while a keystroke that changes nothing in the form lets
              // the payer stay and correct it.
              if (typed !== values.expiry && isUsableExpiry(typed)) leaveExpiry();
            }}
            onSubmitEditing={leaveExpiry}
            placeholder={checkoutStrings.mm_yy}
            returnKeyType="next"
            submitBehavior="submit"
            testID="checkout_card_expiry"
            value={values.expiry}
          />
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.wide}>
          <FloatingTextInput
            ref={holder}
            autoCapitalize="words"
            autoComplete="cc-name"
            error={errors.cardHolderName}
            floatingPlaceholder={checkoutStrings.card_holder_name}
            onBlur={() => card.onBlurValidation('cardHolderName')}
            onChangeText={card.onCardHolderNameChange}
            onSubmitEditing={() => cvv.current?.focus()}
            returnKeyType="next"
            submitBehavior="submit"
            testID="checkout_card_holder"
            value={values.cardHolderName}
          />
        </View>
        <View style={styles.narrow}>
          <FloatingTextInput
            ref={cvv}
            autoComplete="cc-csc"
            error={errors.cvv}
            floatingPlaceholder={checkoutStrings.cvv}
            keyboardType="number-pad"
            maxLength={fieldLengths.cvv4}
            onBlur={() => card.onBlurValidation('cvv')}
            onChangeText={card.onCvvChange}
            secureTextEntry
            testID="checkout_card_cvv"
            value={values.cvv}
          />
        </View>
      </View>
    </View>
  );
};

/**
 * The wide field takes what the narrow one and the gap leave. In a row of 328 the narrow one gets
 * 82, the gap 8 and the wide one 238.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  wide: { flex: 1 },
  // Beside it a whole card number fits on the smallest phones.
  narrow: { width: '25%' },
});
