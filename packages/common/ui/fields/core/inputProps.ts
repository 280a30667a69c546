/*
 * Gathers what the native text input needs from three sources. The text and its secrecy come from
 * the field's state, so the input shows what the field made of the typing. Typing, focus, blur,
 * end of editing and submitting go to the control, while onKeyPress and onContentSizeChange pass
 * straight from the props.
 */
import type { TextInputProps } from 'react-native';
import type { FieldControl } from './FieldControl';
import type { FieldProfile } from './fieldProfiles';
import type { FieldProps, FieldState } from './fieldProps';
import { inputType, keyboardOf } from './keyboards';
import { isReshaped } from './shapeText';

/** What every field asks of the platform's input. */
export const inputProps = (
  profile: FieldProfile,
  props: FieldProps,
  state: FieldState,
  field: FieldControl,
) => {
  // A type that inputType doesn't list ends at 'off' even with autoComplete on: mail asks for
  // 'email', price for nothing.
  const { type = 'generic', autoComplete = true } = props;
  // The ?? defaults replace null and undefined alone, so an explicit false for editable or
  // blurOnSubmit stays.
  return {
    name: props.accessibilityLabel ?? props.placeholder,
    isMandatory: props.isFieldMandatory,
    value: state.value,
    secureTextEntry: state.secureTextEntry,
    editable: props.editable ?? true,
    autoFocus: props.autoFocus,
    autoCapitalize: props.autoCapitalize ?? 'sentences',
    autoComplete: autoComplete ? (inputType[type] ?? 'off') : 'off',
    textContentType: props.textContentType,
    keyboardType: keyboardOf(props, profile.keyboards),
    returnKeyType: props.returnKeyType ?? 'done',
    blurOnSubmit: props.blurOnSubmit ?? true,
    // Half of "Rs. 10,00,00,000" is another price: the field itself measures what it has shaped.
    maxLength: isReshaped(props) ? undefined : props.maxlength,
    allowFontScaling: props.allowFontScaling ?? false,
    cursorColor: props.cursorColor,
    onBlur: field.onBlur,
    onChangeText: field.onChangeText,
    onContentSizeChange: props.onContentSizeChange,
    onEndEditing: field.onEndEditing,
    onFocus: field.onFocus,
    onKeyPress: props.onKeyPress,
    onSubmitEditing: field.onSubmitEditing,
  } satisfies TextInputProps & { name?: string; isMandatory?: boolean };
};
