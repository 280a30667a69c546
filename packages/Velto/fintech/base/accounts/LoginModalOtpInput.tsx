import type { Ref } from 'react';
import { useEffect, useId, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { Keyboard, StyleSheet, View } from 'react-native';
import { isAndroid } from '@tavreno/common/platform/platform';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { InputBox } from '@tavreno/common/ui/fields/parts/InputBox';
import { keepsFocus } from '@tavreno/common/ui/fields/parts/keepsFocus';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { LOGIN_MODAL_IDS } from './LOGIN_MODAL_IDS';
import { OTP_LENGTH } from './LoginCtaSelectors';

export interface OtpInputHandle {
  /** Fills the boxes as typing does. */
  handleTextChange: (text: string) => void;
}

interface LoginModalOtpInputProps {
  ref?: Ref<OtpInputHandle>;
  onChangeText: (text: string) => void;
  isOtpValid: boolean;
  onSubmitEditing?: () => void;
}

/** The sheet is in its place by then. */
const FOCUS_DELAY = 300;
const BOXES = Array.from({ length: OTP_LENGTH }, (_, index) => index);

/** Six boxes over one input, so that the phone can fill in the whole code. */
export const LoginModalOtpInput = ({
  ref,
  onChangeText,
  isOtpValid,
  onSubmitEditing,
}: LoginModalOtpInputProps) => {
  const [digits, setDigits] = useState<readonly string[]>([]);
  const [isFocused, setFocused] = useState(false);
  const input = useRef<TextInput>(null);
  const errorId = useId();

  const handleTextChange = (text: string): void => {
    setDigits([...text].slice(0, OTP_LENGTH));
    onChangeText(text);
  };
  useImperativeHandle(ref, () => ({ handleTextChange }));

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    // Else a tap on the boxes wouldn't bring the keyboard back.
    const listener = Keyboard.addListener('keyboardDidHide', () => input.current?.blur());
    return () => {
      clearTimeout(timer);
      listener.remove();
    };
  }, []);

  return (
    <PressArea
      {...keepsFocus}
      accessible={false}
      activeOpacity={1}
      onPress={() => input.current?.focus()}
      role="none"
      tabIndex={-1}
      testID={LOGIN_MODAL_IDS.MODAL_OTP_INPUT}
    >
      <RoleText kind="note" tone={isOtpValid ? 'quiet' : 'danger'}>
        {otherServicesStrings.OTP}
      </RoleText>
      <View style={styles.boxes}>
        <InputBox
          ref={input}
          autoComplete={isAndroid() ? 'sms-otp' : 'one-time-code'}
          caretHidden
          errorId={errorId}
          keyboardType="number-pad"
          maxLength={OTP_LENGTH}
          name={otherServicesStrings.OTP}
          onBlur={() => {
            setFocused(false);
            Keyboard.dismiss();
          }}
          onChangeText={handleTextChange}
          onFocus={() => setFocused(true)}
          onSubmitEditing={onSubmitEditing}
          style={styles.input}
          testID={`${LOGIN_MODAL_IDS.MODAL_OTP_INPUT}_input`}
          textContentType="oneTimeCode"
          value={digits.join('')}
        />
        {BOXES.map((index) => (
          <View
            key={index}
            aria-hidden
            style={[
              styles.box,
              digits[index] !== undefined && styles.filled,
              isFocused && index === digits.length && styles.next,
              !isOtpValid && styles.wrong,
            ]}
          >
            <RoleText kind="heading">{digits[index] ?? ''}</RoleText>
          </View>
        ))}
      </View>
    </PressArea>
  );
};

const { line, text, accent, danger } = ROLES.dark;

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', columnGap: scale(8), marginTop: scale(8) },
  input: { ...StyleSheet.absoluteFill, opacity: 0 },
  box: {
    flex: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: line,
    pointerEvents: 'none',
  },
  filled: { borderColor: text },
  next: { borderColor: accent },
  wrong: { borderColor: danger },
});
