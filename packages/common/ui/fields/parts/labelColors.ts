/*
 * Settles the colours of label and line in layers. The caller's colours, or else the look's, go
 * through `look.colorsOf`; green may then replace both results, and `bottomLineColor` comes last,
 * so it covers even the red of an error.
 */
import { COLORS } from '../../theme/COLORS';
import type { FieldLook, LabelColors } from './fieldLook';

interface LabelChoice {
  valid: boolean;
  focused: boolean;
  isEmpty: boolean;
  accentColor?: string;
  placeholderColor?: string;
  underlineColor?: string;
  bottomLineColor?: string;
  changeColorToGreen?: boolean;
}

/** The colours of a field's label and line: those of its look, and the caller's over them. */
export const labelColors = (
  look: FieldLook,
  choice: LabelChoice,
  tintsRaisedLabelOnly = false,
): LabelColors => {
  const { placeholderColor, underlineColor, bottomLineColor } = choice;
  // With `tintsRaisedLabelOnly`, the caller's `placeholderColor` counts only in a filled field on
  // a look that isn't dark.
  const keepsOwn = tintsRaisedLabelOnly && (look.isDark || choice.isEmpty);
  const colors = look.colorsOf({
    ...choice,
    accentColor: look.accentOf(choice.accentColor),
    restingColor: (!keepsOwn && placeholderColor) || look.restingColor,
    underlineColor: underlineColor || look.underlineColor,
  });
  // Green wins over the accent of a focused field, but never over an error.
  const isGreen = choice.changeColorToGreen && choice.valid;
  const label = isGreen ? COLORS.seafoamBlue2 : colors.label;
  const line = isGreen ? COLORS.seafoamBlue2 : colors.line;
  return { ...colors, label, line: bottomLineColor || line };
};
