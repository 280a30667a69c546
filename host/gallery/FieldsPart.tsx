/*
 * Shows the text fields of the kit in their types and states, on light and dark grounds. Tables of
 * props at the top are mapped to fields below, so a new case is usually one more row in a table.
 * Some fields are drawn straight from their row, while others go through small wrappers that keep
 * the typed text in state. The dark look is asked for in different ways: by a prop on the field,
 * or by DarkLook around it.
 */
import type { ComponentType } from 'react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ControlledFieldProps } from '@tavreno/common/ui/fields/AnimatedInputField';
import { AnimatedInputField } from '@tavreno/common/ui/fields/AnimatedInputField';
import type { FormInputProps } from '@tavreno/common/ui/fields/FormInput';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import type { GenericTextInputProps } from '@tavreno/common/ui/fields/GenericTextInput';
import { GenericTextInput } from '@tavreno/common/ui/fields/GenericTextInput';
import type { LoginInputBoxProps } from '@tavreno/common/ui/fields/login/LoginInputBox';
import { LoginInputBox } from '@tavreno/common/ui/fields/login/LoginInputBox';
import { OtpAutoReadInput } from '@tavreno/common/ui/fields/OtpAutoReadInput';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { TextBox } from '@tavreno/common/ui/fields/TextBox';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { Example, Examples } from './Examples';

/**
 * For callbacks that a field is given but that have nothing to do here.
 */
const nothing = (): void => {};

/**
 * The placeholder is the React key, so it must differ from row to row. The type can't do that job,
 * since price and generic occur more than once; it is passed on as the resourceId, which therefore
 * repeats. The two price rows differ in onlyPrice, to compare the field with and without it.
 */
const FORM: readonly FormInputProps[] = [
  { type: 'name', placeholder: 'Full name', errorText: 'Letters only, please', isFieldMandatory: true },
  { type: 'tel', placeholder: 'Phone number', errorText: 'That is no phone number' },
  { type: 'mail', placeholder: 'E-mail', showSuggestion: true, handleSuggestionPress: true },
  { type: 'password', placeholder: 'Password', value: 'Secret@123' },
  { type: 'price', placeholder: 'Monthly rent', value: '1500000' },
  { type: 'price', placeholder: 'Deposit, without words', value: '50000', onlyPrice: true },
  { type: 'cardExpiry', placeholder: 'Card expiry (MM/YY)' },
  {
    type: 'generic',
    placeholder: 'A label that is far too long for the one line that it has on a small phone',
  },
  { type: 'generic', placeholder: 'Locked', value: 'Baner, Pune', editable: false },
  { type: 'generic', placeholder: 'Locality', showDropdown: true },
  {
    type: 'address',
    placeholder: 'Address',
    showMultiline: true,
    multilineViewHeight: 40,
    value: '12, Lake View Road, near the eco park, Baner, Pune',
  },
];

/**
 * The same kind of field in several states, so both types and placeholders repeat and the index
 * has to be the key. That works because the list is constant and its rows never change places.
 */
const SUITE: readonly GenericTextInputProps[] = [
  {
    type: 'ifsc',
    placeholder: 'IFSC code',
    value: 'HDFC0001234',
    status: 'success',
    address: 'Baner branch, Pune',
  },
  { type: 'ifsc', placeholder: 'IFSC code', value: 'HDFC0001234', status: 'verified' },
  { type: 'upi', placeholder: 'UPI id', value: 'asha@okicici', status: 'pending' },
  {
    type: 'upi',
    placeholder: 'UPI id',
    value: 'asha@okicici',
    status: 'error',
    errorText: 'Your bank doesn’t know this id. Check it, or try another one.',
    onRetry: nothing,
  },
  { type: 'upi', placeholder: 'UPI id, with suggestions', showSuggestion: true, handleSuggestionPress: true },
];

/**
 * Drawn twice, once by AnimatedInputField and once by PocTextInputV2, to compare the two with the
 * same content. The type is the key here, so a second row of the same type would clash. The pan
 * row has no value, so its state starts as undefined.
 */
const DARK: readonly ControlledFieldProps[] = [
  { type: 'tel', placeholder: 'Phone number', value: '+919876543210' },
  { type: 'pan', placeholder: 'PAN', errorText: 'Five letters, four digits and a letter' },
  { type: 'price', placeholder: 'Monthly rent', value: '24500' },
];

/**
 * Drawn on the light and on the dark ground from the same rows; the dark pass adds showDarkMode
 * after the spread. The types are keys and must stay distinct.
 */
const LOGIN: readonly LoginInputBoxProps[] = [
  { type: 'tel', placeholder: 'Phone number', countryCodeVisible: true, showRenderCross: true },
  {
    type: 'mail',
    placeholder: 'E-mail',
    showLeftIcon: true,
    value: 'asha@example.com',
    showRenderCross: true,
  },
  { type: 'password', placeholder: 'Password', showEyeForSecureEntry: true, value: 'Secret@123' },
];

interface ControlledProps {
  /**
   * The capital matters: JSX takes a lower-case name for a built-in element, so the component to
   * draw is Field and its props are field.
   */
  Field: ComponentType<ControlledFieldProps>;
  field: ControlledFieldProps;
}

/**
 * Closes the loop that a controlled field needs: what is typed goes through onChangeText into the
 * state and comes back as value. These props stand after the spread, so they win over the value in
 * the row.
 */
const Controlled = ({ Field, field }: ControlledProps) => {
  // The row's value is just the starting text. Typing changes this one instance and neither the
  // table nor the other field drawn from the same row.
  const [value, setValue] = useState(field.value);
  return <Field {...field} darkMode onChangeText={setValue} value={value} />;
};

/**
 * The error depends on the text alone and not on a submit or a blur. With an error given, it shows
 * from the start while the text is '', goes away at the first character, and returns when the box
 * is emptied. A single space already counts as text.
 */
const Letter = ({ error }: { error?: string }) => {
  const [text, setText] = useState('');
  return (
    <TextBox
      error={text ? undefined : error}
      height={119}
      label="Your message"
      onChangeText={setText}
      testID="letter"
      value={text}
    />
  );
};

/**
 * Both wrappers hold their state per instance, so the letters and the controlled fields on this
 * page are filled in separately.
 */
export const FieldsPart = () => (
  <Examples>
    <Example style={styles.light} title="FormInput">
      {FORM.map((field) => (
        <FormInput key={field.placeholder} {...field} resourceId={field.type} />
      ))}
    </Example>
    <Example style={styles.light} title="TextBox">
      <Letter />
      <Letter error="Please enter a message" />
    </Example>
    <Example style={styles.dark} title="TextBox in the dark">
      <DarkLook value>
        <Letter />
      </DarkLook>
    </Example>
    <Example style={styles.light} title="GenericTextInput: the suite's">
      {SUITE.map((field, index) => (
        <GenericTextInput key={index} {...field} />
      ))}
      <OtpAutoReadInput placeholder="One-time code" resendOtp={nothing} showResendOtp />
    </Example>
    <Example style={styles.light} title="LoginInputBox">
      {LOGIN.map((field) => (
        <LoginInputBox key={field.type} {...field} />
      ))}
    </Example>
    <Example style={styles.dark} title="LoginInputBox in the dark">
      {LOGIN.map((field) => (
        <LoginInputBox key={field.type} {...field} showDarkMode />
      ))}
    </Example>
    <Example style={styles.dark} title="AnimatedInputField">
      {DARK.map((field) => (
        <Controlled key={field.type} Field={AnimatedInputField} field={field} />
      ))}
    </Example>
    <Example style={styles.dark} title="PocTextInputV2">
      {DARK.map((field) => (
        <Controlled key={field.type} Field={PocTextInputV2} field={field} />
      ))}
    </Example>
  </Examples>
);

/**
 * The page itself is light throughout, so the dark examples bring their own ground with them.
 */
const styles = StyleSheet.create({
  light: { padding: 16, rowGap: 16, backgroundColor: '#ffffff' },
  dark: { padding: 16, rowGap: 16, backgroundColor: '#222222' },
});
