/*
 * A number field for one cap that shows its own text while focused and the given value otherwise.
 * Each change is cleaned, kept as text and reported as a number; focusing reports no number, so a
 * cell that is merely visited keeps its value.
 */
import { useId, useState } from 'react';
import { StyleSheet } from 'react-native';
import { isIos } from '@tavreno/common/platform/platform';
import { removeNonNumeric } from '@tavreno/common/shared/utilities/textCleaners';
import { InputBox } from '@tavreno/common/ui/fields/parts/InputBox';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { CAP_HEIGHTS } from './capColumns';
import { capStyles } from './capStyles';

interface SlotCapCellProps {
  /** Whose it is, and of what. */
  name: string;
  value: number;
  onChange: (count: number) => void;
  onFocus: () => void;
  onBlur: () => void;
  isFirst: boolean;
  isOwn: boolean;
  testID: string;
}

/**
 * Limits a cap to 99999.
 */
const MOST_DIGITS = 5;

/** How many somebody may have. What is only touched stays as it was. */
export const SlotCapCell = ({
  name,
  value,
  onChange,
  onFocus,
  onBlur,
  isFirst,
  isOwn,
  testID,
}: SlotCapCellProps) => {
  const errorId = useId();
  // Undefined means not focused. An empty string is a real state, a field that has been emptied,
  // and must not fall back to value while somebody types.
  const [typed, setTyped] = useState<string>();
  return (
    <InputBox
      cursorColor={ROLES.light.accent}
      errorId={errorId}
      keyboardType="number-pad"
      maxLength={MOST_DIGITS}
      name={name}
      onBlur={() => {
        setTyped(undefined);
        onBlur();
      }}
      onChangeText={(text) => {
        // Drops zeros before another digit: "007" becomes "7", while "0" stays. An emptied field
        // gives "", which Number turns into 0, so 0 is reported while the field looks empty; after
        // blur it shows "0".
        const digits = removeNonNumeric(text).replace(/^0+(?=\d)/, '');
        setTyped(digits);
        onChange(Number(digits));
      }}
      onFocus={() => {
        // There nothing is selected that typing would replace.
        setTyped(isIos() ? '' : String(value));
        onFocus();
      }}
      selectTextOnFocus
      style={[
        capStyles.cell,
        styles.input,
        isFirst && capStyles.first,
        isOwn && capStyles.own,
        typed !== undefined && styles.focused,
      ]}
      testID={testID}
      value={typed ?? String(value)}
    />
  );
};

const styles = StyleSheet.create({
  input: {
    ...TEXT_STYLES.body,
    height: CAP_HEIGHTS.person,
    paddingVertical: 0,
    textAlign: 'center',
    color: ROLES.light.text,
  },
  focused: { borderBottomWidth: 2, borderColor: ROLES.light.accent },
});
