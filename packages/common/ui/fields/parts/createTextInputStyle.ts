/*
 * Builds the style lists for a boxed text field, from its frame to its error text. The state picks
 * the theme's normal or error look, and each list then goes from base values to the theme's to the
 * field's own. React Native lets the later entry win, so this order is what lets a field override
 * its theme. The result depends only on the arguments and the constants here.
 */
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { COLORS } from '../../theme/COLORS';
import { FONTS } from '../../theme/FONTS';

const FONT_SIZE = 14;
const ERROR_COLOR = '#E61F2E';

/** How a field looks in one state. What only holds with or without the focus goes before what always holds. */
export interface TextInputLook {
  mainViewStyle?: StyleProp<ViewStyle>;
  focusMainViewStyle?: StyleProp<ViewStyle>;
  blurMainViewStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  focusInputStyle?: StyleProp<TextStyle>;
  blurInputStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  focusPlaceholderStyle?: StyleProp<TextStyle>;
  blurPlaceholderStyle?: StyleProp<TextStyle>;
  leftIconViewStyle?: StyleProp<ViewStyle>;
  leftIconStyle?: StyleProp<ImageStyle>;
  textInputWrapperStyle?: StyleProp<ViewStyle>;
  errorTextStyle?: StyleProp<TextStyle>;
}

export interface TextInputTheme {
  normal?: TextInputLook;
  error?: TextInputLook;
}

/**
 * The error look has no `focusMainViewStyle`, so its frame falls back to `mainViewStyle` and stays
 * red with the focus too.
 */
export const TEXT_INPUT_THEME: TextInputTheme = {
  normal: {
    mainViewStyle: { borderWidth: 1, borderColor: COLORS.greyC4 },
    focusMainViewStyle: { borderWidth: 1, borderColor: COLORS.purple },
    placeholderStyle: { color: COLORS.grey10 },
    focusPlaceholderStyle: { color: COLORS.purple },
  },
  error: {
    mainViewStyle: { borderWidth: 1, borderColor: ERROR_COLOR },
    placeholderStyle: { color: COLORS.grey10 },
    focusPlaceholderStyle: { color: ERROR_COLOR },
  },
};

interface TextInputState {
  /** The field's own styles. */
  styleConfig: TextInputLook;
  themeStyle: TextInputTheme;
  isFocus: boolean;
  isValueEmpty: boolean;
  isError: boolean;
}

/**
 * A focus or blur style of the theme takes the place of the general one and is not merged with it.
 * That is why `focusMainViewStyle` in the default theme repeats the border's width: with the
 * colour alone, a focused frame would have no border. The general style only serves where the
 * variant is absent.
 */
export const createTextInputStyle = ({
  styleConfig: own,
  themeStyle,
  isFocus,
  isValueEmpty,
  isError,
}: TextInputState) => {
  // A theme without a look for this state gives an empty one, so the base values and the field's
  // own styles still apply. A missing error look does not fall back to the normal one.
  const look = (isError ? themeStyle.error : themeStyle.normal) ?? {};
  const text: TextStyle = { ...FONTS.getFontStyle(), fontSize: FONT_SIZE };
  // A wrong text keeps the label in its focus colour after the focus has gone. With the default
  // theme, a filled field with an error has a red label either way, while an empty one with an
  // error stays grey until it gets the focus.
  const isLabelFocused = isFocus || (!isValueEmpty && isError);
  return {
    main: [
      { height: 50, borderRadius: 4, flexDirection: 'row' },
      (isFocus ? look.focusMainViewStyle : look.blurMainViewStyle) ?? look.mainViewStyle,
      own.mainViewStyle,
    ] satisfies StyleProp<ViewStyle>,
    wrapper: [
      { flex: 1 },
      look.textInputWrapperStyle,
      own.textInputWrapperStyle,
    ] satisfies StyleProp<ViewStyle>,
    input: [
      text,
      { flex: 1, minWidth: 0, paddingVertical: 0, paddingHorizontal: 12, color: COLORS.black2 },
      (isFocus ? look.focusInputStyle : look.blurInputStyle) ?? look.inputStyle,
      own.inputStyle,
    ] satisfies StyleProp<TextStyle>,
    placeholder: [
      text,
      { position: 'absolute', left: 8, paddingHorizontal: 4, backgroundColor: COLORS.white },
      (isLabelFocused ? look.focusPlaceholderStyle : look.blurPlaceholderStyle) ?? look.placeholderStyle,
      own.placeholderStyle,
    ] satisfies StyleProp<TextStyle>,
    leftIconView: [
      { width: 50, height: '100%', padding: 10 },
      look.leftIconViewStyle,
      own.leftIconViewStyle,
    ] satisfies StyleProp<ViewStyle>,
    leftIcon: [
      { width: '100%', height: '100%' },
      look.leftIconStyle,
      own.leftIconStyle,
    ] satisfies StyleProp<ImageStyle>,
    error: [
      text,
      { fontSize: 12, lineHeight: 15, minHeight: 15, marginTop: 5, marginBottom: 10 },
      { color: ERROR_COLOR },
      look.errorTextStyle,
      own.errorTextStyle,
    ] satisfies StyleProp<TextStyle>,
  };
};
