/*
 * Writes a price with its currency sign and, if asked, draws a line through it. Sign and value
 * form one text, in which the sign is highlighted to give it a style of its own. The text reports
 * its width after layout, and the strike line takes that width on the next render.
 */
import { useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { SYMBOLS } from '../../shared/strings/SYMBOLS';
import { Generic } from '../theme/tokens/Generic';
import { SubTitles, Titles } from '../theme/tokens/typography';
import { HighlightedText } from '../text/HighlightedText';

type PriceType = keyof typeof Titles | keyof typeof SubTitles;

interface PriceTextProps {
  /** Nothing is drawn for the number 0; the text "0" is a price. */
  value?: string | number;
  currencySign?: string;
  /** Strikes the price out. */
  cut?: boolean;
  color?: string;
  type?: PriceType;
  style?: StyleProp<ViewStyle>;
  valueStye?: StyleProp<TextStyle>;
  /**
   * Has an effect only with the type `t18_500`, the one type whose sign is styled apart.
   */
  currencyStyle?: StyleProp<TextStyle>;
}

/**
 * Where both sets have a key, the one from `Titles` holds.
 */
const TYPES: Readonly<Record<PriceType, TextStyle>> = { ...SubTitles, ...Titles };

export const PriceText = ({
  value = '',
  currencySign = SYMBOLS.RUPEE_SYMBOL,
  cut = false,
  color = Generic.white100,
  type = 't18_500',
  style,
  valueStye,
  currencyStyle,
}: PriceTextProps) => {
  // Zero until the first layout, so the strike line can't be seen before the text is measured.
  const [width, setWidth] = useState(0);
  // The line height is taken out so that the smaller sign doesn't bring its own into the price's
  // line.
  const smallSign = { ...Titles.t12_500, lineHeight: undefined, color };
  return (
    <View style={[styles.row, style]}>
      <HighlightedText
        highlightStyle={type === 't18_500' && [smallSign, currencyStyle]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[{ ...(TYPES[type] ?? Titles.t12_500), letterSpacing: undefined, color }, valueStye]}
        text={value ? `${currencySign}${value}` : ''}
        wordsToHighlight={currencySign ? [currencySign] : []}
      />
      {cut && <View style={[styles.strike, { width, backgroundColor: color }]} />}
    </View>
  );
};

/**
 * The strike line has no `top`: as an absolute child it still follows the row's `alignItems`,
 * which puts it at half the height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  strike: { position: 'absolute', height: 1 },
});
