import type { TextInputProps } from 'react-native';
import type { FieldControl } from './FieldControl';
import type { FieldProfile } from './fieldProfiles';
import type { FieldProps, FieldState } from './fieldProps';
import { inputType, keyboardOf } from './keyboards';

/** What every field asks of the platform's input. */
export const inputProps = (
  profile: FieldProfile,
  props: FieldProps,
  state: FieldState,
  field: FieldControl,
) => {
  const { type = 'generic', autoComplete = true } = props;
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
    // A phone number may be pasted with its dial code, so the field itself measures it.
    maxLength: type === 'tel' ? undefined : props.maxlength,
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
