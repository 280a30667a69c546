/*
 * Draws a box with rounded lower corners and lays an SVG line over it, which runs round the lower
 * half and dips into a notch. The outer view is higher than the box by the notch, so the tip has
 * room beneath. The layer with the line takes no touches, so what lies in the box can still be
 * pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

interface NotchedBubbleProps {
  width?: number;
  height?: number;
  bg?: string;
  stroke?: string;
  /**
   * Also taken off the height before the line is drawn. With 1.5 the tip ends 1.5 above the lower
   * edge of the SVG, which would otherwise cut the stroke.
   */
  strokeWidth?: number;
  notchWidth?: number;
  /**
   * Comes on top of height: a box of 45 with a notch of 6 takes up 51.
   */
  notchHeight?: number;
  radius?: number;
  children?: ReactNode;
}

/** Around the lower half, with a notch in the middle that points at what lies beneath. */
const outline = (width: number, bottom: number, r: number, notch: readonly [number, number]): string => {
  // With width 100, bottom 40, radius 5 and a notch of 12 by 6, m is 50 and n is 6. The line
  // leaves the lower edge at 44 40, dips to 50 46 and is back at 56 40.
  const [m, n, height] = [width / 2, notch[0] / 2, notch[1]];
  return [
    `M 0 ${bottom / 2}`,
    `L 0 ${bottom - r}`,
    `Q 0 ${bottom} ${r} ${bottom}`,
    `L ${m - n} ${bottom}`,
    `L ${m} ${bottom + height}`,
    `L ${m + n} ${bottom}`,
    `L ${width - r} ${bottom}`,
    `Q ${width} ${bottom} ${width} ${bottom - r}`,
    `L ${width} ${bottom / 2}`,
  ].join(' ');
};

/** A tab that is chosen. */
export const NotchedBubble = ({
  width = scale(219),
  height = scale(45),
  bg = VELTO_COLORS.paleGrey12,
  stroke = VELTO_COLORS.dot_light_purple,
  strokeWidth = 1.5,
  notchWidth = scale(12),
  notchHeight = scale(6),
  radius = scale(5),
  children,
}: NotchedBubbleProps) => {
  const r = scale(radius);
  return (
    <View style={{ width, height: height + notchHeight }}>
      <View
        style={{
          width,
          height,
          backgroundColor: bg,
          borderBottomLeftRadius: r,
          borderBottomRightRadius: r,
        }}
      >
        {children}
      </View>
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <Svg height={height + notchHeight} width={width}>
          <Path
            d={outline(width, height - strokeWidth, r, [notchWidth, notchHeight])}
            fill="none"
            stroke={stroke}
            strokeLinejoin="round"
            strokeWidth={strokeWidth}
          />
        </Svg>
      </View>
    </View>
  );
};
