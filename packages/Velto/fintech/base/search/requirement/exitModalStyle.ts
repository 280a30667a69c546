/*
 * Builds the styles of the exit sheet for a light and a dark look when the module loads, and hands
 * out one of the two. Since nothing is created per call, renders with the same isDark get the same
 * style object.
 */
import { StyleSheet } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

const create = (isDark: boolean) => {
  // The heading, the text below it and the button labels share this colour.
  const text = isDark ? COLORS.white : COLORS.black2;
  // stayText holds a colour alone and has to follow buttonText in a style list: in the light look
  // it turns black2 into purple2, in the dark one both are white.
  return StyleSheet.create({
    content: { alignItems: 'center', paddingTop: 24, paddingBottom: 32 },
    sheet: {
      borderTopLeftRadius: 40,
      borderTopRightRadius: 40,
      backgroundColor: isDark ? VELTO_COLORS.darkPurple_3d : COLORS.white,
    },
    handle: { width: 66, marginTop: 12, marginBottom: 0, backgroundColor: COLORS.whiteGrey },
    heading: {
      fontFamily: FONTS.appFontMedium,
      fontSize: 20,
      lineHeight: 26,
      textAlign: 'center',
      color: text,
    },
    subHeading: {
      width: 280,
      marginTop: 12,
      fontFamily: FONTS.appFont,
      fontSize: 13,
      lineHeight: 18,
      textAlign: 'center',
      color: text,
    },
    buttons: { flexDirection: 'row', gap: 12, marginTop: 28 },
    button: {
      width: scale(154),
      height: scale(47),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10,
      backgroundColor: isDark ? COLORS.pureDarkPurple : COLORS.grey9,
      overflow: 'hidden',
    },
    buttonText: { fontFamily: FONTS.appFontMedium, fontSize: 14, lineHeight: 18, color: text },
    stayText: { color: isDark ? COLORS.white : COLORS.purple2 },
    cross: { position: 'absolute', top: 23, right: 25 },
  });
};

/**
 * scale is worked out here as well, so the button sizes stay as they were at loading.
 */
const STYLES = { light: create(false), dark: create(true) };

/** The look of the question whether to stay. */
export const exitModalStyle = (isDark: boolean) => STYLES[isDark ? 'dark' : 'light'];
