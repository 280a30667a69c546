/*
 * Renders a numeric field whose parent owns the number while the typed text stays local. Each
 * change is shaped, kept as text and reported upward as a number. The text is shown as long as it
 * agrees with the parent's value.
 */
import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { numberWithCommas, ungrouped } from '@tavreno/common/shared/format/numberWithCommas';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { shapeText } from '@tavreno/common/ui/fields/core/shapeText';
import { UnderlinedInput } from '../../UploadProperty/fields/inputs/UnderlinedInput';

interface AmountInputProps {
  label: string;
  /** 0 for none. */
  value: number;
  onChange: (value: number) => void;
  error?: string;
  /** After the number. */
  unit?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** A number with its groups of digits, which others may change as well. */
export const AmountInput = ({ label, value, onChange, error, unit, style, testID }: AmountInputProps) => {
  const [typed, setTyped] = useState('');
  // Typing keeps its own text as long as it stands for the parent's value. When that value changes
  // from elsewhere, the two differ and the grouped value is shown instead.
  const isOwn = numberOf(ungrouped(typed)) === value;
  return (
    <UnderlinedInput
      error={error}
      floatingPlaceholder={label}
      keyboardType="numeric"
      onChangeText={(text) => {
        const shaped = shapeText(text, { type: 'price', steps: [] });
        setTyped(shaped);
        onChange(numberOf(ungrouped(shaped)));
      }}
      right={unit}
      style={style}
      testID={testID}
      value={isOwn ? typed : numberWithCommas(value || '')}
    />
  );
};
