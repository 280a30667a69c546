/*
 * Shows a header and a line below it, in which chosen words or letters are bold. The text is cut
 * into units, each unit is looked up by its place, and neighbours with the same look are joined
 * again. The resulting parts are nested in one text element, so they flow and wrap as a single
 * sentence. Places refer to the text as it is passed in, so they have to be chosen anew when its
 * wording changes.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';

/** Words, or letters, by their places from 0. A pair takes all between its two, and both of them. */
export type BoldIndexes = readonly (number | readonly [first: number, last: number])[];

interface PartlyBold {
  text?: string;
  boldIndexes: BoldIndexes;
  splitByCharacter: boolean;
}

const isIn = (boldIndexes: BoldIndexes, place: number): boolean =>
  boldIndexes.some((one) => {
    // A single number becomes a pair with itself, so one comparison serves both. [0, 3] takes the
    // places 0, 1, 2 and 3; places beyond the end of the text match nothing.
    const [first, last] = typeof one === 'number' ? [one, one] : one;
    return first <= place && place <= last;
  });

/** Neighbours that look alike are one part. */
export const splitByBold = ({ text = '', boldIndexes, splitByCharacter }: PartlyBold) => {
  const parts: { text: string; isBold: boolean }[] = [];
  // Each word after the first carries the space before it, so that joining the units gives back
  // the exact text: 'We will call you' becomes 'We', ' will', ' call' and ' you'. Two spaces in a
  // row make an empty word, which takes a place of its own.
  const units = splitByCharacter
    ? text.split('')
    : text.split(' ').map((word, place) => (place ? ` ${word}` : word));
  units.forEach((unit, place) => {
    const isBold = isIn(boldIndexes, place);
    const last = parts.at(-1);
    // For the first unit there is no last part, and undefined equals neither true nor false, so a
    // part is opened. With words 1 and 3 bold, the four words of the example stay four parts; with
    // 1 and 2 bold they become 'We', ' will call' and ' you'.
    if (last?.isBold === isBold) last.text += unit;
    else parts.push({ text: unit, isBold });
  });
  return parts;
};

/**
 * Plain parts stay bare strings and take the look of the text around them; only bold ones need an
 * element. The index will do as a key, because the parts hold no state.
 */
const partsOf = (partlyBold: PartlyBold) =>
  splitByBold(partlyBold).map(({ text, isBold }, index) =>
    isBold ? (
      <BaseText key={index} look={styles.bold}>
        {text}
      </BaseText>
    ) : (
      text
    ),
  );

interface HeaderSubHeaderTextProps {
  /**
   * Left out, it shows the word 'Header'; an empty string is what hides the line. The same goes
   * for the text below it.
   */
  headerText?: string;
  subHeaderText?: string;
  gapBetween?: number;
  headerTextStyle?: StyleProp<TextStyle>;
  subHeaderTextStyle?: StyleProp<TextStyle>;
  headerBoldIndexes?: BoldIndexes;
  subHeaderBoldIndexes?: BoldIndexes;
  /**
   * Holds for both texts at once: the header can't count words while the line below counts
   * letters.
   */
  splitByCharacter?: boolean;
}

/** A header with what it means below. Some of both may be bold. */
export const HeaderSubHeaderText = ({
  headerText = 'Header',
  subHeaderText = 'SubHeader',
  gapBetween = 8,
  headerTextStyle,
  subHeaderTextStyle,
  headerBoldIndexes = [],
  subHeaderBoldIndexes = [],
  splitByCharacter = false,
}: HeaderSubHeaderTextProps) => (
  <View style={{ rowGap: gapBetween }}>
    {headerText !== '' && (
      <BaseText accessibilityRole="header" look={[styles.header, headerTextStyle]}>
        {partsOf({ text: headerText, boldIndexes: headerBoldIndexes, splitByCharacter })}
      </BaseText>
    )}
    {subHeaderText !== '' && (
      <BaseText look={[styles.subHeader, subHeaderTextStyle]}>
        {partsOf({ text: subHeaderText, boldIndexes: subHeaderBoldIndexes, splitByCharacter })}
      </BaseText>
    )}
  </View>
);

const styles = StyleSheet.create({
  header: {
    fontFamily: FONTS.appFontMedium,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    color: ROLES.light.text,
  },
  subHeader: {
    fontFamily: FONTS.appFont,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: ROLES.light.quiet,
  },
  bold: { fontFamily: FONTS.appFontBold },
});
