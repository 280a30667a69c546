/*
 * Joins a text input and an optional slider over one text that the parent owns. Typing passes the
 * raw text up, while the slider reads it as a number and sends its own value back as text, so both
 * end in the same onChange. The rule supplies the unit, the limits and the advice; the only state
 * here is the focus, which decides when that advice turns into an error.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@tavreno/common/shared/utilities/textCases';
import { ValueSlider } from '@tavreno/common/ui/choices/ValueSlider';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { adviceFor, readNumber, sliderRangeOf, writeNumber, type NumberRule } from './numberRules';

interface NumberFieldProps {
  rule: NumberRule;
  /**
   * Kept as text, not as a number, so that half-typed input such as "8." survives until the next
   * key.
   */
  text: string;
  onChange: (text: string) => void;
  hasSlider?: boolean;
  /** Leaves no room for an amount in words. */
  isNarrow?: boolean;
  testID: string;
}

/**
 * Needs an entry for each unit of NumberRule, as the field looks its unit up here without a
 * fallback.
 */
const KINDS = {
  rupees: { type: 'price', keyboardType: 'number-pad', suffix: '' },
  percent: { type: 'generic', keyboardType: 'decimal-pad', suffix: '%' },
  // Typed as it is: a field of digits would make 15 of 1.5.
  years: { type: 'generic', keyboardType: 'number-pad', suffix: 'years' },
} as const;

/** A number to type or to slide. What is wrong with it is said once the person has left the field. */
export const NumberField = ({
  rule,
  text,
  onChange,
  hasSlider = false,
  isNarrow = false,
  testID,
}: NumberFieldProps) => {
  const [isFocused, setFocused] = useState(false);
  const { type, keyboardType, suffix } = KINDS[rule.unit];
  // Worked out anew from the text on each render, so it can't go stale. For years, "1.5" is read
  // as 1.5 and gets the advice to enter a whole number.
  const advice = adviceFor(rule, text);

  // The error status needs both advice and a field without focus. The slider gets NaN when the
  // text is no number, and 0 when an optional field is empty.
  return (
    <View>
      <FormInput
        autoCapitalize="none"
        errorText={capitalizeFirstLetter(advice)}
        extraView={
          suffix ? (
            <SimpleText style={styles.suffix} type={textTypes.regular}>
              {suffix}
            </SimpleText>
          ) : undefined
        }
        fontFamily={FONTS.appFont}
        ignoreValidation
        inputStyle={styles.input}
        keyboardType={keyboardType}
        labelStyle={styles.label}
        maxlength={15}
        onlyPrice={isNarrow}
        onBlur={() => setFocused(false)}
        onChangeText={onChange}
        onFocus={() => setFocused(true)}
        placeholder={rule.label}
        placeholderColor={COLORS.grey4}
        resourceId={testID}
        showCrossIcon={false}
        showRetry={false}
        showRupeeIcon
        status={advice && !isFocused ? 'error' : 'init'}
        type={type}
        value={text}
      />
      {hasSlider && (
        <View style={styles.slider}>
          <ValueSlider
            name={rule.label}
            onChange={(value) => onChange(writeNumber(rule, value))}
            range={sliderRangeOf(rule)}
            testID={`${testID}_slider`}
            value={readNumber(rule, text)}
            valueText={`${text} ${suffix}`.trim()}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  label: { fontSize: 12 },
  input: { fontSize: 14 },
  // Nearer to its own number than to the next field.
  slider: { marginTop: -4, marginBottom: 8 },
  suffix: { color: COLORS.grey4, marginLeft: 8, marginBottom: 2 },
});
