/*
 * Draws a short heading as SVG text filled with a vertical gold gradient, and gives screen readers
 * the same words as a header.
 */
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text } from 'react-native-svg';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

/**
 * Each pair is an offset from 0 to 1 and its colour. Offsets must rise, and must differ because
 * they are also the React keys.
 */
const GOLD = [
  [0, '#F8B51E'],
  [0.0578, '#F8B723'],
  [0.127, '#F9BE32'],
  [0.2021, '#FAC94A'],
  [0.2813, '#FCD86C'],
  [0.3629, '#FEEB96'],
  [0.4136, '#FFF9B5'],
  [0.4887, '#FBE587'],
  [0.5684, '#F7D35E'],
  [0.6502, '#F4C43C'],
  [0.7332, '#F1B922'],
  [0.8179, '#EFB00F'],
  [0.9054, '#EEAC04'],
  [1, '#EEAA00'],
] as const;

/**
 * The gradient runs over y 0 to 20 in viewBox units, so the brightest stop, 0.4136, lies near y
 * 8.3, above the baseline at 16. The text is centred on a box 120 units wide and does not wrap, so
 * a longer heading runs out of it.
 */
export const GoldenHeading = ({ text }: { text: string }) => (
  <View accessibilityLabel={text} accessibilityRole="header" accessible>
    <Svg fill="transparent" height={scale(21)} viewBox="0 0 120 21" width={scale(114)}>
      <Defs>
        <LinearGradient gradientUnits="userSpaceOnUse" id="golden_heading" x1={0} x2={0} y1={0} y2={20}>
          {GOLD.map(([offset, colour]) => (
            <Stop key={offset} offset={offset} stopColor={colour} />
          ))}
        </LinearGradient>
      </Defs>
      <Text
        fill="url(#golden_heading)"
        fontFamily={FONTS.appFontBold}
        fontSize={18}
        letterSpacing={1}
        textAnchor="middle"
        x="50%"
        y={16}
      >
        {text}
      </Text>
    </Svg>
  </View>
);
