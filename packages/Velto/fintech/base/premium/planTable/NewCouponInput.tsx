/*
 * A text field for a coupon code with an apply button that turns into a spinner during the lookup.
 * The typed code lives here, and the parent receives it only on submit; while typing it just hears
 * that something changed. The keyboard's done key and the button share one submit path.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { strings } from '../kit/strings';

interface NewCouponInputProps {
  /** What it begins with. */
  value?: string;
  isError?: boolean;
  /** The code is being looked up. */
  isLoader?: boolean;
  /**
   * Carries no text. It only tells that the code was edited, for example to clear an error.
   */
  onChange: () => void;
  onClick: (code: string) => void;
}

/** Takes a coupon's code, and opens the keyboard for it. */
export const NewCouponInput = ({
  value = '',
  isError = false,
  isLoader = false,
  onChange,
  onClick,
}: NewCouponInputProps) => {
  // The value prop is just the starting text. A later change of it doesn't touch what is in the
  // field.
  const [code, setCode] = useState(value);
  const field = useRef<TextInput>(null);
  // Layout can be reported more than once. Without this flag a later report would focus the field
  // again and bring the keyboard back.
  const hasFocused = useRef(false);
  const submit = (): void => {
    // The spinner replaces the button, but the done key still works, so a second lookup has to be
    // stopped here.
    if (isLoader) return;
    // Submitting alone keeps the field focused, so the keyboard has to be put away by hand.
    Keyboard.dismiss();
    // The code goes out just as typed, and even when empty. The capitals setting only steers the
    // keyboard and doesn't convert the text.
    onClick(code);
  };
  return (
    <View style={[styles.box, code !== '' && styles.filled, isError && styles.wrong]}>
      <TextInput
        ref={field}
        accessibilityLabel={strings.ENTER_COUPON}
        autoCapitalize="characters"
        autoCorrect={false}
        onChangeText={(text) => {
          setCode(text);
          onChange();
        }}
        onLayout={() => {
          if (!hasFocused.current) field.current?.focus();
          hasFocused.current = true;
        }}
        onSubmitEditing={submit}
        placeholder={strings.ENTER_COUPON}
        placeholderTextColor={Generic.white50}
        returnKeyType="done"
        selectionColor={COLORS.royalPink}
        style={styles.field}
        submitBehavior="submit"
        testID="tpCouponInput"
        value={code}
      />
      {isLoader ? (
        <ActivityIndicator accessibilityLabel="Loading" color={COLORS.royalPink} size="small" />
      ) : (
        <PressArea hitSlop={12} onPress={submit} testID="tpApplyCoupon">
          <BaseText look={styles.apply}>{otherServicesStrings.apply}</BaseText>
        </PressArea>
      )}
    </View>
  );
};

/**
 * The error border comes last in the style list, so it wins over the border of a filled field.
 */
const styles = StyleSheet.create({
  box: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Generic.white20,
    backgroundColor: Generic.white10,
  },
  filled: { borderColor: Generic.white50 },
  wrong: { borderColor: COLORS.red8 },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontFamily: FONTS.appFont,
    fontSize: 14,
    color: COLORS.white,
  },
  apply: { ...Titles.t14_500, color: COLORS.royalPink },
});
