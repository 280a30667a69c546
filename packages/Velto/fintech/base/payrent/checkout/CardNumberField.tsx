/*
 * Takes the card number as digits, keeps them in the store and shows them with gaps. Each change
 * clears the validity and tells the issuer lookup; the network found there sets the expected
 * length, and a number that reaches it is checked asynchronously. Both asynchronous answers are
 * dropped when their input has changed meanwhile.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import {
  addGaps,
  fieldLengths,
  lengthWithGaps,
  removeNonNumber,
} from '@tavreno/common/domain/checkout/cardRules';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';
import { cardKeys } from './cardDetails';
import { CheckoutActions } from './CheckoutActions';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';
import { IssuerIcon } from './IssuerIcon';
import type { NumberFieldProps } from './NewCardForm';
import { useCardIssuer, useDownTime } from './useCardIssuer';
import { useRzpCardNumber } from './useRzpCardNumber';

/** The app's own field for the number of a card. */
export const CardNumberField = ({ editable, inputStyle, onComplete }: NumberFieldProps) => {
  const dispatch = useDispatch();
  // Errors are shown and hidden through this handle, not through a prop.
  const field = useRef<FieldControl>(null);
  const { number = '', numberValid = false } = useSuiteSelector(CheckoutSelectors.cardDetails);
  const network = useSuiteSelector((state) => CheckoutSelectors.iinData(state).data?.network_code);
  const { getCardNumberLength, getIsValidCardNumber } = useRzpCardNumber({
    rzpKeyId: useSuiteSelector(CheckoutSelectors.apiKeyId),
  });
  // The default holds until the length for the network is known, and it decides when a number
  // counts as complete.
  const [length, setLength] = useState<number>(fieldLengths.defaultCardNumLength);
  const followIssuer = useCardIssuer();
  useDownTime(numberValid);

  // As an effect event, the function can be a new one on each render without starting the effect
  // again; only the network does that.
  const learnLength = useEffectEvent(getCardNumberLength);
  useEffect(() => {
    let isAwaited = true;
    void learnLength(network).then((digits) => {
      if (isAwaited) setLength(digits);
    });
    // A slow answer for an earlier network must not overwrite the length of the present one.
    return () => {
      isAwaited = false;
    };
  }, [network]);

  const check = useEffectEvent(getIsValidCardNumber);
  // Also when the network turns out to have shorter numbers than was thought.
  useEffect(() => {
    // Too short a number isn't judged; its validity was already cleared when it was typed.
    if (number.length < length) return;
    let isAwaited = true;
    void check(number).then((isValid) => {
      // The cleanup has run if the number or length changed, so an old verdict can't mark a new
      // number as valid.
      if (!isAwaited) return;
      dispatch(CheckoutActions.setCardNumValid(isValid));
      if (!isValid) field.current?.showError();
    });
    return () => {
      isAwaited = false;
    };
  }, [dispatch, number, length]);

  const change = (typed: string): void => {
    const digits = removeNonNumber(typed);
    // Deleting a mere gap leaves the same digits. Going on would clear the validity of a number
    // that hasn't changed, and the check above wouldn't run again.
    if (digits === number) return;
    field.current?.hideError();
    // Cleared before the new digits are stored, so they never stand beside the verdict on the old
    // ones.
    dispatch(CheckoutActions.setCardNumValid(false));
    followIssuer(digits);
    dispatch(CheckoutActions.setFormData({ key: cardKeys.number, value: digits }));
    // Moves on only when the number grew: with a length of 16, going from 15 to 16 digits does,
    // but deleting from 17 to 16 doesn't.
    if (digits.length >= length && digits.length > number.length) onComplete();
  };

  const leave = (): void => {
    followIssuer(number, true);
    // A field left empty shows no error; one left half filled does.
    if (number !== '' && number.length < length) field.current?.showError();
  };

  return (
    <PocTextInputV2
      ref={field}
      blurOnSubmit={false}
      changeColorToGreen={numberValid}
      editable={editable}
      errorText={checkoutStrings.enterValidNum}
      extraView={<IssuerIcon />}
      inputStyle={inputStyle}
      keyboardType="numeric"
      leftAlignErrorText
      maxlength={lengthWithGaps(length)}
      onBlur={leave}
      onChangeText={change}
      onSubmitEditing={onComplete}
      placeholder={checkoutStrings.cardNum}
      returnKeyType="next"
      showCrossIcon={false}
      testID={FENDLOW_FORM_TEST_IDS.CC_NEW_CARD_NUMBER_INPUT}
      value={addGaps(number)}
    />
  );
};
