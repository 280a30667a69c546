import { useState } from 'react';
import type { LayoutChangeEvent, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { Size } from './borderRing';
import type { GradientProps } from './gradientProps';

const TOP = { x: 0.5, y: 0 };
const BOTTOM = { x: 0.5, y: 1 };

/**
 * CSS runs a gradient through the middle of the box, from corner to corner; here it runs from point to point. So the
 * places of the colours are projected from one line onto the other.
 */
export const cssGradient = (
  { colors, locations, start = TOP, end = BOTTOM }: GradientProps,
  { width, height }: Size,
): string => {
  const run = { x: (end.x - start.x) * width, y: (end.y - start.y) * height };
  const length = Math.hypot(run.x, run.y);
  if (length === 0) return `linear-gradient(${colors.at(-1)}, ${colors.at(-1)})`;

  const along = { x: run.x / length, y: run.y / length };
  const cssLength = Math.abs(along.x) * width + Math.abs(along.y) * height;
  const startAt = (start.x - 0.5) * width * along.x + (start.y - 0.5) * height * along.y;
  const stops = colors.map((color, index) => {
    const location = locations?.[index] ?? index / Math.max(1, colors.length - 1);
    const place = 0.5 + (startAt + location * length) / cssLength;
    return `${color} ${Number((place * 100).toFixed(2))}%`;
  });
  const angle = (Math.atan2(run.x, -run.y) * 180) / Math.PI;
  return `linear-gradient(${Number(angle.toFixed(2))}deg, ${stops.join(', ')})`;
};

export const Gradient = ({ start = TOP, end = BOTTOM, ...rest }: GradientProps) => {
  const { colors, locations, style, onLayout, ...box } = rest;
  // A slanting run depends on the shape of the box; a square is as good as any until that is known.
  const isSlanted = start.x !== end.x && start.y !== end.y;
  const [size, setSize] = useState<Size>({ width: 1, height: 1 });
  const fill = { backgroundImage: cssGradient({ colors, locations, start, end }, size) } as ViewStyle;
  const measure = (event: LayoutChangeEvent): void => {
    const { width, height } = event.nativeEvent.layout;
    if (width > 0 && height > 0) setSize({ width, height });
    onLayout?.(event);
  };
  return <View {...box} style={[style, fill]} onLayout={isSlanted ? measure : onLayout} />;
};
