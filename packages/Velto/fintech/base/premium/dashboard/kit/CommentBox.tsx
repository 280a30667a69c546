/*
 * Wraps a text field of several lines in two press areas, so that a press on the title or on the
 * padding of the box also puts the cursor into it. The text belongs to the parent: it comes in as
 * `value` and goes out through `onChangeText`, one of the input props that are handed on. Those
 * are spread after the defaults and so can replace them, such as the label or `onLayout`, but not
 * `value` or `style`.
 */
import { useRef } from 'react';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, TextInput } from 'react-native';
import { PressTarget } from '@tavreno/common/ui/buttons/PressTarget';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';

interface CommentBoxProps extends Omit<TextInputProps, 'style'> {
  /** With how long the comment is, and how long it should be at most. */
  title?: string;
  /**
   * Its `length` counts UTF-16 units, so many an emoji counts as two.
   */
  value?: string;
  /**
   * Only shown, and only with a title: "Slow" under the title "Issue" gives "Issue (4/100)".
   * Whoever needs a real limit has to check it or pass `maxLength`.
   */
  textLimit?: number;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  inputWrapperStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

/** For a comment of several lines. It never cuts one. */
export const CommentBox = ({
  title = '',
  value = '',
  textLimit = 100,
  style,
  titleStyle,
  inputWrapperStyle,
  inputStyle,
  ...input
}: CommentBoxProps) => {
  const field = useRef<TextInput>(null);
  // Also called from `onLayout`, so the field takes focus, and the keyboard opens, as soon as it
  // has been laid out.
  const focus = (): void => field.current?.focus();
  return (
    <PressTarget accessible={false} onPress={focus} style={style}>
      {title !== '' && (
        <BaseText look={[styles.title, titleStyle]}>{`${title} (${value.length}/${textLimit})`}</BaseText>
      )}
      <PressTarget accessible={false} onPress={focus} style={[styles.box, inputWrapperStyle]}>
        <TextInput
          ref={field}
          accessibilityLabel={title || input.placeholder}
          cursorColor={COLORS.white}
          multiline
          onLayout={focus}
          placeholderTextColor={Generic.white50}
          selectionColor={COLORS.white}
          testID="comment-box-input"
          textAlignVertical="top"
          value={value}
          {...input}
          style={[styles.input, inputStyle]}
        />
      </PressTarget>
    </PressTarget>
  );
};

const styles = StyleSheet.create({
  title: { ...SubTitles.s12_400, marginBottom: 8, color: Generic.white80 },
  box: {
    minHeight: 70,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Generic.white20,
    backgroundColor: 'rgba(255, 255, 255, 0.06)',
  },
  input: { ...SubTitles.s14_400, flexGrow: 1, lineHeight: 20, padding: 0, color: COLORS.white },
});
