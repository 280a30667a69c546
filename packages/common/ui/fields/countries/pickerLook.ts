/*
 * Describes how the country picker looks, apart from its behaviour, and offers a light and a dark
 * version. The dark one is built from the light one, so a change to a light size reaches both
 * unless dark replaces that style.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { KIT_IMAGES } from '../../images/KIT_IMAGES';
import { COLORS } from '../../theme/COLORS';
import { FONTS } from '../../theme/FONTS';

export interface PickerLook {
  /** Dark pages have a cross; from the others a choice or the back button leads away. */
  cross?: { source: number; color: string };
  /**
   * CountryCodePicker lays these over its own layout styles. Each key is required, so a look
   * without a difference gives an empty style.
   */
  styles: {
    page: ViewStyle;
    list: ViewStyle;
    crossArea: ViewStyle;
    cross: ImageStyle;
    heading: TextStyle;
    /** Laid over the second heading. */
    nextHeading: TextStyle;
    row: ViewStyle;
    text: TextStyle;
    code: TextStyle;
    /** Laid over the texts of the chosen country. */
    selected: TextStyle;
  };
}

const regular = FONTS.getFontStyle();
const medium = FONTS.getFontStyle('500');

/**
 * Without a cross here, crossArea and cross go undrawn; they hold the sizes that dark takes over.
 */
const light: PickerLook = {
  styles: StyleSheet.create({
    page: { backgroundColor: COLORS.white },
    list: {},
    crossArea: { alignSelf: 'flex-start', marginLeft: 15, marginTop: 10, marginBottom: 15 },
    cross: { width: 16, height: 16 },
    heading: { ...medium, fontSize: 18, lineHeight: 22, paddingLeft: 15, paddingBottom: 10 },
    nextHeading: { paddingTop: 30 },
    row: { paddingVertical: 20, paddingHorizontal: 15 },
    text: { ...regular, fontSize: 14, color: COLORS.black54 },
    code: { width: 47 },
    selected: {},
  }),
};

/**
 * The spread comes first so that the keys below it win. A key replaces the whole style, which is
 * why heading and text spread their light version again to keep font and size.
 */
const dark: PickerLook = {
  cross: { source: KIT_IMAGES.closeGreyIcon, color: COLORS.grey40 },
  styles: StyleSheet.create({
    ...light.styles,
    page: { backgroundColor: COLORS.black2 },
    heading: { ...light.styles.heading, color: COLORS.grey60 },
    text: { ...light.styles.text, color: COLORS.white },
  }),
};

export const PICKER_LOOKS = { light, dark };
