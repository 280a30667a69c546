/*
 * Derives the look of a field with one large figure from the shared scaled look, changing the
 * label and four of the styles.
 */
import { StyleSheet } from 'react-native';
import type { FieldLook } from '@tavreno/common/ui/fields/parts/fieldLook';
import { scaledLook } from '@tavreno/common/ui/fields/parts/scaledLook';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

/**
 * Needed by name because `styles` is replaced as a whole below: without spreading these in again,
 * the styles that aren't overridden would be lost.
 */
const { styles } = scaledLook;

/** The one figure of a page. */
export const largeAmountLook: FieldLook = {
  ...scaledLook,
  label: { resting: scale(28), raised: scale(66), size: scale(24), raisedSize: scale(14) },
  styles: {
    ...styles,
    ...StyleSheet.create({
      field: { height: scale(88) },
      row: { bottom: scale(24) },
      input: { ...styles.input, fontSize: scale(34), height: scale(42) },
      rupee: { ...styles.rupee, fontSize: scale(28), lineHeight: scale(42) },
    }),
  },
};
