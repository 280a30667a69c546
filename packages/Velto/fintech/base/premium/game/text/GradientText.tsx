/*
 * Draws a word in a vertical gradient by laying an SVG text over an invisible ordinary one. The
 * hidden text gives the view its size, and the SVG fills that size, so both need the same font and
 * font size to match.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text } from 'react-native-svg';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import type { GradientPair } from '@tavreno/common/ui/theme/gradient';

export interface LineLook {
  readonly fontFamily: string;
  readonly fontSize: number;
  /**
   * Places the baseline too: a line height of 22 and a font size of 18 give 11 + 6.3 = 17.3. That
   * counts one line, so a wrapped text would not fit.
   */
  readonly lineHeight: number;
}

interface GradientTextProps {
  /** From its top to its bottom. */
  colors: GradientPair;
  look: LineLook;
  children: string;
}

/** How far below its line’s middle a letter stands. */
const FOOT = 0.35;

/** A word whose letters change their colour. */
export const GradientText = ({ colors, look, children }: GradientTextProps) => {
  const id = useId();
  return (
    <View accessibilityLabel={children} accessible>
      {/* It takes the room. */}
      <BaseText look={[look, styles.hidden]}>{children}</BaseText>
      <Svg height="100%" style={StyleSheet.absoluteFill} width="100%">
        <Defs>
          <LinearGradient id={id} x1={0} x2={0} y1={0} y2={1}>
            <Stop offset={0} stopColor={colors[0]} />
            <Stop offset={1} stopColor={colors[1]} />
          </LinearGradient>
        </Defs>
        <Text
          fill={`url(#${id})`}
          fontFamily={look.fontFamily}
          fontSize={look.fontSize}
          textAnchor="middle"
          x="50%"
          y={look.lineHeight / 2 + look.fontSize * FOOT}
        >
          {children}
        </Text>
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
