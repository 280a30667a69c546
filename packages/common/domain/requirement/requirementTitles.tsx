/*
 * Draws the headings of a form's fields, plain or with a red star. Both title functions return
 * elements and are called directly, not used as components.
 */
import { StyleSheet, View } from 'react-native';
import { SimpleText, textTypes } from '../../ui/text/SimpleText';
import { COLORS } from '../../ui/theme/COLORS';
import { VELTO_COLORS } from '../../ui/theme/VELTO_COLORS';

/** Marks what must be filled. */
export const Astric = () => (
  <SimpleText style={styles.marker} type={textTypes.large}>
    {' *'}
  </SimpleText>
);

export const renderTitle = (text: string, isDark = false) => (
  <SimpleText
    accessibilityRole="header"
    fontType="medium"
    style={isDark ? styles.dark : styles.light}
    type={textTypes.large}
  >
    {text}
  </SimpleText>
);

/**
 * `isDark` wins over `invalid`: a dark title stays violet even when its field is wrong, so there
 * the colour doesn't show the error. `marked` decides on the star alone and leaves the colour as
 * it is.
 */
export const rendertMandatoryTitle = (text: string, invalid: boolean, isDark = false, marked = true) => (
  <View style={styles.row}>
    <SimpleText
      accessibilityRole="header"
      fontType="medium"
      style={isDark ? styles.dark : invalid ? styles.invalid : styles.light}
      type={textTypes.large}
    >
      {text}
    </SimpleText>
    {marked && <Astric />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  light: { color: COLORS.black },
  dark: { color: VELTO_COLORS.violet45 },
  invalid: { color: COLORS.red6 },
  marker: { color: COLORS.red6 },
});
