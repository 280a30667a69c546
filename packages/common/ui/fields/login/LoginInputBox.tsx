/*
 * Puts together a login field: a box with icon, dial code, input and end buttons, an error line
 * below it and a way to choose the dial code. What is typed or pressed goes to the control from
 * useField, which holds the value, focus, validity and whether the dial codes are open; this
 * component draws that state. The input itself takes no taps, so FocusArea around the box receives
 * them. Dial codes open either as a full page or as a small list, and both report to the same
 * control.
 */
import type { ReactNode, Ref } from 'react';
import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { commonStrings } from '../../../shared/strings/commonStrings';
import { ERROR_MSG } from '../../../shared/strings/formStrings';
import type { PressAreaProps } from '../../buttons/PressArea';
import { ModalWindow } from '../../sheets/ModalWindow';
import { COLORS } from '../../theme/COLORS';
import { FONTS } from '../../theme/FONTS';
import type { FieldControl } from '../core/FieldControl';
import { FIELD_PROFILES } from '../core/fieldProfiles';
import type { FieldProps } from '../core/fieldProps';
import type { FIELD_RULES } from '../core/fieldRules';
import { inputProps } from '../core/inputProps';
import { useField } from '../core/useField';
import { DialCodePage } from '../countries/DialCodePage';
import { PICKER_LOOKS } from '../countries/pickerLook';
import { ClearButton } from '../parts/ClearButton';
import { DialCodeSelector } from '../parts/DialCodeSelector';
import { ErrorLine } from '../parts/ErrorLine';
import { EyeButton } from '../parts/EyeButton';
import { FIELD_LOOKS } from '../parts/fieldLook';
import { FocusArea } from '../parts/FocusArea';
import { InputBox } from '../parts/InputBox';
import { CountryCodeList } from './CountryCodeList';
import { LoginIcon } from './LoginIcon';

type LoginType = keyof typeof FIELD_RULES.login;

/**
 * Props that aren't picked keep their defaults in inputProps. autoComplete, for one, stays on
 * there, so an otp field is hinted as 'one-time-code' and a password field, which has no hint, as
 * 'off'.
 */
type SharedProps = Pick<
  FieldProps<LoginType>,
  | 'type'
  | 'value'
  | 'placeholder'
  | 'errorText'
  | 'countryCode'
  | 'maxlength'
  | 'returnKeyType'
  | 'blurOnSubmit'
  | 'allowFontScaling'
  | 'autoFocus'
  | 'editable'
  | 'ignoreValidation'
  | 'inputStyle'
  | 'resourceId'
  | 'onChangeText'
  | 'onFocus'
  | 'onBlur'
  | 'onSubmitEditing'
  | 'onCountryCodeChange'
>;

export interface LoginInputBoxProps extends SharedProps, Pick<PressAreaProps, 'onPressIn' | 'onPressOut'> {
  showDarkMode?: boolean;
  /**
   * Needed for both ways of choosing a dial code. The selector in the box also asks for the type
   * tel.
   */
  countryCodeVisible?: boolean;
  /** The dial code is chosen on a page of its own, not in a small list over the login. */
  fullScreenCountryCode?: boolean;
  showLeftIcon?: boolean;
  showEyeForSecureEntry?: boolean;
  /**
   * Like the eye and toggleComponent, the cross appears only once the field holds text.
   */
  showRenderCross?: boolean;
  /** Drawn at the end of a text. */
  toggleComponent?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  countryCodeViewStyle?: StyleProp<ViewStyle>;
  /** Of the small list of dial codes. */
  listStyle?: StyleProp<ViewStyle>;
  /**
   * Gives the parent the FieldControl, not the native input.
   */
  ref?: Ref<FieldControl>;
}

/**
 * Used when the caller gives no text of its own. The Record type demands an entry for each login
 * type.
 */
const ERRORS: Record<LoginType, string> = {
  tel: ERROR_MSG.PHONE_FIELD,
  mail: ERROR_MSG.EMAIL_FIELD,
  otp: ERROR_MSG.OTP_FIELD,
  password: commonStrings.ENTER_VALID_PASSWORD,
  name: ERROR_MSG.NAME_FIELD,
  generic: ERROR_MSG.GENERIC,
};

/** The boxed field of the login cards. */
export const LoginInputBox = (props: LoginInputBoxProps) => {
  const { type = 'generic', placeholder, showDarkMode = false, inputStyle, ref } = props;
  // The || makes an empty errorText fall back as well: a mail field with '' shows the mail
  // message. Type and error text follow the spread so that the resolved values win over the raw
  // props.
  const fieldProps = { ...props, type, errorText: props.errorText || ERRORS[type] };
  // fieldProps is a new object at each render, so the control's update runs after each one.
  // inputProps below gets the same object, which keeps the input and the control on the same type
  // and error text.
  const [state, field] = useField(FIELD_PROFILES.login, fieldProps, ref);
  // Shared by the input and the error line, so that the one can refer to the other; useId keeps it
  // distinct when several fields are on a page.
  const errorId = useId();
  const look = showDarkMode ? FIELD_LOOKS.dark : FIELD_LOOKS.light;
  const ink = showDarkMode ? COLORS.white : COLORS.black0;
  // Colours both the icon and the placeholder.
  const faint = showDarkMode ? COLORS.white30 : COLORS.black30;

  // Serves the small list, which leaves closing to its caller. The full page gets setCountryCode
  // directly, because its picker calls goBack after each choice; closing here too would do it
  // twice.
  const chooseCountry = (dialCode: string): void => {
    field.setCountryCode(dialCode);
    field.closeCountryCodeSelectModal();
  };

  // Order decides in several places. invalidBox follows focusedBox, so a focused field with an
  // error has a red border, and the caller's style can still replace it. autoCapitalize and the
  // styles stand after the spread of inputProps: otherwise its default 'sentences' would
  // capitalize the start of a mail address or a password. The error text reaches the input only
  // while the field is invalid, just as the error line is drawn only then, so errorId isn't
  // announced for a line that isn't there.
  return (
    <View>
      <FocusArea
        field={field}
        onPressIn={props.onPressIn}
        onPressOut={props.onPressOut}
        style={styles.touchable}
        testID={props.resourceId}
      >
        <View
          style={[
            styles.box,
            showDarkMode && styles.darkBox,
            state.focused && styles.focusedBox,
            !state.valid && styles.invalidBox,
            props.style,
          ]}
        >
          {props.showLeftIcon && <LoginIcon color={faint} type={type} />}
          {type === 'tel' && props.countryCodeVisible && (
            <View style={props.countryCodeViewStyle}>
              <DialCodeSelector
                {...field.getResourceId('country_code')}
                look={look}
                countryCode={state.countryCode}
                allowFontScaling={props.allowFontScaling}
                isShown
                onPress={field.openCountryCodeSelectModal}
                inputStyle={{ color: ink }}
              />
            </View>
          )}
          <View style={styles.input}>
            <InputBox
              {...field.getResourceId('input')}
              {...inputProps(FIELD_PROFILES.login, fieldProps, state, field)}
              ref={field.setInput}
              error={state.valid ? undefined : state.errorText}
              errorId={errorId}
              autoCapitalize={type === 'name' ? 'words' : 'none'}
              placeholder={placeholder}
              placeholderTextColor={faint}
              style={[
                styles.text,
                styles.inputText,
                { color: ink },
                type === 'tel' && styles.number,
                inputStyle,
              ]}
            />
          </View>
          {state.value !== '' && (
            <View style={styles.end}>
              {props.showEyeForSecureEntry && (
                <EyeButton look={look} field={field} isHidden={state.secureTextEntry} />
              )}
              {props.showRenderCross && <ClearButton look={look} field={field} />}
              {props.toggleComponent?.()}
            </View>
          )}
        </View>
      </FocusArea>
      {!state.valid && (
        <ErrorLine
          {...field.getResourceId('error')}
          boxStyle={null}
          id={errorId}
          isLeft
          look={look}
          text={state.errorText}
        />
      )}
      {props.countryCodeVisible && props.fullScreenCountryCode && (
        <DialCodePage
          goBack={field.closeCountryCodeSelectModal}
          isOpen={state.openCountryCodeModal}
          look={showDarkMode ? PICKER_LOOKS.dark : PICKER_LOOKS.light}
          setCountryCode={field.setCountryCode}
        />
      )}
      {props.countryCodeVisible && !props.fullScreenCountryCode && (
        <ModalWindow
          accessibilityLabel="Country codes"
          animationType="slide"
          onClose={field.closeCountryCodeSelectModal}
          transparent
          visible={state.openCountryCodeModal}
        >
          <CountryCodeList
            closeModal={field.closeCountryCodeSelectModal}
            listStyle={[styles.list, props.listStyle]}
            onItemPress={chooseCountry}
            showDarkMode={showDarkMode}
          />
        </ModalWindow>
      )}
    </View>
  );
};

/**
 * The small list gets its place from here: 16 from the sides and the bottom and 320 high, which at
 * 40 a row shows about eight countries. CountryCodeList has no offsets of its own, and a caller's
 * listStyle is laid over these. The box keeps its height of 50 whatever buttons it holds, and its
 * input takes the width they leave.
 */
const styles = StyleSheet.create({
  touchable: { width: '100%' },
  box: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: COLORS.whiteGrey,
    backgroundColor: COLORS.white,
  },
  darkBox: { borderColor: COLORS.darkGrey4D, backgroundColor: COLORS.black2 },
  focusedBox: { borderColor: COLORS.purple },
  invalidBox: { borderColor: COLORS.red },
  // Every tap goes to the whole box.
  input: { flex: 1, pointerEvents: 'none' },
  text: { ...FONTS.getFontStyle(), fontSize: 16 },
  inputText: { width: '100%', padding: 0, includeFontPadding: false },
  number: { marginLeft: 8 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 12, marginLeft: 8 },
  list: { left: 16, right: 16, bottom: 16, height: 320 },
});
