import type { Ref } from 'react';
import { StyleSheet, View, type TextInput, type TextInputProps } from 'react-native';
import { InputBox } from '@tavreno/common/ui/fields/parts/InputBox';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { checkoutStrings } from './checkoutStrings';

interface CvvInputProps extends Pick<
  TextInputProps,
  | 'autoFocus'
  | 'editable'
  | 'keyboardType'
  | 'maxLength'
  | 'onBlur'
  | 'onChangeText'
  | 'onFocus'
  | 'placeholder'
  | 'value'
> {
  showCvvErr?: boolean;
  /** Of the text that says what is wrong. */
  errorId?: string;
  ref?: Ref<TextInput>;
}

/** A field just as wide as a CVV, for beside the card that it belongs to. */
export const CvvInput = ({ showCvvErr = false, errorId = '', placeholder, ...rest }: CvvInputProps) => (
  <View style={[styles.frame, showCvvErr && styles.wrong]}>
    <InputBox
      {...rest}
      autoComplete="cc-csc"
      error={showCvvErr ? checkoutStrings.enterValidCvv : undefined}
      errorId={errorId}
      maxFontSizeMultiplier={1.2}
      name={placeholder}
      placeholder={placeholder}
      placeholderTextColor={VELTO_COLORS.white60}
      secureTextEntry
      style={styles.input}
    />
  </View>
);

const styles = StyleSheet.create({
  frame: { width: 96, height: 44, borderWidth: 1, borderRadius: 8, borderColor: VELTO_COLORS.grey167 },
  wrong: { borderColor: VELTO_COLORS.redEA },
  input: {
    ...TEXT_STYLES.heading,
    // The phone centres a single line by itself only without a line height.
    lineHeight: undefined,
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 12,
    paddingVertical: 0,
    color: VELTO_COLORS.white,
  },
});
