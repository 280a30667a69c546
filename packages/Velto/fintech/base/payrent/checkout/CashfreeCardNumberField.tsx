/*
 * Shows the gateway's own card number element and turns its reports into checkout state. Reports
 * arrive in listen, which keeps the latest one for the label and the error line, passes changes of
 * validity to the store, hands the leading digits to the issuer lookup and calls onComplete when
 * the number becomes valid during typing. On mount, the number and validity left in the store are
 * reset, since this element begins empty.
 */
import { useEffect, useEffectEvent, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { CardNumberReport } from '@tavreno/common/platform/payments/cardNumberProps';
import { CashfreeCardNumber } from '@tavreno/common/platform/payments/CashfreeCardNumber';
import { ErrorLine } from '@tavreno/common/ui/fields/parts/ErrorLine';
import { FieldLabel } from '@tavreno/common/ui/fields/parts/FieldLabel';
import { labelColors } from '@tavreno/common/ui/fields/parts/labelColors';
import { scaledLook } from '@tavreno/common/ui/fields/parts/scaledLook';
import { setCashfreeCardNumberRef } from '../../shared/modalRefs';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getCashfreeSession } from '../payment/cashfreeSession';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';
import { cardKeys } from './cardDetails';
import { CheckoutActions } from './CheckoutActions';
import { checkoutStrings } from './checkoutStrings';
import { IssuerIcon } from './IssuerIcon';
import type { NumberFieldProps } from './NewCardForm';
import { useCardIssuer, useDownTime } from './useCardIssuer';

/**
 * Stands in until the first report: unfocused and empty, so the label rests low and no error
 * shows.
 */
const EMPTY: CardNumberReport = { isFocused: false, isEmpty: true, isValid: false, firstDigits: '' };

/** The gateway's own field for the number, in the dress of the fields around it. The app never learns the number. */
export const CashfreeCardNumberField = ({ editable, inputStyle, onComplete }: NumberFieldProps) => {
  const dispatch = useDispatch();
  const errorId = useId();
  const sessionId = useSuiteSelector(getCashfreeSession);
  const [told, setTold] = useState(EMPTY);
  const followIssuer = useCardIssuer();
  // It isn't told how long the number is.
  useDownTime(true);

  /** A card that was typed on another page isn't in this field. */
  const start = useEffectEvent(() => {
    followIssuer('');
    dispatch(CheckoutActions.setFormData({ key: cardKeys.number, value: '' }));
    dispatch(CheckoutActions.setCardNumValid(false));
  });
  // An effect event sees the current dispatch and followIssuer without being a dependency, so the
  // empty list holds and the reset runs on mount, not on later renders that would wipe a number
  // being typed.
  useEffect(() => start(), []);

  const { isFocused, isEmpty, isValid } = told;
  // A half-typed number isn't wrong while the field has focus. Once the payer leaves it the error
  // shows, and an emptied field shows none.
  const isWrong = !isFocused && !isEmpty && !isValid;
  const state = { valid: !isWrong, focused: isFocused, isEmpty, changeColorToGreen: isValid };

  const listen = (now: CardNumberReport): void => {
    // Setting state doesn't change told or isValid within this call, so the comparisons below
    // still set the new report against the one last rendered.
    setTold(now);
    if (now.isValid !== isValid) dispatch(CheckoutActions.setCardNumValid(now.isValid));
    // A change of focus counts even when the digits stay the same, because the second argument
    // tells whether the field was left.
    if (now.firstDigits !== told.firstDigits || isFocused !== now.isFocused)
      followIssuer(now.firstDigits, !now.isFocused);
    // Only the step from invalid to valid with focus counts, so a later report of a number that is
    // still valid doesn't call onComplete again.
    if (now.isValid && !isValid && now.isFocused) onComplete();
  };

  return (
    <View>
      <View style={scaledLook.styles.field}>
        <FieldLabel
          colors={labelColors(scaledLook, state)}
          isAnimated
          isRaised={isFocused || !isEmpty}
          look={scaledLook}
          text={checkoutStrings.cardNum}
        />
        <View style={[styles.row, scaledLook.styles.row]}>
          <CashfreeCardNumber
            ref={(field) => {
              // The next page may stand before this one goes.
              if (field) setCashfreeCardNumberRef(field);
            }}
            editable={editable}
            name={checkoutStrings.cardNum}
            onReport={listen}
            sessionId={sessionId ?? ''}
            style={[scaledLook.styles.input, styles.input, inputStyle]}
            testID={FENDLOW_FORM_TEST_IDS.CC_NEW_CARD_NUMBER_INPUT}
          />
          <IssuerIcon />
        </View>
      </View>
      {isWrong && <ErrorLine id={errorId} isLeft look={scaledLook} text={checkoutStrings.enterValidNum} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', alignItems: 'flex-end' },
  input: { flex: 1, minWidth: 0 },
});
