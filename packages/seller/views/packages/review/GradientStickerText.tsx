/*
 * Draws the same text twice in an SVG: first as a thick stroke with a purple gradient, then filled
 * in yellow on top, which leaves the stroke as a rim. The drawing is hidden from screen readers,
 * and the view around it carries the text as a label.
 */
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text } from 'react-native-svg';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

const GRADIENT = [
  ['5%', COLORS.purple8],
  ['20%', COLORS.purple8c],
  ['80%', COLORS.purple8c],
  ['100%', COLORS.purple8],
] as const;

/**
 * Both passes spread these values so that the letters coincide. A stroke is centred on the
 * outline, so about 7.5 of its 15 units show outside the letters.
 */
const LETTERS = {
  x: 0,
  y: 50,
  fontFamily: 'Rubik-Bold',
  fontSize: 48,
  fontWeight: '800',
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** Large letters with a coloured rim, like a sticker. */
export const GradientStickerText = ({ text }: { text: string }) => (
  <View accessibilityLabel={text} accessibilityRole="header">
    <Svg aria-hidden height={60} viewBox="0 0 200 60" width={320}>
      <Defs>
        <LinearGradient id="grad1" x1="0%" x2="100%" y1="0%" y2="0%">
          {GRADIENT.map(([offset, color]) => (
            <Stop key={offset} offset={offset} stopColor={color} stopOpacity={1} />
          ))}
        </LinearGradient>
      </Defs>
      <Text {...LETTERS} fill="none" stroke="url(#grad1)" strokeWidth={15}>
        {text}
      </Text>
      <Text {...LETTERS} fill={COLORS.yellow3}>
        {text}
      </Text>
    </Svg>
  </View>
);
