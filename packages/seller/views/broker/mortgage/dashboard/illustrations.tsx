/*
 * Draws two fixed pictures as inline vector paths, one in a view box of 40 by 40 units and one of
 * 41 by 40. The first takes its stroke, coin fill and size from props that each have a default, so
 * it can be rendered without props; the second takes none. Both are marked aria-hidden, so
 * whatever they illustrate has to be said in text beside them.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

interface RupeeHandIllustrationProps {
  strokeColor?: string;
  rupeeBackgroundColor?: string;
  /**
   * Sets width and height alike. The view box stays 40 by 40, so a size of 80 doubles everything
   * drawn, the 1.6 stroke included.
   */
  size?: number;
}

/** A hand that holds a coin. */
export const RupeeHandIllustration = ({
  strokeColor = VELTO_COLORS.pink_51,
  rupeeBackgroundColor = VELTO_COLORS.pink19,
  size = 40,
}: RupeeHandIllustrationProps) => (
  <Svg
    aria-hidden
    fill="none"
    height={size}
    stroke={strokeColor}
    strokeLinecap="round"
    strokeLinejoin="round"
    strokeWidth={1.6}
    viewBox="0 0 40 40"
    width={size}
  >
    <Circle cx={23} cy={11} fill={rupeeBackgroundColor} r={8.5} />
    <Path d="M19.5 7H26.5M19.5 10H26.5M19.5 7H21.5C25.5 7 25.5 13 21.5 13H19.5L25 17" />
    <Path d="M3 23.5H8.5V36H3Z" />
    <Path d="M8.5 25.5C11 23.5 14 23.5 16.5 25.5H21C24 25.5 24 29.5 21 29.5H15.5" />
    <Path d="M23 28L32.5 23.5C35.5 22.2 37.5 25 35 27L25.5 34C24 35 22.5 35.3 21 35H8.5" />
  </Svg>
);

/** Two people before their house. */
export const CustomersHouseIllustration = () => (
  <Svg aria-hidden height={40} viewBox="0 0 41 40" width={41}>
    <Path
      d="M20.5 3L37 16.5V35.5H4V16.5Z"
      fill={VELTO_COLORS.bluish_purplec8}
      opacity={0.6}
      stroke={VELTO_COLORS.bluish_purplec8}
      strokeLinejoin="round"
      strokeWidth={3}
    />
    <Circle cx={14} cy={21} fill={ROLES.light.accent} r={4} />
    <Path d="M7 37C7 23.5 21 23.5 21 37Z" fill={ROLES.light.accent} />
    <Circle cx={27} cy={21} fill={ROLES.light.accent} r={4} />
    <Path d="M22.5 37C22.5 32 22 29.5 20.8 28.3C25.5 24.5 34 27 34 37Z" fill={ROLES.light.accent} />
  </Svg>
);
