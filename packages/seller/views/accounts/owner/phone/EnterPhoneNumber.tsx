/*
 * Asks for a phone number and lets nobody on before it is valid. What is typed stays in this
 * component, with its validity beside it to steer the button. Only a valid submit hands the number
 * to the parent and then asks for step 2.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { isValidPhone } from '@tavreno/common/shared/validation/isValidPhone';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';

const { ETR_VALID_PHONE_NUMBER, PHONE, VERIFY_YOUR_NUMBER } = SELLER_CONSTANTS;

interface EnterPhoneNumberProps {
  /** The number is there: to the next step. */
  onValidate: (step: 2) => void;
  phoneNumber: string;
  setPhoneNumber: (phoneNumber: string) => void;
}

export const EnterPhoneNumber = ({ onValidate, phoneNumber, setPhoneNumber }: EnterPhoneNumberProps) => {
  // The prop is just the starting value. Later changes of it don't reach the field while it is
  // mounted.
  const [number, setNumber] = useState(phoneNumber);
  // A number that is known and valid from the start can be sent at once, without typing.
  const [isValid, setValid] = useState(isValidPhone(phoneNumber));

  const change = (typed: string): void => {
    setNumber(typed);
    // Checks what was typed and not the state, which still holds the former text until the next
    // render.
    setValid(isValidPhone(typed));
  };
  const submit = (): void => {
    // Checked again because the keyboard can submit while the button is disabled.
    if (isValidPhone(number)) {
      // React batches both updates, so the next step is first rendered with the new number.
      setPhoneNumber(number);
      onValidate(2);
    }
    // The field says what is wrong. The button may be tried again.
    setValid(true);
    Keyboard.dismiss();
  };

  return (
    <View style={styles.step}>
      <FormInput
        autoCapitalize="none"
        disableCountryCodeSelection
        errorText={ETR_VALID_PHONE_NUMBER}
        onChangeText={change}
        onSubmitEditing={submit}
        placeholder={PHONE}
        resourceId="verifyPhone"
        type="tel"
        value={number}
      />
      <ActionButton
        backgroundColor={isValid ? COLORS.darkGreen : ROLES.light.inset}
        containerStyle={styles.button}
        disabled={!isValid}
        onPress={submit}
        testID="verifyPhoneButton"
        title={VERIFY_YOUR_NUMBER}
        titleColor={isValid ? COLORS.white : ROLES.light.quiet}
        titleStyle={TEXT_STYLES.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  step: { rowGap: 16 },
  button: { width: '100%', height: 48, borderRadius: 10 },
});
