/*
 * Builds one more look of the same shape as the light and dark ones, with its sizes passed through
 * `scale`. That happens once, as the module loads, so the numbers stay fixed from then on. Letter
 * spacing and the line's thickness are left unscaled. Nothing is spread from the other looks, so a
 * change to them has to be made here as well if it should hold for all.
 */
import { StyleSheet } from 'react-native';
import { KIT_IMAGES } from '../../images/KIT_IMAGES';
import { FONTS } from '../../theme/FONTS';
import { VELTO_COLORS } from '../../theme/VELTO_COLORS';
import { scale } from '../../theme/wholeScaling';
import type { FieldLook } from './fieldLook';

const regular = FONTS.getFontStyle();
const medium = FONTS.getFontStyle('500');

/**
 * Scales a text's size together with its line height, so that larger letters also get a taller
 * line. It is spread after the font, and a style can still add its own values behind it.
 */
const textSize = (fontSize: number, lineHeight: number) => ({
  fontSize: scale(fontSize),
  lineHeight: scale(lineHeight),
});

/** On a dark background, with every size following the window's width. */
export const scaledLook: FieldLook = {
  isDark: true,
  // Unlike the `dark` look, this one honours the caller's accent. `colorsOf` gives it to the label
  // when `focused === isEmpty`: in an empty field with the focus, or a filled one without it. The
  // other two cases get the resting colour. An error turns only the label red, as the line doesn't
  // look at `valid`.
  accentOf: (accentColor) => accentColor || VELTO_COLORS.white60,
  restingColor: VELTO_COLORS.white60,
  underlineColor: VELTO_COLORS.white20,
  errorColor: VELTO_COLORS.redEA,
  label: { resting: scale(20), raised: scale(44), size: scale(16), raisedSize: scale(12) },
  lineBottom: scale(16),
  // The line tells of the focus alone, and the accent is the label's when it is all there is to read.
  colorsOf: ({ valid, focused, isEmpty, accentColor, restingColor, underlineColor }) => ({
    label: valid ? (focused === isEmpty ? accentColor : restingColor) : VELTO_COLORS.redEA,
    line: focused ? VELTO_COLORS.white60 : underlineColor,
    lineHeight: 1,
  }),
  cross: KIT_IMAGES.grayCrossBg,
  tick: KIT_IMAGES.verifiedGreenTickFill,
  fixedDialCode: '-',
  styles: StyleSheet.create({
    field: { height: scale(60) },
    row: { bottom: scale(20) },
    input: { ...medium, fontSize: scale(17), height: scale(20), color: VELTO_COLORS.white },
    dialCode: { ...medium, ...textSize(16, 20), color: VELTO_COLORS.white },
    dialCodeArrow: {
      width: scale(24),
      height: scale(24),
      marginBottom: scale(-2),
      marginHorizontal: scale(2),
    },
    rupee: { ...medium, ...textSize(16, 20), marginRight: scale(8), color: VELTO_COLORS.white },
    priceInWords: {
      ...regular,
      ...textSize(12, 16),
      letterSpacing: 0.2,
      color: VELTO_COLORS.white,
    },
    detail: { ...regular, ...textSize(12, 16), letterSpacing: 0.6, color: VELTO_COLORS.white },
    action: { ...medium, ...textSize(12, 16), marginLeft: scale(8), color: VELTO_COLORS.veryLightBlue },
    cross: { width: scale(16), height: scale(16) },
    eye: { width: scale(22), height: scale(22) },
    verified: { ...regular, ...textSize(12, 16), color: VELTO_COLORS.green_27_AA },
    tick: { width: scale(12), height: scale(12), marginRight: scale(5) },
    loader: { width: scale(25), height: scale(25) },
    suggestions: { bottom: scale(-2) },
    suggestionRow: { height: scale(18), paddingRight: scale(16) },
    suggestion: { ...medium, ...textSize(12, 16), letterSpacing: 0.2, color: VELTO_COLORS.warmGrey },
    errorBox: { minHeight: scale(16), marginTop: scale(-16) },
    error: {
      ...regular,
      ...textSize(12, 16),
      marginTop: scale(2),
      letterSpacing: 0.2,
      color: VELTO_COLORS.redEA,
    },
  }),
};
