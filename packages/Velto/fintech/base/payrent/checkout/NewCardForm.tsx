/*
 * Draws the fields for a new card and writes each change to the checkout's state, from which the
 * values come back for display. Focus runs from number to expiry, name and CVV: the number field
 * reports through onComplete, and the others move on when submitted, the expiry also as soon as it
 * is usable. Errors appear on leaving a field, not while typing. The form itself submits nothing;
 * it only keeps the details and the wish to save the card.
 */
import { useRef, type ComponentType, type RefObject } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import {
  fieldLengths,
  getCvvLength,
  isCvv,
  isHolderName,
  isUsableExpiry,
  typeExpiry,
} from '@tavreno/common/domain/checkout/cardRules';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { CheckBox } from '@tavreno/common/ui/choices/CheckBox';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';
import { cardKeys } from './cardDetails';
import { CheckoutActions } from './CheckoutActions';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';

/**
 * What a number field must accept to be put into NewCardForm. The form passes it no value and no
 * change handler, so it has to see to the number itself.
 */
export interface NumberFieldProps {
  editable: boolean;
  inputStyle: StyleProp<TextStyle>;
  /** The payer goes on to the expiry. */
  onComplete: () => void;
}

interface NewCardFormProps {
  /** The field for the number: the app's own, or that of the gateway. */
  NumberField: ComponentType<NumberFieldProps>;
  /**
   * Goes to the text fields and the number field, and also locks the box for saving the card.
   */
  editable: boolean;
}

const NAME_LENGTH = 40;

/** Once the field that is left shows what was typed last: it is judged by that. */
const goTo = (field: RefObject<FieldControl | null>): void =>
  void requestAnimationFrame(() => field.current?.focus());

/** Takes a new card. What is typed lies in the checkout's state, for as long as its page stands. */
export const NewCardForm = ({ NumberField, editable }: NewCardFormProps) => {
  const dispatch = useDispatch();
  // The defaults keep the inputs controlled from the first render, when the state may hold no
  // details yet.
  const { expiry = '', name = '', cvv = '', save = false } = useSuiteSelector(CheckoutSelectors.cardDetails);
  // Undefined until the issuer's data is there. It sets how many digits the CVV field takes, so
  // that limit can change while the form is open.
  const network = useSuiteSelector((state) => CheckoutSelectors.iinData(state).data?.network_code);
  const expiryField = useRef<FieldControl>(null);
  const nameField = useRef<FieldControl>(null);
  const cvvField = useRef<FieldControl>(null);

  // The one way from this form into the state; a boolean is allowed for the sake of the save box.
  const keep = (key: keyof typeof cardKeys, value: string | boolean): void => {
    dispatch(CheckoutActions.setFormData({ key, value }));
  };
  // Spread first in each field, so that a field can override it. With blurOnSubmit off the
  // keyboard stays up while focus moves on; the CVV, as the last field, turns it on again and lets
  // the keyboard close.
  const common = {
    editable,
    blurOnSubmit: false,
    inputStyle: styles.input,
    leftAlignErrorText: true,
    showCrossIcon: false,
  };

  return (
    <View>
      <RoleText kind="heading">{checkoutStrings.addNewCard}</RoleText>
      <View style={styles.row}>
        <View style={styles.wide}>
          <NumberField editable={editable} inputStyle={styles.input} onComplete={() => goTo(expiryField)} />
        </View>
        <View style={styles.narrow}>
          <PocTextInputV2
            {...common}
            ref={expiryField}
            errorText={checkoutStrings.enterValidExp}
            keyboardType="numeric"
            maxlength={fieldLengths.pastedDateLength}
            onBlur={() => {
              // A field left empty shows no error, so the payer can pass through it and come back.
              if (expiry !== '' && !isUsableExpiry(expiry)) expiryField.current?.showError();
            }}
            onChangeText={(typed) => {
              // The former text goes in beside the typed one, and the result, not the raw input,
              // is what the state keeps.
              const next = typeExpiry(typed, expiry);
              keep(cardKeys.expiry, next);
              // Say 12/3 was kept and next is 12/30: if isUsableExpiry accepts it, focus goes to
              // the name. Without the comparison, a change that leaves the expiry as it was would
              // also throw the payer out of the field.
              if (next !== expiry && isUsableExpiry(next)) goTo(nameField);
            }}
            onSubmitEditing={() => goTo(nameField)}
            placeholder={`${checkoutStrings.Expiry} (${checkoutStrings.mm_yy})`}
            returnKeyType="next"
            testID={FENDLOW_FORM_TEST_IDS.CC_NEW_CARD_EXPIRY_INPUT}
            type="cardExpiry"
            value={expiry}
          />
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.wide}>
          <PocTextInputV2
            {...common}
            ref={nameField}
            autoCapitalize="words"
            errorText={checkoutStrings.enterValidName}
            maxlength={NAME_LENGTH}
            onBlur={() => {
              // Judged like the expiry: only a name that was typed can be wrong.
              if (name !== '' && !isHolderName(name)) nameField.current?.showError();
            }}
            onChangeText={(typed) => keep(cardKeys.name, typed)}
            onSubmitEditing={() => goTo(cvvField)}
            placeholder={checkoutStrings.cardHolder}
            removeNonChar
            returnKeyType="next"
            testID={FENDLOW_FORM_TEST_IDS.CC_NEW_CARD_NAME_INPUT}
            type="name"
            value={name}
          />
        </View>
        <View style={styles.narrow}>
          <PocTextInputV2
            {...common}
            ref={cvvField}
            blurOnSubmit
            errorText={checkoutStrings.enterValidCvv}
            keyboardType="numeric"
            maxlength={getCvvLength(network)}
            onBlur={() => {
              // Reads the CVV from the state as of the last render, which is also what the field
              // displays.
              if (cvv !== '' && !isCvv(cvv)) cvvField.current?.showError();
            }}
            onChangeText={(typed) => keep(cardKeys.cvv, typed)}
            placeholder={checkoutStrings.cvv}
            secureTextEntry
            testID={FENDLOW_FORM_TEST_IDS.CC_NEW_CARD_CVV_INPUT}
            type="number"
            value={cvv}
          />
        </View>
      </View>
      <PressArea
        accessibilityRole="checkbox"
        accessibilityState={{ checked: save }}
        disabled={!editable}
        onPress={() => keep(cardKeys.save, !save)}
        style={styles.save}
      >
        <CheckBox isActive={save} />
        <RoleText style={styles.saveText} tone="quiet">
          {checkoutStrings.saveCard}
        </RoleText>
      </PressArea>
    </View>
  );
};

/**
 * The number and the name get three fifths of a row's free width, the expiry and the CVV two
 * fifths, so both rows line up.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scale(16), marginTop: 8 },
  wide: { flex: 3 },
  narrow: { flex: 2 },
  input: { fontSize: scale(15) },
  save: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  saveText: { flex: 1 },
});
