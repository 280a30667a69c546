/*
 * Draws one line of text twice as SVG: a darker copy, shifted a little, and a bright face above
 * it, so that the letters look raised. Both copies share their font and anchor and differ only in
 * gradient and offset. The gradients are laid out in the drawing's own units, so they don't
 * stretch with the font size.
 */
import { memo } from 'react';
import Svg, { Defs, LinearGradient, Stop, Text } from 'react-native-svg';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

/** What it can be read on. */
export const GOLDEN_BACK = '#2b1170';

/**
 * Keys are offsets along the gradient, from 0 to 1.
 */
const SHADOW = { 0: '#EDA900', 0.205: '#DE9710', 0.4948: '#7E4E1F', 1: '#EDA900' };
/**
 * Its gradient runs from y = -19.416 to 30.967, a length of 50.383. The lightest colour, at 0.414,
 * therefore lies about 1.4 below the top edge.
 */
const FACE = {
  0: '#F7B41E',
  0.037: '#F9C23D',
  0.088: '#FBD361',
  0.142: '#FCE07F',
  0.199: '#FDEB97',
  0.26: '#FEF2A7',
  0.327: '#FFF7B1',
  0.414: '#FFF8B4',
  0.487: '#FBE487',
  0.567: '#F6D25E',
  0.649: '#F3C33C',
  0.733: '#F0B822',
  0.817: '#EEB00F',
  0.905: '#EDAB04',
  1: '#EDA900',
};

/**
 * The offset can serve as React key because an object can't hold the same key twice.
 */
const stopsOf = (colours: Readonly<Record<number, string>>) =>
  Object.entries(colours).map(([offset, colour]) => <Stop key={offset} offset={offset} stopColor={colour} />);

interface GoldenGradientTextProps {
  fontSize?: number;
  /**
   * Also the height of the whole drawing, so taller letters are cut off.
   */
  lineHeight?: number;
  value?: string;
}

/** A line that looks cast in gold. */
export const GoldenGradientText = memo(
  ({ fontSize = 18, lineHeight = 25, value = '' }: GoldenGradientTextProps) => {
    // With the default line height of 25 the face sits at y = 12.5, and the shadow at 13.5 and one
    // unit to the left.
    const letters = {
      alignmentBaseline: 'middle',
      fontFamily: FONTS.appFontBold,
      fontSize,
      letterSpacing: 0.2,
      strokeWidth: 0.5,
      textAnchor: 'middle',
      x: '50%',
    } as const;
    return (
      <Svg accessibilityLabel={value} accessible height={lineHeight} width="100%">
        <Defs>
          <LinearGradient
            gradientUnits="userSpaceOnUse"
            id="backgroundTextColor"
            x1={28.0915}
            x2={28.4844}
            y1={-9.25402}
            y2={43.1659}
          >
            {stopsOf(SHADOW)}
          </LinearGradient>
          <LinearGradient
            gradientUnits="userSpaceOnUse"
            id="a"
            x1={8.197}
            x2={8.197}
            y1={-19.416}
            y2={30.967}
          >
            {stopsOf(FACE)}
          </LinearGradient>
          <LinearGradient gradientUnits="userSpaceOnUse" id="b" x1={8.199} x2={7.761} y1={0.442} y2={39.26}>
            <Stop offset={0} stopColor="#AC7413" />
            <Stop offset={1} stopColor="#6534BB" stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Text
          {...letters}
          dx={-1}
          fill="url(#backgroundTextColor)"
          stroke="url(#backgroundTextColor)"
          y={lineHeight / 2 + 1}
        >
          {value}
        </Text>
        <Text {...letters} fill="url(#a)" stroke="url(#b)" y={lineHeight / 2}>
          {value}
        </Text>
      </Svg>
    );
  },
);
// The function given to `memo` has no name, so developer tools need this one.
GoldenGradientText.displayName = 'GoldenGradientText';
