/*
 * Lays an SVG over its parent and fills the ring that borderRing traces with a linear gradient.
 * The first render is an empty view: its layout event brings the size, and only then are the
 * gradient's line and the path worked out, both in the view's own units. Later layout events set
 * the size again, so the ring follows the parent.
 */
import { useId, useState } from 'react';
import { StyleSheet, View, processColor } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import type { Border, Size } from './borderRing';
import { borderRing } from './borderRing';
import { GradientPositionConstants } from './GradientPositionConstants';
import type { GradientProps } from './gradientProps';

const { XY_00, XY_01 } = GradientPositionConstants;

export type BorderGradient = Partial<Pick<GradientProps, 'colors' | 'locations' | 'start' | 'end'>>;

interface GradientBorderProps extends Border {
  gradientProps?: BorderGradient;
}

/** The phone's SVG ignores the alpha of a stop's colour, so it goes apart. */
const stopColor = (color: string): { stopColor: string; stopOpacity: number } => {
  // processColor packs the alpha into the top byte and may give a negative number, which `>>> 0`
  // makes unsigned. `rgba(9, 255, 255, 0.2)` becomes 0x3309ffff: the opacity is 51 / 255 = 0.2,
  // and the padding keeps the zero in `#09ffff`.
  const argb = Number(processColor(color)) >>> 0;
  const rgb = (argb & 0xffffff).toString(16).padStart(6, '0');
  return { stopColor: `#${rgb}`, stopOpacity: (argb >>> 24) / 255 };
};

/** Fills its parent and paints a gradient on nothing but the border. */
export const GradientBorder = ({ gradientProps = {}, ...border }: GradientBorderProps) => {
  const { colors = [], locations, start = XY_00, end = XY_01 } = gradientProps;
  // The path finds its gradient by this id, so it has to differ between borders on the same page.
  const id = useId();
  const [size, setSize] = useState<Size>();
  return (
    <View onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)} style={styles.over}>
      {size && (
        <Svg width={size.width} height={size.height}>
          <Defs>
            <LinearGradient
              id={id}
              gradientUnits="userSpaceOnUse"
              x1={start.x * size.width}
              y1={start.y * size.height}
              x2={end.x * size.width}
              y2={end.y * size.height}
            >
              {colors.map((color, index) => (
                <Stop
                  key={index}
                  offset={locations?.[index] ?? index / Math.max(1, colors.length - 1)}
                  {...stopColor(color)}
                />
              ))}
            </LinearGradient>
          </Defs>
          <Path d={borderRing(border, size)} fill={`url(#${id})`} fillRule="evenodd" />
        </Svg>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
