/*
 * Shows a numeric code as a row of boxes while one invisible text field takes the input. The
 * parent owns the value: typed text is stripped to digits, cut to length and handed to onChange,
 * and the boxes draw what comes back in value. Focus is the only state set here, used to mark the
 * box that the next digit goes to.
 */
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { removeNonNumeric } from '@tavreno/common/shared/utilities/textCleaners';
import { InputBox } from '@tavreno/common/ui/fields/parts/InputBox';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface OtpCodeInputProps {
  name: string;
  value: string;
  onChange: (code: string) => void;
  editable?: boolean;
  testID: string;
}

/**
 * Sets both the number of boxes and the cut of typed text: '12-345' becomes '12345' and then
 * '1234'.
 */
export const CODE_LENGTH = 4;
const BOXES = Array.from({ length: CODE_LENGTH }, (_, index) => index);

/** A short code, each digit in a box of its own. One field lies over all of them: so a code can be pasted. */
export const OtpCodeInput = ({ name, value, onChange, editable = true, testID }: OtpCodeInputProps) => {
  const errorId = useId();
  const [isFocused, setFocused] = useState(false);
  // Two digits mark index 2, the third box. A full code would point past the end, so it stays on
  // index 3.
  const next = Math.min(value.length, CODE_LENGTH - 1);
  // The boxes are hidden from screen readers, which would otherwise meet each digit twice: in its
  // box and in the field.
  return (
    <View style={styles.boxes}>
      {BOXES.map((index) => (
        <View
          key={index}
          aria-hidden
          style={[styles.box, isFocused && index === next && styles.next, !editable && styles.resting]}
        >
          <RoleText kind="heading">{value[index] ?? ''}</RoleText>
        </View>
      ))}
      <InputBox
        autoComplete="off"
        autoFocus
        caretHidden
        editable={editable}
        errorId={errorId}
        keyboardType="number-pad"
        name={name}
        onBlur={() => setFocused(false)}
        onChangeText={(typed) => onChange(removeNonNumeric(typed).slice(0, CODE_LENGTH))}
        onFocus={() => setFocused(true)}
        style={styles.field}
        testID={testID}
        value={value}
      />
    </View>
  );
};

/**
 * The field covers the row by absolute position, and opacity 0 hides its own text, which would
 * otherwise show over the digits in the boxes.
 */
const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', columnGap: 12 },
  box: {
    width: 48,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 8,
  },
  next: { borderColor: ROLES.light.accent },
  resting: { backgroundColor: ROLES.light.inset },
  field: { ...StyleSheet.absoluteFill, opacity: 0 },
});
