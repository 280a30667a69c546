/*
 * Draws a rounded rectangle with a radial gradient, laid absolutely behind a card's content and as
 * wide as the window allows. `showSerpV2Design` switches colours, gradient id and radius together.
 */
import { StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface CardBackdropProps {
  showSerpV2Design?: boolean;
  style?: StyleProp<ViewStyle>;
}

const sellerBgColors = [COLORS.purple3, COLORS.white, COLORS.white] as const;
const expertBgColors = [COLORS.paleGreen, COLORS.white, COLORS.white] as const;

/** A soft light behind the texts of a home's card. */
export const CardBackdrop = ({ showSerpV2Design = false, style }: CardBackdropProps) => {
  const { width } = useWindowDimensions();
  const [first, second, third] = showSerpV2Design ? sellerBgColors : expertBgColors;
  // The `fill` below finds the gradient by this id. Each variant has its own, so the two can't be
  // mixed up where ids share one page.
  const id = showSerpV2Design ? 'sellerCardLight' : 'expertCardLight';
  // In a window 390 wide the drawing measures 383, while the rectangle runs from 4 to 394, past
  // its right edge.
  return (
    <Svg aria-hidden height={190} style={[styles.backdrop, style]} width={width - 7}>
      <Defs>
        <RadialGradient
          cx={0.4}
          cy={0.2}
          gradientTransform="matrix(0 155 -469.079 0 292 -80.5)"
          gradientUnits="userSpaceOnUse"
          id={id}
          r={showSerpV2Design ? 0.6 : 0.45}
        >
          <Stop offset={0} stopColor={first} />
          <Stop offset={0.6} stopColor={second} />
          <Stop offset={0.8} stopColor={second} />
          <Stop offset={1} stopColor={third} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect fill={`url(#${id})`} height={190} rx={7} width={width} x={4} />
    </Svg>
  );
};

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: -22, pointerEvents: 'none' },
});
