/*
 * Defines what a look gives to a field and its parts, and builds the light and the dark one.
 * Besides sizes, pictures and styles, a look has two functions that work in turn: `accentOf`
 * settles the accent, which then goes into `colorsOf` with the field's state to give the colours
 * of label and line. `dark` starts from `light`, so a change to `light` reaches it wherever it
 * sets no value of its own.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { COMMON_ICONS } from '../../images/COMMON_ICONS';
import { COLORS } from '../../theme/COLORS';
import { FONTS } from '../../theme/FONTS';

/** What the colours of the label and the line depend on. */
export interface LabelState {
  valid: boolean;
  focused: boolean;
  isEmpty: boolean;
  accentColor: string;
  restingColor: string;
  underlineColor: string;
}

export interface LabelColors {
  label: string;
  line: string;
  /**
   * How thick the line is drawn, not the line height of a text.
   */
  lineHeight: number;
}

/** One way to draw a field and its parts. What stands over the field's bottom is measured from there. */
export interface FieldLook {
  isDark: boolean;
  /** The colour of a field in use, given the caller's own. */
  accentOf: (accentColor?: string) => string;
  restingColor: string;
  underlineColor: string;
  /**
   * Colours the star of a mandatory field. The error text has its own colour in `styles.error`, so
   * a new look has to set both.
   */
  errorColor: string;
  /** The label's place and size before and after it makes way for the text. */
  label: { resting: number; raised: number; size: number; raisedSize: number; starSize?: number };
  lineBottom: number;
  /**
   * Expects colours that are already settled: the fallbacks for a missing accent, resting or
   * underline colour are applied before the call.
   */
  colorsOf: (state: LabelState) => LabelColors;
  cross: number;
  tick: number;
  /** Behind a dial code that can't be changed. */
  fixedDialCode: string;
  styles: {
    field: ViewStyle;
    row: ViewStyle;
    input: TextStyle;
    dialCode: TextStyle;
    dialCodeArrow: ImageStyle;
    rupee: TextStyle;
    priceInWords: TextStyle;
    detail: TextStyle;
    /** "Retry", "Resend", "Show". */
    action: TextStyle;
    cross: ImageStyle;
    eye: ImageStyle;
    verified: TextStyle;
    tick: ImageStyle;
    loader: ViewStyle;
    suggestions: ViewStyle;
    suggestionRow: ViewStyle;
    suggestion: TextStyle;
    /**
     * The negative top margin pulls the box up by its least height. In the light look 21 and -21
     * cancel out, so a short error adds nothing to the layout, while one that needs 35 adds 14.
     */
    errorBox: ViewStyle;
    error: TextStyle;
  };
}

const regular = FONTS.getFontStyle();
const medium = FONTS.getFontStyle('500');

/**
 * The order matters: an error is checked before the focus, so a wrong field stays red while
 * someone types in it. Both cases thicken the line from 1 to 2. `isEmpty` plays no part here.
 */
const plainColors = (state: LabelState): LabelColors => {
  if (!state.valid) return { label: COLORS.red, line: COLORS.red, lineHeight: 2 };
  if (state.focused) return { label: state.accentColor, line: state.accentColor, lineHeight: 2 };
  return { label: state.restingColor, line: state.underlineColor, lineHeight: 1 };
};

/**
 * Shared base of the small texts. A style that spreads it can still set its own value afterwards,
 * as `detail` does with a line height of 16 instead of 14.
 */
const small: TextStyle = { ...regular, fontSize: 12, lineHeight: 14 };

const light: FieldLook = {
  isDark: false,
  accentOf: (accentColor) => accentColor || COLORS.purple,
  restingColor: COLORS.black30,
  underlineColor: COLORS.black10,
  errorColor: COLORS.red,
  label: { resting: 28, raised: 48, size: 16, raisedSize: 14 },
  lineBottom: 20,
  colorsOf: plainColors,
  cross: COMMON_ICONS.closeGrey,
  tick: COMMON_ICONS.tickIcon,
  fixedDialCode: ' - ',
  styles: StyleSheet.create({
    field: { height: 66 },
    row: { bottom: 25 },
    input: { ...regular, height: 21, fontSize: 16, color: COLORS.black0 },
    dialCode: { ...regular, fontSize: 16, lineHeight: 21, color: COLORS.black30 },
    dialCodeArrow: { width: 24, height: 24, marginBottom: -2 },
    rupee: {
      ...medium,
      fontSize: 18,
      lineHeight: 25,
      marginRight: 8,
      marginBottom: -2,
      color: COLORS.black2,
    },
    priceInWords: { ...small, color: COLORS.grey20 },
    detail: { ...small, lineHeight: 16, letterSpacing: 0.13, color: COLORS.black2 },
    action: { ...regular, fontSize: 14, lineHeight: 21, color: COLORS.purple },
    cross: { width: 24, height: 24 },
    eye: { width: 22, height: 22 },
    verified: { ...small, color: COLORS.darkGreen },
    tick: { width: 14, height: 14, marginRight: 5 },
    loader: { width: 25, height: 25 },
    suggestions: { bottom: -14 },
    suggestionRow: { height: 28, marginRight: 14 },
    suggestion: { ...medium, fontSize: 18, lineHeight: 22, letterSpacing: 0.2, color: COLORS.warmGrey },
    errorBox: { minHeight: 21, marginTop: -21 },
    error: { ...regular, fontSize: 12, marginTop: 4, color: COLORS.red },
  }),
};

const onDark = { color: COLORS.white };

/**
 * The spread is shallow, so `label` and `styles` replace the light ones whole and have to spread
 * them again: without that, sizes such as the field's height of 66 would be lost. A `starSize` of
 * 14 keeps the star at one size while the label goes between 16 and 14.
 */
const dark: FieldLook = {
  ...light,
  isDark: true,
  // Leaves out the caller's accent. As the resting colour is the same grey, the label doesn't
  // change with the focus unless the caller gives a resting colour. The line shows the focus
  // instead, by its colour and its height.
  accentOf: () => COLORS.grey3,
  restingColor: COLORS.grey3,
  underlineColor: COLORS.grey11,
  label: { ...light.label, starSize: 14 },
  cross: COMMON_ICONS.closeWhite,
  tick: COMMON_ICONS.verifiedGreenTick,
  styles: StyleSheet.create({
    ...light.styles,
    input: { ...light.styles.input, ...onDark },
    dialCode: { ...light.styles.dialCode, ...onDark },
    rupee: { ...light.styles.rupee, ...onDark },
    priceInWords: { ...light.styles.priceInWords, ...onDark },
    detail: { ...light.styles.detail, ...onDark },
    action: { ...light.styles.action, color: COLORS.lightPurple },
    verified: { ...light.styles.verified, color: COLORS.green },
  }),
};

export const FIELD_LOOKS = { light, dark };
