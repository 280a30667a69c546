/*
 * Gives the filter components their colours by role, such as accent or chosen text, for a light or
 * a dark look. Both sets have the same keys, so a new role needs a colour in each.
 */
import { COLORS } from '../../../ui/theme/COLORS';

/** The colours of the filters: on the light pages, and in the premium plan's pink and purple. */
const LOOKS = {
  light: {
    text: COLORS.black,
    accent: COLORS.purple,
    chip: COLORS.grey9,
    chipLine: COLORS.grey9,
    chipText: COLORS.black54,
    chosen: COLORS.purple3,
    chosenLine: COLORS.purple3,
    chosenText: COLORS.purple4,
    row: COLORS.grey9,
    rowLine: COLORS.grey9,
    rowText: COLORS.black,
    switchOn: COLORS.green8,
    value: COLORS.purple17,
  },
  dark: {
    text: COLORS.pureDarkPurple,
    accent: COLORS.pureDarkPurple,
    chip: COLORS.white,
    chipLine: COLORS.pureDarkPurple,
    chipText: COLORS.pureDarkPurple,
    chosen: COLORS.pureDarkPurple,
    chosenLine: COLORS.pureDarkPurple,
    chosenText: COLORS.white,
    row: COLORS.darkPurple,
    rowLine: COLORS.darkPurple,
    rowText: COLORS.white,
    switchOn: COLORS.reef,
    value: COLORS.darkPurple,
  },
} as const;

/**
 * A missing flag means light. The result is a shared constant, not a copy.
 */
export const filterLook = (isDark = false) => LOOKS[isDark ? 'dark' : 'light'];
