/*
 * Draws one line of text as SVG, since a plain text style takes a single colour and no gradient.
 * The caller's stops become a vertical gradient over the line's height, and the text is filled
 * with it by id. The outer view carries the words as its label for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text } from 'react-native-svg';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

interface FadedWordsProps {
  text: string;
  size: readonly [fontSize: number, lineHeight: number];
  isBold?: boolean;
  /** From top to bottom. */
  stops: readonly (readonly [offset: number, colour: string, opacity?: number])[];
}

/** A line whose colour changes from its top to its foot. */
export const FadedWords = ({
  text,
  size: [fontSize, lineHeight],
  isBold = false,
  stops,
}: FadedWordsProps) => {
  // The id is used inside `url(#…)`, so spaces are replaced: "pay now" gives `faded_pay_now`.
  // Lines with the same text share an id.
  const id = `faded_${text.replaceAll(' ', '_')}`;
  return (
    <View accessibilityLabel={text} accessible style={styles.line}>
      <Svg height={lineHeight} width="100%">
        <Defs>
          <LinearGradient gradientUnits="userSpaceOnUse" id={id} x1={0} x2={0} y1={0} y2={lineHeight}>
            {stops.map(([offset, colour, opacity = 1]) => (
              <Stop key={offset} offset={offset} stopColor={colour} stopOpacity={opacity} />
            ))}
          </LinearGradient>
        </Defs>
        <Text
          fill={`url(#${id})`}
          fontFamily={isBold ? FONTS.appFontBold : FONTS.appFontMedium}
          fontSize={fontSize}
          letterSpacing={0.2}
          textAnchor="middle"
          x="50%"
          y={lineHeight * 0.8}
        >
          {text}
        </Text>
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({ line: { width: '100%' } });
