/*
 * Two layers are built from the inside out: the children go into a content box, and that box goes
 * into a border box. Each layer chooses for itself between a gradient and a plain view, so either,
 * both or neither may be painted. The width and roundness of the gradient border come from
 * `borderStyles`, which GradientView reads.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { GradientPoint } from '../theme/gradient';
import { Gradient } from './Gradient';
import { GradientPositionConstants } from './GradientPositionConstants';
import { GradientView } from './GradientView';

interface BackgroundWrapperProps {
  children?: ReactNode;
  borderColors?: readonly string[];
  borderStyles?: StyleProp<ViewStyle>;
  borderGradientStart?: GradientPoint;
  borderGradientStartEnd?: GradientPoint;
  contentStyle?: StyleProp<ViewStyle>;
  contentGradientColors?: readonly string[];
  contentGradientStart?: GradientPoint;
  contentGradientEnd?: GradientPoint;
}

// Almost straight down.
const BORDER_START = { x: 0.5008153846153847, y: -0.24327692307692306 };
const BORDER_END = { x: 0.5008153846153847, y: 0.9258557692307693 };

/** Puts its children on a gradient, and a gradient around that: each where it has two colours or more. */
export const BackgroundWrapper = ({
  children,
  borderColors = [],
  borderStyles,
  borderGradientStart = BORDER_START,
  borderGradientStartEnd = BORDER_END,
  contentStyle,
  contentGradientColors = [],
  contentGradientStart = GradientPositionConstants.XY_00,
  contentGradientEnd = GradientPositionConstants.XY_11,
}: BackgroundWrapperProps) => {
  const content =
    contentGradientColors.length > 1 ? (
      <Gradient
        colors={contentGradientColors}
        start={contentGradientStart}
        end={contentGradientEnd}
        style={contentStyle}
      >
        {children}
      </Gradient>
    ) : (
      <View style={contentStyle}>{children}</View>
    );
  // A single border colour is not used at all: the plain view is drawn with `borderStyles` as they
  // are, native border included. GradientView takes the widths out of the same styles and paints
  // the ring itself.
  if (borderColors.length < 2) return <View style={borderStyles}>{content}</View>;
  return (
    <GradientView
      gradientProps={{ colors: borderColors, start: borderGradientStart, end: borderGradientStartEnd }}
      style={borderStyles}
    >
      {content}
    </GradientView>
  );
};
