/*
 * Draws a card with a gradient border and two faint gradients stacked behind its children. `type`
 * picks the direction for all three together, and how strong the upper layer is. The layers lie
 * absolutely, so the children alone give the card its size, unless `style` does.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GradientView } from '@tavreno/common/ui/surfaces/GradientView';
import { GRADIENT_CONST } from '../../kit/planGradients';

interface GiftCardWrapperProps {
  /** "1" is brighter at its end, any other one all over. */
  type?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The border of a button on such a card. */
export const GIFT_BUTTON_BORDER = ['rgba(255, 255, 255, 0.3)', 'rgba(255, 255, 255, 0.3)'] as const;

/**
 * Fades from pink to nothing, so the border is lost towards the end of the gradient.
 */
const BORDER = ['rgba(249, 85, 163, 1)', 'rgba(255, 255, 255, 0)'];
const FIRST_LAYER = ['rgba(216, 210, 215, 1)', 'rgba(47, 14, 45, 0)'];
const SECOND_LAYER = ['rgba(47, 14, 45, 1)', 'rgba(255, 166, 208, 1)'];

const { XY_00, XY_11, XY_10, XY_02_1 } = GRADIENT_CONST;
const DOWN = { start: XY_00, end: XY_11 };
const UP = { start: XY_10, end: XY_02_1 };

/** The frame of what is given away. */
export const GiftCardWrapper = ({ type = '1', style, children }: GiftCardWrapperProps) => {
  // Any value but "1" takes the other look: the gradients run along `UP`, and the second layer has
  // an opacity of 0.35 instead of 0.2.
  const isFirst = type === '1';
  const direction = isFirst ? DOWN : UP;
  return (
    <GradientView gradientProps={{ colors: BORDER, ...direction }} style={[styles.card, style]}>
      <Gradient colors={FIRST_LAYER} {...direction} style={[styles.layer, styles.first]} />
      <Gradient
        colors={SECOND_LAYER}
        {...direction}
        style={[styles.layer, isFirst ? styles.second : styles.strong]}
      />
      {children}
    </GradientView>
  );
};

const RADIUS = 16;

/**
 * `pointerEvents: 'none'` keeps the layers out of the way of touches. They repeat the card's
 * radius, or their square corners would stick out over its rounded ones.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: RADIUS },
  layer: { ...StyleSheet.absoluteFill, borderRadius: RADIUS, pointerEvents: 'none' },
  first: { opacity: 0.1 },
  second: { opacity: 0.2 },
  strong: { opacity: 0.35 },
});
