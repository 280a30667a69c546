import type { TextStyle } from 'react-native';
import { FONTS } from './FONTS';
import { VELTO_COLORS } from './VELTO_COLORS';

/** What a colour is for, on screens whose look is ours to choose. */
export interface Roles {
  /** Behind everything. */
  page: string;
  /** What lies on the page. */
  card: string;
  /** What lies in a card: a track, a chip, a closed choice. */
  inset: string;
  line: string;
  text: string;
  /** What may be overlooked. */
  quiet: string;
  /** What can be pressed, and what is chosen. */
  accent: string;
  /** Behind what is chosen. */
  tint: string;
  success: string;
  danger: string;
}

/** Every text colour can be read on the page and on a card. */
export const ROLES: Readonly<Record<'light' | 'dark', Readonly<Roles>>> = {
  light: {
    page: VELTO_COLORS.paleGrey,
    card: VELTO_COLORS.white,
    inset: VELTO_COLORS.paleGrey12,
    line: VELTO_COLORS.paleGrey14,
    text: VELTO_COLORS.black2,
    quiet: VELTO_COLORS.grey10,
    accent: VELTO_COLORS.purple,
    tint: VELTO_COLORS.purple3,
    success: VELTO_COLORS.darkGreen,
    danger: VELTO_COLORS.red6,
  },
  dark: {
    page: VELTO_COLORS.black_18,
    card: VELTO_COLORS.black2,
    inset: VELTO_COLORS.grey37,
    line: VELTO_COLORS.grey37,
    text: VELTO_COLORS.white,
    quiet: VELTO_COLORS.grey167,
    accent: VELTO_COLORS.dot_light_purple,
    tint: VELTO_COLORS.darkPurple_3d,
    success: VELTO_COLORS.green36,
    danger: VELTO_COLORS.red9,
  },
};

const cut = (fontFamily: string, fontSize: number, lineHeight: number): TextStyle => ({
  fontFamily,
  fontSize,
  lineHeight,
});

/** The texts of these screens. Their colour comes from the roles: `RoleText` puts both together. */
export const TEXT_STYLES = {
  title: cut(FONTS.appFontMedium, 22, 28),
  heading: cut(FONTS.appFontMedium, 16, 22),
  body: cut(FONTS.appFont, 14, 20),
  note: cut(FONTS.appFont, 12, 16),
  button: cut(FONTS.appFontMedium, 16, 20),
};
