/*
 * Wraps React Native's `TextInput` and gives the field's name and error to screen readers.
 * `errorId` and `isMandatory` are taken out so that they don't reach the native input. The other
 * props are spread last, so a caller's value wins over the defaults.
 */
import { useEffect } from 'react';
import { AccessibilityInfo, TextInput } from 'react-native';
import { isIos } from '../../../platform/platform';
import type { InputBoxProps } from './inputBoxProps';

/** The platform's own text input. */
export const InputBox = ({
  name,
  error,
  errorId: _errorId,
  isMandatory: _isMandatory,
  cursorColor,
  ...rest
}: InputBoxProps) => {
  // Android reads a new error line by itself.
  useEffect(() => {
    // Runs on mount and when the text changes, so the same error twice in a row is announced once.
    if (error && isIos()) AccessibilityInfo.announceForAccessibility(error);
  }, [error]);

  return (
    <TextInput
      accessibilityLabel={name}
      accessibilityHint={error}
      autoCorrect={false}
      cursorColor={cursorColor}
      selectionColor={isIos() ? (cursorColor ?? undefined) : undefined}
      renderToHardwareTextureAndroid
      underlineColorAndroid="transparent"
      {...rest}
    />
  );
};
