import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

export interface InputBoxProps extends TextInputProps {
  /** What a screen reader calls the field. */
  name?: string;
  /** Absent while nothing is wrong. */
  error?: string;
  /** The id of the text that shows the error. */
  errorId: string;
  isMandatory?: boolean;
  ref?: Ref<TextInput>;
}
